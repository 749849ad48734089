import type {
  CardAutofillConfig,
  ContactAutofillConfig,
  MerchantAutofillConfig,
} from '@/features/hubs/browser/model/autofillTypes';
import type { AutofillCouponConfig } from '@/features/hubs/browser/model/couponTypes';
import type { ListedStore } from './stores';

/** The checkouts of the demo stores differ as those of real ones do. */
export type ShopForm =
  /** Plain inputs. */
  | 'plain'
  /** Inputs that a framework controls: it undoes what didn't come through it. */
  | 'controlled'
  /** Month and year are chosen from lists; the field for a code opens with a press. */
  | 'lists'
  /** The card's fields come up late, behind a choice. */
  | 'late'
  /** A code reloads the page. */
  | 'reloading'
  /** The form for a new card lies two presses deep. */
  | 'wallet';

const forms: ShopForm[] = ['plain', 'controlled', 'lists', 'late', 'reloading'];
const chosen: Record<string, ShopForm> = {
  amazon: 'wallet',
  'maple-lane-toys': 'lists',
  'erable-cie': 'reloading',
  'lac-bleu-plein-air': 'plain',
};

export const formOf = ({ slug, id }: ListedStore): ShopForm => chosen[slug] ?? forms[(id - 1) % forms.length];

export const isFrench = ({ countries }: ListedStore) => !countries.includes('US');

const prefixes: Record<ShopForm, string> = {
  plain: '',
  controlled: 'checkout_',
  lists: 'billing-',
  late: 'order-',
  reloading: 'f-',
  wallet: 'ap-',
};

/** The id of a field in a store's form. */
export const fieldId = (form: ShopForm, name: string) => prefixes[form] + name;

export const asksForEither = (form: ShopForm) => form === 'late';

function contactFields(form: ShopForm): ContactAutofillConfig {
  const field = (name: string) => `[id="${fieldId(form, name)}"]`;
  return {
    ...(asksForEither(form)
      ? { emailOrPhoneNumberFieldSelector: field('contact'), emailFieldSelector: field('contact') }
      : { emailFieldSelector: field('email'), phoneNumberFieldSelector: field('phone') }),
    firstNameFieldSelector: field('first-name'),
    lastNameFieldSelector: field('last-name'),
  };
}

function cardFields(form: ShopForm): CardAutofillConfig {
  const field = (name: string) => `#${fieldId(form, name)}`;
  return {
    cardNumberFieldSelector: field('card-number'),
    cvvFieldSelector: field('card-cvc'),
    fullNameFieldSelector: field('card-name'),
    ...(form === 'lists'
      ? { expiryMonthFieldSelector: field('card-month'), expiryYearFieldSelector: field('card-year') }
      : { expiryFieldSelector: field('card-expiry') }),
    ...((form === 'late' || form === 'wallet') && { radioButtonSelector: field('pay-by-card') }),
    ...(form === 'wallet' && { editPaymentSelector: field('change'), addCardSelector: field('add-card') }),
  };
}

export const autofillConfigOf = (store: ListedStore): MerchantAutofillConfig => ({
  sites: [store.website],
  card: cardFields(formOf(store)),
  contact: contactFields(formOf(store)),
  cartTotalSelector: '[data-total]',
});

/** Codes are tried on the checkout's own page. */
export const couponConfigOf = (store: ListedStore): AutofillCouponConfig => ({
  urlPattern: `${store.website}/`,
  checkoutPageURLPattern: '/checkout(\\?|$)',
  priceSelector: '[data-total]',
  couponInputSelector: '#coupon-code',
  submitButtonSelector: '#apply-coupon',
  ...(formOf(store) === 'lists' && { preClickSequence: [{ selector: '#have-a-code', waitTime: 200 }] }),
  clearCouponSequence: [{ selector: '#remove-coupon', waitTime: formOf(store) === 'reloading' ? 1500 : 500 }],
});
