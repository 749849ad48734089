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
