/*
 * Renders the offers part of the landing page from lists that the page has already loaded and
 * mapped. Claimed offers come first, then gas and nearby offers, the games row and the top offers;
 * without a location, one banner asking for an address replaces the three that depend on place.
 * Presses on offers pass through `openOffer` and the links to whole lists through `viewAll`, and
 * both report the press before they navigate. Two failure flags are read from the store, so one
 * failed list gets its own note while the others still show.
 */
import type { ReactNode, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import type { MapHandle } from '@/platform/map/types';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { RetryNote } from '@/components/messages/RetryNote';
import { LinkButton } from '@/components/buttons/LinkButton';
import { GUTTER } from '@/components/page/frame';
import { Section } from '@/components/page/Section';
import { Spacing } from '@/components/styles/spacing';
import {
  GAS_OFFERS_CAROUSEL_VIEW_ALL_BUTTON,
  OfferCardType,
  OfferCardWidths,
  OfferCategories,
  OFFERS_NEAR_YOU_CAROUSEL_VIEW_ALL_BUTTON,
  TOP_OFFERS_CAROUSEL_VIEW_ALL_BUTTON,
  UpsideOfferPressedFromItem,
} from '../model/earnConstants';
import { GamesRow } from '../games/GamesRow';
import { OfferVerticalList } from '../lists/OfferVerticalList';
import { OffersLoadingSkeleton } from '../lists/OffersLoadingSkeleton';
import { MapOffersNeighborhood } from '../map/MapOffersNeighborhood';
import { selectIsPositionExact } from '../map/offersQuery';
import { useMapOffersNeighborhood } from '../map/useMapOffersNeighborhood';
import { getUpsideOfferFunnel } from '../offerDetails/upsideFunnels';
import type { EarnOffer } from '../model/types';
import { GasOffersDefaultBanner, TopOffersDefaultBanner } from './DefaultBanners';
import { OfferCarousel } from './OfferCarousel';

/** Fewer logos than this are shown on a map. */
const ENOUGH_BRANDS = 5;

type Props = {
  claimed: EarnOffer[];
  gas: EarnOffer[];
  /**
   * Expected to hold one offer for each brand, because its length is compared with `ENOUGH_BRANDS`
   * as a count of logos.
   */
  nearby: EarnOffer[];
  top: EarnOffer[];
  /** Without it nothing is near the shopper. */
  isLocated: boolean;
  /**
   * The map is rendered only when there are few brands nearby, so the handle can be null.
   */
  mapRef: RefObject<MapHandle | null>;
  /** Opens the map to look for an address. */
  onSearch: (categories: string[]) => void;
  /**
   * Both notes call this same function; there is no separate retry for a single list.
   */
  onRetry: () => void;
};

/** What the offers' partner has for the shopper. */
export function OfferSections({ claimed, gas, nearby, top, isLocated, mapRef, onSearch, onRetry }: Props) {
  const navigation = useNavigation();
  const { navigateToMapScreen } = useMapOffersNeighborhood();
  const region = useAppSelector((state) => state.earnSlice.region);
  // Kept apart from the nearby failure, so each note stands where its own list would be. When the
  // load as a whole fails, the page shows its own note and doesn't render this component.
  const haveClaimedFailed = useAppSelector((state) => state.earnSlice.haveClaimedOffersFailed);
  const haveNearbyFailed = useAppSelector((state) => state.earnSlice.haveMapOffersFailed);
  const advice = useFailureAdvice();
  // Goes to the three carousels through `carousel`. The claimed list doesn't use it and has its
  // distances switched off.
  const showDistance = useAppSelector(selectIsPositionExact);

  // The whole offer travels in the route's params, not just its uuid. `pressedFrom` is there only
  // for the event and has no effect on where the press leads.
  const openOffer = (offer: EarnOffer, pressedFrom: UpsideOfferPressedFromItem) => {
    GAEventCatalog.UpsideOffer.UpsideOfferPressed(getUpsideOfferFunnel(), {
      item: pressedFrom,
      uuid: offer.uuid,
    });
    navigation.navigate('OfferDetails', { offer });
  };
  // A plain function that returns the link, called while rendering. `show` is called without
  // arguments, so `navigateToMapScreen` can be passed as it is to ask for no category, while the
  // gas link wraps it to pass one.
  const viewAll = (item: string, show: () => void) => (
    <LinkButton
      title={i18n.t('viewAllText')}
      onPress={() => {
        GAEventCatalog.EarnTab.EarnShortcutPressed(item);
        show();
      }}
    />
  );
  const carousel = { onPress: openOffer, showDistance };

  // The failure of the nearby offers is tested before their number, as an empty list after a
  // failure would otherwise pass for few brands and bring up the map. With 4 brands the map shows;
  // with 5 the logos do, and of 12 the first 10. Gas and top offers stop at 5, and "view all"
  // leads to the rest. The `length > 0 &&` before a link gives false for an empty list, where a
  // bare length would hand over 0, which React Native can't render outside a text.
  return (
    <>
      {haveClaimedFailed && (
        <RetryNote text={`${i18n.t('earn.claimedFailed')} ${advice}`} onRetry={onRetry} style={styles.note} />
      )}
      {claimed.length > 0 && (
        <Heading title={i18n.t('claimedOffers')}>
          <OfferVerticalList
            offers={claimed}
            isClaimedOffer
            showChevron
            showCTA={false}
            showDistance={false}
            pressedFrom={UpsideOfferPressedFromItem.EARN_TAB_LANDING_CLAIMED_OFFERS}
            onPress={openOffer}
            containerStyle={styles.list}
          />
        </Heading>
      )}
      {!isLocated ? (
        <TopOffersDefaultBanner
          title={i18n.t('earn.whereAreYou')}
          text={i18n.t('earn.whereAreYouText')}
          onPress={() => onSearch([])}
        />
      ) : (
        <>
          <Heading
            title={i18n.t('saveOnGas')}
            right={
              gas.length > 0 &&
              viewAll(GAS_OFFERS_CAROUSEL_VIEW_ALL_BUTTON, () => navigateToMapScreen([OfferCategories.GAS]))
            }
          >
            {gas.length ? (
              <OfferCarousel
                {...carousel}
                offers={gas.slice(0, 5)}
                offerCardType={OfferCardType.SMALL}
                pressedFrom={UpsideOfferPressedFromItem.GAS_CAROUSEL_OFFER}
              />
            ) : (
              <GasOffersDefaultBanner onPress={() => onSearch([OfferCategories.GAS])} />
            )}
          </Heading>
          {haveNearbyFailed ? (
            <RetryNote
              text={`${i18n.t('earn.offersFailed')} ${advice}`}
              onRetry={onRetry}
              style={styles.note}
            />
          ) : nearby.length < ENOUGH_BRANDS ? (
            <View style={styles.map}>
              <MapOffersNeighborhood mapRef={mapRef} region={region} />
            </View>
          ) : (
            <Heading
              title={i18n.t('offersNear')}
              right={viewAll(OFFERS_NEAR_YOU_CAROUSEL_VIEW_ALL_BUTTON, navigateToMapScreen)}
            >
              <OfferCarousel
                {...carousel}
                offers={nearby.slice(0, 10)}
                offerCardType={OfferCardType.CIRCULAR}
                pressedFrom={UpsideOfferPressedFromItem.OFFERS_NEAR_YOU_CAROUSEL_OFFER}
              />
            </Heading>
          )}
        </>
      )}
      <View style={styles.games}>
        <GamesRow />
      </View>
      {isLocated && (
        <Heading
          title={i18n.t('topOffers')}
          right={
            top.length > 0 &&
            viewAll(TOP_OFFERS_CAROUSEL_VIEW_ALL_BUTTON, () => navigation.navigate('AllOffers'))
          }
        >
          {top.length ? (
            <OfferCarousel
              {...carousel}
              offers={top.slice(0, 5)}
              offerCardType={OfferCardType.LARGE}
              pressedFrom={UpsideOfferPressedFromItem.TOP_OFFERS_CAROUSEL_OFFER}
            />
          ) : (
            <TopOffersDefaultBanner onPress={() => onSearch([])} />
          )}
        </Heading>
      )}
    </>
  );
}

/**
 * The children stand beside `Section`, not inside it, so the title keeps the page's gutter while a
 * carousel can scroll to the edges of the screen. Content that should line up with the title has
 * to bring its own margin, as `list` and the banners do.
 */
const Heading = ({ children, ...heading }: { title: string; right?: ReactNode; children: ReactNode }) => (
  <View>
    <Section {...heading} style={styles.heading} />
    {children}
  </View>
);

/** The shapes of the sections, in their order. */
export const OfferSectionsSkeleton = () => (
  <>
    <OffersLoadingSkeleton itemHeight={80} numberOfItems={2} />
    <View style={styles.cut}>
      <OffersLoadingSkeleton isHorizontal itemHeight={70} itemWidth={OfferCardWidths.GAS} numberOfItems={2} />
    </View>
    <OffersLoadingSkeleton itemHeight={108} />
    <View style={styles.cut}>
      <OffersLoadingSkeleton
        isHorizontal
        itemHeight={170}
        itemWidth={OfferCardWidths.OTHER}
        numberOfItems={2}
      />
    </View>
  </>
);

/**
 * No container adds the gutter for all sections, so `list`, `note` and `map` each set it
 * themselves. `cut` clips the sideways skeletons, whose two fixed-width cards can be wider than
 * the screen.
 */
const styles = StyleSheet.create({
  heading: { marginHorizontal: GUTTER },
  list: { marginHorizontal: GUTTER },
  note: { marginHorizontal: GUTTER, marginBottom: Spacing.SIXTEEN },
  map: { marginHorizontal: GUTTER, marginBottom: Spacing.SIXTEEN },
  games: { marginBottom: Spacing.EIGTH },
  cut: { overflow: 'hidden' },
});
