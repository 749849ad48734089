/*
 * Builds the script texts that fill in and watch a store's forms; nothing runs here. Each function
 * pairs a page function with its arguments through callInPage, and the caller injects the
 * resulting text. Filling goes through fillFields, which first checks that the page belongs to
 * `site`. Fields under `first` are written at once, those under `then` after a wait.
 */
import type { ShopperProfile } from '@/features/shopper/profile/model/types';
import type { CardAutofillConfig, ContactAutofillConfig } from '../model/autofillTypes';
import { callInPage } from './callInPage';
import fillFields from './page/fillFields.page';
import forwardFrames from './page/forwardFrames.page';
import openCardForm from './page/openCardForm.page';
import reportCardFrame from './page/reportCardFrame.page';
import reportFocus from './page/reportFocus.page';
import type { PageField, PageSite } from './pageTypes';

type Profile = Pick<ShopperProfile, 'email' | 'first_name' | 'last_name'> | null | undefined;

/**
 * Without a profile this gives a single space, which is not empty. A caller that drops empty
 * values has to check for a name first, as injectCardDetailsScript does.
 */
export const fullNameOf = (profile: Profile) => `${profile?.first_name ?? ''} ${profile?.last_name ?? ''}`;

/**
 * A missing selector becomes an empty one, which finds nothing in the page: unless filtered out,
 * the field is reported there, for example as emailFieldNotFound.
 */
const field = (type: string, selector = '', value = ''): PageField => ({ type, selector, value });
const isGiven = ({ selector, value }: PageField) => !!selector && !!value;

export const injectUserEmailScript = (site: PageSite, selector: string | undefined, profile: Profile) =>
  callInPage(fillFields, {
    site,
    first: [field('email', selector, profile?.email)],
    failure: 'emailInjectionScriptError',
  });

export const injectUserNumberScript = (
  site: PageSite,
  selector: string | undefined,
  phone: string | undefined,
) =>
  callInPage(fillFields, {
    site,
    first: [field('phone', selector, phone)],
    failure: 'phoneNumberInjectionScriptError',
  });

/**
 * All fields go in one pass, without waiting. They aren't filtered, so a missing selector is
 * reported; a selector that the page can't parse ends the pass and posts the failure.
 */
export const injectUserCompleteDetailScript = (
  site: PageSite,
  selectors: ContactAutofillConfig,
  profile: Profile,
  phone: string | undefined,
) =>
  callInPage(fillFields, {
    site,
    first: [
      field('email', selectors.emailFieldSelector, profile?.email),
      field('firstName', selectors.firstNameFieldSelector, profile?.first_name),
      field('lastName', selectors.lastNameFieldSelector, profile?.last_name),
      field('fullName', selectors.fullNameFieldSelector, fullNameOf(profile)),
      field('phone', selectors.phoneNumberFieldSelector, phone),
    ],
    failure: 'contactDetailInjectionScriptError',
  });

/**
 * Takes the value before the selector, unlike the functions above. An empty value gives a script
 * that fills nothing and reports nothing.
 */
const injectOne = (type: string) => (site: PageSite, value: string, selector: string | undefined) =>
  callInPage(fillFields, { site, first: value ? [field(type, selector, value)] : [] });

export const injectCardNumberScript = injectOne('cardNumber');
export const injectCVVNumberScript = injectOne('cvv');
export const injectCardExpiryScript = injectOne('expiry');
export const injectUserNameScript = injectOne('fullName');

export type CardValues = {
  cardNumber: string;
  /** "MM/YY" */
  expiry: string;
  cvv: string;
};

/** The whole card form. The fields after the number wait for the security code's, which many forms bring up late. */
export function injectCardDetailsScript(
  site: PageSite,
  selectors: CardAutofillConfig,
  { cardNumber, expiry, cvv }: CardValues,
  profile: Profile,
) {
  // "04/27" gives month "04" and year "27", sent as "2027" to a separate year field. An empty part
  // stays empty, and its field is dropped below.
  const [month = '', year = ''] = expiry.split('/');
  // The page looks for the security code's field every 100 ms for about half a second, then fills
  // the rest even if it never came. Without a selector for it, the rest follows after 100 ms.
  // Fields lacking a selector or value are left out, so they raise no fault.
  return callInPage(fillFields, {
    site,
    first: [field('cardNumber', selectors.cardNumberFieldSelector, cardNumber)].filter(isGiven),
    awaited: selectors.cvvFieldSelector,
    then: [
      field('expiry', selectors.expiryFieldSelector, expiry),
      field('firstName', selectors.firstNameFieldSelector, profile?.first_name),
      field('lastName', selectors.lastNameFieldSelector, profile?.last_name),
      field('fullName', selectors.fullNameFieldSelector, profile?.first_name && fullNameOf(profile)),
      field('cvv', selectors.cvvFieldSelector, cvv),
      field('expiryYear', selectors.expiryYearFieldSelector, year && `20${year}`),
      field('expiryMonth', selectors.expiryMonthFieldSelector, month),
    ].filter(isGiven),
    tellsEnd: true,
  });
}

/**
 * The other two selectors matter only if the radio button isn't there yet, and then both are
 * needed.
 */
export const clickRadioButtonScript = ({
  radioButtonSelector,
  editPaymentSelector,
  addCardSelector,
}: CardAutofillConfig) =>
  callInPage(openCardForm, {
    radio: radioButtonSelector,
    editPayment: editPaymentSelector,
    addCard: addCardSelector,
  });

export const inputFieldListenerScript = () => callInPage(reportFocus);
/**
 * Belongs in the top page, where it relays to the app what getAmazonIframeListenerScript's script
 * posts from inside the frame.
 */
export const injectListenerOnParentForIframe = () => callInPage(forwardFrames);
/**
 * The origin limits who receives the frame's messages: the browser delivers them only if the top
 * page has it.
 */
export const getAmazonIframeListenerScript = (frameSelector: string, retailerOrigin: string) =>
  callInPage(reportCardFrame, frameSelector, retailerOrigin);
