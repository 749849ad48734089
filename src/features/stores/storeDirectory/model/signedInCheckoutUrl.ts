import { captureException } from '@/platform/crashReporting';
import { generateCodeVerifier, getClientTokenUrl, getCodeChallenge } from '@/core/utils/pkce';
import { postAuthorizationCodeRequest } from './storeDirectoryApi';

/** A link that opens one of the service's pages already signed in; nothing when that can't be had. */
export async function generateSeamlessLoginUrl(
  redirectUrl: string,
  withoutWebViewMarker = false,
): Promise<string | undefined> {
  try {
    const verifier = generateCodeVerifier();
    const authorizationCode = await postAuthorizationCodeRequest(await getCodeChallenge(verifier));
    return getClientTokenUrl({ authorizationCode, verifier, redirectUrl, isWebView: !withoutWebViewMarker });
  } catch (error) {
    captureException(error);
    return undefined;
  }
}

/**
 * Opens the checkout page already signed in; when that can't be had, the page asks the shopper itself. A checkout without
 * a page stays without one.
 */
export const signedInCheckoutUrl = async (redirectUrl: string): Promise<string> =>
  redirectUrl && ((await generateSeamlessLoginUrl(redirectUrl)) ?? redirectUrl);
