/*
 * Loads what depends on the shopper's identity: profile, flags, card answers, sharing choice,
 * language and product rows. The single exported hook only calls the smaller ones, which don't
 * call each other and meet in the store: each selects the moment it waits for, and an effect
 * dispatches when that moment comes. Guests and standard accounts take different paths to their
 * flags. Where a request can fail, `useRetryWhenBack` repeats it when the shopper returns to the
 * app.
 */
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import type { Store } from '@reduxjs/toolkit';
import { onLongReturn } from '@/platform/app';
import { captureException } from '@/platform/crashReporting';
import { ConfigMap } from '@/core/config/configMap';
import { useIsAGuestUser, useIsStandardUser } from '@/core/flags/featureFlags';
import { selectAreLanguagesKnown, selectHaveFlagsFailed } from '@/core/flags/fetching';
import {
  selectAsksForSsnAtSignup,
  selectAsksToVerifySsn,
  selectFillsInSignupForms,
  selectHasAccertifyCheck,
} from '@/core/flags/questions';
import { setUserCountry } from '@/core/i18n/appStateReducer';
import { getGuestShopperUUID, setUserID } from '@/core/storage/appStorage';
import { selectUserCountry, useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { selectShopperId } from '@/core/store/shopperSelectors';
import {
  selectIsAdmitted,
  selectIsFirstContentPainted,
  selectIsInitializingApp,
  selectIsLoggedIn,
} from '@/core/store/splashReducer';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { getPinLoginFunnel, getSignupFunnel, getWebPageVisitedFunnel } from '@/analytics/funnels/funnels';
import { getMissedPaymentsRequest } from '@/features/paying/orders/model/orderActions';
import { selectMissedPaymentsStatus } from '@/features/paying/orders/model/orderSelectors';
import { selectAppLocale, selectSharingChoiceStatus } from '@/features/shopper/profile/model/menuSelectors';
import { getDataSharingConsentRequest } from '@/features/shopper/profile/model/menuSlice';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { initializeAccertify } from '@/features/shopper/creditBuilding/model/fraudData';
import { selectNoticesOutcome } from '@/features/stores/storeDirectory/model/state/noticesSelectors';
import {
  selectHaveProductRowsFailed,
  selectIsProductReloadDue,
} from '@/features/stores/storeDirectory/model/state/productsSelectors';
import { selectFirstDataRequestComplete } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import {
  forceRefetchProductCarouselData,
  getRecentlyViewedProductsRequest,
  resetForceRefetchProductCarouselData,
  viewNotificationsRequest,
} from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { useRetryWhenBack } from '../hooks/useRetryWhenBack';
import { askForUserFlags } from './remoteFlags';
import { fetchProducts } from './fetchProducts';
import { useCardDecision } from './useCardDecision';

/** What the app does in the background as it learns who the shopper is. */
export function useSignedInSteps(isCountryLoaded: boolean): void {
  useProfile();
  useCardDecision();
  useGuestFlags();
  useDataSharingConsent();
  useSharedLanguage();
  useFraudData(isCountryLoaded);
  useFunnelGroups();
  useMarketplaceProducts();
  useMissedNews();
}

/**
 * Has three separate tasks: to load a missing profile, to refresh it after a long absence, and to
 * pass on the shopper's id as soon as it is known.
 */
function useProfile(): void {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const isGuest = useIsAGuestUser();
  const userId = useAppSelector(selectShopperId);
  // Turns false when the profile lands, which ends the request's turn. Should the profile vanish
  // while the other conditions still hold, it is due again.
  const isDue = useAppSelector(
    (state) =>
      !selectProfile(state) &&
      !selectIsInitializingApp(state) &&
      selectIsLoggedIn(state) &&
      selectFirstDataRequestComplete(state),
  );

  useEffect(() => {
    if (isDue && !isGuest) dispatch(getProfile());
  }, [dispatch, isDue, isGuest]);

  // What can be spent may have changed meanwhile.
  const isAdmitted = useAppSelector(selectIsAdmitted);
  // What `onLongReturn` gives back serves as the effect's cleanup, so a shopper who is no longer
  // admitted isn't listened for.
  useEffect(
    () => (isAdmitted && !isGuest ? onLongReturn(() => dispatch(getProfile())) : undefined),
    [dispatch, isAdmitted, isGuest],
  );

  useEffect(() => {
    if (!userId) return;
    askForUserFlags(store, String(userId));
    // The event follows only once the id is stored. A failure in either step is reported and stops
    // nothing else.
    setUserID(String(userId)).then(GAEventCatalog.Initialize.SetMobileProductEvent).catch(captureException);
  }, [store, userId]);
}

/** A guest has no profile: their flags are chosen by the id that came with their token. */
function useGuestFlags(): void {
  const store = useStore<RootState>();
  const isGuest = useIsAGuestUser();
  const hasFailed = useAppSelector(selectHaveFlagsFailed);
  useEffect(() => {
    if (isGuest) fetchGuestFlags(store);
  }, [store, isGuest]);
  // Limited to guests, as the general retry in `useAppServices.ts` goes by the stored user id
  // instead.
  useRetryWhenBack(isGuest && hasFailed, () => fetchGuestFlags(store));
}

/**
 * Without a stored id nothing is sent. A repeated call does no harm, since `askForUserFlags` skips
 * an id that has been asked for.
 */
function fetchGuestFlags(store: Store<RootState>): void {
  getGuestShopperUUID()
    .then((id) => id && askForUserFlags(store, id))
    .catch(captureException);
}

/** Partners' offers wait until it is known that the shopper hasn't opted out. */
function useDataSharingConsent(): void {
  const dispatch = useAppDispatch();
  // Undefined until the first data is complete, so the request goes out once for each id and not
  // before the account's own data.
  const userId = useAppSelector((state) =>
    selectFirstDataRequestComplete(state) ? selectShopperId(state) : undefined,
  );
  const hasFailed = useAppSelector((state) => selectSharingChoiceStatus(state) === 'error');
  useEffect(() => {
    if (userId) dispatch(getDataSharingConsentRequest());
  }, [dispatch, userId]);
  useRetryWhenBack(hasFailed, () => dispatch(getDataSharingConsentRequest()));
}

/**
 * When the profile's language differs from the app's, the country is set again. Its watcher
 * (`localeSagas.ts`) picks the language that the shopper may have and saves it in the profile: the back end
 * writes to the shopper in that language.
 */
function useSharedLanguage(): void {
  const dispatch = useAppDispatch();
  const country = useAppSelector(selectUserCountry);
  // Reduced to a boolean, so a refreshed profile with the same language doesn't set off the effect
  // again. While the profile or the languages are unknown, nothing counts as different.
  const isOther = useAppSelector((state) => {
    const profile = selectProfile(state);
    return !!profile && selectAreLanguagesKnown(state) && profile.locale !== selectAppLocale(state);
  });
  useEffect(() => {
    if (isOther) dispatch(setUserCountry(country));
  }, [country, dispatch, isOther]);
}

function useFraudData(isCountryLoaded: boolean): void {
  const isOn = useAppSelector(selectHasAccertifyCheck);
  // The two conditions may come in either order: whichever is last starts the check.
  useEffect(() => {
    if (isCountryLoaded && isOn) initializeAccertify();
  }, [isCountryLoaded, isOn]);
}

function useFunnelGroups(): void {
  const asksForSsn = useAppSelector(selectAsksForSsnAtSignup);
  const asksToVerifySsn = useAppSelector(selectAsksToVerifySsn);
  const fillsInForms = useAppSelector(selectFillsInSignupForms);
  // The answers can arrive one by one, and each change runs all three lines. If `asksForSsn` comes
  // first and `fillsInForms` later, the signup funnel is given its group twice, so a group added
  // here has to bear repetition.
  useEffect(() => {
    if (asksForSsn) getSignupFunnel().addToGroup(['mobile_1685_ssn_for_signup']);
    if (asksToVerifySsn) getPinLoginFunnel().addToGroup(['mobile_1688_show_ssn_verification_modal']);
    if (fillsInForms) getWebPageVisitedFunnel().addToGroup(['login_signup_autofill']);
  }, [asksForSsn, asksToVerifySsn, fillsInForms]);
}

/** The shop's prompts ask for notices and missed payments only once, so requests that failed are repeated here. */
function useMissedNews(): void {
  const dispatch = useAppDispatch();
  // Notices and missed payments each have their own retry, so a failure of one doesn't repeat the
  // other.
  useRetryWhenBack(
    useAppSelector((state) => selectNoticesOutcome(state) === 'error'),
    () => dispatch(viewNotificationsRequest()),
  );
  useRetryWhenBack(
    useAppSelector((state) => selectMissedPaymentsStatus(state) === 'error'),
    () => dispatch(getMissedPaymentsRequest(0, 0)),
  );
}

function useMarketplaceProducts(): void {
  const dispatch = useAppDispatch();
  // Waiting for the first content keeps the product requests from competing with the first screen.
  const isDue = useAppSelector((state) => selectIsAdmitted(state) && selectIsFirstContentPainted(state));
  const isReloadDue = useAppSelector(selectIsProductReloadDue);
  const hasAccount = useIsStandardUser();
  // The toggle is read when the effect runs and isn't a dependency: a toggle that changes later
  // doesn't fetch by itself.
  useEffect(() => {
    if (isDue && ConfigMap.getCurrent().toggles.shopProductMarketPlace) fetchProducts(dispatch);
  }, [dispatch, isDue]);
  useEffect(() => {
    if (!isDue || !isReloadDue) return;
    // The mark is taken back before the toggle is checked, so it doesn't stay set where the
    // marketplace is off. The reset runs this effect once more, which then stops at its first
    // line, and the next reload shows up as a change again.
    dispatch(resetForceRefetchProductCarouselData());
    if (!ConfigMap.getCurrent().toggles.shopProductMarketPlace) return;
    fetchProducts(dispatch);
    // A start asks for these with the account's other data.
    if (hasAccount) dispatch(getRecentlyViewedProductsRequest());
  }, [dispatch, hasAccount, isDue, isReloadDue]);
  // Marks a reload as due instead of fetching here, so a retry takes the path of the effect above
  // and includes the recently viewed products, which `fetchProducts` leaves out.
  useRetryWhenBack(useAppSelector(selectHaveProductRowsFailed), () =>
    dispatch(forceRefetchProductCarouselData()),
  );
}
