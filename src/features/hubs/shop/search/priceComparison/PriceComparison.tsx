/*
 * Compares what the stores ask for one product, in a list between the product's head and the
 * related products. A press on a store, in the list or in its offers sheet, runs visit, which
 * informs the trackers, remembers the store and opens it. The remembered store gets a tooltip
 * below its row, which leads to the issue report. A single sheet state decides whether the offers
 * or the report are mounted, so the two cannot be open together.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { useGoogleSearchBannerForPriceComparison } from '@/core/flags/featureFlags';
import { selectCanSortPrices } from '@/core/flags/questions';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Alert } from '@/components/messages/Alert';
import { GUTTER } from '@/components/page/frame';
import { PageButton } from '@/components/page/PageButton';
import { PageFrame } from '@/components/page/PageFrame';
import { Spacing } from '@/components/styles/spacing';
import type {
  MarketPlaceProduct,
  ProductStore,
  WishlistGroup,
} from '@/features/stores/products/model/productTypes';
import { shownPriceOf } from '@/features/stores/products/model/productHelpers';
import { useProductStore } from '@/features/stores/products/model/useHandleMarketPlaceProductNavigation';
import { dispatchMarketPlaceProductClickEvent } from '@/features/stores/storeDirectory/model/pressEvents';
import { useStoreNavigation } from '@/features/paying/storePress/useStoreNavigation';
import { ChoicePill } from '../ChoicePill';
import { SearchBanner } from '../SearchBanner';
import { OffersListModal } from './OffersListModal';
import { lowestPriceOf, productStoreSortOptions, sortStores, type StoreSort } from './priceHelpers';
import { ProductHead } from './ProductHead';
import { ProductMultiStoresListItem } from './ProductMultiStoresListItem';
import { RelatedProducts } from './RelatedProducts';
import { ReportIssueTooltip } from './ReportIssueTooltip';
import { ReportProductIssueModal } from './ReportProductIssueModal';
import { usePriceTrackers } from './usePriceTrackers';

const FIRST_STORES = 3;
const location = 'price_comparison';

/** A closed sheet keeps its store while it slides away. */
type ShownSheet = { store: ProductStore; kind: 'offers' | 'furtherOffers' | 'issue'; isOpen: boolean };

/**
 * Gathers the ways from an offer to its store: straight there, or by way of the cashback
 * explanation. useProductStore supplies the store that belongs to the pressed offer. The caller
 * has to render the returned storeSheets.
 */
function useStorePresses(product: MarketPlaceProduct) {
  const navigation = useNavigation();
  const { handleStoreNavigation, storeSheets } = useStoreNavigation('priceComparison');
  const visitOf = ({ product_url, id }: ProductStore) => ({ productUrl: product_url, product_store_id: id });
  const openStore = useProductStore((store, offer) =>
    handleStoreNavigation(store, { ...visitOf(offer), location, category: location }),
  );
  // The offer's cashback program replaces the store's own, so that the explanation matches the
  // chip on the pressed row.
  const explainCashback = useProductStore((store, offer) =>
    navigation.navigate('StoreCashbackBottomSheet', {
      store: { ...store, cashback_program: offer.cashback_program },
      // Runs later, from the other screen, and still refers to the store and offer that were
      // pressed here.
      onShopNow: () => {
        handleStoreNavigation(store, visitOf(offer));
        // From there it counts as a press on the product, not on the store.
        dispatchMarketPlaceProductClickEvent({
          product,
          location: 'cashback_modal',
          sendStoreId: true,
          storeId: store.id,
          storeName: store.name,
        });
      },
    }),
  );
  return { openStore, explainCashback, storeSheets };
}

