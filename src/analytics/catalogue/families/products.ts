/*
 * Builds the loggers for product lists, categories, searches and presses, and for errors shown in
 * a web view. A caller hands over one object, and mappers turn it into the field names of each
 * receiver. The main event has a fixed set of general fields, so extra details are packed into
 * event_data with toJson, whereas the analytics mapping often lists them flat. A product press
 * also goes to the engagement service, and helpers such as shownProduct and pricesOf keep the
 * shared fields alike.
 */
import { BRAZE_CUSTOM_EVENTS } from '../../events/brazeEvents';
import { toJson } from '../../events/fields';
import { type Amount, type Flag, type Id, type Text, engagementEvent, event, inTurn, none } from '../event';
import { PRODUCT_EVENTS } from '../productEventNames';
import { sortAndFilterGroup } from './sortAndFilter';
import { cut } from './shared';

interface CollectionPlace {
  currentPage?: Text;
  location?: Text;
  collectionId?: Id;
  collectionName?: Text;
  collectionsTilesDesign?: Text;
}

/**
 * Two parallel sets of price, discount and hidden flag: one for the product and one for the
 * product in a particular store.
 */
interface ProductPrices {
  productMinShopperPrice?: Amount;
  productDiscount?: Amount;
  productPriceIsHidden?: Flag;
  productStoreShopperPrice?: Amount;
  productStoreDiscount?: Amount;
  productStorePriceIsHidden?: Flag;
}

/**
 * Everything is optional, so a screen passes what it knows and the mappers hand on undefined for
 * the rest.
 */
interface ProductPress extends ProductPrices {
  storeName?: Text;
  website?: Text;
  productTitle?: Text;
  storeID?: Id;
  merchantUUID?: Text;
  checkoutAmount?: Id;
  productID?: Id;
  location?: Text;
  collectionName?: Text;
  collectionSlug?: Text;
  searchTerm?: Text;
  hasFilters?: Flag;
  timerOn?: Flag;
  cashbackAvailable?: Flag;
  flow?: Text;
}

/**
 * Has no productID, which is why AMPProductPressed uses the store's id as identifier_id.
 */
type AMPProduct = Pick<
  ProductPress,
  'storeName' | 'website' | 'productTitle' | 'storeID' | 'checkoutAmount' | 'location' | 'searchTerm'
>;

/**
 * Picks the six fields by name because callers pass a whole ProductPress; spreading that would put
 * titles and ids among the prices.
 */
const pricesOf = (product: ProductPrices) => ({
  productMinShopperPrice: product.productMinShopperPrice,
  productDiscount: product.productDiscount,
  productPriceIsHidden: product.productPriceIsHidden,
  productStoreShopperPrice: product.productStoreShopperPrice,
  productStoreDiscount: product.productStoreDiscount,
  productStorePriceIsHidden: product.productStorePriceIsHidden,
});

/**
 * Turns values into text but leaves undefined alone, since String(undefined) would send the word
 * 'undefined'. For example { productDiscount: 20, productPriceIsHidden: false } becomes '20' and
 * 'false'.
 */
const asTexts = (record: object) =>
  Object.fromEntries(
    Object.entries(record).map(([key, value]) => [key, value === undefined ? undefined : String(value)]),
  );

/**
 * Shared by the analytics and engagement mappings of a press. The product's id fills both
 * product_id and identifier_id, and the title is cut to 100 characters.
 */
const shownProduct = (product: ProductPress) => ({
  product_id: product.productID,
  identifier_id: product.productID,
  store_id: product.storeID,
  store_name: product.storeName,
  product_name: cut(product.productTitle),
  merchant_uuid: product.merchantUUID,
  location: product.location,
  collection_name: product.collectionName,
  collection_slug: product.collectionSlug,
  timer_on: product.timerOn,
});

/**
 * One press feeds a main event, its analytics mapping and an engagement event. Prices travel as
 * texts in the first, as one toJson value in the second and as flat fields in the third. The
 * engagement event's catalog_product_id joins both ids: product 42 in store 7 gives '42-7', and
 * without a store it is '42'.
 */
const logProductPressed = () =>
  inTurn<[product: ProductPress]>(
    event(
      PRODUCT_EVENTS.PRODUCT_PRESSED,
      (product) => ({
        int_value: product.productID,
        identifier_id: product.productID,
        store_id: product.storeID,
        store_name: product.storeName,
        item: cut(product.productTitle),
        uuid: product.merchantUUID,
        website: cut(product.website),
        checkoutAmount: product.checkoutAmount,
        location: product.location,
        cpm_tag: product.collectionName,
        category: product.collectionSlug,
        term: product.searchTerm,
        filter_categories: asTexts(pricesOf(product)),
        has_filters: product.hasFilters,
        event_data: toJson({ timer_on: product.timerOn, cashback_available: product.cashbackAvailable }),
      }),
      {
        tag: false,
        // Adds flow, which the main mapping does not carry.
        analytics: (product) => ({
          ...shownProduct(product),
          filter_categories: toJson(pricesOf(product)),
          has_filters: product.hasFilters,
          flow: product.flow,
        }),
      },
    ),
    engagementEvent(BRAZE_CUSTOM_EVENTS.PRODUCT_PRESSED, (product) => ({
      ...shownProduct(product),
      ...pricesOf(product),
      catalog_product_id: product.storeID
        ? `${product.productID}-${product.storeID}`
        : String(product.productID),
      type: ['price_drop'],
    })),
  );

