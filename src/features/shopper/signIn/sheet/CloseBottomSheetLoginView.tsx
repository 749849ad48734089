/*
 * Draws the question that stands between a press on close and losing a begun sign-in: a title, an
 * explanation and two buttons below each other. It keeps no state; each answer goes straight to a
 * callback of the sheet, which drops the question on no and closes on yes. Staying comes first and
 * is outlined, leaving has StepButton's default look.
 */
import { StyleSheet, View } from 'react-native';

import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { i18n } from '@/core/i18n/i18n';

import { StepButton } from '../common/StepButton';

/**
 * onNoPress has to bring back the step with what was typed in it; onYesPress ends the sheet
 * without asking again.
 */
type CloseBottomSheetLoginViewProps = { onNoPress: () => void; onYesPress: () => void };

/** A sign-in that is under way isn't lost to a slip of the finger. */
export function CloseBottomSheetLoginView({ onNoPress, onYesPress }: CloseBottomSheetLoginViewProps) {
  return (
    <View style={styles.column}>
      <VorplaTextV2 fontWeight="bold" accessibilityRole="header" style={styles.title}>
        {i18n.t('loginWithBottomsheet.closeBottomSheetLoginView.title')}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Footnote" color="info">
        {i18n.t('loginWithBottomsheet.closeBottomSheetLoginView.subtitle')}
      </VorplaTextV2>
      <View style={styles.buttons}>
        <StepButton
          buttonType={BUTTON_TYPE.OUTLINED_DARKPURPLE}
          title={i18n.t('loginWithBottomsheet.closeBottomSheetLoginView.noButton')}
          containerStyle={styles.wide}
          onPress={onNoPress}
        />
        <StepButton
          title={i18n.t('loginWithBottomsheet.closeBottomSheetLoginView.yesButton')}
          containerStyle={styles.wide}
          onPress={onYesPress}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: Spacing.EIGTH, padding: Spacing.SIXTEEN },
  title: { fontSize: 19, lineHeight: 26 },
  buttons: { gap: Spacing.EIGTH + Spacing.FOUR, marginTop: Spacing.SIXTEEN },
  wide: { alignSelf: 'stretch' },
});
