/** Answers of the account's own calls. */
export type NotificationSettings = { push_status?: boolean };
/** The points that are left, and what the others became. */
export type Redemption = { points: number; amount_in_cents: number };
/** So many points are worth so much. Fewer can't be redeemed. */
export type RewardThreshold = { points: number; amount_in_cents: number };
export type LoyaltyRules = { event_type: string; points: number; description: string }[];
export type AccrualCount = number;
export type LoyaltyUser = { active: boolean; points?: number };
export type CookieConsent = { all?: boolean };
export type LessonPoints = { points?: number; redeemed_amount_in_cents?: number };
