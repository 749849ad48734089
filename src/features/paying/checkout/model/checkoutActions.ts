/*
 * Defines the Redux actions by which the checkout's progress is reported to the store, from the
 * loaded checkout through terms, promos, accounts and plans to its end. An action carries nothing,
 * one value passed on by withPayload, or an object that a small function builds from several
 * arguments. Nothing is requested or decided here. Handlers depend on the shape of each payload,
 * so changing one means changing whatever reads it.
 */
import { defineAction, withPayload } from '@/core/utils/defineAction';
import type { SubscriptionProduct } from '@/features/paying/plans/model/types';
import type {
  CheckoutAccounts,
  CheckoutError,
  CheckoutObject,
  CheckoutPaymentMethod,
  CheckoutPromo,
  CheckoutSpend,
  Disclosure,
  DisclosureEvent,
  LoanTerm,
  LoanTermsMetadata,
  PromoAnswer,
  ServiceFee,
} from './types';

/**
 * The generic keeps the literal: type('SET_LOADING') has the type
 * 'PURCHASE_REQUEST_CHECKOUT/SET_LOADING' and not just string, so TypeScript can tell the actions
 * apart.
 */
const type = <Name extends string>(name: Name) => `PURCHASE_REQUEST_CHECKOUT/${name}` as const;

export const SET_CHECKOUT_OBJECT = type('SET_CHECKOUT_OBJECT');
/** An action type of the service's contract. The app neither sends nor handles such an action. */
export const PAYMENT_FAILURE = type('PAYMENT_FAILURE');

export const setCheckout = defineAction(SET_CHECKOUT_OBJECT, withPayload<CheckoutObject>());
/**
 * Takes any subset of the account fields, where setCheckout needs a whole checkout.
 */
export const updateCheckoutData = defineAction(
  type('UPDATE_CHECKOUT_DATA'),
  withPayload<Partial<CheckoutAccounts>>(),
);
export const markOrderAsPlaced = defineAction(type('MARK_ORDER_AS_PLACED'));
/** The checkout has ended without an order, as far as anybody knows, but the back end may still be at it. */
export const checkoutPageFailed = defineAction(type('CHECKOUT_PAGE_FAILED'), withPayload<string>());
export const expireCheckout = defineAction(type('EXPIRE_CHECKOUT'));
export const resetCheckoutState = defineAction(type('RESET_CHECKOUT_STATE'));
export const setLoading = defineAction(type('SET_LOADING'), withPayload<boolean>());
/**
 * The error may be undefined, so a handler must cope with a failure that comes without details.
 */
export const xhrFailure = defineAction(type('XHR_FAILURE'), withPayload<CheckoutError | undefined>());
export const cancelXhrError = defineAction(type('CANCEL_XHR_ERROR'));

/**
 * A plain moveToNextPage() carries { moveBy: 1 }. The number isn't checked here, so zero and
 * negative values pass as well.
 */
export const moveToNextPage = defineAction(type('MOVE_TO_NEXT_PAGE'), (moveBy: number = 1) => ({
  payload: { moveBy },
}));
/**
 * `replace` only travels along; whoever handles the action has to act on it. For example,
 * updateNextSteps(['end']) carries { steps: ['end'], replace: true }.
 */
export const updateNextSteps = defineAction(
  type('UPDATE_NEXT_STEPS'),
  (steps: string[], replace: boolean = true) => ({
    payload: { steps, replace },
  }),
);
export const updateUserVerificationOptions = defineAction(
  type('UPDATE_USER_VERIFICATION_OPTIONS'),
  withPayload<string[]>(),
);

/**
 * The three lists have the same type, so the compiler won't notice if two of them are swapped.
 * Keep to the order of the parameters.
 */
export const setOffers = defineAction(
  type('SET_OFFERS'),
  (vorplaOffers: LoanTerm[], nonVorplaOffers: LoanTerm[], trueZeroNonVorplaOffers: LoanTerm[]) => ({
    payload: { vorplaOffers, nonVorplaOffers, trueZeroNonVorplaOffers },
  }),
);
/**
 * The list sits under `loanTerms` in the payload, whereas setAvailableSpends and getPromosSuccess
 * carry their list as the payload itself.
 */
