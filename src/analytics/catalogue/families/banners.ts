/*
 * Builds event catalogues for in-app banners, modals and product taps. Each family is a function
 * that returns a new object whose keys are the calls a screen can make and whose values come from
 * bare, given a name alone, or from event, given a name, a mapper from arguments to fields, and
 * options. Small mappers and factories local to a family keep events of the same shape aligned.
 * The functions hold no shared state and can be called in any order.
 */
import { toText } from '../../events/fields';
import { type Id, type Text, bare, event, none } from '../event';
import { Events, PAYMENT_STREAK_EVENT_TYPE } from '../events';
import { cut, ofUuid } from './shared';

/**
 * These four are built from names alone, so the moment of display, before a search or after an
 * empty result, is told apart by the event name and not by a field.
 */
export const lumivoSearchBannerFamily = () => ({
  ShownBeforeSearch: bare(Events.LUMIVO_PREVIEW_BANNER_SHOWN_BEFORE_SEARCH),
  ClickedBeforeSearch: bare(Events.LUMIVO_PREVIEW_BANNER_CLICKED_BEFORE_SEARCH),
  ShownAfterNoResults: bare(Events.LUMIVO_PREVIEW_BANNER_SHOWN_AFTER_NO_RESULTS),
  ClickedAfterNoResults: bare(Events.LUMIVO_PREVIEW_BANNER_CLICKED_AFTER_NO_RESULTS),
});

/**
 * Shown and clicked share one mapper, so both carry the same two fields and can be compared
 * directly.
 */
export const googleSearchBannerFamily = () => {
  // Arguments are positional and both are of type Text, so the compiler will not notice if a
  // caller swaps them: ('shoes', 'home') gives term 'shoes' and flow 'home'.
  const ofSearch = (term?: Text, flow?: Text) => ({ term, flow });
  return {
    BannerShown: event(Events.LUMIVO_MEMBER_GOOGLE_SEARCH_BANNER_SHOWN, ofSearch, { tag: false }),
    BannerClicked: event(Events.LUMIVO_MEMBER_GOOGLE_SEARCH_BANNER_CLICKED, ofSearch, { tag: false }),
  };
};

export const vorplaUpBannerFamily = () => ({
  ShownOnOrdersScreen: bare(Events.VORPLA_UP_BANNER_ORDERS_SHOWN),
  ClickedOnOrdersScreen: bare(Events.VORPLA_UP_BANNER_ORDERS_CLICKED),
  ClickedOnPaymentSuccessScreen: bare(Events.VORPLA_UP_BANNER_PMT_SUCCESS_CLICKED),
});

/**
 * Only the step click carries data: the step goes out as item, and its analytics mapping is set to
 * none, unlike its two neighbours, which are built from a name alone.
 */
export const completeShopperProfileFamily = () => ({
  BannerClicked: bare(Events.COMPLETE_SHOPPER_PROFILE_BANNER_CLICKED),
  StepClicked: event(Events.COMPLETE_SHOPPER_PROFILE_STEP_CLICKED, (step?: Text) => ({ item: step }), {
    tag: false,
    analytics: none,
  }),
  Finished: bare(Events.COMPLETE_SHOPPER_PROFILE_FINISHED),
});

/**
 * Keys repeat the PaymentStreak prefix, unlike the families above, so they stay distinct even if
 * spread next to others. The tier click is the one entry with a field, sending the cohort tag as
 * item.
 */
export const paymentStreaksFamily = () => {
  const P = PAYMENT_STREAK_EVENT_TYPE;
  return {
    PaymentStreakBannerShown: bare(P.PAYMENT_STREAK_BANNER_SHOWN),
    PaymentStreakBannerClicked: bare(P.PAYMENT_STREAK_BANNER_CLICKED),
    PaymentStreakPageMakePaymentClicked: bare(P.PAYMENT_STREAK_PAGE_MAKE_PMT_CLICK),
    PaymentStreakPageStartShoppingClicked: bare(P.PAYMENT_STREAK_PAGE_START_SHOPPING_CLICK),
    PaymentStreakPageBenefitClicked: bare(P.PAYMENT_STREAK_PAGE_BENEFIT_CLICK),
    PaymentStreakPageHelpClicked: bare(P.PAYMENT_STREAK_PAGE_HELP_CLICK),
    PaymentStreakCompareBenefitPageSeen: bare(P.PAYMENT_STREAK_COMPARE_BENEFIT_SEEN),
    PaymentStreakUpgradeModalSeen: bare(P.PAYMENT_STREAK_UPGRADE_MODAL_SEEN),
    PaymentStreakDowngradeModalSeen: bare(P.PAYMENT_STREAK_DOWNGRADE_MODAL_SEEN),
    PaymentStreakResetPointModalSeen: bare(P.PAYMENT_STREAK_RESET_POINT_MODAL_SEEN),
    PaymentStreakFailedPaymentModalSeen: bare(P.PAYMENT_STREAK_FAILED_PMT_MODAL_SEEN),
    PaymentStreakDeadlineModalSeen: bare(P.PAYMENT_STREAK_DEADLINE_MODAL_SEEN),
    PaymentStreakViewActivityClicked: bare(P.PAYMENT_STREAK_VIEW_ACTIVITY_CLICK),
    PaymentStreakActivityViewTierClicked: event(
      P.PAYMENT_STREAK_ACTIVITY_VIEW_TIER_CLICK,
      (cohortTag?: Text) => ({ item: cohortTag }),
      { tag: false, analytics: none },
    ),
  };
};

