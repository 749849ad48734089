/*
 * Explains the offer in a sheet: the increase in a sentence, an example order in words, and the
 * same order as a timeline of payments. The example total and the timeline are both made from
 * `paymentPlans`, so they add up. `Step` draws one payment and knows its place only from the index
 * and `isLast`. The button at the foot just closes the sheet.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { ViewHeading } from '@/components/layout/ViewHeading';
import type { CounterOffer } from '../model/types';
import { IncreaseSentence } from './IncreaseSentence';

type Props = {
  increasedSpendingPowerInCents: number;
  /**
   * In cents as well, though the name doesn't say so: it goes through `formatCents`.
   */
  currentSpendingPower: number;
  paymentPlans: CounterOffer['payment_plans'];
  onClose: () => void;
};

const { colors } = theme;
/**
 * The dates aren't read from the plans but counted from the position: four payments fall today and
 * in 2, 4 and 6 weeks.
 */
const WEEKS_APART = 2;

/** How an order above the spending power would be paid. Shown while it is mounted. */
export function CounterOfferBottomSheet({
  increasedSpendingPowerInCents,
  currentSpendingPower,
  paymentPlans,
  onClose,
}: Props) {
  const title = i18n.t('counterOfferBottomSheet.title');
  // A plan without an amount counts as 0 and keeps its step. Four plans of 2500 make an order
  // total of 10000 cents; no plans make 0, and the timeline is left out.
  const payments = paymentPlans.map((plan) => plan.payment_amount_in_cents ?? 0);
  return (
    <Sheet
      isVisible
      title={title}
      isTitleHidden
      onClose={onClose}
      foot={<PageButton title={i18n.t('counterOfferBottomSheet.action')} onPress={onClose} />}
    >
      <ViewHeading title={title} />
      <IncreaseSentence
        texts="counterOfferBottomSheet"
        cents={increasedSpendingPowerInCents}
        style={styles.centred}
      />
      <VorplaTextV2 dynamicType="Body" style={styles.example}>
        {i18n.t('counterOfferBottomSheet.exampleText', {
          spendingPower: i18n.formatCents(currentSpendingPower),
          orderTotal: i18n.formatCents(payments.reduce((sum, cents) => sum + cents, 0)),
        })}
      </VorplaTextV2>
      {payments.length > 0 && (
        <View style={[styles.timeline, payments.length <= 2 && styles.short]}>
          {payments.map((cents, index) => (
            <Step key={index} cents={cents} index={index} isLast={index === payments.length - 1} />
          ))}
        </View>
      )}
    </Sheet>
  );
}

/**
 * One column of the timeline: a dot with half a line on either side, and below it the amount and
 * the time. As the columns are equally wide, the halves of neighbours meet and look like one line.
 */
function Step({ cents, index, isLast }: { cents: number; index: number; isLast: boolean }) {
  const isFirst = index === 0;
  const text = {
    dynamicType: 'Caption1',
    fontWeight: isFirst ? 'bold' : 'medium',
    color: isFirst ? 'primary' : 'info',
    style: styles.centred,
  } as const;
  // The outer halves at both ends are made transparent, not removed: they still take up their
  // width, which keeps the dot in the middle above its text. A single payment is first and last at
  // once, so it shows a dot without lines. `accessible` lets a screen reader take the amount and
  // its time as one element.
  return (
    <View accessible testID="counter-offer-step" style={styles.step}>
      <View style={styles.track}>
        <View style={[styles.line, isFirst && styles.unseen]} />
        <View style={[styles.dot, isFirst && styles.today]} />
        <View style={[styles.line, isLast && styles.unseen]} />
      </View>
      <VorplaTextV2 {...text}>{i18n.formatCents(cents)}</VorplaTextV2>
      <VorplaTextV2 {...text}>
        {isFirst
          ? i18n.t('counterOfferBottomSheet.today')
          : i18n.t('counterOfferBottomSheet.nWeeks', { n: WEEKS_APART * index })}
      </VorplaTextV2>
    </View>
  );
}

/**
 * `short` comes after `timeline` in the style array, so its wider side padding wins; with one or
 * two payments it keeps the steps from drifting far apart.
 */
const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  example: {
    padding: Spacing.SIXTEEN,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.actionLightNonTransparent,
  },
  timeline: {
    flexDirection: 'row',
    paddingVertical: Spacing.SIXTEEN,
    paddingHorizontal: Spacing.FOUR,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.borderLight,
  },
  short: { paddingHorizontal: 52 },
  step: { flex: 1 },
  track: { flexDirection: 'row', alignItems: 'center', marginBottom: Spacing.EIGTH },
  line: { flex: 1, height: 2, backgroundColor: colors.borderLight },
  unseen: { opacity: 0 },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: colors.gradientLeftPurpleTransparent },
  today: { backgroundColor: colors.primary },
});
