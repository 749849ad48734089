/*
 * Draws a daily deal as one pressable banner: offer, button and small print on the left, three
 * products with discount labels on the right. The frame gives the width, and scaled turns each
 * design size into a real one, so the proportions hold at any width. The texts don't follow the
 * system's font size, because the banner's height is fixed by its width.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { CallToAction, CardPicture, hex, useCardWidth } from './cardParts';

/**
 * The template stands for six keys, from product1ImageUrl to product3DiscountText. All the texts
 * are required strings; an empty discount leaves out its label.
 */
type Props = Record<
  | 'backgroundImageUrl'
  | 'overallDiscountText'
  | 'categoryName'
  | 'ctaText'
  | 'disclaimerText'
  | `product${1 | 2 | 3}${'ImageUrl' | 'DiscountText'}`
  | 'borderColorHex',
  string
> & { onPress: () => void; aboveTheFold?: boolean; isMultiCard?: boolean };

/** All sizes are those of a banner this wide, and grow with it. */
const DESIGN_WIDTH = 359;
const DESIGN_HEIGHT = 141;

/** A deal that ends soon: what is reduced, and three of its products. */
export function DailyDealsBanner({ onPress, aboveTheFold, isMultiCard, ...deal }: Props) {
  const width = useCardWidth(isMultiCard);
  // At a width of 718, twice the design's, a size of 24 becomes 48. Sizes written without it would
  // stay put while the rest grows.
  const scaled = (size: number) => (size * width) / DESIGN_WIDTH;
  const height = scaled(DESIGN_HEIGHT);
  // Lines are a quarter higher than the font unless given: type(9.6) has a line height of 12
  // before scaling. The headline passes 20 for both to keep its lines tight.
  const type = (size: number, line = size * 1.25) => ({ fontSize: scaled(size), lineHeight: scaled(line) });

  // The label lies over the lower left of the picture, outside the layout, so it takes no room.
  // The lift raises it from the bottom edge, and the third product uses 6.
  const product = (source: string, discount: string, size: { width: number; height: number }, lift = 0) => (
    <View style={{ marginTop: scaled(3) }}>
      <CardPicture source={source} aboveTheFold={aboveTheFold} contentFit="contain" style={size} />
      {!!discount && (
        <View
          style={[
            styles.label,
            {
              left: scaled(7),
              bottom: scaled(lift),
              paddingHorizontal: scaled(5.13),
              paddingVertical: scaled(3.2),
            },
          ]}
        >
          <VorplaTextV2 fontWeight="bold" color="contrast" allowFontScaling={false} style={type(6.4)}>
            {i18n.t('DailyDealsBanner.off', { amount: i18n.formatPercent(discount) })}
          </VorplaTextV2>
        </View>
      )}
    </View>
  );
  // Two of these side by side are 139 wide, the same as the third product below, and with the left
  // column's 220 that fills the design's 359. At that width the picture is 70.5 - 3 = 67.5 high,
  // since the top margin of 3 counts towards the half.
  const upper = { width: scaled(69.5), height: height / 2 - scaled(3) };

  // The background picture fills the left column and not the whole banner, because an absolute
  // position refers to the parent view. It comes first so that the texts are painted over it.
  return (
    <Pressable
      testID="daily-deals"
      accessibilityRole="button"
      onPress={onPress}
      style={[
        styles.banner,
        { width, height, borderRadius: scaled(9.6), borderWidth: scaled(0.5) },
        { borderColor: hex(deal.borderColorHex, theme.colors.borderLight) },
      ]}
    >
      <View style={{ width: scaled(220), paddingLeft: scaled(24) }}>
        <CardPicture
          source={deal.backgroundImageUrl}
          aboveTheFold={aboveTheFold}
          style={StyleSheet.absoluteFill}
        />
        <VorplaTextV2
          fontWeight="medium"
          color="primary"
          allowFontScaling={false}
          style={[type(14.1), { marginTop: scaled(15) }]}
        >
          {i18n.t('DailyDealsBanner.limitedTimeDeals')}
        </VorplaTextV2>
        <VorplaTextV2
          fontWeight="bold"
          color="primary"
          allowFontScaling={false}
          style={[type(20, 20), { width: scaled(167), marginTop: scaled(4.9), letterSpacing: -scaled(1.2) }]}
        >
          {i18n.t('DailyDealsBanner.offer', {
            amount: i18n.formatPercent(deal.overallDiscountText),
            category: deal.categoryName,
          })}
        </VorplaTextV2>
        <CallToAction
          title={deal.ctaText}
          style={{ marginTop: scaled(9), height: scaled(27), paddingHorizontal: scaled(10.26) }}
          textStyle={type(9.6)}
        />
        <VorplaTextV2
          allowFontScaling={false}
          style={[styles.smallPrint, type(5.7), { marginTop: scaled(5.96) }]}
        >
          {deal.disclaimerText}
        </VorplaTextV2>
      </View>
      <View>
        <View style={styles.row}>
          {product(deal.product1ImageUrl, deal.product1DiscountText, upper)}
          {product(deal.product2ImageUrl, deal.product2DiscountText, upper)}
        </View>
        {product(
          deal.product3ImageUrl,
          deal.product3DiscountText,
          { width: scaled(139), height: height / 2 - scaled(8) },
          6,
        )}
      </View>
    </Pressable>
  );
}

/**
 * The banner cuts its content off at the rounded corners, whose radius is set inline because it
 * scales.
 */
const styles = StyleSheet.create({
  banner: { flexDirection: 'row', overflow: 'hidden', backgroundColor: theme.colors.backgroundSecondary },
  row: { flexDirection: 'row' },
  smallPrint: { maxWidth: '90%' },
  label: { position: 'absolute', borderRadius: 20, backgroundColor: theme.colors.primary },
});
