/*
 * Holds what the earn tab, its offer lists and its map share: position, permission, offers,
 * loading flags and errors. Screens dispatch a request action, whose reducer only marks the work
 * as running; the saga that watches the same action makes the call and dispatches success or
 * failure, which stores the result and lowers the flag. Lists are replaced whole by a success and
 * stay as they were after a failure, so old offers remain until new ones arrive or a clear action
 * removes them. The reducers assign to `state` directly, which is right only inside `createSlice`,
 * where Immer turns the changes into a new state.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { PermissionStatus } from '@/platform/permissions';
import type { Position } from '@/platform/location';
import type { IpDetails } from '@/features/shopper/profile/model/profileManagementSlice';
import { STAGING_LOCATION_LATITUDE, STAGING_LOCATION_LONGITUDE } from './earnConstants';
import type { EarningsBreakdown, EarnOfferMap, OfferCategoryRecord, OffersQuery } from './types';

/**
 * Both lists come from one saga run and are stored together.
 */
type LandingOffers = { TopOffers: EarnOfferMap[]; GasOffers: EarnOfferMap[] };

type State = {
  /** Nobody has pressed it on this phone yet. */
  isTabNew: boolean;
  /** Where the shopper is; see `isKnownPosition`. */
  region: Position;
  /**
   * Absent until the permission has been looked up.
   */
  statusPermission?: PermissionStatus;
  ipDetails?: IpDetails;
  /**
   * Kept apart from `ipDetails`, whose absence can't tell "not asked yet" from "asked and failed".
   */
  ipDetailsRequestStatus: 'initial' | 'fetching' | 'done' | 'error';
  /** The load that runs; 0 when none does. */
  runningLoad: number;
  /** Some load has: until then empty lists mean nothing. */
  hasBegun: boolean;
  /** Enrolled with the offers' partner. */
  upsideOnboardSuccess: boolean;
  /**
   * True from the enrolment request until its answer, whichever way it goes.
   */
  isOnboarding: boolean;
  /**
   * Shared by two failures, that of the landing offers and that of the enrolment. A new request
   * doesn't lower it; `clearLandingPageError` does.
   */
  landingPageError: boolean;
  isLandingOffersLoading: boolean;
  isClaimedOffersLoading: boolean;
  isFetchingMapOffers: boolean;
  /**
   * One field does here what a loading flag and a failure flag do for the claimed and map offers.
   */
  allOffersStatus: 'initial' | 'fetching' | 'done' | 'error';
  /** Where the open map looks for offers, once the shopper has gone somewhere with it. */
  mapArea?: { centre: Position; radius: number };
  isMapSearchModalOpen: boolean;
  isLocationPermissionModalOpen: boolean;
  /** What the map is to show once the question is answered. */
  categoriesAskedFor: string[];
  landingOffers: LandingOffers;
  claimedOffers: EarnOfferMap[];
  mapOffers: EarnOfferMap[];
  allOffers: EarnOfferMap[];
  offerCategoryList: OfferCategoryRecord[];
  /**
   * Absent until the first answer, so a shopper who has earned nothing differs from one whose
   * earnings aren't known.
   */
  earningsBreakdown?: EarningsBreakdown;
  /** Whether the last load failed. The `…ErrorCode` fields below can't tell: they are empty when no answer came. */
  haveMapOffersFailed: boolean;
  haveClaimedOffersFailed: boolean;
  allOffersErrorCode: string;
  mapOffersErrorCode: string;
  claimedOffersErrorCode: string;
};

/**
 * `region` starts at the position that stands for "not located yet", so `isKnownPosition` is false
 * until `setUpdateRegion` brings another. The optional fields are left out and read as undefined.
 */
const initialState: State = {
  isTabNew: false,
  region: { latitude: STAGING_LOCATION_LATITUDE, longitude: STAGING_LOCATION_LONGITUDE },
  ipDetailsRequestStatus: 'initial',
  runningLoad: 0,
  hasBegun: false,
  upsideOnboardSuccess: false,
  isOnboarding: false,
  landingPageError: false,
  isLandingOffersLoading: false,
  isClaimedOffersLoading: false,
  isFetchingMapOffers: false,
  allOffersStatus: 'initial',
  isMapSearchModalOpen: false,
  isLocationPermissionModalOpen: false,
  categoriesAskedFor: [],
  landingOffers: { TopOffers: [], GasOffers: [] },
  claimedOffers: [],
  mapOffers: [],
  allOffers: [],
  offerCategoryList: [],
  haveMapOffersFailed: false,
  haveClaimedOffersFailed: false,
  allOffersErrorCode: '',
  mapOffersErrorCode: '',
  claimedOffersErrorCode: '',
};

