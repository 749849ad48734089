/*
 * Draws the step that sheet.component names for a default first-instalment card, and hands each
 * view callbacks that act on the sheet. Moving between steps goes through show, while saving,
 * replacing and deleting go through saveDefaults, replaceAndDelete and deleteDefault. The prop
 * bundles build on one another: choice is spread into removal and deletion, and confirmation is
 * added on top for the two views that ask first. Without an account nothing is drawn.
 */
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { selectHasOutstandingPayments } from '../../model/paymentMethodSelectors';
import { downDefaultReplaced, methodDeleted } from '../../model/managementSheet/successTexts';
import type { StepProps } from '../../model/managementSheet/useManagementSheet';
import { DownPaymentsManagementView } from '../views/ActionLists';
import { DefaultDownPaymentMethodView } from '../views/ChoiceViews';
import {
  DeleteDefaultDownPaymentMethodView,
  RemoveDefaultDownPaymentMethodView,
} from '../views/Confirmations';
import { logAndShow } from './logAndShow';

/** What can be done with the card that pays first instalments. */
export function DownPaymentSteps({ sheet }: StepProps) {
  const userHasOpenOrders = useAppSelector(selectHasOutstandingPayments);
  const { account, changes, show } = sheet;
  if (!account) return null;
  const events = GAEventCatalog.LateSaverFee.DownPaymentMethod;
  // Decides where a confirmation leads. With one or more candidates it opens the choice between
  // them; with an empty list it goes straight to the matching step for adding a card.
  const hasOtherCard = sheet.downCandidates.length > 0;

  // The button stays disabled until changes.down holds a card, so a preselected card alone doesn't
  // enable it.
  const choice = {
    availableDownPayments: sheet.downCandidates,
    selectedDownPaymentMethod: sheet.selectedDown,
    onSelectDownPaymentMethod: sheet.chooseDown,
    isLoading: sheet.isBusy,
    isButtonDisabled: !changes.down,
  };
  // Shared by the choice view and the confirmation, so that both save the same changes and show
  // the same text.
  const removal = {
    ...choice,
    onAddCard: () => show('dp-add-card-remove-default'),
    // The success text is built from the card that was saved, and falls back to the current
    // account when there is none.
    onContinuePress: () =>
      sheet.saveDefaults(changes, { describe: ({ down }) => downDefaultReplaced(down ?? account) }),
  };
  // Goes further than removal: the picked card takes over and the account is deleted in one call,
  // which is why the button title carries the account's short id.
  const deletion = {
    ...choice,
    continueTitle: i18n.t('managementSheet.replaceAndDelete', { shortId: account.account_short_id }),
    onAddCard: () => show('dp-add-card-delete-default'),
    onContinuePress: () => sheet.replaceAndDelete(changes, account),
  };
  // Cancelling returns to the list of actions and leaves the sheet open.
  const confirmation = { account, userHasOpenOrders, onCancelPress: () => show('actions') };

  switch (sheet.component) {
    case 'dp-change-default':
      return (
        <DefaultDownPaymentMethodView
          {...choice}
          onAddCard={() => show('dp-add-card-change-default')}
          onContinuePress={() =>
            sheet.saveDefaults(changes, { onSaved: events.ChangePaymentMethodSuccessful })
          }
        />
      );
    case 'dp-set-new-default-remove':
      return <DefaultDownPaymentMethodView {...removal} />;
    case 'dp-set-new-default-delete':
      return <DefaultDownPaymentMethodView {...deletion} />;
    case 'dp-remove-default':
      return (
        <RemoveDefaultDownPaymentMethodView
          {...removal}
          {...confirmation}
          onSetNewDefault={() =>
            show(hasOtherCard ? 'dp-set-new-default-remove' : 'dp-add-card-remove-default')
          }
        />
      );
    case 'delete-default':
      return (
        <DeleteDefaultDownPaymentMethodView
          {...deletion}
          {...confirmation}
          onSetNewDefault={() =>
            show(hasOtherCard ? 'dp-set-new-default-delete' : 'dp-add-card-delete-default')
          }
          onDeletePaymentMethod={() =>
            sheet.deleteDefault(account, methodDeleted(account), events.DeletePaymentMethodSuccessful)
          }
        />
      );
    // Steps without a case of their own, 'actions' among them, get the action list.
    default:
      return (
        <DownPaymentsManagementView
          paymentAccount={account}
          onAddNewCard={logAndShow(sheet, events.AddPaymentMethodClicked, 'dp-add-card')}
          onSetDefaultDownPayment={logAndShow(sheet, events.ChangePaymentMethodClicked, 'dp-change-default')}
          onEditPaymentMethod={logAndShow(sheet, events.EditPaymentMethodClicked, 'edit-card')}
          onDeletePaymentMethod={logAndShow(sheet, events.DeletePaymentMethodClicked, 'delete-default')}
        />
      );
  }
}
