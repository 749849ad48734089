/*
 * Puts the offers from the store on a map, in a sheet over it and, for a selected one, on a card,
 * and lets the shopper filter, search elsewhere and claim. Offers and load flags come from the
 * store; filters, selection and sheet height live here. One filtered array feeds markers and
 * sheet, so both agree. Moving the map or choosing an address goes through the search hook, whose
 * results return by way of the store. Opening an offer leads to its details, and so does a
 * successful claim while the screen has focus.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { MapView } from '@/platform/map';
import type { MapHandle } from '@/platform/map/types';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { RetryNote } from '@/components/messages/RetryNote';
import { CHIP_TYPE, chipShadow } from '@/components/messages/chipTypes';
import { useInsets } from '@/components/containers/useInsets';
import { GUTTER, useFrameWidth } from '@/components/page/frame';
import { PageFrame } from '@/components/page/PageFrame';
import { Spacing } from '@/components/styles/spacing';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import { useRouteParams } from '@/navigation/routes/hooks';
import {
  ALL_CATEGORIES,
  MapOffers,
  OfferCategories,
  TIME_ANIMATION,
  UPSIDE_FULL_MAP_VIEW,
  UPSIDE_HALF_MAP_VIEW,
  type UpsideOfferPressedFromItem,
} from '../model/earnConstants';
import { adaptOfferMapToOffer, claimedOfferViewMapping } from '../model/earnHelpers';
import { setIsMapSearchModalOpen } from '../model/earnSlice';
import { mapCategoryFilterToPressedFrom } from '../earnUtils';
import { OfferListItem } from '../lists/OfferVerticalList';
import { useEarnDataLoading } from '../loading/useEarnDataLoading';
import { ClaimSheets } from '../offerDetails/ClaimSheets';
import { getUpsideOfferFunnel } from '../offerDetails/upsideFunnels';
import { useClaimFlow } from '../offerDetails/useClaimFlow';
import type { EarnOffer } from '../model/types';
import { type MapOffer, toMapOffers } from './mapHelpers';
import { MapSearch } from './MapSearch';
import { OfferFilters } from './OfferFilters';
import { OffersInMapModal } from './OffersInMapModal';
import { OffersMarkers } from './OffersMarkers';
import { selectIsPositionExact, selectLocationSource } from './offersQuery';
import { RoundMapButton, TopButtons } from './TopButtons';
import { useMapView } from './useMapView';
import { useOffersSearch } from './useOffersSearch';

/** Until the service has sent its own. */
const usualCategories = Object.values(OfferCategories).map((code) => ({ code, title: code }));

/** How much of the map a selected offer's surroundings take, in degrees. */
const SELECTED_SPAN = 0.05;

