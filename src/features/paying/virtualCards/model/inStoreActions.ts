/*
 * Declares the actions through which screens, sagas and the reducer talk about the lasting card.
 * Apart from choosing a programme and clearing the lock error, they come in threes: a request, and
 * the success or failure that answers it. The creators give the payload its final shape, with
 * defaults for what is left out, so that the reducer can store fields as they are. The union at
 * the end is derived from the creators and gives the reducer its types.
 */
import { defineAction } from '@/core/utils/defineAction';
import type { Underwriting } from '@/features/stores/storeDirectory/model/types';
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
/**
 * The reducer has no case for the three types of sending a wallet token: neither the request nor
 * its outcome shows in this state.
 */
export const SEND_WALLET_TOKEN_REQUEST = 'inStore/SEND_WALLET_TOKEN_REQUEST';
export const SEND_WALLET_TOKEN_SUCCESS = 'inStore/SEND_WALLET_TOKEN_SUCCESS';
export const SEND_WALLET_TOKEN_FAILURE = 'inStore/SEND_WALLET_TOKEN_FAILURE';
/**
 * Of these three only the success changes the state, by storing the name that the wallet has for
 * the card.
 */
export const GET_WALLET_TOKEN_REQUEST = 'inStore/GET_WALLET_TOKEN_REQUEST';
export const GET_WALLET_TOKEN_SUCCESS = 'inStore/GET_WALLET_TOKEN_SUCCESS';
export const GET_WALLET_TOKEN_FAILURE = 'inStore/GET_WALLET_TOKEN_FAILURE';
/**
 * These three pass the reducer without a change as well, so this state can't tell whether the
 * request is still running.
 */
export const RESOLVE_DECISION_YELLOW_REQUEST = 'inStore/RESOLVE_DECISION_YELLOW_REQUEST';
export const RESOLVE_DECISION_YELLOW_SUCCESS = 'inStore/RESOLVE_DECISION_YELLOW_SUCCESS';
export const RESOLVE_DECISION_YELLOW_FAILURE = 'inStore/RESOLVE_DECISION_YELLOW_FAILURE';
export const RETRIEVE_USER_CPMS_REQUEST = 'inStore/RETRIEVE_USER_CPMS_REQUEST';
export const RETRIEVE_USER_CPMS_SUCCESS = 'inStore/RETRIEVE_USER_CPMS_SUCCESS';
export const RETRIEVE_USER_CPMS_FAILURE = 'inStore/RETRIEVE_USER_CPMS_FAILURE';
export const GET_STORE_LOCATIONS_REQUEST = 'inStore/GET_STORE_LOCATIONS_REQUEST';
export const GET_STORE_LOCATIONS_SUCCESS = 'inStore/GET_STORE_LOCATIONS_SUCCESS';
export const GET_STORE_LOCATIONS_FAILURE = 'inStore/GET_STORE_LOCATIONS_FAILURE';
/**
 * Has no outcome types: the reducer stores the tag as soon as it is chosen.
 */
export const SET_SELECTED_CPM_TAG = 'inStore/SET_SELECTED_CPM_TAG';
export const TOGGLE_LOCK_VC_REQUEST = 'inStore/TOGGLE_LOCK_VC_REQUEST';
export const TOGGLE_LOCK_VC_SUCCESS = 'inStore/TOGGLE_LOCK_VC_SUCCESS';
export const TOGGLE_LOCK_VC_FAILURE = 'inStore/TOGGLE_LOCK_VC_FAILURE';
/**
 * The text differs from the constant's name. It works because creator and reducer both use the
 * constant; the text only has to differ from that of every other action.
 */
export const CLEAR_TOGGLE_LOCK_VC_ERRORS = 'inStore/VIRTUAL_CARD_DETAILS_CLEAR_ERROR';
/**
 * The three fraud types have no `inStore/` prefix, so code that picks actions by that prefix would
 * pass them by.
 */
export const REPORT_FRAUD_REQUEST = 'REPORT_FRAUD_REQUEST';
export const REPORT_FRAUD_SUCCESS = 'REPORT_FRAUD_SUCCESS';
export const REPORT_FRAUD_FAILURE = 'REPORT_FRAUD_FAILURE';

/** Issues the card (`isSignUp`), or prepares the one that is there for the phone's wallet. */
export const onboardCardRequest = defineAction(
  ONBOARD_CARD_REQUEST,
  (
    virtualCardToken: string,
    programToken: string,
    isSignUp: boolean,
    provision?: Provision,
    shouldGetCard?: boolean,
  ) => ({ virtualCardToken, programToken, isSignUp, provision, shouldGetCard }),
);
/** Without a decision the limits stay: preparing a card for the wallet brings none. */
export const onboardCardSuccess = defineAction(ONBOARD_CARD_SUCCESS, (underwriting?: Underwriting) => ({
  underwriting,
}));
/**
 * The default covers a failure without a thrown error, such as an answer with an unexpected
 * status. The reducer notes only that onboarding failed and doesn't keep `errors`.
 */
export const onboardCardFailure = defineAction(ONBOARD_CARD_FAILURE, (errors: unknown = {}) => ({ errors }));

export const vorplaCardDetailsRequest = defineAction(VIRTUAL_CARD_DETAILS_REQUEST);
/**
 * Takes one card or a list and makes a list of either: `card` becomes `[card]`, while `[card]` and
 * `[]` keep their contents. `flat` opens one level only.
 */
export const vorplaCardDetailsSuccess = defineAction(
  VIRTUAL_CARD_DETAILS_SUCCESS,
  (answer: CardEntry[] | CardEntry) => ({ vorplaCards: [answer].flat() }),
);
/**
 * The reducer keeps the cards it already has and marks the load as failed; `errors` itself isn't
 * stored.
 */
