import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { WebView as SystemWebView } from 'react-native-webview';
import { captureException } from './crashReporting';
import { canOpenURL, openURL } from './linking';
import { isPage } from './webView/otherApps';
import { useReopening } from './webView/useReopening';

export type WebViewHandle = {
  injectJavaScript(script: string): void;
  goBack(): void;
  goForward(): void;
  reload(): void;
  clearCache?(includeDiskFiles: boolean): void;
};

export type WebViewNavigation = {
  url: string;
  title: string;
  canGoBack: boolean;
  canGoForward: boolean;
  navigationType: string;
  /** The address of the picture that the page names for those who link to it. Known in the browser only. */
  picture?: string;
};

export type WebViewProps = {
  ref?: Ref<WebViewHandle>;
  /** A page is loaded anew whenever this changes: keep the start address apart from the current one. */
  source: { uri: string } | { html: string; baseUrl?: string };
  originWhitelist?: string[];
  cacheEnabled?: boolean;
  /** Run after each load. */
  pageScript?: string;
  /** Any frame of a page can post. Of the sender's address only the origin can be relied on: Android tells no more. */
  onMessage?: (text: string, sender: { url: string }) => void;
  onNavigationStateChange?: (state: WebViewNavigation) => void;
  onShouldStartLoad?: (request: { url: string; isTopFrame: boolean }) => boolean;
  /** Whether an address that no web view loads, such as a bank app's, is handed to the phone. It is by default. */
  mayOpenApp?: (url: string) => boolean;
  onLoadProgress?: (share: number) => void;
  onLoadEnd?: () => void;
  onScroll?: (y: number) => void;
  onError?: (error: { code: number; domain: string; description: string; url: string }) => void;
  onHttpError?: (error: { statusCode: number; url: string }) => void;
  /** The phone has ended the page. Unless given, the page is opened again where it was. */
  onEnded?: () => void;
  renderLoading?: () => ReactNode;
  renderError?: () => ReactNode;
};

/** Evaluated with the first page that is shown, not at the app's start. */
const loadWebView = () => require('react-native-webview') as typeof import('react-native-webview');

const toElement = (render?: () => ReactNode) => render && (() => <>{render()}</>);

const EVERYTHING = ['*'];

async function openApp(url: string): Promise<void> {
  if (await canOpenURL(url)) await openURL(url);
}

export function WebView({
  ref,
  source,
  originWhitelist,
  cacheEnabled,
  pageScript,
  onMessage,
  onNavigationStateChange,
  onShouldStartLoad,
  mayOpenApp = () => true,
  onLoadProgress,
  onLoadEnd,
  onScroll,
  onError,
  onHttpError,
  onEnded,
  renderLoading,
  renderError,
}: WebViewProps) {
  const view = useRef<SystemWebView>(null);
  const page = useReopening('uri' in source ? source.uri : undefined);
  const [{ WebView: Page }] = useState(loadWebView);
  useImperativeHandle(ref, () => ({
    injectJavaScript: (script) => view.current?.injectJavaScript(`${script};true;`),
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => view.current?.reload(),
    clearCache: (includeDiskFiles) => view.current?.clearCache?.(includeDiskFiles),
  }));

  // Android reports `isTopFrame` as true for frames, too. It asks about frames only for addresses other than
  // http(s), so there a frame's link to another app can't be told from one of the page itself.
  function shouldStart({ url, isTopFrame = true }: { url: string; isTopFrame?: boolean }): boolean {
    if (isPage(url, originWhitelist)) {
      // A page that is opened again was allowed the first time.
      return url === page.reopenedUri || (onShouldStartLoad?.({ url, isTopFrame }) ?? true);
    }
    // Frames hold strangers' advertisements: they don't lead out of the app.
    if (isTopFrame && mayOpenApp(url)) openApp(url).catch(captureException);
    return false;
  }
  const end = onEnded ?? page.reopen;
  return (
    <Page
      key={page.view}
      ref={view}
      source={page.uri === undefined ? source : { uri: page.uri }}
      // The package itself would open whatever isn't listed, whichever frame asks.
      originWhitelist={EVERYTHING}
      cacheEnabled={cacheEnabled}
      injectedJavaScript={pageScript && `${pageScript};true;`}
      injectedJavaScriptForMainFrameOnly={false}
      // Pages get their way to post messages only if somebody listens, and scripts count on it.
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data, { url: nativeEvent.url })}
      onNavigationStateChange={({ url, title, canGoBack, canGoForward, navigationType }) => {
        page.noteUrl(url);
        onNavigationStateChange?.({
          url,
          title,
          canGoBack,
          canGoForward,
          navigationType: navigationType ?? 'other',
        });
      }}
      onShouldStartLoadWithRequest={shouldStart}
      onLoadProgress={({ nativeEvent }) => onLoadProgress?.(nativeEvent.progress)}
      onLoadEnd={() => onLoadEnd?.()}
      onScroll={({ nativeEvent }) => onScroll?.(nativeEvent.contentOffset.y)}
      onError={({ nativeEvent: { code, domain = '', description, url } }) =>
        onError?.({ code, domain, description, url })
      }
      onHttpError={({ nativeEvent: { statusCode, url } }) => onHttpError?.({ statusCode, url })}
      onContentProcessDidTerminate={() => end()}
      onRenderProcessGone={() => end()}
      startInLoadingState={renderLoading !== undefined}
      renderLoading={toElement(renderLoading)}
      renderError={toElement(renderError)}
      // Links that ask for a window of their own would otherwise do nothing on Android.
      setSupportMultipleWindows={false}
      sharedCookiesEnabled
      allowsInlineMediaPlayback
    />
  );
}
