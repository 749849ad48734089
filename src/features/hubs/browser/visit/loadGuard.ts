import { ConfigMap } from '@/core/config/configMap';
import { isUnder } from '@/core/utils/links';
import { createSovrnAffiliationLink, isAffiliated } from '../model/affiliateLinks';
import { isPageOf } from '../model/addressHelpers';

export type LoadRequest = { url: string; isTopFrame: boolean };

type Place = {
  /** The page that the step begins on. */
  from: string;
  /** The visited store's site. */
  site: string | undefined;
  /** Links may leave the service's checkout. */
  allowsOutside: boolean;
  isAffiliationOn: boolean;
};

type Verdict =
  | 'load'
  | 'refuse'
  /** In the phone's browser tab; the page stays. */
  | 'outside'
  /** By this address instead. */
  | { by: string };

/** Documents are the phone's own affair, wherever they are linked. */
const alwaysOutside = () => [ConfigMap.getCurrent().urls.documents];

function leavesCheckout({ url, isTopFrame }: LoadRequest, { from, site }: Place): boolean {
  const { checkout, clickTracking } = ConfigMap.getCurrent().urls;
  if (!isUnder(from, checkout) || !/^https?:/i.test(url)) return false;
  if (isUnder(url, checkout) || isUnder(url, clickTracking) || isPageOf(url, site)) return false;
  return isTopFrame || alwaysOutside().some((page) => isUnder(url, page));
}

/** What becomes of a page that the open one, or one of its frames, asks for. */
export function judgeLoad(request: LoadRequest, place: Place): Verdict {
  const { url, isTopFrame } = request;
  if (place.allowsOutside && place.site && leavesCheckout(request, place)) return 'outside';
  if (url.startsWith(ConfigMap.getCurrent().urls.youtubeEmbedBaseURL)) return 'refuse';
  if (place.isAffiliationOn && isTopFrame && isAffiliated(url, place.from)) {
    return { by: createSovrnAffiliationLink(url) };
  }
  return 'load';
}
