/*
 * Lays out the plans on offer as a row of radio boxes, each with a name, a price per period and
 * possibly an offer chip on its corner. The selection belongs to the parent: a press only reports
 * the key through onSelect. On a dark page the chosen box is marked by a wash behind its text
 * instead of by its border.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { calculateDiscountText, periodOf } from '../model/planTexts';
import type { ColorMode, PlanKey, SubscriptionPlan } from '../model/types';
import { PlanWash } from './PlanWash';

/**
 * Draws nothing when there is no offer text, so callers can place it without checking. isOn
 * defaults to true, which gives a chip outside a selectable box the strong colors.
 */
export function OfferChip({ plan, isOn = true }: { plan: SubscriptionPlan; isOn?: boolean }) {
  // The text is worked out only for a plan with at least one promotion, and even then it may come
  // back blank.
  const text = plan.Promotions.length ? calculateDiscountText(plan) : '';
  if (!text) return null;
  return (
    <View style={[styles.chip, isOn && styles.chipOn]}>
      <VorplaTextV2 dynamicType="Caption2" fontWeight="bold" color={isOn ? 'contrast' : 'default'}>
        {text}
      </VorplaTextV2>
    </View>
  );
}

type Props = {
  /**
   * Partial, because a plan may not be on offer. Its box is then skipped, and the other one fills
   * the row.
   */
  plans: Partial<Record<PlanKey, SubscriptionPlan>>;
  selected: PlanKey;
  onSelect: (key: PlanKey) => void;
  mode: ColorMode;
};

/** A box for each plan on offer, with its price. */
export function PlanBoxes({ plans, selected, onSelect, mode }: Props) {
  const isDark = mode === 'dark';
  return (
    <View accessibilityRole="radiogroup" style={styles.row}>
      {(['premium', 'lumivo'] as const).map((key) => {
        const plan = plans[key];
        const isOn = key === selected;
        // Undefined on a light page, which lets each text below use its own color. On a dark page
        // the chosen box has a light wash and needs default text, while the other needs contrast.
        const onDark = isDark ? (isOn ? 'default' : 'contrast') : undefined;
        return plan ? (
          <TouchableOpacity
            key={key}
            accessibilityRole="radio"
            aria-checked={isOn}
            activeOpacity={0.7}
            onPress={() => onSelect(key)}
            style={[styles.box, isOn && styles.boxOn, isDark && styles.boxDark]}
          >
            {isDark && isOn ? (
              <View style={styles.wash}>
                <PlanWash plan={key} />
              </View>
            ) : null}
            <VorplaTextV2 dynamicType="Footnote" color={onDark}>
              {i18n.t(`subscriptionsOnboardingView.selectSubscription.${key}`)}
            </VorplaTextV2>
            <VorplaTextV2 dynamicType="Headline" color={onDark ?? 'primary'}>
              {i18n.formatCents(plan.Amount)}
              <VorplaTextV2
                dynamicType="Caption1"
                color={onDark ?? 'info'}
              >{`/${periodOf(plan)}`}</VorplaTextV2>
            </VorplaTextV2>
            <View style={styles.corner}>
              <OfferChip plan={plan} isOn={isOn} />
            </View>
          </TouchableOpacity>
        ) : null;
      })}
    </View>
  );
}

const { colors } = theme;
/**
 * boxDark comes after boxOn in the style list and so overrides its border and background. The wash
 * reaches out by 2 to cover the 2-wide border. It clips itself, because the box must not clip: the
 * corner chip hangs 12 above its top.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.EIGTH, marginTop: Spacing.EIGTH },
  box: {
    flex: 1,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderWidth: 2,
    borderRadius: 12,
    borderColor: colors.borderLight,
  },
  boxOn: { borderColor: colors.primary, backgroundColor: colors.lilacBackground },
  boxDark: { borderColor: colors.lightTitle, backgroundColor: colors.lilacBackgroundTransparent },
  wash: { position: 'absolute', inset: -2, borderRadius: 12, overflow: 'hidden' },
  corner: { position: 'absolute', top: -12, right: 5 },
  chip: {
    paddingHorizontal: Spacing.EIGTH,
    paddingVertical: 2,
    borderRadius: 20,
    backgroundColor: colors.backgroundDarkGray,
  },
  chipOn: { backgroundColor: colors.primary },
});
