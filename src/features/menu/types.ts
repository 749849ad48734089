/** Answers of the account's own calls. */
export type NotificationSettings = { push_status: boolean };
export type Redemption = { points: number; amount_in_cents: number };
export type RewardThreshold = { points: number; amount_in_cents: number };
export type LoyaltyRules = { event_type: string; points: number; description: string }[];
export type AccrualCount = number;
export type LoyaltyUser = { active: boolean; points?: number };
export type CookieConsent = { all?: boolean };
export type LessonPoints = { points?: number };
