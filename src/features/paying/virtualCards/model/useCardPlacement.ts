import type { ManageCardFlow } from '@/features/paying/cardTab/model/manageCardHelpers';
import { useCurrentTabAndPage } from '@/navigation/routes/useCurrentTabAndPage';

/** The first arguments of the card screen's events about single-use cards: tab, flow and page. */
export function useCardPlacement(flow: ManageCardFlow = 'od_single_use_vc') {
  const { currentTab, currentPage } = useCurrentTabAndPage();
  return [currentTab, flow, currentPage] as const;
}
