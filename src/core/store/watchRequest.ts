import type { PayloadAction } from '@reduxjs/toolkit';
import { call, put, takeLatest } from 'typed-redux-saga';
import type { SagaIterator } from 'redux-saga';
import { captureException } from '@/platform/crashReporting';

type Creator<P> = { type: string } & ((payload: P) => PayloadAction<P>);
type AnyCreator = { type: string };
export type Watcher = () => SagaIterator;

/**
 * What most features do: take the latest request action, make one call, report one outcome. `done` gets what `send`
 * answers, `failed` gets what was thrown.
 */
export function watchRequest<Request, Answer>(
  request: Creator<Request>,
  send: (payload: Request) => Promise<Answer>,
  done: (answer: Answer) => { type: string },
  failed: (error: unknown) => { type: string },
): Watcher {
  return takeLatestRequest(request, function* ({ payload }: PayloadAction<Request>) {
    let outcome: { type: string };
    try {
      outcome = done(yield* call(send, payload));
    } catch (error) {
      outcome = failed(error);
    }
    yield* put(outcome);
  });
}

/**
 * A take-latest watcher for whatever is more than one call. An error that the handler lets through is reported, and the
 * watcher goes on: one bad answer must not switch a feature off until the next start.
 */
export function takeLatestRequest<A extends { type: string }>(
  request: AnyCreator | string,
  handler: (action: A) => Generator<unknown, void, never> | SagaIterator | Generator,
): Watcher {
  return function* watcher(): SagaIterator {
    yield* takeLatest(typeof request === 'string' ? request : request.type, function* (action: A) {
      try {
        yield* handler(action) as SagaIterator;
      } catch (error) {
        captureException(error);
      }
    } as never);
  };
}
