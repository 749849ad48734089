/*
 * Keeps what is known of the shopper's loyalty membership, and how far loading and joining have
 * got. A request to load or join marks the work as under way, the sagas do the sending, and the
 * success or failure they dispatch settles it. A load ends in one of three ways: with a user, with
 * the knowledge that there never was one, or with a failure that leaves the question open.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { http } from '@/core/http/status';
import type { RequestFailure } from '@/core/utils/errors';
import type { LoyaltyUser } from '@/features/shopper/profile/model/accountTypes';
import type { MemberRequest, MerchantPercentageBack } from './types';

/**
 * Both `hasNeverJoined` and `hasLoyaltyUserFailed` start as false, so before the first load the
 * membership counts as unknown, not as missing.
 */
export const initialState = {
  LoyaltyUser: undefined as LoyaltyUser | undefined,
  /** True until whoever asked has noticed. */
  joinLoyaltySuccess: false,
  rejoinLoyaltySuccess: false,
  isFetchingLoyaltyUser: 'initial' as 'initial' | 'fetching' | 'done',
  /** The last load said so. */
  hasNeverJoined: false,
  hasLoyaltyUserFailed: false,
  isJoining: false,
  affiliateMerchantPercentageBack: null as MerchantPercentageBack | null,
};

export const loyaltySlice = createSlice({
  name: 'loyalty',
  initialState,
  reducers: {
    // The payload isn't kept; it is typed here for the saga, which reads the id from it.
    rewardsJoinRequest(state, _action: PayloadAction<MemberRequest>) {
      state.isJoining = true;
    },
    rewardsJoinSuccess(state) {
      state.joinLoyaltySuccess = true;
      state.isJoining = false;
    },
    rewardsJoinFailure(state) {
      state.joinLoyaltySuccess = false;
      state.isJoining = false;
    },
    // For whoever has acted on the success, which otherwise stays true until a later join fails.
    resetRewardsJoinState(state) {
      state.joinLoyaltySuccess = false;
    },
    rewardsRejoinRequest(state, _action: PayloadAction<MemberRequest>) {
      state.isJoining = true;
    },
    rewardsRejoinSuccess(state) {
      state.rejoinLoyaltySuccess = true;
      state.isJoining = false;
    },
    rewardsRejoinFailure(state) {
      state.rejoinLoyaltySuccess = false;
      state.isJoining = false;
    },
    resetRewardsRejoinState(state) {
      state.rejoinLoyaltySuccess = false;
    },
    getLoyaltyUserRequest(state, _action: PayloadAction<MemberRequest>) {
      state.isFetchingLoyaltyUser = 'fetching';
    },
    // An empty answer is a success too: the user becomes undefined and `hasNeverJoined` true.
    getLoyaltyUserSuccess(state, { payload }: PayloadAction<LoyaltyUser | undefined>) {
      state.LoyaltyUser = payload;
      state.isFetchingLoyaltyUser = 'done';
      state.hasNeverJoined = !payload;
      state.hasLoyaltyUserFailed = false;
    },
    // A 404 is the answer for someone who never joined, so it isn't counted as a failure, while a
    // 500 is. The two flags are never both true. After a 500, a user loaded earlier stays in
    // place.
    getLoyaltyUserFailure(state, { payload }: PayloadAction<RequestFailure>) {
      state.isFetchingLoyaltyUser = 'done';
      state.hasNeverJoined = payload.status === http.StatusNotFound;
      state.hasLoyaltyUserFailed = !state.hasNeverJoined;
    },
    // Changes no state; the action only carries the merchant.
    getAffiliateMerchantPercentageBackRequest(_state, _action: PayloadAction<string>) {},
    getAffiliateMerchantPercentageBackSuccess(state, { payload }: PayloadAction<MerchantPercentageBack>) {
      state.affiliateMerchantPercentageBack = payload;
    },
    getAffiliateMerchantPercentageBackFailure(state) {
      state.affiliateMerchantPercentageBack = null;
    },
  },
});

export const {
  rewardsJoinRequest,
  rewardsJoinSuccess,
  rewardsJoinFailure,
  resetRewardsJoinState,
  rewardsRejoinRequest,
  rewardsRejoinSuccess,
  rewardsRejoinFailure,
  resetRewardsRejoinState,
  getLoyaltyUserRequest,
  getLoyaltyUserSuccess,
  getLoyaltyUserFailure,
  getAffiliateMerchantPercentageBackRequest,
  getAffiliateMerchantPercentageBackSuccess,
  getAffiliateMerchantPercentageBackFailure,
} = loyaltySlice.actions;
export const loyaltyReducer = loyaltySlice.reducer;
