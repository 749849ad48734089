/*
 * Picks the sentence about fees from two facts: the preference fee and whether the till charges
 * its own. Without data there is no sentence at all.
 */
import { i18n } from '@/core/i18n/i18n';
import type { CashPayEligibility } from '@/features/paying/virtualCards/model/types';

/** What paying in cash costs on top: our fee, the store's, both or none. */
export function cashDisclaimer(data: CashPayEligibility | null): string | undefined {
  if (!data) return undefined;
  const { preference_fee_amount_in_cents: fee, charge_at_pos: hasTillFee } = data;
  const feeAmount = i18n.formatCents(fee ?? 0);
  if (fee && fee > 0) {
    return hasTillFee
      ? i18n.t('orderPaymentDetailsScreen.cashPayDisclaimerFee', { feeAmount })
      : i18n.t('orderPaymentDetailsScreen.convFeeNoPOSInStore', { feeAmount });
  }
  // Only an exact 0 means that there is no preference fee. A null or undefined one falls through
  // to the last text, with its amount formatted as 0 cents.
  if (fee === 0) {
    return i18n.t(
      hasTillFee ? 'orderPaymentDetailsScreen.posFeeNoConvInStore' : 'orderPaymentDetailsScreen.noFeeInStore',
    );
  }
  return i18n.t('orderPaymentDetailsScreen.cashPayDisclaimerNoFee', { feeAmount });
}
