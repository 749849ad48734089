/*
 * Draws an ad from the feed as a product tile with its picture, prices and label and, if asked,
 * the stores of the matching product. The caller decides when the tile has been seen and says so
 * with `triggerImpression`. That mounts the impression pixel and, if a location is given, logs one
 * analytics event; the tile itself remembers only that it has logged.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Image } from '@/platform/webImage';
import { useAMPSearchAdsFeature, useAppVersionTrackingAMPUrl } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { useFrameWidth } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { selectAppVersion } from '@/features/shopper/splash/model/splashSelectors';
import { addAmpIndexToUrl } from '@/features/stores/storeDirectory/model/adClickHelpers';
import { selectProductAdStores } from '@/features/stores/storeDirectory/model/state/adsSelectors';
import { ImpressionPixel } from '@/features/stores/storeDirectory/tiles/ImpressionPixel';
import type { AdMarketplaceAd } from '@/features/stores/storeDirectory/model/types';
import { useLoadTiming } from '../cards/ProductMedia';
import { ProductStoresList } from '../cards/ProductStoresList';
import { ProductTile } from '../cards/ProductTile';
import type { MarketPlaceProduct } from '../model/productTypes';

/** Two prices of four digits don't fit side by side. */
const LONG_PRICE = 1000;
/**
 * Kept free below the picture, which otherwise takes 70% of the height. The limit matters under a
 * height of 240: at 230 the picture gets 158 and not 161.
 */
const DETAILS_HEIGHT = 72;

type Props = {
  item: AdMarketplaceAd;
  onPress?: (ad: AdMarketplaceAd) => void;
  /** The tile has been seen. */
  triggerImpression?: boolean;
  /**
   * Needed for the position in the pixel's address; without it the feed's `impression_url` is used
   * as it is.
   */
  index?: number;
  /** Without it no event is logged. */
  ampProductImpressionLocation?: string;
  showProductStores?: boolean;
  marketPlaceProduct?: MarketPlaceProduct;
  width?: number;
  heightOverride?: number;
  style?: StyleProp<ViewStyle>;
};

/** A sponsored product. The feed's prices are dollars, not cents. */
export function AMPProductBadge({
  item,
  onPress,
  triggerImpression,
  index,
  ampProductImpressionLocation: location,
  showProductStores,
  marketPlaceProduct,
  width,
  heightOverride,
  style,
}: Props) {
  // Ids are compared as text, so a number matches the same digits in a string. If no known store
  // carries the ad's id, the event is logged with -1.
  const storeId = useAppSelector(
    (state) =>
      selectProductAdStores(state).find((store) =>
        store.ad_marketplace_ids?.some((id) => String(id) === String(item.adv_id)),
      )?.id ?? -1,
  );
  const appVersion = useAppSelector(selectAppVersion);
  const tellsPosition = useAMPSearchAdsFeature();
  const tellsVersion = useAppVersionTrackingAMPUrl();
  const timing = useLoadTiming('product_badge_image_loaded', { product_title: item.term });
  const frameWidth = useFrameWidth();
  // `heightOverride` wins. Without a width the tile counts as half of the frame less 40: a frame
  // of 320 gives 140, and 140 / 0.7 * 1.15 is a height of 230.
  const height = heightOverride ?? Math.round(((width ?? (frameWidth - 40) / 2) / 0.7) * 1.15);

  // Lasts as long as the tile is mounted, so the event isn't logged again when the effect runs
  // anew for a changed location or trigger.
  const isLogged = useRef(false);
  // As an effect event it reads the current ad and store id, without a change of either running
  // the effect again.
  const logImpression = useEffectEvent(() => {
    if (isLogged.current) return;
    isLogged.current = true;
    GAEventCatalog.ShopSearch.AMPProductImpression(Number(item.adv_id), storeId, location);
  });
  // Waits for both values: if the location comes after the tile was seen, the event is logged
  // then.
  useEffect(() => {
    if (triggerImpression && location) logImpression();
  }, [triggerImpression, location]);

  const { price = 0, sale_price: salePrice } = item;
  // The old price is shown only beside a real reduction that fits. A price of 50 with a sale price
  // of 40 shows both; 1200 with 900 shows only 900. A sale price of 0 falls back to `price`, and
  // if both are 0 a text takes the place of the amount.
  const isLowered = !!salePrice && salePrice < price && price < LONG_PRICE;
  return (
    <ProductTile
      title={item.term}
      price={
        salePrice || price ? i18n.toCurrency(salePrice || price) : i18n.t('storeProductBadge.hidePriceText')
      }
      priceBefore={isLowered ? i18n.toCurrency(price) : undefined}
      opens={item.adv_name}
      onPress={() => onPress?.(item)}
      style={[{ width, height }, style]}
    >
      <Image
        source={item.image_url || undefined}
        accessibilityLabel=""
        contentFit="cover"
        onLoadStart={timing.start}
        onLoadEnd={timing.stop}
        style={[styles.picture, { height: Math.min(height * 0.7, height - DETAILS_HEIGHT) }]}
      />
      <VorplaTextV2 dynamicType="Caption2" fontWeight="bold" color="contrast" style={styles.label}>
        {i18n.t('sponsored')}
      </VorplaTextV2>
      {showProductStores && marketPlaceProduct && (
        <ProductStoresList productStores={marketPlaceProduct.product_stores} style={styles.stores} />
      )}
      {triggerImpression && (
        <ImpressionPixel
          uri={
            tellsPosition && index !== undefined
              ? addAmpIndexToUrl(item.impression_url, index, appVersion, tellsVersion)
              : item.impression_url
          }
        />
      )}
    </ProductTile>
  );
}

const styles = StyleSheet.create({
  picture: { backgroundColor: theme.colors.actionLightBackground },
  stores: { right: 12, bottom: Spacing.EIGTH, transform: [{ scale: 1.2 }], transformOrigin: 'bottom right' },
  label: {
    position: 'absolute',
    top: Spacing.EIGTH,
    right: Spacing.EIGTH,
    overflow: 'hidden',
    paddingHorizontal: Spacing.FOUR,
    borderRadius: 4,
    backgroundColor: theme.colors.backgrounds.darkGray,
  },
});
