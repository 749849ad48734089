/*
 * Presets the shared button for the steps of a form: dark purple, large and stretched across its
 * column.
 */
import { StyleSheet } from 'react-native';

import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2, type VorplaButtonsV2Props } from '@/components/buttons/VorplaButtonsV2';
import { Spacing } from '@/components/styles/spacing';

/** The one button of a form that leads on. */
export function StepButton(props: VorplaButtonsV2Props) {
  // The spread comes last, so a caller's prop replaces the default; a `containerStyle` replaces
  // `styles.wide` whole.
  return (
    <VorplaButtonsV2
      buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
      buttonSize="large"
      containerStyle={styles.wide}
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  wide: { alignSelf: 'stretch', marginVertical: Spacing.SIXTEEN },
});
