/*
 * Tells whether the profile's country code is 'CA'; without a profile, false.
 */
import { useAppSelector } from '@/core/store/hooks';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';

export const useIsCanadaShopper = () =>
  useAppSelector((state) => selectProfile(state)?.country_code === 'CA');
