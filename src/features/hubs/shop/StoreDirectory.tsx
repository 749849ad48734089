/*
 * Puts the shop screen together: header, a list of sections, the sheets, and prompts that wait
 * while a sheet is open. Stores in the state decide the body: with them the list shows, without
 * them a skeleton or a failure with a retry. The first sections are drawn at once, and the code
 * for the lower ones is loaded only after the first content is painted. Sections reach the press
 * handlers through a context whose value stays the same object, and list and header share one
 * scroll offset.
 */
import { use, useCallback, useEffect, useRef, useState } from 'react';
import { type FlatList, RefreshControl, StyleSheet } from 'react-native';
import { useFocusEffect } from '@react-navigation/native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { shallowEqual } from 'react-redux';
import { rereadScrollPosition } from '@/platform/scrollPosition';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { selectIsFirstContentPainted } from '@/core/store/splashReducer';
import { useLatest } from '@/analytics/tracker/useLatest';
import { NotLoaded } from '@/components/containers/NotLoaded';
import { PageFrame } from '@/components/page/PageFrame';
import { Spacing } from '@/components/styles/spacing';
import { SteadyCell } from '@/components/tiles/TileRow';
import { useLoadedWhen } from '@/components/hooks/useLoadedWhen';
import { LoginWithBottomSheetFrom } from '@/features/shopper/auth/model/steps';
import { useSignInSheet } from '@/features/shopper/signIn/signInFirst/useSignInSheet';
import { useFirstContent } from '@/features/shopper/splash/model/useFirstContent';
import { useRefreshOnFocusAndForeground } from '@/features/shopper/contentCards/model/contentCardHooks';
import { AddCardSheet } from '@/features/shopper/paymentMethods/addCard/AddCardSheet';
import { useReloadShop } from '@/features/stores/storeDirectory/model/home/useReloadShop';
import {
  selectCategoryStores,
  selectFirstDataRequestComplete,
  selectHasStores,
  selectInitialDataStatus,
} from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { useLinkedStore, useMerchantNavigation } from '@/features/paying/storePress/model/useLinkedStore';
import { useStoreNavigation } from '@/features/paying/storePress/useStoreNavigation';
import { sortCategories } from '@/features/stores/storeDirectory/model/categoryHelpers';
import { useDropFormerFavorites } from '@/features/stores/storeDirectory/model/useFavoriteStore';
import { useRouteParams, useStackNavigation } from '@/navigation/routes/hooks';
import { Hero } from './sections/Hero';
import { StoreCarousel } from './sections/StoreCarousel';
import { PromptsHeld } from './model/promptsHeld';
import { ShopContext, type Shop } from './shopContext';
import { ShopHeader } from './ShopHeader';
import { ShopLoading } from './ShopLoading';
import { categorySection, lowerSections, topSections, type ShopSection } from './shopSections';

/**
 * Holds the lower sections and the prompts. A static import of it here would put that code back
 * into the first load.
 */
const loadRest = () => import('./restOfShop');
type Rest = Awaited<ReturnType<typeof loadRest>>;

/** The shop: the screen that the app opens on. `shopSections.ts` says what it shows. */
export function StoreDirectory() {
  const hasStores = useAppSelector(selectHasStores);
  const isLoading = useAppSelector((state) =>
    ['initial', 'inProgress'].includes(selectInitialDataStatus(state)),
  );
  const rest = useLoadedWhen(useAppSelector(selectIsFirstContentPainted), loadRest);
  const storeRootTranslateY = useSharedValue(0);
  const { shop, sheets, isSheetOpen } = useShopHandlers();
  // Read from the provider above this screen and joined below with this screen's own sheets, so
  // either one can hold the prompts back.
  const arePromptsHeld = use(PromptsHeld);
  useFirstContent(hasStores || !isLoading);
  useRefreshOnFocusAndForeground();
  useDropFormerFavorites();
  useLinkedStore(shop.handleStoreNavigation);
  useMerchantNavigation(shop.handleStoreNavigation);

  const reload = useReloadShop();
  let body = <Sections rest={rest} offset={storeRootTranslateY} isLoading={isLoading} onRefresh={reload} />;
  // Stores already there win over the status: a later reload, even a failed one, leaves the list
  // standing.
  if (!hasStores) body = isLoading ? <ShopLoading /> : <Failure onRetry={reload} />;
  return (
    <ShopContext value={shop}>
      <PageFrame hasTopEdge testID="shop">
        <ShopHeader storeRootTranslateY={storeRootTranslateY} />
        {body}
      </PageFrame>
      {sheets}
      <PromptsHeld value={arePromptsHeld || isSheetOpen}>{rest && <rest.ShopPrompts />}</PromptsHeld>
    </ShopContext>
  );
}

/**
 * Gathers what sections can do to the shop, along with the sheets that those actions open.
 */
