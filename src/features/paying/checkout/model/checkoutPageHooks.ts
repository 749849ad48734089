import { useState, useEffect, useEffectEvent, useRef } from 'react';
import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { captureException } from '@/platform/crashReporting';
import { runAfterInteractions } from '@/platform/interactions';
import type { WebViewHandle } from '@/platform/webView';
import {
  useFullstory,
  useOnWebviewLoadingErrorClearCacheEnabledForAndroid,
  useShowWebviewLoadingErrorEnabledForAndroid,
} from '@/core/flags/featureFlags';
import { beginSending } from '@/core/http/sending';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import { useChange } from '@/core/store/useChange';
import { initFullStory } from '@/analytics/sessionReplay';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import { findPlacedCheckout } from './checkoutApi';
import { isFailedLoad } from './checkoutLinks';
import type { CheckoutObject } from './types';

/** As long as placing an order may take. */
const LONGEST_PAYMENT_MS = 180_000;

type Purchase = {
  /** By which the back end can be asked for the purchase. */
  checkoutId: string;
  onFound: (checkout: CheckoutObject) => void;
  /** The shopper has left before anybody could tell how it ended: they have to hear of it elsewhere. */
  onLeftOpen: (checkoutId: string) => void;
};

/**
 * What a checkout's page buys. While it pays, its screen can't be left, and nothing else opens by itself.
 *
 * A page calls it a failure too when only its answer was lost, and a page that has died or waits for ever says nothing. So
 * the purchase is looked up before anybody hears that there is none. Nobody leaves meanwhile.
 */
export function usePaying({ checkoutId, onFound, onLeftOpen }: Purchase) {
  const navigation = useNavigation();
  /** The checkout of which nobody knows yet what it has bought. */
  const open = useRef<string>(undefined);
  const otherwise = useRef<() => void>(undefined);
  const [isPaying, setIsPaying] = useState(false);
  const [isUnconfirmed, setIsUnconfirmed] = useState(false);

  const setPaying = (isSo: boolean) => {
    open.current = isSo ? checkoutId : undefined;
    setIsPaying(isSo);
  };
  const doubt = () => {
    setIsPaying(false);
    setIsUnconfirmed(true);
  };
  const { mutate, isPending: isChecking } = useChange(findPlacedCheckout, {
    onSuccess(found) {
      // The page has told it meanwhile.
      if (open.current === undefined) return;
      if (!found && !otherwise.current) {
        doubt();
        return;
      }
      setPaying(false);
      setIsUnconfirmed(false);
      if (found) onFound(found);
      else otherwise.current?.();
    },
    onError: () => open.current !== undefined && doubt(),
  });
  const check = () => {
    setPaying(true);
    void mutate(checkoutId);
  };
  const lookUp = (ifMissing?: () => void) => {
    otherwise.current = ifMissing;
    check();
  };

  // The opener leaves within the very message that ends the purchase, before it is drawn.
  usePreventRemove(isPaying, ({ data }) => {
    if (open.current === undefined) navigation.dispatch(data.action);
  });
  useEffect(() => (isPaying ? beginSending() : undefined), [isPaying]);

  const isAwaited = isPaying && !isChecking;
  const giveUp = useEffectEvent(() => lookUp());
  useEffect(() => {
    if (!isAwaited) return undefined;
    const timer = setTimeout(() => giveUp(), LONGEST_PAYMENT_MS);
    return () => clearTimeout(timer);
  }, [isAwaited]);

  const leave = useEffectEvent(() => {
    if (open.current !== undefined) onLeftOpen(open.current);
    open.current = undefined;
  });
  useEffect(() => () => leave(), []);

  return {
    isPaying,
    setPaying,
    isChecking,
    /** Nobody can tell yet. */
    isUnconfirmed,
    checkAgain: check,
    /** Without `ifMissing` a purchase that isn't there stays open: it may still come. */
    lookUp,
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
    runAfterInteractions(() => dispatch(setGlobalSnackBar({ text: i18n.t('webviewLoadingError') })));
    if (isRecorded) initFullStory().catch(captureException);
  };
}
