/** Answers of the account's own calls. */
export type NotificationSettings = { push_status: boolean };
/** The points that are left, and what the others became. */
export type Redemption = { points: number; amount_in_cents: number };
/** So many points are worth so much. Fewer can't be redeemed. */
export type RewardThreshold = { points: number; amount_in_cents: number };
export type LoyaltyRules = { event_type: string; points: number; description: string }[];
export type AccrualCount = number;
export type LoyaltyUser = { active: boolean; points?: number };
export type CookieConsent = { all?: boolean };
export type LessonPoints = { points?: number };

export type CommunityProfile = { username: string; display_name: string; avatar_url: string };

export type MarketingGiveaway = {
  giveaway_slugs: { slug: string; max_entries: number }[];
  start_time_utc: string;
  end_time_utc: string;
  ab_variant?: string;
  /** Its texts and steps by locale, and under "global" who may take part. */
  giveaway_config: Record<string, Record<string, unknown>>;
};
export type GiveawayWinner = {
  id: number;
  quote_text: string;
  image_url: string;
  external_identifier: string;
  winner_type: string;
};
export type GiveawaySubscriptionsStatus = {
  has_purchase_order: boolean;
  is_email_subscribed: boolean;
  is_sms_subscribed: boolean;
  overall_status: 'incomplete' | 'ready' | 'email_sent' | 'complete';
};
