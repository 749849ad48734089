/*
 * Turns the cards of a placement into carousel pages. For each card it looks for a daily deal in
 * the remote configuration: a match is drawn as a DailyDealsBanner, the rest as a
 * BrazeContentCardItem. Both kinds end in the same onPress, but standard cards log the press
 * themselves first, while a deal passes a copy of its card with the deal's link.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useFastImageForBrazeAboveTheFold } from '@/core/flags/featureFlags';
import { useAppSelector } from '@/core/store/hooks';
import { selectAdminDashRemoteConfig } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import type { ContentCard } from './model/contentCardHelpers';
import { BrazeContentCardItem } from './BrazeContentCardItem';
import { Carousel } from './Carousel';
import { DailyDealsBanner } from './DailyDealsBanner';

type Props = {
  contentCards: ContentCard[];
  /** Without it a press does nothing and isn't logged. */
  onPress?: (card: ContentCard) => void;
  /** The placement, as events name it. */
  pressedFrom: string;
  /**
   * Reaches the Carousel through carouselProps, as do the two container styles.
   */
  autoScroll?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  paginationContainerStyle?: StyleProp<ViewStyle>;
  /** Of the standard cards. */
  width?: number;
  height?: number;
  /** A rainbow frame around the standard cards. */
  isLumivo?: boolean;
};

/** The marketing cards of one placement, one a page. */
export function BrazeContentCards({
  contentCards,
  onPress,
  pressedFrom,
  width,
  height,
  isLumivo,
  ...carouselProps
}: Props) {
  // While there is no configuration this is undefined, and all cards are drawn as standard ones.
  const deals = useAppSelector((state) => selectAdminDashRemoteConfig(state)?.dailyDealsContentCard);
  const mayLoadFast = useFastImageForBrazeAboveTheFold();

  const renderItem = ({ item: card, index }: { item: ContentCard; index: number }) => {
    // Fast loading needs both the card's own wish and the feature flag. With more than one card,
    // each takes the full frame width, since the carousel scales its pages down.
    const shared = { aboveTheFold: card.loadImageFast && mayLoadFast, isMultiCard: contentCards.length > 1 };
    // The card names a deal and then a variant of it, such as "gear" and "en". If either isn't
    // found, the card falls back to its standard look.
    const deal = deals?.[card.dailyDealsContentCard]?.[card.dailyDealsContentCardVariant];
    return deal ? (
      <DailyDealsBanner
        backgroundImageUrl={deal.background_image_url}
        overallDiscountText={deal.overall_discount_amount_text}
        categoryName={deal.category_name}
        ctaText={deal.cta_text}
        disclaimerText={deal.disclaimer_text}
        product1ImageUrl={deal.product1_image_url}
        product1DiscountText={deal.product1_discount_amount_text}
        product2ImageUrl={deal.product2_image_url}
        product2DiscountText={deal.product2_discount_amount_text}
        product3ImageUrl={deal.product3_image_url}
        product3DiscountText={deal.product3_discount_amount_text}
        borderColorHex={deal.border_color_hex}
        onPress={() => onPress?.({ ...card, url: deal.cta_link, openURLInWebView: false })}
        {...shared}
      />
    ) : (
      <BrazeContentCardItem
        contentCardItem={card}
        onPress={onPress}
        pressedFrom={pressedFrom}
        position={index + 1}
        customWidth={width}
        customHeight={height}
        isLumivo={isLumivo}
        {...shared}
      />
    );
  };

  // The pages share one height, taken from the first card's picture, so cards of one placement
  // should have the same aspect ratio.
  return (
    <Carousel
      data={contentCards}
      renderItem={renderItem}
      aspectRatio={contentCards[0]?.imageAspectRatio}
      disablePaginationBackground
      {...carouselProps}
    />
  );
}
