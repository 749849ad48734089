/*
 * Keeps the shopper's approved amounts, virtual cards, checkout addresses, wallet data and cash
 * payments in one Redux slice. Much of the work comes as a request action that marks a status,
 * followed by a success or failure action. The reducers fetch nothing themselves, so a payload
 * that a request doesn't store is there for whoever handles the action outside the slice. Small
 * factories build the reducers that merely set a status; others also store or drop data. Card
 * details are kept per issuer token, while fields such as the checkout statuses are shared, so
 * overlapping requests of one kind write the same field.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { PlatformIsIOS } from '@/core/utils/general';
import type {
  AndroidProvisioningData,
  AppleProvisioningData,
  ApplePayParams,
  CardEntry,
  CardPreference,
  CashPayConfirmation,
  CashPayEligibility,
  PaymentBarcode,
  Provision,
  PurchaseRequest,
  VirtualCardPurchaseRequest,
} from './types';

/**
 * Usually runs from 'initial' through 'inProgress' to one of the two ends. The status of the
 * approved amounts skips 'inProgress' in this slice, so a view can't wait for that value there.
 */
export type FetchStatus = 'initial' | 'inProgress' | 'success' | 'failure';
export type UsageType = 'in_store' | 'online' | 'any' | '';

export type CheckoutRequest = { amountInCents: number; currencyCode: string };
export type OnDemandCheckoutRequest = CheckoutRequest & {
  associatedMerchantUUID?: string;
  usage_type: UsageType;
};
export type PaymentPlanRequest = {
  enabledPlan: 'pay-in-four' | 'pay-in-one';
  programToken: string;
  /** Called once the plan is stored. */
  onSuccess?: () => void;
};

type InStoreSliceState = {
  /** Approved amounts. */
  purchaseRequests: PurchaseRequest[];
  /**
   * Filled by the on-demand load, which also rewrites `purchaseRequests` from it. The plain load
   * replaces `purchaseRequests` alone and leaves this list as it was.
   */
  singleUseCards: VirtualCardPurchaseRequest[];
  /** How the last load of either list has ended. */
  purchaseRequestsStatus: FetchStatus;
  /** With number and code, by issuer token; only while a view shows them. */
  allCardDetails: Record<string, CardEntry | undefined>;
  /**
   * Has the same keys as `allCardDetails`. A missing key means that the card wasn't asked for, or
   * that its details were cleared.
   */
  getCardDetailsStatus: Record<string, FetchStatus | undefined>;
  vcPaymentPlans: CardPreference[];
  /**
   * Changes when the preferences are loaded. Saving the switch moves `setPaymentPlanStatus` but
   * not this value.
   */
  approvalAssistEnabled: boolean;
  getCardPreferencesStatus: FetchStatus;
  /** Also of switching approval assist on or off, which is saved with the payment plan. */
  setPaymentPlanStatus: FetchStatus;
  /**
   * Outlives its checkout: while the next one is being created, this is still the previous
   * address. Go by the status to know whether it is new.
   */
  purchaseRequestCheckoutUrl: string | undefined;
  purchaseRequestCheckoutUrlStatus: FetchStatus;
  onDemandV2PRCheckoutUrl: string | undefined;
  onDemandV2PRCheckoutUrlStatus: FetchStatus;
  deletePurchaseRequestStatus: FetchStatus;
  /** Waits to be handed to the phone's wallet (iOS). */
  provisionData: AppleProvisioningData | undefined;
  /** The same on Android. */
  androidProvisionData: AndroidProvisioningData | undefined;
  /** Both are of this card, by the token that asked for them. */
  provisionedCard: string | undefined;
  applePayCardProvisioningData: ApplePayParams | undefined;
  /**
   * The effect in `useFetchCardProvisioning` depends on this flag, so each flip runs that effect
   * again, which may ask for the card's wallet data anew.
   */
  fetchingCardProvisioning: boolean;
  /** A link asked for an amount. */
  purchaseAmountDeepLinkData: { amount?: number; openCheckout: boolean; merchantUUID?: string } | undefined;

  // Paying instalments in cash
  cashPayEligibilityStatus: FetchStatus;
  /** The answer, also when it is a denial. */
  cashPayEligibility: Partial<CashPayEligibility> | null;
  paymentBarcodeStatus: FetchStatus;
  paymentBarcode: PaymentBarcode | null;
  confirmCashPaymentStatus: FetchStatus;
  cashPaymentConfirmation: CashPayConfirmation | null;
};

