/*
 * Pairs the focused tab, taken from the store, with the active route's name.
 */
import { useAppSelector } from '@/core/store/hooks';
import { getActiveRouteName, getCurrentState } from '@/navigation/service';

/** Where the shopper is, as events say it. */
export function useCurrentTabAndPage(): { currentTab: string; currentPage: string } {
  const currentTab = useAppSelector((state) => state.splashSlice.currentFocusedTab);
  // The page is read while drawing, not subscribed to.
  return { currentTab: currentTab || 'Shop', currentPage: getActiveRouteName(getCurrentState()) };
}
