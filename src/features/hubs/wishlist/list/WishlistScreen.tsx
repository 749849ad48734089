/*
 * Shows one wishlist with its products and shares its reload function, through a context, with the
 * hearts and sheets inside it. OneList joins the route's list, the store's copy and the fetched
 * details into one wishlist, and picks a single body from the state of the query. Products draws
 * the pages and fetches the next one through an effect, because the end of the list can be
 * reported at a moment when fetching has to wait.
 */
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useFocusEffect } from '@react-navigation/native';
import { useProductPriceComparisionEnabled } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { NotLoaded } from '@/components/containers/NotLoaded';
import { RetryNote } from '@/components/messages/RetryNote';
import { backAction } from '@/components/modals/headerActions';
import { GUTTER } from '@/components/page/frame';
import { PageFrame } from '@/components/page/PageFrame';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { ProductsSearchLoading } from '@/features/stores/products/cards/ProductsSearchLoading';
import { useProductListTracker } from '@/features/stores/products/model/useProductListTracker';
import { VerticalProductsList } from '@/features/stores/products/cards/VerticalProductsList';
import type { WishlistGroup } from '@/features/stores/products/model/productTypes';
import { selectWishlist } from '@/features/stores/storeDirectory/model/state/savedItemsSelectors';
import { useCurrentTabAndPage } from '@/navigation/routes/useCurrentTabAndPage';
import { useRouteParams, useStackNavigation } from '@/navigation/routes/hooks';
import { AddToList } from '../addProducts/AddToList';
import { NoWishlistContent } from '../common/NoWishlistContent';
import { WishlistScreenContext } from '../common/WishlistScreenContext';
import { ThreeDotsMenu } from '../edit/ThreeDotsMenu';
import { useGetWishlistDetails, useInvalidateGetWishlistDetailsQuery } from '../model/wishlistQueries';
import { HoriztonalMarketPlaceProductsListWrapper } from './HoriztonalMarketPlaceProductsListWrapper';
import { useOpenWishlistProduct } from './useOpenWishlistProduct';
import { productCountText } from '../model/wishlistHelpers';

/**
 * Shared by the product list and the suggestions of an empty list, so products opened from either
 * give the same origin.
 */
const PASSED_FROM = 'wishlist-details';

/**
 * A changed uuid mounts a new OneList, so the open sheet and the wish for a next page don't carry
 * over from the list before.
 */
export function WishlistScreen() {
  const params = useRouteParams<'WishlistScreen'>();
  // A list that is made from a heart here takes this screen's place.
  return <OneList key={params.wishlist.uuid} {...params} />;
}

function OneList({
  wishlist: opened,
  showAddToListModal = false,
  autoAddProductIds,
}: ReactNavigation.RootParamList['WishlistScreen']) {
  // Also used once the list is deleted: the focus check before goBack keeps a late report from
  // closing another screen that has come on top.
  const navigation = useStackNavigation<'WishlistScreen'>();
  const details = useGetWishlistDetails(opened);
  const reload = useInvalidateGetWishlistDetailsQuery(opened);
  // Undefined when the store doesn't hold this list. A rename is then written to the route params,
  // from which opened gets its new name.
  const held = useAppSelector((state) => selectWishlist(state, opened.uuid));
  // The route param is only the starting value; closing the sheet changes this state and leaves
  // the param as it is.
  const [isFilling, setFilling] = useState(showAddToListModal);
  const advice = useFailureAdvice();

  const { data, refetch } = details;
  // Fetches again each time the screen gains focus. cancelRefetch: false lets a request that is
  // already running finish, such as the query's own first one. useCallback is needed, because
  // useFocusEffect runs again whenever it gets a new function, which would be on each render.
  useFocusEffect(useCallback(() => void refetch({ cancelRefetch: false }), [refetch]));
  useEffect(() => {
    GAEventCatalog.Wishlist.WishlistDetailsShown();
  }, []);

  // The store's copy wins as a whole. Without it the opened list keeps its name and takes the
  // fetched ids: opened with [1, 2] and fetched as [1, 2, 3], it has three; until the answer comes
  // it has two.
  const wishlist = held ?? { ...opened, product_ids: data?.productIds ?? opened.product_ids };
  const failedText = `${i18n.t('wishlistScreen.failed')} ${advice}`;

  let body = (
    <View style={styles.loading}>
      <ProductsSearchLoading containerPadding={GUTTER} />
    </View>
  );
  // The order matters. Products that are there stay on screen even after an error, which Products
  // then reports in its footer. The full failure view needs an error with no fetch running, so a
  // retry without data goes back to the loading view. The empty view waits while the sheet is open
  // with products to add, or it would call a list empty that is just being filled. In all other
  // cases the loading view stays.
  if (data?.products.length)
    body = <Products wishlist={wishlist} opened={opened} details={details} failedText={failedText} />;
  else if (details.isError && !details.isFetching) body = <NotLoaded text={failedText} onRetry={reload} />;
  else if (data && !(isFilling && autoAddProductIds?.length)) body = <NoProducts wishlist={wishlist} />;

  return (
    <WishlistScreenContext value={{ onWishlistProductsUpdated: reload }}>
      <PageFrame
        header={{
          title: wishlist.name,
          actionLeft: backAction(navigation.goBack),
          rightElement: (
            <ThreeDotsMenu
              wishlist={wishlist}
              onRenamed={(renamed) => !held && navigation.setParams({ wishlist: renamed })}
              onDeleted={() => navigation.isFocused() && navigation.goBack()}
              style={styles.menu}
            />
          ),
        }}
      >
        {body}
      </PageFrame>
      <AddToList
        wishlist={wishlist}
        autoAddProductIds={autoAddProductIds}
        visible={isFilling}
        closeModal={() => setFilling(false)}
      />
    </WishlistScreenContext>
  );
}

