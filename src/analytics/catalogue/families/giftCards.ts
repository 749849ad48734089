/*
 * Builds the events for browsing, buying, using and sharing gift cards. Screens describe an
 * occurrence in their own words, and fieldsOf turns a list of those words into a mapper that picks
 * just them and renames them through one table. Events whose fields need nesting, conversion or a
 * different name write their mapper by hand. Some entries add a separate analytics mapping, and
 * the web view checkout entries are limited to product.
 */
import { EVENT_STATUS, type EventStatus, MOBILE_APP_NAME } from '../../events/constants';
import { toText } from '../../events/fields';
import { type Id, type Text, bare, event } from '../event';
import { GIFT_CARD_EVENTS } from '../giftCardEventNames';

/**
 * The vocabulary shared by the gift card screens. The name table must cover each member, so adding
 * one here without a collector name there fails to compile.
 */
interface GiftCardOccurrence {
  storeID?: Id;
  merchantName?: Text;
  /**
   * Travels as cpm_tag, a name that gives no hint of the version it holds.
   */
  version?: 'v1' | 'v2';
  current_page?: Text;
  /**
   * Travels as stage. The web view checkout events also use it as the step label of their metric.
   */
  checkoutMethod?: Text;
  buyingFor?: Text;
  currentView?: Text;
  checkoutAmount?: Id;
  location?: Text;
  categoryName?: Text;
  term?: Text;
  search?: Text;
  /**
   * Sent under page_uuid although it is one of three fixed words, so do not expect an identifier
   * in that field.
   */
  giftCardType?: 'gifted' | 'available' | 'used';
  giftCardId?: Text;
}

/** How the collectors call what screens say. */
const FIELD_NAMES = {
  storeID: 'store_id',
  merchantName: 'gift_card_merchant',
  version: 'cpm_tag',
  current_page: 'current_page',
  checkoutMethod: 'stage',
  buyingFor: 'sub_category',
  currentView: 'item',
  checkoutAmount: 'checkoutAmount',
  location: 'location',
  categoryName: 'category',
  term: 'term',
  search: 'search',
  giftCardType: 'page_uuid',
  giftCardId: 'uuid',
} as const satisfies Record<keyof GiftCardOccurrence, string>;

/** An event that takes these arguments, under the collectors' names. */
function fieldsOf<K extends keyof GiftCardOccurrence>(...keys: K[]) {
  // Only the listed keys are read, so extra properties on the object are dropped, and a listed key
  // without a value stays present as undefined. For example, fieldsOf('merchantName', 'version')
  // applied to { merchantName: 'Acme', version: 'v2', term: 'x' } gives { gift_card_merchant:
  // 'Acme', cpm_tag: 'v2' }. The key type K also limits callers to the arguments this event
  // declares.
  return (occurrence: Pick<GiftCardOccurrence, K>) =>
    Object.fromEntries(keys.map((key) => [FIELD_NAMES[key], occurrence[key]]));
}

/**
 * Details typed in when a card is given to someone. ReviewDetailsShareNewGiftCard passes each
 * value through toText and places the result under filter_categories; with no details that becomes
 * an empty object. Its analytics mapping does not list them.
 */
interface ShareGiftCardInfos {
  recipientName?: string;
  recipientEmail?: string;
  confirmRecipientEmail?: string;
  message?: string;
  /**
   * Left as unknown because its form is not fixed here; toText handles it along with the text
   * values.
   */
  sendDate?: unknown;
}

