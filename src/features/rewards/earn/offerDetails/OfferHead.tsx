/*
 * Heads the details page with the store's picture or, where there is none, its logo, followed by
 * the name, the status line and the description. Whether there is a picture settles the layout
 * too: stacked with one, side by side without.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { StatusLine } from '../cards/cardParts';
import { HubView } from '../cards/HubView';
import { OfferLogo } from '../cards/OfferLogo';
import { milesText } from '../cards/savingsHelpers';
import { mapOpenCloseStatus } from '../earnUtils';
import { selectIsPositionExact } from '../map/offersQuery';
import type { EarnOffer } from '../model/types';

/** Whose offer it is: picture, name, and whether the place is open. */
export function OfferHead({ offer }: { offer: EarnOffer }) {
  const { uuid, name, logoUrl, offerCategory, openClosedStatus, distance, description, location } = offer;
  // Miles counted from a rough position would mislead, so the distance is left out unless the
  // position is exact.
  const isExact = useAppSelector(selectIsPositionExact);
  // The offer's own picture goes before that of its location, which steps in only for null or
  // undefined.
  const picture = offer.hubViewUrl ?? location?.hubview;
  return (
    <View style={[styles.head, !picture && styles.row]}>
      {picture ? (
        <HubView
          uuid={uuid}
          title={name}
          logoUrl={logoUrl}
          hubViewUrl={picture}
          category={offerCategory}
          isRound
        />
      ) : (
        <OfferLogo logoUrl={logoUrl} category={offerCategory} size={64} />
      )}
      <View style={[styles.texts, !!picture && styles.belowLogo]}>
        {name ? (
          <VorplaTextV2 dynamicType="Title2" accessibilityRole="header">
            {name}
          </VorplaTextV2>
        ) : null}
        <StatusLine
          status={mapOpenCloseStatus(openClosedStatus)}
          distance={isExact ? milesText(distance) : undefined}
        />
        {description ? (
          <VorplaTextV2 dynamicType="Body" color="info">
            {description}
          </VorplaTextV2>
        ) : null}
      </View>
    </View>
  );
}

/**
 * With `row` added, the gap of `head` runs between logo and texts instead of beneath the picture.
 * flexShrink lets a long name wrap beside the logo, as React Native doesn't shrink views by
 * default.
 */
const styles = StyleSheet.create({
  head: { gap: Spacing.SIXTEEN },
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flexShrink: 1, gap: Spacing.TWO },
  belowLogo: { marginTop: Spacing.EIGTH },
});