/**
 * The reducers ignore a query's content; the type is there so that the action creators demand what
 * the sagas need.
 */
type Query = PayloadAction<{ data: OffersQuery }>;
type Offers = PayloadAction<{ data: EarnOfferMap[] }>;
type Failure = PayloadAction<{ errorCode: string }>;

const slice = createSlice({
  name: 'earn',
  initialState,
  reducers: {
    setTabNew(state, { payload }: PayloadAction<boolean>) {
      state.isTabNew = payload;
    },
    // The payload is the load's number. It must not be 0, which means that none runs, and must
    // differ from that of a load still under way, or `earnLoadEnded` couldn't tell them apart.
    earnLoadBegan(state, { payload }: PayloadAction<number>) {
      state.runningLoad = payload;
      // Not taken back when the load ends: from then on an empty list can be a real answer.
      state.hasBegun = true;
    },
    /** Says nothing of a newer load. */
    earnLoadEnded(state, { payload }: PayloadAction<number>) {
      // If load 2 begins while load 1 runs, the end of 1 finds 2 here and changes nothing; the end
      // of 2 sets 0.
      if (state.runningLoad === payload) state.runningLoad = 0;
    },
    // Leaves `landingPageError` alone, so a retry that should hide the error has to clear it as
    // well.
    getLandingOffersRequest(state, _action: Query) {
      state.isLandingOffersLoading = true;
    },
    getLandingOffersSuccess(state, { payload }: PayloadAction<{ data: LandingOffers }>) {
      state.landingOffers = payload.data;
      state.isLandingOffersLoading = false;
    },
    // Carries no error code, unlike the failures of the other offer lists: the page only learns
    // that something went wrong.
    getLandingOffersFailure(state) {
      state.isLandingOffersLoading = false;
      state.landingPageError = true;
    },
    getClaimedOffersRequest(state, _action: PayloadAction<{ data: { coordinates: Position } }>) {
      state.isClaimedOffersLoading = true;
      // The last failure is forgotten as the new attempt starts, so an old error isn't shown
      // beside a running load.
      state.haveClaimedOffersFailed = false;
      state.claimedOffersErrorCode = '';
    },
    getClaimedOffersSuccess(state, { payload }: Offers) {
      state.claimedOffers = payload.data;
      state.isClaimedOffersLoading = false;
    },
    getClaimedOffersFailure(state, { payload }: Failure) {
      state.isClaimedOffersLoading = false;
      // Set besides the code, which is empty when the network gave no answer.
      state.haveClaimedOffersFailed = true;
      state.claimedOffersErrorCode = payload.errorCode;
    },
    // The offers already on the map stay while the next search runs, so the markers don't vanish
    // in between.
    getMapOffersRequest(state, _action: Query) {
      state.isFetchingMapOffers = true;
      state.haveMapOffersFailed = false;
      state.mapOffersErrorCode = '';
    },
    getMapOffersSuccess(state, { payload }: Offers) {
      state.mapOffers = payload.data;
      state.isFetchingMapOffers = false;
    },
    getMapOffersFailure(state, { payload }: Failure) {
      state.isFetchingMapOffers = false;
      state.haveMapOffersFailed = true;
      state.mapOffersErrorCode = payload.errorCode;
    },
    // Moves the status back from `done` or `error`, while the earlier list stays readable during
    // the search.
    getAllOffersRequest(state, _action: Query) {
      state.allOffersStatus = 'fetching';
      state.allOffersErrorCode = '';
    },
    getAllOffersSuccess(state, { payload }: Offers) {
      state.allOffers = payload.data;
      state.allOffersStatus = 'done';
    },
    getAllOffersFailure(state, { payload }: Failure) {
      state.allOffersStatus = 'error';
      state.allOffersErrorCode = payload.errorCode;
    },
    // Changes nothing, but has to exist: it creates the action that the saga watches.
    getOfferCategoriesRequest() {},
    getOfferCategoriesSuccess(state, { payload }: PayloadAction<{ data: OfferCategoryRecord[] }>) {
      state.offerCategoryList = payload.data;
    },
    // The failure leaves no trace in the state; the categories loaded before stay.
    getOfferCategoriesFailure() {},
    onboardUserToUpsideRequest(state) {
      state.isOnboarding = true;
    },
    onboardUserToUpsideSuccess(state) {
      state.isOnboarding = false;
      // Set by a success and lowered by no reducer here, so a later failed enrolment leaves it
      // true.
      state.upsideOnboardSuccess = true;
    },
    onboardUserToUpsideFailure(state) {
      state.isOnboarding = false;
      state.landingPageError = true;
    },
    // No loading flag is kept for the earnings; a screen can only see whether they are there.
    getEarningsBreakdownRequest() {},
    getEarningsBreakdownSuccess(state, { payload }: PayloadAction<EarningsBreakdown>) {
      state.earningsBreakdown = payload;
    },
    getEarningsBreakdownFailure() {},
    getIpDetailsRequest(state) {
      state.ipDetailsRequestStatus = 'fetching';
    },
    getIpDetailsSuccess(state, { payload }: PayloadAction<IpDetails>) {
      state.ipDetails = payload;
      state.ipDetailsRequestStatus = 'done';
    },
    // Details from an earlier success are kept, so `error` doesn't mean that `ipDetails` is
    // absent.
    getIpDetailsError(state) {
      state.ipDetailsRequestStatus = 'error';
    },
    // Empties the list only. A request under way isn't stopped, and its success fills the list
    // again.
    clearClaimedOffers(state) {
      state.claimedOffers = [];
    },
    clearLandingOffers(state) {
      state.landingOffers = { TopOffers: [], GasOffers: [] };
    },
    clearLandingPageError(state) {
      state.landingPageError = false;
    },
    clearIpDetails(state) {
      // Removes the key and resets the status with it, so the pair looks as if nothing had been
      // asked.
      delete state.ipDetails;
      state.ipDetailsRequestStatus = 'initial';
    },
    setStatusPermission(state, { payload }: PayloadAction<PermissionStatus>) {
      state.statusPermission = payload;
    },
    setUpdateRegion(state, { payload: { latitude, longitude } }: PayloadAction<Position>) {
      // Copies the two numbers only, so whatever else a position object carries stays out of the
      // store.
      state.region = { latitude, longitude };
    },
    showModalAskLocationPermission(state, { payload }: PayloadAction<boolean>) {
      state.isLocationPermissionModalOpen = payload;
    },
    // Replaces the whole list; an empty one asks for no category in particular.
    setCategoriesAskedFor(state, { payload }: PayloadAction<string[]>) {
      state.categoriesAskedFor = payload;
    },
    // A payload of undefined drops the area, as before the shopper moved the map.
    setMapArea(state, { payload }: PayloadAction<State['mapArea']>) {
      state.mapArea = payload;
    },
    setIsMapSearchModalOpen(state, { payload }: PayloadAction<boolean>) {
      state.isMapSearchModalOpen = payload;
    },
  },
});

