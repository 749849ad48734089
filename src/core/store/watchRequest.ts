import type { PayloadAction } from '@reduxjs/toolkit';
import { call, put, race, take, takeEvery, takeLatest, takeLeading } from 'typed-redux-saga';
import type { SagaIterator } from 'redux-saga';
import { captureException } from '@/platform/crashReporting';
import { shopperLeft } from './shopperLeft';

type Creator<P> = { type: string } & ((...args: never[]) => PayloadAction<P>);
type AnyCreator = { type: string };
/** Many failures say nothing about the error. */
type Failure = ((error: unknown) => { type: string }) | ((noArgument: void) => { type: string });
export type Watcher = () => SagaIterator;

/**
 * What most features do: take the latest request action, make one call, report one outcome. `done` gets what `send`
 * answers, `failed` gets what was thrown. When the shopper signs out meanwhile there is none: the state has been emptied.
 * What must not happen twice goes through `takeOneRequest`.
 */
export function watchRequest<Request, Answer>(
  request: Creator<Request>,
  send: (payload: Request) => Promise<Answer>,
  done: (answer: Answer) => { type: string },
  failed: Failure,
  takeRequest: typeof takeLatestRequest = takeLatestRequest,
): Watcher {
  return takeRequest(
    request,
    whileSignedIn(function* ({ payload }: PayloadAction<Request>) {
      let outcome: { type: string };
      try {
        outcome = done(yield* call(send, payload));
      } catch (error) {
        outcome = (failed as (error: unknown) => { type: string })(error);
      }
      yield* put(outcome);
    }),
  );
}

type Handler<A> = (action: A) => Generator<unknown, void, never> | SagaIterator | Generator;

/** What a watcher takes: an action creator, an action's type, or several types. */
type Requests = AnyCreator | string | string[];

const patternOf = (request: Requests): string | string[] =>
  typeof request === 'string' || Array.isArray(request) ? request : request.type;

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
  request: Requests,
  handler: Handler<A>,
): Watcher {
  return function* watcher(): SagaIterator {
    yield* takeLatest(patternOf(request), guarded(handler));
  };
}

/** The same, but every request runs to its end: for requests that are about different things. */
export function takeEveryRequest<A extends { type: string }>(
  request: Requests,
  handler: Handler<A>,
): Watcher {
  return function* watcher(): SagaIterator {
    yield* takeEvery(patternOf(request), guarded(handler));
  };
}

/** The same, but what is asked while one request runs is dropped: for changes that two quick presses must not double. */
export function takeOneRequest<A extends { type: string }>(request: Requests, handler: Handler<A>): Watcher {
  return function* watcher(): SagaIterator {
    yield* takeLeading(patternOf(request), guarded(handler));
  };
}

/** A take-latest whose running request `reset` drops, too: nobody waits for the answer any more. */
export const takeUntilReset =
  (reset: AnyCreator): typeof takeLatestRequest =>
  (request, handler) =>
    takeLatestRequest([patternOf(request), reset.type].flat(), function* (action: never) {
      if ((action as AnyCreator).type !== reset.type) yield* handler(action) as SagaIterator;
    });

/** Stops the handler when the shopper signs out: a late answer of theirs must not reach the next one's state. */
export function whileSignedIn<A>(handler: Handler<A>): Handler<A> {
  return function* (action: A): Generator {
    yield* race({ finished: call(handler, action), left: take(shopperLeft.type) });
  };
}
