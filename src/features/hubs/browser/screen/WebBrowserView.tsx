/*
 * Draws the browser screen and joins the hooks that run it. The route's params give a start
 * address, which useOpenPages opens as a tab; from then on the visit of the tab in front decides
 * the merchant, the payment footer and what page messages are read for. Pages report loading,
 * scrolling and messages back through TabPage, and what the active one says reaches the panels
 * through VisitProvider. Leaving, however, follows the params the browser was opened with, not
 * those of the tab in front.
 */
import { useEffect, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useIsFocused } from '@react-navigation/native';
import { useBackButton } from '@/platform/backButton';
import { runAfterInteractions } from '@/platform/interactions';
import { ConfigMap } from '@/core/config/configMap';
import { useAppSelector } from '@/core/store/hooks';
import { selectIsLoggedIn } from '@/core/store/splashReducer';
import { LoadingView } from '@/components/containers/LoadingView';
import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import { useInsets } from '@/components/containers/useInsets';
import { ToastHost } from '@/components/modals/ToastHost';
import { Spacing } from '@/components/styles/spacing';
import { useAllStoresOnPress } from '@/features/stores/storeDirectory/model/storeListHooks';
import { useRouteParams } from '@/navigation/routes/hooks';
import { AutofillBar } from '../autofill/AutofillBar';
import { CouponSheets } from '../coupons/CouponSheets';
import { WebViewErrorScreen } from '../errors/WebViewErrorScreen';
import { BrowserFooter, FOOTER_HEIGHT } from '../footer/BrowserFooter';
import { BrowserHeader } from '../header/BrowserHeader';
import { useHeaderOnScroll } from '../header/useHeaderOnScroll';
import { PlanResults } from '../messages/PlanResults';
import { usePageMessages } from '../messages/usePageMessages';
import { PayWithPanels } from '../payWith/PayWithPanels';
import { PayWithProvider } from '../payWith/PayWithProvider';
import { TabManagement } from '../tabs/TabManagement';
import { useTabs } from '../tabs/useTabs';
import { type BrowserVisit, VisitProvider } from '../visitContext';
import { useAffiliateSession } from '../visit/useAffiliateSession';
import { useStartAddress } from '../visit/useStartAddress';
import { useStoreOfVisit } from '../visit/useStoreOfVisit';
import { isShopping, visitOf } from '../visit/visitRules';
import { isOwnLink } from '../model/addressHelpers';
import { TabPage } from './TabPage';
import { useLeaving } from './useLeaving';
import { useOpenPages } from './useOpenPages';

/**
 * Milliseconds between the first finished load of a page in front and the moment the header is
 * told to show the address.
 */
const BRAND_MS = 1000;

