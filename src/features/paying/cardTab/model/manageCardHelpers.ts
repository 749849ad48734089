import { checkIfUserIsInVorplaLumivo, checkIfUserIsPremium } from '@/core/flags/cohortRules';
import type { CardEntry } from '@/features/paying/virtualCards/model/types';
import { itemIsSingleUseCardPR } from '@/features/paying/virtualCards/model/virtualCardHelpers';

export type CardInfoType = 'cardNumber' | 'exp' | 'cvv' | 'giftCardNumber' | 'giftCardPin';

/** Where a card is managed from, for analytics. The last two are passed by the sheet's owner. */
export type ManageCardFlow =
  'od_spending_power' | 'od_single_use_vc' | 'od_shopping' | 'od_shopping_marketplace' | 'open_store_app';

export function getManageCardFlow(routeName?: string): ManageCardFlow {
  if (routeName === 'VorplaSpendingPower') return 'od_spending_power';
  return routeName === 'CardRoot' ? 'od_single_use_vc' : 'od_shopping';
}

type Moment = string | number | Date;

/** A card's last seconds count as a minute; one that has expired has nothing left. */
export function countDownTimeLeft(
  expiry?: Moment | null,
  now: Moment = Date.now(),
): { hoursCount: number; minutesCount: number } {
  const left = expiry ? new Date(expiry).getTime() - new Date(now).getTime() : 0;
  const minutes = left > 0 ? Math.max(1, Math.floor(left / 60_000)) : 0;
  return { hoursCount: Math.floor(minutes / 60), minutesCount: minutes % 60 };
}

// Picking single-use cards

export function checkIfUserOnlyHasOneSingleUseCard<Pair extends CardEntry>(
  pairs?: readonly Pair[] | null,
): Pair | false {
  const found = pairs?.filter(itemIsSingleUseCardPR) ?? [];
  return found.length === 1 && found[0];
}

/** Cards of that store, and cards that are tied to none. */
export const getSingleUseCardUsableForMerchant = <Pair extends CardEntry>(
  pairs: readonly Pair[],
  merchantUUID: string | undefined,
): Pair[] =>
  pairs.filter((pair) => {
    const store = pair.purchase_request?.merchant_association;
    return itemIsSingleUseCardPR(pair) && (!store || store.display_merchant_uuid === merchantUUID);
  });

export const getSingleUseCardWithoutMerchantAssociation = <Pair extends CardEntry>(
  pairs: readonly Pair[],
): Pair[] =>
  pairs.filter((pair) => itemIsSingleUseCardPR(pair) && !pair.purchase_request?.merchant_association);

// The plan that a store offers

/** Empty when there is nothing to offer. */
export type SubscriptionPreviewStatus = 'lumivo_and_premium' | 'lumivo' | 'premium' | '';

type StorePlans = Partial<
  Record<'is_lumivo' | 'is_premium' | 'is_lumivo_preview' | 'is_premium_preview', boolean | null>
>;

function previewStatus(isLumivo: unknown, isPremium: unknown): SubscriptionPreviewStatus {
  if (isLumivo) return isPremium ? 'lumivo_and_premium' : 'lumivo';
  return isPremium ? 'premium' : '';
}

/** By the store's own flags: a store of both plans offers both or none. */
export function getSubscriptionStatusFromStore(store: StorePlans): SubscriptionPreviewStatus {
  const lacksPreview =
    (store.is_lumivo && !store.is_lumivo_preview) || (store.is_premium && !store.is_premium_preview);
  return lacksPreview ? '' : previewStatus(store.is_lumivo, store.is_premium);
}

/** By the shopper's cohorts: nothing for a member of one of the store's plans, else those that they preview. */
export function getUserSubscriptionPreviewStatus(
  cohorts: Parameters<typeof checkIfUserIsPremium>[0],
  store: StorePlans,
): SubscriptionPreviewStatus {
  const [isLumivoMember, previewsLumivo] = checkIfUserIsInVorplaLumivo(cohorts);
  const [isPremiumMember, previewsPremium] = checkIfUserIsPremium(cohorts);
  if ((store.is_lumivo && isLumivoMember) || (store.is_premium && isPremiumMember)) return '';
  return previewStatus(store.is_lumivo && previewsLumivo, store.is_premium && previewsPremium);
}
