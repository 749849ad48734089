/*
 * Lists offers, each as a large or a small card. `OfferVerticalList` keeps the offers and the
 * container's style to itself and passes its other props to each `OfferListItem`, which turns an
 * offer into the props of a card. Pages that scroll themselves can use the item alone, as a list
 * that scrolls inside another of the same direction loses its windowing.
 */
import { memo } from 'react';
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Spacing } from '@/components/styles/spacing';
import { LargeOfferCard } from '../cards/LargeOfferCard';
import { milesText, savingsOf } from '../cards/savingsHelpers';
import { SmallOfferCard } from '../cards/SmallOfferCard';
import type { UpsideOfferPressedFromItem } from '../earnConstants';
import { mapOpenCloseStatus } from '../earnUtils';
import type { EarnOffer } from '../types';

type RowProps<Offer extends EarnOffer> = {
  /**
   * Keep this function the same between renders: `OfferListItem` is memoized on a shallow
   * comparison of its props, so a new function renders the rows again.
   */
  onPress: (offer: Offer, pressedFrom: UpsideOfferPressedFromItem) => void;
  /**
   * Not used for the look of the row; it only goes back to `onPress` with the offer.
   */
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
  // savings go to both cards unchanged.
  const { chipText, ...savings } = savingsOf(offer);
  const openCloseStatus = mapOpenCloseStatus(offer.openClosedStatus);
  // What both cards share. `savings` is spread last, so a field of the same name in it would win
  // over those above.
  const common = {
    title: name,
    logoUrl,
    distance: showDistance ? milesText(offer.distance) : undefined,
    category: offer.offerCategory,
    showCTA,
    onPress: () => onPress(offer, pressedFrom),
    // Without a handler the press does nothing; it takes `showCTA={false}` to ask for a card
    // without the button.
    onPressCTAClaim: () => onPressCTAClaim?.(offer),
    ...savings,
  };
  // A missing or empty picture address gives the small card. Only that card takes the expiry and
  // the chevron, and drops the address and the opening status once the offer is claimed.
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
 * The list puts this between rows only, so there is no gap after the last one.
 */
const Gap = () => <View style={styles.gap} />;

type Props<Offer extends EarnOffer> = RowProps<Offer> & {
  offers: Offer[];
  containerStyle?: StyleProp<ViewStyle>;
};

/** Offers below each other. Within a page that scrolls itself, take `OfferListItem`s. */
export function OfferVerticalList<Offer extends EarnOffer>({ offers, containerStyle, ...row }: Props<Offer>) {
  // The index in the key keeps rows apart when the same offer comes twice.
  return (
    <FlatList
      data={offers}
      keyExtractor={(offer, index) => `${offer.uuid}${offer.name}${index}`}
      renderItem={({ item }) => <OfferListItem offer={item} {...row} />}
      ItemSeparatorComponent={Gap}
      initialNumToRender={5}
      maxToRenderPerBatch={2}
      windowSize={8}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.list, containerStyle]}
    />
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: Spacing.SIXTEEN },
  gap: { height: Spacing.EIGTH },
});
