import { isAxiosError } from 'axios';
import { captureException } from '@/platform/crashReporting';
import { httpClient, post } from '@/core/http/client';
import { causeOf } from '@/core/http/failureCause';

/** Ends this session, or with `logout_all_other` every other one of the shopper. */
export const logout = (body?: { logout_all_other: true }) => post('/v4/users/logout', body);

/**
 * A back end that broke down still holds the session, and would take a copy of its tokens. It is told once more, by the
 * same request: this phone has forgotten the tokens.
 */
export function repeatLogout(error: unknown): void {
  if (isAxiosError(error) && error.config && causeOf(error) === 'service')
    httpClient.request(error.config).catch(captureException);
}
