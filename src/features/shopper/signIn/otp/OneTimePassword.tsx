/*
 * Puts together the step in which a one-time code is entered, for a phone and for an email alike.
 * OneTimePassword shows either the code view or ChangeEmailForm, as useEmailEditing tells it. That
 * hook keeps the choice in the store for the bottom sheet and in local state for the page, behind
 * the same start and stop functions. A full code comes up from OneTimePasswordForm to `check`,
 * which adds the channel, the flow and the callbacks and dispatches the request.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BaseButton } from '@/components/buttons/BaseButton';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { useSimpleSignupFlowEnabled } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { setCurrentBottomsheetLoginView } from '@/features/shopper/auth/model/steps/loginWithBottomsheetSlice';
import {
  type OTPChannel,
  validateOTPRequest,
} from '@/features/shopper/auth/model/steps/oneTimePasswordSlice';
import { FLOW, LoginWithBottomSheetViews } from '@/features/shopper/auth/model/steps';
import {
  selectCanChangeEmail,
  selectEnteredPhone,
  selectFlow,
  selectSignInSheetView,
} from '@/features/shopper/auth/model/steps/stepSelectors';

import { useSavedPinFailure } from '../common/useSavedPinFailure';
import { SignupProgress } from '../common/SignupProgress';
import { StepFrame } from '../common/StepFrame';
import { ChangeEmailForm } from './ChangeEmailForm';
import { OneTimePasswordForm } from './OneTimePasswordForm';
import { ResendControls } from './ResendControls';
import { useCodeAddress } from './useCodeAddress';

export type OneTimePasswordProps = {
  otpType: OTPChannel;
  /**
   * Decides more than the layout: it is also sent as isGuestSignup with the code, and it picks
   * where the editing state is kept.
   */
  isInBottomSheet?: boolean;
  /**
   * Neither callback is called in this component. Both travel with the validateOTPRequest payload.
   */
  onSuccess?: () => void;
  onSuccessWithBiometricLogin?: () => void;
};

/** The shopper proves that a phone or a mailbox is theirs. */
export function OneTimePassword({
  otpType,
  isInBottomSheet = false,
  onSuccess,
  onSuccessWithBiometricLogin,
}: OneTimePasswordProps) {
  const dispatch = useAppDispatch();
  const isSimpleSignupFlowEnabled = useSimpleSignupFlowEnabled();
  const flow = useAppSelector(selectFlow);
  useSavedPinFailure(isInBottomSheet);
  const { isEditing, startEditing, stopEditing, canEdit } = useEmailEditing(otpType, isInBottomSheet);

  const check = (code: string) =>
    dispatch(
      validateOTPRequest({
        code,
        otpChannel: otpType,
        flow,
        isGuestSignup: isInBottomSheet,
        onSuccess,
        onSuccessWithBiometricLogin,
        isSimpleSignupFlowEnabled,
      }),
    );

  // While the address is being edited, the back arrow closes the form; otherwise onBack is
  // undefined and going back is left to StepFrame. `canEdit && startEditing` yields either false
  // or the handler, so one prop tells Instruction both whether editing is allowed and how to begin
  // it. Editing unmounts ResendControls, so its pause begins again when the code view returns.
  return (
    <StepFrame
      isInBottomSheet={isInBottomSheet}
      hasBackArrow={isSimpleSignupFlowEnabled}
      onBack={isEditing ? stopEditing : undefined}
    >
      {isEditing ? (
        <ChangeEmailForm onChanged={stopEditing} />
      ) : (
        <>
          {flow === FLOW.LOGIN || isInBottomSheet ? null : <SignupProgress fill={0.29} />}
          <Instruction otpType={otpType} size={isInBottomSheet ? 20 : 24} onEdit={canEdit && startEditing} />
          <OneTimePasswordForm validateOTPRequest={check} />
          <ResendControls otpType={otpType} />
        </>
      )}
    </StepFrame>
  );
}

