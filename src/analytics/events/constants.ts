/** Values that analytics records carry on the wire. */
export const MOBILE_APP_NAME = 'mobile_customer_dashboard';

/**
 * The values are what gets sent, not the keys: an ATTEMPT goes out as 'start'.
 */
export const EVENT_STATUS = {
  SUCCESS: 'success',
  FAILURE: 'failure',
  ATTEMPT: 'start',
  END: 'end',
  CLICK: 'click',
} as const;

export const LOGIN_METHOD = { REFRESH_TOKEN: 'refresh_token', NORMAL: 'normal' } as const;

export const AUTH_STAGE_METHOD = {
  OTP: 'otp',
  LOGIN: 'login_form',
  SIGNUP: 'signup_form',
  BILLING: 'billing_address',
  RESIDENCY: 'residency_address',
} as const;

export const UTMParams = {
  UTM_SOURCE: 'utm_source',
  UTM_CAMPAIGN: 'utm_campaign',
  UTM_medium: 'utm_medium',
} as const;

/**
 * These unions follow from the objects above, so a new entry there is accepted here at once;
 * without as const they would widen to plain string.
 */
export type EventStatus = (typeof EVENT_STATUS)[keyof typeof EVENT_STATUS];
export type LoginMethod = (typeof LOGIN_METHOD)[keyof typeof LOGIN_METHOD];
export type AuthStage = (typeof AUTH_STAGE_METHOD)[keyof typeof AUTH_STAGE_METHOD];
