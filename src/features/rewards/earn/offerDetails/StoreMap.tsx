/*
 * Draws a still map with the store's marker and its savings. If the shopper's exact position is
 * known, it adds a dot for them, a line towards the store and the miles between. All of these hang
 * on the one value `shopper`, which is taken from the region in the Redux store and not from the
 * offer.
 */
import { StyleSheet, View } from 'react-native';
import { MapLine, MapMarker, MapView } from '@/platform/map';
import type { Coordinate } from '@/platform/map/types';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { savingsOf } from '../cards/savingsHelpers';
import { EarnMarker } from '../map/EarnMarker';
import { selectIsPositionExact } from '../map/offersQuery';
import type { EarnOffer } from '../model/types';
import { getPartialLine, regionAround } from './offerMapHelpers';

type Props = { offer: EarnOffer; place: Coordinate };

/** A picture of where the store is, and of the shopper if that is known. */
export function StoreMap({ offer, place }: Props) {
  const isExact = useAppSelector(selectIsPositionExact);
  const region = useAppSelector((state) => state.earnSlice.region);
  // A region may be there without an exact position; it then must not pass for the shopper's
  // place.
  const shopper = isExact ? region : undefined;
  const { distance, name, logoUrl, offerCategory } = offer;
  const store = name ?? i18n.t('offerDetails.theStore');
  // Without a shopper, regionAround gets the store's place twice and has only that to cover. The
  // store's zIndex is there to keep its marker in front where the two markers lie close together.
  return (
    <MapView
      isStill
      region={regionAround(shopper ?? place, place)}
      accessibilityLabel={i18n.t('offerDetails.mapLabel', { store })}
      style={styles.map}
    >
      {shopper && (
        <>
          <MapLine coordinates={getPartialLine(shopper, place)} color={theme.colors.action} width={3} />
          <MapMarker coordinate={shopper}>
            <View style={styles.shopper} />
          </MapMarker>
        </>
      )}
      <MapMarker coordinate={place} zIndex={1}>
        <View style={styles.store}>
          {shopper && Number.isFinite(distance) ? (
            <SimulateTooltip textMiles={i18n.t('offerDetails.miles', { miles: distance })} />
          ) : null}
          <EarnMarker label={savingsOf(offer).savingsText} logoIcon={logoUrl} category={offerCategory} />
        </View>
      </MapMarker>
    </MapView>
  );
}

/**
 * A bubble with an arrow under it, built from plain views. It needs a finite distance, so a
 * missing one shows no bubble while 0 miles still does.
 */
function SimulateTooltip({ textMiles }: { textMiles: string }) {
  return (
    <View style={styles.tooltip}>
      <View style={styles.bubble}>
        <VorplaTextV2 dynamicType="Caption1" color="contrast" numberOfLines={1}>
          {textMiles}
        </VorplaTextV2>
      </View>
      <View style={styles.arrow} />
    </View>
  );
}

/**
 * Shared by bubble and arrow, which have to match to look like one shape.
 */
const purple = theme.colors.backgroundDarkPurple;

/**
 * The dot's negative margin is half its height of 16, so its layout box ends at its centre. The
 * arrow has no content, only borders: 4 on either side, transparent, and 8 on top in purple, which
 * gives a triangle 8 wide and 8 high that points down.
 */
const styles = StyleSheet.create({
  map: { height: 180, borderRadius: 10 },
  shopper: {
    width: 16,
    height: 16,
    marginBottom: -8,
    borderRadius: 8,
    borderWidth: 2,
    borderColor: theme.colors.whiteText,
    backgroundColor: theme.colors.action,
  },
  store: { alignItems: 'center', gap: Spacing.TWO },
  tooltip: { alignItems: 'center' },
  bubble: {
    paddingHorizontal: Spacing.EIGTH,
    paddingVertical: Spacing.FOUR,
    borderRadius: 8,
    backgroundColor: purple,
  },
  arrow: {
    borderWidth: 4,
    borderTopWidth: 8,
    borderBottomWidth: 0,
    borderColor: 'transparent',
    borderTopColor: purple,
  },
});
