/*
 * Holds the benefits of the two paid plans as static content, together with the helpers that read
 * it for one plan. An entry is written once and shared by the plans; only where their wording
 * differs does a field hold one text for each plan. A screen would take the list through
 * `benefitsOf`, which drops what the plan lacks, and then pass each text field through `textFor`
 * to get a plain string. The order of the array is the order in which benefits come out, as
 * filtering keeps it.
 */
import type { PlanKey } from '../types';

/**
 * Identifiers of the benefits, used as `id` in the list below. Key and value don't always resemble
 * each other, as with `VORPLA_SPEND_10` and `travel_spend_gift`, so compare an `id` with the value
 * and not with the key. `as const` keeps the exact strings as types, which lets other code derive
 * a union from them.
 */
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

/** The same for both plans, or one for each. */
export type ByPlan<Value> = Value | Partial<Record<PlanKey, Value>>;

/**
 * One benefit with texts at three levels of detail: a title for comparing plans, a short pair and
 * a long pair. Whether a plan includes the benefit is decided by `comparison_value` alone; the
 * presence of a text for a plan says nothing about it.
 */
export type OnboardingBenefit = {
  /**
   * One of the values of `BenefitIconIDs`. Each is used by one entry in the list, so it can serve
   * as a key; a new entry needs a value of its own.
   */
  id: string;
  /**
   * Every entry has a single title here for both plans, even where the plans differ in extent.
   * That difference goes into the comparison value: for service fees, Premium has "Only on gift
   * card purchases" and Lumivo has `true`.
   */
  comparison_title: ByPlan<string>;
  /** A text means: included, with that limit. */
  comparison_value: Partial<Record<PlanKey, boolean | string>>;
  /**
   * Read it through `textFor`, since it may be an object: the pay-later entry says "Shop Top
   * Brands" for Premium and "Pay Your Way" for Lumivo.
   */
  short_title: ByPlan<string>;
  /**
   * Can vary independently of the title: the service-fee entry has one short title for both plans
   * but a description for each.
   */
  short_description: ByPlan<string>;
  long_title: ByPlan<string>;
  /**
   * Where it is one string, both plans that include the benefit show it word for word, so a plan
   * named inside it is named to subscribers of the other plan too.
   */
  long_description: ByPlan<string>;
  description_steps?: Partial<Record<PlanKey, string[]>>;
};

/**
 * A plain string is returned for whichever plan is asked. From an object the plan's own text is
 * taken, and `undefined` if it has none, because the record is partial; callers must allow for
 * that.
 */
export const textFor = (text: ByPlan<string>, plan: PlanKey) =>
  typeof text === 'object' ? text[plan] : text;

/**
 * Keeps a benefit if the plan's value is `true` or a text, and drops it for `false` or a missing
 * key. Premium therefore gets 12 of the 14 entries, without tap to pay and spend back, but with
 * pay later, whose value is "Limited stores"; Lumivo gets all 14. The list is declared further
 * down, which works because it is read only when the function is called; a call while this module
 * is still loading would throw.
 */
export const benefitsOf = (plan: PlanKey) =>
  onboardingBenefits.filter((benefit) => benefit.comparison_value[plan]);