export const giftCardsFamily = () => {
  const G = GIFT_CARD_EVENTS;
  // The as const keeps false as a literal type. The object is shared by several events below, so
  // it must not be changed in place.
  const untagged = { tag: false } as const;
  // The mappers from here down are each used by more than one event, so adding a key to one widens
  // all of its users.
  const place = fieldsOf('storeID', 'merchantName', 'version', 'current_page');
  const placeAndMethod = fieldsOf('storeID', 'merchantName', 'version', 'current_page', 'checkoutMethod');
  // Like the mapper above but without the store id. For SendPurchasedGiftCard it serves as the
  // analytics mapping, so there the store id appears only in the base fields.
  const ofCard = fieldsOf('merchantName', 'checkoutMethod', 'version', 'current_page');
  const ofShared = fieldsOf('merchantName', 'giftCardId', 'current_page');
  // Shared by entering an amount and pressing the finished order, which keeps the two events
  // comparable field by field.
  const ofAmount = fieldsOf(
    'storeID',
    'merchantName',
    'checkoutAmount',
    'buyingFor',
    'current_page',
    'version',
    'checkoutMethod',
  );
  // Written by hand because the checkout method is needed twice, as stage and inside the metric's
  // labels, and fieldsOf yields one flat field for each key. The status is bound per entry and
  // appears only in the label: a start with method 'card' is labelled with status ATTEMPT and step
  // 'card'. The event is restricted to product.
  const checkout = (name: string, status: EventStatus) =>
    event(
      name,
      (
        attempt: Pick<
          GiftCardOccurrence,
          'storeID' | 'checkoutMethod' | 'version' | 'current_page' | 'currentView'
        >,
      ) => ({
        store_id: attempt.storeID,
        metrics: [
          {
            name: 'shopper_gc_checkout',
            labels: { source: MOBILE_APP_NAME, status, step: attempt.checkoutMethod },
          },
        ],
        stage: attempt.checkoutMethod,
        cpm_tag: attempt.version,
        current_page: attempt.current_page,
        item: attempt.currentView,
      }),
      { only: 'product' },
    );

  // Search text is an exception to the name table: WalletSearchGiftCard sends it as
  // identifier_name in its base mapping and as search in the analytics one. Accepting the terms
  // has a similar split, with buyingFor sent as sub_category in the first and under its own name
  // in the second. When changing a field, check both mappings of the entry.
  return {
    GiftCardStoresViewAllPressed: event(
      G.GIFT_CARD_STORES_VIEW_ALL_PRESSED,
      fieldsOf('current_page', 'location', 'categoryName'),
    ),
    WalletSearchGiftCardStoresPressed: event(
      G.SEARCH_GIFT_CARD_STORES_BAR_PRESSED,
      fieldsOf('current_page', 'location'),
    ),
    WalletSearchGiftCardBarPressed: event(G.SEARCH_GIFT_CARD_BAR_PRESSED, fieldsOf('current_page')),
    WalletSearchGiftCard: event(
      G.SEARCH_GIFT_CARD_BAR_PRESSED,
      (typed: Pick<GiftCardOccurrence, 'current_page' | 'search'>) => ({
        current_page: typed.current_page,
        identifier_name: typed.search,
      }),
      { analytics: fieldsOf('current_page', 'search') },
    ),
    WalletGiftCardShopTabPressed: event(G.WALLET_GIFT_CARD_SHOP_TAB_PRESSED),
    WalletGiftCardPurchasedTabPressed: event(G.WALLET_GIFT_CARD_PURCHASED_TAB_PRESSED),
    WalletGiftCardUsedTabPressed: event(G.WALLET_GIFT_CARD_USED_TAB_PRESSED),
    SelectedGiftCardPressed: event(
      G.SELECTED_GIFT_CARD_PRESSED,
      fieldsOf('merchantName', 'current_page', 'giftCardType'),
      untagged,
    ),
    GiftCardStoreVorplaSpendPressed: event(
      G.GIFT_CARD_STORE_VORPLA_SPEND_PRESSED,
      (storeId?: Id, storeName?: Text) => ({ store_id: storeId, store_name: storeName }),
      untagged,
    ),

    CheckoutGiftCardOnlineSelected: event(G.CHECKOUT_GIFT_CARD_ONLINE_SELECTED, place),
    CheckoutGiftCardInStoreSelected: event(G.CHECKOUT_GIFT_CARD_INSTORE_SELECTED, placeAndMethod),
    CheckoutGiftCardSomeoneElseSelected: event(G.CHECKOUT_GIFT_CARD_SOMEONE_ELSE_SELECTED, place),
    CheckoutGiftCardShowPayModal: event(
      G.CHECKOUT_GIFT_CARD_SHOW_PAY_MODAL,
      fieldsOf(
        'storeID',
        'merchantName',
        'current_page',
        'currentView',
        'version',
        'checkoutMethod',
        'buyingFor',
        'location',
      ),
    ),
    CheckoutGiftCardHidePayModal: event(
      G.CHECKOUT_GIFT_CARD_HIDE_PAY_MODAL,
      fieldsOf(
        'storeID',
        'merchantName',
        'current_page',
        'currentView',
        'version',
        'checkoutMethod',
        'buyingFor',
      ),
    ),
    EnterGiftCardCheckoutAmount: event(G.ENTERED_GIFT_CARD_CHECKOUT_AMOUNT, ofAmount),
    CheckoutGiftCardAcknowledgedTerms: event(
      G.CHECKOUT_GIFT_CARD_ACKNOWLEDGED_TERMS,
      fieldsOf('storeID', 'merchantName', 'current_page', 'buyingFor', 'version', 'checkoutMethod'),
      { analytics: (terms) => ({ ...placeAndMethod(terms), buyingFor: terms.buyingFor }) },
    ),
    GiftCardHowToUsePressed: event(
      G.GIFT_CARD_HOW_TO_USE_PRESSED,
      fieldsOf('storeID', 'merchantName', 'current_page', 'checkoutMethod', 'currentView'),
    ),
    GiftCardFAQPressed: event(
      G.GIFT_CARD_FAQ_PRESSED,
      fieldsOf('storeID', 'merchantName', 'current_page', 'checkoutMethod'),
    ),
    GiftCardTermExpanded: event(
      G.GIFT_CARD_TERM_EXPANDED,
      fieldsOf('merchantName', 'current_page', 'checkoutMethod', 'term'),
    ),
    CompletedGiftCardOrderPressed: event(G.COMPLETED_GIFT_CARD_ORDER_PRESSED, ofAmount),

    ReviewGiftCardCheckoutWebViewStart: checkout(
      G.REVIEW_GIFT_CARD_CHECKOUT_WEBVIEW_START,
      EVENT_STATUS.ATTEMPT,
    ),
    ReviewGiftCardCheckoutWebViewSuccess: checkout(
      G.REVIEW_GIFT_CARD_CHECKOUT_WEBVIEW_SUCCESS,
      EVENT_STATUS.SUCCESS,
    ),
    ReviewGiftCardCheckoutWebViewEnd: checkout(G.REVIEW_GIFT_CARD_CHECKOUT_WEBVIEW_END, EVENT_STATUS.END),

    MarkedGiftCardAsAvailable: event(G.MARKED_GIFT_CARD_AVAILABLE, ofCard),
    MarkedCardAsUsed: event(G.MARKED_GIFT_CARD_USED, ofCard),
    CopiedGiftCardNumber: event(G.COPIED_GIFT_CARD_NUMBER, ofCard),
    CopiedGiftCardPin: event(G.COPIED_GIFT_CARD_PIN, ofCard),

    SendPurchasedGiftCard: event(G.SEND_PURCHASED_GIFT_CARD, placeAndMethod, { analytics: ofCard }),
    ReviewDetailsShareNewGiftCard: event(
      G.REVIEW_DETAILS_SHARE_NEW_GIFTCARD,
      (
        details: Pick<
          GiftCardOccurrence,
          'merchantName' | 'current_page' | 'checkoutAmount' | 'checkoutMethod'
        > & { shareGCInfos?: ShareGiftCardInfos },
      ) => ({
        gift_card_merchant: details.merchantName,
        filter_categories: Object.fromEntries(
          Object.entries(details.shareGCInfos ?? {}).map(([key, value]) => [key, toText(value)]),
        ),
        current_page: details.current_page,
        checkoutAmount: details.checkoutAmount,
        stage: details.checkoutMethod,
      }),
      { tag: false, analytics: fieldsOf('merchantName', 'current_page', 'checkoutAmount', 'checkoutMethod') },
    ),
    ShareGiftCardSuccess: event(G.SHARED_GIFT_CARD_SUCCESS, ofShared, untagged),
    ShareGiftCardFailure: event(G.SHARED_GIFT_CARD_FAILURE, ofShared, untagged),
    SharedGiftCardCompleted: event(
      G.SHARED_GIFT_CARD_COMPLETED,
      fieldsOf('merchantName', 'giftCardId', 'checkoutMethod'),
      untagged,
    ),
  };
};

