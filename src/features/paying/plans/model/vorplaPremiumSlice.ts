/*
 * Keeps what the app knows of plans: their prices, the shopper's subscriptions, and how far each
 * join, cancellation, reactivation, offer or perk has come. A request action usually marks its
 * work as running, a watcher does the work, and a success or failure action records the end. The
 * table `places` links product ids to state fields, and is shared by the loading of prices, the
 * loading of subscriptions and `markChanged`. Cancelling and reactivating also share
 * `changingSubscriptionId`, which their requests set and their successes read.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RequestStatus } from '@/core/store/requestStatus';
import * as ids from './planConstants';
import type {
  CancelReason,
  CancelReasonData,
  PerkStatus,
  PlanEntitlement,
  SubscriptionCheckoutError,
  SubscriptionPerk,
  SubscriptionPlan,
  SubscriptionProduct,
  SubscriptionRenewOffer,
  UserSubscription,
} from './types';

/**
 * Both ids fill the same fields, so only one premium product is kept at a time: the one that comes
 * first in the answer.
 */
const PREMIUM = [ids.VORPLA_PREMIUM_PRODUCT_ID, ids.VORPLA_CA_PREMIUM_PRODUCT_ID];

/** Where the prices of a product are kept, and where the shopper's subscription of it. */
const places = [
  [PREMIUM, 'premiumPlan', 'userSubscription'],
  [[ids.VORPLA_LUMIVO_PRODUCT_ID], 'vorplaLumivoPlan', 'userLumivoSubscription'],
  [
    [ids.VORPLA_LUMIVO_WITH_SERVICE_FEE_PRODUCT_ID],
    'vorplaLumivoWithServiceFeePlan',
    'userLumivoWithServiceFeeSubscription',
  ],
  [[ids.VORPLA_ORBIX_PRODUCT_ID], 'vorplaOrbixPlan', 'userOrbixSubscription'],
  [[ids.VORPLA_SUBSCRIPTION_PRODUCT_ID], 'vorplaSubscriptionPlan', 'userVorplaSubscriptions'],
] as const satisfies [string[], string, string][];

/**
 * Because of `as const`, `Place[1]` and `Place[2]` are unions of the exact field names. A new row
 * in `places` thus adds its two fields to the state's type, and the loops below pick it up.
 */
type Place = (typeof places)[number];

/** Whether the shopper is a member isn't read from here, but from the cohorts. */
type VorplaPremiumState = Partial<Record<Place[1], SubscriptionPlan[]>> &
  Partial<Record<Place[2], UserSubscription>> & {
    /**
     * An error here leaves the prices of an earlier answer in place, so having prices doesn't mean
     * that the last load succeeded.
     */
    plansStatus: RequestStatus;
    /** The products of the newest answer. The prices of others are left from an earlier one, a guest's perhaps. */
    productsOnSale?: string[];
    /** Of the answer's first product, whichever that is: nothing is shown or charged by these two. */
    annualPlan?: SubscriptionPlan;
    monthlyPlan?: SubscriptionPlan;
    /**
     * Set together with `premiumPlan`, from the same product.
     */
    planEntitlements?: PlanEntitlement[];
    vorplaOrbixEntitlements?: PlanEntitlement[];
    subscriptionsStatus: RequestStatus;

    joinStatus: RequestStatus;
    joinError?: SubscriptionCheckoutError;
    /** A join of this product was sent, and nobody knows what became of it. */
    unconfirmedProductId?: string;
    /**
     * Apart from `joinStatus`: a join can be done while the back end has yet to report the new
     * plan as ready.
     */
    completionStatus: RequestStatus;
    waitlistStatus: RequestStatus;
    /**
     * Raised by `createPremiumCheckoutRequestStarted`; the request itself changes no state.
     */
    fetchingCheckoutUrl: boolean;
    checkoutUrl?: string;
    vwoJoinTestVariation?: string;

    /** The subscription that is being cancelled or reactivated. */
    changingSubscriptionId?: string;
    fetchingReactivateSubscription: boolean;
    reactivationIsSuccessful: boolean;
    cancelSubscriptionRequesting: boolean;
    subscriptionCancellationSuccessful: boolean;
    cancelReasons?: CancelReason[];
    cancelReasonsStatus: RequestStatus;

    subscriptionRenewOfferData?: SubscriptionRenewOffer[];
    subscriptionOfferRenewClaimStatus: RequestStatus;
    perks?: SubscriptionPerk[];
    updatingPerk: boolean;
    /**
     * Stays set until the next update is requested.
     */
    hasPerkUpdateFailed: boolean;
    avibraJoinBenefitsURL?: string;
  };
type State = VorplaPremiumState;

