import type { TriedCoupon } from '@/analytics/catalogue/families/browser';

export type { TriedCoupon };

export type ClickStep = {
  selector: string;
  /** Milliseconds after the click. */
  waitTime?: number;
};

/** How codes are tried at a store. */
export type AutofillCouponConfig = {
  urlPattern?: string;
  checkoutPageURLPattern?: string;
  priceSelector?: string;
  couponInputSelector?: string;
  submitButtonSelector?: string;
  /** Brings the field for the code up. */
  preClickSequence?: ClickStep[];
  /** Takes a code off again. */
  clearCouponSequence?: ClickStep[];
  couponCodes?: string[];
};

export type CouponTrialState = {
  isTryingCoupons: boolean;
  showCouponDialog: boolean;
  originalPrice: number | null;
  currentPrice: number | null;
  currentCoupon: string;
  bestCoupon: TriedCoupon | null;
  progress: { current: number; total: number };
};

export type CouponAutofillError = {
  type: 'DOM_VALIDATION_FAILED' | 'COUPON_PROCESSING_ERROR';
  message: string;
};
