/*
 * Holds the state of one checkout at a time: its steps, offers, payment accounts, credits, plans
 * and disclosures. setCheckout decides whether earlier choices survive, and later actions fill in
 * or change single parts. Selected accounts and offers are copies found by token or uuid in the
 * lists held here, so they are looked up again when those lists are replaced. Cases either change
 * the Immer draft or return a whole new state, never both.
 */
import { createReducer } from '@reduxjs/toolkit';
import * as actions from './checkoutActions';
import type {
  Addon,
  CheckoutError,
  CheckoutObject,
  CheckoutPaymentMethod,
  CheckoutPromo,
  CheckoutSpend,
  Disclosure,
  LoanTerm,
  LoanTermsMetadata,
  ServiceFee,
  UpsellProduct,
} from './types';
import { handleUpsellResponse } from './upsellHelpers';

export type CheckoutState = {
  /**
   * Undefined until setCheckout and again after a reset; updateCheckoutData changes nothing while
   * it is.
   */
  checkout?: CheckoutObject;
  /**
   * The steps still ahead, next one first.
   */
  nextSteps: string[];
  isCheckoutExpired: boolean;
  /** The order is being placed. */
  isLoading: boolean;
  isPlaced: boolean;
  xhrError?: CheckoutError;
  userVerificationOptions: string[];

  loanTerms: LoanTerm[];
  loanTermsMetadata?: LoanTermsMetadata;
  vorplaOffers: LoanTerm[];
  nonVorplaOffers: LoanTerm[];
  trueZeroNonVorplaOffers: LoanTerm[];
  shouldShowMonthlyOption: boolean;
  /** Picked in the chooser. It is the `selectedLoanTerm` once the back end has taken it. */
  popupOffer?: LoanTerm;
  /**
   * Raised by selectingOffer and lowered by completeSelectOffer, so a choice that fails needs the
   * latter too.
   */
  isSelectingOffer: boolean;
  /**
   * Found again by uuid when updateLoanTerms brings new terms, and undefined if its uuid is no
   * longer among them.
   */
  selectedLoanTerm?: LoanTerm;
  serviceFee?: ServiceFee;
  vorplaBackPercentage: number;

  paymentMethods: CheckoutPaymentMethod[];
  selectedDownPaymentAccount?: CheckoutPaymentMethod;
  selectedScheduledPaymentAccount?: CheckoutPaymentMethod;

  /**
   * Credits and discounts share this list; is_discount tells them apart when one kind is replaced.
   */
  vorplaSpends: CheckoutSpend[];
  potentialPromoAvailable: boolean;
  hasSpendsFromPromo: boolean;
  appliedCode: string;
  promos: CheckoutPromo[];
  promosError?: string;
  availableVorplaBalance: number;
  usableVorplaBalance: number;

  upsellProduct: UpsellProduct | null;
  orbixProduct: UpsellProduct | null;
  /** The name of the plan that an earlier try of this order joined, and paid for. */
  joinedPlan?: string;
  specialDiscountShown: boolean;
  availableAddons: Addon[];
  addonSelection: Record<string, boolean>;
  disclosures: Disclosure[];
};

/**
 * Also the start for a checkout with another uuid, so a default given here is restored between
 * checkouts. Optional fields that are missing here go back to undefined.
 */
const initialState: CheckoutState = {
  nextSteps: [],
  isCheckoutExpired: false,
  isLoading: false,
  isPlaced: false,
  userVerificationOptions: [],
  loanTerms: [],
  vorplaOffers: [],
  nonVorplaOffers: [],
  trueZeroNonVorplaOffers: [],
  shouldShowMonthlyOption: false,
  isSelectingOffer: false,
  vorplaBackPercentage: 0,
  paymentMethods: [],
  vorplaSpends: [],
  potentialPromoAvailable: false,
  hasSpendsFromPromo: false,
  appliedCode: '',
  promos: [],
  availableVorplaBalance: 0,
  usableVorplaBalance: 0,
  upsellProduct: null,
  orbixProduct: null,

  specialDiscountShown: false,
  availableAddons: [],
  addonSelection: {},
  disclosures: [],
};

/**
 * An unknown token gives undefined, so assigning the result drops an earlier choice.
 */