/** All offers of a place, on a map and in a list over its lower half. */
export function OffersMapScreen() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const insets = useInsets();
  // The default makes a new array on every render, so its identity says nothing about a change.
  const { selectedCategoryFilters = [] } = useRouteParams<'MapOffers'>() ?? {};
  const [filters, setFilters] = useState(selectedCategoryFilters);
  // The route's filters as last taken over. Chips change `filters` alone, so a choice made here
  // stays until the route brings different ones.
  const [followed, setFollowed] = useState(selectedCategoryFilters);
  // Adjusting the state while rendering avoids showing the old filters for a moment. The contents
  // must be compared too: without route filters, two empty arrays differ by identity but both join
  // to "", and identity alone would set the state on every render without end.
  if (followed !== selectedCategoryFilters && followed.join() !== selectedCategoryFilters.join()) {
    setFollowed(selectedCategoryFilters);
    setFilters(selectedCategoryFilters);
  }

  const map = useRef<MapHandle>(null);
  const search = useOffersSearch(map, useFrameWidth());
  const [{ selectedOffer, isModalMinimized }, act] = useMapView();
  // 0 until the sheet has been laid out for the first time; from then on the map's lower edge, the
  // locate button and the card follow it.
  const [bottomHeight, setBottomHeight] = useState(0);

  const mapOffers = useAppSelector((state) => state.earnSlice.mapOffers);
  const claimedRecords = useAppSelector((state) => state.earnSlice.claimedOffers);
  const categories = useAppSelector((state) => state.earnSlice.offerCategoryList);
  // The earn page, below this one, first finds out where the shopper is.
  const isLoading = useAppSelector(
    ({ earnSlice }) =>
      earnSlice.isFetchingMapOffers || (earnSlice.runningLoad > 0 && !earnSlice.mapOffers.length),
  );
  // `landingPageError` can mean that enrolling with the offers' partner failed. The map's offers are never requested
  // then, so an empty map counts as failed too.
  const hasFailed = useAppSelector(
    ({ earnSlice }) =>
      earnSlice.haveMapOffersFailed || (earnSlice.landingPageError && !earnSlice.mapOffers.length),
  );
  const isSearchOpen = useAppSelector((state) => state.earnSlice.isMapSearchModalOpen);
  const showDistance = useAppSelector(selectIsPositionExact);
  const offers = toMapOffers(mapOffers);
  // No filters means that every offer passes. The same rule serves the offers on the map and the
  // claimed ones.
  const isShown = ({ offerCategory }: EarnOffer) => !filters.length || filters.includes(offerCategory);
  const shownOffers = offers.filter(isShown);
  /** Claimed or filtered out, an offer has no card either. */
  const selected = shownOffers.find(({ uuid }) => uuid === selectedOffer?.uuid);
  // Claimed records have a shape of their own and are mapped first, because the rule reads
  // `offerCategory`.
  const claimedOffers = claimedRecords.map(claimedOfferViewMapping).filter(isShown);
  const availableFilters = categories.length ? categories : usualCategories;

  const source = useAppSelector(selectLocationSource);
  // An effect event reads the current `source` without depending on it, so a change of the source
  // alone isn't logged as another view.
  const logSeen = useEffectEvent(() => {
    if (mapOffers.length) GAEventCatalog.EarnTab.UpsideOfferSeen(MapOffers, mapOffers.length, source);
  });
  // Runs on mount and whenever the store gets a new array. Filtering here doesn't count, as it
  // leaves `mapOffers` as it is.
  useEffect(() => logSeen(), [mapOffers]);

  // Glides to the selected offer within 500 ms. Without a selection there is no place, and the map
  // stays where it is.
  const showSelected = useEffectEvent(() => {
    const place = selectedOffer?.location.coordinates;
    if (!place) return;
    const span = { latitudeDelta: SELECTED_SPAN, longitudeDelta: SELECTED_SPAN };
    map.current?.animateToRegion({ ...place, ...span }, 500);
  });
  // Follows the selection itself rather than `selected`, so that changing a filter doesn't move
  // the map.
  useEffect(() => showSelected(), [selectedOffer]);
  const closeSearch = () => void dispatch(setIsMapSearchModalOpen(false));
  const leaveSearch = useEffectEvent(closeSearch);
  // The flag lives in the store and outlasts this screen; left set, it would open the search right
  // away on the next visit.
  useEffect(() => () => leaveSearch(), []);

  // The snack bar is set first and in any case, so the shopper learns of the claim even after
  // leaving the screen.
  const claimFlow = useClaimFlow({
    onClaimed(offer) {
      dispatch(setGlobalSnackBar({ text: i18n.t('offerDetails.claimed') }));
      // A late answer doesn't fetch back who is elsewhere by now.
      if (!navigation.isFocused()) return;
      // Empty means: claimed, but the end isn't known until the claimed offers are loaded again.
      navigation.navigate('OfferDetails', { offer: { ...offer, offerExpiresAt: '' } });
    },
    // The shopper is already on the map, so giving up needs no navigation.
    onGiveUp: () => undefined,
  });

  // Takes both kinds of offer, since the sheet passes claimed ones to the same handler.
  // `discounts` marks a map offer, which is converted to the shape that the details expect; the
  // other kind goes through as it is.
  const openOffer = (offer: EarnOffer | MapOffer, pressedFrom: UpsideOfferPressedFromItem) => {
    GAEventCatalog.UpsideOffer.UpsideOfferPressed(getUpsideOfferFunnel(), {
      item: pressedFrom,
      uuid: offer.uuid,
    });
    navigation.navigate('OfferDetails', {
      offer: 'discounts' in offer ? adaptOfferMapToOffer(offer) : offer,
    });
  };
  // Makes the same distinction as `openOffer`, so that the claim flow receives one shape only.
  const claim = (offer: EarnOffer | MapOffer) =>
    claimFlow.claim('discounts' in offer ? adaptOfferMapToOffer(offer) : offer);
  const changeFilter = (code: string) => {
    // Logged with the view in which the chip was pressed: the full map while the sheet is
    // minimized, else the half.
    GAEventCatalog.EarnTab.UpsideCategoryPillPressed(
      code,
      isModalMinimized ? UPSIDE_FULL_MAP_VIEW : UPSIDE_HALF_MAP_VIEW,
    );
    // A chip replaces the choice instead of adding to it. The code for all is turned into an empty
    // array and never stored, because as a filter it would be compared with each offer's category.
    setFilters(code === ALL_CATEGORIES ? [] : [code]);
  };
  // For the row above the map, which exists only while the sheet is minimized. The opened sheet
  // has its own row with the same values, so the two don't appear together.
  const chips = {
    availableFilters,
    selectedFilters: filters,
    onFilterChange: changeFilter,
  };

  // Later children lie over earlier ones: map, top buttons, locate button, sheet, card. The map
  // ends 20 points below the sheet's upper edge, so a sheet of 400 gives a bottom of 380; before
  // the first layout, 0 minus 20 is raised to 0. The top area lets touches between its buttons
  // through to the map. The locate button gives way to the card.
  return (
    <PageFrame testID="offers-map">
      <MapView
        ref={map}
        showsUserLocation={showDistance}
        customMapStyle={desaturatedMapStyle}
        accessibilityLabel={i18n.t('offersMap.label')}
        onRegionChangeComplete={search.onRegionChangeComplete}
        style={[styles.map, { bottom: Math.max(0, bottomHeight - ROUND_CORNER) }]}
      >
        <OffersMarkers
          offers={shownOffers}
          region={search.region}
          selectedOffer={selected}
          onPress={(offer) => act({ press: offer })}
        />
      </MapView>
      <View style={[styles.top, { top: insets.top + Spacing.EIGTH }]} pointerEvents="box-none">
        <TopButtons
          isUserGesture={search.isUserGesture}
          isModalMinimized={isModalMinimized}
          onSearchInThisArea={() => {
            // The list is opened before the search starts, so that its loading state is in view
            // from the beginning.
            act({ showList: true });
            void search.searchInThisArea();
          }}
        />
        {isModalMinimized && (
          <OfferFilters
            {...chips}
            chipStyle={chipShadow}
            disabledChipType={CHIP_TYPE.FILTER_LABEL_SECONDARY_PURPLETEXT}
          />
        )}
      </View>
      {!selected && (
        <View style={[styles.locate, { bottom: bottomHeight + GUTTER }]}>
          <RoundMapButton
            icon="near-me"
            label={i18n.t('offersMap.locate')}
            isBusy={search.isLocating}
            onPress={() => void search.moveToUserLocation()}
          />
        </View>
      )}
      <OffersInMapModal
        offers={shownOffers}
        claimedOffers={claimedOffers}
        availableFilters={availableFilters}
        categoryFilters={filters}
        onCategoryFilterChange={changeFilter}
        onOfferPress={openOffer}
        onPressCTAClaim={claim}
        onPressedSearchLocationCTA={() => dispatch(setIsMapSearchModalOpen(true))}
        showDistance={showDistance}
        minimizedModal={isModalMinimized}
        isLoading={isLoading}
        failure={hasFailed ? <SearchFailure onSearchAgain={search.searchAgain} /> : undefined}
        onClose={() => act({ showList: false })}
        onSwipeUp={() => act({ showList: true })}
        setBottomHeight={setBottomHeight}
      />
      {selected && (
        <FadingCard bottom={bottomHeight + Spacing.EIGTH}>
          <OfferListItem
            offer={selected}
            onPress={openOffer}
            pressedFrom={mapCategoryFilterToPressedFrom(filters[0] ?? ALL_CATEGORIES)}
            showDistance={showDistance}
            onPressCTAClaim={claim}
          />
        </FadingCard>
      )}
      <MapSearch
        isVisible={isSearchOpen}
        onClose={closeSearch}
        onPlace={(place) => {
          closeSearch();
          act({ showList: true });
          // A category chosen for the old place could hide all offers of the new one, so the
          // search starts with all of them.
          setFilters([]);
          search.goToAddress(place);
        }}
      />
      <ClaimSheets flow={claimFlow} />
    </PageFrame>
  );
}

