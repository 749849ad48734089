/*
 * Draws the pieces that a plan offer at checkout is put together from: a heading with badge, price
 * and perk, a sentence of terms, and an error line. The pieces get what they show through props
 * and keep no state. Heading and terms take the recurring price from one shared hook, so both word
 * it alike. The styles at the end are exported, so that the offer around these pieces can be laid
 * out with them.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { PlanBadge } from '@/features/paying/plans/common/PlanLogo';
import { planDate } from '@/features/paying/plans/model/planTexts';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { useFormatMoney } from '../money/useFormatMoney';
import { Note } from '../form/pieces';
import type { UpsellProduct } from '../model/types';
import { planKindOf } from '../model/upsellHelpers';

/**
 * Calls a hook itself, so components must call it on each render. A Frequency other than exactly
 * 'Annual' is worded as monthly.
 */
function usePrice({ Frequency, Amount }: UpsellProduct) {
  const money = useFormatMoney();
  return i18n.t(Frequency === 'Annual' ? 'checkout.aYear' : 'checkout.aMonth', { amount: money(Amount) });
}

export function PlanHeading({ product, title = product.Name }: { product: UpsellProduct; title?: string }) {
  const price = usePrice(product);
  // The discount wins if both flags are set. With neither flag this is false, and a trial without
  // a PromotionName gives an empty value; in both cases no perk is drawn.
  const perk = product.IsDiscountOffer
    ? i18n.t('checkout.firstPeriodOff', { discount: product.PromotionName })
    : product.IsTrialOffer && product.PromotionName;
  return (
    <View style={planStyles.row}>
      <PlanBadge plan={planKindOf(product.Name)} size={40} />
      <View style={planStyles.fill}>
        <VorplaTextV2 dynamicType="Headline" accessibilityRole="header">
          {title}
        </VorplaTextV2>
        <Note>{price}</Note>
        {perk ? <Note color="success">{perk}</Note> : null}
      </View>
    </View>
  );
}

/** What joining costs today, and from when on it renews. */
export function PlanTerms({ product }: { product: UpsellProduct }) {
  const money = useFormatMoney();
  // This is the recurring price, from Amount. What is due on joining is SubscriptionAmount, and 0
  // there picks the trial wording.
  const price = usePrice(product);
  return (
    <Note>
      {i18n.t(product.SubscriptionAmount > 0 ? 'checkout.planTerms' : 'checkout.trialTerms', {
        amount: money(product.SubscriptionAmount),
        price,
        date: planDate(product.RenewalDate),
      })}
    </Note>
  );
}

/**
 * The alert role lets a screen reader announce the problem when it appears.
 */
export function PlanProblem({ children }: { children: string }) {
  return (
    <VorplaTextV2 role="alert" dynamicType="Footnote" color="error">
      {children}
    </VorplaTextV2>
  );
}

export const planStyles = StyleSheet.create({
  card: { gap: Spacing.EIGTH },
  asking: { outlineWidth: 1, outlineStyle: 'solid', outlineColor: theme.colors.errorAction },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
});
