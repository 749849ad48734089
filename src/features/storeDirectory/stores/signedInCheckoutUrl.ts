import { captureException } from '@/platform/crashReporting';
import { generateCodeVerifier, getClientTokenUrl, getCodeChallenge } from '@/core/utils/pkce';
import { postAuthorizationCodeRequest } from '../storeDirectoryApi';

/** Opens the checkout page already signed in; when that can't be had, the page asks the shopper itself. */
export async function signedInCheckoutUrl(redirectUrl: string): Promise<string> {
  try {
    const verifier = generateCodeVerifier();
    const authorizationCode = await postAuthorizationCodeRequest(await getCodeChallenge(verifier));
    return getClientTokenUrl({ authorizationCode, verifier, redirectUrl, isWebView: true });
  } catch (error) {
    captureException(error);
    return redirectUrl;
  }
}
