import { frontDoor } from '@/features/shopper/auth/model/frontDoor';

const LONGEST_BREATH = 100;

/** Until the page has nothing to draw or to answer. Whoever waits for the app already gets it without a pause. */
const breathe = () =>
  new Promise((resolve) => {
    if (frontDoor().press || !('requestIdleCallback' in window)) setTimeout(resolve);
    else window.requestIdleCallback(resolve, { timeout: LONGEST_BREATH });
  });

/**
 * What the app needs for its first screen and the next one, in the order in which it is used. A module runs when it is first loaded; all of them
 * in one go would leave a press on the front door unanswered for long.
 */
const parts = [
  () => import('@reduxjs/toolkit'),
  () => import('redux-saga'),
  () => import('axios'),
  () => import('@/core/http/client'),
  () => import('@/features/stores/storeDirectory/model/storeDirectorySlice'),
  () => import('@/features/paying/orders/model/orderReducer'),
  () => import('@/core/store/rootReducer'),
  () => import('@/features/stores/storeDirectory/model/storeDirectorySagas'),
  () => import('@/features/shopper/auth/model/session/sessionSagas'),
  () => import('@/features/paying/orders/model/ordersSagas'),
  () => import('@/core/store/rootSagas'),
  () => import('@/core/store/store'),
  () => import('@react-navigation/native'),
  () => import('@react-navigation/native-stack'),
  () => import('react-native-gesture-handler'),
  () => import('react-native-reanimated'),
  () => import('../root/AppRoot'),
  () => import('@/features/shopper/auth/AuthV5Stack'),
  () => import('@/features/shopper/signIn/phone/VerifyPhone'),
];

export async function warmUp(): Promise<void> {
  for (const load of parts) {
    await load();
    await breathe();
  }
}