/**
 * The optional fields are left out, so undefined means that nothing has been loaded or recorded
 * for them.
 */
const initialState: State = {
  plansStatus: 'initial',
  subscriptionsStatus: 'initial',
  joinStatus: 'initial',
  completionStatus: 'initial',
  waitlistStatus: 'initial',
  fetchingCheckoutUrl: false,
  fetchingReactivateSubscription: false,
  reactivationIsSuccessful: false,
  cancelSubscriptionRequesting: false,
  subscriptionCancellationSuccessful: false,
  cancelReasonsStatus: 'initial',
  subscriptionOfferRenewClaimStatus: 'initial',
  updatingPerk: false,
  hasPerkUpdateFailed: false,
};

type OfUser<More = object> = { userId: string } & More;
export type PlanChoice = { planId: string; productId: string };
/** `planId` is the id of the subscription. */
export type Cancellation = { planId: string; userID: string; cancelReasonData?: CancelReasonData };

/** A reducer that sets fixed values. */
const sets =
  (values: Partial<State> = {}) =>
  (state: State) => {
    // `Object.assign` copies keys whose value is undefined, too. That is how `sets({ checkoutUrl:
    // undefined })` clears a field, while a key that isn't named stays as it was.
    Object.assign(state, values);
  };

/** The same for a request, whose payload is for its watcher. */
const asks = <Payload>(values?: Partial<State>): ((state: State, action: PayloadAction<Payload>) => void) =>
  sets(values);

/** A change that was made shows, even where the reload after it fails. */
function markChanged(state: State, status: UserSubscription['Status']) {
  // The id alone doesn't tell which product is changing, so every place is searched. If no held
  // subscription has that id, nothing changes.
  for (const [, , field] of places) {
    const held = state[field];
    if (held && held.ID === state.changingSubscriptionId) held.Status = status;
  }
}

