/*
 * Draws the steps of buying a gift card, picking one by the `view` that `usePurchase` returns.
 * Steps forward go through that hook, while `goBack` either asks the store for the previous view
 * or leaves the flow. The decision rests on the shared `purchaseViewStack`, whose last entry is
 * the view on screen. Checkout gets a full-screen modal of its own, and the other views share one
 * sheet. The list of the shopper's cards is the `default` view, so it also covers loading and a
 * failed load.
 */
import { useIsFocused } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { ModalHost } from '@/components/modals/ModalHost';
import { RetryNote } from '@/components/messages/RetryNote';
import { PageButton } from '@/components/page/PageButton';
import { SheetFrame } from '@/components/page/Sheet';
import { Skeleton } from '@/components/page/Skeleton';
import { useWhenTrue } from '@/components/hooks/useOnMount';
import type { GiftCardMerchant } from '@/features/stores/storeDirectory/model/storeHelpers';
import { useCurrentTabAndPage } from '@/navigation/routes/useCurrentTabAndPage';
import { ReviewPurchaseGiftCardWebView } from '../checkout/ReviewPurchaseGiftCardWebView';
import { usePurchase } from '../checkout/usePurchase';
import { SelectedMerchantPurchasedGiftCard } from '../display/SelectedMerchantPurchasedGiftCard';
import { SendAsGiftButton } from '../display/SendAsGiftButton';
import { getMerchantAvailableGiftCardsRequest, restorePreviousPurchaseView } from '../model/giftCardActions';
import {
  selectAvailableGiftCardsForMerchant,
  selectMerchantCardsStatus,
  selectSelectedGiftCard,
} from '../model/giftCardSelectors';
import { useDesignVersion } from '../common/purchaseHooks';
import {
  HowToUseGiftCardBottomSheet,
  ProviderGiftCardOutagesStatusBottomSheet,
  TermsAndConditionBottomSheet,
} from '../notices/noticeSheets';
import { NoSuchGiftCard } from '../wallet/emptyStates';
import { isLastStepBack } from './backStepHelpers';
import { ChooseShoppingMethodView, type ShoppingMethod } from './ChooseShoppingMethodView';
import { EnterGiftCardAmountBottomSheet } from './EnterGiftCardAmountBottomSheet';
import { ListMerchantPurchasedGiftCards } from './ListMerchantPurchasedGiftCards';

type Props = {
  merchant: GiftCardMerchant;
  /** Shows the store's spending power, which the host has loaded, beside the amount. */
  merchantSpendingPowerEnabled?: boolean;
  /** The host removes the flow in these four. */
  onClose: () => void;
  /**
   * Called from two places: the checkout page when it is done, and the button below a bought card.
   */
  onDonePress: () => void;
  /**
   * Called for a choice other than `'gift-card'` in the first view.
   */
  onContinueVorplaVirtualCard: () => void;
  onSeeOptionsPress: () => void;
};

/**
 * One value for the purchase hook, the checkout page and the analytics, so that they name the same
 * way of buying.
 */
const checkoutMethod = 'online-webview';

/**
 * Buying a gift card over its store's page, shown while it is mounted. Before that, the host sets the first
 * view in the state: `select_giftCard_or_virtualCard`, or `confirm_purchase_giftCard` with a card's id. After
 * `resetPurchaseView()` alone, the flow begins with the shopper's cards, or without any with the amount.
 */
