/*
 * Presents the plans' benefits to a shopper who is choosing one, either as a table that compares
 * both plans or as a grid of the chosen plan's benefits. In both, a press stores the benefit in
 * useBenefitSheet, whose sheet then explains it in the words of the chosen plan. Both also apply
 * the same rule for withholding the promise of no fees, but show the result differently: the table
 * marks it as not included, the grid leaves it out.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { theme, useColor } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { CenteredText } from '@/components/text/CenteredText';
import { GradientFrame } from '../common/GradientFrame';
import { planLooks, textColorIn } from '../model/planLooks';
import type { ColorMode, PlanKey } from '../model/types';
import { BenefitBottomSheet } from './BenefitBottomSheet';
import { BenefitIcon, CircleBenefitIcon, ringOf } from './BenefitIcon';
import {
  BenefitIconIDs,
  benefitsOf,
  benefitText,
  type OnboardingBenefit,
  onboardingBenefits,
} from './onboardingBenefits';

type Props = {
  /**
   * False means Lumivo; there is no third choice.
   */
  isPremium: boolean;
  mode?: ColorMode;
  /** Lumivo is offered with a service fee, so it mustn't be promised without one. */
  hasServiceFee?: boolean;
};

/**
 * All three conditions must hold, so premium keeps its promise of no fees whatever hasServiceFee
 * says. Without the flag the result is undefined, which callers treat as false.
 */
const isWithheld = ({ id }: OnboardingBenefit, plan: PlanKey, hasServiceFee?: boolean) =>
  hasServiceFee && plan === 'lumivo' && id === BenefitIconIDs.NO_FEES;

/**
 * Left to right as displayed. The highlight's position and the share of each column's width rely
 * on this order and on there being two.
 */
const COLUMNS = ['premium', 'lumivo'] as const;

/** What opens a benefit's details, and their sheet while they are open. */
function useBenefitSheet(plan: PlanKey, mode: ColorMode): [(benefit: OnboardingBenefit) => void, ReactNode] {
  // Holds the open benefit itself; undefined means that the sheet is closed.
  const [benefit, setBenefit] = useState<OnboardingBenefit>();
  const close = () => setBenefit(undefined);
  // The caller has to render the second item, or a press has no visible effect. The sheet exists
  // only while a benefit is set, which is why "visible" is fixed. The setter can serve as the
  // opener because a benefit is an object: React would call a function instead of storing it.
  return [
    setBenefit,
    benefit && (
      <BenefitBottomSheet visible benefit={benefit} selectedSubscription={plan} mode={mode} onClose={close} />
    ),
  ];
}

type IncludedProps = { benefit: OnboardingBenefit; plan: PlanKey; mode: ColorMode; hasServiceFee?: boolean };

function Included({ benefit, plan, mode, hasServiceFee }: IncludedProps) {
  // Read before the early return below, since a hook mustn't be skipped on some renders.
  const color = useColor(mode === 'dark' ? 'contrast' : 'primary');
  // Withholding comes first and beats what the plan lists. With a service fee, NO_FEES becomes
  // false in Lumivo's column and gets a cross, while premium's column shows its usual value.
  const included = !isWithheld(benefit, plan, hasServiceFee) && benefit.plans[plan];
  // A limited benefit shows its limit in words, in place of a tick. This has to be tested before
  // the icon is chosen, because "limited" is truthy and would pass as fully included.
  if (included === 'limited') {
    return (
      <CenteredText type="Navigation" color={textColorIn(mode)}>
        {benefitText(benefit, 'limit', plan)}
      </CenteredText>
    );
  }
  // The icon has no text beside it, so this label is what a screen reader has to go by.
  const label = i18n.t(included ? 'planBenefits.included' : 'planBenefits.notIncluded');
  return (
    <MaterialIcon name={included ? 'check' : 'close'} size={16} color={color} accessibilityLabel={label} />
  );
}

