import { Refusal, type Call } from './http';
import { MINUTE } from './time';

const MOST_TRIES = 5;

/** Checks a PIN or a code. The fifth wrong one in a row closes the door for a minute, for the right one too. */
export function checkSecret(c: Call, key: string, isRight: boolean, refusal: Refusal) {
  const { wrongTries } = c.get('state');
  const tries = wrongTries.get(key) ?? { count: 0, blockedUntil: 0 };
  const tooMany = new Refusal(429, { error: 'too_many_attempts' });
  if (tries.blockedUntil > Date.now()) throw tooMany;
  if (isRight) {
    wrongTries.delete(key);
    return;
  }
  const count = tries.count + 1;
  const isLast = count >= MOST_TRIES;
  wrongTries.set(key, { count: isLast ? 0 : count, blockedUntil: isLast ? Date.now() + MINUTE : 0 });
  throw isLast ? tooMany : refusal;
}
