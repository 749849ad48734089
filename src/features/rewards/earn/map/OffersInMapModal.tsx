/*
 * Shows the sheet over the lower part of the map, either as a title line or opened to half the
 * height with filters, claimed offers and the list. The parent holds the state: swipes and the
 * arrow button only call back, and `minimizedModal` decides which form is drawn. The sheet reports
 * its height after every layout change, which the map screen uses to place the map, the locate
 * button and the selected card. While open, the body shows a skeleton during loading and otherwise
 * the list, with any failure above it.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, FlatList, StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { SliceUpModal } from '@/components/modals/SliceUpModal';
import { GUTTER } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { ALL_CATEGORIES, UpsideOfferPressedFromItem } from '../model/earnConstants';
import { mapCategoryFilterToPressedFrom } from '../earnUtils';
import { OfferListItem } from '../lists/OfferVerticalList';
import { OffersLoadingSkeleton } from '../lists/OffersLoadingSkeleton';
import { OfferBonus } from '../offerDetails/OfferBonus';
import type { EarnOffer, OfferCategoryRecord } from '../model/types';
import type { MapOffer } from './mapHelpers';
import { NoNearByOffers } from './NoNearByOffers';
import { OfferFilters } from './OfferFilters';

/**
 * The sheet uses four of these itself, `minimizedModal`, `onClose`, `onSwipeUp` and
 * `setBottomHeight`, and passes the others on to the open list.
 */
type Props = {
  offers: MapOffer[];
  claimedOffers: EarnOffer[];
  /**
   * The chips on offer, whereas `categoryFilters` holds the codes chosen among them; empty means
   * all.
   */
  availableFilters: OfferCategoryRecord[];
  categoryFilters: string[];
  onCategoryFilterChange: (code: string) => void;
  onOfferPress: (offer: EarnOffer, pressedFrom: UpsideOfferPressedFromItem) => void;
  onPressCTAClaim: (offer: EarnOffer) => void;
  onPressedSearchLocationCTA: () => void;
  showDistance: boolean;
  minimizedModal: boolean;
  isLoading: boolean;
  /** Over the offers, which are then those of the last search. */
  failure?: ReactNode;
  /** The sheet was swiped, or its button pressed. */
  onClose: () => void;
  onSwipeUp: () => void;
  setBottomHeight: (height: number) => void;
};

const ENTRY = 500;

/** The list of what the map shows. It leaves the map above it free, and shrinks to one line. */
export function OffersInMapModal({ minimizedModal, onClose, onSwipeUp, setBottomHeight, ...list }: Props) {
  // 1 is fully lowered, 0 in place. It starts at 1, so the sheet slides in once on mounting and
  // not again when it is opened or minimized.
  const [hidden] = useState(() => new Animated.Value(1));
  useEffect(() => {
    Animated.timing(hidden, { toValue: 0, duration: ENTRY, useNativeDriver: true }).start();
  }, [hidden]);
  // Counts the offers the parent has already filtered, without the claimed ones. Only exactly 1
  // takes the singular title, so 0 reads as a plural.
  const count = list.offers.length;
  // Moves the sheet from 400 points below its place up to it. A transform leaves the layout alone,
  // so `onLayout` reports the resting height even during the entry, and it can run on the native
  // driver, which a height could not.
  const translateY = hidden.interpolate({ inputRange: [0, 1], outputRange: [0, 400] });

  return (
    <Animated.View
      onLayout={({ nativeEvent }) => setBottomHeight(nativeEvent.layout.height)}
      style={[styles.sheet, !minimizedModal && styles.open, { transform: [{ translateY }] }]}
    >
      <SliceUpModal
        onSwipeDown={onClose}
        onSwipeUp={onSwipeUp}
        isSnackBarDisabled
        title={
          list.isLoading
            ? i18n.t('loading')
            : i18n.t(count === 1 ? 'placeNearBy' : 'placesNearBy', { offers: count })
        }
        actionRight={{
          type: 'icon',
          icon: minimizedModal ? 'expand-less' : 'expand-more',
          iconSize: 28,
          accessibilityLabel: i18n.t(minimizedModal ? 'offersMap.openList' : 'offersMap.closeList'),
          onPress: minimizedModal ? onSwipeUp : onClose,
        }}
        containerStyle={[styles.frame, !minimizedModal && styles.filled]}
      >
        {!minimizedModal && <OpenList {...list} />}
      </SliceUpModal>
    </Animated.View>
  );
}

