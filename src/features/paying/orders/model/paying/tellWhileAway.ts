import type { Task } from 'redux-saga';
import { cancel, put, take } from 'typed-redux-saga';
import { i18n } from '@/core/i18n/i18n';
import { AlertHelper } from '@/core/utils/alertHelper';
import { clearPayNow } from '@/features/shopper/paymentMethods/model/paymentMethodActions';
import { reloadOrder } from '../orderActions';
import { failureTexts, type FailureKind } from './failureTexts';

/** To be forked before a payment: runs as long as its page is there. */
export function* untilPageGoes() {
  yield* take(clearPayNow.type);
}

/** Where the shopper went elsewhere while a payment ran, its page can't say any more how it ended. */
export function* tellWhileAway(page: Task, orderUuid: string | undefined, failure?: FailureKind) {
  if (page.isRunning()) {
    yield* cancel(page);
    return;
  }
  // The page of the next payment may be open by now: this isn't about that one.
  const about = i18n.t('paymentSuccess.earlierPayment');
  if (failure) {
    const [title, description] = failureTexts[failure];
    AlertHelper.show('error', about, `${i18n.t(title)}. ${i18n.t(description)}`);
  } else {
    AlertHelper.show('success', about, i18n.t('paymentSuccess.whileAway'));
  }
  if (orderUuid && failure !== 'refused') yield* put(reloadOrder(orderUuid));
}
