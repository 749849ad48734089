/*
 * Builds the loggers for store search, content cards, the rating dialog and affiliates. The
 * callers pass positional values, and the mappers place them in the general field names of the
 * events. Rating steps share one event name and are told apart by their state.
 */
import { toText } from '../../events/fields';
import { type Amount, type Id, type Text, event } from '../event';
import { APP_RATING_STEP, Events, SHOP_SEARCH_EVENTS } from '../events';

export const shopSearchFamily = () => {
  // The advertiser comes first in the arguments but goes out as int_value: impression(name)(12,
  // 34, 'home') sends store_id 34, int_value 12 and location 'home'.
  const impression = (name: string) =>
    event(
      name,
      (advertiserId?: Id, storeId?: Id, location?: Text) => ({
        store_id: storeId,
        int_value: advertiserId,
        location,
      }),
      { tag: false },
    );
  return {
    SubCategoriesPillPressed: event(
      SHOP_SEARCH_EVENTS.SUB_CATEGORIES_PILL_PRESSED,
      (category?: Text, subCategory?: Text) => ({ category, sub_category: subCategory }),
    ),
    SearchStoresSteps: event(SHOP_SEARCH_EVENTS.SEARCH_STORES_STEPS, (step?: Text, search?: Text) => ({
      step,
      search,
    })),
    AMPStoreImpression: impression(Events.AMP_STORE_IMPRESSION),
    AMPProductImpression: impression(Events.AMP_PRODUCT_IMPRESSION),
  };
};

/**
 * Six positional values, several of them texts, so swapping location, cardName or category would
 * still compile. The position goes out as int_value and the card's name as event_name.
 */
export const contentCardsFamily = () => ({
  ContentCardPressed: event(
    Events.CONTENT_CARD_PRESSED,
    (position?: Amount, location?: Text, cardName?: Text, storeId?: Id, createdAt?: Id, category?: Text) => ({
      int_value: position,
      location,
      event_name: cardName,
      store_id: storeId,
      createdAt,
      category,
    }),
  ),
});

export const appRatingFamily = () => {
  // The state is fixed when the logger is built, so these five loggers take no argument.
  // LocallyRated is written out because it also carries a rating, which its analytics mapping
  // leaves out.
  const state = (reached: string) => event(Events.APP_RATING, () => ({ state: reached }));
  return {
    DialogShown: state(APP_RATING_STEP.DIALOG_SHOWN),
    NeverRateSelected: state(APP_RATING_STEP.NEVER_RATE_SELECTED),
    LaterRateSelected: state(APP_RATING_STEP.LATER_RATE_SELECTED),
    RateNowSelected: state(APP_RATING_STEP.RATE_NOW_SELECTED),
    SuccessfullyRated: state(APP_RATING_STEP.SUCCESSFULLY_RATED),
    LocallyRated: event(
      Events.APP_RATING,
      (rating?: Amount) => ({ state: APP_RATING_STEP.LOCALLY_RATED, rating: toText(rating) }),
      { analytics: () => ({ state: APP_RATING_STEP.LOCALLY_RATED }) },
    ),
  };
};

export const affiliatesFamily = () => {
  // Serves the three events that know just the affiliate's name; UserOpenedAffiliate adds a store
  // id.
  const ofAffiliate = (affiliateName?: Text) => ({ affiliateName });
  return {
    ShowedAffiliateIntroduction: event(Events.SHOWED_AFFILIATE_INTRODUCTION, ofAffiliate),
    UserOpenedAffiliate: event(Events.USER_OPENED_AFFILIATE, (affiliateName?: Text, storeId?: Id) => ({
      affiliateName,
      store_id: storeId,
    })),
    UserCopiedCard: event(Events.USER_COPIED_CARD, ofAffiliate),
    AffiliateSessionFailure: event(Events.AFFILIATE_SESSION_FAILURE, ofAffiliate),
  };
};
