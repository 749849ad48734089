export const PRODUCT_LIMIT_AT_ONCE = 20;
export const STORE_LIMIT_AT_ONCE = 20;

/** The rows of products on the shop's home, as the product directory knows them. */
export const SINGLE_PRODUCT_COLLECTION_ROW_ONE_INFO = 'SINGLE_PRODUCT_COLLECTION_ROW_ONE_INFO';
export const SINGLE_PRODUCT_COLLECTION_ROW_TWO_INFO = 'SINGLE_PRODUCT_COLLECTION_ROW_TWO_INFO';
export const PRODUCT_COLLECTION_LIST_CONFIG = 'PRODUCT_COLLECTION_LIST_CONFIG';

/** Leaves room under the square picture for two lines of title and the price. */
export const PRODUCT_CARD_HEIGHT_TO_WIDTH_RATIO = 1.52;
export const SHOWN_PRODUCT_STORES_LIMIT = 3;
