import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { Store } from '@reduxjs/toolkit';
import { captureException, sendCrashReports } from '@/platform/crashReporting';
import { getVersion, phonePlatform } from '@/platform/device';
import { runAfterInteractions } from '@/platform/interactions';
import { fetchRemoteValues } from '@/platform/remoteValues';
import { useDisableEventsForCA, useFullstory } from '@/core/flags/featureFlags';
import { selectHaveFlagsFailed } from '@/core/flags/fetching';
import { selectHasPoorConnectionScreen } from '@/core/flags/questions';
import { getUserID, setShowPoorConnectionModalFFValue } from '@/core/storage/appStorage';
import { selectUserCountry, useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { selectIsGuestSession } from '@/core/store/shopperSelectors';
import {
  selectIsAdmitted,
  selectIsFirstContentPainted,
  selectIsInitializingApp,
  selectIsLoggedIn,
} from '@/core/store/splashReducer';
import { configureAppsFlyer } from '@/analytics/attribution';
import { initFullStory, setFullStoryUserVars } from '@/analytics/sessionReplay';
import { useSendIRClickIDQueryRequest } from '@/features/hubs/browser/model/clickId';
import { initializeExtension } from '@/features/hubs/browser/model/extensionPreferences';
import { useUpdateExtensionSplitRate } from '@/features/hubs/browser/model/useUpdateExtensionSplitRate';
import { getIpDetailsAndCookieConsentRequest } from '@/features/shopper/profile/model/profileManagementSlice';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { registerDevice } from '@/features/hubs/notifications/model/pushDevice';
import { fetchedFBRemoteConfigs } from '@/features/shopper/splash/model/splashSlice';
import { shouldForceUpdateRequest } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { initializeOscilar } from '@/features/shopper/creditBuilding/model/fraudData';
import { setAppCampaign } from '../routes/deepLinkSlice';
import { runLaterScript } from '../frontDoor/sharedScripts';
import { useRetryWhenBack } from '../hooks/useRetryWhenBack';
import { followMessage, initiateNotificationHandlers } from '../push';
import { handleDeepLinkUrl } from './handleDeepLinkUrl';
import { askForUserFlags, fetchGeneralFlags } from './remoteFlags';
import { checkAndRequestATT } from './trackingConsent';

const LONGEST_START_MS = 10_000;

/** What the app starts beside its first screen. Nothing here may hold that screen up. */
export function useAppServices(appState: string): void {
  useFlags();
  useFirstRequests();
  useLinksOfPartners();
  useBrowserExtension();
  useFraudProtection();
  usePushMessages();
  useSessionReplay();
  useCrashReports();
  useTrackingConsent(appState);
  usePoorConnectionFlag();
  // Should it fail, the screen that needs it asks again.
  useAfter(selectIsFirstContentPainted, () => void runLaterScript().catch(() => undefined));
}

const selectIsInitialised = (state: RootState) => !selectIsInitializingApp(state);

/** Runs a frame after that moment of the start has come. */
function useAfter(selectMoment: (state: RootState) => boolean, task: () => void): void {
  const hasCome = useAppSelector(selectMoment);
  const latest = useRef(task);
  useEffect(() => (hasCome ? runAfterInteractions(() => latest.current()) : undefined), [hasCome]);
}

function retryFlags(store: Store<RootState>): void {
  store.dispatch(fetchGeneralFlags());
  getUserID()
    .then((id) => id && selectIsAdmitted(store.getState()) && askForUserFlags(store, id))
    .catch(captureException);
}

/** Each country has its own back end, and so its own flags. The shopper's own come with the shopper. */
function useFlags(): void {
  const store = useStore<RootState>();
  const country = useAppSelector(selectUserCountry);
  const hasFailed = useAppSelector(selectHaveFlagsFailed);
  useEffect(() => {
    if (country) store.dispatch(fetchGeneralFlags());
  }, [country, store]);
  useRetryWhenBack(hasFailed, () => retryFlags(store));
}

function useFirstRequests(): void {
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();
  useAfter(selectIsInitialised, () => {
    fetchRemoteValues()
      .then(() => dispatch(fetchedFBRemoteConfigs()))
      .catch(captureException);
  });
  useAfter(selectIsFirstContentPainted, () => {
    // In Canada, where events wait for the consent, `askCanadiansSaga` has already sent this request.
    if (selectUserCountry(store.getState()) !== 'CA') dispatch(getIpDetailsAndCookieConsentRequest());
    getVersion()
      .then((version) => dispatch(shouldForceUpdateRequest({ version, platform: phonePlatform })))
      .catch(captureException);
  });
}

function useLinksOfPartners(): void {
  const store = useStore<RootState>();
  const [clickId, setClickId] = useState<string>();
  useSendIRClickIDQueryRequest(clickId);
  useAfter(selectIsInitialised, () => {
    const openLink = (url: string, resolvedFromWebLink: boolean) =>
      handleDeepLinkUrl(url, {
        dispatch: store.dispatch,
        resolvedFromWebLink,
        isLoggedIn: selectIsLoggedIn(store.getState()),
      });
    configureAppsFlyer(
      openLink,
      (campaign) => store.dispatch(setAppCampaign(campaign)),
      selectUserCountry(store.getState()) === 'CA',
      setClickId,
    ).catch(captureException);
  });
}

/** The service's extension in the phone's browser works for whoever is signed in here. */
function useBrowserExtension(): void {
  const isReady = useAppSelector(selectIsInitialised);
  const userId = useAppSelector((state) => (selectIsLoggedIn(state) ? selectProfile(state)?.id : undefined));
  useEffect(() => {
    if (isReady) void initializeExtension(String(userId ?? ''));
  }, [isReady, userId]);
  useUpdateExtensionSplitRate();
}

function useFraudProtection(): void {
  useAfter(selectIsFirstContentPainted, () => {
    initializeOscilar();
  });
}

function usePushMessages(): void {
  const store = useStore<RootState>();
  const isInitialised = useAppSelector(selectIsInitialised);
  useEffect(() => {
    if (!isInitialised) return;
    initiateNotificationHandlers({ onNotificationOpened: (message) => followMessage(store, message) });
  }, [isInitialised, store]);

  // The handlers above send the push token for whoever is signed in at the start. Whoever signs in later is
  // registered at once: payment reminders mustn't wait for the next start of the app.
  const who = useAppSelector((state) => {
    if (!selectIsLoggedIn(state)) return 'nobody';
    return selectIsGuestSession(state) ? 'guest' : 'shopper';
  });
  const registered = useRef<string>(undefined);
  useEffect(() => {
    if (!isInitialised) return;
    const isSomebodyNew = registered.current !== undefined && registered.current !== who;
    if (isSomebodyNew && who !== 'nobody') registerDevice(false).catch(captureException);
    registered.current = who;
  }, [isInitialised, who]);
}

/** Recordings wait for the same consent as events. */
function useSessionReplay(): void {
  const mayRecord = [useFullstory(), !useDisableEventsForCA()].every(Boolean);
  const isStarted = useRef(false);
  useEffect(() => {
    if (!mayRecord || isStarted.current) return;
    isStarted.current = true;
    initFullStory().then(setFullStoryUserVars).catch(captureException);
  }, [mayRecord]);
}

/** They wait for the same consent, and for the first screen: not for ever, as that may be what broke. */
function useCrashReports(): void {
  const mayReport = !useDisableEventsForCA();
  const isStartOver = useAppSelector(selectIsFirstContentPainted);
  useEffect(() => {
    const timer = setTimeout(() => sendCrashReports(mayReport), isStartOver ? 0 : LONGEST_START_MS);
    return () => clearTimeout(timer);
  }, [mayReport, isStartOver]);
}

function useTrackingConsent(appState: string): void {
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  useEffect(() => {
    checkAndRequestATT(isLoggedIn, appState);
  }, [appState, isLoggedIn]);
}

/** Stores the flag for the poor-connection screen: an offline start needs it, and can't fetch flags. */
function usePoorConnectionFlag(): void {
  const isScreenOn = useAppSelector(selectHasPoorConnectionScreen);
  useEffect(() => {
    if (isScreenOn === undefined) return;
    setShowPoorConnectionModalFFValue(isScreenOn ? 'yes' : 'no').catch(captureException);
  }, [isScreenOn]);
}
