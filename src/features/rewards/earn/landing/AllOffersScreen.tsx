/*
 * Shows the offers around the shopper from the earn slice, with the claimed ones in a block above
 * the list. Once a position is known it asks for offers, and retrying or pulling to refresh
 * repeats that same request. Until then the page either waits for the position or, when none is
 * being looked for any more, invites the shopper to search for a place. Pressing an offer opens
 * its details, and both search buttons lead to the map.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { backAction } from '@/components/modals/headerActions';
import { EmptyState } from '@/components/page/EmptyState';
import { ListPage } from '@/components/page/Page';
import { Section } from '@/components/page/Section';
import { Spacing } from '@/components/styles/spacing';
import { INITAL_METERS_FETCH, isKnownPosition, UpsideOfferPressedFromItem } from '../model/earnConstants';
import { claimedOfferViewMapping, earnOfferViewMapping } from '../model/earnHelpers';
import { getAllOffersRequest, setIsMapSearchModalOpen } from '../model/earnSlice';
import { OfferListItem, OfferVerticalList } from '../lists/OfferVerticalList';
import { OffersLoadingSkeleton } from '../lists/OffersLoadingSkeleton';
import { EmptyMap } from '../map/EmptyMap';
import { NoNearByOffers } from '../map/NoNearByOffers';
import { selectIsPositionExact, selectOffersQuery } from '../map/offersQuery';
import { getUpsideOfferFunnel } from '../offerDetails/upsideFunnels';
import type { EarnOffer } from '../model/types';
import { BonusCallout } from './BonusCallout';

/** Every offer around the shopper as one list, those they claimed first. */
export function AllOffersScreen() {
  const navigation = useNavigation();
  const store = useStore<RootState>();
  const { allOffers, claimedOffers, region, allOffersStatus, hasBegun, runningLoad } = useAppSelector(
    (state) => state.earnSlice,
  );
  // Distances are shown only when the position is exact.
  const showDistance = useAppSelector(selectIsPositionExact);
  const isLocated = isKnownPosition(region);
  // Opened by its address, it waits for the page below to learn where the shopper is.
  const isLocating = !hasBegun || (runningLoad > 0 && !isLocated);
  // "Initial" counts as asking because the request leaves in an effect, after the first render.
  // Otherwise the page would briefly claim that there are no offers nearby.
  const isAsking = isLocated && ['initial', 'fetching'].includes(allOffersStatus);
  // Claimed and open offers come in different shapes. The mappings turn both into what the list
  // items and the details screen take.
  const claimed = claimedOffers.map(claimedOfferViewMapping);
  const offers = allOffers.map(earnOfferViewMapping);

  // Builds the query from the store as it is at the time of the call, not as it was at the last
  // render, so a late retry uses current values.
  const load = () => {
    const data = selectOffersQuery(store.getState(), region, INITAL_METERS_FETCH);
    store.dispatch(getAllOffersRequest({ data }));
  };
  // The effect event reads the latest region without making it a dependency. The offers are
  // therefore loaded when a position becomes known, not each time the region shifts.
  const loadWhenLocated = useEffectEvent(() => isLocated && load());
  useEffect(() => void loadWhenLocated(), [isLocated]);

  // Serves both lists. pressedFrom tells the analytics whether the offer was claimed or not, and
  // the event goes out before the page changes.
  const open = (offer: EarnOffer, pressedFrom: UpsideOfferPressedFromItem) => {
    GAEventCatalog.UpsideOffer.UpsideOfferPressed(getUpsideOfferFunnel(), {
      item: pressedFrom,
      uuid: offer.uuid,
    });
    navigation.navigate('OfferDetails', { offer });
  };
  // The flag is set before navigating, so the map finds its search already open when it appears.
  const search = () => {
    store.dispatch(setIsMapSearchModalOpen(true));
    navigation.navigate('MapOffers');
  };

  // Refreshing by pull is offered only with a known position, since there is nothing to ask for
  // without one. The heading for the other offers appears only beneath claimed ones; with none
  // claimed, a gap keeps the distance to the list. The bonus callout is given the unclaimed offers
  // alone.
  return (
    <ListPage
      testID="all-offers"
      header={{
        title: i18n.t('allOffers.title'),
        actionLeft: backAction(navigation.goBack),
        actionRight: {
          type: 'icon',
          icon: 'search',
          iconSize: 24,
          accessibilityLabel: i18n.t('allOffers.search'),
          onPress: search,
        },
      }}
      data={offers}
      keyExtractor={({ uuid }) => uuid}
      renderItem={({ item }) => (
        <OfferListItem
          offer={item}
          showCTA={false}
          showDistance={showDistance}
          pressedFrom={UpsideOfferPressedFromItem.ALL_OFFERS_LIST_OFFER}
          onPress={open}
        />
      )}
      isLoading={isLocating || isAsking}
      skeleton={<OffersLoadingSkeleton itemHeight={120} numberOfItems={4} containerStyle={styles.skeleton} />}
      hasFailed={allOffersStatus === 'error'}
      failedText={i18n.t('earn.offersFailed')}
      onRetry={load}
      onRefresh={isLocated ? load : undefined}
      empty={
        isLocated ? (
          <NoNearByOffers imageHeight={160} imageWidth={192} onCTAPress={search} />
        ) : (
          <EmptyState
            picture={<EmptyMap height={160} />}
            title={i18n.t('earn.whereAreYou')}
            text={i18n.t('earn.whereAreYouText')}
            action={{ title: i18n.t('noNearbyOffers.searchALocationCTA'), onPress: search }}
          />
        )
      }
      listProps={{ ItemSeparatorComponent: Gap }}
      top={
        <>
          <BonusCallout offers={offers} />
          {claimed.length > 0 ? (
            <>
              <Section title={i18n.t('claimedOffers')} style={styles.heading} />
              <OfferVerticalList
                offers={claimed}
                isClaimedOffer
                showChevron
                showCTA={false}
                pressedFrom={UpsideOfferPressedFromItem.ALL_OFFERS_LIST_CLAIMED_OFFERS}
                onPress={open}
              />
              <Section title={i18n.t('allOffers.others')} style={styles.heading} />
            </>
          ) : (
            <Gap />
          )}
        </>
      }
    />
  );
}

/**
 * Separates the rows and also stands in for the headings when nothing is claimed. It may be
 * declared below its use because the screen reads it only when it renders.
 */
const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  skeleton: { marginLeft: 0 },
  heading: { marginTop: Spacing.SIXTEEN },
  gap: { height: Spacing.EIGTH },
});
