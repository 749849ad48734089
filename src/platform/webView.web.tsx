/*
 * Shows a page in an iframe with the handle and callbacks that a phone's web view has. `originOf`
 * decides whether there is an iframe at all and what its sandbox allows; then `watchFrame` reports
 * loads, steps and scrolling, while messages arrive through a listener on the window. Both paths
 * end in effect events, so subscriptions that outlast a render still call the latest callbacks.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { captureException } from './crashReporting';
import { openURL } from './linking';
import { platformTexts } from './platformTexts';
import type { WebViewHandle, WebViewProps } from './webView';
import { watchFrame } from './webView/framedPage';
import { originOf, readMessage } from './webView/messages';

/** Frames may do what a web view may, but never take the app's own window elsewhere. */
const PERMISSIONS = [
  'allow-scripts allow-forms allow-modals allow-popups allow-popups-to-escape-sandbox allow-downloads',
];

const PHONE_ERROR_OFFLINE = -2;

export function WebView(props: WebViewProps) {
  const { source } = props;
  const address = 'uri' in source ? source.uri : source.html;
  // A new source is a new frame: nothing of the last page may reach the next.
  return <Frame key={address} {...props} />;
}

function Frame({ ref, source, renderLoading, renderError, ...props }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const page = useRef<ReturnType<typeof watchFrame> | null>(null);
  const [phase, setPhase] = useState<'loading' | 'shown' | 'failed'>('loading');
  /** The page of another origin that is shown: most refuse frames, so it can be opened in a tab. */
  const [foreignUrl, setForeignUrl] = useState<string>();
  const origin = originOf(source, window.location.href);
  const uri = 'uri' in source ? source.uri : undefined;

  const receive = useEffectEvent((event: MessageEvent) => {
    const text = readMessage(event, frame.current?.contentWindow, origin);
    if (text !== null) props.onMessage?.(text, { url: event.origin });
  });
  // `onLoadEnd` follows a failure as well, so whoever waits for the end of a load isn't left
  // waiting.
  const fail = useEffectEvent((description: string) => {
    setPhase('failed');
    props.onError?.({ code: PHONE_ERROR_OFFLINE, domain: '', description, url: uri ?? '' });
    props.onLoadEnd?.();
  });
  const finishLoad = useEffectEvent((loaded: { url: string; isForeign: boolean }) => {
    // HTML without an origin can't be read either and is reported as foreign, but it has no
    // address that a bar could open.
    const isForeign = loaded.isForeign && uri !== undefined;
    // An iframe fires its load event for the browser's own error page, too. That page is as
    // unreadable as a foreign one, so being offline decides.
    if (isForeign && !navigator.onLine) {
      fail('The browser is offline');
      return;
    }
    setForeignUrl(isForeign ? loaded.url : undefined);
    setPhase('shown');
    props.onLoadProgress?.(1);
    props.onLoadEnd?.();
  });
  // The phase stays as it is: when a shown page leads to the next, progress starts again but
  // `renderLoading` doesn't cover the frame.
  const beginLoad = useEffectEvent(() => props.onLoadProgress?.(0.1));
  const shouldStartLoad = useEffectEvent(
    (url: string) => props.onShouldStartLoad?.({ url, isTopFrame: true }) ?? true,
  );
  const navigate = useEffectEvent((state: Parameters<NonNullable<typeof props.onNavigationStateChange>>[0]) =>
    props.onNavigationStateChange?.(state),
  );
  const scroll = useEffectEvent((y: number) => props.onScroll?.(y));
  // Asked for at each load, so a changed script takes effect with the next page.
  const getPageScript = useEffectEvent(() => props.pageScript);

  useEffect(() => {
    const listen = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  useEffect(() => {
    // Refs are set before effects run, so an empty one means that the origin was null and no
    // iframe was rendered.
    if (!frame.current) {
      fail('This address can’t be shown');
      return undefined;
    }
    beginLoad();
    // The start address must be absolute: for a foreign page it comes back as `loaded.url`, and
    // the bar's `new URL(foreignUrl)` would throw on a relative one.
    const watched = watchFrame(
      frame.current,
      uri === undefined ? 'about:srcdoc' : new URL(uri, window.location.href).href,
      {
        onShouldStartLoad: (url) => shouldStartLoad(url),
        onNavigation: (state) => navigate(state),
        onLeave: () => beginLoad(),
        onLoad: (loaded) => finishLoad(loaded),
        onScroll: (y) => scroll(y),
        getPageScript: () => getPageScript(),
      },
    );
    page.current = watched;
    return () => {
      page.current = null;
      watched.stop();
    };
  }, [uri]);

  /** Another try, should the page have failed. */
  function again(step: (() => void) | undefined) {
    // Only a failed page goes back to loading; a shown one stays visible meanwhile. Without a
    // watched frame `step` is undefined, and the failure stays up.
    setPhase((now) => (now === 'failed' && step ? 'loading' : now));
    step?.();
  }
  useImperativeHandle(ref, (): WebViewHandle => ({
    injectJavaScript: (script) => page.current?.injectJavaScript(script),
    goBack: () => again(page.current?.goBack),
    goForward: () => again(page.current?.goForward),
    reload: () => again(page.current?.reload),
  }));

  // HTML without an address gets no origin, so that it can't act as the app.
  const permissions = origin === 'null' ? PERMISSIONS : [...PERMISSIONS, 'allow-same-origin'];
  // The iframe stays mounted beneath the loading and failure views, because `watchFrame` holds
  // that very element and another try loads within it.
  return (
    <View style={styles.box}>
      {foreignUrl !== undefined && (
        <View style={styles.bar}>
          <Text style={styles.host} numberOfLines={1}>
            {new URL(foreignUrl).host}
          </Text>
          <Pressable
            style={({ pressed }) => [styles.button, pressed && styles.pressed]}
            role="button"
            onPress={() => openURL(foreignUrl).catch(captureException)}
          >
            <Text style={styles.buttonText}>{platformTexts().open}</Text>
          </Pressable>
        </View>
      )}
      {origin !== null && (
        <iframe
          ref={frame}
          title={uri === undefined ? '' : new URL(uri, window.location.href).host}
          {...(uri === undefined
            ? { srcDoc: 'html' in source ? withBridge(source.html, origin === 'null') : '' }
            : { src: uri })}
          sandbox={permissions.join(' ')}
          allow="clipboard-write; payment"
          style={{ flex: 1, width: '100%', border: 0, backgroundColor: '#FFFFFF' }}
        />
      )}
      {phase === 'loading' && renderLoading && <View style={StyleSheet.absoluteFill}>{renderLoading()}</View>}
      {phase === 'failed' && <View style={[StyleSheet.absoluteFill, styles.failed]}>{renderError?.()}</View>}
    </View>
  );
}

/** Pages without an origin can't be reached from here: they bring their way to post messages along. */
function withBridge(html: string, isOutOfReach: boolean): string {
  // HTML that has the app's origin gets its `ReactNativeWebView` from `watchFrame` instead.
  if (!isOutOfReach) return html;
  // The page's own `window.origin` is the text 'null' here, which can't name the app's window as
  // the target; hence "*". `readMessage` checks the sender on arrival.
  const script =
    'window.ReactNativeWebView={postMessage:function(text){window.parent.postMessage(String(text),"*")}}';
  // Placed first, so that the page's own scripts can post as soon as they run.
  return `<script>${script}</script>${html}`;
}

const styles = StyleSheet.create({
  box: { flex: 1, backgroundColor: '#FFFFFF' },
  failed: { backgroundColor: '#FFFFFF' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingLeft: 16,
    paddingRight: 8,
    borderBottomWidth: 1,
    borderBottomColor: '#DADAE0',
  },
  host: { flex: 1, fontSize: 14, color: '#5A5A66' },
  button: { minHeight: 44, paddingHorizontal: 12, justifyContent: 'center' },
  buttonText: { fontSize: 15, fontWeight: '600', color: '#0B5CD5' },
  pressed: { opacity: 0.5 },
});
