/*
 * Lays the installments out side by side, each as a column with a dot on a connecting line, its
 * amount and its date. The first installment is treated as the payment made now: its dot is
 * filled, its text is bold, onTop is added to its amount, and a fixed label replaces its date.
 * Later columns show their own amount and due date. The component keeps no state and draws the
 * list in the order given, so the caller must pass it sorted.
 */
import { View, StyleSheet, ScrollView } from 'react-native';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { i18n } from '@/core/i18n/i18n';
import { getFormattedDate } from '../money/formatHelpers';
import { useFormatMoney } from '../money/useFormatMoney';
import type { Installment } from '../model/types';

type Props = {
  /**
   * The due date doubles as the React key of a step, so two installments in one list must not
   * share a date.
   */
  installmentSchedules: Installment[];
  /** What is paid together with the first. */
  onTop: number;
  /**
   * Puts an asterisk after each amount but the first. What the asterisk means has to be explained
   * by the screen around this one.
   */
  isScheduledPaymentUnselected?: boolean;
};

/** One step a payment. Where they don't fit, they scroll sideways. */
export function StepperSchedule({ installmentSchedules, onTop, isScheduledPaymentUnselected }: Props) {
  const money = useFormatMoney();
  // Each step draws a left and a right half line, and the outer halves stay uncoloured but keep
  // their width, so the dots stay centred. With four installments last is 3: step 0 has no left
  // half and step 3 no right half. An empty list gives -1, which does no harm as no step is drawn.
  const last = installmentSchedules.length - 1;
  return (
    <ScrollView
      horizontal
      tabIndex={0}
      aria-label={i18n.t('checkout.schedule')}
      contentContainerStyle={styles.steps}
    >
      {installmentSchedules.map(({ amount_in_cents, due_date }, i) => (
        <View key={due_date} testID={`installment-step-${i + 1}`} style={styles.step}>
          <View style={styles.track}>
            <View style={[styles.line, i > 0 && styles.drawn]} />
            <View style={[styles.dot, i === 0 && styles.current]} />
            <View style={[styles.line, i < last && styles.drawn]} />
          </View>
          <VorplaTextV2 dynamicType="Footnote" fontWeight={i === 0 ? 'bold' : 'medium'} style={styles.label}>
            {i === 0
              ? money(amount_in_cents + onTop)
              : money(amount_in_cents) + (isScheduledPaymentUnselected ? '*' : '')}
          </VorplaTextV2>
          <VorplaTextV2
            dynamicType="Footnote"
            color="info"
            fontWeight={i === 0 ? 'bold' : 'normal'}
            style={styles.label}
          >
            {i === 0 ? i18n.t('checkout.firstStep') : getFormattedDate(due_date)}
          </VorplaTextV2>
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * The grow factors on both the container and the steps spread a short schedule over the full
 * width, while a long one may still grow wider and scroll.
 */
const styles = StyleSheet.create({
  steps: { flexGrow: 1 },
  step: { flexGrow: 1, alignItems: 'center' },
  track: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', marginBottom: Spacing.EIGTH },
  line: { flex: 1, height: 2 },
  drawn: { backgroundColor: theme.colors.dividerV2 },
  dot: { width: 16, height: 16, borderRadius: 8, borderWidth: 2, borderColor: theme.colors.action },
  current: { backgroundColor: theme.colors.action },
  label: { paddingHorizontal: Spacing.FOUR },
});
