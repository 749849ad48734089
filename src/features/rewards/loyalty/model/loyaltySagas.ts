/*
 * Carries out the loyalty requests declared in the slice: joining, rejoining and loading the
 * member. Each entry in `loyaltySagas` ties a request action to an API call and to the actions
 * that bring the outcome back to the slice. Joining and rejoining share one handler, which also
 * tells the shopper the result, while a failed load is only recorded in the state.
 */
import { call, put } from 'typed-redux-saga';
import { isConflict } from '@/core/http/sendOnce';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { takeOneRequest, watchRequest, type Watcher } from '@/core/store/watchRequest';
import { AlertHelper, type AlertContent } from '@/core/utils/alertHelper';
import { describeFailure, reportUnexpected } from '@/core/utils/errors';
import * as api from './loyaltyApi';
import * as slice from './loyaltySlice';
import type { MemberRequest } from './types';

const tell = (kind: AlertContent['kind'], title: TextKey) => AlertHelper.show(kind, i18n.t(title), '');

/**
 * `send` has to throw when it fails, as its result isn't looked at.
 */
type Join = {
  send: (user_uuid: string) => Promise<unknown>;
  joined: () => { type: string };
  failed: () => { type: string };
};

/** For `takeOneRequest`, which ignores a second press: the back end would answer it with "already a member". */
const joinHandler = ({ send, joined, failed }: Join) =>
  function* join({ payload }: { type: string; payload: MemberRequest }) {
    try {
      yield* call(send, payload.user_uuid);
      tell('success', 'vorplaRewards.joinSuccessAlert');
    } catch (error) {
      reportUnexpected(error);
      // A conflict means that the shopper is a member already, so it counts as success with its
      // own wording and goes on to `joined`. Other failures return early, or `joined` would follow
      // `failed` and overrule it.
      if (!isConflict(error)) {
        tell('error', 'vorplaRewards.joinFailedAlert');
        yield* put(failed());
        return;
      }
      tell('success', 'vorplaRewards.joinAlreadyMemberAlert');
    }
    yield* put(joined());
  };

export const loyaltySagas: Watcher[] = [
  takeOneRequest(
    slice.rewardsJoinRequest,
    joinHandler({
      send: api.joinRewards,
      joined: slice.rewardsJoinSuccess,
      failed: slice.rewardsJoinFailure,
    }),
  ),
  takeOneRequest(
    slice.rewardsRejoinRequest,
    joinHandler({
      send: api.rejoinRewards,
      joined: slice.rewardsRejoinSuccess,
      failed: slice.rewardsRejoinFailure,
    }),
  ),
  watchRequest(
    slice.getLoyaltyUserRequest,
    ({ user_uuid }) => api.getLoyaltyUser(user_uuid),
    slice.getLoyaltyUserSuccess,
    (error: unknown) => slice.getLoyaltyUserFailure(describeFailure(error)),
  ),
];

/** Left out of `loyaltySagas`, so it never runs: no screen shows this percentage. */
export const getAffiliateMerchantPercentageBackRequestSagaWatcher = watchRequest(
  slice.getAffiliateMerchantPercentageBackRequest,
  api.getAffiliateMerchantLoyaltyPercentageBack,
  slice.getAffiliateMerchantPercentageBackSuccess,
  () => slice.getAffiliateMerchantPercentageBackFailure(),
);
