/**
 * Gives the answers of the older and the newer referral call; amounts are optional cents, and the
 * reducer counts missing ones as 0.
 */
export type ReferralLinkResponse = {
  referral_link: string;
  award_amount_cents?: number;
  minimum_purchase_requirement_amount_in_cents?: number;
};

/** Tells the two rewards apart. */
export type ReferralLinkResponseV2 = {
  referral_link: string;
  referrer_amount_in_cents?: number;
  referree_amount_in_cents?: number;
  minimum_purchase_requirement_amount_in_cents?: number;
};
