/** The plans that a shopper chooses between when joining. */
export type PlanKey = 'premium' | 'lumivo';
/** The plans that a shopper can hold. */
export type PlanKind = PlanKey | 'orbix';
/** The colours of the page around a view. */
export type ColorMode = 'light' | 'dark';

export type PlanTrial = { Amount: number; Frequency: string };

export type PlanPromotion = {
  /** Of a discount, its figure: "50%". */
  Name?: string;
  /** The price with the promotion, in cents. */
  Amount: number;
  Type?: 'trial' | 'discount' | '';
  /** It offers to move up from a plan that is held. Without one it is a plain discount. */
  Upgrade?: { FromProductID: string };
};

export type PlanEntitlement = { Description: string };

/** One price of a product. Amounts are cents, dates are UTC. */
export type SubscriptionPlan = {
  ID: string;
  ProductID: string;
  Frequency: 'Annual' | 'Monthly';
  Amount: number;
  AmountDue?: number;
  Currency: string;
  RenewalDate: string;
  Trial?: PlanTrial;
  Promotions: PlanPromotion[];
  Name: string;
  ModalDescription: string;
};

export type SubscriptionProduct = {
  ID: string;
  Name: string;
  /** Of several on offer, the lowest is preferred. */
  Priority?: number;
  AutoEnableUpsell: boolean;
  Plans: SubscriptionPlan[];
  Entitlements: PlanEntitlement[];
};

export type UserSubscription = {
  ID: string;
  ProductID: string;
  ShopperID: string;
  /** A cancelled plan runs until its `EndDate`. */
  Status: 'active' | 'active-cancelled';
  RenewalDate: string;
  EndDate: string;
  Plan?: SubscriptionPlan;
  Entitlements: PlanEntitlement[];
};

export type SubscriptionRenewOffer = {
  Accepted: boolean;
  /** Claiming the offer is joining this cohort. */
  AcceptCohort: string;
  Offer: { Name: string };
  RenewAmount: number;
};

export type PerkStatus = 'available' | 'claimed' | 'failed' | 'achieved' | 'accepted';

export type SubscriptionPerk = {
  cohort: string;
  type: string;
  status: PerkStatus;
  value?: number;
  duration_amount: number;
  duration_unit: string;
  header?: string;
  description?: string;
  /** Two lines: "5 days", and a caption. */
  days_reached_text?: string;
  days_needed_text?: string;
};

export type CancelReason = { ID: string; Icon: string; Reason: string; Questions?: { ID: string }[] };

export type CancelReasonData = {
  ID: string;
  /** The reason's place in the list as it was shown. */
  SelectedIndex: number;
  Questions: { ID: string; Answer: string }[];
};

export type SubscriptionCheckoutError = { heading: string; errorDescription: string; errorStatus?: number };

/** A benefit as the service's staff set it. `id` chooses its picture and where it leads. */
export type AccountBenefit = {
  id?: string;
  title: string;
  linkText?: string;
  /** In place of the id's picture. */
  imageUrl?: string;
  /** Its wording among what a leaving member gives up. */
  cancelText?: string;
  caTitle?: string;
};

type BannerTexts = { title: string; subTitle: string };

export type OrbixPlanOption = {
  name: string;
  subscriptionType: PlanKind;
  badge?: { text: string };
  features: string[];
  note?: string;
};

/** "checked", "unchecked", a text, or a text above store logos. */
export type CompareCell = string | { text?: string; hasStoreLogos?: boolean; logoUrl?: string };
type OrbixCompareRow = { title: string } & Partial<Record<'basic' | PlanKind, CompareCell>>;

/** The plans' topics in the administration's configuration, each as it stands under one locale. */
export type PlanTopics = {
  joinSuscriptionBannerTexts: Partial<
    Record<'premium' | 'lumivoAndPremium' | 'lumivo' | 'lumivoCA', BannerTexts>
  >;
  vorplaPremiumBenefits: AccountBenefit[];
  whyOrbixData: OrbixPlanOption[];
  orbixBenefits: OrbixCompareRow[];
};
