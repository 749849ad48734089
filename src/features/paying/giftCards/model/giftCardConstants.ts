// What the service's checkout pages post to the app.
export const GIFTCARD_CHECKOUT_PURCHASE_IN_PROGRESS = 'checkout_purchase_in_progress';
export const GIFTCARD_CHECKOUT_PURCHASE_COMPLETE = 'checkout_purchase_complete';
export const COHORT_REFRESH_REQUIRED = 'cohort_refresh_required';
/** Followed by any one character, and then the card's token. */
export const GIFTCARD_CHECKOUT_PRE_TEXT = 'giftcard_checkout_complete_token';

export const PAGINATED_GIFT_CARDS_LIMIT_AT_ONCE = 10;
export const GC_CARD_NUMBER_LENGTH = 16;

// Titles of terms.
export const TERMS_CONDITION_TITLE = 'Terms & Conditions';
export const DETAILS_TITLE = 'Details';
export const HOW_TO_USE_TITLE = 'How to Use';