const slice = createSlice({
  name: 'vorplaPremiumSlice',
  initialState,
  reducers: {
    getPremiumPlansRequest: sets({ plansStatus: 'inProgress' }),
    getPremiumPlansSuccess(state, { payload: products }: PayloadAction<SubscriptionProduct[]>) {
      state.plansStatus = 'done';
      // Replaced whole by each answer, and lists products that have no row in `places` as well.
      state.productsOnSale = products.map(({ ID }) => ID);
      for (const [productIds, field] of places) {
        const product = products.find(({ ID }) => productIds.some((id) => id === ID));
        // An empty answer skips every row: the stored prices stay, while `productsOnSale` becomes
        // an empty list.
        if (!product) continue;
        state[field] = product.Plans;
        if (field === 'premiumPlan') state.planEntitlements = product.Entitlements;
        if (field === 'vorplaOrbixPlan') state.vorplaOrbixEntitlements = product.Entitlements;
      }
      // Gives undefined for an empty answer or a missing frequency, and the old value then stays.
      // If the first product has only a monthly plan, `monthlyPlan` is renewed and `annualPlan` is
      // still that of an earlier answer.
      const first = (frequency: string) => products[0]?.Plans.find((plan) => plan.Frequency === frequency);
      state.annualPlan = first('Annual') ?? state.annualPlan;
      state.monthlyPlan = first('Monthly') ?? state.monthlyPlan;
    },
    getPremiumPlansFailure: sets({ plansStatus: 'error' }),

    getUserSubscriptionsRequest: sets({ subscriptionsStatus: 'inProgress' }),
    /** A plan that the answer doesn't list has ended. */
    getUserSubscriptionSuccess(state, { payload }: PayloadAction<UserSubscription[]>) {
      state.subscriptionsStatus = 'done';
      // Unlike the prices, each field is assigned even without a match. An answer with only an
      // Orbix subscription fills `userOrbixSubscription` and sets the other four to undefined. Of
      // several matches, the first is kept.
      for (const [productIds, , field] of places)
        state[field] = payload.find(({ ProductID }) => productIds.some((id) => id === ProductID));
    },
    getUserSubscriptionFailure: sets({ subscriptionsStatus: 'error' }),
    /** A change of a plan got no answer. What the plan's pages say about the next charge may soon be untrue. */
    subscriptionChangeUnconfirmed: sets(),

    createSubscriptionCheckoutRequest: asks<OfUser<PlanChoice>>({
      joinStatus: 'inProgress',
      joinError: undefined,
    }),
    createSubscriptionCheckoutSuccess: sets({ joinStatus: 'done', unconfirmedProductId: undefined }),
    createSubscriptionCheckoutFailure(state, { payload }: PayloadAction<SubscriptionCheckoutError>) {
      state.joinStatus = 'error';
      // `unconfirmedProductId` is left alone here: a failed answer to one join doesn't settle an
      // earlier one. Only a success or `setUnconfirmedJoin` changes it.
      state.joinError = payload;
    },
    setUnconfirmedJoin(state, { payload }: PayloadAction<string | undefined>) {
      // Without a payload this clears the mark.
      state.unconfirmedProductId = payload;
    },
    /** Forgets an outcome. A join that runs goes on to its own. */
    resetJoinState(state) {
      // 'done' and 'error' go back to 'initial', but 'inProgress' stays, so a running join still
      // shows as running after a reset.
      if (state.joinStatus !== 'inProgress') state.joinStatus = 'initial';
      state.joinError = undefined;
    },
    waitForSubscriptionCompletionRequest: sets({ completionStatus: 'inProgress' }),
    waitForSubscriptionCompletionSuccess: sets({ completionStatus: 'done' }),
    waitForSubscriptionCompletionFailure: sets({ completionStatus: 'error' }),
    setVwoJoinTestVariation(state, { payload }: PayloadAction<string>) {
      state.vwoJoinTestVariation = payload;
    },

    createPremiumCheckoutRequest: asks<PlanChoice>(),
    createPremiumCheckoutRequestStarted: sets({ fetchingCheckoutUrl: true, checkoutUrl: undefined }),
    createPremiumCheckoutSuccess(state, { payload }: PayloadAction<{ checkoutUrl: string }>) {
      state.fetchingCheckoutUrl = false;
      // The start of this checkout cleared the address, so one found here belongs to the newest
      // checkout and not to an earlier choice.
      state.checkoutUrl = payload.checkoutUrl;
    },
    /** Ends a failed reactivation, too. */
    createPremiumCheckoutFailure: sets({ fetchingCheckoutUrl: false, fetchingReactivateSubscription: false }),

    joinSubscriptionWaitlistRequest: asks<OfUser<{ cohort: string }>>({ waitlistStatus: 'inProgress' }),
    joinSubscriptionWaitlistSuccess: sets({ waitlistStatus: 'done' }),
    joinSubscriptionWaitlistFailure: sets({ waitlistStatus: 'error' }),

    cancelSubscriptionRequest(state, { payload }: PayloadAction<Cancellation>) {
      // Must come before the flag is raised. If a request for "s2" arrives while "s1" is being
      // cancelled, the id stays "s1", and the success marks the subscription that was really
      // cancelled.
      if (!state.cancelSubscriptionRequesting) state.changingSubscriptionId = payload.planId;
      state.cancelSubscriptionRequesting = true;
    },
    cancelSubscriptionSuccess(state) {
      state.cancelSubscriptionRequesting = false;
      state.subscriptionCancellationSuccessful = true;
      // A cancellation and a reactivation undo each other, so each success lowers the other's flag
      // and the two are never both set.
      state.reactivationIsSuccessful = false;
      // The outcome of an earlier claim doesn't outlive the cancellation.
      state.subscriptionOfferRenewClaimStatus = 'initial';
      // Relies on the id that the request stored, as the success action has no payload.
      markChanged(state, 'active-cancelled');
    },
    cancelSubscriptionFailure: sets({ cancelSubscriptionRequesting: false }),
    cancelSubscriptionResetState: sets({ subscriptionCancellationSuccessful: false }),
    getCancelSubscriptionReasonRequest: asks<{ productId: string }>({
      cancelReasons: undefined,
      cancelReasonsStatus: 'inProgress',
    }),
    getCancelSubscriptionReasonSuccess(state, { payload }: PayloadAction<CancelReason[]>) {
      // The request emptied the list, so one product's reasons don't stand in for another's while
      // these load or after a failure.
      state.cancelReasons = payload;
      state.cancelReasonsStatus = 'done';
    },
    getCancelSubscriptionReasonFailure: sets({ cancelReasonsStatus: 'error' }),

    reactivatePlanRequest(state, { payload }: PayloadAction<OfUser<{ subscriptionId: string }>>) {
      // The same guard as for cancelling: the id is taken only if no reactivation is running, and
      // before the flag goes up.
      if (!state.fetchingReactivateSubscription) state.changingSubscriptionId = payload.subscriptionId;
      state.fetchingReactivateSubscription = true;
    },
    reactivatePlanSuccess(state) {
      state.fetchingReactivateSubscription = false;
      state.reactivationIsSuccessful = true;
      state.subscriptionCancellationSuccessful = false;
      // Turns 'active-cancelled' back into 'active' at once, without waiting for a reload.
      markChanged(state, 'active');
    },
    resetReactivationState: sets({ reactivationIsSuccessful: false }),

    getSubscriptionRenewOfferRequest: asks<OfUser>(),
    getSubscriptionRenewOfferSuccess(state, { payload }: PayloadAction<SubscriptionRenewOffer[]>) {
      state.subscriptionRenewOfferData = payload;
    },
    getSubscriptionRenewOfferFailure: sets(),
    claimSubscriptionRenewOfferRequest: asks<OfUser<{ offerCohort: string }>>({
      subscriptionOfferRenewClaimStatus: 'inProgress',
    }),
    claimSubscriptionRenewOfferSuccess(state) {
      state.subscriptionOfferRenewClaimStatus = 'done';
      // Only the first offer is marked. With no offers loaded, or an empty list, the claim still
      // counts as done and nothing else changes.
      const offer = state.subscriptionRenewOfferData?.[0];
      if (offer) offer.Accepted = true;
    },
    claimSubscriptionRenewOfferFailure: sets({ subscriptionOfferRenewClaimStatus: 'error' }),
    resetSubscriptionOfferRenewClaimStatus: sets({ subscriptionOfferRenewClaimStatus: 'initial' }),
    clearSubscriptionRenewOfferData: sets({ subscriptionRenewOfferData: undefined }),

    getPerksRequest: asks<OfUser<{ type: string }>>(),
    getPerksSuccess(state, { payload }: PayloadAction<SubscriptionPerk[]>) {
      // The only place that writes the perks. `updatePerkSuccess` merely lowers its flag, so a
      // perk's new status shows once a fresh list arrives here.
      state.perks = payload;
    },
    getPerksFailure: sets(),
    updatePerkRequest: asks<OfUser<{ cohort: string; status: PerkStatus; type: string }>>({
      updatingPerk: true,
      hasPerkUpdateFailed: false,
    }),
    updatePerkSuccess: sets({ updatingPerk: false }),
    updatePerkFailure: sets({ updatingPerk: false, hasPerkUpdateFailed: true }),

    getAvibraJoinBenefitsURLRequest: asks<OfUser>(),
    getAvibraJoinBenefitsURLSuccess(state, { payload }: PayloadAction<{ url?: string }>) {
      // An answer without a `url` clears the one from before.
      state.avibraJoinBenefitsURL = payload.url;
    },
    getAvibraJoinBenefitsURLFailure: sets(),
  },
});

