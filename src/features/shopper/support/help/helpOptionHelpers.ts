/*
 * Works out which ways to get help a shopper is offered. The cohort rules tell membership and the
 * chance to join; these give at most one priority option, which stands above the plain ones. The
 * result depends on the given facts alone, and a request can always be made.
 */
import {
  checkIfUserIsCAPremium,
  checkIfUserIsInVorplaLumivo,
  checkIfUserIsPremium,
  type Cohorts,
} from '@/core/flags/cohortRules';

export type HelpFacts = {
  cohorts: Cohorts;
  isLumivoOn: boolean;
  isChatOn: boolean;
  isGuest: boolean;
  isInUS: boolean;
  /** Whether the build knows a number to call. */
  hasPhone: boolean;
};

type JoinScreen =
  'PremiumAndLumivoOnboardingPageV2' | 'VorplaLumivoOnboardingPageV2' | 'VorplaPremiumOnboardingModalV2';

export type HelpOption =
  /** Members call; whoever may become one is shown the way to join. */
  | { kind: 'priority'; plan: 'lumivo' | 'premium'; joinOn?: JoinScreen }
  | { kind: 'faqs' | 'chat' | 'call' | 'request' };

/** The ways to support that this shopper has, from top to bottom. */
export function helpOptionsOf(facts: HelpFacts): HelpOption[] {
  const { cohorts, isLumivoOn, isChatOn, isGuest, isInUS, hasPhone } = facts;
  const [hasPremium, mayJoinPremium] = checkIfUserIsPremium(cohorts);
  const [hasLumivo, mayJoinLumivo] = checkIfUserIsInVorplaLumivo(cohorts);
  const [hasCanadian, mayJoinCanadian] = checkIfUserIsCAPremium(cohorts);

  // The first entry that applies wins, so memberships come before invitations: a premium member
  // who may join lumivo still gets "premium".
  const plans = [
    [hasLumivo && isLumivoOn, 'lumivo'],
    [hasPremium || hasCanadian, 'premium'],
    [mayJoinLumivo && isLumivoOn, 'lumivo'],
    [mayJoinPremium || mayJoinCanadian, 'premium'],
  ] as const;
  const plan = plans.find(([applies]) => applies)?.[1];
  let joinOn: JoinScreen | undefined = 'VorplaPremiumOnboardingModalV2';
  if (hasPremium || hasCanadian || hasLumivo) joinOn = undefined;
  else if (mayJoinLumivo)
    joinOn = mayJoinPremium ? 'PremiumAndLumivoOnboardingPageV2' : 'VorplaLumivoOnboardingPageV2';

  // A priority row needs somewhere to lead. An invitation has its screen and stays without a phone
  // number, while a member's row is dropped when hasPhone is false.
  const options: (HelpOption | false | undefined)[] = [
    plan && (joinOn || hasPhone) && { kind: 'priority', plan, joinOn },
    !isGuest && { kind: 'faqs' },
    isChatOn && { kind: 'chat' },
    !isInUS && hasPhone && (hasLumivo || hasPremium) && { kind: 'call' },
    { kind: 'request' },
  ];
  return options.filter((option) => !!option);
}
