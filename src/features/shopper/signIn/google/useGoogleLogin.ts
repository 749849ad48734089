/*
 * Runs the Google login and hands its ID token to the store, which makes the request for the
 * sign-in data. The caller gets only what it needs for display and for revoking later: an email
 * and perhaps a refresh token. getConfig is returned as well, so that revoking uses the same
 * settings as authorizing.
 */
import { buildSettings } from '@/core/config/buildSettings';
import { useIsAGuestUser, useIsSimpleSignupUser } from '@/core/flags/featureFlags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getOauthDataRequest } from '@/features/shopper/auth/model/steps/signupSlice';
import { captureException } from '@/platform/crashReporting';
import { authorize, type GoogleConfig } from '@/platform/googleSignIn';
import { selectGoogleAccount } from '@/features/shopper/auth/model/steps/stepSelectors';

import { redirectUrl } from './redirectUrl';

export type GoogleAccount = { email: string; refreshToken?: string };

const GOOGLE_PROVIDER = 1;
const CLIENT_HOST = '.apps.googleusercontent.com';

/**
 * Accepts the setting with or without the host: "abc" and "abc.apps.googleusercontent.com" both
 * give the longer form.
 */
const toClientId = (setting = '') => (setting.endsWith(CLIENT_HOST) ? setting : setting + CLIENT_HOST);

/** Without a client id the sign-in can only be tried out. */
const getConfig = (): GoogleConfig => {
  const setting = buildSettings.GOOGLE_CLIENT_ID;
  const clientId = setting ? toClientId(setting) : '';
  return {
    issuer: 'https://accounts.google.com',
    clientId,
    redirectUrl: redirectUrl(clientId),
    scopes: ['openid', 'email', 'profile'],
  };
};

/** Only shown to the shopper: the back end checks the token itself. */
function readEmail(idToken: string): string {
  // The second of a token's dot-separated parts holds the claims. It is written in base64url, and
  // atob knows only plain base64, so "-" and "_" are turned into "+" and "/" first.
  const payload = idToken.split('.')[1]?.replace(/-/g, '+').replace(/_/g, '/') ?? '';
  const { email } = JSON.parse(atob(payload)) as { email?: string };
  return email ?? '';
}

/** Asks for a Google account and hands its token to the sign-in. */
export function useGoogleLogin() {
  const dispatch = useAppDispatch();
  const isGuestUser = useIsAGuestUser();
  const isSimpleSignupUser = useIsSimpleSignupUser();
  // Read at render, so a running handleLogin doesn't see what its own request brings in. With no
  // email held, it is read from the token.
  const heldEmail = useAppSelector((state) => selectGoogleAccount(state)?.email);

  return {
    getConfig,
    async handleLogin(): Promise<{ userInfo: GoogleAccount } | null> {
      try {
        const { idToken, refreshToken } = await authorize(getConfig());
        dispatch(
          getOauthDataRequest({
            client_id: toClientId(buildSettings.GOOGLE_CLIENT_ID),
            credential: idToken,
            provider_id: GOOGLE_PROVIDER,
            isSimpleSignupUser,
            isGuestUser,
          }),
        );
        return { userInfo: { email: heldEmail || readEmail(idToken), refreshToken } };
      } catch (error) {
        // Failures end here as a report and a null, so a caller has to test the answer and needn't
        // catch.
        captureException(error);
        return null;
      }
    },
  };
}
