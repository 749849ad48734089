import { put, select } from 'typed-redux-saga';
import { selectIsStandardUser } from '@/core/store/hooks';
import { getVorplaUpStatusRequest } from '@/features/shopper/creditBuilding/model/vorplaUpActions';
import { getProfile } from '@/features/shopper/profile/model/profileActions';

/** The shop takes the spending power that it shows from the credit status, which only full accounts have. */
export function* reloadCreditStatus() {
  if (yield* select(selectIsStandardUser)) yield* put(getVorplaUpStatusRequest());
}

/** For watchers, after a purchase or an amount that was given back. */
export function* reloadSpendingPower() {
  yield* put(getProfile());
  yield* reloadCreditStatus();
}
