import {
  getAppsFlyerUID,
  initSdk,
  onAppOpenAttribution,
  onDeepLink,
  onInstallConversionData,
  setAdditionalData,
  setOneLinkCustomDomains,
  setResolveDeepLinkURLs,
  type AttributionResult,
} from '@/platform/attribution';
import { captureException, captureMessage } from '@/platform/crashReporting';
import { getEngagementDeviceId, setAdvertisingId, setCustomUserAttribute } from '@/platform/engagement';
import { canOpenURL, openURL } from '@/platform/linking';
import { getAdvertisingInfo, getTrackingStatus } from '@/platform/tracking';
import { appIds } from '@/core/config/appIds';
import { buildSettings } from '@/core/config/buildSettings';
import { ConfigMap } from '@/core/config/configMap';
import { getAppsflyerIDSent, setAppsflyerIDSent } from '@/core/storage/appStorage';
import { PlatformIsIOS } from '@/core/utils/general';
import { GAEventCatalog } from './catalogue/GAEventCatalog';
import { isGuestShopper } from './events/consentGate';

const domain = buildSettings.SERVICE_DOMAIN || 'vorpla.example';

/** Links in our e-mails go through these hosts, which count the click. */
const espResolvedDeepLinkDomains = [`click.${domain}`, `links.${domain}`];
const BRANDED_LINK_DOMAIN = `go.${domain}`;
const PARTNER_SHORT_LINK_DOMAIN = 'onelink.me';
const IMPACT_PARTNER = 'impactradius_int';
const SECONDS_FOR_TRACKING_ANSWER = 10;

/** Opens the rating of the app. Our messages carry it. */
export const BRAZE_RATE_DEEP_LINK = 'vrpl://rate-app';

type OpenLink = (link: string, resolvedFromWebLink: boolean) => void;

function hostOf(url: string | undefined): string {
  try {
    return url ? new URL(url).hostname.toLowerCase() : '';
  } catch {
    return ''; // Not an address.
  }
}

/** A counted link of an e-mail. The attribution partner finds out where it leads, and reports that. */
export const isESPLink = (url: string): boolean => espResolvedDeepLinkDomains.includes(hostOf(url));

/** Listens for installs, openings and links, then starts the partner. */
export async function configureAppsFlyer(
  openLink: OpenLink,
  onCampaign: (campaign: string) => void,
  withholdAdvertisingId: boolean,
  onClickId: (clickId: string) => void,
): Promise<void> {
  setOneLinkCustomDomains([BRANDED_LINK_DOMAIN]).catch(captureException);
  onAppOpenAttribution(({ data }) => GAEventCatalog.Advertisement.AppOpenAttributionReceived(data));
  setResolveDeepLinkURLs(espResolvedDeepLinkDomains).catch(captureException);

  onDeepLink(({ data }) => {
    GAEventCatalog.Advertisement.DeepLinkReceived(data);
    if (data.deep_link_value) openLink(data.deep_link_value, false);
    if (data.campaign) onCampaign(data.campaign);
    handleEspDeepLink(data, openLink);
  });

  onInstallConversionData(({ data }) => {
    if (data.is_first_launch) {
      GAEventCatalog.Advertisement.AppInstallationReceived(data);
      handleEspDeepLink(data, openLink);
      if (data.deep_link_value) openLink(data.deep_link_value, false);
      if (data.campaign) onCampaign(data.campaign);
    }
    if (data.media_source === IMPACT_PARTNER && data.clickid) onClickId(data.clickid);
  });

  await Promise.all([
    startWithDeviceId().catch(captureException),
    withholdAdvertisingId ? undefined : shareAdvertisingId().catch(captureException),
  ]);
}

async function startWithDeviceId(): Promise<void> {
  try {
    const deviceId = await getEngagementDeviceId();
    if (deviceId) setAdditionalData({ brazeCustomerId: deviceId });
  } catch (error) {
    captureException(error);
  }
  await initAppsFlyer();
}

export function initAppsFlyer(): Promise<void> {
  return initSdk({
    devKey: ConfigMap.getCurrent().keys.appsflyerDevKey,
    isDebug: false,
    appId: PlatformIsIOS ? appIds.appleAppId : undefined,
    onInstallConversionDataListener: true,
    onDeepLinkListener: true,
    timeToWaitForATTUserAuthorization: SECONDS_FOR_TRACKING_ANSWER,
  });
}

async function shareAdvertisingId(): Promise<void> {
  if (PlatformIsIOS && (await getTrackingStatus()) !== 'authorized') return;
  const { id, isLimited } = await getAdvertisingInfo();
  if (!id || isLimited) return;
  setAdvertisingId(id);
  if (PlatformIsIOS) setCustomUserAttribute('idfa', id);
}

/** Follows the link behind a click in an e-mail: inside the app with `openLink`, else outside. */
export async function handleEspDeepLink(result: AttributionResult, openLink?: OpenLink): Promise<void> {
  const { isDeferred, original_link: clicked, link } = result;
  if (isDeferred || !clicked || !isESPLink(clicked)) return;

  const host = hostOf(link);
  // A short link of the partner is only another step, and comes again once it is resolved.
  if (!link || !host || host === PARTNER_SHORT_LINK_DOMAIN || host.endsWith(`.${PARTNER_SHORT_LINK_DOMAIN}`))
    return;

  try {
    if (openLink) openLink(link, true);
    else if (await canOpenURL(link)) await openURL(link);
    else captureMessage(`Cannot open URL: ${link.split('?')[0]}`);
  } catch (error) {
    captureException(error);
  }
}

/**
 * Sends the event that links this installation to the shopper, once until they sign out. For a guest the
 * event isn't marked as sent, so it is sent again when the shopper is known.
 */
export async function sendAppsflyerID(userUuid: string): Promise<void> {
  try {
    if ((await getAppsflyerIDSent()) === 'yes') return;
    GAEventCatalog.Advertisement.AppsflyerIDReceived({
      appsflyer_id: await getAppsFlyerUID(),
      user_uuid: userUuid,
      app_id: PlatformIsIOS ? appIds.appleAppId : appIds.googlePackageName,
    });
    if (!isGuestShopper()) await setAppsflyerIDSent('yes');
  } catch (error) {
    captureException(error);
  }
}
