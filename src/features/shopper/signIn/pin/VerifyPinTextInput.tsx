/*
 * Puts the PIN field in a box that session recordings leave out, with an eye colour from the theme
 * that callers may replace.
 */
import { View } from 'react-native';

import { useAppTheme } from '@/components/styles/theme';

import { PINTextInput, type PINTextInputProps } from './PINTextInput';

/** The PIN field of the sign-in step. */
export function VerifyPinTextInput(props: PINTextInputProps) {
  const { colors } = useAppTheme();
  return (
    <View fsClass="fs-exclude">
      <PINTextInput eyeColor={colors.disableAction} {...props} />
    </View>
  );
}
