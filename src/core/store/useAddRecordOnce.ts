import { useRef } from 'react';
import { lookUpInTime } from '@/core/http/lookUpInTime';
import { sendOnce } from '@/core/http/sendOnce';

type Records<Saved> = {
  /** Those that the app knows of. */
  held: Saved[];
  load: () => Promise<Saved[]>;
  idOf: (one: Saved) => unknown;
};

export type AddRecordOnce<Saved> = <Answer>(
  send: () => Promise<Answer>,
  isTheOne: (one: Saved) => boolean,
) => Promise<{ answer: Answer } | { found: Saved; among: Saved[] }>;

/**
 * Adds to what the shopper has saved. A record whose answer got lost may have been saved all the same. It is looked for
 * before it counts as failed, and once more before it is sent again. Rejects as `send` does.
 */
export function useAddRecordOnce<Saved>({ held, load, idOf }: Records<Saved>): AddRecordOnce<Saved> {
  /** What was saved before the first request that got no clear answer. */
  const savedBefore = useRef<Saved[]>(undefined);

  return async (send, isTheOne) => {
    const before = savedBefore.current ?? held;
    const look = async () => {
      const among = await load();
      const found = among.find((one) => isTheOne(one) && !before.some((old) => idOf(old) === idOf(one)));
      return found && { found, among };
    };

    const earlier = savedBefore.current && (await lookUpInTime(look));
    if (earlier) {
      savedBefore.current = undefined;
      return earlier;
    }
    // A conflict is about one that was there before.
    const sent = await sendOnce({ send, lookUp: look, mayBeRepeat: () => false });
    if (sent.kind === 'done') {
      savedBefore.current = undefined;
      return 'answer' in sent ? sent : sent.found;
    }
    if (sent.kind === 'unconfirmed') savedBefore.current = before;
    throw sent.error;
  };
}
