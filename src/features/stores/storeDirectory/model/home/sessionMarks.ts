import {
  getSessionForProductsSorting,
  getSessionForRecommendations,
  getSessionLandingLocation,
  setSessionForProductsSorting,
  setSessionForRecommendations,
  setSessionLandingLocation,
} from '@/core/storage/appStorage';
import { MobileProductEvent } from '@/analytics/events/MobileProductEvent';

/**
 * True once in each visit: the first time that its id is asked about. Requests that start side by side ask one after the
 * other, so that only one of them is the first.
 */
function sessionCheck(read: () => Promise<string | null>, write: (sessionId: string) => Promise<void>) {
  let queue: Promise<unknown> = Promise.resolve();
  return (sessionId: string | null): Promise<boolean> => {
    const answer = queue.then(async () => {
      if (!sessionId || sessionId === (await read())) return false;
      await write(sessionId);
      return true;
    });
    queue = answer.catch(() => undefined); // Whoever asked hears of it.
    return answer;
  };
}

export const checkAndUpdateSessionForLandingLocation = sessionCheck(
  getSessionLandingLocation,
  setSessionLandingLocation,
);
export const checkAndUpdateSessionForRecommendations = sessionCheck(
  getSessionForRecommendations,
  setSessionForRecommendations,
);
const checkSorting = sessionCheck(getSessionForProductsSorting, setSessionForProductsSorting);

export const checkAndUpdateSessionForProductsSorting = (): Promise<boolean> =>
  checkSorting(MobileProductEvent.shortTermSessionID);
