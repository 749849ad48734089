/*
 * Lets the shopper replace the email address that the code goes to. A submit sends the trimmed
 * address to the store, and the outcome comes back as the status read by selectEmailChangeStatus,
 * not as a return value. An effect on that status turns a failure into an error under the field,
 * and a success into a toast and a call of onChanged, with which the parent closes the form.
 */
import { View } from 'react-native';

import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { useForm } from '@/components/hooks/useForm';
import { TextInput } from '@/components/inputs/TextInput';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector, useDidMountEffect } from '@/core/store/hooks';
import { updateEmailAddressRequest } from '@/features/shopper/auth/model/steps/oneTimePasswordSlice';
import { showToast } from '@/platform/dialogs';
import { selectEmailChangeStatus } from '@/features/shopper/auth/model/steps/stepSelectors';

import { checkEmail } from '../model/emailHelpers';
import { StepButton } from '../common/StepButton';
import { StepTitle } from '../common/StepTitle';

/** Another address for the code. */
export function ChangeEmailForm({ onChanged }: { onChanged: () => void }) {
  const dispatch = useAppDispatch();
  const request = useAppSelector(selectEmailChangeStatus);
  const isSubmitting = request === 'inProgress';
  const form = useForm({
    initialValues: { email: '' },
    validate: ({ email }) => ({ email: checkEmail(email) }),
    onSubmit: ({ email }) => {
      // The keyboard's send key gets here as well as the button, so the handler itself has to stop
      // a second request while one is running.
      if (isSubmitting) return;
      GAEventCatalog.Login.OTPEmailEditModalPressed();
      dispatch(updateEmailAddressRequest(email.trim()));
    },
  });
  useDidMountEffect(() => {
    if (request === 'failure') form.setErrors({ email: i18n.t('otpView.changeEmail.error') });
    // Every status but success stops here. After a failure the form stays open with its error, and
    // the typed address can be corrected and sent again.
    if (request !== 'success') return;
    showToast(i18n.t('otpView.alertTitle', { otpType: i18n.t('otpView.byEmail') }), 'center');
    onChanged();
  }, [request]);

  return (
    <View>
      <StepTitle title={i18n.t('otpView.changeEmail.title')} />
      <TextInput
        autoFocus
        label={i18n.t('otpView.changeEmail.label')}
        value={form.values.email}
        errorMessage={form.errors.email}
        onChangeText={(email) => form.change({ email })}
        onSubmitEditing={() => form.submit()}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="email"
        textContentType="emailAddress"
        returnKeyType="send"
      />
      <StepButton
        title={i18n.t('otpView.changeEmail.button')}
        isLoading={isSubmitting}
        disabled={!form.values.email}
        onPress={() => form.submit()}
      />
    </View>
  );
}
