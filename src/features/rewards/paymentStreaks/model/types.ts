export type TierName = 'bronze' | 'silver' | 'gold' | 'platinum' | 'diamond' | 'onyx';
export type PaymentStreakTierId = `payment_streak_tier_${TierName}`;

/** A missing count isn't 0: `tierFunctions` then computes the progress from other counts. */
export type PaymentStreakTier = {
  id?: number | string;
  cohort_tag?: PaymentStreakTierId;
  name?: string;
  min_points?: number;
  next_tier_points?: number;
  /** Still to be earned to keep the tier. */
  maintain_points?: number;
  /** What the tier asks for to be kept; the span of the top tier. */
  maintain_points_setting?: number;
  is_default?: boolean;
  created_at?: string;
  deleted_at?: string;
  tier_change_type?: string;
};

export type PaymentStreakSummary = {
  user_details?: { current_points?: number };
  current_tier?: PaymentStreakTier;
  tier_expiration?: { days_remaining?: number; expiration_date?: string; timer_start_date?: string };
  tier_list?: PaymentStreakTier[];
};

/** Paid, but not counted yet. */
export type PaymentStreakPendings = { paid_payments?: unknown[] };

/** A payment, or with `tier_change_tier` a change of tier. */
export type PaymentStreakActivity = {
  event_date: string;
  points?: number;
  result?: string;
  type?: string;
  installment_number?: number;
  total_order_installments?: number;
  merchant_name?: string;
  /** Only on movements of the balance. */
  merchant_id?: string | number;
  order_uuid?: string;
  payment_id?: number;
  tier_change_tier?: PaymentStreakTierId;
  logo?: string;
};

export type PaymentStreakActivityPage = {
  activities: PaymentStreakActivity[];
  /** Empty when there is no further page. */
  next_cursor: string;
};

export type PaymentStreakBenefit = { title: string; icon: string; subText: string; benefitType: string };

export type PaymentStreakBenefits = { subheading?: string } & {
  [Tier in PaymentStreakTierId]?: { benefit?: PaymentStreakBenefit[] };
};
