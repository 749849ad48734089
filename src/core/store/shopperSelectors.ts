/*
 * Reads the shopper's cohorts, id and kind of account from three slices; without a profile, the id
 * is undefined.
 */
import type { RootState } from '@/core/store/rootReducer';

export const selectCohorts = (state: RootState) => state.storeDirectorySlice.userCohorts;
export const selectShopperId = (state: RootState) => state.profileManagement.profile?.id;
export const selectIsGuestSession = (state: RootState) => state.splashSlice.isGuestUser;
export const selectIsSimpleAccount = (state: RootState) => state.splashSlice.isSimpleSignupUser;
