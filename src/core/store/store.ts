/*
 * Builds the one store of the app, with sagas in place of thunks, so a dispatched action must be a
 * plain object and slow work belongs in a watcher.
 */
import { configureStore } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { captureException } from '@/platform/crashReporting';
import { interceptor } from '@/core/http/interceptor';
import { rootReducer } from './rootReducer';
import { rootSagas } from './rootSagas';

export function createStore() {
  const watchers = createSagaMiddleware({ onError: (error) => captureException(error) });
  const store = configureStore({
    reducer: rootReducer,
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({
        thunk: false,
        immutableCheck: false,
        serializableCheck: { ignoredPaths: ['snackBarGlobalSlice'], ignoreActions: true },
      }).concat(watchers),
  });
  interceptor(store);
  // Has to come before the watchers run: `endSessionInWatcher` takes `dispatch` from this context.
  watchers.setContext({ dispatch: store.dispatch });
  rootSagas.forEach((watcher) => watchers.run(watcher));
  return store;
}

export const stateStore = createStore();