type ProductsProps = {
  wishlist: WishlistGroup;
  /** As the screen was opened with it: impressions keep that name. */
  opened: WishlistGroup;
  /**
   * The parent's own query result, handed down so that the choice of body and the list shown rest
   * on the same pages.
   */
  details: ReturnType<typeof useGetWishlistDetails>;
  failedText: string;
};

function Products({ wishlist, opened, details, failedText }: ProductsProps) {
  const { data, hasNextPage, isFetching, isError, fetchNextPage } = details;
  const comparesPrices = useProductPriceComparisionEnabled();
  const { currentPage } = useCurrentTabAndPage();
  const { openProduct, storeSheets } = useOpenWishlistProduct(PASSED_FROM, wishlist);
  const { getItemProps, ...viewability } = useProductListTracker({
    currentPage,
    location: 'wishlist_details',
    tracksPresses: true,
    wishlist: opened,
  });
  // The end may come near while the pages before are being fetched again, and isn't announced a second time.
  const [wantedAfter, setWantedAfter] = useState<number>();
  // The wish holds for one length only. If the end comes near at 20 products, wantedAfter is 20
  // and the fetch starts once no other is running. When the page makes it 40, the two differ and
  // nothing more is fetched until the end is announced again. An error blocks it too, or a failing
  // page would be requested over and over.
  const isMoreDue = wantedAfter === data?.products.length && hasNextPage && !isFetching && !isError;
  // Starting the fetch sets isFetching, which turns isMoreDue false again, so one wish leads to
  // one request at a time.
  useEffect(() => {
    if (isMoreDue) void fetchNextPage();
  }, [fetchNextPage, isMoreDue]);
  // A failed next page is asked for alone, keeping the pages before it; after any other failure
  // the loaded pages are fetched again.
  const retry = () => (details.isFetchNextPageError ? fetchNextPage() : details.refetch());

  return (
    <>
      <VerticalProductsList
        {...viewability}
        products={data?.products ?? []}
        wishlist={wishlist}
        onProductPress={openProduct}
        onProductsLoadMore={() => setWantedAfter(data?.products.length)}
        isLoadingMore={details.isFetchingNextPage}
        getItemTrackingProps={getItemProps}
        showProductStores={comparesPrices}
        showSalePill={comparesPrices}
        listHeaderComponent={
          <VorplaTextV2 dynamicType="Subhead" color="info" style={styles.count}>
            {productCountText(data?.productIds.length ?? 0)}
          </VorplaTextV2>
        }
        listFooterComponent={
          isError ? <RetryNote text={failedText} onRetry={retry} style={styles.note} /> : null
        }
      />
      {storeSheets}
    </>
  );
}

/**
 * Both parts get the empty list, so that what is done in them can concern it. A change that calls
 * onWishlistProductsUpdated reloads the details, and Products takes this view's place as soon as
 * they contain a product.
 */
function NoProducts({ wishlist }: { wishlist: WishlistGroup }) {
  return (
    <ScrollView>
      <NoWishlistContent
        title={i18n.t('wishlistScreen.emptyStateTitle')}
        subtitle={i18n.t('wishlistScreen.emptyStateSubtitle')}
        wishlist={wishlist}
      />
      <HoriztonalMarketPlaceProductsListWrapper
        title={i18n.t('wishlistScreen.discoverItems')}
        passedFrom={PASSED_FROM}
        wishlist={wishlist}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  menu: { alignItems: 'flex-end' },
  loading: { flex: 1, overflow: 'hidden', paddingTop: GUTTER },
  count: { paddingHorizontal: GUTTER, paddingVertical: 12 },
  note: { margin: GUTTER },
});
