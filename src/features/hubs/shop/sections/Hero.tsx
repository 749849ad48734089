/*
 * Draws the shop's opening block at a height worked out from the frame's width, and fills it with
 * the cards of `shop_medium_top` or, while there are none, with a greeting and an illustration.
 * The choice follows the placement's card count on each render, so cards that arrive later take
 * the greeting's place within the same box.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { OnboardingShop } from '@/components/illustrations/OnboardingShop';
import { GUTTER, useFrameWidth } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { DOTS_HEIGHT } from '@/features/shopper/contentCards/Carousel';
import { usePlacement } from '@/features/shopper/contentCards/model/contentCardHooks';
import { PlacementCards } from '@/features/shopper/contentCards/PlacementCards';

/**
 * Width over height, so dividing a width by it gives a height: a frame 382 wide gets 382 / (191 /
 * 76) = 152.
 */
const CARD_RATIO = 191 / 76;

/** The marketing team's leading cards. They come late, or never: a greeting holds their place, and nothing below it moves. */
export function Hero() {
  const width = useFrameWidth();
  const hasCards = usePlacement('shop_medium_top').cards.length > 0;
  // Leaves out the carousel's dots, which the box adds. The greeting has no dots and keeps that
  // strip free through its bottom margin.
  const height = width / CARD_RATIO;
  return (
    <View style={{ height: height + DOTS_HEIGHT }}>
      {hasCards ? (
        <PlacementCards placement="shop_medium_top" pressedFrom="shop-medium-top" />
      ) : (
        <View style={styles.greeting}>
          <VorplaTextV2 dynamicType="Title2" color="primary" maxFontSizeMultiplier={1.2} style={styles.words}>
            {i18n.t('storeDirectory.greeting')}
          </VorplaTextV2>
          <OnboardingShop width={height} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  greeting: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: GUTTER,
    marginTop: Spacing.EIGTH,
    marginBottom: Spacing.EIGTH + DOTS_HEIGHT,
    paddingLeft: 20,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: theme.colors.lilacBackground,
  },
  words: { flex: 1 },
});