/** The in-app browser: a store's site with everything for paying there, or any other page of the web. */
export function WebBrowserView() {
  const params = useRouteParams<'WebBrowser'>();
  const { bottom } = useInsets();
  // The store the route asks for. It can differ from the merchant found further down for the tab
  // in front, so the two must not be swapped: this one serves the start address and newly opened
  // pages.
  const opened = useStoreOfVisit(params);
  const affiliate = useAffiliateSession(params);
  // Its three states pick what fills the screen: undefined shows the loading view, null the error
  // screen, and a text is opened as a tab.
  const start = useStartAddress(params, opened.merchant, affiliate);
  // Who isn't signed in has a legal page to read, and neither a card nor pages to come back to.
  const isSignedIn = useAppSelector(selectIsLoggedIn);
  const isStoreVisit = isSignedIn && isShopping(params);
  // The toggle counts only for a signed-in store visit; without tabs the header gets no tab count,
  // and useOpenPages logs a page only when its address changes.
  const hasTabs = isStoreVisit && ConfigMap.getCurrent().toggles.webViewTabManagement;

  // One header position serves every tab: scrolling counts only from the active page, and
  // useOpenPages resets it when that page gets a new address.
  const header = useHeaderOnScroll();
  const tabs = useTabs(hasTabs);
  const leaving = useLeaving(params);
  // A page of an earlier visit may be another store's.
  const shown = tabs.active?.visit ?? params;
  const { merchant, merchantUuid } = useStoreOfVisit(shown);
  // A running session's id wins over the one that came with the route.
  const commissionId = affiliate.session?.sid ?? params.affiliateSession;
  // Gets two stores on purpose: `visit` is stamped on pages opened from the route, while
  // `merchant` belongs to the tab in front and is what loads are judged by and page views are
  // logged with.
  const pages = useOpenPages({
    params,
    start,
    visit: visitOf(params, opened.merchantUuid),
    merchant,
    tabs,
    hasTabs,
    header,
    commissionId,
  });
  const { active, page } = pages;
  const url = active?.url ?? '';
  const pageSays = usePageMessages({ page, url, merchant, productStoreId: shown.product_store_id });

  // Awaited while an address is unknown or known but without a tab yet. With null no page will
  // come, so nothing holds the footer back.
  const isPageAhead = useIsPageAhead(start !== null && !active);
  // Kept by tab id because hidden tabs report progress too; switching tabs then gives the right
  // answer at once.
  const [completeTabs, setCompleteTabs] = useState<Record<string, boolean>>({});
  // Progress of 0.3 and then 0.6 both mean "not complete", so the same object is returned and
  // React has nothing to redraw. Only reaching 1, or falling below it again on a new load, makes a
  // new record.
  const noteProgress = (id: string, isComplete: boolean) =>
    setCompleteTabs((tabs) => (!!tabs[id] === isComplete ? tabs : { ...tabs, [id]: isComplete }));
  // Only ever set to true, so later loads and other tabs don't hide the address again.
  const [isLoaded, setLoaded] = useState(false);
  const isAddressShown = useLater(isLoaded, BRAND_MS);

  // Steps back in the page's own history first; with none left, it asks to leave.
  const goBack = () => (active?.canGoBack ? pages.goBack() : leaving.ask());
  // An open tab overview takes the press before the page does, so going back closes the overview
  // instead of moving the page hidden behind it.
  useBackButton(useIsFocused(), () => (tabs.state.isTabManagementVisible ? tabs.toggleOverview() : goBack()));
  const openAllStores = useAllStoresOnPress({ isViewAll: false });
  const search = () => openAllStores(true);
  // Leaves without the question about the cart. Closing the last remaining tab ends here as well,
  // since the browser doesn't stay open without a tab.
  const closeAll = () => {
    tabs.closeAll();
    leaving.leave();
  };

  // Describes the page in front, so it takes `shown` and not the route's params. Before the first
  // tab exists the address is empty and the page counts as incomplete.
  const visit: BrowserVisit = {
    params: shown,
    merchant,
    merchantUuid,
    url,
    isPageComplete: !!active && !!completeTabs[active.id],
    page,
    cardAutofill: pageSays.cardAutofill,
    contactAutofill: pageSays.contactAutofill,
    fieldKind: pageSays.fieldKind,
    cartCents: pageSays.cartCents,
    resetCartCents: pageSays.resetCartCents,
  };
  // While the page is ahead, an empty view as tall as the footer plus the bottom inset keeps its
  // place, so the page isn't resized when the footer arrives. The key on PayWithProvider remounts
  // the payment part when a tab of another store comes to the front, so no state carries over
  // between stores.
  return (
    <VisitProvider value={visit}>
      <StyledSafeArea>
        <BrowserHeader
          url={url}
          merchant={merchant}
          canGoBack={!!active?.canGoBack}
          isAddressShown={isAddressShown}
          tabCount={hasTabs ? tabs.state.tabs.length : undefined}
          place={header}
          onGoBack={pages.goBack}
          onRefresh={page.reload}
          onSearch={search}
          onTabs={tabs.toggleOverview}
          onClose={leaving.ask}
        />
        <View style={styles.fill}>
          {start === null ? <WebViewErrorScreen onGoBack={leaving.leave} /> : null}
          {start === undefined ? <LoadingView containerStyle={styles.fill} /> : null}
          {tabs.state.tabs.map((tab) =>
            tab.isLoaded ? (
              <TabPage
                key={tab.id}
                ref={pages.hold(tab.id)}
                source={tab.source}
                isActive={tab.isActive}
                storeId={merchant?.id}
                currentUrl={tab.url}
                pageScript={pageSays.pageScript}
                onMessage={(text, sender) => tab.isActive && pageSays.onMessage(text, sender)}
                onShouldStartLoad={(request) => pages.mayLoad(tab, request)}
                // A store's page could ask for an amount by a link, in the shopper's name.
                mayOpenApp={(address) => !isShopping(params) || !isOwnLink(address)}
                onNavigate={(state) => pages.navigate(tab, state)}
                onLoadProgress={(share) => noteProgress(tab.id, share === 1)}
                onLoadEnd={() => tab.isActive && setLoaded(true)}
                onScroll={(y) => tab.isActive && header.onScroll(y)}
                onGoBack={() => (tab.canGoBack ? pages.goBack() : leaving.leave())}
              />
            ) : null,
          )}
          {/* Above the page's foot, whatever stands there. */}
          <ToastHost bottom={Spacing.EIGTH} />
        </View>
        {isStoreVisit && isPageAhead ? <View style={{ height: FOOTER_HEIGHT + bottom }} /> : null}
        {isStoreVisit && !isPageAhead ? (
          <PayWithProvider key={shown.storeId}>
            <CouponSheets coupons={pageSays.coupons} />
            <PayWithPanels />
            <AutofillBar isCardFormInFrame={pageSays.isCardFormInFrame} />
            <BrowserFooter bottomInset={bottom} coupons={pageSays.coupons} />
          </PayWithProvider>
        ) : null}
        <PlanResults results={pageSays.planResults} />
        {leaving.question}
      </StyledSafeArea>
      <TabManagement
        tabs={tabs.state.tabs}
        isVisible={tabs.state.isTabManagementVisible}
        onSelectTab={tabs.select}
        onCloseTab={(id) => (tabs.state.tabs.length > 1 ? tabs.close(id) : closeAll())}
        onCloseAllTabs={closeAll}
        onAddNewTab={search}
        onDone={tabs.toggleOverview}
        // Browsers keep framed pages to themselves.
        captureTabScreenshot={Platform.OS === 'web' ? undefined : pages.capture}
      />
    </VisitProvider>
  );
}

/** The page is what the shopper came for: paying there, and all that it has to ask for, comes a moment after it. */
function useIsPageAhead(isAwaited: boolean): boolean {
  // Goes from true to false once and never back: a later wait for a page doesn't take the footer
  // away again.
  const [isAhead, setAhead] = useState(true);
  useEffect(() => (isAwaited ? undefined : runAfterInteractions(() => setAhead(false))), [isAwaited]);
  return isAhead;
}

/** True once `is` has been for a while. */
function useLater(is: boolean, ms: number): boolean {
  const [isLater, setLater] = useState(false);
  // The timer is cancelled if `is` turns false or the screen goes away before `ms` has passed.
  // Once it has fired, the answer stays true.
  useEffect(() => {
    if (!is) return undefined;
    const timer = setTimeout(() => setLater(true), ms);
    return () => clearTimeout(timer);
  }, [is, ms]);
  return isLater;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
