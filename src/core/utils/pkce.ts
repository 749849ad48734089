import { sha256Base64Url, uuidv4 } from '@/platform/crypto';
import { ConfigMap } from '@/core/config/configMap';

export const generateCodeVerifier = (): string => uuidv4();

/** The S256 challenge of RFC 7636. */
export const getCodeChallenge = (verifier: string): Promise<string> => sha256Base64Url(verifier);

type HandOff = {
  authorizationCode: string;
  /** The verifier whose challenge the authorization code was asked for with. */
  verifier: string;
  redirectUrl: string;
  isWebView: boolean;
};

/** Opens a page of the service already signed in. The back end takes everything after "redirect_uri=" as it stands. */
export function getClientTokenUrl({ authorizationCode, verifier, redirectUrl, isWebView }: HandOff): string {
  const query =
    `authorization_code=${encodeURIComponent(authorizationCode)}` +
    `&code_verifier=${encodeURIComponent(verifier)}` +
    `&redirect_uri=${redirectUrl}${isWebView ? '&isWebView=true' : ''}`;
  return `${ConfigMap.getCurrent().urls.vorplaPayAPI}/v4/users/client-token?${query}`;
}
