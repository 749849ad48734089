import { type RefObject, useEffect, useRef, useState } from 'react';
import type { WebViewHandle, WebViewProps } from '@/platform/webView';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { categorizeError, toCode, type WebViewErrorCategory } from './webViewErrorHelpers';

export type WebViewErrorInfo = {
  code: number | string;
  domain: string;
  description: string;
  url: string;
  timestamp: number;
  category: WebViewErrorCategory;
};

type Options = {
  webViewRef: RefObject<Pick<WebViewHandle, 'reload'> | null>;
  /** After one of these the page is loaded anew by itself. */
  autoReloadCodes?: number[];
  maxReloads?: number;
  /** Added to the event, over its own fields. */
  eventMetadata?: object;
};

type LoadError = Parameters<NonNullable<WebViewProps['onError']>>[0];
type HttpError = Parameters<NonNullable<WebViewProps['onHttpError']>>[0];

const RELOAD_MS = 1000;

/** One episode: from the first error until the page has loaded, or somebody has it loaded anew. */
const calm = { reloads: 0, isReported: false, held: null as WebViewErrorInfo | null };

/** Why a page can't be shown. The first error of an episode is logged. */
export function useWebViewErrorHandler({
  webViewRef,
  autoReloadCodes = [],
  maxReloads = 1,
  eventMetadata = {},
}: Options) {
  const [errorInfo, setErrorInfo] = useState<WebViewErrorInfo | null>(null);
  const [isAttemptingReload, setAttemptingReload] = useState(false);
  const episode = useRef(calm);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  function show(shown: WebViewErrorInfo, reported = shown) {
    setAttemptingReload(false);
    setErrorInfo(shown);
    if (!episode.current.isReported) {
      const { code, domain, description, url, category, timestamp } = reported;
      GAEventCatalog.WebView.ErrorShown({
        errorCode: code,
        errorDomain: domain,
        errorDescription: description,
        errorUrl: url,
        errorCategory: category,
        timestamp,
        ...eventMetadata,
      } as Parameters<typeof GAEventCatalog.WebView.ErrorShown>[0]);
    }
    episode.current = { ...episode.current, isReported: true, held: null };
  }

  /** `reloadCodes` stand in for the usual ones. */
  function onError({ code, domain = '', description, url }: LoadError, reloadCodes = autoReloadCodes) {
    const error = {
      code,
      domain,
      description,
      url,
      timestamp: Date.now(),
      category: categorizeError(code, domain),
    };
    const { reloads, held } = episode.current;
    const mayReload = reloadCodes.includes(toCode(code)) && reloads < maxReloads && webViewRef.current;
    if (!mayReload) {
      show(held ?? error, error);
      return;
    }
    episode.current = { ...episode.current, reloads: reloads + 1, held: error };
    setAttemptingReload(true);
    timer.current = setTimeout(() => {
      if (webViewRef.current) webViewRef.current.reload();
      else show(error);
    }, RELOAD_MS);
  }

  function onHttpError({ statusCode, url }: HttpError) {
    show({
      code: statusCode,
      domain: 'HTTPError',
      description: `HTTP Error ${statusCode}`,
      url,
      timestamp: Date.now(),
      category: statusCode >= 500 ? 'server' : 'content',
    });
  }

  function clearError() {
    clearTimeout(timer.current);
    episode.current = calm;
    setErrorInfo(null);
    setAttemptingReload(false);
  }

  return {
    errorInfo,
    hasError: errorInfo !== null,
    isAttemptingReload,
    isFeatureEnabled: true,
    onError,
    onHttpError,
    /** For a page that has loaded, too: what went wrong before is over. */
    clearError,
    reload() {
      clearError();
      webViewRef.current?.reload();
    },
  };
}
