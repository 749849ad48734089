import { getItem } from '@/platform/storage';
import {
  getSessionForProductsSorting,
  getSessionForRecommendations,
  getSessionLandingLocation,
  setSessionForProductsSorting,
  setSessionForRecommendations,
  setSessionLandingLocation,
} from '@/core/storage/appStorage';

/** Where the client of the app's own events keeps the id of the current visit. */
const SHORT_TERM_SESSION_KEY = 'vpl_wpe_sid';

type Marks = [read: () => Promise<string | null>, write: (sessionId: string) => Promise<void>];

/** True once in each visit: the first time that its id is asked about. */
async function isNewSession(sessionId: string | null, [read, write]: Marks): Promise<boolean> {
  if (!sessionId || sessionId === (await read())) return false;
  await write(sessionId);
  return true;
}

export const checkAndUpdateSessionForLandingLocation = (sessionId: string): Promise<boolean> =>
  isNewSession(sessionId, [getSessionLandingLocation, setSessionLandingLocation]);

export const checkAndUpdateSessionForRecommendations = (sessionId: string): Promise<boolean> =>
  isNewSession(sessionId, [getSessionForRecommendations, setSessionForRecommendations]);

export const checkAndUpdateSessionForProductsSorting = async (): Promise<boolean> =>
  isNewSession(await getItem(SHORT_TERM_SESSION_KEY), [
    getSessionForProductsSorting,
    setSessionForProductsSorting,
  ]);
