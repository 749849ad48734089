/*
 * Decides which screen a press on a plan, on Lumivo or on the app icon leads to. The cohort rules
 * or ready-made flags say what the shopper holds and may join. The choice then goes through
 * `openJoinScreen`, `openPlanAccount` or a waitlist, so the names of the plans' pages are kept in
 * two tables. The order of the checks matters, as a shopper can be a member of one plan and
 * invited to another.
 */
import * as rules from '@/core/flags/cohortRules';
import type { Cohorts } from '@/core/flags/cohortRules';
import type { RouteName, RouteParams } from '@/navigation/routes/types';
import type { JoinEitherParams } from '../joining/routes';
import type { PlanKey } from './types';

/** Any screen's navigation. */
export type PlanNavigation = {
  /**
   * Builds a `[name, params]` pair for every route and picks those of `PlanEntryRoute`. A name is
   * thus accepted only with its own params: `AppIcon` goes with undefined, and not with a
   * `toggle`.
   */
  navigate(...route: { [Name in RouteName]: [Name, RouteParams[Name]] }[PlanEntryRoute]): void;
};
type PlanEntryRoute = 'VorplaPremium' | 'SubscriptionWaitlist' | 'SubscriptionWaitlistV2' | 'AppIcon';

const joinScreens = {
  premium: 'VorplaPremiumOnboardingModalV2',
  lumivo: 'VorplaLumivoOnboardingPageV2',
  either: 'PremiumAndLumivoOnboardingPageV2',
} as const;

/**
 * These must match the route names in `managing/routes.ts`. `useMembership` also looks for them in
 * the navigation state.
 */
export const accountScreens = {
  premium: 'VorplaPremiumAccountPage',
  lumivo: 'VorplaLumivoAccountPage',
  orbix: 'OrbixAccountPage',
} as const;

export function openJoinScreen(
  navigation: PlanNavigation,
  plan: keyof typeof joinScreens,
  params?: JoinEitherParams,
) {
  // The join pages are nested, so the target goes in as `screen`, and `params` reach that page and
  // not the navigator.
  navigation.navigate('VorplaPremium', { screen: joinScreens[plan], params });
}

export function openPlanAccount(navigation: PlanNavigation, plan: keyof typeof accountScreens) {
  navigation.navigate('VorplaPremium', { screen: accountScreens[plan] });
}

export type WaitlistSwitches = { showSubscriptionWaitlist: boolean; showSubscriptionWaitlistV2: boolean };

/** Opens the waitlist that is switched on, the newer one first. Answers whether there was one. */
function openWaitlist(navigation: PlanNavigation, switches: WaitlistSwitches, toggle: PlanKey): boolean {
  if (switches.showSubscriptionWaitlistV2) navigation.navigate('SubscriptionWaitlistV2', { toggle });
  else if (switches.showSubscriptionWaitlist) navigation.navigate('SubscriptionWaitlist', { toggle });
  else return false;
  return true;
}

/** A press on "a plan": whichever the shopper may join, else the one they hold, else the waitlist. */
export function handleOnSubscriptionPress(
  navigation: PlanNavigation,
  cohorts: Cohorts,
  switches: WaitlistSwitches,
  params: JoinEitherParams,
): void {
  // Each rule answers with a pair: is a member, may join. Joining is tested before holding, so a
  // premium member who may join Lumivo gets Lumivo's join page. With both previews it is the page
  // for either plan. The CA preview alone opens premium's, but beside Lumivo's it doesn't lead to
  // `either`.
  const [isPremium, mayJoinPremium] = rules.checkIfUserIsPremium(cohorts);
  const [isLumivo, mayJoinLumivo] = rules.checkIfUserIsInVorplaLumivo(cohorts);
  const [isCAPremium, mayJoinCAPremium] = rules.checkIfUserIsCAPremium(cohorts);
  if (mayJoinLumivo) openJoinScreen(navigation, mayJoinPremium ? 'either' : 'lumivo', params);
  else if (mayJoinPremium || mayJoinCAPremium) openJoinScreen(navigation, 'premium', params);
  else if (isPremium || isCAPremium) openPlanAccount(navigation, 'premium');
  else if (isLumivo) openPlanAccount(navigation, 'lumivo');
  else openWaitlist(navigation, switches, 'lumivo');
}

