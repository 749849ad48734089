/*
 * Draws the completed share of the steps as a bar with the same numbers in words below. The bar is
 * hidden from screen readers, which get the caption instead.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { ProgressBar } from '@/components/layout/ProgressBar';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/**
 * The total has to be above zero, as the fill is the quotient of the two. With 5 of 7 steps
 * completed it is about 0.71, and with all of them it is 1.
 */
type Props = { totalStepsCompleted: number; totalSteps: number };

export function CompleteShopperProfileProgressBar({ totalStepsCompleted, totalSteps }: Props) {
  const { colors } = useAppTheme();
  const caption = i18n.t('accountPage.stepsCompleted', { completedSteps: totalStepsCompleted, totalSteps });
  return (
    <View style={styles.block}>
      {/* The caption says the same. */}
      <View aria-hidden>
        <ProgressBar
          fill={totalStepsCompleted / totalSteps}
          fillColor={colors.successAction}
          backgroundColor={colors.divider}
        />
      </View>
      <VorplaTextV2 dynamicType="Caption1" fontWeight="medium" style={{ color: colors.successActionDark }}>
        {caption}
      </VorplaTextV2>
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: Spacing.EIGTH, marginTop: Spacing.EIGTH } });