const initialState: InStoreSliceState = {
  purchaseRequests: [],
  singleUseCards: [],
  purchaseRequestsStatus: 'initial',
  allCardDetails: {},
  getCardDetailsStatus: {},
  vcPaymentPlans: [],
  approvalAssistEnabled: false,
  getCardPreferencesStatus: 'initial',
  setPaymentPlanStatus: 'initial',
  purchaseRequestCheckoutUrl: undefined,
  purchaseRequestCheckoutUrlStatus: 'initial',
  onDemandV2PRCheckoutUrl: undefined,
  onDemandV2PRCheckoutUrlStatus: 'initial',
  deletePurchaseRequestStatus: 'initial',
  provisionData: undefined,
  androidProvisionData: undefined,
  provisionedCard: undefined,
  applePayCardProvisioningData: undefined,
  fetchingCardProvisioning: false,
  purchaseAmountDeepLinkData: undefined,
  cashPayEligibilityStatus: 'initial',
  cashPayEligibility: null,
  paymentBarcodeStatus: 'initial',
  paymentBarcode: null,
  confirmCashPaymentStatus: 'initial',
  cashPaymentConfirmation: null,
};

type State = InStoreSliceState;

/** For requests and outcomes that change nothing by themselves. */
const idle = () => {};

/**
 * Names the state's fields that hold a single FetchStatus. Other fields map to `never`, which
 * vanishes from the union: `purchaseRequestsStatus` stays, while `fetchingCardProvisioning`, a
 * boolean, drops out. So does `getCardDetailsStatus`, a record by token, which is why the card
 * detail reducers are written by hand.
 */
type StatusField = {
  [Field in keyof State]: State[Field] extends FetchStatus ? Field : never;
}[keyof State];
/**
 * Builds a reducer that sets one status and leaves all data alone, so a failed reload keeps what
 * was loaded before. As it takes no action argument, its action creator takes no payload.
 */
const mark = (field: StatusField, status: FetchStatus) => (state: State) => {
  state[field] = status;
};
/**
 * Like `mark`, but the unused action parameter gives the action creator its payload type. Nothing
 * of the payload enters the state, which matters for `PaymentPlanRequest`: it may carry a
 * function, and Redux state should stay serializable. P must be spelled out at the call, since no
 * argument reveals it.
 */
const markWith =
  <P>(field: StatusField, status: FetchStatus) =>
  (state: State, _action: PayloadAction<P>) => {
    state[field] = status;
  };

/** Another try after a failure is a first load again. */
const loadAmounts = (state: State) => {
  // After 'success' the status stays as it is, so reloading a list that is already there doesn't
  // look like a first load.
  if (state.purchaseRequestsStatus === 'failure') state.purchaseRequestsStatus = 'initial';
};

/**
 * Reducers here assign to an Immer draft, so the assignments yield a new state and don't mutate
 * the old one.
 */
