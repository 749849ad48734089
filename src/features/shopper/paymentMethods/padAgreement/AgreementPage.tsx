/*
 * Shows the user agreement as a web page under a loading cover and calls `onReady` when a load
 * ends without an error. The state goes from loading to ready or failed. A failure replaces the
 * web view with a retry notice, and retrying mounts a new web view on the same address.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from '@/platform/webView';
import { ConfigMap } from '@/core/config/configMap';
import { currentLocale } from '@/core/i18n/i18n';
import { getUrlWithSectionId } from '@/core/utils/links';
import { LoadingView } from '@/components/containers/LoadingView';
import { NotLoaded } from '@/components/containers/NotLoaded';

/** The page names its sections in its own language. */
const sectionIn = (locale: string): string =>
  locale === 'en-CA' ? 'h-28-automatic-payments' : 'h-28-paiements-automatiques';

/** The user agreement, opened at what it says about automatic payments. */
export function AgreementPage({ onReady }: { onReady: () => void }) {
  const [state, setState] = useState<'loading' | 'failed' | 'ready'>('loading');
  // Worked out once on mount, so a later render can't hand the web view another address.
  const [uri] = useState(() =>
    getUrlWithSectionId(ConfigMap.getCurrent().legalUrls.userAgreementUrl, sectionIn(currentLocale())),
  );
  /** An error ends the load as well, in the same moment. */
  const hasFailed = useRef(false);
  const retry = () => {
    // If this stayed set, the end of the next load would be ignored and the loading cover would
    // never go.
    hasFailed.current = false;
    setState('loading');
  };
  const fail = () => {
    hasFailed.current = true;
    setState('failed');
  };
  if (state === 'failed') return <NotLoaded onRetry={retry} />;
  return (
    <View style={styles.page}>
      <WebView
        source={{ uri }}
        onError={fail}
        onHttpError={fail}
        onLoadEnd={() => {
          // The state set by `fail` isn't visible in this closure yet; without the ref a failed
          // load would count as ready.
          if (hasFailed.current) return;
          setState('ready');
          onReady();
        }}
      />
      {state === 'loading' ? <LoadingView containerStyle={StyleSheet.absoluteFill} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
