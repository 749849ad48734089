import { isUnanswered, reportUnexpected } from '@/core/utils/errors';

export type Choice = {
  /** Of several waiting choices of one kind, only the last is sent. */
  kind: string;
  send: () => Promise<unknown>;
  /** Tells the back end again what the screen shows, for when it isn't known whether `send` arrived. */
  restore?: () => Promise<unknown>;
  onError: (error: unknown) => void;
};

/** Sends the shopper's choices one at a time, so that the back end ends up with what the screen shows. */
export function createChoiceQueue(onBusyChange: (isBusy: boolean) => void) {
  const waiting = new Map<string, Choice>();
  const inDoubt = new Map<string, () => Promise<unknown>>();
  let isBusy = false;
  let isHeld = false;

  function setBusy(value: boolean) {
    isBusy = value;
    onBusyChange(value);
  }

  async function work() {
    setBusy(true);
    // A map's iterator also reaches what is added meanwhile.
    for (const [kind, choice] of waiting) {
      waiting.delete(kind);
      try {
        await choice.send();
        inDoubt.delete(kind);
      } catch (error) {
        reportUnexpected(error);
        if (choice.restore && isUnanswered(error)) inDoubt.set(kind, choice.restore);
        if (!waiting.has(kind)) choice.onError(error);
      }
    }
    setBusy(false);
  }

  return {
    save(choice: Choice): void {
      waiting.set(choice.kind, choice);
      if (!isBusy && !isHeld) void work();
    },
    isBusy: () => isBusy,
    /** No choice reaches the back end in the middle of an order. */
    async holdDuring<Result>(run: () => Promise<Result>): Promise<Result> {
      isHeld = true;
      try {
        return await run();
      } finally {
        isHeld = false;
        if (waiting.size > 0) void work();
      }
    },
    /** Before an order. Rejects while the back end may still hold something else than the screen shows. */
    async clearDoubts(): Promise<void> {
      for (const [kind, restore] of inDoubt) {
        await restore();
        inDoubt.delete(kind);
      }
    },
  };
}
