import { selectIsSingleUseMode } from '@/core/flags/featureFlags';
import { useAppSelector } from '@/core/store/hooks';

/** Each amount that this shopper asks for gets a card of its own. */
export const useSingleUseMode = (): boolean => useAppSelector(selectIsSingleUseMode);
