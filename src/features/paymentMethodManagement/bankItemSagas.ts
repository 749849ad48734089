/*
 * Adds the accounts of a linked bank item, tells the caller, accepts the debit agreement where the
 * item requires it and then asks for the payment methods again. addAccounts deals with its own
 * failures and answers undefined, which ends the run; an empty list still counts as success.
 */
import { call, put, type SagaGenerator } from 'typed-redux-saga';
import { captureException } from '@/platform/crashReporting';
import { ConfigMap } from '@/core/config/configMap';
import { http } from '@/core/http/status';
import { isBankNotSupported } from './bankErrors';
import * as actions from './paymentMethodActions';
import * as api from './paymentMethodsApi';
import { describeFailure, refusalOf, takeChanges, tell } from './requestOutcomes';
import type { NewBankAccount } from './types';

type Request = ReturnType<typeof actions.postBankItem>;

/** Answers nothing when the accounts could not be added; the caller knows by then. */
function* addAccounts({ item, onError }: Request): SagaGenerator<NewBankAccount[] | undefined> {
  try {
    return (yield* call(api.postBankItem, item)).data.account ?? [];
  } catch (error) {
    const { status, body } = refusalOf(error);
    // Linked before: as good as new.
    if (status === http.StatusConflict) return (body.account as NewBankAccount[] | undefined) ?? [];
    // Only a 400 that isBankNotSupported recognises gets a reason. For other failures onError
    // receives undefined, while the store gets the described error.
    const reason =
      status === http.StatusBadRequest && isBankNotSupported(body) ? 'bank_not_supported' : undefined;
    tell(() => onError?.(reason));
    yield* put(actions.postBankItemFailure(reason ?? describeFailure(error)));
    return undefined;
  }
}

function* acceptDebitAgreement(account: NewBankAccount) {
  const submit = ConfigMap.isUserCA() ? api.submitPadAgreementCA : api.submitPadAgreement;
  try {
    yield* call(submit, { account_token: account.token });
  } catch (error) {
    // The account is there all the same.
    captureException(error);
  }
}

/**
 * The agreement is sent for the first account alone, and not for an empty list, which has no token
 * to send. The reload waits until that call has ended, whether it succeeded or failed.
 */
function* postBankItemSaga(request: Request) {
  const accounts = yield* addAccounts(request);
  if (!accounts) return;
  yield* put(actions.postBankItemSuccess(accounts));
  tell(() => request.onSuccess?.(accounts));
  if (request.item.requirePad && accounts.length) yield* acceptDebitAgreement(accounts[0]);
  yield* put(actions.getPaymentMethodsRequest());
}

export const bankItemSagas = [
  takeChanges(actions.postBankItem, ({ item }: Request) => item.token, postBankItemSaga),
];
