/*
 * Names and builds the actions for the shopper's card: issuing it, its details, wallet tokens,
 * programmes, store locations, locking and fraud reports. Most jobs run from a request to a
 * success or a failure, and the creators only shape the data; they send nothing themselves.
 * Because they return `as const`, each action keeps its literal `type`, by which the union at the
 * end can be narrowed.
 */
import type { Underwriting } from '@/features/storeDirectory/types';
import type {
  CardEntry,
  CpmStoreDetails,
  FraudReport,
  Provision,
  StoreLocation,
  WalletTokenQuery,
} from './types';

/** The shopper's lasting card, its programmes and the stores that take it. */

export const ONBOARD_CARD_REQUEST = 'inStore/ONBOARD_CARD_REQUEST';
export const ONBOARD_CARD_SUCCESS = 'inStore/ONBOARD_CARD_SUCCESS';
export const ONBOARD_CARD_FAILURE = 'inStore/ONBOARD_CARD_FAILURE';
export const VIRTUAL_CARD_DETAILS_REQUEST = 'inStore/VIRTUAL_CARD_DETAILS_REQUEST';
export const VIRTUAL_CARD_DETAILS_SUCCESS = 'inStore/VIRTUAL_CARD_DETAILS_SUCCESS';
export const VIRTUAL_CARD_DETAILS_FAILURE = 'inStore/VIRTUAL_CARD_DETAILS_FAILURE';
export const SEND_WALLET_TOKEN_REQUEST = 'inStore/SEND_WALLET_TOKEN_REQUEST';
export const SEND_WALLET_TOKEN_SUCCESS = 'inStore/SEND_WALLET_TOKEN_SUCCESS';
export const SEND_WALLET_TOKEN_FAILURE = 'inStore/SEND_WALLET_TOKEN_FAILURE';
export const GET_WALLET_TOKEN_REQUEST = 'inStore/GET_WALLET_TOKEN_REQUEST';
export const GET_WALLET_TOKEN_SUCCESS = 'inStore/GET_WALLET_TOKEN_SUCCESS';
export const GET_WALLET_TOKEN_FAILURE = 'inStore/GET_WALLET_TOKEN_FAILURE';
export const RESOLVE_DECISION_YELLOW_REQUEST = 'inStore/RESOLVE_DECISION_YELLOW_REQUEST';
export const RESOLVE_DECISION_YELLOW_SUCCESS = 'inStore/RESOLVE_DECISION_YELLOW_SUCCESS';
export const RESOLVE_DECISION_YELLOW_FAILURE = 'inStore/RESOLVE_DECISION_YELLOW_FAILURE';
export const RETRIEVE_USER_CPMS_REQUEST = 'inStore/RETRIEVE_USER_CPMS_REQUEST';
export const RETRIEVE_USER_CPMS_SUCCESS = 'inStore/RETRIEVE_USER_CPMS_SUCCESS';
export const RETRIEVE_USER_CPMS_FAILURE = 'inStore/RETRIEVE_USER_CPMS_FAILURE';
export const GET_STORE_LOCATIONS_REQUEST = 'inStore/GET_STORE_LOCATIONS_REQUEST';
export const GET_STORE_LOCATIONS_SUCCESS = 'inStore/GET_STORE_LOCATIONS_SUCCESS';
export const GET_STORE_LOCATIONS_FAILURE = 'inStore/GET_STORE_LOCATIONS_FAILURE';
export const SET_SELECTED_CPM_TAG = 'inStore/SET_SELECTED_CPM_TAG';
/**
 * Locking has a request, a failure and a clearing action here, but no success of its own.
 */
export const TOGGLE_LOCK_VC_REQUEST = 'inStore/TOGGLE_LOCK_VC_REQUEST';
export const TOGGLE_LOCK_VC_FAILURE = 'inStore/TOGGLE_LOCK_VC_FAILURE';
/**
 * The value doesn't follow the constant's name, so a search through logged actions has to use the
 * string.
 */
