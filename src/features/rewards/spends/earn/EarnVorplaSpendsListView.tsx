/*
 * Lists the stores that have spend deals under two rows of banners, and leads from a pressed deal
 * to its offers and from there to the store. The deals come from the parent, while the loading and
 * failure flags are read from the promo slice, whose request is sent again on a retry. Opening the
 * store is left to useStoreNavigation, whose sheets are drawn beside the list.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { SpendTokenIcon } from '@/components/icons/SpendTokenIcon';
import type { HeaderBarProps } from '@/components/modals/HeaderBar';
import { EmptyState } from '@/components/page/EmptyState';
import { GUTTER } from '@/components/page/frame';
import { ListPage } from '@/components/page/Page';
import { Spacing } from '@/components/styles/spacing';
import { PlacementCards } from '@/features/shopper/contentCards/PlacementCards';
import { useStoreNavigation } from '@/features/paying/storePress/useStoreNavigation';
import type { SpendDeal } from '../model/types';
import type { PressedCard } from '../useSpendBanners';
import { getVorplaSpendOffersRequest } from '../model/vorplaSpendPromoSlice';
import { VorplaSpendDealSectionView } from './VorplaSpendDealSectionView';

type Props = { stores: SpendDeal[]; onBannerPress: (card: PressedCard) => void; header?: HeaderBarProps };

export function EarnVorplaSpendsListView({ stores, onBannerPress, header }: Props) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  // These flags tell about the request, not about the list, which arrives as a prop.
  const { isFetchingStores, hasStoresFailed } = useAppSelector((state) => state.vorplaSpendPromoSlice);
  const { handleStoreNavigation, storeSheets } = useStoreNavigation();

  // Works in two steps, each with its own event: the press opens the offers, and onContinue goes
  // on to the store.
  const openOffer = ({ id, merchantUUID }: SpendDeal) => {
    GAEventCatalog.Spends.VorplaSpendDealsCardPressed(merchantUUID);
    navigation.navigate('StoreOffers', {
      storeId: id,
      // Runs later, with the store the offers screen hands back. The event still carries the
      // merchantUUID of the deal that was pressed, which the closure has kept.
      onContinue: (store) => {
        GAEventCatalog.Spends.VorplaSpendDealsOfferCTAPressed(merchantUUID);
        handleStoreNavigation(store, { skipIntro: true });
      },
    });
  };

  // The list counts as loading only while it is empty: a first fetch with 0 stores shows the
  // loading state, but fetching again with 12 on screen leaves them there. Keys are turned into
  // text because React Native lists expect strings.
  return (
    <>
      <ListPage
        header={header}
        isLoading={isFetchingStores && stores.length === 0}
        hasFailed={hasStoresFailed}
        failedText={i18n.t('vorplaSpend.dealsNotLoaded')}
        onRetry={() => dispatch(getVorplaSpendOffersRequest())}
        top={
          <View style={styles.banners}>
            <PlacementCards
              placement="earn_vorpla_spend_medium_top"
              pressedFrom="earn-vorpla-spend-medium-top"
              onPress={onBannerPress}
            />
            <PlacementCards
              placement="earn_vorpla_spend_small_top"
              pressedFrom="earn-vorpla-spend-small-top"
              onPress={onBannerPress}
            />
          </View>
        }
        data={stores}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <VorplaSpendDealSectionView deal={item} onPress={() => openOffer(item)} />}
        empty={
          <EmptyState
            picture={<SpendTokenIcon width={96} height={96} />}
            title={i18n.t('vorplaSpend.empty.deals.title')}
            text={i18n.t('vorplaSpend.empty.deals.text')}
          />
        }
      />
      {storeSheets}
    </>
  );
}

const styles = StyleSheet.create({
  // As wide as the app, like all their carousels.
  banners: { marginHorizontal: -GUTTER, gap: Spacing.EIGTH },
});
