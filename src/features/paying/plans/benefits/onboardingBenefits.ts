/*
 * Holds one table of the benefits of the Premium and Lumivo plans and the lookups that turn a row
 * into translated text. `benefitsOf` picks the rows of a plan; each row can then go, with the same
 * plan, to `benefitText` for its wording and to `benefitSteps` for its explanation. The ids are
 * more than icon names: they are built into the translation keys, so changing one means renaming
 * its texts too.
 */
import { i18n, type TextKey } from '@/core/i18n/i18n';
import type { PlanKey } from '../model/types';

export const BenefitIconIDs = {
  PAY_LATER: 'multi_use_card',
  CONTACT_LESS: 'tap_to_pay',
  NO_FEES: 'no_service_fee',
  VORPLA_SPEND_BACK: 'spend_back',
  THANKYOU_GIFT_CARD: 'monthly_thank_you_gift',
  TALLYRA: 'tallyra_access',
  REWARDS: 'arcade_rewards',
  GIFT_CARD_PR: 'gift_card_access',
  GIFT_CARD_SHARING: 'gift_card_sharing',
  VORPLA_SPEND_10: 'travel_spend_gift',
  PRIORITY_SUPPORT: 'priority_support',
  EXTRA_RESCHEDULE: 'free_extra_reschedule',
  PRODUCT_FEATURES: 'new_feature_access',
  EXCLUSIVE_DEALS: 'deals_and_discounts',
} as const;

export type OnboardingBenefit = {
  id: (typeof BenefitIconIDs)[keyof typeof BenefitIconIDs];
  /** "limited": a text says how. */
  plans: Partial<Record<PlanKey, true | 'limited'>>;
  /** The plan whose benefit is explained in steps. */
  stepsFor?: PlanKey;
};

type Wording = 'title' | 'shortTitle' | 'shortDescription' | 'longTitle' | 'longDescription' | 'limit';

/** The plan's own text, else the text for all plans, else the benefit's `title`. */
export function benefitText({ id }: OnboardingBenefit, wording: Wording, plan: PlanKey): string {
  // For PAY_LATER, `longTitle` and premium, the keys tried are
  // `onboardingBenefit.multi_use_card.longTitle.premium`, then the same without `.premium`, then
  // `onboardingBenefit.multi_use_card.title`.
  const benefit = `onboardingBenefit.${id}`;
  const others = [`${benefit}.${wording}`, `${benefit}.title`].map((scope) => ({ scope: scope as TextKey }));
  return i18n.t(`${benefit}.${wording}.${plan}` as TextKey, { defaults: others });
}

export const benefitSteps = ({ id, stepsFor }: OnboardingBenefit, plan: PlanKey): string[] =>
  stepsFor === plan
    ? ['step1', 'step2', 'step3'].map((step) => i18n.t(`onboardingBenefit.${id}.${step}` as TextKey))
    : [];

/**
 * `true` and "limited" both pass the filter, and a plan missing from `plans` drops the row. The
 * table is declared further down, which works because it is read on the call, not while the module
 * loads.
 */
export const benefitsOf = (plan: PlanKey) => onboardingBenefits.filter(({ plans }) => plans[plan]);

const both = { premium: true, lumivo: true } as const;

export const onboardingBenefits: OnboardingBenefit[] = [
  { id: BenefitIconIDs.PAY_LATER, plans: { premium: 'limited', lumivo: true }, stepsFor: 'lumivo' },
  { id: BenefitIconIDs.CONTACT_LESS, plans: { lumivo: true } },
  { id: BenefitIconIDs.NO_FEES, plans: { premium: 'limited', lumivo: true } },
  { id: BenefitIconIDs.VORPLA_SPEND_BACK, plans: { lumivo: true } },
  { id: BenefitIconIDs.THANKYOU_GIFT_CARD, plans: both },
  { id: BenefitIconIDs.TALLYRA, plans: both },
  { id: BenefitIconIDs.REWARDS, plans: both },
  { id: BenefitIconIDs.GIFT_CARD_PR, plans: both },
  { id: BenefitIconIDs.GIFT_CARD_SHARING, plans: both },
  { id: BenefitIconIDs.VORPLA_SPEND_10, plans: both },
  { id: BenefitIconIDs.PRIORITY_SUPPORT, plans: both },
  { id: BenefitIconIDs.EXTRA_RESCHEDULE, plans: both },
  { id: BenefitIconIDs.PRODUCT_FEATURES, plans: both },
  { id: BenefitIconIDs.EXCLUSIVE_DEALS, plans: both },
];