/**
 * The body of the opened sheet. Minimizing unmounts it, so the list is built anew and starts at
 * its top when the sheet opens again.
 */
function OpenList({
  offers,
  claimedOffers,
  availableFilters,
  categoryFilters,
  onCategoryFilterChange,
  onOfferPress,
  onPressCTAClaim,
  onPressedSearchLocationCTA,
  showDistance,
  isLoading,
  failure,
}: Omit<Props, 'minimizedModal' | 'onClose' | 'onSwipeUp' | 'setBottomHeight'>) {
  // Loading comes before anything else, a failure included: the filters and the old offers
  // disappear until the answer is there.
  if (isLoading) {
    return (
      <>
        <OffersLoadingSkeleton itemHeight={40} containerStyle={styles.firstBone} />
        <OffersLoadingSkeleton itemHeight={120} numberOfItems={3} />
      </>
    );
  }
  // With several filters chosen, the first alone decides the name in the empty state and the
  // origin reported with a press.
  const category = categoryFilters.at(0);
  const pressedFrom = mapCategoryFilterToPressedFrom(category ?? ALL_CATEGORIES);
  // Part of the list's header, so claimed offers scroll along with the others and remain visible
  // when there are no others. With none claimed this is `false`, which draws nothing, and both
  // headings go too.
  const claimed = claimedOffers.length > 0 && (
    <>
      <Heading text={i18n.t('claimedOffers')} />
      {claimedOffers.map((offer) => (
        <OfferListItem
          key={offer.uuid}
          offer={offer}
          onPress={onOfferPress}
          pressedFrom={UpsideOfferPressedFromItem.ALL_OFFERS_LIST_CLAIMED_OFFERS}
          showCTA={false}
          isClaimedOffer
          showChevron
        />
      ))}
      <Heading text={i18n.t('discoverMoreOffers')} />
    </>
  );
  // The filters stand outside the list and so stay put while it scrolls. Keys join uuid and index,
  // which keeps them distinct even if an offer occurs twice. After a failure an empty list says
  // nothing about the place, so the note that nothing is nearby is held back.
  return (
    <>
      <OfferFilters
        availableFilters={availableFilters}
        selectedFilters={categoryFilters}
        onFilterChange={onCategoryFilterChange}
      />
      <FlatList
        data={offers}
        keyExtractor={({ uuid }, index) => `${uuid} ${index}`}
        renderItem={({ item }) => (
          <OfferListItem
            offer={item}
            onPress={onOfferPress}
            pressedFrom={pressedFrom}
            showDistance={showDistance}
            onPressCTAClaim={onPressCTAClaim}
          />
        )}
        ListHeaderComponent={
          <View style={styles.top}>
            {failure}
            <OfferBonus offers={offers} place="upside_offer_list" />
            {claimed}
          </View>
        }
        ListEmptyComponent={
          failure ? null : (
            <NoNearByOffers
              category={category}
              imageHeight={100}
              imageWidth={115}
              onCTAPress={onPressedSearchLocationCTA}
            />
          )
        }
        ItemSeparatorComponent={Gap}
        initialNumToRender={3}
        maxToRenderPerBatch={2}
        updateCellsBatchingPeriod={16}
        windowSize={5}
        testID="map-offers"
        fsClass="fs-mask"
        contentContainerStyle={styles.list}
      />
    </>
  );
}

/**
 * Defined outside the component so that its identity is stable; an inline one would be a new type
 * on each render and remount the separators.
 */
const Gap = () => <View style={styles.gap} />;

const Heading = ({ text }: { text: string }) => (
  <VorplaTextV2 dynamicType="Headline" accessibilityRole="header">
    {text}
  </VorplaTextV2>
);

/**
 * `open` sets half of the parent's height and `filled` stretches the modal into it. Minimized,
 * neither applies and the content sets the height.
 */
const styles = StyleSheet.create({
  sheet: { position: 'absolute', left: 0, right: 0, bottom: 0, alignItems: 'center' },
  open: { height: '50%' },
  frame: { width: '100%' },
  filled: { flex: 1 },
  firstBone: { marginBottom: 0 },
  top: { gap: Spacing.EIGTH, paddingVertical: Spacing.EIGTH },
  gap: { height: Spacing.EIGTH },
  list: { flexGrow: 1, paddingHorizontal: GUTTER, paddingBottom: Spacing.TWENTYFOUR },
});
