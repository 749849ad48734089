import type { SagaIterator, Task } from 'redux-saga';
import {
  call,
  fork,
  getContext,
  join,
  put,
  race,
  setContext,
  spawn,
  take,
  takeEvery,
  takeLatest,
  takeLeading,
  type SagaGenerator,
} from 'typed-redux-saga';
import { captureException } from '@/platform/crashReporting';
import { reportUnexpected } from '@/core/utils/errors';
import { shopperLeft } from './shopperLeft';

/**
 * Every watcher is made here. Its handler stops when the shopper signs out, so that a late answer of theirs can't reach the
 * next one's state. An error that it lets through is reported, and the watcher goes on.
 */
export type Watcher = () => SagaIterator;

type Action = { type: string };
type Handler<A> = (action: A) => Generator<unknown, void, never> | SagaIterator | Generator;

/** What a watcher takes: an action creator, an action's type, or several types. */
type Requests = Action | string | string[];

const patternOf = (request: Requests): string | string[] =>
  typeof request === 'string' || Array.isArray(request) ? request : request.type;

const OUTLIVES_SIGN_OUT = 'outlivesSignOut';

function* runGuarded<A>(handler: Handler<A>, action: A): Generator {
  try {
    const finished = call(handler, action);
    if (yield* getContext<boolean>(OUTLIVES_SIGN_OUT)) yield* finished;
    else yield* race({ finished, left: take(shopperLeft.type) });
  } catch (error) {
    captureException(error);
  }
}

const watcherBy =
  (taker: typeof takeLatest) =>
  <A extends Action>(request: Requests, handler: Handler<A>): Watcher =>
    function* watcher(): SagaIterator {
      yield* taker(patternOf(request), (action: Action) => runGuarded(handler, action as A));
    };

/** A newer request drops the one that runs. */
export const takeLatestRequest = watcherBy(takeLatest);

/** Every request runs to its end: for requests that are about different things. */
export const takeEveryRequest = watcherBy(takeEvery);

/** What is asked while one request runs is dropped: for changes that two quick presses must not double. */
export const takeOneRequest = watcherBy(takeLeading);

/** A take-latest whose running request `reset` drops, too: nobody waits for the answer any more. */
export const takeUntilReset =
  (...resets: Action[]): typeof takeLatestRequest =>
  (request, handler) => {
    const types = resets.map((reset) => reset.type);
    return takeLatestRequest([patternOf(request), types].flat(), function* (action: never) {
      if (!types.includes((action as Action).type)) yield* handler(action) as SagaIterator;
    });
  };

/**
 * Changes run one after the other, so that the last choice wins, and a second press on the same choice is dropped while the
 * first one runs.
 */
export function takeChanges<Change extends Action>(
  request: Requests,
  targetOf: (change: Change) => string,
  handler: Handler<Change>,
): Watcher {
  return function* watcher() {
    let newest: { target: string; task: Task } | undefined;
    while (true) {
      const change = (yield* take(patternOf(request))) as Change;
      const target = targetOf(change);
      const before = newest?.task;
      if (newest?.target === target && before?.isRunning()) continue;
      const inTurn = function* () {
        if (before) yield* join(before);
        yield* handler(change) as SagaIterator;
      };
      newest = { target, task: yield* fork(() => runGuarded(inTurn, change)) };
    }
  };
}

/** What a request asks for: its payload, or else its own fields. */
type Asked<A> = A extends { payload: infer Payload } ? Payload : A;

/**
 * What most features do: take the latest request, make one call, report one outcome. `done` gets what `send` answers,
 * `failed` what was thrown. A `send` that needs the state is a generator. What must not happen twice passes `takeOneRequest`.
 */
export function watchRequest<A extends Action, Answer>(
  request: Action & ((...args: never[]) => A),
  send: (asked: Asked<A>) => Promise<Answer> | SagaGenerator<Answer>,
  done: (answer: Answer, asked: Asked<A>) => Action,
  failed: ((error: unknown, asked: Asked<A>) => Action) | ((noArgument: void) => Action),
  takeRequest = takeLatestRequest,
): Watcher {
  return takeRequest(request, function* (action: A) {
    const asked = ('payload' in action ? action.payload : action) as Asked<A>;
    try {
      yield* put(done((yield* call(() => send(asked))) as Answer, asked));
    } catch (error) {
      // Also when the answer can't be stored: nobody may wait for ever.
      reportUnexpected(error);
      yield* put((failed as (error: unknown, asked: Asked<A>) => Action)(error, asked));
    }
  });
}

/** For a handler: begins what takes long, and doesn't wait for it. It too stops at a sign-out. */
export function* inBackground(task: () => Generator) {
  yield* spawn(() => runGuarded(task, undefined));
}

/** The exception: watchers of the phone, of signing in, and of the sign-out itself, which go on when a session ends. */
export const outlivesSignOut = (...watchers: Watcher[]): Watcher =>
  function* watcher(): SagaIterator {
    yield* setContext({ [OUTLIVES_SIGN_OUT]: true });
    for (const one of watchers) yield* fork(one);
  };
