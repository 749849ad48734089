/*
 * Runs an amount request through three stages: the amount sheet, the checkout, and the result. A
 * button starts at the sheet through ask, while a link may skip it and create a checkout at once.
 * Both kinds of checkout report to the same outcomes, which go back from the checkout, close the
 * amount sheet and then show either the approved amount or the new single-use card. The request is
 * kept after the sheet closes, because the new card's sheet still reads its usage type.
 */
import { useState } from 'react';
import { runAfterInteractions } from '@/platform/interactions';
import { useOnDemandFeature, useVCCanadaFeature } from '@/core/flags/featureFlags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { useWhenTrue } from '@/components/hooks/useOnMount';
import { selectAmountOfLink } from '@/features/paying/virtualCards/model/inStoreSelectors';
import {
  resetPurchaseAmountDeepLinkData,
  type UsageType,
} from '@/features/paying/virtualCards/model/inStoreSlice';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { PreAuthVirtualCardSpendingModal } from '@/features/paying/amounts/amountEntry/PreAuthVirtualCardSpendingModal';
import { useCreateCheckout } from '@/features/paying/amounts/model/useCreateCheckout';
import { useNewCard } from '@/features/paying/amounts/model/useNewCard';
import { useOpenCheckout } from '@/features/paying/amounts/model/useOpenCheckout';
import { useReloadLastingCard } from '@/features/paying/amounts/model/useReloadLastingCard';
import { VCPurchaseAmountApprovedModal } from '@/features/paying/amounts/approvedAmounts/VCPurchaseAmountApprovedModal';
import { selectCheckoutTotal } from '@/features/paying/checkout/model/checkoutSelectors';
import { useCardPlacement } from '@/features/paying/virtualCards/model/useCardPlacement';
import { SingleUseCardSheet } from '@/features/paying/virtualCards/singleUse/SingleUseCardSheet';
import { NavigationService } from '@/navigation/routes/service';
import { useMultiUseCardFace } from '../model/useMultiUseCardFace';
import { useShopWithCard } from '../model/useShopWithCard';

const FROM = 'VcScreen';

/**
 * Spread over the amount sheet's props after the default usage type. A request that leaves
 * usageType out keeps 'any', but one that sets it to undefined would overwrite the default.
 */
type Request = { presetAmount?: number; associatedMerchantUUID?: string; usageType?: UsageType };

/** From the wish for an amount to its checkout and back, by a button (`ask`) or by a link. The host draws the `sheets`. */
export function useAmountRequest() {
  const dispatch = useAppDispatch();
  const shop = useShopWithCard();
  const isOnDemand = useOnDemandFeature();
  const isCanadianCard = useVCCanadaFeature();
  const makesCards = isOnDemand || isCanadianCard;
  const place = useCardPlacement();
  const face = useMultiUseCardFace();
  const reloadLastingCard = useReloadLastingCard();
  const newCard = useNewCard();
  const { canCreate, isCreating, createMultiUse, createSingleUse } = useCreateCheckout();
  const [request, setRequest] = useState<Request>({});
  const [isAsking, setIsAsking] = useState(false);
  const approvedCents = useAppSelector(selectCheckoutTotal) ?? 0;
  const [isApproved, setIsApproved] = useState(false);
  const events = GAEventCatalog.VCOnDemand;

  // Replaces the whole request, so a plain ask() also clears a preset amount or merchant left by
  // an earlier one.
  const ask = (wish: Request = {}) => {
    setRequest(wish);
    setIsAsking(true);
  };

  const link = useAppSelector(selectAmountOfLink);
  const limit = useAppSelector(selectSpendingPower);
  // A link that arrives before a checkout can be created waits in the store until canCreate turns
  // true.
  useWhenTrue(!!link && canCreate, () => {
    // Takes the link out of the store before acting, so it isn't handled again. The link constant
    // of this render still holds its values for the lines below.
    dispatch(resetPurchaseAmountDeepLinkData());
    const { amount, openCheckout, merchantUUID } = link ?? {};
    if (!amount) {
      // A link without an amount opens an empty sheet, while an amount of exactly 0 opens nothing.
      // Negative amounts fail the later conditions and also end here without a sheet.
      if (amount !== 0) ask();
    } else if (openCheckout && amount > 0 && amount <= limit) {
      // With a limit of 50000 cents, a link for 20000 that asks for the checkout goes straight
      // there, while one for 60000 falls through to the sheet with its amount filled in. While the
      // profile is missing the limit is 0, so every positive amount takes the sheet.
      if (makesCards) createSingleUse(amount, 'any', merchantUUID);
      else createMultiUse(amount);
    } else if (amount > 0) {
      ask({ presetAmount: amount, associatedMerchantUUID: makesCards ? merchantUUID : undefined });
    }
  });

  // Called on success only. The amount sheet stays open under the checkout until then, so whoever leaves the
  // checkout without a card is back at their amount.
  const leaveCheckout = () => {
    NavigationService.goBack();
    setIsAsking(false);
  };
  const onSuccess = () => {
    leaveCheckout();
    reloadLastingCard();
    // Waits until the way back from the checkout has settled, so the modal doesn't open during the
    // transition.
    runAfterInteractions(() => setIsApproved(true));
  };
  // Here the new card itself is the confirmation, so the approval modal is skipped and the token
  // is handed on to find the card to show.
  const onSingleUseCardCreated = (cardToken: string) => {
    leaveCheckout();
    newCard.onCreated(cardToken);
  };
  const outcomes = {
    onSuccess,
    onSingleUseCardCreated,
    onJoiningLumivoFromCheckout: onSuccess,
  };
  // Native and web checkouts get the same handlers, so the result doesn't depend on which of them
  // opens.
  const opening = { from: FROM, native: outcomes, web: outcomes } as const;
  useOpenCheckout('multiUse', opening);
  useOpenCheckout('singleUse', opening);

  const sheets = (
    <>
      <PreAuthVirtualCardSpendingModal
        usageType="any"
        {...request}
        isVisible={isAsking}
        openedFrom={FROM}
        showHelpButton
        buttonIsLoading={isCreating}
        onClose={() => {
          // Just the closing event differs by feature. Closing the sheet leaves the request as it
          // was until the next ask replaces it.
          if (isOnDemand) events.EnterOrderTotalModal.Closed(...place, 'enter_order_total_modal');
          else events.RequestAmountModal.ModalClosed(FROM);
          setIsAsking(false);
        }}
        onContinue={(cents) => {
          events.RequestAmountModal.ContinueBtnPress(FROM);
          createMultiUse(cents);
        }}
      />
      <VCPurchaseAmountApprovedModal
        {...face}
        isVisible={isApproved}
        openedFrom={FROM}
        preApprovedAmount={approvedCents}
        showVirtualCard={false}
        onClose={() => {
          events.AmountRequestSuccessModal.ModalClosed(FROM);
          setIsApproved(false);
        }}
      />
      {newCard.card && (
        <SingleUseCardSheet
          key={newCard.card.purchase_request.uuid}
          cardPR={newCard.card}
          isVisible={newCard.isVisible}
          setIsVisible={newCard.setIsVisible}
          onShopPress={request.usageType === 'in_store' ? undefined : shop}
        />
      )}
    </>
  );
  return { ask, sheets };
}

/**
 * Falls back to 0 while the profile or its credit limit is missing, which keeps a link from
 * opening a checkout before the limit is known.
 */
const selectSpendingPower = (state: RootState): number =>
  selectProfile(state)?.credit_limit?.available_credit_limit_in_cents ?? 0;
