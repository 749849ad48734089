/*
 * Holds the shopper's community profile and the progress of loading it or changing one of its two
 * names. Loading has its own flag and error, apart from those of the updates, so neither resets
 * the other's. An update request stores the wanted name, the success reducer falls back on it when
 * the answer brings no profile, and success and failure both empty it.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { CommunityProfile } from './types';

type State = {
  userProfile: CommunityProfile | null;
  loading: boolean;
  updating: boolean;
  /** Why the last load failed, in the shopper's words. */
  error: string | null;
  updateErrors: { username?: string; displayName?: string };
  /**
   * Stays true until the next update request; loading the profile again does not reset it.
   */
  updateSuccess: boolean;
  /** The names that are on their way. */
  updateDisplayName: string;
  updateUsername: string;
};

const initialState: State = {
  userProfile: null,
  loading: false,
  updating: false,
  error: null,
  updateErrors: {},
  updateSuccess: false,
  updateDisplayName: '',
  updateUsername: '',
};

/**
 * Both updates start from this one object. Its empty updateErrors is never written to directly:
 * the failure reducers go through Immer's draft, which copies it first.
 */
const begun = { updateSuccess: false, updating: true, updateErrors: {} };
/** An answer that only says "saved" leaves the rest of the profile as it was. */
const saved = (
  { userProfile }: State,
  answer: CommunityProfile | undefined,
  change: Partial<CommunityProfile>,
) => ({
  userProfile: answer ?? (userProfile && { ...userProfile, ...change }),
  updating: false,
  updateSuccess: true,
});

const slice = createSlice({
  name: 'socialization',
  initialState,
  reducers: {
    fetchSocialProfileRequest(state) {
      // userProfile is left alone, so an earlier profile stays available during a reload and after
      // a failed one.
      state.loading = true;
      state.error = null;
    },
    fetchSocialProfileSuccess(state, { payload }: PayloadAction<CommunityProfile>) {
      state.userProfile = payload;
      state.loading = false;
    },
    fetchSocialProfileFailure(state, { payload }: PayloadAction<string>) {
      state.loading = false;
      state.error = payload;
    },

    updateSocialUsernameRequest(state, { payload }: PayloadAction<{ username: string }>) {
      // Immer takes a returned object only if the draft was not changed as well, so don't also
      // assign to state here.
      return { ...state, ...begun, updateUsername: payload.username };
    },
    updateSocialUsernameSuccess(state, { payload }: PayloadAction<CommunityProfile | undefined>) {
      // Without a payload, a profile named 'old' and a pending 'new' give username 'new' with the
      // other fields kept. If no profile was loaded, it stays null.
      const change = { username: state.updateUsername };
      return { ...state, ...saved(state, payload, change), updateUsername: '' };
    },
    updateSocialUsernameFailure(state, { payload }: PayloadAction<string>) {
      state.updating = false;
      state.updateErrors.username = payload;
      state.updateUsername = '';
    },

    updateSocialDisplayNameRequest(state, { payload }: PayloadAction<{ displayName: string }>) {
      return { ...state, ...begun, updateDisplayName: payload.displayName };
    },
    updateSocialDisplayNameSuccess(state, { payload }: PayloadAction<CommunityProfile | undefined>) {
      const change = { display_name: state.updateDisplayName };
      return { ...state, ...saved(state, payload, change), updateDisplayName: '' };
    },
    updateSocialDisplayNameFailure(state, { payload }: PayloadAction<string>) {
      state.updating = false;
      state.updateErrors.displayName = payload;
      state.updateDisplayName = '';
    },
  },
});

export const socializationActions = slice.actions;
export const { fetchSocialProfileRequest, updateSocialUsernameRequest, updateSocialDisplayNameRequest } =
  slice.actions;
export const socializationReducer = slice.reducer;