/**
 * All flags are optional, and one left out counts as false.
 */
type LumivoPress = { navigation: PlanNavigation } & Partial<
  WaitlistSwitches &
    Record<
      | 'isUserInVorplaLumivo'
      | 'isUserInVorplaLumivoPreview'
      | 'isUserInPremiumPreview'
      | 'isGuestUser'
      | 'isSimpleSignupUser'
      | 'lumivoWithServiceFeeEnabled'
      | 'isUserInLumivoWithServiceFeeMember'
      | 'isUserInLumivoWithServiceFeePreview',
      boolean
    >
>;

export function handleOnLumivoPress({
  navigation,
  showSubscriptionWaitlist = false,
  showSubscriptionWaitlistV2 = false,
  ...is
}: LumivoPress): void {
  // The service-fee flags count only while their switch is on. A fee member with the switch off is
  // treated as holding nothing, and falls through to the waitlist.
  const isFeeMember = is.lumivoWithServiceFeeEnabled && is.isUserInLumivoWithServiceFeeMember;
  const isFeePreview = is.lumivoWithServiceFeeEnabled && is.isUserInLumivoWithServiceFeePreview;
  // Guests come first, so they get the join page even when `isUserInVorplaLumivo` is set.
  if (is.isGuestUser || is.isSimpleSignupUser) openJoinScreen(navigation, 'either');
  else if (is.isUserInVorplaLumivoPreview)
    openJoinScreen(navigation, is.isUserInPremiumPreview ? 'either' : 'lumivo');
  else if (isFeePreview && !is.isUserInVorplaLumivo) openJoinScreen(navigation, 'either');
  else if (is.isUserInVorplaLumivo || isFeeMember) openPlanAccount(navigation, 'lumivo');
  else openWaitlist(navigation, { showSubscriptionWaitlist, showSubscriptionWaitlistV2 }, 'lumivo');
}

export function getAppIconNavigationStatus(cohorts: Cohorts) {
  const [isPremium, mayJoinPremium] = rules.checkIfUserIsPremium(cohorts);
  const [isLumivo, mayJoinLumivo] = rules.checkIfUserIsInVorplaLumivo(cohorts);
  // Unlike in `handleOnSubscriptionPress`, holding a plan comes first here. A premium member who
  // may join Lumivo gets `continue` and goes straight to the icons.
  if (isLumivo || isPremium) return 'continue';
  if (mayJoinLumivo) return mayJoinPremium ? 'lumivo_and_premium_onboarding' : 'lumivo_onboarding';
  if (mayJoinPremium) return 'premium_onboarding';
  return rules.isUserInSubscriptionWaitlist(cohorts) ? 'waitlist' : 'no_subscription';
}

/** A member picks an icon. Who may join is invited to first. */
export function handleCustomizeAppIconPress({
  cohorts,
  navigation,
}: {
  cohorts: Cohorts;
  navigation: PlanNavigation;
}) {
  switch (getAppIconNavigationStatus(cohorts)) {
    case 'waitlist':
      // Opens the older waitlist with premium chosen; the waitlist switches aren't passed in here.
      return navigation.navigate('SubscriptionWaitlist', { toggle: 'premium' });
    case 'lumivo_and_premium_onboarding':
      return openJoinScreen(navigation, 'either');
    case 'lumivo_onboarding':
      return openJoinScreen(navigation, 'lumivo');
    case 'premium_onboarding':
      return openJoinScreen(navigation, 'premium');
    // Takes both `continue` and `no_subscription`.
    default:
      return navigation.navigate('AppIcon', undefined);
  }
}

/**
 * Being on the waitlist is enough by itself, even for a shopper whom the second rule finds not
 * eligible.
 */
export const userShouldSeeChangeAppIcon = (cohorts: Cohorts): boolean =>
  rules.isUserInSubscriptionWaitlist(cohorts) || !rules.userNotEligbleForSubscription(cohorts);
