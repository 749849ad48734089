import type { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { useCurrentTabAndPage } from '@/navigation/routes/useCurrentTabAndPage';
import { useVisit } from '../../visitContext';
import { useShoppingFlow } from '../useShoppingFlow';

type CardEvent = typeof GAEventCatalog.OnDemand.WebView.GiftCardsBottomSheet.UseNowPress;

/** Logs what is done in the sheets of cards, with the place and the store. */
export function useCardEvents() {
  const { currentTab, currentPage } = useCurrentTabAndPage();
  const flow = useShoppingFlow();
  const { merchant } = useVisit();
  return (event: CardEvent, item: string) => event(currentTab, flow, currentPage, item, merchant?.id ?? 0);
}