/** Only an address that the shopper has typed for this sign-up can be changed. In the sheet it is a view of its own. */
function useEmailEditing(otpType: OTPChannel, isInBottomSheet: boolean) {
  const dispatch = useAppDispatch();
  // Used on the page only; in the sheet it stays false and the view in the store counts.
  const [isEditingPage, setIsEditingPage] = useState(false);
  const view = useAppSelector(selectSignInSheetView);
  // All three conditions must hold. A sign-in resumed without an entered phone fails the second,
  // and a login fails the third even when a phone is there. The selector returns a plain boolean,
  // so the component renders again only when the combined answer changes.
  const isOwnAddress = useAppSelector(
    (state) => selectCanChangeEmail(state) && !!selectEnteredPhone(state) && selectFlow(state) !== FLOW.LOGIN,
  );
  // Has to write to the same place that isEditing reads below. In the sheet show(true) dispatches
  // CHANGE_EMAIL_VIEW, the selected view becomes that one and isEditing turns true; on the page
  // the local flag does the same.
  const show = (isEditing: boolean) => {
    const { CHANGE_EMAIL_VIEW, EMAIL_OTP_VIEW } = LoginWithBottomSheetViews;
    if (isInBottomSheet) {
      dispatch(setCurrentBottomsheetLoginView(isEditing ? CHANGE_EMAIL_VIEW : EMAIL_OTP_VIEW));
    } else {
      setIsEditingPage(isEditing);
    }
  };
  return {
    isEditing: isInBottomSheet ? view === LoginWithBottomSheetViews.CHANGE_EMAIL_VIEW : isEditingPage,
    startEditing: () => {
      GAEventCatalog.Login.OTPEmailEditPressed();
      show(true);
    },
    // Serves both the back arrow and a successful change. Only the start of editing is logged.
    stopEditing: () => show(false),
    canEdit: otpType === 'email' && isOwnAddress,
  };
}

/**
 * onEdit is false where the address can't be changed, and the edit button is then left out.
 */
type InstructionProps = { otpType: OTPChannel; size: number; onEdit: (() => void) | false };

/**
 * With onEdit the sentence leaves the address out, and it stands on a line of its own beside the
 * edit button. Without it the address goes into the sentence, where the phoneNumber placeholder
 * takes an email as well.
 */
function Instruction({ otpType, size, onEdit }: InstructionProps) {
  const { colors } = useAppTheme();
  // For an email this is a no-break space until the stored address has been read, so the line
  // isn't empty in the meantime.
  const address = useCodeAddress(otpType);
  return (
    <View style={styles.instruction}>
      <VorplaTextV2 dynamicType="Title2" accessibilityRole="header" style={styles.centred}>
        {i18n.t(otpType === 'phone' ? 'otpView.verifyPhoneNumber' : 'otpView.verifyEmailAddress')}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Subhead" color="info" style={styles.centred} fsClass="fs-mask">
        {onEdit ? i18n.t('otpView.enterEmailCode') : i18n.t('otpView.enterCode', { phoneNumber: address })}
      </VorplaTextV2>
      {onEdit ? (
        <View style={styles.line}>
          <VorplaTextV2 dynamicType="Subhead" style={styles.address} fsClass="fs-mask">
            {address}
          </VorplaTextV2>
          <BaseButton
            type="icon"
            icon="mode-edit-outline"
            iconSize={size}
            color={colors.primary}
            accessibilityLabel={i18n.t('otpView.changeEmail.edit')}
            onPress={onEdit}
          />
        </View>
      ) : null}
    </View>
  );
}

/**
 * `address` may shrink, so that a long email leaves room for the edit button in its row.
 */
const styles = StyleSheet.create({
  instruction: { gap: Spacing.EIGTH, marginBottom: Spacing.TWENTYFOUR },
  centred: { textAlign: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacing.EIGTH },
  address: { flexShrink: 1 },
});
