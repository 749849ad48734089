/*
 * Sorts the addresses found in a giveaway's texts and buttons into those opened as pages and those
 * handed to the app's own deep link handling. Deep links aren't followed here: the address is put
 * into the store.
 */
import { useNavigation } from '@react-navigation/native';
import { useAppDispatch } from '@/core/store/hooks';
import { openUrl } from '@/core/utils/openUrl';
import { openSite } from '@/navigation/routes/openSite';
import { setDeepLinkUrl } from '@/navigation/routes/deepLinkSlice';
import { checkIfNavigateToContentCard } from '../earnUtils';

/** Where the links of a giveaway's texts and buttons lead: pages, and the app's own places. */
export function useGiveawayNavigation() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();

  function deepLinkNavigation(url: string | undefined): void {
    if (!url) return;
    // The content card check comes first, so an https address that it accepts stays within the
    // app. An address with another scheme that fails the check is ignored.
    if (/^(vrpl|https:\/\/)/.test(url) && checkIfNavigateToContentCard(url)) dispatch(setDeepLinkUrl(url));
    else if (url.startsWith('https://')) void openUrl(url, true);
  }

  return {
    deepLinkNavigation,
    linkNavigation(url: string): void {
      // Opens https at once, without the content card check that deepLinkNavigation makes.
      if (url.startsWith('https://')) void openUrl(url, true);
      else deepLinkNavigation(url);
    },
    navigateToStoreDirectory: () => navigation.navigate('StoreDirectory', { scrollUp: true }),
    navigateToWebView(website: string): void {
      // Anything but a web address is dropped silently.
      if (/^https?:\/\//.test(website)) openSite(navigation, { website, displayCardButton: false });
    },
  };
}
