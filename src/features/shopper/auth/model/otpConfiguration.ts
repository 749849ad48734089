/*
 * Chooses how a one-time code is checked and which analytics events follow, as a tuple of check,
 * success and failure. The channel decides first, then the step and flow pick the check, while the
 * sheet and the simple flow mostly pick the events.
 */
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import * as api from './authApi';
import type { OTPChannel } from './steps/oneTimePasswordSlice';
import { FLOW, GOTO, GOTO_SIMPLE_SIGNUP } from './steps';
import { simpleSignupPlace } from './simpleSignupPlace';

type Configuration = [
  check: typeof api.validatePhoneOTP,
  logSuccess: (nextStep?: string) => void,
  logFailure: (reason?: unknown) => void,
];

const phoneChecks: Record<string, typeof api.validatePhoneOTP | undefined> = {
  [GOTO_SIMPLE_SIGNUP.SIMPLE_OTP]: api.validatePhoneOTPSimple,
  [GOTO.WEB_SIMPLE_OTP]: api.validateWebSimpleOTP,
};

export function getPhoneOTPConfiguration(
  step: string | null,
  isInSheet: boolean,
  isSimpleFlow: boolean,
): Configuration {
  // A missing or unlisted step falls back to the ordinary phone check.
  const check = phoneChecks[step ?? ''] ?? api.validatePhoneOTP;
  const { SimpleSignup, Auth } = GAEventCatalog;
  if (!isInSheet && !isSimpleFlow) {
    return [check, Auth.ShopperPhoneV5.PhoneOTPVerified, Auth.ShopperPhoneV5.OTPVerifiedFailure];
  }
  const place = simpleSignupPlace(isInSheet);
  // The wrappers drop the next step and the reason, which the ordinary events above receive as
  // arguments.
  return [check, () => SimpleSignup.PhoneOtpVerified(...place), () => SimpleSignup.PhoneOtpError(...place)];
}

export function getEmailOTPConfiguration(
  step: string | null,
  flow: string | null,
  isInSheet: boolean,
  isSimpleFlow: boolean,
): Configuration {
  const { SimpleSignup, Auth } = GAEventCatalog;
  const place = simpleSignupPlace(isInSheet);
  // The email code is the last proof in this sign-up, so its success logs the completed sign-up as
  // well.
  const simpleEvents = [
    () => {
      SimpleSignup.EmailOtpVerified(...place);
      SimpleSignup.SignupCompleted(...place);
    },
    () => SimpleSignup.EmailOtpError(...place),
  ] as const;

  // This step takes the simple events even outside the sheet and the simple flow, so it returns
  // before those are looked at.
  if (flow !== FLOW.LOGIN && step === GOTO.WEB_SIMPLE_EMAIL_OTP) {
    return [api.validateWebSimpleEmailOTP, ...simpleEvents];
  }
  const isSimpleStep = flow !== FLOW.LOGIN && step === GOTO_SIMPLE_SIGNUP.SIMPLE_EMAIL_OTP;
  // During a login the simple step is ignored: flow LOGIN with SIMPLE_EMAIL_OTP still uses
  // validateEmailOTP.
  const check = isSimpleStep ? api.validateSimpleSignupEmailOTP : api.validateEmailOTP;
  if (isInSheet || isSimpleFlow) return [check, ...simpleEvents];
  const events = flow === FLOW.LOGIN ? Auth.ShopperLoginV5 : Auth.ShopperSignupV5;
  return [check, events.EmailOTPVerified, events.EmailOTPVerifiedFailure];
}

export function getOTPConfiguration(
  channel: OTPChannel,
  step: string | null,
  flow: string | null,
  isInSheet: boolean,
  isSimpleFlow: boolean,
): Configuration {
  // The flow matters only for email; the phone's choice is made without it.
  return channel === 'phone'
    ? getPhoneOTPConfiguration(step, isInSheet, isSimpleFlow)
    : getEmailOTPConfiguration(step, flow, isInSheet, isSimpleFlow);
}
