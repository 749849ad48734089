/*
 * Shows a web checkout in a frame whose buttons depend on where the page is and whether it is
 * paying. Each navigation updates the address, the way back and the back button; messages go on to
 * the owner once both the current address and the sender prove to be checkout pages. While a
 * purchase runs, both header buttons are gone, so the owner has to end that state, for instance
 * after `onError`.
 */
import { type ReactElement, useRef, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { WebView, type WebViewHandle } from '@/platform/webView';
import { useDocsDownloadFeature } from '@/core/flags/featureFlags';
import { selectIsCheckoutCacheOff, selectRemoteConfig } from '@/core/flags/questions';
import { useAppSelector } from '@/core/store/hooks';
import { LoadingView } from '@/components/containers/LoadingView';
import { NotLoaded } from '@/components/containers/NotLoaded';
import { useIsWebViewReady } from '@/components/hooks/useIsWebViewReady';
import { closeAction } from '@/components/modals/headerActions';
import { PageFrame } from '@/components/page/PageFrame';
import { handleWebViewNavigation } from '@/features/paying/giftCards/model/handleWebViewNavigation';
import { localizeCheckoutUrl } from '@/features/paying/virtualCards/model/virtualCardHelpers';
import { isAside, isAtCheckout, isCheckoutPage, isDocument } from '../model/checkoutLinks';

type CheckoutPageProps = {
  /** Empty: there is nothing but the way out. */
  address: string;
  /** While a purchase is being made, nobody leaves. */
  isPurchaseInProgress: boolean;
  onClose: () => void;
  onMessage: (text: string) => void;
  /** The page is gone, and says no more. */
  onError: () => void;
  /** Over the page while it loads. */
  loadingView?: ReactElement;
  onNavigate?: (url: string, page: WebViewHandle | null) => void;
};

const allowedOrigins = ['https://*', 'http://*', 'file://*', 'sms://*'];

/** The service's checkout as a page within the app. */
export function CheckoutPage({
  address,
  isPurchaseInProgress,
  onClose,
  onMessage,
  onError,
  onNavigate,
  loadingView = <LoadingView containerStyle={StyleSheet.absoluteFill} />,
}: CheckoutPageProps) {
  const page = useRef<WebViewHandle>(null);
  const isReady = useIsWebViewReady();
  // Starts with the given address, so that the header and the message check have something to go
  // by before the first navigation.
  const [currentUrl, setCurrentUrl] = useState(address);
  const [canGoBack, setCanGoBack] = useState(false);
  // A page that pays, or has paid, could do so once more if it were opened again.
  const [hasBegunToPay, setHasBegunToPay] = useState(false);
  // Set while rendering, which makes React render again at once; the second half of the condition
  // stops that from repeating. It isn't set back when the purchase ends, so from then on `onEnded`
  // calls `onError`.
  if (isPurchaseInProgress && !hasBegunToPay) setHasBegunToPay(true);
  /** For the way back from a text that was opened again: such a page has no history. */
  const trail = useRef({ hasHistory: true, checkoutUrl: '' });
  const isDocsDownloadOn = useDocsDownloadFeature();
  const remoteConfig = useAppSelector(selectRemoteConfig);
  // The flag takes effect on Android alone; elsewhere the cache stays on.
  const isCacheOff = useAppSelector(selectIsCheckoutCacheOff) && Platform.OS === 'android';

  // With history, or with no checkout address to return to, this is a plain step back. Otherwise
  // the page is told to load the last checkout address in place of the text.
  const goBack = () => {
    const { hasHistory, checkoutUrl } = trail.current;
    // `JSON.stringify` adds the quotes and escapes, so the address arrives in the script as one
    // string literal.
    if (hasHistory || !checkoutUrl) page.current?.goBack();
    else page.current?.injectJavaScript(`location.replace(${JSON.stringify(checkoutUrl)})`);
    // Takes the button away at once rather than when the navigation is reported.
    setCanGoBack(false);
  };
  // The close button is missing on documents as well, where the back button is the way out. The
  // page itself is drawn once there is an address and the web view is ready; until then the frame
  // stands alone.
  return (
    <PageFrame
      header={{
        actionLeft:
          canGoBack && !isPurchaseInProgress
            ? { type: 'icon', icon: 'chevron-left', iconSize: 34, onPress: goBack }
            : undefined,
        actionRight: isPurchaseInProgress || isDocument(currentUrl) ? undefined : closeAction(onClose),
      }}
    >
      {address && isReady ? (
        <WebView
          ref={page}
          source={{ uri: localizeCheckoutUrl(address) }}
          originWhitelist={allowedOrigins}
          cacheEnabled={!isCacheOff}
          onShouldStartLoad={({ url }) =>
            handleWebViewNavigation(isDocsDownloadOn, url, currentUrl, remoteConfig, setCanGoBack)
          }
          onNavigationStateChange={({ url, canGoBack: hasHistory }) => {
            onNavigate?.(url, page.current);
            // Keeps the last checkout address while the shopper reads something else. Going from
            // the checkout to a text without history leaves `hasHistory` false and the checkout's
            // address in place, which is what `goBack` needs for its script.
            trail.current = { hasHistory, checkoutUrl: isAtCheckout(url) ? url : trail.current.checkoutUrl };
            setCurrentUrl(url);
            // An address that is neither aside nor at the checkout leaves the button as it was.
            if (isAside(url)) setCanGoBack(true);
            // A link led back.
            else if (isAtCheckout(url)) setCanGoBack(false);
          }}
          onMessage={(text, sender) => {
            // Both must belong to the checkout: the address last navigated to and the one that
            // sent the message. If either doesn't, the text is dropped without a word.
            if ([currentUrl, sender.url].every((url) => isCheckoutPage(url, address))) onMessage(text);
          }}
          onError={onError}
          onEnded={hasBegunToPay ? onError : undefined}
          renderLoading={() => loadingView}
          renderError={() => <NotLoaded onRetry={() => page.current?.reload()} />}
        />
      ) : null}
    </PageFrame>
  );
}
