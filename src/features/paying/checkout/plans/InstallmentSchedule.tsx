/*
 * Shows the chosen plan within the checkout: the number of payments, what is due today, the rhythm
 * and the steps, with a button to change the plan. The amounts come from the figures handed in,
 * already reduced by discounts, while the offer tells which parts to show. The session's state
 * adds whether there is another plan to change to and whether a method for the later payments is
 * chosen.
 */
import { View, StyleSheet } from 'react-native';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Card } from '@/components/containers/Card';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { i18n } from '@/core/i18n/i18n';
import { ProductCode, Lenders } from '../model/checkoutConstants';
import { Note, TextButton } from '../form/pieces';
import { useCheckoutState } from '../flow/checkoutSession';
import { type Figures } from '../money/scheduleHelpers';
import { useFormatMoney } from '../money/useFormatMoney';
import type { LoanTerm } from '../model/types';
import { StepperSchedule } from './StepperSchedule';
import { countOfPayments } from './planOptionHelpers';

/**
 * A plan whose code is missing here is described as paid every two weeks, so a new monthly plan
 * must be added.
 */
const MONTHLY: string[] = [ProductCode.Vorpla4PayMonthly, ProductCode.Vorpla6PayMonthly];

type Props = { offer: LoanTerm; figures: Figures; onChangePlan: () => void };

/** How the chosen plan is paid, with every discount taken off. */
export function InstallmentSchedule({ offer, figures, onChangePlan }: Props) {
  const { vorplaOffers, shouldShowMonthlyOption, selectedScheduledPaymentAccount } = useCheckoutState();
  const money = useFormatMoney();
  const isInFull = offer.code === ProductCode.VorplaPayInFull;
  const rhythm = MONTHLY.includes(offer.code) ? 'checkout.everyMonth' : 'checkout.everyTwoWeeks';
  // Governs both the steps and the note about a missing method for later payments, so neither
  // shows for paying in full or for a Bread loan.
  const hasSteps = !isInFull && offer.underwriting_institution !== Lenders.Bread;

  function changePlan() {
    GAEventCatalog.PurchaseRequestCheckout.ButtonClick('change_plan');
    onChangePlan();
  }

  // The touch handler only records that the section was touched; it doesn't claim the gesture, so
  // the button inside still gets its press. The rhythm note stays in the row even when empty,
  // since it holds the button at the far side. Today's figure includes a joined plan but the steps
  // don't: with 1001 for the first payment, 199 for add-ons, 150 for the fee and 700 for the plan,
  // it reads 2050, the steps get 1001 and 349, and the note below accounts for the 700.
  return (
    <View onTouchStart={() => GAEventCatalog.PurchaseRequestCheckout.SectionClick('installment_plan')}>
      <Card contentStyle={styles.card}>
        <View>
          <View style={[styles.row, styles.wraps]}>
            <VorplaTextV2 dynamicType="Callout">
              {countOfPayments(offer.plan.installment_plan.number_of_installments)}
            </VorplaTextV2>
            <VorplaTextV2 dynamicType="Footnote" testID="due-today">
              <VorplaTextV2 dynamicType="Title1" color="primary">
                {money(figures.today)}
              </VorplaTextV2>{' '}
              {i18n.t('checkout.today')}
            </VorplaTextV2>
          </View>
          <View style={styles.row}>
            <Note>{isInFull ? '' : i18n.t(rhythm)}</Note>
            {(shouldShowMonthlyOption || vorplaOffers.length > 1) && (
              <TextButton title={i18n.t('checkout.changePlan')} onPress={changePlan} />
            )}
          </View>
        </View>
        {hasSteps && (
          <StepperSchedule
            installmentSchedules={figures.installmentSchedule}
            onTop={figures.addons + figures.serviceFee}
            isScheduledPaymentUnselected={!selectedScheduledPaymentAccount}
          />
        )}
        {offer.is_adjusted_offer && <Note>{i18n.t('checkout.largerFirstText')}</Note>}
        {figures.subscription > 0 && (
          <Note>{i18n.t('checkout.todayWithPlan', { amount: money(figures.subscription) })}</Note>
        )}
        {hasSteps && !selectedScheduledPaymentAccount && <Note>{i18n.t('checkout.noLaterMethod')}</Note>}
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  wraps: { flexWrap: 'wrap', rowGap: 0 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacing.EIGTH },
});
