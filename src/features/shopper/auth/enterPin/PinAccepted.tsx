/*
 * Tells the shopper that the PIN was accepted and which biometric method it concerns, with one
 * button to finish. It neither navigates nor stores anything: leaving is up to onDone.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import { SuccessIcon } from '@/components/icons/SuccessIcon';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { StepButton } from '@/features/shopper/signIn/common/StepButton';
import { getBiometricText } from '../model/biometrics/biometricTexts';
import type { BiometricType } from '../model/biometrics/biometricsTypes';

/**
 * The type may be null because the store allows it; getBiometricText has to cope with that.
 */
type Props = { biometricType: BiometricType | null; onDone: () => void };

export function PinAccepted({ biometricType, onDone }: Props) {
  return (
    <StyledSafeArea>
      <View style={styles.content}>
        <SuccessIcon />
        <VorplaTextV2 dynamicType="Title2" role="heading" style={styles.text}>
          {i18n.t('enterPINView.success')}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Body" color="info" style={styles.text}>
          {i18n.t('enterPINView.successSubtext', { biometricType: getBiometricText(biometricType) })}
        </VorplaTextV2>
      </View>
      <View style={styles.foot}>
        <StepButton title={i18n.t('done')} onPress={onDone} />
      </View>
    </StyledSafeArea>
  );
}

/**
 * The content takes all the free height, which centres the message and pushes the button to the
 * bottom.
 */
const styles = StyleSheet.create({
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.SIXTEEN,
    padding: Spacing.TWENTYFOUR,
  },
  text: { textAlign: 'center' },
  foot: { paddingHorizontal: Spacing.SIXTEEN },
});
