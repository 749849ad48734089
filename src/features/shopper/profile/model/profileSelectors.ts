import type { RootState } from '@/core/store/rootReducer';

export const selectProfile = (state: RootState) => state.profileManagement.profile;
/** For the avatar. */
export const selectNameInitial = (state: RootState) => selectProfile(state)?.first_name?.[0];
export const selectHomeAddress = (state: RootState) => state.profileManagement.homeAddress;
export const selectIsVerifyingEmail = (state: RootState) => state.profileManagement.isVerifyingEmail;
export const selectIsFetchingProfile = (state: RootState) => state.profileManagement.isFetchingProfile;
export const selectIsClosingAccount = (state: RootState) => state.profileManagement.isClosingAccount;
export const selectIsBof = (state: RootState): boolean => !!selectProfile(state)?.is_bof;
