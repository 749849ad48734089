export const VORPLA_SUBSCRIPTION_PRODUCT_ID = '2O7Fm6GT3jUxlgS0Vi4SVdxtKJI';
export const VORPLA_PREMIUM_PRODUCT_ID = '2936xyGrLvkvGL7X5DisEt1uaRa';
/** Counts as premium wherever the app tells products apart. */
export const VORPLA_CA_PREMIUM_PRODUCT_ID = '2V1nF5c03TAXkkrjOoFxdlKI46T';
export const VORPLA_LUMIVO_PRODUCT_ID = '2OL1ioCZ8eFgCL8vTKWyqE4YQdb';
export const VORPLA_LUMIVO_WITH_SERVICE_FEE_PRODUCT_ID = '32kFvWTydlInQaMbGYFCXNxZ4kt';
export const VORPLA_ORBIX_PRODUCT_ID = '2zgxirimK76ptkCopOkVwzsV3jj';

export const VORPLA_LUMIVO_CANCEL_REASON_SOMETHING_ELSE_ID = '2NhYfq9K4jcolcOujU7TboKI08v';

/** The plans' names are the same in every language, and events carry them. */
export const planNames = { premium: 'Premium', lumivo: 'Lumivo', orbix: 'Orbix' } as const;

/** The benefits on a member's page. */
export const BenefitImageIDs = {
  PAY_LATER: 'pay_later',
  EXCLUSIVE_DEALS: 'exclusive_deals',
  EXTRA_RESCHEDULE: 'extra_reschedule',
  BACK_PURCHASES: 'back_purchases',
  VORPLA_SPEND: 'vorpla_spend',
  APP_ICON: 'app_icon',
  PRIORITY_SUPPORT: 'priority_support',
  GIFT_CARD: 'gift_card',
  ORBIX_STORES: 'orbix_stores',
  ARCADE: 'arcade',
  CARE: 'care_benefits',
} as const;

/** The round tiles of premium's benefits. */
export const ImageIDs = {
  CREDIT_BUILDING: 'credit_building',
  EXCLUSIVE_BRANDS: 'exclusive_brands',
  FREE_RESCHEDULE: 'free_reschedule',
  PRIORITY_SUPPORT: 'priority_support',
  SEND_GIFT: 'send_gift',
  SPECIAL_DEALS: 'special_deals',
} as const;

export const PERK_STATUS = {
  AVAILABLE: 'available',
  CLAIMED: 'claimed',
  FAILED: 'failed',
  ACHIEVED: 'achieved',
  ACCEPTED: 'accepted',
} as const;

export const PERK_TYPE = { RETENTION: 'retention' } as const;