function useShopHandlers() {
  const navigation = useStackNavigation<'StoreDirectory'>();
  const { storeSheets, ...handlers } = useStoreNavigation('directory');
  const signIn = useSignInSheet({
    from: LoginWithBottomSheetFrom.GET_START_SPENDING_POWER_BANNER,
    shouldWaitForAddCardSuccess: true,
  });
  const [isAddingCard, setAddingCard] = useState(false);
  const latest = useLatest({ ...handlers, signIn: signIn.open });
  // Created once, so that consumers of the context don't render again whenever a handler changes.
  // The wrappers look up latest.current at the moment of the press, and so don't hold on to
  // handlers from the first render.
  const [shop] = useState((): Shop => {
    const reported = new Set<string>();
    return {
      handleStoreNavigation: (...press) => latest.current.handleStoreNavigation(...press),
      handleActiveOfferPress: (...press) => latest.current.handleActiveOfferPress(...press),
      handleOnPressBadge: (...press) => latest.current.handleOnPressBadge(...press),
      onToggleFavoriteStore: (...press) => latest.current.onToggleFavoriteStore(...press),
      verifyIdentity: () => navigation.setParams({ clickPlaidIdentityBanner: true }),
      signIn: () => latest.current.signIn(),
      addCard: () => setAddingCard(true),
      // Runs the report once per name for as long as this screen stays mounted. A second call with
      // the same name does nothing, even with a different report.
      reportOnce(what, report) {
        if (!reported.has(what)) report();
        reported.add(what);
      },
    };
  });
  const sheets = (
    <>
      {storeSheets}
      {signIn.sheet}
      <AddCardSheet paymentBottomSheetOpen={isAddingCard} setPaymentBottomSheetOpen={setAddingCard} />
    </>
  );
  // Only the sign-in and card sheets count as open here.
  return { shop, sheets, isSheetOpen: signIn.isOpen || isAddingCard };
}

function Failure({ onRetry }: { onRetry: () => void }) {
  const advice = useFailureAdvice();
  return <NotLoaded text={`${i18n.t('storeDirectory.notLoaded')} ${advice}`} onRetry={onRetry} />;
}

type SectionsProps = {
  rest: Rest | undefined;
  offset: ReturnType<typeof useSharedValue<number>>;
  isLoading: boolean;
  onRefresh: () => void;
};

/**
 * Kept outside the component because FlatList doesn't accept a viewability config that changes
 * between renders.
 */
const halfInSight = { itemVisiblePercentThreshold: 50 };

function Sections({ rest, offset, isLoading, onRefresh }: SectionsProps) {
  const list = useScrollUp();
  // The selector builds a new array each time; shallowEqual keeps the old one while the codes and
  // their order are unchanged, which spares the list a render.
  const codes = useAppSelector(
    (state) => sortCategories(selectCategoryStores(state)).map(({ Category }) => Category.code),
    shallowEqual,
  );
  // Before their lists have come the lower sections take no room, and all of them would count as near.
  const hasLists = useAppSelector(selectFirstDataRequestComplete);
  const [isPulled, setIsPulled] = useState(false);
  // Setting state while rendering makes React render again at once, so the spinner ends with the
  // load and needs no effect. The test of isPulled keeps this from looping.
  if (isPulled && !isLoading) setIsPulled(false);
  const [wereCollectionsSeen, setCollectionsSeen] = useState(false);
  // FlatList throws if this callback changes, so it is made once. It can't read fresh state, but
  // needs none: it only ever sets the flag to true, and collections once seen stay seen.
  const [noteSeen] = useState(() => ({ viewableItems }: { viewableItems: { item: ShopSection }[] }) => {
    if (viewableItems.some(({ item }) => item.kind === 'collections')) setCollectionsSeen(true);
  });
  // Runs on the UI thread and writes the offset that the header fades by, without a React render
  // per frame.
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => offset.set(contentOffset.y));

  // Hero and carousels are in the first load; the other kinds come from rest, and draw nothing
  // until it has arrived.
  const draw = ({ item, index }: { item: ShopSection; index: number }) => {
    if (item.kind === 'hero') return <Hero />;
    if (item.kind === 'stores') return <StoreCarousel id={item.id} />;
    const wasSeen = item.kind === 'collections' && wereCollectionsSeen;
    return rest ? <rest.LowerSection section={item} index={index} wasSeen={wasSeen} /> : null;
  };
  // The reload is started before the spinner is set, because a render that finds isPulled true and
  // isLoading false clears it again.
  const pull = () => {
    onRefresh();
    setIsPulled(true);
  };

  // The top sections are drawn in the first pass, then one cell per batch. A windowSize of 3 keeps
  // about one screenful above and one below the visible one.
  return (
    <Animated.FlatList
      ref={list}
      testID="shop-sections"
      data={
        rest && hasLists ? [...topSections, ...lowerSections, ...codes.map(categorySection)] : topSections
      }
      renderItem={({ item, index }) => <SteadyCell draw={draw} item={item} index={index} />}
      initialNumToRender={topSections.length}
      maxToRenderPerBatch={1}
      updateCellsBatchingPeriod={16}
      windowSize={3}
      onScroll={onScroll}
      viewabilityConfig={halfInSight}
      onViewableItemsChanged={noteSeen}
      refreshControl={<RefreshControl refreshing={isPulled} onRefresh={pull} />}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.sections}
    />
  );
}

/** A second press on the tab, and screens that lead back here, ask for the top. Else it is as it was left. */
function useScrollUp() {
  const list = useRef<FlatList<ShopSection>>(null);
  const navigation = useStackNavigation<'StoreDirectory'>();
  const { scrollUp } = useRouteParams<'StoreDirectory'>();
  useEffect(() => {
    if (!scrollUp) return;
    list.current?.scrollToOffset({ offset: 0 });
    // Cleared after use, so that the next request is a change again and runs the effect. The run
    // caused by clearing stops at the test above.
    navigation.setParams({ scrollUp: undefined });
  }, [navigation, scrollUp]);
  // The empty useCallback keeps the effect to once per focus; a new function on each render would
  // run it again while the screen is in focus.
  useFocusEffect(useCallback(() => rereadScrollPosition(list.current), []));
  return list;
}

const styles = StyleSheet.create({ sections: { paddingBottom: Spacing.THIRTYTWO } });
