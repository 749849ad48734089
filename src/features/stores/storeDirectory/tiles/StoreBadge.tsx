/*
 * Draws a store's tile in one of four forms, which StoreBadge picks by displayAs: a photo tile, a
 * banner row, a large card or a small card. The forms share one set of props, but each reads only
 * those it has a use for. In the first three, chips and the heart are siblings of the main
 * touchable and lie over it or beside it, so each takes its own presses. The small card is a
 * single touchable with neither.
 */
import { useNavigation } from '@react-navigation/native';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Image } from '@/platform/webImage';
import { useCashbackEnabled, useShowMultipleOffers } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { CashbackIcon } from '@/components/icons/CashbackIcon';
import { CHIP_TYPE } from '@/components/messages/chipTypes';
import { useFrameWidth } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { Store } from '../model/types';
import { StoreHeart } from './FavoriteToggleButton';
import { shownOffers } from '../model/storeHelpers';
import { CashbackChip, CashbackLine } from './CashbackChip';
import { CouponChipList } from './CouponChipList';
import { StoreLogo } from './StoreLogo';
import { TileChip } from './TileChip';
import { favoriteLocation } from './tileHelpers';
import { tileStyles } from './tileStyles';
import { usePictureTrace } from './usePictureTrace';

/**
 * The photo tile's default size; the style prop comes after it and can override either side.
 */
const PHOTO_TILE = { width: 164, height: 160 };
/**
 * The coupon row is placed at a fixed distance from the top of this height, so the two have to
 * change together.
 */
const BANNER_HEIGHT = 76;

export type StoreBadgeProps = {
  item: Store;
  /** Default "image". */
  displayAs?: keyof typeof forms;
  /**
   * The large card also passes it to the cashback sheet as its "shop now" action.
   */
  onPress?: () => void;
  /** Without it the photo tile shows no offer. */
  onActiveOfferPress?: (store: Store) => void;
  /** A coupon of the banner was pressed. */
  onOfferPress?: (isPrimaryPill: boolean) => void;
  /**
   * Not enough on its own: the store must be premium too.
   */
  isShowPremiumPill?: boolean;
  /** For analytics: where the tile is, its list's category code, and what was searched for. */
  pressedFrom?: string;
  category?: string;
  search?: string;
  storeType?: string;
  /** Of the tile's box: a grid gives its width here. */
  style?: StyleProp<ViewStyle>;
};

/**
 * The touchable props common to the photo, banner and small forms. The label is the store's name
 * alone, which takes the place of the texts inside for a screen reader; the small card therefore
 * clears it again.
 */
const areaOf = ({ item, onPress }: StoreBadgeProps) =>
  ({
    accessibilityRole: 'button',
    accessibilityLabel: item.name,
    accessibilityHint: `Selecting this will open ${item.name} in a browser`,
    testID: `badge-${item.merchant_uuid}`,
    activeOpacity: 0.8,
    onPress,
  }) as const;

/**
 * The picture fills what the bar with logo and name leaves of the height. The chips lie over it in
 * a box-none row, so presses between them still open the store.
 */
function PhotoTile(props: StoreBadgeProps) {
  const { item, isShowPremiumPill, onActiveOfferPress, style } = props;
  // The trace ends with the background photo here; the banner and the small card tie it to the
  // logo instead.
  const onLoadEnd = usePictureTrace('store_badge_image_loaded', item);
  return (
    <View style={[PHOTO_TILE, style]}>
      <TouchableOpacity {...areaOf(props)} style={[tileStyles.frame, styles.fill]}>
        <Image
          source={item.background_webp_url || item.background_url}
          accessibilityLabel=""
          onLoadEnd={onLoadEnd}
          style={[styles.fill, tileStyles.placeOfPicture]}
        />
        <View style={styles.bar}>
          <StoreLogo store={item} size={32} />
          <VorplaTextV2
            dynamicType="Footnote"
            fontWeight="bold"
            color="primary"
            numberOfLines={2}
            style={styles.fill}
          >
            {item.name}
          </VorplaTextV2>
        </View>
      </TouchableOpacity>
      <View pointerEvents="box-none" style={tileStyles.chips}>
        {isShowPremiumPill && item.is_premium && (
          <TileChip
            text={i18n.t('storeDirectory.PremiumBadge')}
            chipType={CHIP_TYPE.FILTER_LABEL_PREMIUM}
            fontWeight="bold"
          />
        )}
        {!!item.offer && onActiveOfferPress && (
          <TileChip
            text={item.offer}
            numberOfLines={2}
            chipType={CHIP_TYPE.FILTER_LABEL_SECONDARY_PURPLETEXT}
            onPress={() => onActiveOfferPress(item)}
          />
        )}
        {item.supported_in_store && (
          <TileChip text={i18n.t('storeDirectory.inStoreBadge')} chipType={CHIP_TYPE.FILTER_LABEL_PRIMARY} />
        )}
      </View>
      <StoreHeart store={item} location={favoriteLocation(props)} style={tileStyles.heart} />
    </View>
  );
}

/**
 * The coupons are laid over the touchable, not put inside it, so that a press on one doesn't also
 * count as a press on the store. The caller only learns whether it was the first coupon or the
 * count.
 */
