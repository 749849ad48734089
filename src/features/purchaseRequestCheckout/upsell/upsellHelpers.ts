/*
 * Picks the plan to offer from the premium products and flattens it into the shape the checkout
 * uses.
 */
import { VORPLA_ORBIX_PRODUCT_ID } from '@/features/vorplaPremium/planConstants';
import type { SubscriptionProduct } from '@/features/vorplaPremium/types';
import { SubscriptionTypes } from '../checkoutConstants';
import type { UpsellProduct } from '../types';

export const PromotionType = { Trial: 'trial', Discount: 'discount', None: '' } as const;

export function serializeUpsellProduct(product?: SubscriptionProduct): UpsellProduct | null {
  const plan = product?.Plans?.[0];
  // Without a product, an id or a first plan there is nothing to offer, and callers have to handle
  // null.
  if (!product?.ID || !plan) return null;
  // Only the first promotion of the first plan counts; later ones are ignored.
  const promotion = plan.Promotions?.[0];
  return {
    Name: product.Name,
    PlanID: plan.ID,
    ProductID: plan.ProductID,
    Frequency: plan.Frequency,
    Amount: plan.Amount,
    AmountDue: plan.AmountDue,
    SubscriptionAmount: plan.AmountDue || plan.Amount,
    Currency: plan.Currency,
    RenewalDate: plan.RenewalDate,
    Features: product.Entitlements?.map((one) => one.Description) ?? [],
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
  // The lowest priority number wins and a missing one counts as 0, so among 2, none and 1 the
  // product without a number is chosen. `filter` returns a new array, which keeps the sort away
  // from the caller's list.
  const [preferred] = products
    .filter((one) => !isPass(one))
    .sort((a, b) => (a.Priority ?? 0) - (b.Priority ?? 0));
  // If several products match the pass, the last one is taken.
  return {
    upsellProduct: serializeUpsellProduct(preferred),
    orbixProduct: includePass ? serializeUpsellProduct(products.filter(isPass).pop()) : null,
  };
}

/**
 * Any other name, also a missing one, gets the Premium title.
 */
export const getSubscriptionTitle = (name?: string) =>
  name === SubscriptionTypes.LUMIVO ? 'Lumivo Subscription' : 'Premium Subscription';
