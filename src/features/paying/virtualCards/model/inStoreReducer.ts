/*
 * Holds the state of the lasting card: its limits, the card itself, the programmes and the store
 * search. One function works out which fields an action changes, and the exported reducer lays
 * them over the old state. Requests raise the busy flags and outcomes lower them, while the calls
 * in between are made by sagas.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import * as actions from './inStoreActions';
import type { CardEntry, CpmStoreDetails, StoreLocation } from './types';

export type InStoreState = {
  /**
   * In cents. 0 stands here before any decision; undefined means that a decision came without a
   * limit, which the selectors turn into NaN.
   */
  user_limit_in_cents: number | undefined;
  user_usable_limit_in_cents: number | undefined;
  /** The lasting card: one entry at most. */
  cards: CardEntry[];
  isOnBoarding: boolean;
  /** The phone wallet's name for the card. */
  tokenRefereneID: string;
  /**
   * Raised by locking and fraud reports as well as by loads, so it means that the card is busy in
   * any of these ways.
   */
  loadingCardData: boolean;
  cpms: CpmStoreDetails[];
  storeLocations: StoreLocation[];
  selectedCPMTag: string;
  loadingStoreLocations: boolean;
  haveStoreLocationsFailed: boolean;
  /** Why the last locking or unlocking was refused. */
  error: string;
  /** "done" for good once any load of the card has ended. */
  loadedCardDataOnce: 'initial' | 'inProgress' | 'done';
  /** Whether the last load of the card failed: then empty `cards` don't mean that the shopper has no card. */
  hasCardFailed: boolean;
  hasOnboardingFailed: boolean;
};

const initialState: InStoreState = {
  user_limit_in_cents: 0,
  user_usable_limit_in_cents: 0,
  cards: [],
  isOnBoarding: false,
  tokenRefereneID: '',
  loadingCardData: false,
  cpms: [],
  storeLocations: [],
  selectedCPMTag: '',
  loadingStoreLocations: false,
  haveStoreLocationsFailed: false,
  error: '',
  loadedCardDataOnce: 'initial',
  hasCardFailed: false,
  hasOnboardingFailed: false,
};

/** A chain that doesn't take the card, though the directory lists it. */
const isHidden = ({ store }: StoreLocation) => store?.toLowerCase() === 'gamestop';

/**
 * Returns only the fields to change. A key that is left out keeps its old value, but a key set to
 * undefined overwrites it: that is how a decision without limits clears them.
 */
function changeOf(state: InStoreState, action: actions.InStoreAction): Partial<InStoreState> | undefined {
  switch (action.type) {
    case actions.ONBOARD_CARD_REQUEST:
      return { isOnBoarding: true, hasOnboardingFailed: false };
    case actions.ONBOARD_CARD_SUCCESS: {
      if (!action.underwriting) return { isOnBoarding: false };
      const limit = action.underwriting.decisioning_status?.user_limit;
      return {
        user_limit_in_cents: limit?.user_limit_in_cents,
        user_usable_limit_in_cents: limit?.user_usable_limit_in_cents,
        isOnBoarding: false,
      };
    }
    case actions.ONBOARD_CARD_FAILURE:
      return { isOnBoarding: false, hasOnboardingFailed: true };
    case actions.VIRTUAL_CARD_DETAILS_REQUEST:
      // `hasCardFailed` is left alone here, so it goes on telling about the previous load until
      // this one ends.
      return {
        loadingCardData: true,
        loadedCardDataOnce: state.loadedCardDataOnce === 'done' ? 'done' : 'inProgress',
      };
    case actions.VIRTUAL_CARD_DETAILS_SUCCESS:
      // A loaded card also clears the error of an earlier lock attempt.
      return {
        cards: action.vorplaCards,
        loadedCardDataOnce: 'done',
        hasCardFailed: false,
        loadingCardData: false,
        error: '',
      };
    case actions.VIRTUAL_CARD_DETAILS_FAILURE:
      // The cards from an earlier load stay, so a failed refresh doesn't take the card off the
      // screen.
      return { loadedCardDataOnce: 'done', hasCardFailed: true, loadingCardData: false };
    case actions.GET_WALLET_TOKEN_SUCCESS:
      return { tokenRefereneID: action.tokenRefereneID };
    case actions.RETRIEVE_USER_CPMS_SUCCESS:
      return { cpms: action.cpms };
    case actions.GET_STORE_LOCATIONS_REQUEST:
      return { loadingStoreLocations: true, haveStoreLocationsFailed: false };
    case actions.GET_STORE_LOCATIONS_SUCCESS:
      return {
        storeLocations: action.storeLocations.filter((location) => !isHidden(location)),
        loadingStoreLocations: false,
      };
    case actions.GET_STORE_LOCATIONS_FAILURE:
      // The stores of the last successful search stay in the list; only the flag tells that they
      // don't belong to this one.
      return { loadingStoreLocations: false, haveStoreLocationsFailed: true };
    case actions.SET_SELECTED_CPM_TAG:
      return { selectedCPMTag: action.cpmTag };
    case actions.TOGGLE_LOCK_VC_REQUEST:
    case actions.REPORT_FRAUD_REQUEST:
      return { loadingCardData: true };
    case actions.TOGGLE_LOCK_VC_SUCCESS:
      // Copies each entry down to the card, because the old state must not be changed in place. An
      // 'ACTIVE' card becomes 'SUSPENDED' when locked; without a card the list stays empty.
      return {
        cards: state.cards.map((entry) => ({
          ...entry,
          virtual_card: { ...entry.virtual_card, state: action.isLocked ? 'SUSPENDED' : 'ACTIVE' },
        })),
      };
    case actions.TOGGLE_LOCK_VC_FAILURE:
      return { loadingCardData: false, error: action.error };
    case actions.CLEAR_TOGGLE_LOCK_VC_ERRORS:
      return { error: '' };
    case actions.REPORT_FRAUD_SUCCESS:
    case actions.REPORT_FRAUD_FAILURE:
      return { loadingCardData: false };
    default:
      return undefined;
  }
}

export function vorplaCardReducer(state = initialState, action: UnknownAction): InStoreState {
  // The cast is wider than the truth: actions of every kind arrive here, and the default case
  // answers undefined for the unknown ones.
  const change = changeOf(state, action as actions.InStoreAction);
  // Handing back the same object when nothing changes lets subscribers that compare by reference
  // skip their work.
  return change ? { ...state, ...change } : state;
}

type Nothing = Record<string, never>;
/**
 * One shared object, so that the default state is the same reference each time.
 */
const nothing: Nothing = {};
/** Joining a card programme keeps nothing in the state. */
export const programOnboardReducer = (state: Nothing = nothing): Nothing => state;