function BannerRow(props: StoreBadgeProps) {
  const { item, onOfferPress, style } = props;
  const onLoadEnd = usePictureTrace('store_badge_image_loaded', item);
  // With the flag off the list is empty, so CouponChipList draws nothing and the name stays
  // centred.
  const coupons = useShowMultipleOffers() ? shownOffers(item) : [];
  return (
    <View style={[styles.row, { height: BANNER_HEIGHT }, style]}>
      <TouchableOpacity {...areaOf(props)} style={[styles.row, styles.bannerArea]}>
        <StoreLogo store={item} size={56} onLoadEnd={onLoadEnd} />
        <VorplaTextV2
          dynamicType="Callout"
          color="primary"
          numberOfLines={1}
          style={[styles.fill, coupons.length > 0 && styles.aboveCoupons]}
        >
          {item.name}
        </VorplaTextV2>
      </TouchableOpacity>
      <View pointerEvents="box-none" style={styles.coupons}>
        <CouponChipList
          coupons={coupons}
          onCouponPress={onOfferPress && ((_coupon, isPrimaryPill) => onOfferPress(isPrimaryPill))}
        />
      </View>
      <StoreHeart store={item} location={favoriteLocation(props)} />
    </View>
  );
}

/**
 * A press on the cashback chip opens a sheet about the rate, and the store is only opened from
 * there or by the card itself. The card has no label of its own, so its name text is what gets
 * read.
 */
function LargeCard(props: StoreBadgeProps) {
  const { item, onPress, style } = props;
  const navigation = useNavigation();
  // A missing program leaves the rate undefined, and CashbackChip then draws nothing.
  const cashback = useCashbackEnabled() ? item.cashback_program : null;
  const explainCashback = () =>
    navigation.navigate('StoreCashbackBottomSheet', {
      store: item,
      onShopNow: onPress,
    });
  return (
    <View style={[styles.largeCard, style]}>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.8}
        onPress={onPress}
        style={[tileStyles.frame, styles.card, styles.belowChips]}
      >
        <StoreLogo store={item} size={72} />
        <VorplaTextV2 dynamicType="Subhead" color="primary" numberOfLines={2} style={tileStyles.centred}>
          {item.name}
        </VorplaTextV2>
      </TouchableOpacity>
      <View pointerEvents="box-none" style={tileStyles.chips}>
        <CashbackChip
          cashback={cashback?.cashback_rate}
          isUpTo={cashback?.is_up_to}
          onCashbackPress={explainCashback}
        />
      </View>
      <StoreHeart store={item} location={favoriteLocation(props)} style={tileStyles.heart} />
    </View>
  );
}

function SmallCard(props: StoreBadgeProps) {
  const { item, style } = props;
  const onLoadEnd = usePictureTrace('store_badge_image_loaded', item);
  const cashback = useCashbackEnabled() ? item.cashback_program : null;
  // A third of the frame after 26 is taken off, less one more spacing step: a frame 386 wide gives
  // 120 before that step.
  const width = (useFrameWidth() - 26) / 3 - Spacing.EIGTH;
  return (
    <TouchableOpacity
      {...areaOf(props)}
      // Its texts name it: they also tell the rate.
      accessibilityLabel={undefined}
      style={[tileStyles.frame, styles.card, { width }, style]}
    >
      <View>
        <StoreLogo store={item} size={56} onLoadEnd={onLoadEnd} />
        <View style={styles.coin}>
          <CashbackIcon width={20} height={20} />
        </View>
      </View>
      <VorplaTextV2 dynamicType="Caption1" color="primary" numberOfLines={2} style={tileStyles.centred}>
        {item.name}
      </VorplaTextV2>
      {cashback && <CashbackLine cashback={cashback.cashback_rate} isUpTo={cashback.is_up_to} />}
    </TouchableOpacity>
  );
}

/**
 * The keys are also the values that displayAs allows, so a form added here can be asked for at
 * once. Each one has to accept StoreBadgeProps.
 */
const forms = { image: PhotoTile, banner: BannerRow, 'card-large': LargeCard, 'card-small': SmallCard };

/** A store's tile. What a press does is its list's to say. */
export function StoreBadge(props: StoreBadgeProps) {
  // The form is rendered as a component and not called as a function, so each keeps its own hooks,
  // and a change of displayAs mounts the new form afresh.
  const Form = forms[props.displayAs ?? 'image'];
  return <Form {...props} />;
}

/**
 * The coupon row's offsets follow from the banner's other parts. Its left of 68 is the logo's 56
 * plus the gap of 12, its right of 44 is the heart's width, and the name's bottom margin of 26
 * lifts it clear of the chips.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH,
    height: 52,
    paddingHorizontal: Spacing.EIGTH,
  },
  bannerArea: { flex: 1, alignSelf: 'stretch', gap: 12 },
  aboveCoupons: { marginBottom: 26 },
  coupons: { position: 'absolute', left: 68, right: 44, top: 39 },
  largeCard: { width: 196 },
  card: { alignItems: 'center', gap: Spacing.SIX, paddingVertical: 12, paddingHorizontal: Spacing.SIX },
  belowChips: { flexGrow: 1, paddingTop: 44 },
  coin: { position: 'absolute', top: -2, right: -4 },
});
