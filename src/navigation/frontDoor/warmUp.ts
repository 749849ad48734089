/** Lets the page draw and answer presses. */
const breathe = () => new Promise((resolve) => setTimeout(resolve));

/**
 * What every start of the app needs, in the order in which it is used. A module runs when it is first loaded; all of them
 * in one go would leave a press on the front door unanswered for long.
 */
const parts = [
  () => import('@reduxjs/toolkit'),
  () => import('redux-saga'),
  () => import('axios'),
  () => import('@/core/http/client'),
  () => import('@/features/storeDirectory/storeDirectorySlice'),
  () => import('@/features/orderManagementV2/orderReducer'),
  () => import('@/core/store/rootReducer'),
  () => import('@/features/storeDirectory/storeDirectorySagas'),
  () => import('@/features/auth/session/sessionSagas'),
  () => import('@/features/orderManagementV2/ordersSagas'),
  () => import('@/core/store/rootSagas'),
  () => import('@/core/store/store'),
  () => import('@react-navigation/native'),
  () => import('@react-navigation/native-stack'),
  () => import('react-native-gesture-handler'),
  () => import('react-native-reanimated'),
  () => import('../root/AppRoot'),
];

export async function warmUp(): Promise<void> {
  for (const load of parts) {
    await load();
    await breathe();
  }
}
