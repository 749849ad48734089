/*
 * Maps a focused input to the kind of detail it takes, trying the store's card selectors first and
 * its contact selectors after them. Null means that nothing is known to fit.
 */
import type { CardAutofillConfig, ContactAutofillConfig } from '../model/autofillTypes';
import type { AutofillUserDetailType } from '../visitContext';

type FocusedInput = { inputId: string; inputName?: string };

const cardKinds = [
  ['cardNumberFieldSelector', 'CARD_NUMBER'],
  ['expiryFieldSelector', 'EXPIRY'],
  ['fullNameFieldSelector', 'NAME'],
  ['cvvFieldSelector', 'CVV'],
] as const;

const detailSelectors = [
  'firstNameFieldSelector',
  'lastNameFieldSelector',
  'fullNameFieldSelector',
  'emailFieldSelector',
  'phoneNumberFieldSelector',
] as const;

/** Which details of the shopper's the focused input takes, by what is known of the store's forms. */
export function fieldKindOf(
  { inputId, inputName }: FocusedInput,
  card: CardAutofillConfig | null,
  contact: ContactAutofillConfig | null,
): AutofillUserDetailType | null {
  // A name alone isn't enough: without an id even a known `inputName` gives null.
  if (!inputId) return null;
  const cardKind = cardKinds.find(([selector]) => card?.[selector]?.includes(inputId));
  if (cardKind) return cardKind[1];

  const names = (selector: keyof ContactAutofillConfig, name?: string) =>
    !!name && !!contact?.[selector]?.includes(`"${name}"`);
  const either = 'emailOrPhoneNumberFieldSelector';
  if (names(either, inputName)) return 'PHONE_EMAIL';
  // An id listed under both the shared selector and the email one gives ALL_DETAILS; under the
  // shared one alone, PHONE_EMAIL. A match by name was settled above, before this distinction.
  if (names(either, inputId)) return names('emailFieldSelector', inputId) ? 'ALL_DETAILS' : 'PHONE_EMAIL';
  return detailSelectors.some((selector) => names(selector, inputId)) ? 'ALL_DETAILS' : null;
}
