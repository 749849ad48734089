/*
 * Draws one map marker per offer and leaves the rest of the map to its parent. The list passes
 * through useGrowing, which hands out a longer prefix with each pass. The decision about names is
 * made over the full list, and both meet by index in OffersMarkers. Each OfferMarker is memoised,
 * so a growing list costs only the markers that are new.
 */
import { memo, startTransition, useEffect, useState } from 'react';
import { MapMarker } from '@/platform/map';
import type { Region } from '@/platform/map/types';
import { EarnMarker } from './EarnMarker';
import { handleShowTextByDeltaZoom, type MapOffer, markerLabel } from './mapHelpers';

type Press = (offer: MapOffer) => void;

type Props = {
  offers: MapOffer[];
  /** Decides which of them have their names. */
  region?: Region;
  selectedOffer?: MapOffer;
  /** Keep it the same function, or every marker is drawn anew. */
  onPress?: Press;
};

const AT_ONCE = 20;

/** A few markers more with each drawing, nearest first: hundreds at once would hold up the whole screen. */
function useGrowing(offers: MapOffer[]): MapOffer[] {
  const [{ of, count }, setShown] = useState({ of: offers, count: AT_ONCE });
  // Set while rendering, so React starts over with the new list's first 20 before any marker of
  // the old count is drawn.
  if (of !== offers) setShown({ of: offers, count: AT_ONCE });
  const isWhole = count >= offers.length;
  useEffect(() => {
    if (isWhole) return undefined;
    // With 45 offers the count goes 20, 40, 60, and at 60 the whole list is returned and no timer
    // follows.
    const timer = setTimeout(() =>
      startTransition(() =>
        setShown((shown) => (shown.of === offers ? { of: offers, count: shown.count + AT_ONCE } : shown)),
      ),
    );
    return () => clearTimeout(timer);
  }, [offers, count, isWhole]);
  return isWhole ? offers : offers.slice(0, count);
}

export function OffersMarkers({ offers, region, selectedOffer, onPress }: Props) {
  const shown = useGrowing(offers);
  // Worked out from all offers, so a name doesn't vanish when a later neighbour appears. The
  // result holds fresh copies: only their flag is passed on, as the copies themselves would defeat
  // the memo.
  const named = handleShowTextByDeltaZoom(offers, region);
  return shown.map((offer, index) => (
    <OfferMarker
      key={`${offer.uuid} ${index}`}
      offer={offer}
      isSelected={offer.uuid === selectedOffer?.uuid}
      hideMerchantName={named[index].hideMerchantName}
      onPress={onPress}
    />
  ));
}

type MarkerProps = { offer: MapOffer; isSelected: boolean; hideMerchantName?: boolean; onPress?: Press };

const OfferMarker = memo(function OfferMarker({ offer, isSelected, hideMerchantName, onPress }: MarkerProps) {
  const [isLogoLoaded, setLogoLoaded] = useState(false);
  const { coordinates, name } = offer.location;
  const label = markerLabel(offer);
  if (!coordinates) return null;
  return (
    <MapMarker
      coordinate={coordinates}
      // Else its own texts name it.
      accessibilityLabel={hideMerchantName ? [label, name].filter(Boolean).join(', ') : undefined}
      zIndex={isSelected ? 1000 : 900}
      tracksViewChanges={!isLogoLoaded}
      onPress={() => onPress?.(offer)}
    >
      <EarnMarker
        label={label}
        name={hideMerchantName ? undefined : name}
        logoIcon={offer.logoIcon}
        category={offer.offerCategory}
        isSelected={isSelected}
        onLogoLoaded={() => setLogoLoaded(true)}
      />
    </MapMarker>
  );
});