export const vorplaCardDetailsFailure = defineAction(VIRTUAL_CARD_DETAILS_FAILURE, (errors: unknown) => ({
  errors,
}));

export const sendWalletToken = defineAction(SEND_WALLET_TOKEN_REQUEST, (tokenData: object) => ({
  tokenData,
}));
export const sendWalletTokenSuccess = defineAction(SEND_WALLET_TOKEN_SUCCESS);
export const sendWalletTokenFailure = defineAction(SEND_WALLET_TOKEN_FAILURE, (errors: unknown = {}) => ({
  errors,
}));

export const getWalletToken = defineAction(GET_WALLET_TOKEN_REQUEST, (tokenData: WalletTokenQuery) => ({
  tokenData,
}));
/**
 * The spelling `tokenRefereneID` is shared with the state field and its selector, so it can only
 * be changed in all of them together.
 */
export const getWalletTokenSuccess = defineAction(GET_WALLET_TOKEN_SUCCESS, (tokenRefereneID: string) => ({
  tokenRefereneID,
}));
export const getWalletTokenFailure = defineAction(GET_WALLET_TOKEN_FAILURE, (errors: unknown = {}) => ({
  errors,
}));

export const resolveYellowPath = defineAction(
  RESOLVE_DECISION_YELLOW_REQUEST,
  (data: { program_token: string }) => ({ data }),
);
export const resolveYellowPathSuccess = defineAction(RESOLVE_DECISION_YELLOW_SUCCESS);
export const resolveYellowPathFailure = defineAction(
  RESOLVE_DECISION_YELLOW_FAILURE,
  (errors: unknown = {}) => ({ errors }),
);

/**
 * Called without arguments, the action carries two empty strings and not undefined.
 */
export const retrieveUserCPMRequest = defineAction(
  RETRIEVE_USER_CPMS_REQUEST,
  (cpm_tag = '', locale = '') => ({ cpm_tag, locale }),
);
/**
 * The default replaces undefined but not null, so the api call has to turn an empty answer into a
 * list before it gets here.
 */
export const retrieveUserCPMSuccess = defineAction(
  RETRIEVE_USER_CPMS_SUCCESS,
  (cpms: CpmStoreDetails[] = []) => ({ cpms }),
);
export const retrieveUserCPMFailure = defineAction(RETRIEVE_USER_CPMS_FAILURE, (errors: unknown = {}) => ({
  errors,
}));

/** By point (`postalCode` empty) or by postal code (`lat` and `lng` -1). The distance is in miles. */
export const getStoreLocationsRequest = defineAction(
  GET_STORE_LOCATIONS_REQUEST,
  (group_tag: string, lat: number, lng: number, distance: number, postalCode: string) => ({
    group_tag,
    lat,
    lng,
    postalCode,
    distance,
  }),
);
/**
 * As with the programmes, only undefined becomes an empty list. The reducer filters these stores
 * before it keeps them.
 */
export const getStoreLocationsSuccess = defineAction(
  GET_STORE_LOCATIONS_SUCCESS,
  (storeLocations: StoreLocation[] = []) => ({ storeLocations }),
);
export const getStoreLocationsFailure = defineAction(GET_STORE_LOCATIONS_FAILURE, (errors: unknown = {}) => ({
  errors,
}));

export const setSelectedCPMTag = defineAction(SET_SELECTED_CPM_TAG, (cpmTag: string) => ({ cpmTag }));

/**
 * The tokens name the programme and the card for the api call. `card_alive` describes the card
 * before the change, and so decides the direction.
 */
type LockRecord = {
  /** The card can be used now: lock it. False unlocks it. */
  card_alive: boolean;
  programToken: string;
  vcToken: string;
  provision?: Provision;
};
/**
 * The fields lie directly on the action, which is where the saga reads them.
 */
export const lockUnlockVCRequest = defineAction(TOGGLE_LOCK_VC_REQUEST, (record: LockRecord) => ({
  ...record,
}));
/**
 * Tells the state after the change: a request with `card_alive` true ends here with `isLocked`
 * true, and the reducer then writes 'SUSPENDED'.
 */
export const lockUnlockVCSuccess = defineAction(TOGGLE_LOCK_VC_SUCCESS, (isLocked: boolean) => ({
  isLocked,
}));
/**
 * The code is the one the server gave, or 'unknown_error'. It stays in the state until the errors
 * are cleared or a load of the card succeeds.
 */
export const lockUnlockVCFailure = defineAction(TOGGLE_LOCK_VC_FAILURE, (error: string) => ({ error }));
export const clearErrors = defineAction(CLEAR_TOGGLE_LOCK_VC_ERRORS);

export const reportFraudRequest = defineAction(REPORT_FRAUD_REQUEST, (data: FraudReport) => ({ data }));
export const reportFraudSuccess = defineAction(REPORT_FRAUD_SUCCESS);
/**
 * The reducer only ends the busy state for this; the code isn't stored, since the `error` field
 * belongs to locking.
 */
export const reportFraudFailure = defineAction(REPORT_FRAUD_FAILURE, (error: string) => ({ error }));

/**
 * A creator has to be listed here before the reducer can have a case for its type: the switch
 * narrows by `type`, and a type outside the union doesn't compile there.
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
  | typeof lockUnlockVCSuccess
  | typeof lockUnlockVCFailure
  | typeof clearErrors
  | typeof reportFraudRequest
  | typeof reportFraudSuccess
  | typeof reportFraudFailure;
/** What changes the state; the reducer lets all other actions pass. */
export type InStoreAction = ReturnType<Creator>;