/**
 * `createSlice` builds each action's type from the slice's name and the reducer's key, as in
 * `vorplaPremiumSlice/resetJoinState`, so renaming a reducer renames its action as well.
 */
export const {
  getPremiumPlansRequest,
  getPremiumPlansSuccess,
  getPremiumPlansFailure,
  getUserSubscriptionsRequest,
  getUserSubscriptionSuccess,
  getUserSubscriptionFailure,
  subscriptionChangeUnconfirmed,
  createSubscriptionCheckoutRequest,
  createSubscriptionCheckoutSuccess,
  createSubscriptionCheckoutFailure,
  setUnconfirmedJoin,
  resetJoinState,
  waitForSubscriptionCompletionRequest,
  waitForSubscriptionCompletionSuccess,
  waitForSubscriptionCompletionFailure,
  setVwoJoinTestVariation,
  createPremiumCheckoutRequest,
  createPremiumCheckoutRequestStarted,
  createPremiumCheckoutSuccess,
  createPremiumCheckoutFailure,
  joinSubscriptionWaitlistRequest,
  joinSubscriptionWaitlistSuccess,
  joinSubscriptionWaitlistFailure,
  cancelSubscriptionRequest,
  cancelSubscriptionSuccess,
  cancelSubscriptionFailure,
  cancelSubscriptionResetState,
  getCancelSubscriptionReasonRequest,
  getCancelSubscriptionReasonSuccess,
  getCancelSubscriptionReasonFailure,
  reactivatePlanRequest,
  reactivatePlanSuccess,
  resetReactivationState,
  getSubscriptionRenewOfferRequest,
  getSubscriptionRenewOfferSuccess,
  getSubscriptionRenewOfferFailure,
  claimSubscriptionRenewOfferRequest,
  claimSubscriptionRenewOfferSuccess,
  claimSubscriptionRenewOfferFailure,
  resetSubscriptionOfferRenewClaimStatus,
  clearSubscriptionRenewOfferData,
  getPerksRequest,
  getPerksSuccess,
  getPerksFailure,
  updatePerkRequest,
  updatePerkSuccess,
  updatePerkFailure,
  getAvibraJoinBenefitsURLRequest,
  getAvibraJoinBenefitsURLSuccess,
  getAvibraJoinBenefitsURLFailure,
} = slice.actions;
export const vorplaPremiumReducer = slice.reducer;
