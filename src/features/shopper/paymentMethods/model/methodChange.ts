import { call, put, type SagaGenerator } from 'typed-redux-saga';
import { isConflict, sendOnce } from '@/core/http/sendOnce';
import { http } from '@/core/http/status';
import type { TextKey } from '@/core/i18n/i18n';
import { statusOf } from '@/core/utils/errors';
import { explainFailure, type NotDone } from '@/core/utils/failureAdvice';
import { getPaymentMethodsRequest } from './paymentMethodActions';
import { getPaymentMethods } from './paymentMethodsApi';
import type { PaymentMethodsResponse } from './types';

type MethodChange = {
  send: () => Promise<{ status: number }>;
  /** Any other answer is a failure. */
  accepts?: number[];
  /** How the saved methods look once it is made. */
  isMadeIn: (methods: PaymentMethodsResponse) => boolean;
};

/** What was removed by a first try can't be found by the second. */
const mayBeRepeat = (error: unknown) => isConflict(error) || statusOf(error) === http.StatusNotFound;

/**
 * Changes a default or removes a method. The answer alone decides what the shopper is told; when it gets lost, the saved
 * methods do. Without a `failure` the answer was an odd one.
 */
export function* changeMethods({
  send,
  accepts = [http.StatusOK, http.StatusNoContent],
  isMadeIn,
}: MethodChange): SagaGenerator<{ isMade: boolean; failure?: NotDone }> {
  const sent = yield* call(() =>
    sendOnce({ send, lookUp: async () => isMadeIn(await getPaymentMethods()), mayBeRepeat }),
  );
  if (sent.kind === 'done') return { isMade: 'found' in sent || accepts.includes(sent.answer.status) };
  // It may arrive yet: the page shows what the back end knows, or that it can't tell.
  if (sent.kind === 'unconfirmed') yield* put(getPaymentMethodsRequest());
  return { isMade: false, failure: sent };
}

/** `what` says what was refused. */
export const explainNotMade = (
  what: TextKey,
  failure: NotDone = { kind: 'refused', error: undefined },
): string => explainFailure(failure, { refused: what, unconfirmed: 'methodChangeUnconfirmed' });
