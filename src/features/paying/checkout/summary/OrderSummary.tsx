/*
 * Renders two cards from the same precomputed figures: the order from its amount down to the
 * total, and the cost of the loan. Neither card works out discounts or the order total itself;
 * they choose which rows to show and how to label them. The service fee in the session state tells
 * both whether the fee is waived, while the charged amount comes from the figures. The order card
 * also opens the store's price breakdown and holds that drawer's visibility.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Card } from '@/components/containers/Card';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { i18n } from '@/core/i18n/i18n';
import { PlanBadge } from '@/features/paying/plans/common/PlanLogo';
import { Lenders } from '../model/checkoutConstants';
import { Line, Note, TextButton, Rule } from '../form/pieces';
import { useCheckoutState } from '../flow/checkoutSession';
import { type Figures } from '../money/scheduleHelpers';
import { useFormatMoney } from '../money/useFormatMoney';
import type { CheckoutObject, LoanTerm, UpsellProduct } from '../model/types';
import { SealLogo } from '../upsell/Addons';
import { getSubscriptionTitle, planKindOf } from '../model/upsellHelpers';
import { MerchantPricingDrawer } from './MerchantPricingDrawer';

/**
 * The plan row depends on plan being given, not on figures.subscription being above 0, so a plan
 * that costs nothing now still appears. With a plan Amount of 999 and a subscription figure of 0,
 * the 999 is passed along as the former price.
 */
type Props = { checkout: CheckoutObject; figures: Figures; plan?: UpsellProduct };

/** From the amount that was asked for to what the shopper pays in all. */
export function OrderSummary({ checkout, figures, plan }: Props) {
  const money = useFormatMoney();
  // A waived fee keeps its row: the full fee is passed as the former price and the word for waived
  // stands as the value. The row is left out when the fee is missing or 0. The double negation in
  // that test turns a 0 into false, since React Native would try to render a bare 0 as text
  // outside a text component.
  const { serviceFee } = useCheckoutState();
  // Becomes true only through the pricing button, which is there only when the checkout has a
  // merchant name, because the drawer's title uses that name.
  const [showsPricing, setShowsPricing] = useState(false);
  // Amounts arrive as positive cents and get their minus sign here. Zero yields false, which React
  // renders as nothing, so unused discounts take up no row.
  const renderDiscounts = (label: string, cents: number) =>
    cents > 0 && <Line label={label} value={`-${money(cents)}`} color="success" />;

  return (
    <Card contentStyle={styles.card} testID="order-summary">
      <VorplaTextV2 dynamicType="Headline" accessibilityRole="header">
        {i18n.t('checkout.summary')}
      </VorplaTextV2>
      <Line label={checkout.merchant_name || i18n.t('checkout.amount')} value={money(figures.amount)} />
      {renderDiscounts(i18n.t('checkout.promoCode'), figures.promoUsed)}
      {renderDiscounts('Vorpla Spend', figures.spendsUsed)}
      {renderDiscounts(i18n.t('checkout.planDiscount'), figures.upsellPromo)}
      {renderDiscounts(i18n.t('checkout.balance'), figures.balanceUsed)}
      {figures.addons > 0 && (
        <Line
          icon={<SealLogo size={18} />}
          label={i18n.t('checkout.deliveryCover')}
          value={money(figures.addons)}
        />
      )}
      {plan && (
        <Line
          icon={<PlanBadge plan={planKindOf(plan.Name)} size={18} />}
          label={getSubscriptionTitle(plan.Name)}
          was={plan.Amount > figures.subscription ? money(plan.Amount) : undefined}
          value={money(figures.subscription)}
        />
      )}
      {!!serviceFee?.FeeAmountInCents && (
        <Line
          label={i18n.t('checkout.serviceFee')}
          was={serviceFee.IsFeeWaived ? money(serviceFee.FeeAmountInCents) : undefined}
          value={serviceFee.IsFeeWaived ? i18n.t('checkout.waived') : money(figures.serviceFee)}
        />
      )}
      <Rule />
      <Line label={i18n.t('checkout.total')} value={money(figures.total)} isTotal testID="order-total" />
      {checkout.merchant_name ? (
        <TextButton title={i18n.t('checkout.pricing')} onPress={() => setShowsPricing(true)} />
      ) : null}
      <MerchantPricingDrawer
        checkout={checkout}
        isVisible={showsPricing}
        onClose={() => setShowsPricing(false)}
      />
    </Card>
  );
}

/** The cost of the loan itself: without add-ons, and without a plan that is joined. */
export function LoanDisclosure({
  offer,
  figures: { financed, serviceFee },
}: {
  offer: LoanTerm;
  /**
   * The total of payments is the financed amount plus the service fee, which this card labels as
   * the finance charge: 20000 and 500 cents make 20500. A fee above 0 also switches the note at
   * the bottom.
   */
  figures: Figures;
}) {
  const money = useFormatMoney();
  // A waived fee brings the displayed APR to 0, except for the partner lender, whose own APR is
  // shown regardless. The hook call stands first in the expression so that it runs on every
  // render; behind the lender test it could be skipped, which breaks the rules of hooks.
  const isWaived =
    useCheckoutState().serviceFee?.IsFeeWaived && offer.underwriting_institution !== Lenders.Bread;
  return (
    <Card contentStyle={styles.card}>
      <VorplaTextV2 dynamicType="Headline" accessibilityRole="header">
        {i18n.t('checkout.loan')}
      </VorplaTextV2>
      <Line
        label={i18n.t('checkout.apr')}
        value={i18n.formatPercent((!isWaived && offer.plan.installment_plan.apr) || 0)}
      />
      <Line label={i18n.t('checkout.financeCharge')} value={money(serviceFee)} />
      <Line label={i18n.t('checkout.afterCredits')} value={money(financed)} />
      <Line label={i18n.t('checkout.totalOfPayments')} value={money(financed + serviceFee)} />
      <Note>{i18n.t(serviceFee > 0 ? 'checkout.loanNoteWithFee' : 'checkout.loanNote')}</Note>
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: Spacing.EIGTH } });
