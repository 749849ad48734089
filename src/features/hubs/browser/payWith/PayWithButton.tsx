/*
 * Draws the button that starts paying, and leaves the decision about what happens next to press
 * from the pay context. The open sheet affects the title and what is logged, and a press that is
 * still waiting shows as loading.
 */
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { PageButton } from '@/components/page/PageButton';
import { useCurrentTabAndPage } from '@/navigation/routes/useCurrentTabAndPage';
import { useVisit } from '../visitContext';
import { usePayWith } from './payWithContext';
import { useShoppingFlow } from './useShoppingFlow';

export function PayWithButton() {
  const { merchant } = useVisit();
  const { currentTab, currentPage } = useCurrentTabAndPage();
  const flow = useShoppingFlow();
  const { press, isPressDue, sheet } = usePayWith();
  const { GiftCardsBottomSheet, SingleUseCardsBottomSheet } = GAEventCatalog.OnDemand.WebView;

  const log = (event: typeof GiftCardsBottomSheet.StartNewOrderPress, item: string) =>
    event(currentTab, flow, currentPage, item, merchant?.id ?? 0);
  // The event for the open sheet is logged before press, which may change the sheet. With no sheet
  // open, or the lasting card's, nothing is logged here.
  const pay = () => {
    if (sheet === 'giftCards') log(GiftCardsBottomSheet.StartNewOrderPress, 'gift_cards_bottomsheet');
    if (sheet === 'singleUseCards')
      log(SingleUseCardsBottomSheet.CreateNewCardPress, 'single_use_cards_bottomsheet');
    press();
  };
  return (
    <PageButton
      testID="pay-with-button"
      containerStyle={{ flex: 1 }}
      title={i18n.t(sheet === 'singleUseCards' ? 'webView.newCard' : 'webView.payWithVorpla')}
      isLoading={isPressDue}
      onPress={pay}
    />
  );
}
