/*
 * Checks the code sent by text message and moves the shopper on to the step that the answer names.
 * The number shown above the field comes from storage, where the sign-up form left it. The input
 * passes its full code straight to `form.submit`, which validates it and calls `send`; a refusal
 * ends under the field or in the status line. Sending a new code goes through the store, whose
 * loading flag blocks the button meanwhile.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { captureException } from '@/platform/crashReporting';
import { http } from '@/core/http/status';
import { i18n } from '@/core/i18n/i18n';
import { getUsername } from '@/core/storage/appStorage';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { setFormErrorStatus, statusOf } from '@/core/utils/errors';
import { formatPhoneNumber } from '@/core/utils/phone';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { AUTH_STAGE_METHOD, LOGIN_METHOD } from '@/analytics/events/constants';
import { BaseButton } from '@/components/buttons/BaseButton';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { OneTimePassInput } from '@/features/shopper/signIn/pin/OneTimePassInput';
import { StepPage } from '@/features/shopper/signIn/common/StepPage';
import { StepStatus } from '@/features/shopper/signIn/common/StepStatus';
import { useForm } from '@/components/hooks/useForm';
import { useOneAtATime } from '@/components/hooks/useOneAtATime';
import { otpResendRequest } from '../model/olderSignIn/loginActions';
import { sendCode } from '../model/olderSignUpApi';
import { useNextStep } from './useNextStep';

const { NORMAL } = LOGIN_METHOD;
const { OTP } = AUTH_STAGE_METHOD;

/** Takes the code that was sent to the shopper's phone; the last digit sends it. */
export function OTPView() {
  const dispatch = useAppDispatch();
  const isResending = useAppSelector((state) => state.login.resendOtpLoading);
  const [phone, setPhone] = useState('');
  // Read once on mount. Until then, or when no name is stored, the text is drawn with an empty
  // number.
  useEffect(() => {
    getUsername()
      .then((username) => setPhone(username ?? ''))
      .catch(captureException);
  }, []);

  const { goTo } = useNextStep();
  const { run } = useOneAtATime();
  const form = useForm({
    initialValues: { otp: '' },
    // Only a blank code is stopped here; whether the digits are right is decided by the answer.
    validate: ({ otp }) => ({
      otp: otp.trim() ? undefined : `${i18n.t('otpInputText')} ${i18n.t('required')}`,
    }),
    // The guard keeps a second submit from running beside one that is still waiting.
    onSubmit: ({ otp }) => run(() => send(otp)),
  });

  // Each attempt is logged before the request, so refused codes count as attempts too.
  const send = async (code: string): Promise<void> => {
    GAEventCatalog.Login.OTPLoginPressed();
    try {
      const { status, data } = await sendCode(code);
      if (status !== http.StatusOK) form.setStatus(i18n.t('unknownErrorOccured'));
      // The same step again: the shopper is there already.
      else if (data.go_to !== 'otp') {
        // Opens the address form or enters the app. The login event is logged only if the step
        // enters the app, because `goTo` doesn't use the callback for other steps.
        await goTo(data.go_to, () => GAEventCatalog.Login.LoginSuccess(NORMAL, OTP));
      }
    } catch (error) {
      // Covers a rejection from `goTo` as well as a refused code.
      GAEventCatalog.Login.LoginFailure(NORMAL, OTP);
      fail(error);
    }
  };

  const fail = (error: unknown): void => {
    const status = statusOf(error);
    // Only a 401 counts as a mistyped code in analytics; a 400 shows its message without this
    // event.
    if (status === http.StatusUnauthorized) GAEventCatalog.Login.OTPInputError();
    if (status === http.StatusUnauthorized || status === http.StatusBadRequest) {
      // The text about a wrong code is handed over as the fallback for the error's own.
      setFormErrorStatus(error, form, i18n.t('invalidOTP'));
    } else {
      // Server and network failures say nothing about the code, so they don't blame it.
      form.setStatus(i18n.t('unknownErrorOccured'));
    }
  };

  return (
    <StepPage>
      <VorplaTextV2 dynamicType="Body" fsClass="fs-mask" style={styles.text}>
        {i18n.t('otpView.enterCode', { phoneNumber: formatPhoneNumber(phone) })}
      </VorplaTextV2>
      <OneTimePassInput
        value={form.values.otp}
        errorMessage={form.errors.otp}
        onChangeText={(otp) => form.change({ otp })}
        submitForm={(otp) => form.submit({ otp })}
        testID="otp"
      />
      <StepStatus text={form.status} />
      <BaseButton
        type="text"
        text={i18n.t('otpView.smsResend')}
        disabled={isResending}
        onPress={() => dispatch(otpResendRequest())}
        style={styles.resend}
      />
    </StepPage>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center' }, resend: { minHeight: 44 } });
