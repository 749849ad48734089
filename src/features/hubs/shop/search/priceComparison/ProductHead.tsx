/*
 * Draws the top of the price comparison: the product's picture, with a video beside it in a
 * carousel if there is one, then brand, title and lowest price. It keeps no state of its own and
 * derives everything from the product, the flags and the screen's focus. Parts without data are
 * left out instead of leaving a gap.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useDisplayProductVideos } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { GUTTER, useFrameWidth } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { Carousel } from '@/features/shopper/contentCards/Carousel';
import { WishlistFavoriteButton } from '@/features/hubs/wishlist/heart/WishlistFavoriteButton';
import { OfferCountdownTimer } from '@/features/stores/products/cards/OfferCountdownTimer';
import { ProductImage, ProductVideo } from '@/features/stores/products/cards/ProductMedia';
import type { MarketPlaceProduct, WishlistGroup } from '@/features/stores/products/model/productTypes';
import { lowestPriceOf } from './priceHelpers';

/** Of the frame's width. */
const PICTURE_SHARE = 0.6;
/**
 * The picture comes first, so the video is reached by swiping. The constant also types the items
 * that slide accepts.
 */
const SLIDES = ['picture', 'video'] as const;

type Props = { product: MarketPlaceProduct; wishlist?: WishlistGroup };

function Media({ product }: Pick<Props, 'product'>) {
  // In a frame 400 wide the picture measures 240. The carousel's ratio of 1 / 0.6 is 400 to 240,
  // from the same share.
  const imageSize = Math.round(useFrameWidth() * PICTURE_SHARE);
  // The flag's hook stands first so that it runs on each render. Behind the && it would be skipped
  // for products without a video, which breaks the rules of hooks.
  const hasVideo = useDisplayProductVideos() && !!product.video_url;
  // A screen stays mounted under the ones pushed on top of it, so the video has to be paused when
  // focus is lost.
  const isInFront = useIsFocused();
  const slide = ({ item }: { item: (typeof SLIDES)[number] }) => (
    <View style={styles.picture}>
      {item === 'video' ? (
        <ProductVideo product={product} imageSize={imageSize} pauseProductVideo={!isInFront} />
      ) : (
        <ProductImage product={product} imageSize={imageSize} />
      )}
    </View>
  );
  // One picture needs no carousel. Using the same slide function keeps its look the same in both
  // cases.
  if (!hasVideo) return slide({ item: 'picture' });
  return (
    <Carousel
      data={SLIDES}
      renderItem={slide}
      aspectRatio={1 / PICTURE_SHARE}
      swipeLabel={product.title}
      disablePaginationBackground
    />
  );
}

/** The product's picture, its name and the least that it costs. */
export function ProductHead({ product, wishlist }: Props) {
  const timer = product.product_timer;
  const lowest = lowestPriceOf(product.product_stores);
  // Stays undefined without a lowest price, which hides the price line. A price therefore implies
  // that lowest is set, and the line relies on that.
  const price = lowest && i18n.formatCents(lowest.cents);
  // The texts use ternaries with null instead of &&, as an empty brand or title would otherwise be
  // left as a bare string in a View, which React Native may reject. The timer needs both its start
  // and its end.
  return (
    <>
      <View style={styles.media}>
        <Media product={product} />
        <WishlistFavoriteButton product={product} wishlist={wishlist} />
        {timer?.timer_start && timer.timer_end ? (
          <OfferCountdownTimer
            offerStartTimestamp={Date.parse(timer.timer_start)}
            offerEndTimestamp={Date.parse(timer.timer_end)}
            messageOverride={timer.message_override}
          />
        ) : null}
      </View>
      <View style={styles.texts}>
        {product.brand ? (
          <VorplaTextV2 dynamicType="Footnote" color="info">
            {product.brand}
          </VorplaTextV2>
        ) : null}
        {product.title ? (
          <VorplaTextV2 accessibilityRole="header" dynamicType="Headline" numberOfLines={2}>
            {product.title}
          </VorplaTextV2>
        ) : null}
        {price ? (
          <VorplaTextV2 dynamicType="Title2" fontWeight="bold" color="primary">
            {lowest.isBelowOthers ? i18n.t('productMultiStores.from', { price }) : price}
          </VorplaTextV2>
        ) : null}
      </View>
    </>
  );
}

/**
 * Hiding the overflow clips the media to the rounded corners.
 */
const styles = StyleSheet.create({
  media: { paddingVertical: Spacing.SIXTEEN, backgroundColor: theme.colors.actionLightBackground },
  picture: { alignSelf: 'center', borderRadius: 10, overflow: 'hidden' },
  texts: {
    gap: Spacing.TWO,
    paddingHorizontal: GUTTER,
    paddingTop: Spacing.SIXTEEN,
    paddingBottom: Spacing.EIGTH,
  },
});