export const CLEAR_TOGGLE_LOCK_VC_ERRORS = 'inStore/VIRTUAL_CARD_DETAILS_CLEAR_ERROR';
/**
 * These three lack the `inStore/` prefix; code that picks actions by that prefix passes them over.
 */
export const REPORT_FRAUD_REQUEST = 'REPORT_FRAUD_REQUEST';
export const REPORT_FRAUD_SUCCESS = 'REPORT_FRAUD_SUCCESS';
export const REPORT_FRAUD_FAILURE = 'REPORT_FRAUD_FAILURE';

/** Issues the card (`isSignUp`), or prepares the one that is there for the phone's wallet. */
export const onboardCardRequest = (
  virtualCardToken: string,
  programToken: string,
  isSignUp: boolean,
  provision?: Provision,
  shouldGetCard?: boolean,
) =>
  ({
    type: ONBOARD_CARD_REQUEST,
    virtualCardToken,
    programToken,
    isSignUp,
    provision,
    shouldGetCard,
  }) as const;
/** Without a decision the limits stay: preparing a card for the wallet brings none. */
export const onboardCardSuccess = (underwriting?: Underwriting) =>
  ({ type: ONBOARD_CARD_SUCCESS, underwriting }) as const;
/**
 * Without details the errors become an empty object, which is still truthy, so a plain truth test
 * sees a failure.
 */
export const onboardCardFailure = (errors: unknown = {}) => ({ type: ONBOARD_CARD_FAILURE, errors }) as const;

export const vorplaCardDetailsRequest = () => ({ type: VIRTUAL_CARD_DETAILS_REQUEST }) as const;
/**
 * Accepts a list, a single card or nothing, and passes on an array in every case: [a, b] stays as
 * it is, a becomes [a], and null becomes []. The reducer needs no case for each shape.
 */
export const vorplaCardDetailsSuccess = (answer: CardEntry[] | CardEntry | null | undefined) =>
  ({
    type: VIRTUAL_CARD_DETAILS_SUCCESS,
    vorplaCards: Array.isArray(answer) ? answer : answer ? [answer] : [],
  }) as const;
export const vorplaCardDetailsFailure = (errors: unknown) =>
  ({ type: VIRTUAL_CARD_DETAILS_FAILURE, errors }) as const;

/**
 * Takes any object and passes it on unchanged under `tokenData`; the type checker does not look at
 * its fields.
 */
export const sendWalletToken = (tokenData: object) =>
  ({ type: SEND_WALLET_TOKEN_REQUEST, tokenData }) as const;
export const sendWalletTokenSuccess = () => ({ type: SEND_WALLET_TOKEN_SUCCESS }) as const;
export const sendWalletTokenFailure = (errors: unknown = {}) =>
  ({ type: SEND_WALLET_TOKEN_FAILURE, errors }) as const;

/**
 * Unlike the sending above, the query has a fixed type here, so a missing required field is found
 * at compile time.
 */
export const getWalletToken = (tokenData: WalletTokenQuery) =>
  ({ type: GET_WALLET_TOKEN_REQUEST, tokenData }) as const;
export const getWalletTokenSuccess = (tokenRefereneID: string) =>
  ({ type: GET_WALLET_TOKEN_SUCCESS, tokenRefereneID }) as const;
export const getWalletTokenFailure = (errors: unknown = {}) =>
  ({ type: GET_WALLET_TOKEN_FAILURE, errors }) as const;

export const resolveYellowPath = (data: { program_token: string }) =>
  ({ type: RESOLVE_DECISION_YELLOW_REQUEST, data }) as const;
export const resolveYellowPathSuccess = () => ({ type: RESOLVE_DECISION_YELLOW_SUCCESS }) as const;
export const resolveYellowPathFailure = (errors: unknown = {}) =>
  ({ type: RESOLVE_DECISION_YELLOW_FAILURE, errors }) as const;

/**
 * Both arguments may be left out and are then sent as empty strings, not as undefined.
 */
export const retrieveUserCPMRequest = (cpm_tag = '', locale = '') =>
  ({ type: RETRIEVE_USER_CPMS_REQUEST, cpm_tag, locale }) as const;