export const updateLoanTerms = defineAction(type('UPDATE_LOAN_TERMS'), (loanTerms: LoanTerm[]) => ({
  payload: { loanTerms },
}));
export const updateLoanTermsMetadata = defineAction(
  type('UPDATE_LOAN_TERMS_METADATA'),
  (metadata: LoanTermsMetadata) => ({
    payload: { metadata },
  }),
);
export const setShowMonthlyPaymentOption = defineAction(
  type('SET_SHOW_MONTHLY_PAYMENT_OPTION'),
  withPayload<boolean>(),
);
/**
 * The payload is the term itself; selectLoanTerm wraps the same type in { loanTerm }. Handlers of
 * the two can't be exchanged.
 */
export const selectPopupOffer = defineAction(type('SELECT_POPUP_OFFER'), withPayload<LoanTerm>());
/**
 * This and completeSelectOffer carry no offer. The chosen term travels in selectPopupOffer or
 * selectLoanTerm.
 */
export const selectingOffer = defineAction(type('SELECTING_OFFER'));
export const completeSelectOffer = defineAction(type('COMPLETE_SELECT_OFFER'));
export const selectLoanTerm = defineAction(type('SELECT_LOAN_TERM'), (loanTerm: LoanTerm) => ({
  payload: { loanTerm },
}));
export const setVorplaBackPercentage = defineAction(
  type('SET_VORPLA_BACK_PERCENTAGE'),
  withPayload<number>(),
);
export const updateServiceFee = defineAction(type('UPDATE_SERVICE_FEE'), withPayload<ServiceFee>());

export const applyPromoSuccess = defineAction(type('APPLY_PROMO_SUCCESS'), withPayload<PromoAnswer>());
/**
 * A promo is named by its code or by its uuid, as in the request that removes it. The type also
 * lets both be left out.
 */
export const removePromoSuccess = defineAction(
  type('REMOVE_PROMO_SUCCESS'),
  withPayload<{ code?: string; promoUUID?: string }>(),
);
export const getPromosSuccess = defineAction(type('GET_PROMOS_SUCCESS'), withPayload<CheckoutPromo[]>());
export const getPromosFailure = defineAction(type('GET_PROMOS_FAILURE'), withPayload<string>());
export const setAvailableSpends = defineAction(type('SET_AVAILABLE_SPENDS'), withPayload<CheckoutSpend[]>());
export const setUsableVorplaBalance = defineAction(type('SET_USABLE_VORPLA_BALANCE'), withPayload<number>());

/**
 * Both tokens are optional strings, the one for the down payment first. One that is left out is
 * still a key of the payload, with the value undefined.
 */
export const receivePaymentMethods = defineAction(
  type('RECEIVE_PAYMENT_METHODS'),
  (
    paymentMethods: CheckoutPaymentMethod[],
    downPaymentTokenFromCheckout?: string,
    scheduledPaymentTokenFromCheckout?: string,
  ) => ({
    payload: { paymentMethods, downPaymentTokenFromCheckout, scheduledPaymentTokenFromCheckout },
  }),
);
export const setFirstPayAccount = defineAction(type('SET_FIRST_PAY_ACCOUNT'), withPayload<string>());

export const setUpsellSubscriptionProducts = defineAction(
  type('SET_UPSELL_SUBSCRIPTION_PRODUCTS'),
  (products: SubscriptionProduct[], isOnDemandWithOrbix: boolean) => ({
    payload: { products, isOnDemandWithOrbix },
  }),
);
export const markPlanAsJoined = defineAction(type('MARK_PLAN_AS_JOINED'), withPayload<string>());
export const markSpecialDiscountAsShown = defineAction(type('MARK_SPECIAL_DISCOUNT_AS_SHOWN'));
/**
 * A key that is absent reads as undefined, which differs from an explicit false.
 */
export const setAddonSelection = defineAction(
  type('SET_ADDON_SELECTION'),
  withPayload<Record<string, boolean>>(),
);

/**
 * Takes the same pair as createDisclosureEvent in the API, so one disclosure and event can serve
 * both the request and the store.
 */
export const createDisclosureEventResponse = defineAction(
  type('CREATE_DISCLOSURE_EVENT_RESPONSE'),
  (disclosure: Disclosure, event: DisclosureEvent) => ({ payload: { disclosure, event } }),
);
/**
 * The disclosure goes along with the flag, so a handler knows which one the value is for.
 */
export const setAcceptOnComplete = defineAction(
  type('SET_ACCEPT_ON_COMPLETE'),
  (disclosure: Disclosure, value: boolean) => ({
    payload: { disclosure, value },
  }),
);

/** The service's checkout page says that the shopper joined a plan on it. */
export const planJoinedOnPage = defineAction(type('PLAN_JOINED_ON_PAGE'));
