import { VORPLA_LUMIVO_CANCEL_REASON_SOMETHING_ELSE_ID } from './planConstants';
import type { CancelReason, CancelReasonData, PlanTrial, SubscriptionPerk, SubscriptionPlan } from './types';

/** The digits of a text as one number: "$12.99" is 1299. */
export const formatAmount = (text: string): number => Number(text.replace(/\D/g, ''));

/** 19.99 times 100 is a hair under 1999 in binary: that error goes first, or the price would lose a cent. */
export const floorToTwoDecimals = (value = 0): number =>
  Math.floor(Number((value * 100).toPrecision(15))) / 100;

const discountOf = (plan?: SubscriptionPlan) => plan?.Promotions.find(({ Upgrade }) => !Upgrade);

export const checkIfUserHasDiscount = (plan?: SubscriptionPlan) => discountOf(plan)?.Name ?? null;

export const checkIfPlanCanBeUpgraded = (plan?: SubscriptionPlan) =>
  plan?.Promotions.find(({ Upgrade }) => Upgrade) ?? null;

export const trialOf = (plan?: SubscriptionPlan): PlanTrial | undefined =>
  plan?.Trial?.Amount && plan.Trial.Frequency ? plan.Trial : undefined;

/** What joining charges, in cents. Every join screen shows this one figure. */
export const dueToday = (plan: SubscriptionPlan): number =>
  plan.Promotions[0]?.Amount ?? (plan.AmountDue || plan.Amount);

/** What lies between a plan's price and today's charge: a discount, and a credit for the plan that it replaces. */
export function reductionsOf(plan: SubscriptionPlan): { discount: number; credit: number } {
  const total = Math.max(plan.Amount - dueToday(plan), 0);
  if (!checkIfPlanCanBeUpgraded(plan)) return { discount: total, credit: 0 };
  const discount = Math.min(plan.Amount - (discountOf(plan)?.Amount ?? plan.Amount), total);
  return { discount, credit: total - discount };
}

export const yearlyCost = ({ Amount, Frequency }: SubscriptionPlan): number =>
  Frequency === 'Annual' ? Amount : Amount * 12;

/** The reasons in a random order, so that the first isn't chosen for being first. "Something else" stays last. */
export function shuffleLumivoCancelReason(reasons?: CancelReason[]): CancelReason[] | undefined {
  if (!reasons) return undefined;
  const list = [...reasons];
  const last = list.splice(
    list.findIndex(({ ID }) => ID === VORPLA_LUMIVO_CANCEL_REASON_SOMETHING_ELSE_ID),
    1,
  );
  for (let i = list.length - 1; i > 0; i--) {
    const j = Math.floor(Math.random() * (i + 1));
    [list[i], list[j]] = [list[j], list[i]];
  }
  return [...list, ...last];
}

export const toCancelReasonData = (
  reason: CancelReason,
  index: number,
  Answer: string,
): CancelReasonData => ({
  ID: reason.ID,
  SelectedIndex: index,
  Questions: (reason.Questions ?? []).slice(0, 1).map(({ ID }) => ({ ID, Answer })),
});

/** A perk as events name it. */
export const perkFacts = (perk: SubscriptionPerk): [term: string, amount: string] => [
  `${perk.duration_amount} ${perk.duration_unit}`,
  String(perk.value ?? ''),
];

/** How far a perk has come, from 0 to 100, by the numbers with which its two texts begin. */
export function perkPercent(reached: string, needed: string): number {
  const share = parseFloat(reached) / parseFloat(needed);
  return Number.isNaN(share) ? 0 : Math.min(Math.max(share, 0), 1) * 100;
}
