import { captureException } from '@/platform/crashReporting';
import { copyPlatformRefreshToken } from '@/core/http/client';
import { hasStoredTokens } from '@/core/http/storedTokens';

/** Whether the phone holds anything that could be a session. Without it nobody needs to ask the back end. */
async function hasStoredSession(): Promise<boolean> {
  await copyPlatformRefreshToken();
  return hasStoredTokens();
}

/** Storage that can't be read holds nothing that a request could carry. */
export const isSessionKept = () =>
  hasStoredSession().catch((error: unknown) => {
    captureException(error);
    return false;
  });
