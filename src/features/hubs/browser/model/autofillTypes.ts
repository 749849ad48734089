/** Where a store's card form takes what: selectors as the back end sends them. */
export type CardAutofillConfig = Partial<
  Record<
    | 'cardNumberFieldSelector'
    | 'expiryFieldSelector'
    | 'expiryMonthFieldSelector'
    | 'expiryYearFieldSelector'
    | 'fullNameFieldSelector'
    | 'firstNameFieldSelector'
    | 'lastNameFieldSelector'
    | 'cvvFieldSelector'
    /** The option that brings the card's fields up. */
    | 'radioButtonSelector'
    | 'editPaymentSelector'
    | 'addCardSelector'
    /** Part of the address of the frame that holds the form. */
    | 'iFrameUrl',
    string
  >
>;

export type ContactAutofillConfig = Partial<
  Record<
    | 'emailOrPhoneNumberFieldSelector'
    | 'emailFieldSelector'
    | 'phoneNumberFieldSelector'
    | 'firstNameFieldSelector'
    | 'lastNameFieldSelector'
    | 'fullNameFieldSelector',
    string
  >
>;

/** What the back end knows of a store's pages. */
export type MerchantAutofillConfig = {
  /** Addresses of the store's own pages: an origin, with a path where several stores share one. */
  sites: string[];
  card?: CardAutofillConfig;
  contact?: ContactAutofillConfig;
  /** Marks the frame that holds the retailer's card form. */
  cardFrameSelector?: string;
  /** Shows what the cart costs. */
  cartTotalSelector?: string;
};
