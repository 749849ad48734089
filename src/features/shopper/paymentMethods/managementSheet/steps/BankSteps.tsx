/*
 * Links a bank account or confirms one by its deposits, by wrapping existing views and turning
 * their callbacks into moves of the sheet. Through send a step changes or a note is kept, and
 * through succeed the flow reaches its success text. On the way to a choice of default, the
 * account is handed back to that choice as scheduledChoice instead of being made the default here.
 */
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { AddBankBottomSheetView } from '../../addBank/AddBankBottomSheetView';
import { getPaymentMethodsRequest } from '../../model/paymentMethodActions';
import { mustAgreeToDebits } from '../../model/paymentMethodHelpers';
import { selectManualLoginForm } from '../../model/paymentMethodSelectors';
import type { NewBankAccount } from '../../model/types';
import { MicrodepositPendingSliceUpView } from '../../verifyBank/MicrodepositPendingSliceUpView';
import { VerifyBankAccountSliceUpView } from '../../verifyBank/VerifyBankAccountSliceUpView';
import type { SheetComponent, SheetFlow } from '../../model/managementSheet/flowIdConstants';
import { changeDefaults } from '../../model/managementSheet/methodChanges';
import { bankOffered, bankReady, firstBankLinked } from '../../model/managementSheet/successTexts';
import type { StepProps } from '../../model/managementSheet/useManagementSheet';

/** Adds a bank account, by its numbers or by signing in to the bank. */
export function BankStep({ sheet }: StepProps) {
  const dispatch = useAppDispatch();
  const { flow, component, isLateSaver } = sheet;
  /** The agreement's page offers the new account as the default. */
  const isDefaultOffered = mustAgreeToDebits(useAppSelector(selectManualLoginForm));
  // Flows in which a choice waits for the new account. Others give undefined, so the success text
  // is then not followed by a choice.
  const choices: Partial<Record<SheetFlow, SheetComponent>> = {
    'set-new-default': 'set-default',
    'default-scheduled-payment-flow': 'replace-scheduled-payment-method',
  };
  // The step is looked at before the flow, so 'sp-change-default-add-bank' returns to its own
  // choice whichever flow it is in.
  const next = component === 'sp-change-default-add-bank' ? 'sp-change-default' : choices[flow];

  // The cases are tried in order: a default already offered on the agreement's page, then a
  // waiting choice, then the sheet setting the default itself. An earlier case returns, so
  // changeDefaults isn't called after it.
  const finishLinking = async (bank: NewBankAccount) => {
    if (isLateSaver) GAEventCatalog.LateSaverFee.ScheduledPaymentMethod.AddPaymentMethodSuccessful();
    if (isDefaultOffered)
      return sheet.succeed({ heading: i18n.t('AddBankBottomSheetV2.success.heading'), next });
    if (next) {
      // Noted before the success text, so the choice that follows finds the new account already
      // picked.
      sheet.send({ type: 'noted', notes: { scheduledChoice: bank.token } });
      return sheet.succeed({ ...bankReady(bank), next });
    }
    // For other steps the && stops before any request. The result is awaited because it picks the
    // text: a first bank whose change wasn't done is only offered as the default, not announced as
    // one.
    const isDefault =
      component === 'add-first-bank' && !!(await changeDefaults(dispatch, { scheduled: bank })).done;
    sheet.succeed(isDefault ? firstBankLinked(bank) : bankOffered(bank, flow));
  };

  // The draft is kept in the sheet, so it outlasts this view. Closing a pending verification leads
  // on to the waiting choice and clears the draft, but notes no scheduledChoice, as the account
  // isn't verified yet.
  return (
    <AddBankBottomSheetView
      removeContainerHorizontalPadding
      isFirstDesign={!isLateSaver}
      isInitialFlow={flow === 'setup-payment-method'}
      goBackOnLoginPress
      preventPaymentMethodsRefresh
      // Where that page doesn't ask, the sheet sets the default itself, to know whether that worked.
      setNoDefaultScheduledPaymentAccount={!isDefaultOffered}
      draft={sheet.bankDraft}
      onDraft={(bankDraft) => sheet.send({ type: 'noted', notes: { bankDraft } })}
      onPlaidSuccess={finishLinking}
      onCloseSliceUpModal={() => sheet.send({ type: 'suspended' })}
      onPendingVerificationClose={() =>
        next
          ? sheet.send({ type: 'stepped', to: next, isFinished: true, notes: { bankDraft: undefined } })
          : sheet.close()
      }
    />
  );
}

/** A bank account whose two deposits are on their way, or have arrived. */
export function VerifyStep({ sheet }: StepProps) {
  const dispatch = useAppDispatch();
  const { account, flow } = sheet;
  // Stands after the hook, since React needs the same hooks on every render.
  if (!account) return null;
  const askToRemove = () => sheet.show('delete-bank-account');
  const isInChoice = flow === 'set-new-default';

  // Closing the notice returns to the choice if the shopper came from one, and otherwise closes
  // the sheet.
  if (sheet.component === 'microdeposit-pending') {
    return (
      <MicrodepositPendingSliceUpView
        account={account}
        onCloseSliceUpModal={isInChoice ? sheet.goBack : sheet.close}
        onRemoveAccountPress={askToRemove}
      />
    );
  }
  return (
    <VerifyBankAccountSliceUpView
      removeMarginHorizontal
      account={account}
      enableDefaultScheduledPaymentMethodOption={!sheet.isLateSaver && !isInChoice}
      onRemoveAccountPress={askToRemove}
      onBankVerificationSuccess={() => {
        GAEventCatalog.PaymentMethodManagement.VerifyBankAccountSuccess();
        // The reload isn't waited for, so the next step may be drawn before the fresh list
        // arrives. That is why the token is passed on from the account at hand.
        dispatch(getPaymentMethodsRequest());
        if (isInChoice) sheet.send({ type: 'wentBack', notes: { scheduledChoice: account.token } });
        else sheet.succeed(sheet.isLateSaver ? bankOffered(account, flow) : bankReady(account));
      }}
    />
  );
}
