/*
 * Tracks whether a new code is being requested by text or by voice. Each flag rises with its
 * request and falls with either result, and neither touches the other, so both can be up at once.
 */
import * as actions from './loginActions';

type State = { resendOtpLoading: boolean; resendVoiceOtpLoading: boolean };

const initialState: State = { resendOtpLoading: false, resendVoiceOtpLoading: false };

export function loginReducer(state: State = initialState, { type }: { type: string }): State {
  switch (type) {
    case actions.RESEND_OTP_REQUEST:
      return { ...state, resendOtpLoading: true };
    case actions.RESEND_OTP_SUCCESS:
    case actions.RESEND_OTP_FAILURE:
      return { ...state, resendOtpLoading: false };
    case actions.RESEND_VOICE_OTP_REQUEST:
      return { ...state, resendVoiceOtpLoading: true };
    case actions.RESEND_VOICE_OTP_SUCCESS:
    case actions.RESEND_VOICE_OTP_FAILURE:
      return { ...state, resendVoiceOtpLoading: false };
    default:
      return state;
  }
}
