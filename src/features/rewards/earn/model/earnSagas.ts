/*
 * Connects the slice's request actions to the calls that fetch offers, enrolment, earnings and
 * network location. Each watcher names a request, the work to do, and the actions that carry its
 * result or failure back to the slice. The offer workers first ask the store whether the shopper
 * has a standard account, as this decides which endpoint is called or whether any is.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { all, call, select } from 'typed-redux-saga';
import { selectIsStandardUser } from '@/core/store/hooks';
import { watchRequest } from '@/core/store/watchRequest';
import { isNetworkError, statusOf } from '@/core/utils/errors';
import { getIpDetails } from '@/features/shopper/profile/model/profileApi';
import * as api from './earnApi';
import { OfferCategories } from './earnConstants';
import { fromAPIToModelEarningsBreakdown } from './earnHelpers';
import * as earn from './earnSlice';
import type { EarnOfferMap, OffersQuery } from './types';

/** Empty when no answer came, the status when it was another success than the one meant. */
function errorCodeOf(error: unknown): string {
  // Must come first: without an answer there is no status, and the error's own message would pass
  // for a code.
  if (isNetworkError(error)) return '';
  const status = statusOf(error);
  // A 204 where a 200 was meant gives `204`; a 409 gives the error's message, or an empty text if
  // it has none.
  return status && status < 300 ? String(status) : String((error as Error)?.message ?? '');
}

type Failed = (payload: { errorCode: string }) => UnknownAction;
/**
 * Takes the action creator now and the error later, which is the shape `watchRequest` needs for
 * its failure argument.
 */
const withCode = (failed: Failed) => (error: unknown) => failed({ errorCode: errorCodeOf(error) });

function* searchOffers({ data }: { data: OffersQuery }) {
  // Read at each search, so a shopper who has since signed in gets the full search the next time.
  const isStandardUser = yield* select(selectIsStandardUser);
  return yield* call(isStandardUser ? api.getOffers : api.getAnonymousOffers, data);
}

function* getLandingOffers({ data }: { data: OffersQuery }) {
  const isStandardUser = yield* select(selectIsStandardUser);
  // Both functions are picked together, so the two lists come from the same kind of account.
  const [getTop, getAll] = isStandardUser
    ? [api.getTopOffers, api.getOffers]
    : [api.getAnonymousTopOffers, api.getAnonymousOffers];
  // `all` runs both searches at once and fails as soon as one does, so the page never gets one
  // list without the other. The gas search copies the query and replaces its categories with `GAS`
  // alone; the top search keeps what was asked for.
  const { TopOffers, GasOffers } = yield* all({
    TopOffers: call(getTop, data),
    GasOffers: call(getAll, { ...data, offerCategories: [OfferCategories.GAS] }),
  });
  return { TopOffers, GasOffers };
}

function* getClaimedOffers({ data }: { data: Parameters<typeof api.getClaimedOffers>[0] }) {
  // This still ends in success, so it clears any claimed offers left in the store and shows no
  // error.
  if (!(yield* select(selectIsStandardUser))) return [] as EarnOfferMap[];
  return yield* call(api.getClaimedOffers, data);
}

/**
 * Offer lists are wrapped in `data` because their reducers read `payload.data`; earnings and
 * network details travel as the payload itself. The failures wrapped in `withCode` are those whose
 * reducers keep an error code.
 */
export const earnSagas = [
  watchRequest(
    earn.getEarningsBreakdownRequest,
    async () => fromAPIToModelEarningsBreakdown(await api.getEarningsBreakdown()),
    earn.getEarningsBreakdownSuccess,
    earn.getEarningsBreakdownFailure,
  ),
  watchRequest(earn.getIpDetailsRequest, getIpDetails, earn.getIpDetailsSuccess, earn.getIpDetailsError),
  watchRequest(
    earn.getLandingOffersRequest,
    getLandingOffers,
    (data) => earn.getLandingOffersSuccess({ data }),
    earn.getLandingOffersFailure,
  ),
  watchRequest(
    earn.onboardUserToUpsideRequest,
    api.onboardUserToUpside,
    () => earn.onboardUserToUpsideSuccess(),
    earn.onboardUserToUpsideFailure,
  ),
  watchRequest(
    earn.getAllOffersRequest,
    searchOffers,
    (data) => earn.getAllOffersSuccess({ data }),
    withCode(earn.getAllOffersFailure),
  ),
  watchRequest(
    earn.getOfferCategoriesRequest,
    api.getOfferCategories,
    (data) => earn.getOfferCategoriesSuccess({ data }),
    earn.getOfferCategoriesFailure,
  ),
  watchRequest(
    earn.getMapOffersRequest,
    searchOffers,
    (data) => earn.getMapOffersSuccess({ data }),
    withCode(earn.getMapOffersFailure),
  ),
  watchRequest(
    earn.getClaimedOffersRequest,
    getClaimedOffers,
    (data) => earn.getClaimedOffersSuccess({ data }),
    withCode(earn.getClaimedOffersFailure),
  ),
];
