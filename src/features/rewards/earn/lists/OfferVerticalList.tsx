/*
 * Turns offers into cards, for use as single rows or as a short list. `OfferListItem` works out
 * savings, distance and opening status, then picks the large or the small card.
 * `OfferVerticalList` maps its offers to such rows and passes its remaining props on to each. It
 * renders all rows at once, without recycling them.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Spacing } from '@/components/styles/spacing';
import { LargeOfferCard } from '../cards/LargeOfferCard';
import { milesText, savingsOf } from '../cards/savingsHelpers';
import { SmallOfferCard } from '../cards/SmallOfferCard';
import type { UpsideOfferPressedFromItem } from '../model/earnConstants';
import { mapOpenCloseStatus } from '../earnUtils';
import type { EarnOffer } from '../model/types';

/**
 * Shared by the row and the list, so that an option added here reaches the rows through the list's
 * rest props. The handlers should keep their identity between renders, or `memo` on the row saves
 * nothing.
 */
type RowProps<Offer extends EarnOffer> = {
  onPress: (offer: Offer, pressedFrom: UpsideOfferPressedFromItem) => void;
  pressedFrom: UpsideOfferPressedFromItem;
  showDistance?: boolean;
  showChevron?: boolean;
  /** With a button that claims the offer. */
  showCTA?: boolean;
  isClaimedOffer?: boolean;
  onPressCTAClaim?: (offer: Offer) => void;
};

/** An offer in a list: large when there is a picture of the place. */
export const OfferListItem = memo(function OfferListItem<Offer extends EarnOffer>({
  offer,
  onPress,
  pressedFrom,
  showDistance,
  showChevron,
  showCTA = true,
  isClaimedOffer = false,
  onPressCTAClaim,
}: RowProps<Offer> & { offer: Offer }) {
  const { name, uuid, logoUrl, hubViewUrl, address } = offer;
  // `chipText` is taken out because the small card blanks it for a claimed offer. The other
  // savings go to both cards, and being spread last in `common` they win over a field of the same
  // name.
  const { chipText, ...savings } = savingsOf(offer);
  const openCloseStatus = mapOpenCloseStatus(offer.openClosedStatus);
  const common = {
    title: name,
    logoUrl,
    distance: showDistance ? milesText(offer.distance) : undefined,
    category: offer.offerCategory,
    showCTA,
    onPress: () => onPress(offer, pressedFrom),
    // Without a handler the press does nothing; `showCTA` alone decides whether the button is
    // asked for, and it is on by default.
    onPressCTAClaim: () => onPressCTAClaim?.(offer),
    ...savings,
  };
  // An empty URL counts as no picture. `isClaimedOffer` matters to the small card only, which then
  // drops status, address and chip; the expiry and the chevron go to that card alone, too.
  return hubViewUrl ? (
    <LargeOfferCard
      {...common}
      uuid={uuid}
      hubViewUrl={hubViewUrl}
      description={offer.description}
      openCloseStatus={openCloseStatus}
      address={address}
      chipText={chipText}
    />
  ) : (
    <SmallOfferCard
      {...common}
      openCloseStatus={isClaimedOffer ? undefined : openCloseStatus}
      address={isClaimedOffer ? undefined : address}
      chipText={isClaimedOffer ? '' : chipText}
      expirationChipText={offer.offerExpiresAt}
      showChevron={showChevron}
    />
  );
}) as <Offer extends EarnOffer>(props: RowProps<Offer> & { offer: Offer }) => React.ReactNode;

/**
 * `containerStyle` is applied after the list's own style, so it can replace the gap or the bottom
 * margin.
 */
type Props<Offer extends EarnOffer> = RowProps<Offer> & {
  offers: Offer[];
  containerStyle?: StyleProp<ViewStyle>;
};

/** A few offers below each other, within a page that scrolls. A long list takes `OfferListItem`s for its rows. */
export const OfferVerticalList = <Offer extends EarnOffer>({
  offers,
  containerStyle,
  ...row
}: Props<Offer>) => (
  <View style={[styles.list, containerStyle]}>
    {offers.map((offer, index) => (
      <OfferListItem key={`${offer.uuid}${offer.name}${index}`} offer={offer} {...row} />
    ))}
  </View>
);

const styles = StyleSheet.create({ list: { gap: Spacing.EIGTH, marginBottom: Spacing.SIXTEEN } });
