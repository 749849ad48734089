/*
 * Runs `sendOnce` against combinations of a failed sending and a look-up, and checks the verdict
 * and that nothing is sent twice. Failures are prebuilt errors, look-ups small stubs.
 */
import { AxiosError, type AxiosResponse } from 'axios';
import { sendOnce } from './sendOnce';

const answered = (status: number) =>
  new AxiosError('', '', undefined, undefined, { status } as AxiosResponse);
const failures = {
  'no answer': new AxiosError('Network Error'),
  'a fault of ours': new TypeError('Unreadable answer'),
  400: answered(400),
  402: answered(402),
  409: answered(409),
  500: answered(500),
  504: answered(504),
};
const lookUps = {
  finds: async () => true,
  misses: async () => false,
  fails: () => Promise.reject(failures['no answer']),
};

// A 400 or 402 is final, so its look-up has no say. A 409 may mean an earlier sending got through:
// finding nothing confirms the refusal. After a 500 or no answer, finding nothing proves little,
// since the change may still arrive.
test.each([
  [400, 'finds', 'refused'],
  [402, 'fails', 'refused'],
  [409, 'finds', 'done'],
  [409, 'misses', 'refused'],
  [409, 'fails', 'unconfirmed'],
  [500, 'finds', 'done'],
  [500, 'misses', 'unconfirmed'],
  [504, 'fails', 'unconfirmed'],
  ['no answer', 'finds', 'done'],
  ['no answer', 'misses', 'unconfirmed'],
  ['no answer', 'fails', 'unconfirmed'],
  ['a fault of ours', 'misses', 'unconfirmed'],
] as const)(
  'after %s and a look-up that %s, a change is %s and was sent once',
  async (failure, lookUp, kind) => {
    const send = jest.fn(() => Promise.reject(failures[failure]));
    expect((await sendOnce({ send, lookUp: lookUps[lookUp] })).kind).toBe(kind);
    expect(send).toHaveBeenCalledTimes(1);
  },
);

test('an answer, also an empty one, needs no look-up', async () => {
  const lookUp = jest.fn(lookUps.misses);
  // Strict equality tells an `answer` that is undefined from a missing one.
  expect(await sendOnce({ send: async () => undefined, lookUp })).toStrictEqual({
    kind: 'done',
    answer: undefined,
  });
  expect(lookUp).not.toHaveBeenCalled();
});

test('a look-up that is never answered leaves the change unconfirmed', async () => {
  // Faked before the sending starts, so that the look-up's time limit runs on the fake clock;
  // 20,000 ms is exactly that limit.
  jest.useFakeTimers();
  const send = () => Promise.reject(failures['no answer']);
  const sent = sendOnce({ send, lookUp: () => new Promise<boolean>(() => undefined) });
  await jest.advanceTimersByTimeAsync(20_000);
  jest.useRealTimers();
  // `isMissing` is false because silence is not an answer that nothing was found.
  expect(await sent).toMatchObject({ kind: 'unconfirmed', isMissing: false });
});
