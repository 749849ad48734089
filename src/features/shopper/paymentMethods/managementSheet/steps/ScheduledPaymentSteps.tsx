/*
 * Draws the step that sheet.component names for the method behind the later instalments: changing
 * it, removing it as the default, deleting it, or the list of these actions. The list logs a click
 * and shows the matching step, and that step then calls saveDefaults or deleteDefault with the
 * event to log on success. Without an account nothing is drawn.
 */
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { scheduledDefaultDeleted } from '../../model/managementSheet/successTexts';
import type { StepProps } from '../../model/managementSheet/useManagementSheet';
import { ScheduledPaymentsManagementView } from '../views/ActionLists';
import { DefaultScheduledPaymentMethodView } from '../views/ChoiceViews';
import {
  DeleteDefaultScheduledPaymentMethodView,
  RemoveDefaultScheduledPaymentMethodView,
} from '../views/Confirmations';
import { logAndShow } from './logAndShow';

/** What can be done with the method that pays the later instalments. */
export function ScheduledPaymentSteps({ sheet }: StepProps) {
  const { account } = sheet;
  if (!account) return null;
  const events = GAEventCatalog.LateSaverFee.ScheduledPaymentMethod;
  // Both confirmations cancel to 'sp-actions', which has no case below and so ends at the action
  // list.
  const confirmation = { isLoading: sheet.isBusy, onCancelPress: () => sheet.show('sp-actions') };

  switch (sheet.component) {
    // Having no scheduled method is a valid choice here, so the button follows sheet.hasChanges
    // and not whether an account is selected. The change event is passed on only if
    // changes.scheduled holds an account; a change to none is saved without it.
    case 'sp-change-default':
      return (
        <DefaultScheduledPaymentMethodView
          availableScheduledPayments={sheet.scheduledCandidates}
          selectedScheduledPaymentMethod={sheet.selectedScheduled}
          onSelectScheduledPaymentMethod={sheet.chooseScheduled}
          onAddBank={() => sheet.show('sp-change-default-add-bank')}
          isLoading={sheet.isBusy}
          isButtonDisabled={!sheet.hasChanges}
          onContinuePress={() =>
            sheet.saveDefaults(sheet.changes, {
              onSaved: sheet.changes.scheduled ? events.ChangePaymentMethodSuccessful : undefined,
            })
          }
        />
      );
    // The explicit null stands for no scheduled default. The account itself isn't deleted, unlike
    // in the next case.
    case 'sp-remove-default':
      return (
        <RemoveDefaultScheduledPaymentMethodView
          {...confirmation}
          onRemoveDefault={() =>
            sheet.saveDefaults({ scheduled: null }, { onSaved: events.RemovePaymentMethodSuccessful })
          }
        />
      );
    // The account is passed twice on purpose: once as what to delete, once to build the success
    // text.
    case 'sp-delete-default':
      return (
        <DeleteDefaultScheduledPaymentMethodView
          {...confirmation}
          account={account}
          onDeletePaymentMethod={() =>
            sheet.deleteDefault(
              account,
              scheduledDefaultDeleted(account),
              events.DeletePaymentMethodSuccessful,
            )
          }
        />
      );
    // Each row only logs and moves on. Nothing is saved or deleted before the shopper acts on the
    // step that follows.
    default:
      return (
        <ScheduledPaymentsManagementView
          paymentAccount={account}
          onAddNewBankAccount={logAndShow(sheet, events.AddPaymentMethodClicked, 'add-bank')}
          onSetDefaultScheduledPayment={logAndShow(
            sheet,
            events.ChangePaymentMethodClicked,
            'sp-change-default',
          )}
          onRemoveDefaultPaymentMethod={logAndShow(
            sheet,
            events.RemovePaymentMethodClicked,
            'sp-remove-default',
          )}
          onDeletePaymentMethod={logAndShow(sheet, events.DeletePaymentMethodClicked, 'sp-delete-default')}
        />
      );
  }
}
