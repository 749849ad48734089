/*
 * Builds the loggers for on-demand card flows: banners, modals, single-use and multi-use cards,
 * store search, order totals and the web view sheets. Most are made by local factories that fix
 * the payload shape, leaving the caller to pass the tab, flow, screen and item by position. Some
 * give the analytics option a builder of its own, so one call can describe the same arguments in
 * two shapes. A few wrap several events in inTurn, adding an attribution or engagement event to
 * the main one.
 */
import { BRAZE_CUSTOM_EVENTS } from '../../events/brazeEvents';
import { type Id, type Text, attributionEvent, engagementEvent, event, inTurn } from '../event';
import { Events, ON_DEMAND_EVENTS, VC_ONDEMAND_EVENTS } from '../events';
import { onDemandWebViewGroup } from './onDemandWebView';
import { type Placement, enterOrderTotalScreen, pagePlacement, placement } from './shared';

/**
 * Most optional arguments share the Text type, so swapping two of them compiles and simply records
 * values under the wrong keys. Check the order of the chosen factory before adding a call.
 */
export const onDemandFamily = () => {
  const O = ON_DEMAND_EVENTS;
  // The caller's arguments go straight to the shared placement builder, in the order tab, flow,
  // screen, item.
  const placed = (name: string) => event(name, placement);
  // Like placed, but with the shared pagePlacement builder, whose third argument is a page. Moving
  // a logger between the two factories changes its payload builder, not its argument order.
  const onPage = (name: string) => event(name, pagePlacement);
  // Same builder as placed, plus tag: false. CopyCardDataPress passes that option too but cannot
  // use this factory, because its callers give tab, screen, item, flow, which it reorders before
  // calling placement.
  const manageCard = (name: string) => event(name, placement, { tag: false });
  // The main payload leaves out the item, while the analytics builder receives all four arguments.
  // The unused _item parameter keeps the fourth position in the signature. SearchSucStoreClosed is
  // built with placed instead, so its main payload comes from placement.
  const search = (name: string) =>
    event(name, (tab?: Text, flow?: Text, screen?: Text, _item?: Text) => ({ tab, flow, screen }), {
      analytics: placement,
    });
  // Takes no flow, so the screen is the second argument here and not the third as in the factories
  // above.
  const spendingPower = (name: string) =>
    event(name, (tab?: Text, screen?: Text, item?: Text) => ({ tab, current_page: screen, item }), {
      // Differs from the main payload in one key. For ('shop', 'Store', 'banner') the main payload
      // has current_page: 'Store' and this one has screen: 'Store'; tab and item match.
      analytics: (tab, screen, item) => ({ tab, screen, item }),
    });
  // Built once, then its three members are exposed below under longer names. The HowTo logger for
  // the same screen is not part of it and is made with placed.
  const orderTotal = enterOrderTotalScreen();

  // Loggers with extra fields spread the shared placement first and add their own keys after it,
  // so the extra arguments follow the usual four. FaqQuestionPressed stores the question id under
  // category, whereas ContinuePayMethodModalPressed takes a category of its own as the sixth
  // argument, after term.
  return {
    JoinSubscriptionBannerShow: inTurn<Placement>(
      onPage(O.JOIN_SUBSCRIPT_BANNER_SHOW),
      attributionEvent(Events.SUBSCRIPTION_MODAL_VIEWED),
    ),
    JoinSubscriptionBannerPress: onPage(O.JOIN_SUBSCRIPT_BANNER_PRESS),
    ShopDirectIntModalShow: onPage(O.SHOP_DIRECT_INT_MODAL_SHOW),
    ShopDirectIntModalClose: onPage(O.SHOP_DIRECT_INT_MODAL_CLOSE),
    ShopDirectIntModalInStorePress: onPage(O.SHOP_DIRECT_INT_MODAL_INSTORE_PRESS),
    ShopDirectIntModalOnlinePress: onPage(O.SHOP_DIRECT_INT_MODAL_ONLINE_PRESS),
    ManageCardModalShow: manageCard(O.MANAGE_CARD_MODAL_SHOW),
    ManageCardModalClose: manageCard(O.MANAGE_CARD_MODAL_CLOSE),
    CopyCardDataPress: event(
      O.COPY_CARD_DATA_PRESS,
      (tab?: Text, screen?: Text, item?: Text, flow?: Text) => placement(tab, flow, screen, item),
      { tag: false },
    ),
    AddToWalletPress: manageCard(O.ADD_TO_WALLET_PRESS),
    CancelCardPress: manageCard(O.CANCEL_CARD_PRESS),
    CancelCardConfirmModalShow: manageCard(O.CANCEL_CARD_CONFIRM_MODAL_SHOW),
    CancelCardConfirmModalClose: manageCard(O.CANCEL_CARD_CONFIRM_MODAL_CLOSE),
    CancelConfirmCardPress: manageCard(O.CANCEL_CARD_CONFIRM_PRESS),
    KeepCardActivePress: manageCard(O.KEEP_CARD_ACTIVE_PRESS),
    ShowSingleUseCardDetailsButtonClicked: placed(O.SHOW_CARD_DETAILS_BTN_CLICKED),
    ShowSingleUseCardDetailsButtonSeen: placed(O.SHOW_CARD_DETAILS_BTN_SEEN),
    SingleUseCardDetailsSheetShown: placed(O.SU_CARD_DETAILS_SHEET_SHOWN),
    SingleUseCardDetailsSheetClosed: placed(O.SU_CARD_DETAILS_SHEET_CLOSED),
    ContinueWithoutPremiumPressed: placed(O.CONTINUE_WITHOUT_PREMIUM_PRESSED),
    ContinueWithoutLumivoPressed: placed(O.CONTINUE_WITHOUT_LUMIVO_PRESSED),
    SpCancelSucPress: placed(O.SP_CANCEL_SUC_PRESS),
    SpSingleUseCardPress: placed(O.SP_SUC_PRESS),
    SearchSucStoreShown: search(O.SEARCH_SINGLE_USE_CARD_STORE_SHOWN),
    SearchSucStoreClosed: placed(O.SEARCH_SINGLE_USE_CARD_STORE_CLOSED),
    SucStoreSearchStarted: search(O.SINGLE_USE_CARD_STORE_SEARCH_STARTED),
    SucStoreSearchFinished: search(O.SINGLE_USE_CARD_STORE_SEARCH_FINISHED),
    SucStorePress: event(
      O.SINGLE_USE_CARD_STORE_PRESS,
      (
        tab?: Text,
        flow?: Text,
        screen?: Text,
        item?: Text,
        storeType?: Text,
        searchTerm?: Text,
        location?: Text,
      ) => ({
        ...placement(tab, flow, screen, item),
        store_type: storeType,
        search_term: searchTerm,
        location,
      }),
    ),
    SucStoreFilterPress: event(
      O.SINGLE_USE_CARD_STORE_FILTER_PRESS,
      (tab?: Text, flow?: Text, screen?: Text, item?: Text, term?: Text) => ({
        tab,
        flow,
        screen,
        item,
        term,
      }),
    ),
    DirectIntegrationModalShow: onPage(O.DIRECT_INTEGRATION_MODAL_SHOW),
    DirectIntegrationModalClose: onPage(O.DIRECT_INTEGRATION_MODAL_CLOSE),
    MultiUseCardPress: onPage(O.MULTI_USE_CARD_PRESS),
    SingleUseCardPress: onPage(O.SINGLE_USE_CARD_PRESS),
    CreateSingleUseCardPress: onPage(O.CREATE_SINGLE_USE_CARD_PRESS),
    FaqModalShow: onPage(O.FAQ_MODAL_SHOW),
    FaqQuestionPressed: event(
      O.FAQ_QUESTION_PRESSED,
      (tab?: Text, flow?: Text, page?: Text, item?: Text, questionId?: Id) => ({
        ...pagePlacement(tab, flow, page, item),
        category: questionId,
      }),
    ),
    OnboadingJoinPremiumButtonPressed: onPage(O.ONBOARDING_JOIN_PREMIUM_BUTTON_PRESSED),
    OnboadingJoinLumivoButtonPressed: onPage(O.ONBOARDING_JOIN_LUMIVO_BUTTON_PRESSED),
    ChoosePayMethodModalShow: onPage(O.CH_PAY_METHOD_MODAL_SHOW),
    ChoosePayMethodModalClosed: onPage(O.CH_PAY_METHOD_MODAL_CLOSED),
    ContinuePayMethodModalPressed: event(
      O.CONTINUE_PAY_METHOD_MODAL_PRESSED,
      (tab?: Text, flow?: Text, page?: Text, item?: Text, term?: Text, category?: Text) => ({
        ...pagePlacement(tab, flow, page, item),
        term,
        category,
      }),
    ),
    EnterOrderTotalScreenHowTo: placed(O.ENTER_ORDER_TOTAL_SCREEN_HOW_TO),
    EnterOrderTotalScreenContinue: orderTotal.Continue,
    EnterOrderTotalScreenAmount: orderTotal.Amount,
    EnterOrderTotalScreenClosed: orderTotal.Closed,
    MerchantIncreaseSpendingPowerModalSeen: spendingPower(O.MERCHANT_INCREASE_SP_MODAL_SEEN),
    MerchantIncreaseSpendingPowerModalClose: spendingPower(O.MERCHANT_INCREASE_SP_MODAL_CLOSE),
    MerchantIncreaseSpendingPowerModalSUCardPressed: spendingPower(
      O.MERCHANT_INCREASE_SP_MODAL_SU_CARD_PRESS,
    ),
    MerchantIncreaseSpendingPowerModalMakePaymentPressed: spendingPower(
      O.MERCHANT_INCREASE_SP_MODAL_MAKE_PAYMENT_PRESS,
    ),
    SingleUseCardCheckoutSuccessful: inTurn(
      event(VC_ONDEMAND_EVENTS.SINGLE_USE_CARD_CHECKOUT_SUCCESSFUL),
      engagementEvent(BRAZE_CUSTOM_EVENTS.PURCHASE_REQUEST_CREATED),
    ),
    CreateSingleUseCardBannerPressed: placed(O.CREATE_SINGLE_USE_CARD_BANNER_PRESSED),
    VirtualCardFaqScreenOpened: event(O.VIRTUAL_CARD_FAQ_SCREEN_OPENED),
    WebView: onDemandWebViewGroup(),
  };
};
