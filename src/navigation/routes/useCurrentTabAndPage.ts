import { useAppSelector } from '@/core/store/hooks';
import { selectFocusedTab } from '@/features/shopper/splash/model/splashSelectors';
import { getActiveRouteName, getCurrentState } from '@/navigation/routes/service';

export const currentTabAndPage = (
  focusedTab?: string | null,
): { currentTab: string; currentPage: string } => ({
  currentTab: focusedTab || 'Shop',
  currentPage: getActiveRouteName(getCurrentState()),
});

/** Where the shopper is, as events say it. */
export function useCurrentTabAndPage() {
  return currentTabAndPage(useAppSelector(selectFocusedTab));
}