export function PriceComparison({
  product,
  wishlist,
}: {
  product: MarketPlaceProduct;
  wishlist?: WishlistGroup;
}) {
  const canSort = useAppSelector(selectCanSortPrices);
  const offersWeb = useGoogleSearchBannerForPriceComparison();
  // The card that led here showed the lowest price.
  const [sort, setSort] = useState<StoreSort>('lowest-price');
  const [isExpanded, setExpanded] = useState(false);
  // Set by a visit and cleared when the tooltip is closed or an issue has been reported.
  const [visited, setVisited] = useState<ProductStore>();
  const [sheet, setSheet] = useState<ShownSheet>();
  const trackers = usePriceTrackers(product);
  const { openStore, explainCashback, storeSheets } = useStorePresses(product);

  const stores = sortStores(product.product_stores, sort);
  const lowest = lowestPriceOf(stores);
  // Five stores leave 2 hidden, two stores give -1, so the button below asks for more than 0. The
  // number does not change when the list is expanded, as the button then needs to offer the way
  // back.
  const hidden = stores.length - FIRST_STORES;
  // Only flips isOpen and keeps the store, and leaves the state undefined if no sheet was ever
  // shown.
  const closeSheet = () => setSheet((shown) => shown && { ...shown, isOpen: false });

  function visit(store: ProductStore) {
    // The position is taken from all sorted stores, not from the rows on screen, so it is the same
    // whether or not the list is expanded. The store must be one of these very objects, as indexOf
    // compares by identity.
    trackers.stores.getItemProps(store, stores.indexOf(store)).onItemPress();
    setVisited(store);
    openStore(store);
  }

  // The first chip opens the sheet with its first offer unfolded, the others open the plain list.
  // The event names all of the store's coupons, not the pressed one: IDs 7 and 9 are logged as
  // "7,9".
  function showOffers(store: ProductStore, isFirstChip: boolean) {
    GAEventCatalog.StoreDirectory.OfferPressed({
      storeID: store.id,
      currentPage: 'ProductMultiStores',
      offerUUID: store.coupons.map(({ ID }) => ID).join(','),
      location,
    });
    setSheet({ store, kind: isFirstChip ? 'offers' : 'furtherOffers', isOpen: true });
  }

  // Prices are compared in cents, so stores that tie for the lowest all get the mark. Without a
  // lowest price no row gets it. The cashback press is passed on only if there is a handler for
  // it.
  const renderItem = ({ item: store }: { item: ProductStore }) => (
    <>
      <ProductMultiStoresListItem
        item={store}
        isCheapest={!!lowest?.isBelowOthers && shownPriceOf(store) === lowest.cents}
        onPress={() => visit(store)}
        onOfferPress={(isFirstChip) => showOffers(store, isFirstChip)}
        onCashbackPress={explainCashback && (() => explainCashback(store))}
      />
      {store.id === visited?.id && (
        <ReportIssueTooltip
          onClose={() => setVisited(undefined)}
          onReportIssuePressed={() => setSheet({ store, kind: 'issue', isOpen: true })}
        />
      )}
    </>
  );

  // An element rather than a component made here: a new component type on each render would make
  // the list mount its header afresh. The pills need the flag and at least two stores to sort.
  const header = (
    <>
      <ProductHead product={product} wishlist={wishlist} />
      {canSort && stores.length > 1 && (
        <View style={styles.pills}>
          {productStoreSortOptions.map(({ key, name }) => (
            <ChoicePill key={key} name={i18n.t(name)} isChosen={key === sort} onPress={() => setSort(key)} />
          ))}
        </View>
      )}
      {stores.length === 0 && (
        <Alert color="info" title={i18n.t('productMultiStores.noStores')} containerStyle={styles.inset} />
      )}
    </>
  );

  // Stores pressed among the related products go to openStore directly, past visit, so they bring
  // up no tooltip in this list.
  const footer = (
    <>
      <View style={styles.belowStores}>
        {offersWeb && <SearchBanner bannerType="google-search" searchTerm={product.title} flow={location} />}
        {hidden > 0 && (
          <View style={styles.inset}>
            <PageButton
              kind="secondary"
              buttonSize="medium"
              title={
                isExpanded
                  ? i18n.t('productMultiStores.showLess')
                  : i18n.t('productMultiStores.showAll', { productStoresCount: hidden })
              }
              onPress={() => setExpanded(!isExpanded)}
            />
          </View>
        )}
      </View>
      <RelatedProducts product={product} wishlist={wishlist} trackers={trackers} onStorePress={openStore} />
    </>
  );

  // FlatList throws if its viewabilityConfig changes after mounting, so the one from the trackers
  // has to stay equal between renders. The row keys join id and address, which keeps rows apart
  // that share an id.
  return (
    <>
      <PageFrame fsClass="fs-unmask">
        <FlatList
          data={isExpanded ? stores : stores.slice(0, FIRST_STORES)}
          keyExtractor={({ id, product_url }) => `${id}${product_url}`}
          renderItem={renderItem}
          ListHeaderComponent={header}
          ListFooterComponent={footer}
          viewabilityConfig={trackers.stores.viewabilityConfig}
          onViewableItemsChanged={trackers.stores.onViewableItemsChanged}
          showsVerticalScrollIndicator={false}
        />
      </PageFrame>
      {sheet?.kind === 'issue' && (
        <ReportProductIssueModal
          isVisible={sheet.isOpen}
          productStore={sheet.store}
          onModalClose={closeSheet}
          onReported={() => setVisited(undefined)}
        />
      )}
      {sheet && sheet.kind !== 'issue' && (
        <OffersListModal
          isVisible={sheet.isOpen}
          productStore={sheet.store}
          shouldOpenFirstOffer={sheet.kind === 'offers'}
          onClose={closeSheet}
          onShopNowPress={() => {
            // This only queues a state change, so sheet.store can still be read on the next line.
            closeSheet();
            visit(sheet.store);
          }}
        />
      )}
      {storeSheets}
    </>
  );
}

const styles = StyleSheet.create({
  pills: { flexDirection: 'row', gap: Spacing.EIGTH, paddingHorizontal: GUTTER },
  inset: { marginHorizontal: GUTTER, marginTop: Spacing.EIGTH },
  belowStores: { paddingTop: Spacing.EIGTH, paddingBottom: Spacing.SIXTEEN },
});