export const productsFamily = () => {
  const P = PRODUCT_EVENTS;
  // Both mappings hold the same four facts. The tile design is wrapped in event_data for the main
  // event and stands as a field of its own for analytics.
  const carousel = (name: string) =>
    event(
      name,
      (place: CollectionPlace) => ({
        current_page: place.currentPage,
        identifier_name: 'collection',
        location: place.location,
        event_data: toJson({ collections_tiles_design: place.collectionsTilesDesign }),
      }),
      {
        tag: false,
        analytics: (place) => ({
          current_page: place.currentPage,
          identifier_name: 'collection',
          location: place.location,
          collections_tiles_design: place.collectionsTilesDesign,
        }),
      },
    );
  // Leaves out the location, so a caller that needs it adds it after the spread.
  const ofCollection = (place: CollectionPlace) => ({
    current_page: place.currentPage,
    identifier_name: 'collection',
    identifier_id: place.collectionId,
    cpm_tag: place.collectionName,
  });
  // Shares identifier_name and identifier_id with the collection events; the value 'category'
  // tells which kind of id it is.
  const category = (name: string) =>
    event(
      name,
      (place: { currentPage?: Text; categoryId?: Id }) => ({
        current_page: place.currentPage,
        identifier_name: 'category',
        identifier_id: place.categoryId,
      }),
      { tag: false },
    );
  // Cuts store name, title and website to 100 characters each. AMPProductStoreNotFound uses this
  // mapping as it is, while AMPProductPressed adds an identifier.
  const ofAMPProduct = (product: AMPProduct) => ({
    store_id: product.storeID,
    store_name: cut(product.storeName),
    item: cut(product.productTitle),
    website: cut(product.website),
    checkoutAmount: product.checkoutAmount,
    term: product.searchTerm,
    location: product.location,
  });
  // One options object for three events. The as const keeps tag typed as the literal false instead
  // of widening to boolean.
  const nameOnly = { tag: false, analytics: none } as const;

  return {
    Collection: {
      ProductCollectionCarouselShown: carousel(P.COLLECTION_CAROUSEL_SHOWN),
      ProductCollectionCarouselViewAllPressed: carousel(P.COLLECTION_CAROUSEL_VIEW_ALL_PRESSED),
      SelectedProductCollectionPressed: event(
        P.SELECTED_PRODUCT_COLLECTION_PRESSED,
        (place: CollectionPlace) => ({
          ...ofCollection(place),
          location: place.location,
          event_data: toJson({ collections_tiles_design: place.collectionsTilesDesign }),
        }),
        {
          tag: false,
          // The location is sent in the main mapping but not in this one.
          analytics: (place) => ({
            ...ofCollection(place),
            collections_tiles_design: place.collectionsTilesDesign,
          }),
        },
      ),
    },
    SingleProductCarouselViewAllPressed: event(
      P.SINGLE_PRODUCT_CAROUSEL_VIEW_ALL_PRESSED,
      (place: CollectionPlace) => ({ ...ofCollection(place), location: place.location }),
      { tag: false },
    ),
    SortAndFilter: sortAndFilterGroup(),
    Categories: {
      ProductCategorySelected: category(P.PRODUCT_CATEGORY_SELECTED),
      ProductCategoryUnselected: category(P.PRODUCT_CATEGORY_UNSELECTED),
    },
    ProductPressed: logProductPressed(),
    AMPProductPressed: event(
      P.AMP_PRODUCT_PRESSED,
      (product: AMPProduct) => ({ ...ofAMPProduct(product), identifier_id: product.storeID }),
      nameOnly,
    ),
    AMPProductStoreNotFound: event(P.AMP_PRODUCT_STORE_NOT_FOUND, ofAMPProduct, nameOnly),
    ProductSearched: event(
      P.PRODUCT_SEARCHED,
      (search: { feature?: Text; searchTerm?: Text; collectionName?: Text; collectionSlug?: Text }) => ({
        event_name: search.feature,
        term: search.searchTerm,
        cpm_tag: search.collectionName,
        category: search.collectionSlug,
      }),
      nameOnly,
    ),
  };
};

interface WebViewError {
  errorCode?: Id;
  errorDomain?: Text;
  errorDescription?: Text;
  errorUrl?: Text;
  errorCategory?: Text;
  currentUrl?: Text;
  storeId?: Id;
}

export const webViewFamily = () => {
  // Takes just the five error fields. The page and store are added by the callers, because the
  // main event has its own fields for them and packs only the error into event_data.
  const ofError = (error: WebViewError) => ({
    error_code: error.errorCode,
    error_domain: error.errorDomain,
    error_description: error.errorDescription,
    error_url: error.errorUrl,
    error_category: error.errorCategory,
  });
  return {
    ErrorShown: event(
      PRODUCT_EVENTS.WEBVIEW_ERROR_SHOWN,
      (error: WebViewError) => ({
        store_id: error.storeId,
        location: error.currentUrl,
        event_data: toJson(ofError(error)),
      }),
      {
        tag: false,
        analytics: (error) => ({ ...ofError(error), current_url: error.currentUrl, store_id: error.storeId }),
      },
    ),
  };
};
