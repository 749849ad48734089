import { useCallback } from 'react';
import { useFocusEffect } from '@react-navigation/native';
import { useIsSocializationFeaturesEnabled } from '@/core/flags/featureFlags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { fetchSocialProfileRequest } from '../model/community/socializationSlice';
import type { CommunityProfile } from '../model/community/types';

/** How the shopper appears to others, loaded at each visit. Null while that isn't known for sure. */
export function useCommunityProfile(): CommunityProfile | null {
  const dispatch = useAppDispatch();
  const isEnabled = useIsSocializationFeaturesEnabled();
  useFocusEffect(
    useCallback(() => {
      if (isEnabled) dispatch(fetchSocialProfileRequest());
    }, [dispatch, isEnabled]),
  );
  return useAppSelector(({ socializationSlice: { userProfile, error } }) =>
    isEnabled && !error ? userProfile : null,
  );
}
