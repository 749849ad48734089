import { isAxiosError } from 'axios';
import { captureException } from '@/platform/crashReporting';
import { httpClient, post } from '@/core/http/client';
import { causeOf } from '@/core/http/failureCause';

/** Ends this session, or with `logout_all_other` every other one of the shopper. */
export const logout = (body?: { logout_all_other: true }) => post('/v4/users/logout', body);

/**
 * After a server error the session may still be valid at the back end, and stolen tokens would go on working. The failed
 * request itself is sent again, because it still holds the tokens that this phone deletes on signing out.
 */
export function repeatLogout(error: unknown): void {
  if (isAxiosError(error) && error.config && causeOf(error) === 'service')
    httpClient.request(error.config).catch(captureException);
}
