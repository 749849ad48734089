/** What pages and the scripts in them post to the app: one text a message, without an envelope. */
export type WebViewBridgeMessage = string;

/** The shopper is in the retailer's card form, which stands in a frame of its own. */
export const IN_AMAZON_CARD_DETAIL_IFRAME = 'in_amazon_card_detail_iframe';
export const FOCUS_CHANGED = 'focus_changed';

// The store platform's own pay modal: on the page, steered to the guest checkout, or visible.
export const SHOPIFY_EXISTS = 'shopify_pay_modal_exists';
export const SHOPIFY_BLOCKED = 'shopify_pay_modal_blocked';
export const SHOPIFY_SHOWN = 'shopify_pay_modal_shown';

/** "EXTRACTED_PRICE:$12.00" */
export const EXTRACTED_PREFIX = 'EXTRACTED_';
/** Followed by a `DOMValidationResult` as JSON. */
export const DOM_VALIDATION_PREFIX = 'DOM_VALIDATION:';
