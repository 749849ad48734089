import { useState, useEffect, useRef } from 'react';
import { useNavigation } from '@react-navigation/native';
import { captureException } from '@/platform/crashReporting';
import { runAfterInteractions } from '@/platform/interactions';
import type { WebViewHandle } from '@/platform/webView';
import {
  useFullstory,
  useOnWebviewLoadingErrorClearCacheEnabledForAndroid,
  useShowWebviewLoadingErrorEnabledForAndroid,
} from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import { useChange } from '@/core/store/useChange';
import { initFullStory } from '@/analytics/sessionReplay';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import { isFailedLoad } from './checkoutLinks';

/** While a page is paying, its screen can't be left. */
export function usePaying() {
  const navigation = useNavigation();
  // Also in a ref: the opener leaves within the very message that ends the purchase.
  const isPayingNow = useRef(false);
  const [isPaying, setIsPaying] = useState(false);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (isPayingNow.current) event.preventDefault();
      }),
    [navigation],
  );
  return {
    isPaying,
    setPaying(isSo: boolean) {
      isPayingNow.current = isSo;
      setIsPaying(isSo);
    },
  };
}

type LookUp<Found> = {
  /** Asks the back end for the purchase. Rejects if it can't tell. */
  find: () => Promise<Found | undefined>;
  onFound: (found: Found) => void;
  setPaying: (isSo: boolean) => void;
};

/**
 * A page calls it a failure too when only its answer was lost, and a page that has died says nothing. So the purchase is
 * looked up before anybody hears that there is none. Nobody leaves meanwhile.
 */
export function useLookUp<Found>({ find, onFound, setPaying }: LookUp<Found>) {
  const otherwise = useRef<() => void>(undefined);
  const [isUnconfirmed, setIsUnconfirmed] = useState(false);
  const { mutate, isPending } = useChange(find, {
    onSuccess(found) {
      setPaying(false);
      setIsUnconfirmed(false);
      if (found) onFound(found);
      else otherwise.current?.();
    },
    onError() {
      setPaying(false);
      setIsUnconfirmed(true);
    },
  });
  const check = () => {
    setPaying(true);
    void mutate();
  };
  return {
    isChecking: isPending,
    /** The back end couldn't be asked. */
    isUnconfirmed,
    checkAgain: check,
    lookUp(ifMissing?: () => void) {
      otherwise.current = ifMissing;
      check();
    },
  };
}

type FailedLoad = {
  logFailed: () => void;
  logCacheCleared: () => void;
  /** Without it the page stays. */
  leave?: () => void;
};

/** For the page's `onNavigate`: a checkout that couldn't load is closed, with a word. */
export function useFailedLoad({ logFailed, logCacheCleared, leave }: FailedLoad) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const closesOnFailedLoad = useShowWebviewLoadingErrorEnabledForAndroid();
  const clearsCache = useOnWebviewLoadingErrorClearCacheEnabledForAndroid();
  const isRecorded = useFullstory();
  // A phone reports one address several times.
  const hasLeft = useRef(false);

  return (url: string, page: WebViewHandle | null) => {
    if (!isFailedLoad(url)) return;
    if (!closesOnFailedLoad || !leave || hasLeft.current || !navigation.isFocused()) return;
    hasLeft.current = true;
    logFailed();
    if (clearsCache && page?.clearCache) {
      page.clearCache(true);
      logCacheCleared();
    }
    leave();
    runAfterInteractions(() =>
      dispatch(setGlobalSnackBar({ text: i18n.t('webviewLoadingError'), wrapperStyle: { bottom: 48 } })),
    );
    if (isRecorded) initFullStory().catch(captureException);
  };
}
