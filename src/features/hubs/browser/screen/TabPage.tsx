import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Platform, RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { captureView } from '@/platform/images';
import { WebView, type WebViewHandle, type WebViewNavigation, type WebViewProps } from '@/platform/webView';
import { LoadingView } from '@/components/containers/LoadingView';
import { holdPresses } from '@/components/modals/PressShield';
import { useIsWebViewReady } from '@/components/hooks/useIsWebViewReady';
import { theme } from '@/components/styles/theme';
import { StoreLoadingView } from '../coupons/StoreLoadingView';
import { useWebViewErrorHandler } from '../errors/useWebViewErrorHandler';
import { WebViewErrorScreen } from '../errors/WebViewErrorScreen';
import { loggedForm } from '../model/addressHelpers';

export type TabPageHandle = Omit<WebViewHandle, 'clearCache' | 'goBack'> & {
  /** Answers whether that is a step in the page's history. */
  goBack(): boolean;
  capture(): Promise<string>;
};

type Props = Pick<
  WebViewProps,
  'pageScript' | 'onMessage' | 'onShouldStartLoad' | 'mayOpenApp' | 'onLoadProgress'
> & {
  ref?: Ref<TabPageHandle>;
  source: string;
  isActive: boolean;
  storeId?: number;
  currentUrl: string;
  onNavigate: (state: WebViewNavigation) => void;
  onLoadEnd: () => void;
  onScroll: (y: number) => void;
  onGoBack: () => void;
};

const ALLOWED = ['https://*', 'http://*', 'file://*', 'sms://*', 'blob:*'];
/** Connections that were lost or never came about: the next try often works. */
const RELOAD_AFTER = [-1001, -1004, -1005];
const TO_TOP_MS = 50;
const DOUBLE_PRESS_MS = 300;

/** The page of one tab. It stays as it is while another is in front. */
export function TabPage({ ref, source, isActive, storeId, currentUrl, onGoBack, ...events }: Props) {
  const page = useRef<WebViewHandle>(null);
  const frame = useRef<View>(null);
  const isReady = useIsWebViewReady();
  const [isRefreshing, setRefreshing] = useState(false);
  const hasFailed = useRef(false);
  /**
   * iOS keeps the last page that came, under the error and in its place in the history: to reload would load that one
   * anew, with whatever was filled in there, and to go back would pass it by.
   */
  const keptPage = useRef<'none' | 'shown' | 'covered'>('none');
  const errors = useWebViewErrorHandler({
    webViewRef: page,
    autoReloadCodes: RELOAD_AFTER,
    eventMetadata: { currentUrl: loggedForm(currentUrl), storeId },
  });

  /** Gives back the page under an error. Answers whether there was one. */
  const uncover = () => {
    if (keptPage.current !== 'covered') return false;
    // Should the error stay, the next press does what it does on any page. The second one of a double press is none: the
    // error takes a moment to go.
    keptPage.current = 'shown';
    holdPresses(DOUBLE_PRESS_MS);
    // The view tells of a load that has ended whenever a page touches its history, and then takes the error away.
    page.current?.injectJavaScript("history.replaceState(history.state, '')");
    return true;
  };
  const reload = () => {
    if (!uncover()) errors.reload();
  };
  useImperativeHandle(ref, () => ({
    injectJavaScript: (script) => page.current?.injectJavaScript(script),
    goBack() {
      if (uncover()) return false;
      page.current?.goBack();
      return true;
    },
    goForward: () => page.current?.goForward(),
    reload,
    capture: () => captureView(frame.current),
  }));

  const refresh = () => {
    if (uncover()) return;
    setRefreshing(true);
    errors.reload();
  };
  const endLoad = () => {
    // It also ends when it fails.
    if (!hasFailed.current) {
      errors.clearError();
      if (Platform.OS === 'ios') keptPage.current = 'shown';
    }
    hasFailed.current = false;
    events.onLoadEnd();
    if (!isRefreshing) return;
    setRefreshing(false);
    setTimeout(() => page.current?.injectJavaScript('window.scrollTo(0, 0)'), TO_TOP_MS);
  };
  return (
    <View
      ref={frame}
      collapsable={false}
      style={[styles.page, !isActive && styles.hidden]}
      aria-hidden={!isActive}
    >
      <ScrollView
        contentContainerStyle={styles.fill}
        refreshControl={
          <RefreshControl
            refreshing={isRefreshing}
            // Android would take each drag down within a part of the page that scrolls by itself for a pull. iOS
            // doesn't, and pays no heed to this.
            enabled={false}
            onRefresh={refresh}
            colors={[theme.colors.action]}
            tintColor={theme.colors.action}
          />
        }
      >
        {isReady ? (
          <WebView
            {...events}
            ref={page}
            source={{ uri: source }}
            originWhitelist={ALLOWED}
            onNavigationStateChange={events.onNavigate}
            onLoadEnd={endLoad}
            onError={(error) => {
              hasFailed.current = true;
              // A view without an address has no page.
              if (!error.url) keptPage.current = 'none';
              else if (keptPage.current === 'shown') keptPage.current = 'covered';
              const reloadCodes = keptPage.current === 'none' ? undefined : [];
              errors.onError({ ...error, url: loggedForm(error.url) }, reloadCodes);
            }}
            onHttpError={(error) => errors.onHttpError({ ...error, url: loggedForm(error.url) })}
            renderLoading={() => <StoreLoadingView />}
            renderError={() =>
              errors.isAttemptingReload ? (
                <LoadingView containerStyle={StyleSheet.absoluteFill} />
              ) : (
                <View style={StyleSheet.absoluteFill}>
                  <WebViewErrorScreen onGoBack={() => uncover() || onGoBack()} />
                </View>
              )
            }
          />
        ) : null}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  hidden: { display: 'none' },
  fill: { flex: 1 },
});
