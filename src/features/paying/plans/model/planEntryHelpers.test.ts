/*
 * Checks which screen a press opens for a given set of cohorts or flags, in tables of cases. The
 * helpers get a mock `navigate`, and `opened` turns its calls into screen names. The cases that
 * match several rules pin down the order in which the helpers test them.
 */
import {
  handleCustomizeAppIconPress,
  handleOnLumivoPress,
  handleOnSubscriptionPress,
  type PlanNavigation,
} from './planEntryHelpers';

const EITHER = 'PremiumAndLumivoOnboardingPageV2';
const LUMIVO = 'VorplaLumivoOnboardingPageV2';
const PREMIUM = 'VorplaPremiumOnboardingModalV2';
/**
 * Adds the prefix that the rules look for: `premium_member` becomes `vorpla_premium_member`.
 */
const cohortsOf = (names: string[]) => names.map((name) => `vorpla_${name}`);

/** The screens that a press opens. */
function opened(press: (navigation: PlanNavigation) => void): string[] {
  const navigate = jest.fn();
  press({ navigate });
  // Pages of `VorplaPremium` are opened through their navigator, so the name is in
  // `params.screen`. `AppIcon` and the waitlists have no `screen`, and count by their route.
  return navigate.mock.calls.map(([route, params]) => params?.screen ?? route);
}

test.each<[string[], string]>([
  [['premium_preview', 'lumivo_preview'], EITHER],
  [['lumivo_preview'], LUMIVO],
  [['premium_member', 'lumivo_preview'], LUMIVO],
  [['premium_preview'], PREMIUM],
  [['ca_premium_preview'], PREMIUM],
  [['premium_member'], 'VorplaPremiumAccountPage'],
  [['ca_premium_member'], 'VorplaPremiumAccountPage'],
  [['lumivo_member'], 'VorplaLumivoAccountPage'],
  [[], 'SubscriptionWaitlistV2'],
])('a press on a plan by %j opens %s', (names, screen) => {
  // Both waitlists are on, so the row without cohorts also shows that the newer one wins.
  const switches = { showSubscriptionWaitlist: true, showSubscriptionWaitlistV2: true };
  expect(
    opened((navigation) => handleOnSubscriptionPress(navigation, cohortsOf(names), switches, {})),
  ).toEqual([screen]);
});

test.each<[Omit<Parameters<typeof handleOnLumivoPress>[0], 'navigation'>, string[]]>([
  [{ isGuestUser: true, isUserInVorplaLumivo: true }, [EITHER]],
  [{ isUserInVorplaLumivoPreview: true }, [LUMIVO]],
  [{ isUserInVorplaLumivoPreview: true, isUserInPremiumPreview: true }, [EITHER]],
  [{ lumivoWithServiceFeeEnabled: true, isUserInLumivoWithServiceFeePreview: true }, [EITHER]],
  [
    { lumivoWithServiceFeeEnabled: true, isUserInLumivoWithServiceFeeMember: true },
    ['VorplaLumivoAccountPage'],
  ],
  [{ isUserInLumivoWithServiceFeeMember: true, showSubscriptionWaitlist: true }, ['SubscriptionWaitlist']],
  [{}, []],
])('a press on Lumivo with %j opens %j', (facts, screens) => {
  // Compares the whole list, so a second navigation would fail the test, and the last row can
  // expect none.
  expect(opened((navigation) => handleOnLumivoPress({ navigation, ...facts }))).toEqual(screens);
});

test.each<[string[], string]>([
  [['premium_member', 'lumivo_preview'], 'AppIcon'],
  [['premium_preview', 'lumivo_preview'], EITHER],
  [['lumivo_preview'], LUMIVO],
  [['premium_preview'], PREMIUM],
])('a press on the app icon by %j opens %s', (names, screen) => {
  expect(
    opened((navigation) => handleCustomizeAppIconPress({ navigation, cohorts: cohortsOf(names) })),
  ).toEqual([screen]);
});