/**
 * Picks the retry that fits the failure. With an error of the landing page the whole load has to
 * run again, as the map's offers depend on it; otherwise repeating the last search is enough.
 * Being a component of its own, it uses the loading hook only while a failure is shown.
 */
function SearchFailure({ onSearchAgain }: { onSearchAgain: () => void }) {
  const advice = useFailureAdvice();
  const { hasError, startEarnLoading } = useEarnDataLoading();
  return (
    <RetryNote
      text={`${i18n.t('offersMap.failed')} ${advice}`}
      onRetry={hasError ? () => void startEarnLoading() : onSearchAgain}
    />
  );
}

/**
 * Fades its content in once, on mounting. Selecting another offer while a card is shown keeps this
 * component mounted, so the content changes without a new fade; after a deselection the next card
 * fades in again.
 */
function FadingCard({ bottom, children }: { bottom: number; children: React.ReactNode }) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Only the opacity is animated, natively; `bottom` is a plain style and jumps to its new value
    // when the sheet changes its height.
    Animated.timing(opacity, { toValue: 1, duration: 2 * TIME_ANIMATION, useNativeDriver: true }).start();
  }, [opacity]);
  return (
    <Animated.View testID="selected-offer" style={[styles.card, { bottom, opacity }]}>
      {children}
    </Animated.View>
  );
}