/** Both plans side by side, with the column of the chosen one lit. */
export function BenefitsOnboardingV1({ isPremium, mode = 'light', hasServiceFee }: Props) {
  const plan = isPremium ? 'premium' : 'lumivo';
  // The sheet speaks for the chosen plan, whichever column the shopper was comparing, and so do
  // the row titles.
  const [open, sheet] = useBenefitSheet(plan, mode);
  const color = textColorIn(mode);
  // The highlight comes first and is positioned absolutely, so the rows are painted over it and it
  // stretches to the table's full height. Its right edge is 28% in for premium, one column from
  // the end, and 0 for Lumivo, the last column.
  return (
    <View testID="benefitTable">
      <GradientFrame
        colors={ringOf(plan)}
        radius={16}
        fill={planLooks[plan][mode === 'dark' ? 'dark' : 'tint']}
        style={[styles.highlight, { right: isPremium ? '28%' : 0 }]}
        contentStyle={styles.fill}
      />
      <View style={[styles.row, styles.heading]}>
        {COLUMNS.map((column) => (
          <CenteredText key={column} type="Subhead" fontWeight="bold" color={color} style={styles.value}>
            {i18n.t(`subscriptionsOnboardingView.selectSubscription.${column}`)}
          </CenteredText>
        ))}
      </View>
      {onboardingBenefits.map((benefit, index) => (
        <View key={benefit.id} style={[styles.row, index > 0 && styles.divided]}>
          <TouchableOpacity accessibilityRole="button" onPress={() => open(benefit)} style={styles.title}>
            <VorplaTextV2 dynamicType="Footnote" color={color} style={styles.underlined}>
              {benefitText(benefit, 'title', plan)}
            </VorplaTextV2>
          </TouchableOpacity>
          {COLUMNS.map((column) => (
            <View key={column} style={styles.value}>
              <Included benefit={benefit} plan={column} mode={mode} hasServiceFee={hasServiceFee} />
            </View>
          ))}
        </View>
      ))}
      {sheet}
    </View>
  );
}

/** The chosen plan's benefits, three to a row. */
export function BenefitOnboardingV2({ isPremium, mode = 'light', hasServiceFee }: Props) {
  const plan = isPremium ? 'premium' : 'lumivo';
  const [open, sheet] = useBenefitSheet(plan, mode);
  const color = textColorIn(mode);
  // Withheld benefits are filtered out before the cells are made, so the rest close up without a
  // gap. The sheet sits inside the grid but is absent until a cell is pressed.
  return (
    <View testID="benefitGrid" style={styles.grid}>
      {benefitsOf(plan)
        .filter((benefit) => !isWithheld(benefit, plan, hasServiceFee))
        .map((benefit) => (
          <TouchableOpacity
            key={benefit.id}
            accessibilityRole="button"
            onPress={() => open(benefit)}
            style={styles.cell}
          >
            <CircleBenefitIcon
              plan={plan}
              mode={mode}
              icon={<BenefitIcon id={benefit.id} plan={plan} mode={mode} place="grid" />}
            />
            <CenteredText type="Footnote" fontWeight="bold" color={color}>
              {benefitText(benefit, 'shortTitle', plan)}
            </CenteredText>
            <CenteredText type="Navigation" color={color} style={styles.small}>
              {benefitText(benefit, 'shortDescription', plan)}
            </CenteredText>
          </TouchableOpacity>
        ))}
      {sheet}
    </View>
  );
}

/**
 * The widths of a table row add up to 100%: 44% for the title and 28% for each plan. The highlight
 * is 28% wide to match, and the heading, which has no title cell, is pushed to the end so that its
 * two names stand above their columns. Change one width and the others must follow, along with the
 * highlight's offset in BenefitsOnboardingV1.
 */
const styles = StyleSheet.create({
  highlight: { position: 'absolute', top: 0, bottom: 0, width: '28%' },
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: Spacing.FORTYEIGHT },
  heading: { justifyContent: 'flex-end' },
  divided: { borderTopWidth: 1, borderColor: theme.colors.backgroundDarkGreyTransparent },
  title: {
    width: '44%',
    minHeight: 44,
    justifyContent: 'center',
    paddingVertical: Spacing.EIGTH,
    paddingRight: Spacing.EIGTH,
  },
  underlined: { textDecorationLine: 'underline' },
  value: { width: '28%', alignItems: 'center', padding: Spacing.SIX },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: Spacing.SIXTEEN },
  cell: { width: '33.33%', alignItems: 'center', gap: Spacing.FOUR, paddingHorizontal: Spacing.FOUR },
  small: { lineHeight: 14, letterSpacing: 0 },
});
