/*
 * Turns searches, store and offer presses, favourites and web page visits into analytics events.
 * Callers pass positional arguments or one press object, and a builder maps them to the field
 * names that are sent. Some entries add an `analytics` builder, which takes the same arguments but
 * returns its own set of fields, so a new field must be added to both builders if both should
 * carry it. The three store press entries share Events.STORE_PRESSED and differ in their fields
 * only.
 */
import { ConfigMap } from '@/core/config/configMap';
import { toJson } from '../../events/fields';
import { FUNNEL_STEP } from '../../funnels/MobileFunnelClient';
import { type Amount, type Flag, type Funnel, type Id, type Text, event, funnelStep } from '../event';
import { Events } from '../events';

/**
 * A null flag becomes undefined here, so null and a missing flag look the same to toJson, while
 * false stays false.
 */
const cashback = (available?: Flag) => toJson({ cashback_available: available ?? undefined });

/**
 * The names here are those of the callers; StorePressedV2 maps them to other field names, and both
 * of its builders read the same object.
 */
interface StorePress {
  storeID?: Id;
  location?: Text;
  /**
   * Sent as `method`, the field that StorePressed fills from its third argument.
   */
  source?: Text;
  merchantUUID?: Text;
  /**
   * Goes out under two names: `item` in the main fields and `store_type` in the analytics fields.
   */
  storeType?: Text;
  category?: Text;
  /**
   * Sent as `int_value` and one higher, so index 0 goes out as 1. Anything but a number gives
   * undefined, which keeps a missing index from becoming NaN.
   */
  storeIndex?: Amount;
  /**
   * Passes through numberOf, because `step_level` is sent as a number.
   */
  shopOurTopBrandsStoresCategoryCode?: Id;
  version?: Text;
  currentPage?: Text;
  cashback_available?: Flag;
  flow?: Text;
}

interface OfferPress {
  storeID?: Id;
  currentPage?: Text;
  offerUUID?: Text;
  location?: Text;
}

/**
 * Empty codes are sorted out first, because Number(null) and Number('') are both 0 and would pass
 * for a real code. '12' gives 12, '0' gives 0, and text that isn't numeric gives NaN.
 */
const numberOf = (code?: Id) =>
  code === undefined || code === null || code === '' ? undefined : Number(code);

export const storeDirectoryFamily = () => {
  // StoreFavorite and StoreUnFavorite share this builder, so their fields stay alike.
  const ofStore = (storeId?: Id, location?: Text) => ({ store_id: storeId, location });
  return {
    Search: event(Events.SEARCH, (term?: Text) => ({ term }), {
      // The same term goes out as `search_term` here and as `term` in the main fields.
      analytics: (term) => ({ search_term: term }),
    }),
    StoreVisited: event(Events.STORE_VISITED, (storeName?: Text, website?: Text) => ({
      store_name: storeName,
      website,
    })),
    CircularStorePressed: event(
      Events.STORE_PRESSED,
      (id?: Id, category?: Text, step?: Id, priority?: Id, uuid?: Text, isCashback?: Flag) => ({
        store_id: id,
        identifier_id: id,
        category,
        step,
        priority,
        uuid,
        event_data: cashback(isCashback),
      }),
      {
        // Stops before the sixth argument, so the cashback flag reaches `event_data` only.
        analytics: (id, category, step, priority, uuid) => ({
          store_id: id,
          identifier_id: id,
          category,
          step,
          priority,
          uuid,
        }),
      },
    ),
    StorePressed: event(
      Events.STORE_PRESSED,
      (id?: Id, location?: Text, method?: Text, uuid?: Text, isCashback?: Flag) => ({
        store_id: id,
        identifier_id: id,
        location,
        method,
        uuid,
        event_data: cashback(isCashback),
      }),
      {
        // Leaves out the cashback flag, as the analytics fields of CircularStorePressed do.
        analytics: (id, location, method, uuid) => ({
          store_id: id,
          identifier_id: id,
          location,
          method,
          uuid,
        }),
      },
    ),
    StorePressedV2: event(
      Events.STORE_PRESSED,
      (press: StorePress) => ({
        store_id: press.storeID,
        identifier_id: press.storeID,
        location: press.location,
        method: press.source,
        uuid: press.merchantUUID,
        item: press.storeType,
        category: press.category,
        int_value: typeof press.storeIndex === 'number' ? press.storeIndex + 1 : undefined,
        step_level: numberOf(press.shopOurTopBrandsStoresCategoryCode),
        cpm_tag: press.version,
        current_page: press.currentPage,
        flow: press.flow,
        event_data: cashback(press.cashback_available),
      }),
      {
        // Leaves out the store index, the category code, the flow and the cashback flag, which the
        // main fields carry.
        analytics: (press) => ({
          store_id: press.storeID,
          identifier_id: press.storeID,
          location: press.location,
          method: press.source,
          uuid: press.merchantUUID,
          store_type: press.storeType,
          category: press.category,
          cpm_tag: press.version,
          current_page: press.currentPage,
        }),
      },
    ),
    ViewAllPressed: event(Events.VIEW_ALL_CATEGORY_PRESSED, (title?: Text) => ({ category: title })),
    OfferPressed: event(
      Events.OFFER_CLICKED,
      (offer: OfferPress) => ({
        store_id: offer.storeID,
        current_page: offer.currentPage,
        item: offer.offerUUID,
        location: offer.location,
      }),
      { tag: false },
    ),
    OfferCopied: event(
      Events.OFFER_COPIED,
      (offer: Omit<OfferPress, 'location'>) => ({
        store_id: offer.storeID,
        item: offer.offerUUID,
        current_page: offer.currentPage,
      }),
      { tag: false },
    ),
    ShopMenuCategoryPressed: event(Events.SHOP_MENU_CATEGORY_PRESSED, (category?: Text) => ({ category })),
    ViewVorplaCardTapped: event(Events.VIEW_VORPLA_CARD_TAPPED),
    OpenedLinkToTarget: event(Events.OPENED_LINK_TO_TARGET),
    WebPageOpened: funnelStep(
      'webpage_opened',
      (funnel?: Funnel, website?: Text, storeId?: Id, commissionUuid?: Text) => ({
        funnel,
        stepLevel: FUNNEL_STEP.ZERO,
        commissionUuid,
        extraPayload: { website, store_id: storeId, tag: ConfigMap.getCurrent().meta.region },
      }),
    ),
    WebPageClosed: funnelStep('webpage_closed', (funnel?: Funnel, storeId?: Id) => ({
      funnel,
      stepLevel: FUNNEL_STEP.ONE,
      extraPayload: { store_id: storeId, tag: ConfigMap.getCurrent().meta.region },
    })),
    StoreFavorite: event(Events.STORE_FAVORITE, ofStore),
    StoreUnFavorite: event(Events.STORE_UNFAVORITE, ofStore),
    DynamicCohortBannerShown: event(Events.DYNAMIC_COHOR_BANNER_SHOWN),
    DynamicCohortBannerPressed: event(Events.DYNAMIC_COHOR_BANNER_PRESSED),
    AMPIndexUndefined: event(
      Events.AMP_INDEX_UNDEFINED,
      (storeId?: Id, category?: Text, location?: Text) => ({
        store_id: storeId,
        category,
        location,
      }),
    ),
    SearchStoreSelected: event(Events.SEARCH_STORE_SELECTED),
    ShopMenuPressed: event(Events.SHOP_MENU_PRESSED),
  };
};
