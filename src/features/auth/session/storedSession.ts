import { copyPlatformRefreshToken } from '@/core/http/client';
import { hasStoredTokens } from '@/core/http/storedTokens';

/** Whether the phone holds anything that could be a session. Without it nobody needs to ask the back end. */
export async function hasStoredSession(): Promise<boolean> {
  await copyPlatformRefreshToken();
  return hasStoredTokens();
}