/** Muted colours, and no names but those of roads: the markers are what counts. */
const desaturatedMapStyle = [
  { featureType: 'poi', elementType: 'labels', stylers: [{ visibility: 'off' }] },
  { featureType: 'poi.business', stylers: [{ visibility: 'off' }] },
  { featureType: 'poi.park', stylers: [{ visibility: 'off' }] },
  { featureType: 'transit', stylers: [{ visibility: 'on' }] },
  { elementType: 'labels.text', stylers: [{ visibility: 'off' }] },
  { elementType: 'labels.icon', stylers: [{ visibility: 'off' }] },
  { elementType: 'geometry', stylers: [{ saturation: -30 }] },
  { elementType: 'labels.icon', stylers: [{ visibility: 'off' }] },
  { elementType: 'labels.text.fill', stylers: [{ saturation: -20 }] },
  { elementType: 'labels.text.stroke', stylers: [{ saturation: -20 }] },
  { featureType: 'poi', elementType: 'geometry', stylers: [{ saturation: -40 }] },
  { featureType: 'road', elementType: 'geometry', stylers: [{ saturation: -20 }] },
  { featureType: 'road', elementType: 'labels', stylers: [{ visibility: 'on' }] },
  { featureType: 'water', elementType: 'geometry', stylers: [{ saturation: -50 }] },
];

/** The map reaches under the list's upper corners. */
const ROUND_CORNER = 20;

/**
 * `map` fills the whole page, and the `bottom` given inline overrides its lower edge because it
 * comes later in the style array. The vertical places of `top`, `locate` and `card` are likewise
 * given where they are used, as they depend on insets or sheet height.
 */
const styles = StyleSheet.create({
  map: { ...StyleSheet.absoluteFill },
  top: { position: 'absolute', left: 0, right: 0, gap: Spacing.EIGTH },
  locate: { position: 'absolute', right: GUTTER },
  card: { position: 'absolute', left: GUTTER, right: GUTTER },
});