const slice = createSlice({
  name: 'inStoreSlice',
  initialState,
  reducers: {
    // Approved amounts
    getPurchaseRequestsRequest: loadAmounts,
    // Replaces the whole list. An empty answer is a 'success' too, which tells "no amounts" from
    // "not loaded yet".
    getPurchaseRequestsSuccess(state, { payload }: PayloadAction<PurchaseRequest[]>) {
      state.purchaseRequests = payload;
      state.purchaseRequestsStatus = 'success';
    },
    getPurchaseRequestsFailure: mark('purchaseRequestsStatus', 'failure'),
    getOnDemandPurchaseRequestsRequest: loadAmounts,
    getOnDemandPurchaseRequestsSuccess(state, { payload }: PayloadAction<VirtualCardPurchaseRequest[]>) {
      state.singleUseCards = payload;
      state.purchaseRequestsStatus = 'success';
      // Keeps the amounts in the order of their cards, so that readers of `purchaseRequests`
      // needn't know which load ran. Two cards give two amounts; nothing is merged or filtered.
      state.purchaseRequests = payload.map(({ purchase_request }) => purchase_request);
    },
    getOnDemandPurchaseRequestsFailure: mark('purchaseRequestsStatus', 'failure'),
    /** The payload is the amount's uuid. */
    deletePurchaseRequestRequest: markWith<string>('deletePurchaseRequestStatus', 'inProgress'),
    deletePurchaseRequestSuccess: mark('deletePurchaseRequestStatus', 'success'),
    deletePurchaseRequestFailure: mark('deletePurchaseRequestStatus', 'failure'),
    /** Before every new question whether to cancel. */
    resetDeletePurchaseRequest: mark('deletePurchaseRequestStatus', 'initial'),

    // Checkouts of new amounts
    createPurchaseRequestCheckoutRequest: markWith<CheckoutRequest>(
      'purchaseRequestCheckoutUrlStatus',
      'inProgress',
    ),
    // Address and status change in one action, so whoever sees 'success' also finds the new
    // address.
    createPurchaseRequestCheckoutSuccess(state, { payload }: PayloadAction<string>) {
      state.purchaseRequestCheckoutUrl = payload;
      state.purchaseRequestCheckoutUrlStatus = 'success';
    },
    createPurchaseRequestCheckoutFailure: mark('purchaseRequestCheckoutUrlStatus', 'failure'),
    createOnDemandPRCheckoutRequest: markWith<OnDemandCheckoutRequest>(
      'onDemandV2PRCheckoutUrlStatus',
      'inProgress',
    ),
    createOnDemandPRCheckoutSuccess(state, { payload }: PayloadAction<string>) {
      state.onDemandV2PRCheckoutUrl = payload;
      state.onDemandV2PRCheckoutUrlStatus = 'success';
    },
    createOnDemandPRCheckoutFailure: mark('onDemandV2PRCheckoutUrlStatus', 'failure'),
    /**
     * Dispatch it as soon as the checkout is opened: as long as the status is "success", the checkout can open a second
     * time. The addresses stay: the page still reads them. A checkout that is still being created is dropped.
     */
    setUserSeenPurchaseRequestCheckout(state) {
      state.purchaseRequestCheckoutUrlStatus = 'initial';
      state.onDemandV2PRCheckoutUrlStatus = 'initial';
    },
    // Replaces the earlier link as a whole instead of merging: after `{ amount: 50, openCheckout:
    // true }`, a payload of `{ openCheckout: false }` leaves no amount behind.
    setPurchaseAmountDeepLinkData(
      state,
      { payload }: PayloadAction<NonNullable<State['purchaseAmountDeepLinkData']>>,
    ) {
      state.purchaseAmountDeepLinkData = payload;
    },
    resetPurchaseAmountDeepLinkData(state) {
      state.purchaseAmountDeepLinkData = undefined;
    },

    // Payment plan of the lasting card
    getCardPreferencesRequest: markWith<{ programToken: string }>('getCardPreferencesStatus', 'inProgress'),
    // Plans and switch come from one answer and are stored together, so a view can't see the new
    // plans beside the old switch.
    getCardPreferencesSuccess(
      state,
      { payload }: PayloadAction<{ approvalAssistEnabled: boolean; paymentPlans: CardPreference[] }>,
    ) {
      state.approvalAssistEnabled = payload.approvalAssistEnabled;
      state.vcPaymentPlans = payload.paymentPlans;
      state.getCardPreferencesStatus = 'success';
    },
    getCardPreferencesFailure: mark('getCardPreferencesStatus', 'failure'),
    setCardPaymentPlanRequest: markWith<PaymentPlanRequest>('setPaymentPlanStatus', 'inProgress'),
    setCardPaymentPlanSuccess: mark('setPaymentPlanStatus', 'success'),
    setCardPaymentPlanFailure: mark('setPaymentPlanStatus', 'failure'),
    setApprovalAssistEnableRequest: markWith<{ enabled: boolean; programToken: string }>(
      'setPaymentPlanStatus',
      'inProgress',
    ),
    setApprovalAssistEnableSuccess: mark('setPaymentPlanStatus', 'success'),
    setApprovalAssistEnableFailure: mark('setPaymentPlanStatus', 'failure'),

    // Single cards. The payload is the issuer token.
    getCardDetailsRequest(state, { payload: token }: PayloadAction<string>) {
      // Details fetched earlier stay in place during a reload; only this card's status moves.
      state.getCardDetailsStatus[token] = 'inProgress';
    },
    getCardDetailsSuccess(
      state,
      { payload: { cardDetails, token } }: PayloadAction<{ cardDetails?: CardEntry; token: string }>,
    ) {
      // Without a token there is no key to file the answer under, so it is ignored as a whole.
      if (!token) return;
      // An answer without details still counts as 'success' and keeps an entry stored before.
      // Readers must therefore check the entry itself, not just the status.
      if (cardDetails) state.allCardDetails[token] = cardDetails;
      state.getCardDetailsStatus[token] = 'success';
    },
    getCardDetailsFailure(state, { payload: token }: PayloadAction<string>) {
      state.getCardDetailsStatus[token] = 'failure';
    },
    /** Whoever showed a card's number dispatches it when they go away. */
    clearCardDetails(state, { payload: token }: PayloadAction<string>) {
      // Both keys are removed together. If the status stayed, the card would still read as
      // 'success' with its number gone.
      delete state.allCardDetails[token];
      delete state.getCardDetailsStatus[token];
    },

    // The phone's wallet
    /** What was prepared for another card must not be added in place of this one. */
    getOnDemandProvisionCardRequest(
      state,
      { payload }: PayloadAction<{ vcToken: string; provision: Provision }>,
    ) {
      // The later success action doesn't name its card, so the token has to be noted here, when
      // the data is asked for.
      state.provisionedCard = payload.vcToken;
      state.provisionData = undefined;
      state.androidProvisionData = undefined;
    },
    getOnDemandProvisionCardSuccess(
      state,
      { payload }: PayloadAction<AppleProvisioningData | AndroidProvisioningData>,
    ) {
      // The two kinds of data carry no tag to tell them apart, so the platform decides which field
      // is filled. The casts check nothing at run time.
      if (PlatformIsIOS) state.provisionData = payload as AppleProvisioningData;
      else state.androidProvisionData = payload as AndroidProvisioningData;
    },
    getOnDemandProvisionCardFailure: idle,
    /** Right after the data was handed to the wallet: it serves once. */
    resetProvisionData(state) {
      // The effect in `usePushToWallet` hands over whatever it finds here, so data left behind
      // could be submitted again. Android's data isn't touched: that hook reads it at each press
      // of the button, and it stays until the next provisioning request.
      state.provisionData = undefined;
    },
    // Success and failure must both lower this flag again; neither of them stores any data.
    getIssuedCardProvisioningRequest(state) {
      state.fetchingCardProvisioning = true;
    },
    getIssuedCardProvisioningSuccess(state) {
      state.fetchingCardProvisioning = false;
    },
    getIssuedCardProvisioningFailure(state) {
      state.fetchingCardProvisioning = false;
    },

    // Paying instalments in cash
    getCashPayEligibilityRequest(state, _action: PayloadAction<{ installmentUUIDs: string[] }>) {
      state.cashPayEligibilityStatus = 'inProgress';
      // The old answer belongs to other instalments perhaps, so its fees must not be seen while
      // the new question is open.
      state.cashPayEligibility = null;
    },
    getCashPayEligibilitySuccess(state, { payload }: PayloadAction<CashPayEligibility>) {
      state.cashPayEligibilityStatus = 'success';
      state.cashPayEligibility = payload;
    },
    // The payload is partial because a denial needn't have all the amounts, and null when there is
    // nothing to tell. Unlike the failures made with `mark`, this one overwrites the data.
    getCashPayEligibilityFailure(state, { payload }: PayloadAction<Partial<CashPayEligibility> | null>) {
      state.cashPayEligibilityStatus = 'failure';
      state.cashPayEligibility = payload;
    },
    getPaymentBarcodeDataRequest(state, _action: PayloadAction<{ requestUUID: string }>) {
      state.paymentBarcodeStatus = 'inProgress';
      // Dropped at the start, so a failed request leaves no barcode of an earlier payment on view.
      state.paymentBarcode = null;
    },
    getPaymentBarcodeDataSuccess(state, { payload }: PayloadAction<PaymentBarcode>) {
      state.paymentBarcodeStatus = 'success';
      state.paymentBarcode = payload;
    },
    getPaymentBarcodeDataFailure: mark('paymentBarcodeStatus', 'failure'),
    resetPaymentBarcodeData(state) {
      state.paymentBarcodeStatus = 'initial';
      state.paymentBarcode = null;
    },
    confirmCashPaymentRequest: markWith<{ requestUUID: string; barcodeUUID: string }>(
      'confirmCashPaymentStatus',
      'inProgress',
    ),
    // 'success' says that the question was answered, not that the money was taken: that is for the
    // status code to tell. A new request keeps the previous confirmation until this action or the
    // reset replaces it.
    confirmCashPaymentSuccess(state, { payload }: PayloadAction<CashPayConfirmation>) {
      state.confirmCashPaymentStatus = 'success';
      state.cashPaymentConfirmation = payload;
    },
    confirmCashPaymentFailure: mark('confirmCashPaymentStatus', 'failure'),
    resetConfirmCashPaymentStatus(state) {
      state.confirmCashPaymentStatus = 'initial';
      state.cashPaymentConfirmation = null;
    },
  },
});