/** The buttons of gift-card stores that are paid in full. */
export const giftCardPayInFullFamily = () => {
  const G = GIFT_CARD_EVENTS;
  // Entries come in shown and pressed pairs for each offer, built from names alone. The combined
  // offer has its own pair, so counting one offer's buttons means deciding whether to include that
  // pair as well.
  return {
    ButtonShownOnPremium: bare(G.GIFTCARD_PIF_PREMIUM_SHOWN),
    ButtonPressedOnPremium: bare(G.GIFTCARD_PIF_PREMIUM_PRESSED),
    ButtonShownOnLumivo: bare(G.GIFTCARD_PIF_LUMIVO_SHOWN),
    ButtonPressedOnLumivo: bare(G.GIFTCARD_PIF_LUMIVO_PRESSED),
    ButtonShownOnPremiumAndLumivo: bare(G.GIFTCARD_PIF_PREMIUM_LUMIVO_SHOWN),
    ButtonPressedOnPremiumAndLumivo: bare(G.GIFTCARD_PIF_PREMIUM_LUMIVO_PRESSED),
    ButtonShownOnSubscriptionsWaitlist: bare(G.GIFTCARD_PIF_SUBSCRIPTION_WAITLIST_SHOWN),
    ButtonPressedOnSubscriptionsWaitlist: bare(G.GIFTCARD_PIF_SUBSCRIPTION_WAITLIST_PRESSED),
  };
};
