/*
 * Checks helpOptionsOf with a table: each row has the cohorts, the facts that differ from the
 * usual ones and the options expected, written as one string.
 */
import { type HelpFacts, helpOptionsOf } from './helpOptionHelpers';

const usual = { isLumivoOn: true, isChatOn: false, isGuest: false, isInUS: true, hasPhone: true };
const [P, PP, L, LP] = ['premium_member', 'premium_preview', 'lumivo_member', 'lumivo_preview'].map(
  (name) => `vorpla_${name}`,
);
const C = 'vorpla_ca_premium_member';

it.each<[string[], Partial<HelpFacts>, string]>([
  [[], { isGuest: true }, 'request'],
  [[P], { isChatOn: true }, 'priority:premium faqs chat request'],
  [[C], { isInUS: false }, 'priority:premium faqs request'],
  [[L], { isInUS: false }, 'priority:lumivo faqs call request'],
  [[L], { isInUS: false, isLumivoOn: false }, 'faqs call request'],
  [[L], { isInUS: false, hasPhone: false }, 'faqs request'],
  [[P, LP], {}, 'priority:premium faqs request'],
  [[LP, PP], {}, 'priority:lumivo:PremiumAndLumivoOnboardingPageV2 faqs request'],
  [[LP], { hasPhone: false }, 'priority:lumivo:VorplaLumivoOnboardingPageV2 faqs request'],
  [[PP], {}, 'priority:premium:VorplaPremiumOnboardingModalV2 faqs request'],
])('%j with %j is offered %s', (cohorts, facts, expected) => {
  // The row's facts are spread last, so they win over the usual ones.
  const options = helpOptionsOf({ ...usual, cohorts, ...facts });
  // An option becomes its filled values joined by colons: a premium member's { kind: 'priority',
  // plan: 'premium', joinOn: undefined } reads "priority:premium".
  expect(options.map((option) => Object.values(option).filter(Boolean).join(':')).join(' ')).toBe(expected);
});
