import type { Store } from '@reduxjs/toolkit';
import { captureException } from '@/platform/crashReporting';
import { setUserCountry } from '@/core/i18n/appStateReducer';
import { getUserID } from '@/core/storage/appStorage';
import { selectIsCountryKnown } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { selectIsGuestSession, selectIsSimpleAccount } from '@/core/store/shopperSelectors';
import {
  appInitialized,
  selectIsAdmitted,
  selectIsInitializingApp,
  selectIsLockKnown,
  selectIsLoggedIn,
  selectIsStatusAnswered,
} from '@/core/store/splashReducer';
import { prepareProductEvents } from '@/analytics/events/productEvents';
import { isSessionKept } from '@/features/shopper/auth/model/session/storedSession';
import { keepStageOfSession } from '@/features/shopper/auth/model/chooseStageFor';
import { selectHasSplashPlayed } from '@/features/shopper/splash/model/splashSelectors';
import { findOutWhoIsHere } from '@/features/shopper/splash/model/startUp';
import { loadFirstHomeData } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { preloadRoute } from '../routes/RouteStack';
import { firstTab } from '../tabs/firstTab';
import { tabs } from '../tabs/tabs';
import { recallEarnTab } from '../tabs/useCachedIsShowEarnTabEnabled';
import { askForUserFlags } from './remoteFlags';

type AppStore = Store<RootState>;

/** Calls back once, within the change of the state that meets the condition: before anything is drawn from it. */
function when(store: AppStore, isMet: (state: RootState) => boolean, then: () => void): void {
  let isOver = false;
  const look = () => {
    if (isOver || !isMet(store.getState())) return;
    isOver = true;
    stop();
    then();
  };
  const stop = store.subscribe(look);
  look();
}

const isTurnedAway = (state: RootState) => !selectIsInitializingApp(state) && !selectIsLoggedIn(state);

const isAllKnown = (state: RootState) =>
  selectIsCountryKnown(state) && selectIsLockKnown(state) && selectIsStatusAnswered(state);

/** While the splash still plays and the tabs are being drawn, but never ahead of the lock. */
function askForFirstTab(store: AppStore, userId: string | null): void {
  const state = store.getState();
  if (!selectIsAdmitted(state)) return;
  const shopper = {
    isGuestUser: selectIsGuestSession(state),
    isSimpleSignupUser: selectIsSimpleAccount(state),
  };
  store.dispatch(loadFirstHomeData(shopper, firstTab.homeLists));
  if (userId) askForUserFlags(store, userId);
}

/** How long a screen's code may keep the app from being drawn at all. */
const LONGEST_WAIT_MS = 1000;

/** With no animation to play and nobody to ask about, the splash would be an empty page on the way. */
async function skipSplash(store: AppStore, screens: Promise<unknown>): Promise<void> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  await Promise.race([
    Promise.all([screens, new Promise<void>((resolve) => when(store, isAllKnown, resolve))]),
    new Promise((resolve) => (timer = setTimeout(resolve, LONGEST_WAIT_MS))),
  ]);
  clearTimeout(timer);
  const state = store.getState();
  if (isAllKnown(state) && !selectIsLoggedIn(state)) store.dispatch(appInitialized());
}

/**
 * Sets the start going as soon as the country is known: no call waits for a screen to be drawn. Answers when the app should
 * be drawn, and never waits for the back end.
 */
export async function beginStart(store: AppStore, country: string): Promise<void> {
  await Promise.all([
    prepareProductEvents(),
    keepStageOfSession().catch(captureException),
    recallEarnTab().catch(captureException),
  ]);
  findOutWhoIsHere(store.dispatch);
  store.dispatch(setUserCountry(country.toUpperCase()));

  const [hasSession, userId] = await Promise.all([
    isSessionKept(),
    getUserID().catch((error: unknown) => {
      captureException(error);
      return null;
    }),
  ]);
  // A screen whose code didn't come asks again when it is opened.
  const routes = hasSession ? [tabs[0].name] : (['AuthNav', 'VerifyPhone'] as const);
  const screens = Promise.all(routes.map(preloadRoute)).catch(captureException);
  if (hasSession) {
    const isDecided = (state: RootState) => selectIsAdmitted(state) || isTurnedAway(state);
    when(store, isDecided, () => askForFirstTab(store, userId));
  } else if (selectHasSplashPlayed(store.getState())) {
    await skipSplash(store, screens);
  }
}
