/*
 * Lists the stores that have a cashback program, two to a row, and asks for more when the end is
 * reached. On the first visit it also opens the carousel that explains cashback, which a stored
 * text keeps from happening again. A press on a card goes through `useStoreNavigation`, whose
 * sheets are drawn beside the list.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { storedText } from '@/core/storage/storedText';
import { EmptySearch } from '@/components/illustrations/EmptySearch';
import { backAction, iconAction } from '@/components/modals/headerActions';
import { EmptyState } from '@/components/page/EmptyState';
import { GUTTER, useFrameWidth } from '@/components/page/frame';
import { ListPage } from '@/components/page/Page';
import { CashbackCard } from '@/features/stores/storeDirectory/cashback/CashbackCard';
import { GRID_GAP, gridCardWidth } from '@/features/stores/products/cards/ProductsSearchLoading';
import { useStoreResults } from '@/features/hubs/shop/model/searchQueries';
import { StoreLoadingSkeleton } from '@/features/stores/products/cards/StoreLoadingSkeleton';
import { useStoreNavigation } from '@/features/paying/storePress/useStoreNavigation';

/**
 * Any text that isn't empty counts as seen; "yes" is merely what gets written.
 */
const [getIntroSeen, setIntroSeen] = storedText('cashback_intro_seen', 'phone');
/**
 * Names this page to the cards and to the store navigation, and is the list's test id as well.
 */
const location = 'cashback-offers';

/** Who comes here for the first time is told how it works. */
function useIntro(): void {
  const navigation = useNavigation();
  // Reading the stored text takes time, and the page may be gone by then. `isHere` turns false on
  // cleanup, so a late answer neither navigates nor marks the intro as seen, and it still comes up
  // on the next visit.
  useEffect(() => {
    let isHere = true;
    void getIntroSeen().then((seen) => {
      if (seen || !isHere) return;
      // Written as the intro opens, not when it is finished: whoever closes it at the first step
      // isn't shown it again from here.
      void setIntroSeen('yes');
      navigation.navigate('AboutCashbackCarousel');
    });
    return () => {
      isHere = false;
    };
  }, [navigation]);
}

/** The stores that pay something back. */
export function CashbackOffersPage() {
  const navigation = useNavigation();
  const width = gridCardWidth(useFrameWidth());
  // The query already asks for cashback stores only. The rows are filtered once more below, so a
  // store that arrives without a program gets no card.
  const stores = useStoreResults({ code: '0', storeType: undefined, cashbackOnly: true });
  // `storeSheets` has to be rendered along with the list, since the press handler comes from the
  // same hook.
  const { handleStoreNavigation, storeSheets } = useStoreNavigation();
  useIntro();

  return (
    <>
      <ListPage
        header={{
          title: i18n.t('cashback.offersTitle'),
          actionLeft: backAction(navigation.goBack),
          actionRight: iconAction(
            'info-outline',
            () => navigation.navigate('AboutCashback'),
            i18n.t('cashback.howItWorks'),
          ),
        }}
        isLoading={stores.isLoading || stores.isLoadingMore}
        skeleton={
          <View style={styles.skeleton}>
            <StoreLoadingSkeleton type="card-large" numRows={4} />
          </View>
        }
        hasFailed={stores.hasFailed}
        failedText={i18n.t('cashback.offersFailed')}
        onRetry={stores.retry}
        data={stores.rows.filter(({ cashback_program }) => cashback_program)}
        keyExtractor={({ merchant_uuid }) => merchant_uuid}
        renderItem={({ item, index }) => (
          <CashbackCard
            store={item}
            pressedFrom={location}
            customWidth={width}
            onStorePress={(store) =>
              handleStoreNavigation(store, { location, category: 'in_app_cashback', index })
            }
          />
        )}
        onEndReached={stores.loadMore}
        empty={
          <EmptyState
            picture={<EmptySearch width={180} />}
            title={i18n.t('cashback.noOffers')}
            text={i18n.t('cashback.noOffersText')}
            action={{
              title: i18n.t('cashback.seeStores'),
              onPress: () => navigation.navigate('StoreDirectory', { scrollUp: true }),
            }}
          />
        }
        listProps={{ testID: location, numColumns: 2, columnWrapperStyle: styles.pair }}
      />
      {storeSheets}
    </>
  );
}

/**
 * The same gap stands between the two cards of a row and under each row, which keeps the grid
 * even.
 */
const styles = StyleSheet.create({
  pair: { gap: GRID_GAP, paddingBottom: GRID_GAP },
  // It brings its own gutter.
  skeleton: { marginHorizontal: -GUTTER },
});
