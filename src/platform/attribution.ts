import { captureException } from './crashReporting';
import { uuidv4 } from './crypto';
import { getInitialURL, onURL } from './linking';
import type { Remove } from './remove';
import { isDemo, record } from './standIn';
import { getItem, setItem } from './storage';

export type AttributionResult = {
  /** The app link to open. */
  deep_link_value?: string;
  campaign?: string;
  is_first_launch?: boolean;
  media_source?: string;
  clickid?: string;
  adId?: string;
  adGroupId?: string;
  isDeferred?: boolean;
  /** The link as it was pressed. */
  original_link?: string;
  /** What it leads to. */
  link?: string;
};

type Callback = (result: { data: AttributionResult }) => void;

const ID_KEY = 'platform.attributionId';

const deepLinkCallbacks = new Set<Callback>();
let stopListening: Remove | undefined;
let id: Promise<string> | undefined;

export async function setOneLinkCustomDomains(domains: string[]): Promise<void> {
  record('attribution', 'setOneLinkCustomDomains', { domains });
}

export async function setResolveDeepLinkURLs(domains: string[]): Promise<void> {
  record('attribution', 'setResolveDeepLinkURLs', { domains });
}

/** Only the service itself knows which advertisement opened the app: without it nothing is reported. */
export function onAppOpenAttribution(_callback: Callback): Remove {
  return () => undefined;
}

/** Only the service itself knows where an installation came from: without it nothing is reported. */
export function onInstallConversionData(_callback: Callback): Remove {
  return () => undefined;
}

export function onDeepLink(callback: Callback): Remove {
  const report: Callback = (result) => callback(result);
  deepLinkCallbacks.add(report);
  return () => {
    deepLinkCallbacks.delete(report);
  };
}

function reportLink(url: string): void {
  [...deepLinkCallbacks].forEach((report) => {
    try {
      report({ data: { deep_link_value: url } });
    } catch (error) {
      captureException(error);
    }
  });
}

/** From here on the app hears of links, in every build: of the one that started it, and of each later one. */
export async function initSdk(options: {
  devKey: string;
  isDebug: boolean;
  appId?: string;
  onInstallConversionDataListener: boolean;
  onDeepLinkListener: boolean;
  timeToWaitForATTUserAuthorization: number;
}): Promise<void> {
  record('attribution', 'initSdk');
  if (!options.onDeepLinkListener || stopListening) return;
  stopListening = onURL(reportLink);
  const first = await getInitialURL();
  if (first) reportLink(first);
}

async function readId(): Promise<string> {
  const known = await getItem(ID_KEY);
  if (known) return known;
  const made = uuidv4();
  await setItem(ID_KEY, made);
  return made;
}

/** The service's id of this installation. Fails without the service. */
export async function getAppsFlyerUID(): Promise<string> {
  if (!isDemo()) throw new Error('No attribution service');
  id ??= readId();
  try {
    return await id;
  } catch (error) {
    id = undefined;
    throw error;
  }
}

export function setAdditionalData(_data: { brazeCustomerId: string }): void {
  record('attribution', 'setAdditionalData');
}

/** "" forgets the shopper. */
export function setCustomerUserId(customerId: string): void {
  record('attribution', 'setCustomerUserId', { id: customerId });
}

export function setUserEmails(_options: { emailsCryptType: 3; emails: string[] }): void {
  record('attribution', 'setUserEmails');
}

export function updateServerUninstallToken(_token: string): void {
  record('attribution', 'updateServerUninstallToken');
}

export function logAttributionEvent(name: string, values?: Record<string, unknown>): void {
  record('attribution', 'logAttributionEvent', { name, ...(values && { values }) });
}
