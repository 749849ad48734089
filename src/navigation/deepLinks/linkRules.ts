import { getPathFromState, getStateFromPath } from '@react-navigation/native';
import { DeepLinkURL } from './deepLinkURL';

/** Whether the app has its own place for a web link. */
export function canHandleUniversalLink(url: string): boolean {
  const link = url.toLowerCase();
  return Object.values(DeepLinkURL).some((mark) => link.includes(mark.toLowerCase()));
}

/** Whether the navigator has a screen for the link's path. */
export function canDeepLink<Params extends object>(
  url: string,
  config: NonNullable<Parameters<typeof getStateFromPath<Params>>[1]>,
): boolean {
  try {
    const { pathname, search } = new URL(url);
    const state = getStateFromPath(pathname + search, config);
    return !!state && !!getPathFromState(state, config);
  } catch {
    return false; // Not an address, or a path that the navigator can't read.
  }
}
