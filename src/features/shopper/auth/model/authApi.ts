import type { AxiosResponse } from 'axios';
import { buildSettings } from '@/core/config/buildSettings';
import { answerOf, optional, record } from '@/core/http/answer';
import { get, post, put } from '@/core/http/client';
import { isRecord } from '@/core/utils/isRecord';
import type { OauthRequest, ProviderSignupRequest, SignupRequest } from './steps/signupSlice';
import type { VerifyPinRequest } from './steps/verifyPinSlice';
import type { AuthStepResponse } from './types';

export type StepAnswer = Promise<AxiosResponse<AuthStepResponse>>;
/** The answer of an outside account's check, which the later steps send along. */
type OauthData = AuthStepResponse | null;

/** A step can say all by its status and its tokens. Then it has no body, and names no next step. */
export async function stepOf(call: Promise<AxiosResponse<unknown>>): StepAnswer {
  const response = await call;
  return { ...response, data: isRecord(response.data) ? response.data : {} };
}

const BASE = '/v5/shopper/auth';

/**
 * One step of signing in. It carries the tokens of the step before, even while a guest's own session goes on behind
 * the sign-in sheet.
 */
const step = (path: string, body?: unknown): StepAnswer =>
  stepOf(post(`${BASE}/${path}`, body, undefined, true));

const withOauth = (body: object, oauthData: OauthData) =>
  oauthData ? { ...body, oauth_data: oauthData } : body;

type PhoneBody = {
  phone: string;
  enableBiometrics?: boolean;
  enable_plaid_layer_v3?: boolean;
  enable_sna?: boolean;
};

/** Outside production a build may ask the back end to leave out its CAPTCHA. */
const captchaQuery = () =>
  buildSettings.SKIP_RC && buildSettings.STAGE?.toLowerCase() !== 'production' ? '?skip_rc=true' : '';

/** A guest who signs in from the sheet is known by the guest's token; whoever starts afresh isn't. */
const phoneStep = (path: string, body: PhoneBody, isGuest: boolean): StepAnswer =>
  stepOf(post(`${BASE}/${path}${captchaQuery()}`, { ...body, remember_me: true }, undefined, !isGuest));
export const verifyPhone = (body: PhoneBody, isGuest = false) => phoneStep('phone', body, isGuest);
export const verifyPhoneSimple = (body: PhoneBody, isGuest = false) =>
  phoneStep('simple/phone', body, isGuest);
export const SNAVerify = (carrierAnswer: object) => step('sna/verify', carrierAnswer);

const codeCheck = (path: string) => (code: string, oauthData: OauthData) =>
  step(path, withOauth({ code }, oauthData));
export const validatePhoneOTP = codeCheck('otp');
export const validatePhoneOTPSimple = codeCheck('simple/otp');
export const validateWebSimpleOTP = codeCheck('web-simple/otp');
export const validateEmailOTP = codeCheck('email-otp');
export const validateSimpleSignupEmailOTP = codeCheck('simple/email-otp');
export const validateWebSimpleEmailOTP = codeCheck('web-simple/email-otp');

export const resendPhoneOTP = () => step('otp/resend');
export const resendSimpleSignupPhoneOTP = () => step('simple/otp/resend');
export const resendWebSimplePhoneOTP = () => step('web-simple/otp/resend');
export const resendEmailOTP = () => step('email-otp/resend');
export const resendSimpleSignupEmailOTP = () => step('simple/email-otp/resend');
export const resendWebSimpleEmailOTP = () => step('web-simple/email-otp/resend');
export const resendPhoneVoiceOTP = () => step('otp/voice');

export const updateEmailAddress = (email: string) => stepOf(put(`${BASE}/email`, { email }, undefined, true));
export const updateSimpleEmailAddress = (email: string) =>
  stepOf(put(`${BASE}/simple/email`, { email }, undefined, true));
export const verifyEmail = (body: { email: string; mkt_sms: boolean }) => step('simple/email', body);

const pinStep =
  (path: string) => (values: VerifyPinRequest['values'], oauthData: OauthData, isSimpleFlowOn: boolean) =>
    step(path, withOauth({ ...values, is_simple_signup_enabled: isSimpleFlowOn }, oauthData));
export const verifyPin = pinStep('pin');
export const verifySimpleSignupPin = pinStep('simple/pin');

export const signup = (form: SignupRequest['payload'], oauthData: OauthData) =>
  step('signup', withOauth(form, oauthData));
export const signupSimple = (form: SignupRequest['payload'], oauthData: OauthData) =>
  step('simple/signup', withOauth(form, oauthData));
export const signUpProviderUser = (result: ProviderSignupRequest) => step('signup/provider', result);
/** Later steps send the whole answer as `oauth_data`. An empty answer stays undefined, so that they send none. */
export const validateOauth = (request: OauthRequest) =>
  answerOf(post(`${BASE}/oauth`, request, undefined, true), optional(record<AuthStepResponse>()));

export const postBillingAddress = (values: object) => step('billing-address', values);
export const postHomeAddress = (values: object, oauthData: OauthData) =>
  step('home-address', withOauth(values, oauthData));
export const getLinkToken = () =>
  answerOf(get(`${BASE}/link-token`), optional(record<{ plaid_link_token?: string }>()));
