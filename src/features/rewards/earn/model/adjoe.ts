import type { Dispatch } from '@reduxjs/toolkit';
import { captureException } from '@/platform/crashReporting';
import { phonePlatform } from '@/platform/device';
import { playtime } from '@/platform/playtime';
import { getAdvertisingInfo } from '@/platform/tracking';
import { appIds } from '@/core/config/appIds';
import { buildSettings } from '@/core/config/buildSettings';
import { ConfigMap } from '@/core/config/configMap';
import { getGuestShopperUUID } from '@/core/storage/appStorage';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { getWebPageVisitedFunnel } from '@/analytics/funnels/funnels';
import type { Navigation } from '@/features/paying/storePress/model/planGateRules';
import { openSite } from '@/navigation/routes/openSite';
import { setDeepLinkUrl } from '@/navigation/routes/deepLinkSlice';

export const EARN_TAB_PLACEMENT = 'earn_tab';

const [catalogueHost] = (buildSettings.ADJOE_CATALOG_URL || 'games.vorpla.example/catalog')
  .replace(/^https?:\/\//, '')
  .split('/');

export const leadsToCatalogue = (link: string) => link.includes(catalogueHost.replace(/\.[^.]+$/, ''));

/** The link's `placement` tells the games' partner from where in the app it is opened. */
export function getPlacementFromUrl(link: string): string | undefined {
  const [, query = ''] = link.split('?');
  return new URLSearchParams(query.split('#')[0]).get('placement') ?? undefined;
}

/** By which the games' partner knows the shopper. Empty: they can't play, or all such shoppers would share one account. */
export async function resolveUserID(isGuest: boolean, profileId?: string): Promise<string> {
  if (!isGuest) return profileId ?? '';
  try {
    return (await getGuestShopperUUID()) ?? '';
  } catch (error) {
    captureException(error);
    return '';
  }
}

async function openOfferWall(link: string, userId: string, navigation: Navigation): Promise<void> {
  if (!/^https?:\/\//i.test(link)) throw new Error('The offer wall has no web address');
  const { id = '' } = await getAdvertisingInfo();
  const website = link
    .replace('{{idfa}}', encodeURIComponent(id))
    .replace('{{userUUID}}', encodeURIComponent(userId));
  GAEventCatalog.StoreDirectory.WebPageOpened(getWebPageVisitedFunnel(), website, 0, userId);
  openSite(navigation, { website, displayCardButton: false });
}

/**
 * Starts the games' partner for the shopper: its own pages on Android, a page of the web on iOS. The second argument comes
 * from `resolveUserID`. Never fails: what goes wrong is reported.
 */
export async function initAdjoe(
  linkOrPlacement: string | undefined,
  userId: string,
  dispatch?: Dispatch,
  navigation?: Navigation,
  shouldOpenCatalog = true,
  shouldStoreDeepLink = false,
): Promise<void> {
  const { adjoeSDKHash } = ConfigMap.getCurrent().keys;
  if (!adjoeSDKHash || !userId) return;
  try {
    if (phonePlatform === 'android') {
      const placement = linkOrPlacement && !leadsToCatalogue(linkOrPlacement) ? linkOrPlacement : '';
      await playtime.init(adjoeSDKHash, {
        userId,
        applicationProcessName: appIds.googlePackageName,
        playtimeParams: { placement },
      });
      if (shouldOpenCatalog && linkOrPlacement) {
        playtime
          .showCatalogWithOptions({ userId, params: { placement: linkOrPlacement } })
          .catch(captureException);
      }
    } else if (navigation && linkOrPlacement) {
      await openOfferWall(linkOrPlacement, userId, navigation);
    } else if (dispatch && shouldStoreDeepLink) {
      dispatch(setDeepLinkUrl(linkOrPlacement ?? ''));
    } else if (shouldOpenCatalog) {
      await playtime.showCatalogWithOptions({ userId });
      await playtime.getCampaigns({ userId, params: { placement: linkOrPlacement ?? 'gaming' } });
    }
  } catch (error) {
    captureException(error);
  }
}

/**
 * For Android, where the catalogue of the partner's SDK opens in place of the web page that `link` names. The SDK is asked
 * to open it even if `initAdjoe` did nothing for want of the SDK's key.
 */
export async function openCatalogueOf(link: string, userId: string, dispatch: Dispatch): Promise<void> {
  if (!userId) return;
  if (!(await playtime.isInitialized())) {
    await initAdjoe(getPlacementFromUrl(link) ?? link, userId, dispatch, undefined, false);
  }
  await playtime.showCatalogWithOptions({ userId, params: { placement: EARN_TAB_PLACEMENT } });
}
