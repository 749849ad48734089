/*
 * Draws the form for changing a PIN and leaves its rules to `usePinChange`. Typing goes through
 * the hook's `type`, which stores the digits and refreshes the errors; leaving a field calls
 * `form.check`, and the button calls `form.submit`. The props go to the hook as they are, and it
 * calls `onSuccess` once the change has gone through.
 */
import { StyleSheet, View } from 'react-native';
import { selectCanPinChangeSignOutOthers } from '@/core/flags/questions';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { CheckBoxWithInput } from '@/components/inputs/CheckBoxWithInput';
import { Spacing } from '@/components/styles/spacing';
import { PINTextInput } from '@/features/shopper/signIn/pin/PINTextInput';
import { StepButton } from '@/features/shopper/signIn/common/StepButton';
import { StepStatus } from '@/features/shopper/signIn/common/StepStatus';
import { type PinField, usePinChange } from './usePinChange';

/**
 * The phone number and the date of birth aren't shown: the hook takes the end of each as a PIN to
 * refuse.
 */
type Props = {
  phoneNumber: string;
  dateOfBirth: string;
  onSuccess: () => void;
};

export function PINChangeForm(props: Props) {
  const { form, isSubmitting, isComplete, type } = usePinChange(props);
  // Where this is false the checkbox isn't drawn, but `logout_all_other` is still submitted, with
  // its initial value `true`.
  const canChooseSessions = useAppSelector(selectCanPinChangeSignOutOthers);
  // The name serves as value key, error key and test ID at once, so the three can't drift apart.
  const field = (name: PinField, label: TextKey) => (
    <PINTextInput
      label={i18n.t(label)}
      accessibilityLabel={i18n.t(label)}
      testID={name}
      value={form.values[name]}
      errorMessage={form.errors[name]}
      onChangeText={(digits) => type(name, digits)}
      onBlur={() => form.check(name)}
    />
  );
  return (
    <View>
      {field('current_pin', 'securityView.PINChangeModal.currentPIN')}
      {field('new_pin', 'securityView.PINChangeModal.newPIN')}
      {field('confirm_new_pin', 'securityView.PINChangeModal.confirmNewPIN')}
      {canChooseSessions ? (
        <CheckBoxWithInput
          contentText={i18n.t('securityView.logoutAllOtherTitle')}
          value={form.values.logout_all_other}
          immediateUpdateOnValueChange
          onChange={(logout_all_other) => {
            // Lets only real changes through: a checkbox that reports the value it already has
            // doesn't touch the form.
            if (logout_all_other !== form.values.logout_all_other) form.change({ logout_all_other });
          }}
          errorMessage={form.errors.logout_all_other}
          testID="logoutAllOther"
        />
      ) : null}
      <StepStatus text={form.status} />
      <StepButton
        title={i18n.t('securityView.PINChangeModal.primaryTitle')}
        disabled={!isComplete}
        isLoading={isSubmitting}
        onPress={() => form.submit()}
        containerStyle={styles.button}
        testID="changePin"
      />
    </View>
  );
}

const styles = StyleSheet.create({ button: { marginTop: Spacing.EIGTH + Spacing.FOUR } });
