/*
 * Chooses between three views by what the sheet holds. Without an account it offers ways to add a
 * method, on a replacement step it offers the candidates to take over, and otherwise it shows the
 * saved account with its actions. The flow decides which default is concerned, and so which
 * candidates, selection and next step are used.
 */
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { canBeChosen } from '../../model/chooserRules';
import { AddPaymentMethodSliceUpView } from '../../common/AddPaymentMethodSliceUpView';
import { selectHasOutstandingPayments, selectPaymentCards } from '../../model/paymentMethodSelectors';
import { ReplacePaymentMethodSliceUpView } from '../../list/v1/ReplacePaymentMethodSliceUpView';
import { SavedAccountSliceUpView } from '../../list/v1/SavedAccountSliceUpView';
import type { StepProps } from '../../model/managementSheet/useManagementSheet';

/** The steps that only the first design of the page has. */
export function FirstDesignSteps({ sheet }: StepProps) {
  const hasOpenOrders = useAppSelector(selectHasOutstandingPayments);
  // An empty list of cards leaves firstCard undefined.
  const [firstCard] = useAppSelector(selectPaymentCards);
  const { flow, account, changes, show } = sheet;
  const isSetup = flow === 'setup-payment-method';
  const isDown = flow === 'default-downpayment-flow';
  const isScheduled = flow === 'default-scheduled-payment-flow';
  // Scheduled candidates are narrowed by canBeChosen, the down payment ones are taken as they are.
  // Flows that concern neither default get the scheduled list too.
  const candidates = isDown ? sheet.downCandidates : sheet.scheduledCandidates.filter(canBeChosen);

  // The setup flow has its own steps for a bank and a card; a prepaid card uses the same step in
  // every flow.
  if (!account) {
    return (
      <AddPaymentMethodSliceUpView
        isInitialFlow={isSetup}
        onAddBankPress={() => show(isSetup ? 'add-first-bank' : 'add-bank')}
        onAddCardPress={() => show(isSetup ? 'add-another-card' : 'add-card')}
        onAddPrepaidCardPress={() => show('add-prepaid-card')}
        isLoading={sheet.isBusy}
        onCardSelectForSchedulePayment={() =>
          sheet.saveDefaults(
            { scheduled: firstCard },
            {
              describe: () => ({ heading: i18n.t('successBottomSheet.paymentMethodAddedSuccessfully') }),
            },
          )
        }
      />
    );
  }
  if (
    sheet.component === 'replace-downpayment-method' ||
    sheet.component === 'replace-scheduled-payment-method'
  ) {
    // Going on saves the selection and deletes the account in one call, so the account shown here
    // is the one that goes.
    return (
      <ReplacePaymentMethodSliceUpView
        account={account}
        candidates={candidates}
        selected={(isDown ? changes.down : changes.scheduled) ?? undefined}
        isScheduled={isScheduled}
        isLoading={sheet.isBusy}
        onSelect={isDown ? sheet.chooseDown : sheet.chooseScheduled}
        onAddCard={() => show('add-card')}
        onAddBank={() => show('add-bank')}
        onContinuePress={() => sheet.replaceAndDelete(changes, account)}
        onCancelPress={sheet.goBack}
      />
    );
  }
  // A default needs a successor if orders are open or another method could take over. With open
  // orders and 0 candidates the replacement step still comes, since a method can be added there.
  // With no open orders and 0 candidates the shopper goes to plain removal.
  const needsHeir = (isDown || isScheduled) && (hasOpenOrders || candidates.length > 0);
  // Read only when needsHeir is true, so the scheduled name can't reach a flow that concerns
  // neither default.
  const replacement = isDown ? 'replace-downpayment-method' : 'replace-scheduled-payment-method';
  return (
    <SavedAccountSliceUpView
      account={account}
      isDefaultDownPaymentFlow={isDown}
      isDefaultScheduledPaymentFlow={isScheduled}
      onClose={sheet.close}
      onEditCardDetails={() => show('edit-card-payment-method')}
      onRemoveAccount={() => show(needsHeir ? replacement : 'delete-bank-account')}
    />
  );
}
