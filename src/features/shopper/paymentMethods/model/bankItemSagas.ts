/*
 * Adds bank accounts to the shopper's methods. The saga posts the linked item, stores the accounts
 * that come back and tells the caller, then sends the debit agreement where the item requires one.
 * The methods are reloaded after that, and a shopper whose agreement failed is asked whether to
 * send it again. Failures to add are reported inside addAccounts, so the main saga just stops.
 */
import { call, put, select, type SagaGenerator } from 'typed-redux-saga';
import { captureException } from '@/platform/crashReporting';
import { showAlert } from '@/platform/dialogs';
import { ConfigMap } from '@/core/config/configMap';
import { list } from '@/core/http/answer';
import { sendOnce } from '@/core/http/sendOnce';
import { http } from '@/core/http/status';
import { i18n } from '@/core/i18n/i18n';
import type { RootState } from '@/core/store/rootReducer';
import { takeChanges } from '@/core/store/watchRequest';
import { showSuccess } from '@/core/utils/alertHelper';
import { describeFailure, refusalOf } from '@/core/utils/errors';
import { tell } from '@/core/utils/tell';
import { isBankNotSupported } from './bankErrors';
import * as actions from './paymentMethodActions';
import type { PaymentMethodManagementState } from './paymentMethodReducer';
import * as api from './paymentMethodsApi';
import type { NewBankAccount } from './types';

type Request = ReturnType<typeof actions.postBankItem>;

/** The bank accounts that weren't there before. Nothing, where it isn't known what was. */
async function findAdded(before: PaymentMethodManagementState): Promise<NewBankAccount[] | undefined> {
  // Without a fully loaded earlier list, every account the shopper owns would look new.
  if (before.paymentMethodsStatus !== 'done') return undefined;
  const { bank_accounts } = await api.getPaymentMethods();
  const added = bank_accounts.filter(
    (bank) => !before.bank_accounts.some(({ token }) => token === bank.token),
  );
  // An empty difference becomes undefined, so that "nothing new" isn't taken for a find. With A
  // before and A, B now, the answer is B alone, its type name copied to the flat field.
  return added.length
    ? added.map((bank) => ({ ...bank, account_type_name: bank.account_type.name }))
    : undefined;
}

/** Answers nothing when the accounts could not be added; the caller knows by then. */
function* addAccounts({ item, onError }: Request): SagaGenerator<NewBankAccount[] | undefined> {
  // Must be read before the request goes out: findAdded compares the later list with this
  // snapshot.
  const before = yield* select((state: RootState) => state.paymentMethodManagement);
  const sent = yield* call(() =>
    sendOnce({
      send: () => api.postBankItem(item),
      lookUp: () => findAdded(before),
      mayBeRepeat: () => false,
    }),
  );
  if (sent.kind === 'done') return 'found' in sent ? sent.found : sent.answer;

  const { status, body } = refusalOf(sent.error);
  // Linked before: as good as new.
  if (status === http.StatusConflict) return list(body.account);
  // The reason stays undefined for an ordinary refusal: onError then gets no reason, while the
  // store gets the described error.
  let reason: actions.NewBankFailure | undefined = sent.kind === 'unconfirmed' ? 'unconfirmed' : undefined;
  if (status === http.StatusBadRequest && isBankNotSupported(body)) reason = 'bank_not_supported';
  tell(() => onError?.(reason));
  yield* put(actions.postBankItemFailure(reason ?? describeFailure(sent.error)));
  return undefined;
}

/** Answers whether the back end has the shopper's consent now. */
function* acceptDebitAgreement(account: NewBankAccount): SagaGenerator<boolean> {
  const submit = ConfigMap.isUserCA() ? api.submitPadAgreementCA : api.submitPadAgreement;
  try {
    yield* call(submit, { account_token: account.token });
    return true;
  } catch (error) {
    captureException(error);
    return false;
  }
}

/**
 * The promise settles through the two buttons alone. The alert can't be cancelled otherwise, as
 * the waiting saga would then never go on.
 */
const askToSendAgain = ({ account_short_id: acct }: NewBankAccount) =>
  new Promise<boolean>((resolve) =>
    showAlert(
      i18n.t('padNotSaved.title'),
      i18n.t('padNotSaved.text', { acct }),
      [
        { text: i18n.t('cancel'), style: 'cancel', onPress: () => resolve(false) },
        { text: i18n.t('tryAgain'), onPress: () => resolve(true) },
      ],
      { cancelable: false },
    ),
  );

/** The account is there all the same, but can't be debited without the agreement. */
function* recoverDebitAgreement(account: NewBankAccount) {
  // Asks again after each failed attempt, until the agreement is accepted or the shopper cancels.
  while (yield* call(askToSendAgain, account)) {
    if (yield* acceptDebitAgreement(account)) return showSuccess('AddBankBottomSheet.padUserAgreeText');
  }
}

function* postBankItemSaga(request: Request) {
  const accounts = yield* addAccounts(request);
  if (!accounts) return;
  yield* put(actions.postBankItemSuccess(accounts));
  tell(() => request.onSuccess?.(accounts));
  // The agreement is sent for the first account alone, even if several were added. An empty list
  // leaves this undefined and skips the agreement.
  const [account] = accounts;
  // The order of the conditions matters: the agreement is submitted as part of the last one, so
  // nothing is sent unless the item requires it and an account exists.
  const lacksAgreement = request.item.requirePad && account && !(yield* acceptDebitAgreement(account));
  // Comes before the recovery, which waits for the shopper; the list would otherwise stay old as
  // long as the alert is open.
  yield* put(actions.getPaymentMethodsRequest());
  if (lacksAgreement) yield* recoverDebitAgreement(account);
}

export const bankItemSagas = [
  takeChanges(actions.postBankItem, ({ item }: Request) => item.token, postBankItemSaga),
];
