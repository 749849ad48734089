/*
 * Names the steps of sending a one-time code again, by text or by voice. Only the requests have
 * creators; resendSagas puts the results as plain objects with a type.
 */
import { defineAction } from '@/core/utils/defineAction';

export const RESEND_OTP_REQUEST = 'LOGIN/RESEND_OTP_REQUEST';
export const RESEND_OTP_SUCCESS = 'LOGIN/RESEND_OTP_SUCCESS';
export const RESEND_OTP_FAILURE = 'LOGIN/RESEND_OTP_FAILURE';
export const RESEND_VOICE_OTP_REQUEST = 'LOGIN/RESEND_VOICE_OTP_REQUEST';
export const RESEND_VOICE_OTP_SUCCESS = 'LOGIN/RESEND_VOICE_OTP_SUCCESS';
export const RESEND_VOICE_OTP_FAILURE = 'LOGIN/RESEND_VOICE_OTP_FAILURE';

export const otpResendRequest = defineAction(RESEND_OTP_REQUEST);
export const otpVoiceResendRequest = defineAction(RESEND_VOICE_OTP_REQUEST);
