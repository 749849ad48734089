/*
 * Offers the actions for a bank account or a card, and the step that confirms removing one. Rows
 * that lead to another step log the click and then show it, while making a method the default
 * saves at once from the list. Removal is carried out by its view, which reports back so that this
 * code can log it and pass the success text to the sheet.
 */
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { RemovePaymentMethodSliceUpView } from '../../common/RemovePaymentMethodSliceUpView';
import { methodDeleted } from '../../model/managementSheet/successTexts';
import type { StepProps } from '../../model/managementSheet/useManagementSheet';
import { BankAccountManagementView, CardManagementView } from '../views/ActionLists';
import { logAndShow } from './logAndShow';

/** What can be done with the methods that aren't a default. */

export function BankActionsStep({ sheet }: StepProps) {
  const events = GAEventCatalog.LateSaverFee.BankPaymentMethod;
  return (
    <BankAccountManagementView
      paymentAccount={sheet.account}
      isLoading={sheet.isBusy}
      onAddBankAccount={logAndShow(sheet, events.AddPaymentMethodClicked, 'add-bank')}
      onSetDefaultScheduledPayment={() => {
        // The click is logged before saving starts; success has its own event, handed over as
        // onSaved.
        events.SetDefaultPaymentMethodClicked();
        // The result isn't awaited here. The view shows progress through sheet.isBusy instead.
        void sheet.saveDefaults(
          { scheduled: sheet.account },
          { onSaved: events.SetDefaultPaymentMethodSuccessful },
        );
      }}
      onDeletePaymentMethod={logAndShow(sheet, events.DeletePaymentMethodClicked, 'delete-bank-account')}
    />
  );
}

export function CardActionsStep({ sheet }: StepProps) {
  const events = GAEventCatalog.LateSaverFee.CardPaymentMethod;
  return (
    <CardManagementView
      paymentAccount={sheet.account}
      isLoading={sheet.isBusy}
      onAddNewCard={logAndShow(sheet, events.AddPaymentMethodClicked, 'add-card')}
      onSetDefaultDownPayment={() => {
        // Click and success are separate events here as well, and only the down default is sent.
        events.SetDefaultPaymentMethodClicked();
        void sheet.saveDefaults(
          { down: sheet.account },
          { onSaved: events.SetDefaultPaymentMethodSuccessful },
        );
      }}
      onEditPaymentMethod={logAndShow(sheet, events.EditPaymentMethodClicked, 'edit-card')}
      onDeletePaymentMethod={logAndShow(sheet, events.DeletePaymentMethodClicked, 'delete-bank-account')}
    />
  );
}

export function RemoveStep({ sheet }: StepProps) {
  const { account, flow, isLateSaver } = sheet;
  if (!account) return null;
  const { CardPaymentMethod, BankPaymentMethod } = GAEventCatalog.LateSaverFee;
  // In the card flow cancelling closes the sheet, in the others it goes back one step.
  const isCardFlow = flow === 'card_actions';
  return (
    <RemovePaymentMethodSliceUpView
      removePadding
      account={account}
      isDeletePaymentMethodFlow={isCardFlow || flow === 'bank_account_actions'}
      onCancelPress={isCardFlow ? sheet.close : sheet.goBack}
      onAddCardPressFromReplaceCardFlow={() => sheet.show('add-card')}
      onAccountRemoveSuccess={() => {
        if (isLateSaver) (isCardFlow ? CardPaymentMethod : BankPaymentMethod).DeletePaymentMethodSuccessful();
        // A removal begun while choosing defaults continues to 'set-default'. In other flows next
        // is undefined, so the success step has no further step to show.
        sheet.succeed({
          ...methodDeleted(account),
          next: flow === 'set-new-default' ? 'set-default' : undefined,
        });
      }}
    />
  );
}