const methodOf = (state: CheckoutState, token?: string) =>
  state.paymentMethods.find((one) => one.token === token);

/**
 * Matched by type, as the id is optional. With two of one type, the first is found.
 */
const disclosureOf = (state: CheckoutState, { disclosure_type }: Disclosure) =>
  state.disclosures.find((one) => one.disclosure_type === disclosure_type);

/**
 * A discount that needs an opt-in comes with a plan, so removing the code must leave it.
 */
const isOfPromoCode = (spend: CheckoutSpend) => spend.is_discount && !spend.require_user_opt_in;

/** Nothing of one checkout shows in the next. Read again, the same one keeps what the shopper has chosen. */
function withCheckout(state: CheckoutState, checkout: CheckoutObject): CheckoutState {
  // With 'a' held, reading 'a' again keeps the offers and a shopper's accept_on_complete, even a
  // false one, because ?? only passes over null and undefined. Reading 'b' starts from
  // initialState, where no disclosure is found, and the back end's value stands.
  const kept = state.checkout?.uuid === checkout.uuid ? state : initialState;
  return {
    ...kept,
    checkout,
    disclosures: checkout.disclosures.map((disclosure) => ({
      ...disclosure,
      accept_on_complete: disclosureOf(kept, disclosure)?.accept_on_complete ?? disclosure.accept_on_complete,
    })),
    availableAddons: checkout.available_add_ons,
    availableVorplaBalance: checkout.available_vorpla_balance_in_cents ?? 0,
    potentialPromoAvailable: !!checkout.potential_promo_available,
  };
}

/** The reducer of an action whose payload is one field. */
const into =
  <Field extends keyof CheckoutState>(field: Field) =>
  (state: CheckoutState, { payload }: { payload: CheckoutState[Field] }) => {
    // Changes the draft and returns nothing, which Immer takes as the next state. Field ties the
    // payload to the field's own type: into('isLoading') takes a boolean.
    state[field] = payload;
  };

export const purchaseRequestCheckoutReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.setCheckout, (state, { payload }) => withCheckout(state, payload))
    .addCase(actions.resetCheckoutState, () => initialState)
    .addCase(actions.updateCheckoutData, (state, { payload }) => {
      if (!state.checkout) return;
      // Object.assign returns the merged checkout, so a payload without an account keeps the uuid
      // held before, and both selections are looked up from the result.
      const { down_payment_account_uuid, scheduled_payment_account_uuid } = Object.assign(
        state.checkout,
        payload,
      );
      state.selectedDownPaymentAccount = methodOf(state, down_payment_account_uuid);
      state.selectedScheduledPaymentAccount = methodOf(state, scheduled_payment_account_uuid);
    })
    .addCase(actions.markOrderAsPlaced, (state) => {
      state.isPlaced = true;
    })
    .addCase(actions.expireCheckout, (state) => {
      state.isCheckoutExpired = true;
    })
    .addCase(actions.setLoading, into('isLoading'))
    .addCase(actions.xhrFailure, into('xhrError'))
    .addCase(actions.cancelXhrError, (state) => {
      state.xhrError = undefined;
    })

    .addCase(actions.moveToNextPage, (state, { payload }) => {
      // Drops steps from the front: moving by 2 in ['a', 'b', 'c'] leaves ['c'], and moving past
      // the end leaves an empty list.
      state.nextSteps.splice(0, payload.moveBy);
    })
    .addCase(actions.updateNextSteps, (state, { payload: { steps, replace } }) => {
      // With ['a'] held and ['b'] sent, replace gives ['b'], otherwise ['a', 'b'].
      state.nextSteps = replace ? steps : [...state.nextSteps, ...steps];
    })
    .addCase(actions.updateUserVerificationOptions, into('userVerificationOptions'))

    .addCase(actions.setOffers, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(actions.updateLoanTerms, (state, { payload }) => ({
      ...state,
      ...payload,
      selectedLoanTerm: payload.loanTerms.find(({ uuid }) => uuid === state.selectedLoanTerm?.uuid),
    }))
    .addCase(actions.updateLoanTermsMetadata, (state, { payload }) => {
      state.loanTermsMetadata = payload.metadata;
    })
    .addCase(actions.setShowMonthlyPaymentOption, into('shouldShowMonthlyOption'))
    .addCase(actions.selectPopupOffer, into('popupOffer'))
    .addCase(actions.selectingOffer, (state) => {
      state.isSelectingOffer = true;
    })
    .addCase(actions.completeSelectOffer, (state) => {
      state.isSelectingOffer = false;
    })
    .addCase(actions.selectLoanTerm, (state, { payload: { loanTerm } }) => {
      state.selectedLoanTerm = loanTerm;
      // The fee follows the offer: a term without one clears the fee of the term before.
      state.serviceFee = loanTerm.metadata?.service_fee;
    })
    .addCase(actions.setVorplaBackPercentage, into('vorplaBackPercentage'))
    .addCase(actions.updateServiceFee, into('serviceFee'))

    .addCase(actions.applyPromoSuccess, (state, { payload: { promo_code, applied_spends } }) => {
      // An answer that comes twice must not count a credit twice. Holding token 'x', an answer
      // with 'x' and 'y' adds just 'y'.
      const isNew = ({ token }: CheckoutSpend) => !state.vorplaSpends.some((one) => one.token === token);
      state.vorplaSpends.push(...applied_spends.filter(isNew));
      // A plan's promotion has no code, and leaves the one that was entered alone.
      if (!promo_code) return;
      state.hasSpendsFromPromo = true;
      state.appliedCode = promo_code;
    })
    .addCase(actions.removePromoSuccess, (state, { payload: { promoUUID } }) => {
      // With a promoUUID, the spends of that one promotion go. Without it, the entered code is
      // meant: its discounts go, while credits and a plan's opt-in discounts stay.
      state.vorplaSpends = state.vorplaSpends.filter((spend) =>
        promoUUID ? spend.promotion_uuid !== promoUUID : !isOfPromoCode(spend),
      );
      // Taking away a single promotion leaves the entered code in force.
      if (promoUUID) return;
      state.hasSpendsFromPromo = false;
      state.appliedCode = '';
    })
    .addCase(actions.getPromosSuccess, into('promos'))
    .addCase(actions.getPromosFailure, into('promosError'))
    .addCase(actions.setAvailableSpends, (state, { payload }) => {
      // Discounts only come with the answer that applies them.
      state.vorplaSpends = [...state.vorplaSpends.filter((spend) => spend.is_discount), ...payload];
    })
    .addCase(actions.setUsableVorplaBalance, into('usableVorplaBalance'))

    .addCase(actions.receivePaymentMethods, (state, { payload }) => {
      // Stored before the two lookups, because methodOf searches the list in the state.
      state.paymentMethods = payload.paymentMethods;
      state.selectedDownPaymentAccount = methodOf(state, payload.downPaymentTokenFromCheckout);
      state.selectedScheduledPaymentAccount = methodOf(state, payload.scheduledPaymentTokenFromCheckout);
    })
    .addCase(actions.setFirstPayAccount, (state, { payload }) => {
      state.selectedDownPaymentAccount = methodOf(state, payload);
    })

    .addCase(actions.setUpsellSubscriptionProducts, (state, { payload }) => ({
      ...state,
      ...handleUpsellResponse(payload.products, payload.isOnDemandWithOrbix),
    }))
    .addCase(actions.markPlanAsJoined, into('joinedPlan'))
    .addCase(actions.markSpecialDiscountAsShown, (state) => {
      state.specialDiscountShown = true;
    })
    .addCase(actions.setAddonSelection, into('addonSelection'))

    .addCase(actions.createDisclosureEventResponse, (state, { payload }) => {
      const disclosure = disclosureOf(state, payload.disclosure);
      // 'accepted' is final: a 'shown' that is recorded late must not take it back.
      if (disclosure && disclosure.disclosure_status !== 'accepted')
        disclosure.disclosure_status = payload.event;
    })
    .addCase(actions.setAcceptOnComplete, (state, { payload }) => {
      const disclosure = disclosureOf(state, payload.disclosure);
      // withCheckout carries this value over when the same checkout is read again.
      if (disclosure) disclosure.accept_on_complete = payload.value;
    }),
);
