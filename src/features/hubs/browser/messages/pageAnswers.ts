import type { BridgeMessage } from '../bridge/bridgeHelpers';

type Listener = (message: BridgeMessage) => void;

/** What the page in front says, for whoever waits for an answer to a script. */
export function createPageAnswers() {
  const listeners = new Set<Listener>();
  return {
    emit(message: BridgeMessage): void {
      [...listeners].forEach((listener) => listener(message));
    },
    /** The first answer in which `pick` finds something, or null when none comes in time. Listens before `ask` runs. */
    ask<Answer>(
      ask: () => void,
      pick: (message: BridgeMessage) => Answer | undefined,
      within: number,
    ): Promise<Answer | null> {
      return new Promise((resolve, reject) => {
        const end = () => {
          clearTimeout(timer);
          listeners.delete(listen);
        };
        const listen: Listener = (message) => {
          const answer = pick(message);
          if (answer === undefined) return;
          end();
          resolve(answer);
        };
        const timer = setTimeout(() => {
          end();
          resolve(null);
        }, within);
        listeners.add(listen);
        try {
          ask();
        } catch (error) {
          end();
          reject(error);
        }
      });
    },
  };
}

export type PageAnswers = ReturnType<typeof createPageAnswers>;