export const spendsFamily = () => {
  // Events about a deal share the ofUuid mapper, so a change to that mapper reaches all three of
  // them.
  const deal = (name: string) => event(name, ofUuid, { tag: false });
  // Valid and invalid codes both send the code as item; the outcome is carried by the event name
  // alone.
  const promo = (name: string) => event(name, (code?: Text) => ({ item: code }), { tag: false });
  return {
    VorplaSpendExclusiveStoresToolTipPressed: bare(Events.VORPLA_SPEND_EXCLUSIVE_STORES_TOOLTIP),
    VorplaSpendLifetimeEarningsToolTipPressed: bare(Events.VORPLA_SPEND_LIFETIME_EARNINGS_TOOLTIP),
    VorplaSpendDealsOfferCTAPressed: deal(Events.VORPLA_SPEND_DEALS_OFFER_CTA_PRESSED),
    VorplaSpendBalanceCardPressed: deal(Events.VORPLA_SPEND_BALANCE_CARD_PRESSED),
    VorplaSpendDealsCardPressed: deal(Events.VORPLA_SPEND_DEALS_CARD_PRESSED),
    VorplaSpendPromoCode: bare(Events.VORPLA_SPEND_PROMO_CODE_SHOWN),
    VorplaSpendPromoCodeValid: promo(Events.VORPLA_SPEND_PROMO_CODE_VALID),
    VorplaSpendPromoCodeInvalid: promo(Events.VORPLA_SPEND_PROMO_CODE_INVALID),
  };
};

/**
 * Several keys here, such as BottomSheetViewed and Success, also exist in the V2 family below with
 * different event names. Keep the two objects apart, because spreading both into one would
 * silently replace the earlier entries.
 */
export const plaidIdentityVerificationFamily = () => ({
  BottomSheetViewed: bare(Events.PLAID_IDENTITY_VERIFICATION_BOTTOMSHEET_VIEWED),
  BottomSheetClosed: bare(Events.PLAID_IDENTITY_VERIFICATION_BOTTOMSHEET_CLOSED),
  BottomSheetContinuePressed: bare(Events.PLAID_IDENTITY_VERIFICATION_BOTTOMSHEET_CONTINUE_PRESSED),
  OpenVerification: bare(Events.PLAID_IDENTITY_VERIFICATION_OPEN_VERIFICATION),
  DeniedCameraPermissionBottomSheetViewed: bare(
    Events.PLAID_IDENTITY_VERIFICATION_DENIED_CAMERA_PERMISSION_BOTTOMSHEET_VIEWED,
  ),
  OpenSettings: bare(Events.PLAID_IDENTITY_VERIFICATION_OPEN_SETTINGS),
  BannerClicked: bare(Events.PLAID_IDENTITY_VERIFICATION_BANNER_CLICKED),
  Success: bare(Events.PLAID_IDENTITY_VERIFICATION_SUCCESS),
  Failure: bare(Events.PLAID_IDENTITY_VERIFICATION_FAILURE),
});

export const plaidIdentityV2Family = () => ({
  BottomSheetViewed: bare(Events.PLAID_IDENTITY_V2_BOTTOM_SHEET_VIEWED),
  BottomSheetContinuePressed: bare(Events.PLAID_IDENTITY_V2_BOTTOM_SHEET_CONTINUE_PRESSED),
  Success: bare(Events.PLAID_IDENTITY_V2_SUCCESS),
  Failure: bare(Events.PLAID_IDENTITY_V2_FAILURE),
});

/**
 * What a screen knows about the tapped product. Members are optional and missing ones become
 * undefined fields, but the object itself must be passed because the mapper reads it without a
 * null check.
 */
interface StoreProduct {
  storeName?: Text;
  website?: Text;
  merchantUUID?: Text;
  title?: Text;
  imageUrl?: Text;
  storeID?: Id;
  price?: Id;
  /**
   * Sent twice by the mapper, as int_value and as identifier_id, so both fields must change
   * together.
   */
  product_id?: Id;
  location?: Text;
}

export const storeProductsFamily = () => {
  // Renames the screen's words to the general field names: the title travels as item and the image
  // address as term. The price goes through toText here.
  const ofProduct = (product: StoreProduct) => ({
    store_name: product.storeName,
    website: product.website,
    uuid: product.merchantUUID,
    item: product.title,
    term: product.imageUrl,
    store_id: product.storeID,
    checkoutAmount: toText(product.price),
    int_value: product.product_id,
    identifier_id: product.product_id,
    location: product.location,
  });
  return {
    ProductClicked: event(Events.STORE_PRODUCT_CLICKED, ofProduct, {
      tag: false,
      // Starts from the same fields, then overrides four of them, so the spread has to come first.
      // Website, title and image address pass through cut, and the price is given unconverted: for
      // price 20 the base mapping holds toText(20), while this one holds 20.
      analytics: (product) => ({
        ...ofProduct(product),
        website: cut(product.website),
        item: cut(product.title),
        term: cut(product.imageUrl),
        checkoutAmount: product.price,
      }),
    }),
  };
};

export const subscriptionWaitlistV2Family = () => ({
  UnlockExclusiveAccessShown: bare(Events.SUBSCRIPTION_WAITLIST_UNLOCK_ACCESS_UI_SHOWN),
  UnlockExclusiveAccessPressed: bare(Events.SUBSCRIPTION_WAITLIST_UNLOCK_ACCESS_PRESSED),
  UnlockSubscriptionPressed: bare(Events.SUBSCRIPTION_WAITLIST_UNLOCK_SUBSCRIPTION_PRESSED),
  NotifyWhenEligiblePressed: bare(Events.SUBSCRIPTION_WAITLIST_NOTIFY_ELIGIBLE_PRESSED),
});
