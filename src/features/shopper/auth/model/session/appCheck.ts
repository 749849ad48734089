import { requestAppCheckToken } from '@/platform/appCheck';
import { captureException } from '@/platform/crashReporting';
import { setAppCheckToken } from '@/core/storage/appStorage';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { getErrorAsString } from './errorText';

/**
 * Gets a fresh attestation and keeps it, so that the next request carries it. Answers whether there is one. `location`
 * tells analytics who asked.
 */
export async function renewAppCheckToken(location: string): Promise<boolean> {
  let token: string;
  try {
    token = await requestAppCheckToken();
  } catch (error) {
    GAEventCatalog.AppCheck.TokenObtainError(getErrorAsString(error), location);
    captureException(error);
    return false;
  }
  GAEventCatalog.AppCheck.TokenObtained(location);
  if (!token) return false;
  await setAppCheckToken(token);
  return true;
}
