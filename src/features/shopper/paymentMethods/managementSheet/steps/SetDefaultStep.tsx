/*
 * Connects the sheet's candidates and selections to a view that offers both defaults together.
 * Picking a method goes to chooseDown or chooseScheduled, and adding one shows another step.
 */
import { MicrodepositState } from '../../model/paymentMethodEnums';
import type { PaymentMethodAccount } from '../../model/types';
import type { StepProps } from '../../model/managementSheet/useManagementSheet';
import { DefaultPaymentMethodModalView } from '../views/ChoiceViews';

/** Both defaults in one view. The sheet's own button sends them. */
export function SetDefaultStep({ sheet }: StepProps) {
  // An account in the state UserAllowedToVerify goes to 'verify-bank', one in another state to
  // 'microdeposit-pending'. It travels along in notes, because it is the pressed account and
  // needn't be the one the sheet was opened for.
  const verify = (account: PaymentMethodAccount) => {
    const hasArrived = account.microdeposit_state === MicrodepositState.UserAllowedToVerify;
    sheet.send({
      type: 'stepped',
      to: hasArrived ? 'verify-bank' : 'microdeposit-pending',
      notes: { account },
    });
  };
  return (
    <DefaultPaymentMethodModalView
      availableDownPayments={sheet.downCandidates}
      selectedDownPaymentMethod={sheet.selectedDown}
      onSelectDownPaymentMethod={sheet.chooseDown}
      onAddCard={() => sheet.show('add-card')}
      availableScheduledPayments={sheet.scheduledCandidates}
      selectedScheduledPaymentMethod={sheet.selectedScheduled}
      onSelectScheduledPaymentMethod={sheet.chooseScheduled}
      isNoneOffered={sheet.isLateSaver}
      onAddBank={() => sheet.show('add-bank')}
      onVerifyMicroDeposits={verify}
    />
  );
}
