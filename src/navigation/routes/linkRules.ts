import { getPathFromState, getStateFromPath, type LinkingOptions } from '@react-navigation/native';
import { carries, DeepLinkURL, ownAddress } from './deepLinkURL';

/** No rule leads anywhere from these. */
const NOWHERE = ['attentive', 'clickid', 'mediaSource'];
const marks = (Object.keys(DeepLinkURL) as (keyof typeof DeepLinkURL)[]).filter(
  (mark) => !NOWHERE.includes(mark),
);

/** Whether one of the app's rules knows where the link leads. */
export const canHandleUniversalLink = (url: string): boolean => marks.some((mark) => carries(url, mark));

/** Whether the navigator has a screen for the link's path. */
export function canDeepLink<Params extends object>(
  url: string,
  {
    config,
    getStateFromPath: read = getStateFromPath,
  }: Pick<LinkingOptions<Params>, 'config' | 'getStateFromPath'>,
): boolean {
  const screens = config as Parameters<typeof getStateFromPath<Params>>[1];
  try {
    const address = ownAddress(url);
    const state = address && read(address.pathname + address.search, screens);
    // The bare host stands for the start of the app, which is no place that a link means.
    return !!state && getPathFromState(state, screens).split('?')[0].length > 1;
  } catch {
    return false; // A path that the navigator can't read.
  }
}
