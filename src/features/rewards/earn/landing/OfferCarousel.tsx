/*
 * Lays out offers as a sideways row of cards in one of three kinds, or as one full-width card.
 * `renderCard` builds the card for both layouts, so a lone card and a card in the list get their
 * data in the same way. The kind, chosen by the caller, sets the card component, the width and
 * where the spacing comes from.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { GUTTER } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { offerCarouselStyles } from '../cards/offerCarouselStyles';
import { CircularOfferCard } from '../cards/CircularOfferCard';
import { LargeOfferCard } from '../cards/LargeOfferCard';
import { milesText, savingsOf } from '../cards/savingsHelpers';
import { SmallOfferCard } from '../cards/SmallOfferCard';
import { OfferCardType, OfferCardWidths, type UpsideOfferPressedFromItem } from '../model/earnConstants';
import { mapOpenCloseStatus } from '../earnUtils';
import type { EarnOffer } from '../model/types';

type Props = {
  offers: EarnOffer[];
  /**
   * `pressedFrom` is handed back with the offer, so one handler can serve several carousels and
   * still tell them apart.
   */
  onPress: (offer: EarnOffer, pressedFrom: UpsideOfferPressedFromItem) => void;
  offerCardType: OfferCardType;
  showDistance: boolean;
  pressedFrom: UpsideOfferPressedFromItem;
};

/**
 * Looked up by card kind, so a new kind needs an entry here as well as a branch in `renderCard`.
 */
const widths = {
  [OfferCardType.SMALL]: OfferCardWidths.GAS,
  [OfferCardType.LARGE]: OfferCardWidths.OTHER,
  [OfferCardType.CIRCULAR]: OfferCardWidths.CIRCULAR,
};

/** Offers in a row that scrolls sideways. One that is alone takes the page's width. */
export function OfferCarousel({ offers, onPress, offerCardType, showDistance, pressedFrom }: Props) {
  const width = widths[offerCardType];
  // A single circular offer doesn't count as alone: it stays in the list at its usual size, since
  // a logo isn't meant to fill the page's width.
  const isAlone = offers.length === 1 && offerCardType !== OfferCardType.CIRCULAR;

  const renderCard = (offer: EarnOffer, index: number) => {
    const { uuid, name: title, logoUrl, offerCategory: category } = offer;
    // `savingsText` is split off because the circular card takes no other savings; the framed
    // cards get the rest through `framed`.
    const { savingsText, ...savings } = savingsOf(offer);
    const common = { title, logoUrl, category, savingsText, onPress: () => onPress(offer, pressedFrom) };
    if (offerCardType === OfferCardType.CIRCULAR) {
      return <CircularOfferCard {...common} distance={showDistance ? milesText(offer.distance, '') : ''} />;
    }
    const framed = {
      ...common,
      ...savings,
      openCloseStatus: mapOpenCloseStatus(offer.openClosedStatus),
      distance: showDistance ? milesText(offer.distance) : undefined,
    };
    const isSmall = offerCardType === OfferCardType.SMALL;
    // False when alone, so that neither the carousel's width nor its edge spacing applies and the
    // wrapper's margins decide. In a row of three, index 0 gets the first-card style, index 2 the
    // last-card style and index 1 neither.
    const containerStyle = !isAlone && [
      isSmall ? offerCarouselStyles.smallOfferCardInCarousel : offerCarouselStyles.largeOfferCardInCarousel,
      { width },
      index === 0 && offerCarouselStyles.firstCardInCarousel,
      index === offers.length - 1 && offerCarouselStyles.lastCardInCarousel,
    ];
    // The large card's image needs a width in numbers, which is known only in the carousel. A lone
    // card gets undefined, as its width follows from the page.
    return isSmall ? (
      <SmallOfferCard {...framed} chipText="" containerStyle={containerStyle} />
    ) : (
      <LargeOfferCard
        {...framed}
        uuid={uuid}
        hubViewUrl={offer.hubViewUrl}
        hubviewImageWidth={isAlone ? undefined : width - 2}
        containerStyle={containerStyle}
      />
    );
  };

  // An empty list doesn't come this way, so `offers[0]` exists here; with no offers the list below
  // simply renders no cards.
  if (isAlone) return <View style={styles.alone}>{renderCard(offers[0], 0)}</View>;
  // The index in the key keeps keys unique even when the same offer appears twice. The price is
  // that an offer which changes place gets a new key and its card is mounted afresh.
  return (
    <FlatList
      horizontal
      data={offers}
      keyExtractor={({ uuid, name }, index) => `${uuid}${name}${offerCardType}${index}`}
      renderItem={({ item, index }) => renderCard(item, index)}
      initialNumToRender={5}
      maxToRenderPerBatch={5}
      windowSize={4}
      onEndReachedThreshold={0.5}
      showsHorizontalScrollIndicator={false}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={offerCardType === OfferCardType.CIRCULAR && styles.circles}
      style={offerCarouselStyles.carouselContainer}
    />
  );
}

/**
 * Circular cards receive no container style, so their spacing comes from the gap and padding of
 * the list's content.
 */
const styles = StyleSheet.create({
  alone: { marginHorizontal: GUTTER, marginBottom: Spacing.SIXTEEN },
  circles: { gap: Spacing.SIXTEEN, paddingHorizontal: GUTTER, paddingTop: Spacing.FOUR },
});