export function OnlinePurchaseGiftCardFlow({ merchant, onClose, onDonePress, ...host }: Props) {
  const dispatch = useAppDispatch();
  const { currentTab, currentPage } = useCurrentTabAndPage();
  const version = useDesignVersion();
  const purchase = usePurchase(merchant, { checkoutMethod, currentPage, version });
  const { view, amount, show } = purchase;
  // The whole stack is needed, not just the current view: `stack.at(-2)` is what a step back would
  // show.
  const stack = useAppSelector(({ giftCard }) => giftCard.purchaseViewStack);
  const cards = useAppSelector(selectAvailableGiftCardsForMerchant);
  const selected = useAppSelector(selectSelectedGiftCard);
  // The start below and the list wait for `done` before they use `cards`, because an empty list
  // before that doesn't mean that the shopper has none.
  const cardsStatus = useAppSelector((state) => selectMerchantCardsStatus(state, merchant.merchant_uuid));
  // A screen that it opens would lie below the sheet.
  const isInFront = useIsFocused();

  // It begins with the cards that the shopper has, so that a step back finds them; without any, with the amount.
  useWhenTrue(view === '' && cardsStatus === 'done', () =>
    cards.length > 0 ? show('') : purchase.askForAmount(),
  );

  const goBack = () => {
    // With `['new_purchase_giftCard', 'giftcard_provider_status_outages',
    // 'new_purchase_giftCard']` this closes the flow, since behind the notice lies only the amount
    // again. With `['', 'new_purchase_giftCard']` the length is 2, so the shopper returns to the
    // cards instead.
    if (isLastStepBack(stack, cards.length > 0)) return onClose();
    purchase.forgetOutage();
    dispatch(restorePreviousPurchaseView());
  };
  // The choice is reported before it is acted on, because for a virtual card the host then removes
  // the flow.
  const choose = (method: ShoppingMethod) => {
    const isGiftCard = method === 'gift-card';
    GAEventCatalog.OnDemand.ContinuePayMethodModalPressed(
      currentTab,
      'od_shopping',
      currentPage,
      'choose_pay_method_modal',
      'pay_method_selected',
      isGiftCard ? 'gift_card' : 'virtual_card',
    );
    if (isGiftCard) purchase.askForAmount();
    else host.onContinueVorplaVirtualCard();
  };

  // Decided before `renderScreen`, so that checkout replaces the sheet's modal. The two modals
  // have different keys, which makes React mount a new one instead of changing the old one in
  // place. The page's `onClose` goes one view back without `goBack`, so it neither leaves the flow
  // nor calls `forgetOutage`.
  if (view === 'review_purchase_giftCard') {
    return (
      // No `onClose`: only the page knows whether a payment is running.
      <ModalHost
        key="checkout"
        isVisible={isInFront}
        position="fullScreen"
        accessibilityLabel={i18n.t('giftCards.checkout')}
      >
        <ReviewPurchaseGiftCardWebView
          currentView={view}
          checkoutMethodTypeEvent={checkoutMethod}
          storeId={merchant.id}
          onClose={() => dispatch(restorePreviousPurchaseView())}
          onDone={onDonePress}
        />
      </ModalHost>
    );
  }

  // Called as a plain function, not used as a component: a component defined here would be a new
  // type at each render, and the sheets inside would lose their state.
  function renderScreen() {
    // Shared by the how-to and terms views, both of which can step back to the view that opened
    // them.
    const aside = { terms: amount.terms, onClose, onGoBack: goBack };
    switch (view) {
      case 'select_giftCard_or_virtualCard':
        return (
          <ChooseShoppingMethodView
            store={merchant}
            isGiftcardMerchant
            onContinuePress={choose}
            onClose={onClose}
          />
        );
      // There is no step back here: the shopper either closes the flow or goes on through
      // `acceptOutage`.
      case 'giftcard_provider_status_outages':
        return (
          <ProviderGiftCardOutagesStatusBottomSheet
            title={merchant.name}
            onClose={onClose}
            onShowShoppingOption={purchase.acceptOutage}
          />
        );
      // `amount` comes from `usePurchase` and not from this sheet, so it doesn't depend on the
      // sheet staying mounted while the how-to or terms view takes its place.
      case 'new_purchase_giftCard':
        return (
          <EnterGiftCardAmountBottomSheet
            merchant={merchant}
            amount={amount}
            merchantSpendingPowerEnabled={host.merchantSpendingPowerEnabled}
            onLearnMorePress={purchase.showHowToUse}
            onSeeOptionsPress={host.onSeeOptionsPress}
            onTermsAndConditionsClick={purchase.showTerms}
            onContinuePress={purchase.buy}
            onGoBack={goBack}
            onClose={onClose}
          />
        );
      case 'how_to_use_giftCard':
        return <HowToUseGiftCardBottomSheet {...aside} {...{ merchant, checkoutMethod, currentPage }} />;
      case 'terms_and_conditions_giftCard':
        return <TermsAndConditionBottomSheet {...aside} />;
      case 'confirm_purchase_giftCard':
        // The back arrow appears only when the card was opened from the list, as in `['',
        // 'confirm_purchase_giftCard']`. After checkout the view before is
        // `review_purchase_giftCard`, and a card set by the host may have none before it; neither
        // gets an arrow. If the selected card isn't found, the gift button is left out but the
        // done button stays.
        return (
          <SheetFrame
            title={merchant.name}
            onClose={onClose}
            onBack={stack.at(-2) === '' ? goBack : undefined}
            foot={
              <>
                {selected && (
                  <SendAsGiftButton
                    giftCard={selected}
                    merchant={merchant}
                    checkoutMethod={checkoutMethod}
                    about={{ current_page: currentPage, version, checkoutMethod }}
                  />
                )}
                <PageButton title={i18n.t('checkoutGC.confirmPurchaseGC.done')} onPress={onDonePress} />
              </>
            }
          >
            {selected ? (
              <SelectedMerchantPurchasedGiftCard
                giftCard={selected}
                checkoutMethod={checkoutMethod}
                currentPage={currentPage}
              />
            ) : (
              <NoSuchGiftCard />
            )}
          </SheetFrame>
        );
      default:
        // Three states share this view: the list when loaded, placeholder rows while loading, and
        // a retry note on an error. After an error the shopper can still buy a new card, as that
        // doesn't need the list.
        return cardsStatus === 'done' ? (
          <ListMerchantPurchasedGiftCards
            giftCards={cards}
            currentPage={currentPage}
            onGiftCardTilePress={({ uuid }) => show('confirm_purchase_giftCard', uuid)}
            onBuyPress={purchase.askForAmount}
            onClose={onClose}
          />
        ) : (
          <SheetFrame
            title={merchant.name}
            onClose={onClose}
            foot={
              cardsStatus === 'error' && (
                <PageButton
                  title={i18n.t('checkoutGC.listPurchaseGC.buyNew')}
                  onPress={purchase.askForAmount}
                />
              )
            }
          >
            {cardsStatus === 'error' ? (
              <RetryNote
                text={i18n.t('walletGC.notLoaded')}
                onRetry={() => dispatch(getMerchantAvailableGiftCardsRequest(merchant.merchant_uuid))}
              />
            ) : (
              <Skeleton rows={2} />
            )}
          </SheetFrame>
        );
    }
  }

  // One modal with a fixed key serves all views but checkout, so moving between them changes its
  // content and doesn't close and reopen it.
  return (
    <ModalHost
      key="sheet"
      isVisible={isInFront}
      onClose={onClose}
      avoidKeyboard
      accessibilityLabel={i18n.t('giftCards.buy')}
    >
      {renderScreen()}
    </ModalHost>
  );
}
