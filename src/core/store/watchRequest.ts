import type { PayloadAction } from '@reduxjs/toolkit';
import { call, put, race, take, takeEvery, takeLatest } from 'typed-redux-saga';
import type { SagaIterator } from 'redux-saga';
import { captureException } from '@/platform/crashReporting';
import { shopperLeft } from './shopperLeft';

type Creator<P> = { type: string } & ((payload: P) => PayloadAction<P>);
type AnyCreator = { type: string };
export type Watcher = () => SagaIterator;

/**
 * What most features do: take the latest request action, make one call, report one outcome. `done` gets what `send`
 * answers, `failed` gets what was thrown. When the shopper signs out meanwhile there is none: the state has been emptied.
 */
export function watchRequest<Request, Answer>(
  request: Creator<Request>,
  send: (payload: Request) => Promise<Answer>,
  done: (answer: Answer) => { type: string },
  failed: (error: unknown) => { type: string },
): Watcher {
  return takeLatestRequest(
    request,
    whileSignedIn(function* ({ payload }: PayloadAction<Request>) {
      let outcome: { type: string };
      try {
        outcome = done(yield* call(send, payload));
      } catch (error) {
        outcome = failed(error);
      }
      yield* put(outcome);
    }),
  );
}

type Handler<A> = (action: A) => Generator<unknown, void, never> | SagaIterator | Generator;

const patternOf = (request: AnyCreator | string): string =>
  typeof request === 'string' ? request : request.type;

/** An error that the handler lets through is reported, and the watcher goes on. */
const guarded = <A>(handler: Handler<A>) =>
  function* (action: A) {
    try {
      yield* handler(action) as SagaIterator;
    } catch (error) {
      captureException(error);
    }
  } as never;

/**
 * A take-latest watcher for whatever is more than one call. An error that the handler lets through is reported, and the
 * watcher goes on: one bad answer must not switch a feature off until the next start.
 */
export function takeLatestRequest<A extends { type: string }>(
  request: AnyCreator | string,
  handler: Handler<A>,
): Watcher {
  return function* watcher(): SagaIterator {
    yield* takeLatest(patternOf(request), guarded(handler));
  };
}

/** The same, but every request runs to its end: for requests that are about different things. */
export function takeEveryRequest<A extends { type: string }>(
  request: AnyCreator | string,
  handler: Handler<A>,
): Watcher {
  return function* watcher(): SagaIterator {
    yield* takeEvery(patternOf(request), guarded(handler));
  };
}

/** Stops the handler when the shopper signs out: a late answer of theirs must not reach the next one's state. */
export function whileSignedIn<A>(handler: Handler<A>): Handler<A> {
  return function* (action: A): Generator {
    yield* race({ finished: call(handler, action), left: take(shopperLeft.type) });
  };
}
