/*
 * Reports claims and check-ins to analytics. Both functions send a catalogue event under the
 * funnel of offers; a claim and a check-in without a receipt add a custom event with the
 * properties of the offer, while a receipt adds a second catalogue event under its own funnel.
 */
import { logCustomEvent } from '@/platform/engagement';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BRAZE_CUSTOM_EVENTS } from '@/analytics/events/brazeEvents';
import { OfferRedemptionMethod } from '../model/earnConstants';
import type { EarnOffer } from '../model/types';
import * as funnel from './upsideFunnels';

/**
 * The amount is money per gallon if there is such a discount, otherwise the percentage, and 0 if
 * there is neither. The currency falls back to USD even for a percentage, so it says nothing about
 * the kind of amount.
 */
const propertiesOf = ({ uuid, name, offerCategory, discountPerGallon, percentOff }: EarnOffer) => ({
  amount: discountPerGallon?.amount ?? percentOff ?? 0,
  currency: discountPerGallon?.currency ?? 'USD',
  category: offerCategory,
  uuid,
  store_name: name,
});

/** At the press, before the service has answered. */
export function logClaim(offer: EarnOffer): void {
  GAEventCatalog.UpsideOffer.UpsideOfferClaimed(funnel.getUpsideOfferFunnel(), { uuid: offer.uuid });
  // Only the first boost is reported. A missing or empty list leaves it undefined, which gives
  // bonus_eligible false and an amount of 0.
  const [boost] = offer.eligibleBoosts ?? [];
  logCustomEvent(BRAZE_CUSTOM_EVENTS.UPSIDE_OFFER_CLAIMED, {
    ...propertiesOf(offer),
    offer_type: offer.discountPerGallon ? 'flat' : 'percent',
    bonus_eligible: !!boost,
    bonus_amount: boost?.boostAmount ?? 0,
  });
}

export function logCheckIn(offer: EarnOffer, method: string): void {
  const { uuid, name, offerCategory } = offer;
  // Whatever isn't the receipt method is reported as a card transaction.
  const isReceipt = method === OfferRedemptionMethod.RECEIPT;
  GAEventCatalog.UpsideOffer.UpsideOfferIvePaidPressed(funnel.getUpsideOfferFunnel(), {
    uuid,
    item: isReceipt ? funnel.OfferUploadReceiptButtonItem : funnel.OfferIvePaidButtonItem,
    flow: funnel.UPSIDE_OFFER_CLAIM_FLOW,
    method: isReceipt ? funnel.UpsideReceiptUploadMethod : funnel.CardTransactionMethod,
    // The service's collector knows the receipt by two names.
    options: (offer.redemptionMethods ?? []).map((one) =>
      one === OfferRedemptionMethod.RECEIPT ? 'upload_receipt' : funnel.CardTransactionMethod,
    ),
  });
  if (isReceipt) {
    GAEventCatalog.UpsideReceiptScanning.UpsideUploadReceiptPressed(funnel.getReceiptScanningFunnel(), {
      uuid,
      item: funnel.UploadReceiptButtonItem,
      flow: funnel.UpsideReceiptUploadFlow,
      store_name: name,
      category: offerCategory,
    });
  } else {
    logCustomEvent(BRAZE_CUSTOM_EVENTS.UPSIDE_OFFER_MARKED_PAID, propertiesOf(offer));
  }
}
