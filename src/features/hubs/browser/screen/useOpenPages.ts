import { useEffect, useEffectEvent, useRef } from 'react';
import { captureException } from '@/platform/crashReporting';
import type { WebViewNavigation } from '@/platform/webView';
import { useWebviewAffiliationEnabled } from '@/core/flags/featureFlags';
import { selectOpensLinksOutside } from '@/core/flags/questions';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { openUrl } from '@/core/utils/openUrl';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { getWebPageVisitedFunnel } from '@/analytics/funnels/funnels';
import { extendAffiliatesTimerRequest } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import type { useHeaderOnScroll } from '../header/useHeaderOnScroll';
import type { StoreVisit, WebBrowserParams } from '../routes';
import { titleOf } from '../tabs/tabHelpers';
import type { OpenTab } from '../model/tabTypes';
import type { Tabbing } from '../tabs/useTabs';
import { judgeLoad, type LoadRequest } from '../visit/loadGuard';
import { loggedForm } from '../model/addressHelpers';
import type { PageInFront } from '../visitContext';
import type { TabPageHandle } from './TabPage';

type Options = {
  params: WebBrowserParams;
  /** Undefined until it is known, null for none. */
  start: string | null | undefined;
  /** What a page that is opened now belongs to. */
  visit: StoreVisit;
  /** The store of the page in front. */
  merchant: Store | null;
  tabs: Tabbing;
  hasTabs: boolean;
  header: ReturnType<typeof useHeaderOnScroll>;
  commissionId: string | undefined;
};

/** The pages behind the tabs: what they load, and what they tell of themselves. */
export function useOpenPages(options: Options) {
  const { params, start, visit, merchant, tabs, hasTabs, header, commissionId } = options;
  const dispatch = useAppDispatch();
  const isAffiliationOn = useWebviewAffiliationEnabled();
  const allowsOutside = useAppSelector(selectOpensLinksOutside);
  const handles = useRef(new Map<string, TabPageHandle>());
  /** Where each page is at this moment, which may be further than it was drawn. */
  const urls = useRef(new Map<string, string>());

  // A browser that is open is asked for another page: it gets a tab, and the visit's own stays.
  const wanted = params.productUrl || params.website;
  const opened = useRef<string>(undefined);
  const open = useEffectEvent((url: string) => tabs.open(url, visit));
  useEffect(() => {
    if (!start || opened.current === wanted) return;
    opened.current = wanted;
    open(start);
  }, [start, wanted]);

  const { active } = tabs;
  const id = active?.id ?? '';
  const page: PageInFront = {
    url: () => urls.current.get(id) ?? active?.url ?? '',
    inject: (script) => handles.current.get(id)?.injectJavaScript(script),
    injectInTopFrame: (script) => handles.current.get(id)?.injectJavaScript(script),
    reload: () => handles.current.get(id)?.reload(),
  };

  function navigate(
    tab: OpenTab,
    { url, title, canGoBack, canGoForward, navigationType, picture }: WebViewNavigation,
  ) {
    const isNew = url !== urls.current.get(tab.id);
    urls.current.set(tab.id, url);
    const preview = isNew ? { screenshot: picture } : {};
    tabs.update(tab.id, { url, title: title || titleOf(url), canGoBack, canGoForward, ...preview });
    if (!tab.isActive) return;
    if (navigationType === 'backforward') header.endHistoryStep();
    if (isNew) header.reset();
    if (params.affiliate) dispatch(extendAffiliatesTimerRequest());
    if (!hasTabs && !isNew) return;
    const { WebPageOpened } = GAEventCatalog.StoreDirectory;
    WebPageOpened(getWebPageVisitedFunnel(), loggedForm(url), merchant?.id ?? 0, commissionId);
  }

  function mayLoad(tab: OpenTab, request: LoadRequest): boolean {
    const from = urls.current.get(tab.id) ?? tab.source;
    const verdict = judgeLoad(request, { from, site: merchant?.website, allowsOutside, isAffiliationOn });
    if (verdict === 'outside') void openUrl(request.url);
    else if (typeof verdict === 'object') {
      // The view was given that address before, and wouldn't load it a second time.
      if (verdict.by === tab.source) return true;
      urls.current.set(tab.id, verdict.by);
      tabs.update(tab.id, { source: verdict.by, url: verdict.by });
    }
    return verdict === 'load';
  }

  return {
    active,
    page,
    navigate,
    mayLoad,
    hold: (tabId: string) => (handle: TabPageHandle | null) => {
      if (handle) handles.current.set(tabId, handle);
      else handles.current.delete(tabId);
    },
    goBack() {
      if (handles.current.get(id)?.goBack()) header.beginHistoryStep();
    },
    capture(tabId: string) {
      // A hidden page would come out blank: it keeps the picture from when it was in front.
      if (tabId !== id) return;
      handles.current
        .get(tabId)
        ?.capture()
        .then((screenshot) => tabs.update(tabId, { screenshot }))
        .catch(captureException);
    },
  };
}
