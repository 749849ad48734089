/*
 * Shows offers as large game cards or smaller app cards, depending on isGameOffer. One offer
 * stands alone in a plain row, while several go into a horizontal list. Both ways build their
 * cards with the same function, which sets widths and margins by the card's place.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import type { PlaytimeCampaign } from '@/platform/playtime';
import { GUTTER } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { OfferCardWidths } from '../../model/earnConstants';
import { campaignKey } from '../campaigns';
import { LargeOfferCard } from './LargeOfferCard';
import { NonGameOfferCard } from './NonGameOfferCard';

type Props = {
  offers?: PlaytimeCampaign[];
  onPress: (campaign: PlaytimeCampaign) => void;
  /** Games, not apps. */
  isGameOffer: boolean;
  showCTAButton?: boolean;
};

/** Games or apps on offer, side by side. */
export function AppOfferCarousel({ offers, onPress, isGameOffer, showCTAButton = true }: Props) {
  // Covers a missing list as well as an empty one.
  if (!offers?.length) return null;
  const Card = isGameOffer ? LargeOfferCard : NonGameOfferCard;
  // A single card is first and last at once, so it gets the gutter on both sides and no limit on
  // its width from here. The style for the last card comes after oneOfSeveral and so replaces its
  // right margin.
  const cardOf = (campaign: PlaytimeCampaign, index: number) => (
    <Card
      campaign={campaign}
      onPress={() => onPress(campaign)}
      showButton={showCTAButton}
      containerStyle={[
        offers.length > 1 && [styles.oneOfSeveral, isGameOffer && styles.wide],
        index === 0 && styles.first,
        index === offers.length - 1 && styles.last,
      ]}
    />
  );
  if (offers.length === 1) {
    return (
      <View
        role="group"
        aria-label={`${isGameOffer ? 'Game' : 'App'} offer: ${offers[0].appName ?? ''}`}
        style={styles.row}
      >
        {cardOf(offers[0], 0)}
      </View>
    );
  }
  const count = `${offers.length} ${isGameOffer ? 'game' : 'app'} offers`;
  // Cards are drawn in batches of five, and a shorter list asks for no more than it has: three
  // offers start with three.
  return (
    <View role="group" aria-label={count}>
      <FlatList
        horizontal
        data={offers}
        keyExtractor={campaignKey}
        renderItem={({ item, index }) => <View role="listitem">{cardOf(item, index)}</View>}
        role="list"
        aria-label={`${count} available`}
        accessibilityHint="Swipe horizontally to view more offers"
        showsHorizontalScrollIndicator={false}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        initialNumToRender={Math.min(5, offers.length)}
        maxToRenderPerBatch={5}
        windowSize={4}
        contentContainerStyle={styles.row}
      />
    </View>
  );
}

/**
 * The bounds for one of several apply to apps too, but the fixed width is for games.
 */
const styles = StyleSheet.create({
  row: { paddingBottom: Spacing.SIXTEEN },
  oneOfSeveral: { maxWidth: OfferCardWidths.OTHER, marginRight: Spacing.EIGTH },
  wide: { width: OfferCardWidths.OTHER },
  first: { marginLeft: GUTTER },
  last: { marginRight: GUTTER },
});
