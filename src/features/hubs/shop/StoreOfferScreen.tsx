/*
 * Draws one store with its cover, its logo and its offers, over a foot button that goes on to shop
 * there. The store is looked up in the shop's state by the route's storeId, so what the page can
 * show depends on the shop's initial data, and a retry reloads that data. A press either hands the
 * store to the onContinue callback from the route or, without one, goes through
 * useStoreNavigation, whose storeSheets are drawn beside the page.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/webImage';
import { useShowMultipleOffers } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { EmptySearch } from '@/components/illustrations/EmptySearch';
import { EmptyState } from '@/components/page/EmptyState';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { useReloadShop } from '@/features/stores/storeDirectory/model/home/useReloadShop';
import {
  selectHasStores,
  selectInitialDataStatus,
  selectShopStores,
} from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { describeStore } from '@/features/stores/storeDirectory/model/pressEvents';
import { useStoreNavigation } from '@/features/paying/storePress/useStoreNavigation';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import { activeOfferOf, shownOffers } from '@/features/stores/storeDirectory/model/storeHelpers';
import { StoreLogo } from '@/features/stores/storeDirectory/tiles/StoreLogo';
import { OfferList } from '@/features/stores/storeDirectory/offers/OfferList';
import { StoreActiveOfferContent } from '@/features/stores/storeDirectory/offers/StoreActiveOfferContent';
import { useRouteParams } from '@/navigation/routes/hooks';
import { useCurrentTabAndPage } from '@/navigation/routes/useCurrentTabAndPage';

function Offers({ store }: { store: Store }) {
  const { currentPage } = useCurrentTabAndPage();
  // The hook has to stay on the left of &&: on the right it would be skipped for a store with one
  // offer, and React needs the same hooks on each render. With the flag on, two shown offers give
  // the list; one offer gives the single view.
  const showsAll = useShowMultipleOffers() && shownOffers(store).length > 1;
  return (
    <>
      <View>
        <Image source={store.background_url} accessibilityLabel="" style={styles.cover} />
        <View style={styles.logo}>
          <StoreLogo store={store} size={56} />
        </View>
      </View>
      {showsAll ? (
        <OfferList
          selectedStore={store}
          category={`carousel-${store.store_type}`}
          currentPage={currentPage}
        />
      ) : (
        <StoreActiveOfferContent store={store} activeOffer={activeOfferOf(store)} currentPage={currentPage} />
      )}
    </>
  );
}

export function StoreOfferScreen() {
  const navigation = useNavigation();
  const { storeId, onContinue } = useRouteParams<'StoreOffers'>();
  // An id that isn't among the loaded stores gives undefined, hence the wider type and the checks
  // on store below.
  const store = useAppSelector<Store | undefined>((state) => selectShopStores(state)[Number(storeId)]);
  const hasStores = useAppSelector(selectHasStores);
  // 'initial' counts as loading too, so the moment before the request starts isn't taken for a
  // finished one.
  const isLoading = useAppSelector((state) =>
    ['initial', 'inProgress'].includes(selectInitialDataStatus(state)),
  );
  const reload = useReloadShop();
  const { handleStoreNavigation, storeSheets } = useStoreNavigation();

  const shop = (at: Store) => {
    // Logged ahead of the branch, so both ways on are counted.
    GAEventCatalog.StoreDirectory.StorePressedV2({ ...describeStore(at), location: 'offer-modal' });
    // Opened by its address, the page has no list to go on from.
    if (!onContinue) return handleStoreNavigation(at, { skipIntro: true });
    // The order matters: if onContinue opened a screen first, goBack would close that one instead
    // of this page.
    navigation.goBack();
    onContinue(at);
  };

  // A store that is already there wins over loading and failure, since each of those flags asks
  // for !store first. Without it, an empty shop counts as failed, while a shop that has stores but
  // not this one gets the "gone" picture.
  return (
    <>
      <Page
        isLoading={!store && isLoading}
        hasFailed={!store && !hasStores}
        failedText={i18n.t('storeDirectory.notLoaded')}
        onRetry={reload}
        empty={
          !store && <EmptyState picture={<EmptySearch width={180} />} title={i18n.t('offerView.gone')} />
        }
        foot={
          store && (
            <PageButton
              title={i18n.t('offerView.shopNow', { storeName: store.name })}
              onPress={() => shop(store)}
            />
          )
        }
      >
        {store && <Offers store={store} />}
      </Page>
      {storeSheets}
    </>
  );
}

/**
 * The cover's height follows from its width: 320 wide gives 200 high. The logo is placed against
 * the View around the cover, so it stays in the picture's corner whatever comes below.
 */
const styles = StyleSheet.create({
  cover: { aspectRatio: 1.6, borderRadius: 12, backgroundColor: theme.colors.lilacBackground },
  logo: {
    position: 'absolute',
    right: Spacing.SIXTEEN,
    bottom: Spacing.SIXTEEN,
    padding: Spacing.THREE,
    borderRadius: 100,
    backgroundColor: theme.colors.card,
  },
});
