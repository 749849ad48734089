import type { RootState } from '@/core/store/rootReducer';
import { selectIsGuestSession } from '@/core/store/shopperSelectors';
import { selectInitialDataStatus } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';

export const selectProfile = (state: RootState) => state.profileManagement.profile;
/** For the avatar. */
export const selectNameInitial = (state: RootState) => selectProfile(state)?.first_name?.[0];
export const selectHomeAddress = (state: RootState) => state.profileManagement.homeAddress;
export const selectIsVerifyingEmail = (state: RootState) => state.profileManagement.isVerifyingEmail;
/**
 * True when the profile's request has failed, or when the first load has ended without a profile: until then
 * that load may still bring it. Never true for guests, who have none.
 */
export const selectIsProfileMissing = (state: RootState): boolean => {
  const { profile, isFetchingProfile, hasProfileFailed } = state.profileManagement;
  const hasStarted = ['done', 'error'].includes(selectInitialDataStatus(state));
  return !selectIsGuestSession(state) && !profile && !isFetchingProfile && (hasProfileFailed || hasStarted);
};
export const selectIsClosingAccount = (state: RootState) => state.profileManagement.isClosingAccount;
export const selectIsBof = (state: RootState): boolean => !!selectProfile(state)?.is_bof;

export const selectIsDelinquent = (state: RootState) => !!state.profileManagement.profile?.is_delinquent;
export const selectIsInCollections = (state: RootState) => !!state.profileManagement.profile?.has_collections;
export const selectHomeAddressStatus = (state: RootState) => state.profileManagement.isFetchingHomeAddress;
export const selectIntroGuideStep = (state: RootState) => state.profileManagementSlice.introGuideStep;
export const selectHasIpLookupFailed = (state: RootState) =>
  state.profileManagementSlice.ipDetailsRequestStatus === 'error';
