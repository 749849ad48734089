import { isUnanswered, reportUnexpected, statusOf } from '@/core/utils/errors';
import { lookUpInTime } from './lookUpInTime';
import { whileSending } from './sending';
import { http } from './status';

export type Sent<Answer, Found> =
  /** The back end has answered. */
  | { kind: 'done'; answer: Answer }
  /** Its answer didn't tell, but the look-up found the change made. */
  | { kind: 'done'; found: Found }
  /** Nothing happened. */
  | { kind: 'refused'; error: unknown }
  /** It may have happened, or may still. `isMissing`: the look-up was answered, and shows nothing of it so far. */
  | { kind: 'unconfirmed'; error: unknown; isMissing: boolean };

type Change<Answer, Found> = {
  send: () => Promise<Answer>;
  /** Asks the back end for what the change would have left: nothing or false where it isn't there. Rejects if it can't tell. */
  lookUp: () => Promise<Found | false | undefined>;
  /** Whether a refusal can mean "you have done this already". Unless told otherwise, a 409 can. */
  mayBeRepeat?: (error: unknown) => boolean;
};

export const isConflict = (error: unknown) => statusOf(error) === http.StatusConflict;
/** For removals: what is to go has gone already. */
export const isNotFound = (error: unknown) => statusOf(error) === http.StatusNotFound;

/**
 * Did the money move? Sends once, and never again by itself. No answer, a 5xx or a conflict doesn't say that nothing
 * happened, so then it is looked up. Never rejects.
 */
export const sendOnce = <Answer, Found>(change: Change<Answer, Found>): Promise<Sent<Answer, Found>> =>
  whileSending(() => sendAndLookUp(change));

async function sendAndLookUp<Answer, Found>({
  send,
  lookUp,
  mayBeRepeat = isConflict,
}: Change<Answer, Found>): Promise<Sent<Answer, Found>> {
  let error: unknown;
  try {
    return { kind: 'done', answer: await send() };
  } catch (thrown) {
    reportUnexpected(thrown);
    error = thrown;
  }
  const isRefusal = !isUnanswered(error);
  if (isRefusal && !mayBeRepeat(error)) return { kind: 'refused', error };
  try {
    const found = await lookUpInTime(lookUp);
    if (found) return { kind: 'done', found };
    return isRefusal ? { kind: 'refused', error } : { kind: 'unconfirmed', error, isMissing: true };
  } catch (thrown) {
    reportUnexpected(thrown);
    return { kind: 'unconfirmed', error: isRefusal ? thrown : error, isMissing: false };
  }
}
