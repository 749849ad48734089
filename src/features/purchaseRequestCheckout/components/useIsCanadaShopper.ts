/*
 * Compares the profile's country code with CA; without a profile the answer is false.
 */
import { useAppSelector } from '@/core/store/hooks';
import { selectProfile } from '@/features/menu/profile/profileSelectors';

export const useIsCanadaShopper = () =>
  useAppSelector((state) => selectProfile(state)?.country_code === 'CA');