export const {
  setTabNew,
  earnLoadBegan,
  earnLoadEnded,
  getLandingOffersRequest,
  getLandingOffersSuccess,
  getLandingOffersFailure,
  getClaimedOffersRequest,
  getClaimedOffersSuccess,
  getClaimedOffersFailure,
  getMapOffersRequest,
  getMapOffersSuccess,
  getMapOffersFailure,
  getAllOffersRequest,
  getAllOffersSuccess,
  getAllOffersFailure,
  getOfferCategoriesRequest,
  getOfferCategoriesSuccess,
  getOfferCategoriesFailure,
  onboardUserToUpsideRequest,
  onboardUserToUpsideSuccess,
  onboardUserToUpsideFailure,
  getEarningsBreakdownRequest,
  getEarningsBreakdownSuccess,
  getEarningsBreakdownFailure,
  getIpDetailsRequest,
  getIpDetailsSuccess,
  getIpDetailsError,
  clearClaimedOffers,
  clearLandingOffers,
  clearLandingPageError,
  clearIpDetails,
  setStatusPermission,
  setUpdateRegion,
  showModalAskLocationPermission,
  setCategoriesAskedFor,
  setMapArea,
  setIsMapSearchModalOpen,
} = slice.actions;
/**
 * Has to be mounted in the root reducer as `earnSlice`, the key that `selectIsEarnTabNew` reads.
 */
export const earnReducer = slice.reducer;
