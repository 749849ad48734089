/*
 * Sorts a pressed card by its address and its `openURLInWebView` flag. The test for a target
 * within the app comes first and wins over the flag, which then decides between the two browsers.
 * A card that fits no branch does nothing.
 */
import { useNavigation } from '@react-navigation/native';
import { useAppDispatch } from '@/core/store/hooks';
import { openUrl } from '@/core/utils/openUrl';
import {
  checkIfNavigateToContentCard,
  type ContentCard,
} from '@/features/shopper/contentCards/model/contentCardHelpers';
import { openSite } from '@/navigation/routes/openSite';
import { setDeepLinkUrl } from '@/navigation/routes/deepLinkSlice';

export enum ContentCardStoreType {
  VIRTUALCARD = 'virtual_card',
}

export type PressedCard = Pick<ContentCard, 'url' | 'openURLInWebView' | 'storeType'>;

/** Where a marketing card leads: into the app, its browser, or the phone's own. */
export function useSpendBanners() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const onBannerPress = ({ url, openURLInWebView, storeType }: PressedCard) => {
    // With the flag, http and https both pass, as they share the prefix. Without it only https
    // does, so a plain http address opens nothing.
    if (checkIfNavigateToContentCard({ url })) dispatch(setDeepLinkUrl(url));
    else if (openURLInWebView && url.startsWith('http')) {
      const displayCardButton = storeType === ContentCardStoreType.VIRTUALCARD;
      openSite(navigation, { website: url, displayCardButton });
    } else if (!openURLInWebView && url.startsWith('https')) void openUrl(url, true);
  };
  return { onBannerPress };
}
