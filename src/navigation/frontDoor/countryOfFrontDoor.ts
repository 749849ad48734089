import { hasStoredTokens } from '@/core/http/storedTokens';
import { applyCountry } from '../decision/applyCountry';
import { DECIDE, decideCountry } from '../decision/decideCountry';

const isFirstScreen = ({ pathname, search }: { pathname: string; search: string }) =>
  /^\/(welcome\/?)?$/.test(pathname) && !new URLSearchParams(search).has('link');

/**
 * The country whose first screen may be drawn before the app is there, with its language applied. None for whoever could
 * be signed in, follows a link, or has to choose the country first.
 */
export async function countryOfFrontDoor(address: {
  pathname: string;
  search: string;
}): Promise<string | undefined> {
  if (!isFirstScreen(address) || (await hasStoredTokens())) return undefined;
  const country = await decideCountry();
  if (country === DECIDE) return undefined;
  await applyCountry(country);
  return country;
}
