import { getPathFromState, getStateFromPath, type LinkingOptions } from '@react-navigation/native';
import { DeepLinkURL } from './deepLinkURL';

/** Whether the app has its own place for a web link. */
export function canHandleUniversalLink(url: string): boolean {
  const link = url.toLowerCase();
  return Object.values(DeepLinkURL).some((mark) => link.includes(mark.toLowerCase()));
}

/** Whether the navigator has a screen for the link's path. */
export function canDeepLink<Params extends object>(
  url: string,
  { config }: Pick<LinkingOptions<Params>, 'config'>,
): boolean {
  const screens = config as Parameters<typeof getStateFromPath<Params>>[1];
  try {
    const { pathname, search } = new URL(url);
    const state = getStateFromPath(pathname + search, screens);
    // The bare host stands for the start of the app, which is no place that a link means.
    return !!state && getPathFromState(state, screens).split('?')[0].length > 1;
  } catch {
    return false; // Not an address, or a path that the navigator can't read.
  }
}
