import { captureException } from '@/platform/crashReporting';
import { getLocales } from '@/platform/device';
import { CountryCode } from '@/core/config/countryCode';
import {
  getAccessToken,
  getDefaultCountry,
  getRefreshToken,
  setDefaultCountry,
} from '@/core/storage/appStorage';

/** Stored to ask the shopper for the country at the next start. */
export const DECIDE = 'DECIDE';

async function decide(): Promise<string> {
  const [stored, accessToken, refreshToken] = await Promise.all([
    getDefaultCountry(),
    getAccessToken(),
    getRefreshToken(),
  ]);
  if (stored && stored !== 'CAN') return stored;

  const isSignedIn = accessToken !== null && refreshToken !== null;
  const isFromCanada = stored === 'CAN' || (!isSignedIn && getLocales()[0]?.countryCode === CountryCode.CA);
  const country = isFromCanada ? CountryCode.CA : CountryCode.US;
  setDefaultCountry(country).catch(captureException);
  return country;
}

let decision: Promise<string> | undefined;

/**
 * The country to run for, decided once a start. Everybody who needs it waits for the same answer, so that nothing asks
 * another country's back end in the meantime. Unreadable storage counts as a first start.
 */
export function decideCountry(): Promise<string> {
  decision ??= decide().catch((error) => {
    captureException(error);
    return getLocales()[0]?.countryCode === CountryCode.CA ? CountryCode.CA : CountryCode.US;
  });
  return decision;
}

/** The shopper's own choice takes the place of the decision. */
export function chooseCountry(country: string): void {
  decision = Promise.resolve(country);
  setDefaultCountry(country).catch(captureException);
}
