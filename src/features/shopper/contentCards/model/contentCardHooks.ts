/*
 * Connects the content cards to the screens through three hooks: one reads the cards of a
 * placement from the store, one opens the card that was pressed, and one asks for newer cards. The
 * reading hook follows the store, so cards put there reach the widgets without a further call. The
 * refresh hook runs both on screen focus and on return to the foreground, with one shared time
 * limit.
 */
import { useCallback, useEffect, useRef } from 'react';
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { onAppStateChange } from '@/platform/app';
import { requestContentCardsRefresh } from '@/platform/engagement';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { openUrl } from '@/core/utils/openUrl';
import {
  selectContentCards,
  selectFirstDataRequestComplete,
} from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { adminDashRemoteConfigRequest } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { setDeepLinkUrl } from '@/navigation/routes/deepLinkSlice';
import { openSite } from '@/navigation/routes/openSite';
import {
  cardsAt,
  checkIfNavigateToContentCard,
  type ContentCard,
  type Placement,
} from './contentCardHelpers';

/** The cards of one placement in their order, and whether they turn by themselves. */
export function usePlacement(placement: Placement) {
  const all = useAppSelector(selectContentCards);
  // Computed anew on each render, so the arrays differ each time. The order holds because drawn
  // priorities are remembered by card id.
  return cardsAt(all, placement);
}

export function useHandleBrazeContentCardNavigation() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const handleBrazeContentCardNavigation = (card: Pick<ContentCard, 'url' | 'openURLInWebView'>) => {
    const { url, openURLInWebView } = card;
    // The app's own links come first, so they win even when the card asks for a web view. A plain
    // http url without that wish matches no branch here and the press does nothing.
    if (checkIfNavigateToContentCard(card)) dispatch(setDeepLinkUrl(url));
    else if (openURLInWebView && url.startsWith('http'))
      openSite(navigation, { website: url, displayCardButton: false });
    else if (!openURLInWebView && url.startsWith('https')) openUrl(url, true);
  };
  return { handleBrazeContentCardNavigation };
}

/**
 * Five minutes.
 */
const REFRESH_AFTER_MS = 300_000;

/** Asks for newer cards, and for the deals that some of them name, when the shopper comes back. */
export function useRefreshOnFocusAndForeground(): void {
  const dispatch = useAppDispatch();
  const isLoaded = useAppSelector(selectFirstDataRequestComplete);
  // Zero lets the first call through once the data is loaded. A ref, because a new time needs no
  // new render.
  const refreshedAt = useRef(0);
  const refresh = useCallback(() => {
    // Leaving before the time is set means that a call made too early doesn't use up the five
    // minutes.
    if (!isLoaded || Date.now() - refreshedAt.current < REFRESH_AFTER_MS) return;
    // Set before the requests, so that focus and foreground coming together ask only once.
    refreshedAt.current = Date.now();
    requestContentCardsRefresh();
    dispatch(adminDashRemoteConfigRequest({ include_keys: ['dailyDealsContentCard'] }));
  }, [dispatch, isLoaded]);

  // `refresh` changes when `isLoaded` does, so a focused screen runs it again as soon as the first
  // data is there.
  useFocusEffect(refresh);
  useEffect(
    () =>
      onAppStateChange((state) => {
        // Other states, such as going to the background, are ignored.
        if (state === 'active') refresh();
      }),
    [refresh],
  );
}
