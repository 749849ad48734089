/*
 * Shows one benefit in full: its icon, title and long description, then its steps as a line of
 * bullets if it has any. The texts follow the plan and the colours follow the mode. It keeps no
 * state, so the parent decides when it is visible and must react to onClose.
 */
import { StyleSheet, View } from 'react-native';
import { Sheet } from '@/components/page/Sheet';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { planLooks, textColorIn } from '../model/planLooks';
import type { ColorMode, PlanKey } from '../model/types';
import { BenefitIcon } from './BenefitIcon';
import { benefitSteps, benefitText, type OnboardingBenefit } from './onboardingBenefits';

type Props = {
  visible: boolean;
  benefit: OnboardingBenefit;
  selectedSubscription: PlanKey;
  onClose: () => void;
  mode: ColorMode;
};

export function BenefitBottomSheet({ visible, benefit, selectedSubscription: plan, onClose, mode }: Props) {
  const { colors } = theme;
  const isDark = mode === 'dark';
  // In light mode this is false, which React Native skips in a style array, so the sheet keeps its
  // own background.
  const surface = isDark && { backgroundColor: planLooks[plan].dark };
  const line = isDark ? colors.lilacDarkHightlight : colors.primary;
  const color = textColorIn(mode);
  // Goes to the sheet, which is told not to display it, and to the heading below, so both carry
  // the same words.
  const title = benefitText(benefit, 'longTitle', plan);
  // Each step's text is also its key, so two steps of one benefit mustn't read the same. The
  // connecting line is left out after the last step: three steps get two lines.
  const steps = benefitSteps(benefit, plan);
  return (
    <Sheet
      isVisible={visible}
      title={title}
      isTitleHidden
      onClose={onClose}
      style={[styles.sheet, surface]}
      closeColor={isDark ? colors.whiteText : colors.primary}
    >
      <BenefitIcon id={benefit.id} plan={plan} mode={mode} place="sheet" />
      <VorplaTextV2 dynamicType="Title3" accessibilityRole="header" color={color}>
        {title}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Body" color={color}>
        {benefitText(benefit, 'longDescription', plan)}
      </VorplaTextV2>
      {steps.length ? (
        <View>
          {steps.map((step, index) => (
            <View key={step} style={styles.step}>
              {index < steps.length - 1 ? <View style={[styles.line, { backgroundColor: line }]} /> : null}
              <View style={[styles.bullet, { borderColor: line }]} />
              <VorplaTextV2 dynamicType="Body" color={color} style={styles.text}>
                {step}
              </VorplaTextV2>
            </View>
          ))}
        </View>
      ) : null}
    </Sheet>
  );
}

/**
 * The line's numbers follow from the bullet's. A left of 7 and a width of 2 centre it on 8, half
 * the bullet's width; its top is the row's padding plus the bullet's margin of 2 and radius of 8.
 * A height of 100% reaches the same point in the next row, as the rows have no gap between them.
 * Change one of these and the line no longer meets the bullets.
 */
const styles = StyleSheet.create({
  sheet: { minHeight: 400, borderWidth: 0 },
  // From this bullet's middle to the next one's.
  line: { position: 'absolute', left: 7, top: 18, height: '100%', width: 2 },
  step: { flexDirection: 'row', gap: Spacing.SIXTEEN, paddingVertical: Spacing.EIGTH },
  bullet: {
    marginTop: 2,
    width: 16,
    height: 16,
    borderRadius: 8,
    borderWidth: 4,
    backgroundColor: theme.colors.backgroundDarkPurple,
  },
  text: { flex: 1 },
});
