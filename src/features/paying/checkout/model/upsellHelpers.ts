/*
 * Turns subscription products and checkout promotions into the flat values that the upsell works
 * with, and picks texts and plan kinds by name. handleUpsellResponse parts the store pass from the
 * other products and sends one of each through serializeUpsellProduct, which reads a product's
 * first plan and that plan's first promotion. findUpsellPromo works on credits and promos instead.
 * The title and the kind treat an unknown or absent name as premium.
 */
import { i18n } from '@/core/i18n/i18n';
import { VORPLA_ORBIX_PRODUCT_ID } from '@/features/paying/plans/model/planConstants';
import { dueToday } from '@/features/paying/plans/model/planHelpers';
import type { SubscriptionProduct } from '@/features/paying/plans/model/types';
import { SubscriptionTypes } from './checkoutConstants';
import type { CheckoutPromo, CheckoutSpend, UpsellProduct } from './types';

export const PromotionType = { Trial: 'trial', Discount: 'discount', None: '' } as const;

export function serializeUpsellProduct(product?: SubscriptionProduct): UpsellProduct | null {
  // An absent product, one without an ID and one with an empty plan list all give null, so callers
  // have a single case for nothing to offer.
  const plan = product?.Plans[0];
  if (!product?.ID || !plan) return null;
  // May be undefined: the name and type then become empty and both offer flags false. With
  // AmountDue at 0, a trial keeps 0, while another plan goes on to dueToday(plan).
  const promotion = plan.Promotions[0];
  return {
    Name: product.Name,
    PlanID: plan.ID,
    ProductID: plan.ProductID,
    Frequency: plan.Frequency,
    Amount: plan.Amount,
    AmountDue: plan.AmountDue,
    // Nothing is due for a free trial, so its 0 isn't a missing price.
    SubscriptionAmount:
      promotion?.Type === PromotionType.Trial ? (plan.AmountDue ?? 0) : plan.AmountDue || dueToday(plan),
    Currency: plan.Currency,
    RenewalDate: plan.RenewalDate,
    Features: product.Entitlements.map((one) => one.Description),
    PromotionName: promotion?.Name ?? '',
    PromotionType: promotion?.Type ?? PromotionType.None,
    IsDiscountOffer: promotion?.Type === PromotionType.Discount,
    IsTrialOffer: promotion?.Type === PromotionType.Trial,
    AutoEnableUpsell: product.AutoEnableUpsell,
  };
}

const isPass = (product: SubscriptionProduct) => product.ID === VORPLA_ORBIX_PRODUCT_ID;

/** The one plan to offer, and the store pass where the checkout needs it. */
export function handleUpsellResponse(products: SubscriptionProduct[] = [], includePass = false) {
  // The lowest Priority wins, a missing one counts as 0, and ties keep the order of the list.
  // Filtering first makes a new array, so the sort leaves the caller's list as it was.
  const [preferred] = products
    .filter((one) => !isPass(one))
    .sort((a, b) => (a.Priority ?? 0) - (b.Priority ?? 0));
  return {
    upsellProduct: serializeUpsellProduct(preferred),
    orbixProduct: includePass ? serializeUpsellProduct(products.filter(isPass).pop()) : null,
  };
}

export const getSubscriptionTitle = (name?: string) =>
  name === SubscriptionTypes.ORBIX
    ? name
    : i18n.t(
        name === SubscriptionTypes.LUMIVO ? 'checkout.lumivoSubscription' : 'checkout.premiumSubscription',
      );

/** The promotion that comes with joining: the one that the checkout holds already, else the one on offer. */
export function findUpsellPromo(spends: CheckoutSpend[], promos: CheckoutPromo[]) {
  const held = spends.find((spend) => spend.require_user_opt_in && !spend.deleted);
  // Only the first held credit is looked at. If it carries no promotion id, the search goes on
  // among the offered promos.
  if (held?.promotion_uuid)
    return { uuid: held.promotion_uuid, cents: held.original_amount_in_cents, isRedeemed: true };
  const offered = promos.find((promo) => promo.require_user_opt_in && promo.uuid);
  return (
    offered && {
      uuid: offered.uuid,
      cents: offered.spend_award_cents,
      isRedeemed: offered.redeemed_on_current_checkout,
    }
  );
}

export const GIFT_CENTS = 3000;

export function getPromotionBenefits(
  planName: string,
  isCanadaShopper: boolean,
  promo: string,
  gift: string,
): string[] {
  const promoLine = i18n.t('checkout.benefit.promo', { promo });
  const giftLine = i18n.t('checkout.benefit.gift', { gift });
  // Tested before the plan name, so a Canadian shopper gets these three lines even with the Lumivo
  // plan.
  if (isCanadaShopper) return [promoLine, i18n.t('checkout.benefit.canadaBrands'), giftLine];
  if (planName === SubscriptionTypes.LUMIVO)
    return [promoLine, i18n.t('checkout.benefit.anywhere'), giftLine, i18n.t('checkout.benefit.reschedule')];
  return [promoLine, i18n.t('checkout.benefit.brands'), i18n.t('checkout.benefit.arcade'), giftLine];
}

export function planKindOf(name?: string) {
  if (name === SubscriptionTypes.ORBIX) return 'orbix';
  return name === SubscriptionTypes.LUMIVO ? 'lumivo' : 'premium';
}