/** These texts are English in every language. */
export const onboardingBenefits: OnboardingBenefit[] = [
  {
    id: BenefitIconIDs.PAY_LATER,
    comparison_title: 'Pay Later with Vorpla Virtual Card',
    comparison_value: { premium: 'Limited stores', lumivo: true },
    short_title: { premium: 'Shop Top Brands', lumivo: 'Pay Your Way' },
    short_description: 'Online, in-store, or anywhere',
    long_title: { premium: 'Pay later at 350+ Brands', lumivo: 'Pay Later Anywhere' },
    long_description: {
      premium:
        'Premium gives you access to Pay Later at 350+ brands, including Amazon, Walmart, and Target—all in one place, right in the Vorpla app.',
      lumivo: 'Use the Multi-Use Virtual Card to Pay Anywhere Visa is Accepted',
    },
    description_steps: {
      lumivo: [
        'Create a purchase request in the app',
        'Use your virtual card information',
        'Complete the purchase and keep shopping',
      ],
    },
  },
  {
    id: BenefitIconIDs.CONTACT_LESS,
    comparison_title: 'Tap to Pay with Wallet',
    comparison_value: { premium: false, lumivo: true },
    short_title: 'Tap to Pay',
    short_description: 'Fast checkout with the Virtual Card',
    long_title: 'Tap to Pay with Wallet',
    long_description:
      'Enjoy easy access to your Vorpla Virtual Card in Apple or Google Wallet—just tap to pay wherever Visa is accepted.',
  },
  {
    id: BenefitIconIDs.NO_FEES,
    comparison_title: 'No Service Fees',
    comparison_value: { premium: 'Only on gift card purchases', lumivo: true },
    short_title: 'No Service Fees',
    short_description: { premium: 'Your favorites, now within reach', lumivo: 'Save more on every purchase' },
    long_title: {
      premium: 'No service fee on Gift Cards purchases',
      lumivo: 'No Service Fees on Any Purchase',
    },
    long_description: {
      premium: 'No service fees means more savings when you buy gift cards through the app.',
      lumivo:
        'No service fees. No surprises. Just Pay Later again and again—with no added costs holding you back. On average, subscribers save $28 each month in service fees.',
    },
  },
  {
    id: BenefitIconIDs.VORPLA_SPEND_BACK,
    comparison_title: 'Vorpla Spend Back on Pay in 1 purchases',
    comparison_value: { premium: false, lumivo: true },
    short_title: '1% Spend back',
    short_description: 'on Pay in 1 purchases',
    long_title: 'Vorpla Spend Back on Pay in 1',
    long_description:
      'When you switch payment plans to pay in full, any purchase made with the Vorpla Virtual Card will receive 1% in Vorpla Spend back or more (certain merchants excluded).',
  },
  {
    id: BenefitIconIDs.THANKYOU_GIFT_CARD,
    comparison_title: '$30 Monthly Thank You Gift',
    comparison_value: { premium: true, lumivo: true },
    short_title: 'Thank You Gift',
    short_description: 'monthly $30 value',
    long_title: '$30 Monthly Thank You Gift',
    long_description:
      'Enjoy a special $30 gift each month—just our way of saying thanks, in partnership with Nift.',
  },
  {
    id: BenefitIconIDs.TALLYRA,
    comparison_title: 'Full Access to Tallyra',
    comparison_value: { premium: true, lumivo: true },
    short_title: 'Tallyra',
    short_description: 'Full Access',
    long_title: 'Full Access to Tallyra',
    long_description:
      'A $25 value, free with your subscription. Tallyra gives you expert financial tips, credit tools, and smart ways to stay on track.',
  },
  {
    id: BenefitIconIDs.REWARDS,
    comparison_title: '2x Arcade and Quest Rewards',
    comparison_value: { premium: true, lumivo: true },
    short_title: '2x Rewards',
    short_description: 'on Arcade and Quest',
    long_title: 'Earn $140+ More in the Vorpla Arcade and Quest',
    long_description:
      'You’ll earn double the Vorpla Spend in Arcade and Quest when you join Lumivo. Complete activities and earn up to $280!',
  },
  {
    id: BenefitIconIDs.GIFT_CARD_PR,
    comparison_title: 'Access to Pay Later on Gift Cards',
    comparison_value: { premium: true, lumivo: true },
    short_title: 'Access to Gift Cards',
    short_description: 'without Service Fees',
    long_title: 'Access to Pay Later on Gift Cards',
    long_description:
      'Get gift cards your way. Shop hundreds of brands you know and love and Pay Later to split the cost over time.',
  },
  {
    id: BenefitIconIDs.GIFT_CARD_SHARING,
    comparison_title: 'Gift Card Sharing',
    comparison_value: { premium: true, lumivo: true },
    short_title: 'Gift Card Sharing',
    short_description: 'without Service Fees',
    long_title: 'Gift Card Sharing',
    long_description: 'Send gift cards to friends and family with ease.',
  },
  {
    id: BenefitIconIDs.VORPLA_SPEND_10,
    comparison_title: '$10 Monthly Vorpla Spend Credit',
    comparison_value: { premium: true, lumivo: true },
    short_title: '$10 Vorpla Spend',
    short_description: 'at selected brands',
    long_title: '$10 Monthly Vorpla Spend Credit',
    long_description:
      'Get a $10 Vorpla Spend credit each month to use toward discounted hotel stays when you book through Vorpla Travel.',
  },
  {
    id: BenefitIconIDs.PRIORITY_SUPPORT,
    comparison_title: 'Priority Support',
    comparison_value: { premium: true, lumivo: true },
    short_title: 'Priority Support',
    short_description: 'on our help center',
    long_title: 'Priority Support',
    long_description: 'Faster response times and better issue resolution for subscribers.',
  },
  {
    id: BenefitIconIDs.EXTRA_RESCHEDULE,
    comparison_title: '1 Extra Free Reschedule',
    comparison_value: { premium: true, lumivo: true },
    short_title: '1 Free Reschedule',
    short_description: 'per order',
    long_title: '1 Extra Free Reschedule',
    long_description:
      'Need more flexibility? Enjoy one extra free reschedule per order and save up to $7.50 in fees when plans change.',
  },
  {
    id: BenefitIconIDs.PRODUCT_FEATURES,
    comparison_title: 'Early Access to New Product Features',
    comparison_value: { premium: true, lumivo: true },
    short_title: 'Early Access',
    short_description: 'to new features',
    long_title: 'Early Access to New Product Features',
    long_description:
      'We provide early access to new product features to subscription users! Be among the first to enjoy our new features.',
  },
  {
    id: BenefitIconIDs.EXCLUSIVE_DEALS,
    comparison_title: 'Exclusive Deals and Discounts',
    comparison_value: { premium: true, lumivo: true },
    short_title: 'Exclusive Discounts',
    short_description: 'and in-app deals',
    long_title: 'Exclusive Deals and Discounts',
    long_description: 'Access to app-only savings and limited time promotions.',
  },
];
