/*
 * Draws one choice in the list of payment plans: a radio box with its text, any perk, and the
 * payment steps once it is selected. A declined option shows its reason in place of the text and
 * can't be pressed. PayInFullFootnote stands apart, for a parent to place below the list, and
 * follows the same percentage that Perk reads.
 */
import { View, StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { RadioBox } from '@/components/inputs/RadioBox';
import { Chip } from '@/components/messages/Chip';
import { CHIP_TYPE } from '@/components/messages/chipTypes';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { ProductCode } from '../model/checkoutConstants';
import { UserTerms } from '../form/TermsLink';
import { Note } from '../form/pieces';
import { FormattedError } from '../errors/ErrorAlert';
import { feeOf } from '../money/scheduleHelpers';
import type { LoanTerm } from '../model/types';
import { StepperSchedule } from './StepperSchedule';
import type { FormattedOption } from './planOptionHelpers';

/**
 * Typed as plain strings so that includes takes the code of any option, among them codes that
 * aren't in the list.
 */
const NEW_PLANS: string[] = [ProductCode.Vorpla5PayBiweekly, ProductCode.WebBank5PayBiweekly];

function Perk({ offer }: { offer: LoanTerm }) {
  // Held in thousandths of a percent: 2000 is shown as 2. A missing value counts as 0, which
  // brings up the text on building history instead.
  const back = offer.metadata?.vorpla_back_percentage ?? 0;
  if (offer.code === ProductCode.VorplaPayInFull) {
    const text =
      back > 0 ? i18n.t('checkout.spendBack', { percent: back / 1000 }) : i18n.t('checkout.buildHistory');
    return (
      <VorplaTextV2 dynamicType="Footnote" style={styles.perk}>
        {text}
      </VorplaTextV2>
    );
  }
  // Paying in full has returned by now, so the note on larger first payments is only for plans
  // with instalments.
  if (!offer.is_adjusted_offer) return null;
  return (
    <>
      <Note color="secondary">{i18n.t('checkout.largerFirst')}</Note>
      <Note>{i18n.t('checkout.largerFirstText')}</Note>
    </>
  );
}

export function PayInFullFootnote({ offer }: { offer: LoanTerm }) {
  // Zero and missing are treated alike here, which keeps the footnote in step with the perk text
  // above it.
  if (!offer.metadata?.vorpla_back_percentage) return <Note>{i18n.t('checkout.historyFootnote')}</Note>;
  return (
    <Note>
      {i18n.t('checkout.spendBackFootnote')} <UserTerms />.
    </Note>
  );
}

type Props = FormattedOption & { isSelected: boolean; onPress: () => void };

export function FinanceOption({ code, title, text, offer, decline, isSelected, onPress }: Props) {
  // Handed to the radio box as its subtitle, so all of it belongs to the option. An option may
  // come without an offer, as the one for monthly plans can; it then has no perk, and when
  // selected says that the plans follow after confirming.
  const details = (
    <View style={styles.details}>
      <Note>
        {decline ? <FormattedError {...decline} topic="inlineDeclines" defaultCode="default" /> : text}
      </Note>
      {offer && <Perk offer={offer} />}
      {isSelected && code === ProductCode.PseudoMonthlyAvailable && (
        <Note>{i18n.t('checkout.confirmToViewPlans')}</Note>
      )}
    </View>
  );
  // A decline both disables the box and removes its handler. The steps need an offer and are left
  // out for paying in full, where there is nothing to spread. They show the offer's own payments
  // with its fee on top, before any credits, unlike the figures of the checkout itself.
  return (
    <View style={[styles.card, isSelected && styles.selected]}>
      <RadioBox
        isSelected={isSelected}
        onPress={decline ? undefined : onPress}
        disabled={!!decline}
        disableContainer={!!decline}
        hideDisabledCircle
        title={title}
        titleProps={{ color: decline ? 'disabled' : 'default' }}
        titleRightComponent={
          NEW_PLANS.includes(code) && (
            <Chip
              content={i18n.t('checkout.newPlan')}
              chipType={CHIP_TYPE.CHIP_LABEL_GREEN}
              chipTextSize="small"
              fontWeight="medium"
            />
          )
        }
        subtitleElement={details}
      />
      {isSelected && offer && code !== ProductCode.VorplaPayInFull && (
        <StepperSchedule
          installmentSchedules={offer.plan.installments}
          onTop={feeOf(offer.metadata?.service_fee)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 12, borderRadius: 10, borderWidth: 1, borderColor: theme.colors.border },
  selected: { borderColor: theme.colors.action },
  details: { gap: Spacing.FOUR },
  perk: { color: theme.colors.successActionDark },
});
