/*
 * Pairs each request action with its API call and with the actions that report how it ended. The
 * failure callbacks take no error, so the state learns that a call failed, not why.
 */
import { takeUntilReset, watchRequest } from '@/core/store/watchRequest';
import * as api from './spendingPowerApi';
import * as slice from './spendingPowerSlice';

export const spendingPowerSagas = [
  watchRequest(
    slice.getMerchantSpendingPowerLimitRequest,
    api.getMerchantSpendingPowerLimit,
    slice.getMerchantSpendingPowerLimitSuccess,
    () => slice.getMerchantSpendingPowerLimitFailure(),
    takeUntilReset(slice.clearMerchantSpendingPowerLimit),
  ),
  watchRequest(slice.getCounterOfferRequest, api.getCounterOffer, slice.getCounterOfferSuccess, () =>
    slice.getCounterOfferFailure(),
  ),
];
