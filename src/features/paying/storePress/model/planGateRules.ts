import type { NavigationProp } from '@react-navigation/native';
import {
  checkIfUserIsCALumivo,
  checkIfUserIsCAPremium,
  checkIfUserIsInLumivoWithServiceFee,
  checkIfUserIsInVorplaLumivo,
  checkIfUserIsPremium,
  type Cohorts,
} from '@/core/flags/cohortRules';
import type { Store } from '@/features/stores/storeDirectory/model/types';

type PlanFlags = Partial<
  Pick<Store, 'is_lumivo' | 'is_premium' | 'is_lumivo_preview' | 'is_premium_preview'>
>;

/** The page that offers a plan, or both. */
export const joinScreens = {
  premium: 'VorplaPremiumOnboardingModalV2',
  lumivo: 'VorplaLumivoOnboardingPageV2',
  lumivo_and_premium: 'PremiumAndLumivoOnboardingPageV2',
} as const;

export type OfferedPlans = keyof typeof joinScreens;

/**
 * The store as its plan's members see it. Stores that were looked up before the shopper joined still bear the marks of a
 * preview.
 */
export function asMember<S extends PlanFlags>(store: S, cohorts: Cohorts): S {
  const holds = (plans: ((cohorts: Cohorts) => readonly boolean[])[]) =>
    plans.some((plan) => plan(cohorts)[0]);
  const isLetIn =
    (store.is_premium && holds([checkIfUserIsPremium, checkIfUserIsCAPremium])) ||
    (store.is_lumivo &&
      holds([checkIfUserIsInVorplaLumivo, checkIfUserIsCALumivo, checkIfUserIsInLumivoWithServiceFee]));
  return isLetIn ? { ...store, is_premium_preview: false, is_lumivo_preview: false } : store;
}

/** What a press on the store first offers. The back end marks a store as a preview only for those who lack its plan. */
export function plansOfferedBy(merchant: PlanFlags): OfferedPlans | undefined {
  const { is_lumivo, is_premium, is_lumivo_preview, is_premium_preview } = merchant;
  if (is_lumivo && is_premium)
    return is_lumivo_preview && is_premium_preview ? 'lumivo_and_premium' : undefined;
  if (is_lumivo) return is_lumivo_preview ? 'lumivo' : undefined;
  return is_premium && is_premium_preview ? 'premium' : undefined;
}

export function getMerchantOnboardingStatus(merchant: PlanFlags) {
  const plans = plansOfferedBy(merchant);
  return plans ? (`${plans}_onboarding` as const) : 'continue';
}

type Merchant = PlanFlags & { merchant_is_lumivo?: boolean; merchant_is_premium?: boolean };

/** "" lets the purchase go on. */
export type PurchaseGate = '' | OfferedPlans | 'waitlist';

export function checkIfUserCanContinueForPurchase(
  merchant: Merchant | null | undefined,
  cohorts: Cohorts,
): PurchaseGate {
  const takesLumivo = merchant?.merchant_is_lumivo ?? merchant?.is_lumivo;
  const takesPremium = merchant?.merchant_is_premium ?? merchant?.is_premium;
  if (!takesLumivo && !takesPremium) return '';
  const [hasLumivo, mayJoinLumivo] = takesLumivo ? checkIfUserIsInVorplaLumivo(cohorts) : [];
  const [hasPremium, mayJoinPremium] = takesPremium ? checkIfUserIsPremium(cohorts) : [];
  if (hasLumivo || hasPremium) return '';
  if (mayJoinLumivo) return mayJoinPremium ? 'lumivo_and_premium' : 'lumivo';
  return mayJoinPremium ? 'premium' : 'waitlist';
}

export type Navigation = Pick<NavigationProp<ReactNavigation.RootParamList>, 'navigate' | 'goBack'>;

/** A new member comes back to where the purchase began. The waitlist opens on the plan that `merchant` asks for. */
export function openSubscriptionModal(
  gate: PurchaseGate,
  navigation: Navigation,
  merchant?: Merchant | null,
): void {
  if (gate === 'waitlist') {
    const isLumivoOnly = !!merchant && !(merchant.merchant_is_premium ?? merchant.is_premium);
    navigation.navigate('SubscriptionWaitlistV2', { toggle: isLumivoOnly ? 'lumivo' : 'premium' });
  } else if (gate) {
    navigation.navigate('VorplaPremium', {
      screen: joinScreens[gate],
      params: { onJoiningSubscriptionSuccess: () => navigation.goBack() },
    });
  }
}