export const {
  getPurchaseRequestsRequest,
  getPurchaseRequestsSuccess,
  getPurchaseRequestsFailure,
  getOnDemandPurchaseRequestsRequest,
  getOnDemandPurchaseRequestsSuccess,
  getOnDemandPurchaseRequestsFailure,
  deletePurchaseRequestRequest,
  deletePurchaseRequestSuccess,
  deletePurchaseRequestFailure,
  resetDeletePurchaseRequest,
  createPurchaseRequestCheckoutRequest,
  createPurchaseRequestCheckoutSuccess,
  createPurchaseRequestCheckoutFailure,
  createOnDemandPRCheckoutRequest,
  createOnDemandPRCheckoutSuccess,
  createOnDemandPRCheckoutFailure,
  setUserSeenPurchaseRequestCheckout,
  setPurchaseAmountDeepLinkData,
  resetPurchaseAmountDeepLinkData,
  getCardPreferencesRequest,
  getCardPreferencesSuccess,
  getCardPreferencesFailure,
  setCardPaymentPlanRequest,
  setCardPaymentPlanSuccess,
  setCardPaymentPlanFailure,
  setApprovalAssistEnableRequest,
  setApprovalAssistEnableSuccess,
  setApprovalAssistEnableFailure,
  getCardDetailsRequest,
  getCardDetailsSuccess,
  getCardDetailsFailure,
  clearCardDetails,
  getOnDemandProvisionCardRequest,
  getOnDemandProvisionCardSuccess,
  getOnDemandProvisionCardFailure,
  resetProvisionData,
  getIssuedCardProvisioningRequest,
  getIssuedCardProvisioningSuccess,
  getIssuedCardProvisioningFailure,
  getCashPayEligibilityRequest,
  getCashPayEligibilitySuccess,
  getCashPayEligibilityFailure,
  getPaymentBarcodeDataRequest,
  getPaymentBarcodeDataSuccess,
  getPaymentBarcodeDataFailure,
  resetPaymentBarcodeData,
  confirmCashPaymentRequest,
  confirmCashPaymentSuccess,
  confirmCashPaymentFailure,
  resetConfirmCashPaymentStatus,
} = slice.actions;
/**
 * Hooks read this state as `state.inStoreSlice`, so the store has to mount the reducer under that
 * key.
 */
export const inStoreSliceReducer = slice.reducer;
