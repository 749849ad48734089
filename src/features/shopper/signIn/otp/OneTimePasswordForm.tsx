/*
 * Takes the code and hands it to the validateOTPRequest prop as soon as it is complete, with no
 * button to press. Progress and failure come back through the store: useStep watches them, and a
 * failure is written into the form and puts the focus back on the cells. Separately,
 * useResendFailures turns two failure flags in the store into toasts.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';

import { CodeField } from '@/components/codeEntry/CodeField';
import { LoadingDots } from '@/components/containers/LoadingDots';
import { ErrorMessage } from '@/components/feedback/ErrorMessage';
import { useForm } from '@/components/hooks/useForm';
import { Spacing } from '@/components/styles/spacing';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  clearValidateOTPError,
  toggleOTPResendFailureToast,
  toggleVoiceFailureToast,
} from '@/features/shopper/auth/model/steps/oneTimePasswordSlice';
import { showToast } from '@/platform/dialogs';
import {
  selectCodeCheck,
  selectHasCodeCallFailed,
  selectHasCodeFailed,
} from '@/features/shopper/auth/model/steps/stepSelectors';

import { useLeaving } from '../common/useLeaving';
import { useStep } from '../common/useStep';
import { showFailure } from '../stepMessagesHelpers';

type OneTimePasswordFormProps = { validateOTPRequest: (code: string) => void };

/**
 * Sets the number of cells, and also the length at which a refused code is selected as a whole.
 */
const CODE_LENGTH = 6;
const wholeCode = { start: 0, end: CODE_LENGTH };

/**
 * Catches a blank code only. The length isn't checked here, because submit is called from
 * onFulfill alone.
 */
const validate = ({ code }: { code: string }) =>
  code.trim() ? {} : { code: `${i18n.t('otpInputText')} ${i18n.t('required')}` };

/** Six cells that send themselves with the last digit, whether it was typed, pasted or filled in by the phone. */
export function OneTimePasswordForm({ validateOTPRequest }: OneTimePasswordFormProps) {
  const input = useRef<TextInput>(null);
  // Turns false with the first full code and stays so while the form is mounted, even after a
  // reset. From then on the field isn't told to blur when it is full, so a shopper who corrects a
  // code can go on typing.
  const [isFirstCode, setIsFirstCode] = useState(true);
  const form = useForm({
    initialValues: { code: '' },
    validate,
    onSubmit: ({ code }) => validateOTPRequest(code),
  });
  const { isSubmitting: isChecking } = useStep({
    select: selectCodeCheck,
    clear: clearValidateOTPError,
    // The message is written first, then the field gets the focus, so the correction can be typed
    // without a tap.
    onFailure: (failure) => {
      showFailure(failure, form);
      input.current?.focus();
    },
  });
  useResendFailures();
  // A code that was used is worth nothing to whoever comes back.
  useLeaving(() => form.reset({ code: '' }));

  // A general status goes before the error of the field. With a message and six digits the
  // selection spans 0 to 6; with five digits, or without a message, it is left to the field.
  const message = form.status || form.errors.code;
  return (
    <View fsClass="fs-exclude">
      <CodeField
        ref={input}
        // The next digit takes the place of a whole wrong code.
        selection={message && form.values.code.length === CODE_LENGTH ? wholeCode : undefined}
        codeLength={CODE_LENGTH}
        value={form.values.code}
        errorMessage={form.errors.code}
        blurOnFulfill={isFirstCode}
        onChangeText={(code) => form.change({ code })}
        onFulfill={(code) => {
          setIsFirstCode(false);
          // The code is passed along because form.values in this closure may date from before the
          // last digit.
          form.submit({ code });
        }}
        rootStyle={styles.cells}
        cellStyle={styles.cell}
        textStyle={styles.digit}
      />
      <View style={styles.below}>
        {isChecking ? (
          <View role="progressbar" accessible aria-label={i18n.t('otpView.checking')}>
            <LoadingDots size={11} />
          </View>
        ) : message ? (
          <ErrorMessage containerStyle={styles.message}>{message}</ErrorMessage>
        ) : null}
      </View>
    </View>
  );
}

/** A failed resend is told once. */
function useResendFailures(): void {
  const dispatch = useAppDispatch();
  const hasFailed = useAppSelector(selectHasCodeFailed);
  const hasCallFailed = useAppSelector(selectHasCodeCallFailed);
  // The toast comes first and then the toggle, which takes the flag back so that a later failure
  // changes it again and is told too. The early return matters: a toggle sent without a failure
  // would flip the flag the wrong way.
  useEffect(() => {
    if (!hasFailed) return;
    showToast(i18n.t('otpView.otpResendFailure'), 'center');
    dispatch(toggleOTPResendFailureToast());
  }, [dispatch, hasFailed]);
  useEffect(() => {
    if (!hasCallFailed) return;
    showToast(i18n.t('otpView.voiceOTPResendFailure'), 'center');
    dispatch(toggleVoiceFailureToast());
  }, [dispatch, hasCallFailed]);
}

/**
 * Six cells of 14% take up 84% of the width and leave the rest for the five gaps. The minimum
 * height of `below` holds room for the dots or a short message, so the layout doesn't jump as they
 * come and go.
 */
const styles = StyleSheet.create({
  cells: { marginTop: 0, justifyContent: 'center', gap: Spacing.EIGTH },
  cell: { width: '14%', maxWidth: 48, height: 48 },
  digit: { fontSize: 36, lineHeight: 44 },
  below: { minHeight: 56, justifyContent: 'center' },
  message: { marginTop: 0, marginHorizontal: 0 },
});
