/*
 * Runs real watchers inside a Redux store with the saga middleware and judges them by the state
 * alone: a list to which a success adds its trimmed payload and a failure adds 'failed'. Each test
 * dispatches, waits with `settle`, then compares the whole list, so a dropped answer shows as a
 * missing entry. Crash reports are counted through one shared spy, cleared after every test.
 */
import { configureStore } from '@reduxjs/toolkit';
import { AxiosError } from 'axios';
import createSagaMiddleware from 'redux-saga';
import { call, put } from 'typed-redux-saga';
import * as crashReporting from '@/platform/crashReporting';
import { defineAction, withPayload } from '@/core/utils/defineAction';
import { shopperLeft } from './shopperLeft';
import * as watch from './watchRequest';

const request = defineAction('REQUEST', (id: string) => ({ id }));
const success = defineAction('SUCCESS', withPayload<string>());
const failure = defineAction('FAILURE');
const reported = jest.spyOn(crashReporting, 'captureException');
/**
 * A timer fires only after the pending promise callbacks, so the sagas have handled their answers
 * by then.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

function start(...watchers: watch.Watcher[]) {
  const sagas = createSagaMiddleware();
  const store = configureStore({
    reducer: (outcomes: string[] = [], action) => {
      // `trim` throws on an undefined payload, which is how a test gets an answer the state can't
      // store.
      if (success.match(action)) return [...outcomes, action.payload.trim()];
      return failure.match(action) ? [...outcomes, 'failed'] : outcomes;
    },
    middleware: (defaults) => defaults().concat(sagas),
  });
  // Sagas can run only once the middleware is mounted, hence after `configureStore`.
  watchers.forEach((watcher) => sagas.run(watcher));
  return store;
}

const load = async ({ id }: { id: string }) => id;
function* handler(action: ReturnType<typeof request>) {
  yield* put(success(yield* call(load, action)));
}

afterEach(() => reported.mockClear());

describe.each([
  ['watchRequest', watch.watchRequest(request, load, success, failure)],
  ['takeLatestRequest', watch.takeLatestRequest(request, handler)],
  ['takeEveryRequest', watch.takeEveryRequest(request, handler)],
  ['takeOneRequest', watch.takeOneRequest(request, handler)],
  ['takeChanges', watch.takeChanges(request, ({ id }) => id, handler)],
  [
    'inBackground',
    watch.takeLatestRequest(request, (action: ReturnType<typeof request>) =>
      watch.inBackground(() => handler(action)),
    ),
  ],
])('%s', (_name, watcher) => {
  async function signOutMeanwhile(store: ReturnType<typeof start>) {
    store.dispatch(request('first shopper'));
    store.dispatch(shopperLeft());
    // Lets the first request end before the next. Otherwise, where it outlives the sign-out,
    // `takeLatestRequest` would cancel it and `takeOneRequest` would drop the second.
    await settle();
    store.dispatch(request('next shopper'));
    await settle();
    return store.getState();
  }

  test('drops the answer for a shopper who has left, whatever runs beside it', async () => {
    // Its context flag must stay with its own watcher and not exempt the one started beside it.
    const ofThePhone = watch.outlivesSignOut(watch.takeLatestRequest('OTHER', handler));
    expect(await signOutMeanwhile(start(ofThePhone, watcher))).toEqual(['next shopper']);
  });

  test('goes on where it outlives the sign-out', async () => {
    expect(await signOutMeanwhile(start(watch.outlivesSignOut(watcher)))).toEqual([
      'first shopper',
      'next shopper',
    ]);
  });
});

test('an answer that the state can’t store has failed, and is reported', async () => {
  const answer = undefined as unknown as string;
  const store = start(watch.watchRequest(request, async () => answer, success, failure));
  store.dispatch(request('a'));
  await settle();
  expect(store.getState()).toEqual(['failed']);
  expect(reported).toHaveBeenCalledTimes(1);
});

test.each([
  [new AxiosError('Network Error'), 0],
  [new TypeError('A fault of ours'), 1],
])('a request that throws %s fails once, with %i reports', async (error, reports) => {
  const store = start(watch.watchRequest(request, () => Promise.reject<string>(error), success, failure));
  store.dispatch(request('a'));
  await settle();
  expect(store.getState()).toEqual(['failed']);
  expect(reported).toHaveBeenCalledTimes(reports);
});
