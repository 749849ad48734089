import { captureException } from '@/platform/crashReporting';
import { phonePlatform } from '@/platform/device';
import { openURL } from '@/platform/linking';
import { buildSettings } from '@/core/config/buildSettings';
import { CountryCode } from '@/core/config/countryCode';

export const PlatformIsIOS = phonePlatform === 'ios';

/** A build for automated journeys. */
export const isE2ETest = buildSettings.IS_E2E === 'true';

export function truncateText({ text, truncateNumber }: { text: string; truncateNumber: number }): string {
  return text.slice(0, truncateNumber);
}

/** Nothing before the profile is there, or when its country is unknown. */
export function getUserCurrencyCode(profile?: { country_code?: string } | null): string | undefined {
  const country = profile?.country_code;
  if (!country || !(country in CountryCode)) return undefined;
  return country === CountryCode.CA ? 'CAD' : 'USD';
}

const MAPS = PlatformIsIOS ? 'https://maps.apple.com' : 'https://maps.google.com';

/** Directions in the phone's map app. */
export function goToMaps({ lat, lng }: { lat: number; lng: number }): void {
  openURL(`${MAPS}/maps?daddr=${lat},${lng}`).catch(captureException);
}

/** Dark enough for white initials on it. */
export function randDarkColor(): string {
  const channel = () => Math.round(Math.floor(Math.random() * 256) * 0.75);
  return `#${[channel(), channel(), channel()].map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}

/** A search term in plain letters: the stores' names are matched without accents. */
export function convertASCIICharacter(text: string): string {
  return text
    .normalize('NFKD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/[\u2018\u2019]/g, "'")
    .replace(/[\u201c\u201d]/g, '"')
    .replace(/[\u2013\u2014]/g, '-');
}
