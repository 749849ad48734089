import { delay } from 'typed-redux-saga';

/** The pauses before each look whether a slow back end has, after all, done what it didn't answer. */
export const LATE_LOOKS_MS = [5_000, 10_000, 15_000];

/** Asks again for what the screens show of a change whose answer was lost. */
export function* askAgainLater(ask: () => Generator) {
  for (const pause of LATE_LOOKS_MS) {
    yield* delay(pause);
    yield* ask();
  }
}