/**
 * The default steps in for undefined only. A null that gets past the types would reach the reducer
 * as null.
 */
export const retrieveUserCPMSuccess = (cpms: CpmStoreDetails[] = []) =>
  ({ type: RETRIEVE_USER_CPMS_SUCCESS, cpms }) as const;
export const retrieveUserCPMFailure = (errors: unknown = {}) =>
  ({ type: RETRIEVE_USER_CPMS_FAILURE, errors }) as const;

/** By point (`postalCode` empty) or by postal code (`lat` and `lng` -1). The distance is in miles. */
export const getStoreLocationsRequest = (
  group_tag: string,
  lat: number,
  lng: number,
  distance: number,
  postalCode: string,
) => ({ type: GET_STORE_LOCATIONS_REQUEST, group_tag, lat, lng, postalCode, distance }) as const;
/**
 * Called without an argument it reports an empty result, which is a success without stores and not
 * a failure.
 */
export const getStoreLocationsSuccess = (storeLocations: StoreLocation[] = []) =>
  ({ type: GET_STORE_LOCATIONS_SUCCESS, storeLocations }) as const;
export const getStoreLocationsFailure = (errors: unknown = {}) =>
  ({ type: GET_STORE_LOCATIONS_FAILURE, errors }) as const;

/**
 * Carries a plain tag and has no answer to wait for, so there is no success or failure beside it.
 */
export const setSelectedCPMTag = (cpmTag: string) => ({ type: SET_SELECTED_CPM_TAG, cpmTag }) as const;

/**
 * What is needed to lock or unlock one card. The first field holds the state before the change,
 * not the wanted one: true asks for a lock.
 */
type LockRecord = {
  /** The card can be used now: lock it. False unlocks it. */
  card_alive: boolean;
  programToken: string;
  vcToken: string;
  provision?: Provision;
};
/**
 * The type comes after the spread, so a field of that name in the record could not replace it.
 */
export const lockUnlockVCRequest = (record: LockRecord) =>
  ({ ...record, type: TOGGLE_LOCK_VC_REQUEST }) as const;
/**
 * A finished message as a string, while most failures above carry `errors` of unknown shape.
 */
export const lockUnlockVCFailure = (error: string) => ({ type: TOGGLE_LOCK_VC_FAILURE, error }) as const;
export const clearErrors = () => ({ type: CLEAR_TOGGLE_LOCK_VC_ERRORS }) as const;

export const reportFraudRequest = (data: FraudReport) => ({ type: REPORT_FRAUD_REQUEST, data }) as const;
export const reportFraudSuccess = () => ({ type: REPORT_FRAUD_SUCCESS }) as const;
/**
 * Also a string under `error`; a reader that looks for `errors` would find nothing.
 */
export const reportFraudFailure = (error: string) => ({ type: REPORT_FRAUD_FAILURE, error }) as const;

/**
 * Lists the creators whose actions the reducer is typed for. `ReturnType` spreads over this union
 * and gives one action type for each member. Sending a wallet token, for example, is left out: it
 * can still be dispatched, but a reducer case for it won't be typed until its creator is added
 * here.
 */
type Creator =
  | typeof onboardCardRequest
  | typeof onboardCardSuccess
  | typeof onboardCardFailure
  | typeof vorplaCardDetailsRequest
  | typeof vorplaCardDetailsSuccess
  | typeof vorplaCardDetailsFailure
  | typeof getWalletTokenSuccess
  | typeof retrieveUserCPMSuccess
  | typeof getStoreLocationsRequest
  | typeof getStoreLocationsSuccess
  | typeof getStoreLocationsFailure
  | typeof setSelectedCPMTag
  | typeof lockUnlockVCRequest
  | typeof lockUnlockVCFailure
  | typeof clearErrors
  | typeof reportFraudRequest
  | typeof reportFraudSuccess
  | typeof reportFraudFailure;
/** What changes the state; the reducer lets all other actions pass. */
export type InStoreAction = ReturnType<Creator>;
