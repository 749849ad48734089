/*
 * Draws the page that fits the view an in-store gift card purchase has reached, from an outage
 * notice through the amount and the checkout to the bought card. The view and the amount come from
 * the purchase prop, while the bought card is read from the store. Nothing here sets the next view
 * directly: steps back are dispatched, and the reducer's stack of views decides what is shown
 * then. When that stack runs out the view is empty, and a screen in front asks for the amount
 * again. Leaving the finished purchase goes to the shops instead of back through the views.
 */
import type { ReactNode, ComponentProps } from 'react';
import { useNavigation, useIsFocused } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { useWhenTrue } from '@/components/hooks/useOnMount';
import { closeAction } from '@/components/modals/headerActions';
import { selectGiftCardStores } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import type { GiftCardMerchant } from '@/features/stores/storeDirectory/model/storeHelpers';
import { ReviewPurchaseGiftCardWebView } from '../checkout/ReviewPurchaseGiftCardWebView';
import { usePurchase } from '../checkout/usePurchase';
import { SelectedMerchantPurchasedGiftCard } from '../display/SelectedMerchantPurchasedGiftCard';
import { SendAsGiftButton } from '../display/SendAsGiftButton';
import { restorePreviousPurchaseView } from '../model/giftCardActions';
import { selectSelectedGiftCard } from '../model/giftCardSelectors';
import {
  HowToUseGiftCardFullScreen,
  ProviderGiftCardOutagesStatusFullScreen,
  TermsAndConditionFullScreen,
} from '../notices/noticePages';
import { NoSuchGiftCard } from '../wallet/emptyStates';

export const IN_STORE = 'in-store-webview';

type Props = {
  merchant: GiftCardMerchant;
  purchase: ReturnType<typeof usePurchase>;
  currentPage: string;
  /** Closing the card leads to the gift-card shop, if that has stores. */
  navigateToWalletGC?: boolean;
  /** What the event of "send as a gift" says. */
  sendEvent: ComponentProps<typeof SendAsGiftButton>['about'];
  /** The bought card's button; without it, it closes. */
  onCompleteOrderPress?: () => void;
  /** The view of the amount. */
  children: ReactNode;
};

/** The pages of a purchase for a store's till, which both designs share but for the amount. */
export function InStoreViews({
  merchant,
  purchase,
  currentPage,
  navigateToWalletGC,
  sendEvent,
  onCompleteOrderPress,
  children,
}: Props) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const card = useAppSelector(selectSelectedGiftCard);
  const hasStores = useAppSelector((state) => selectGiftCardStores(state).length > 0);
  const { view, amount } = purchase;
  // The store's page may be opened over this screen, and its purchase moves through the same views.
  const isInFront = useIsFocused();
  // Both views have no page of their own below, so the purchase has to be moved on to the amount.
  // A screen that lies under another must not do this, or it would change the view that the one in
  // front is showing.
  useWhenTrue(isInFront && (view === '' || view === 'select_giftCard_or_virtualCard'), purchase.askForAmount);

  // Pops one view off the reducer's stack, so the terms return to whichever page opened them. The
  // amount stays as it was.
  const stepBack = () => void dispatch(restorePreviousPurchaseView());
  const backToStores = () => {
    // Both conditions are needed: with the flag set but no gift card stores loaded, the shopper
    // goes to the store directory rather than to an empty shop.
    if (navigateToWalletGC && hasStores)
      navigation.navigate('WalletGiftCardStack', { screen: 'WalletGiftCard', params: { key: 'shop' } });
    else navigation.navigate('Shop', { screen: 'StoreDirectory', params: { scrollUp: false } });
  };

  switch (view) {
    case 'giftcard_provider_status_outages':
      return (
        <ProviderGiftCardOutagesStatusFullScreen
          title={merchant.name}
          onGoBack={navigation.goBack}
          onContinueShopping={purchase.acceptOutage}
        />
      );
    case 'review_purchase_giftCard':
      // Without this, a screen that lies underneath would mount a second checkout page for the
      // same view.
      if (!isInFront) return null;
      return (
        <ReviewPurchaseGiftCardWebView
          currentView={view}
          checkoutMethodTypeEvent={IN_STORE}
          storeId={merchant.id}
          onClose={stepBack}
          onDone={backToStores}
        />
      );
    case 'terms_and_conditions_giftCard':
      return <TermsAndConditionFullScreen terms={amount.terms} onGoBack={stepBack} />;
    case 'how_to_use_giftCard':
      return (
        <HowToUseGiftCardFullScreen
          merchant={merchant}
          terms={amount.terms}
          checkoutMethod={IN_STORE}
          currentPage={currentPage}
          onGoBack={stepBack}
        />
      );
    // Close and done both leave for the stores, as the reducer cuts the stack down to this view
    // once the card is bought, and a step back would empty it. If no card is selected, the page
    // says so and still keeps its header and button, so there is a way out.
    case 'confirm_purchase_giftCard':
      return (
        <Page
          key={view}
          header={{ title: merchant.name, actionRight: closeAction(backToStores) }}
          empty={!card && <NoSuchGiftCard />}
          foot={
            <>
              {card && (
                <SendAsGiftButton
                  giftCard={card}
                  merchant={merchant}
                  checkoutMethod={IN_STORE}
                  about={sendEvent}
                />
              )}
              <PageButton
                title={i18n.t('checkoutGC.confirmPurchaseGC.done')}
                onPress={onCompleteOrderPress ?? backToStores}
              />
            </>
          }
        >
          {card && (
            <SelectedMerchantPurchasedGiftCard
              giftCard={card}
              checkoutMethod={IN_STORE}
              currentPage={currentPage}
            />
          )}
        </Page>
      );
    // The amount's view is mounted in this case alone. State held inside it is lost when the
    // shopper looks at the terms, so whatever must last belongs to the purchase or to the parent.
    case 'new_purchase_giftCard':
      return children;
    // Covers the views that are about to be replaced by the amount, so the screen is blank for
    // that moment.
    default:
      return null;
  }
}
