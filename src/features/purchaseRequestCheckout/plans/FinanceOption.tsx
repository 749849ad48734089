/*
 * Draws one way to pay as a card with a radio box. Its details hold either the plan's text or the
 * reason for a decline, followed by what `Perk` has to say about the offer. Once selected, a card
 * with an offer also shows its payment schedule, except for paying in full.
 */
import { View, StyleSheet } from 'react-native';
import { RadioBox } from '@/components/inputs/RadioBox';
import { Chip } from '@/components/messages/Chip';
import { CHIP_TYPE } from '@/components/messages/chipTypes';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { ProductCode } from '../checkoutConstants';
import { UserTerms } from '../components/TermsLink';
import { Note } from '../components/pieces';
import { FormattedError } from '../errors/ErrorAlert';
import { feeOf } from '../money/scheduleHelpers';
import type { LoanTerm } from '../types';
import { StepperSchedule } from './StepperSchedule';
import type { FormattedOption } from './planOptionHelpers';

/**
 * Typed as plain strings so that `includes` accepts whatever code an option has.
 */
const NEW_PLANS: string[] = [ProductCode.Vorpla5PayBiweekly, ProductCode.WebBank5PayBiweekly];

/**
 * The offer's code decides first: paying in full gets a line about payment history, and other
 * offers get notes only when they were adjusted.
 */
function Perk({ offer }: { offer: LoanTerm }) {
  // The percentage comes in thousandths, so 2000 reads "2% back". A missing value counts as 0 and
  // selects the text without a reward.
  const back = offer.metadata?.vorpla_back_percentage ?? 0;
  if (offer.code === ProductCode.VorplaPayInFull) {
    const text =
      back > 0
        ? `Get ${back / 1000}% back & build Vorpla payment history**`
        : 'Build Vorpla payment history!';
    return (
      <VorplaTextV2 dynamicType="Footnote" style={styles.perk}>
        {text}
      </VorplaTextV2>
    );
  }
  // Paying in full has returned by now, so this flag has no effect on such an offer.
  if (!offer.is_adjusted_offer) return null;
  return (
    <>
      <Note color="secondary">Larger first payment</Note>
      <Note>Your first payment is larger to stay within your available spending power.</Note>
    </>
  );
}

/**
 * Explains the ** in the text that `Perk` writes for paying in full. A percentage that is missing
 * or 0 gets the note on eligibility, any other the terms of the reward, so keep this condition in
 * line with the one in `Perk`.
 */
export function PayInFullFootnote({ offer }: { offer: LoanTerm }) {
  if (!offer.metadata?.vorpla_back_percentage)
    return (
      <Note>
        **Each order is evaluated at the time the order is placed, and purchasing power for that order is
        determined at checkout. Payment history with Vorpla is a factor in determining eligibility.
      </Note>
    );
  return (
    <Note>
      **Vorpla Spend back is variable by merchant and only available on eligible orders. Please see the full
      terms and conditions for earning Vorpla Spend back in the <UserTerms />.
    </Note>
  );
}

type Props = FormattedOption & { isSelected: boolean; onPress: () => void };

export function FinanceOption({ code, title, text, offer, decline, isSelected, onPress }: Props) {
  // Handed to the radio box as its subtitle, which keeps the reason for a decline readable on a
  // disabled option. The request to confirm information appears only after that option is
  // selected.
  const details = (
    <View style={styles.details}>
      <Note>
        {decline ? <FormattedError {...decline} topic="inlineDeclines" defaultCode="default" /> : text}
      </Note>
      {offer && <Perk offer={offer} />}
      {isSelected && code === ProductCode.PseudoMonthlyAvailable && (
        <Note>Confirm your information to view plans.</Note>
      )}
    </View>
  );
  // A decline both disables the box and removes its press handler, so a declined option can't
  // report a selection. The schedule needs an offer, and an option may come without one.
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
              content="🔥 New"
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
