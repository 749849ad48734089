import {
  getAndroidId,
  getInstallationTimeAsync,
  getIosIdForVendorAsync,
  getLastUpdateTimeAsync,
  nativeApplicationVersion,
  nativeBuildVersion,
} from 'expo-application';
// Every request asks for it: fetched by itself, it would hold up the first.
import { getBatteryLevelAsync } from 'expo-battery';
import Constants from 'expo-constants';
// Only named imports are put off until their first use. `import *` would run this module at the start, and in
// the browser it parses the user agent then.
import {
  brand,
  designName,
  deviceName,
  DeviceType,
  getDeviceTypeAsync,
  manufacturer,
  modelId,
  modelName,
  osName,
  osVersion,
  platformApiLevel,
} from 'expo-device';
import { PixelRatio, Platform } from 'react-native';
import { uuidv4 } from './crypto';
import { getItem, setItem } from './storage';

export { getLocales, getNumberSeparators } from './locales';

const isBrowser = Platform.OS === 'web';

/** Android's level whose behaviour the browser follows. */
const BROWSER_API_LEVEL = 35;

const BROWSER_ID_KEY = 'platform.browserId';

export const phonePlatform: 'android' | 'ios' = Platform.OS === 'ios' ? 'ios' : 'android';

/** Android's API level; 0 on iOS. */
export function getApiLevel(): number {
  if (isBrowser) return BROWSER_API_LEVEL;
  return phonePlatform === 'android' ? (platformApiLevel ?? 0) : 0;
}

export function getManufacturer(): string {
  return manufacturer ?? '';
}

export async function getUserAgent(): Promise<string> {
  if (isBrowser) return navigator.userAgent;
  return (await Constants.getWebViewUserAgentAsync()) ?? '';
}

export async function getBrand(): Promise<string> {
  return brand ?? '';
}

export async function getUniqueId(): Promise<string> {
  if (isBrowser) return getBrowserId();
  if (phonePlatform === 'android') return getAndroidId();
  return (await getIosIdForVendorAsync()) ?? '';
}

let browserId: Promise<string> | undefined;

/** One id for each browser. Callers side by side get the same one. */
function getBrowserId(): Promise<string> {
  browserId ??= readBrowserId().catch((error: unknown) => {
    browserId = undefined;
    throw error;
  });
  return browserId;
}

async function readBrowserId(): Promise<string> {
  const known = await getItem(BROWSER_ID_KEY);
  if (known) return known;
  const id = uuidv4();
  await setItem(BROWSER_ID_KEY, id);
  return id;
}

export async function getVersion(): Promise<string> {
  return nativeApplicationVersion ?? Constants.expoConfig?.version ?? '';
}

export async function getBuildNumber(): Promise<string> {
  const { android, ios } = Constants.expoConfig ?? {};
  const configured = phonePlatform === 'ios' ? ios?.buildNumber : android?.versionCode;
  return nativeBuildVersion ?? String(configured ?? 1);
}

/** Version and build, "1.4.0.27". */
export async function getReadableVersion(): Promise<string> {
  return `${await getVersion()}.${await getBuildNumber()}`;
}

/** The maker's identifier of the model, like "iPhone15,2". */
export async function getModelId(): Promise<string> {
  return modelId ?? designName ?? '';
}

export async function getModel(): Promise<string> {
  return modelName ?? '';
}

export async function getSystemName(): Promise<string> {
  return osName ?? '';
}

export async function getSystemVersion(): Promise<string> {
  return osVersion ?? '';
}

export async function getCarrier(): Promise<string> {
  if (isBrowser) return '';
  const { getCarrierNameAsync } = await import('expo-cellular');
  return (await getCarrierNameAsync()) ?? '';
}

export async function getDeviceName(): Promise<string> {
  return deviceName ?? '';
}

/** "Handset", "Tablet", "Desktop", "Tv" or "unknown". */
export async function getDeviceType(): Promise<string> {
  const { PHONE, TABLET, DESKTOP, TV } = DeviceType;
  const names: Partial<Record<DeviceType, string>> = {
    [PHONE]: 'Handset',
    [TABLET]: 'Tablet',
    [DESKTOP]: 'Desktop',
    [TV]: 'Tv',
  };
  return names[await getDeviceTypeAsync()] ?? 'unknown';
}

export async function getFontScale(): Promise<number> {
  return PixelRatio.getFontScale();
}

/** Bytes. */
export async function getFreeDiskStorage(): Promise<number> {
  if (isBrowser) {
    const { quota = 0, usage = 0 } = (await navigator.storage?.estimate()) ?? {};
    return quota - usage;
  }
  const { Paths } = await import('expo-file-system');
  return Paths.availableDiskSpace;
}

/** Milliseconds since 1970, as all times here; 0 in the browser. */
export async function getFirstInstallTime(): Promise<number> {
  return isBrowser ? 0 : (await getInstallationTimeAsync()).getTime();
}

export async function getLastUpdateTime(): Promise<number> {
  // iOS doesn't tell when an app was updated.
  if (phonePlatform === 'ios') return getFirstInstallTime();
  return isBrowser ? 0 : (await getLastUpdateTimeAsync()).getTime();
}

/** From 0 to 1, or -1 where the phone doesn't tell. */
export async function getBatteryLevel(): Promise<number> {
  return getBatteryLevelAsync();
}
