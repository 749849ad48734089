/*
 * Draws one store's row in the price comparison: logo, name, marks for a dropped or lowest price,
 * and the price itself, with cashback and coupon chips beneath. The row only reports presses, and
 * what they lead to is up to the list. Feature flags decide whether cashback and coupons appear,
 * and the helpers for prices decide what is marked and whether the row can be pressed.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import {
  useCashbackEnabled,
  useShowMultipleOffers,
  useStandardizedCircularLogo,
} from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { GUTTER } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { getMpProductStoreLogo, shownPriceOf } from '@/features/stores/products/model/productHelpers';
import type { ProductStore } from '@/features/stores/products/model/productTypes';
import { CashbackChip } from '@/features/stores/storeDirectory/tiles/CashbackChip';
import { CouponChipList } from '@/features/stores/storeDirectory/tiles/CouponChipList';
import { StoreLogo } from '@/features/stores/storeDirectory/tiles/StoreLogo';
import { canBeOpened, hasPriceDropped } from './priceHelpers';

/**
 * Logo and gap together, 60, are also the left margin of the chips, which lines them up with the
 * store's name. Both uses have to change together.
 */
const LOGO = 48;
const GAP = 12;

type Props = {
  item: ProductStore;
  /** No store asks less, and some ask more. */
  isCheapest: boolean;
  onPress: () => void;
  /**
   * Tells whether the first coupon chip was pressed, not which coupon it was.
   */
  onOfferPress: (isFirstChip: boolean) => void;
  /**
   * May be missing, while the cashback chip is still drawn.
   */
  onCashbackPress?: () => void;
};

/**
 * Has three outcomes: a label in place of a hidden price, nothing for an unknown one, or the
 * amount with the former price below it if it has dropped.
 */
function Price({ item }: Pick<Props, 'item'>) {
  const cents = shownPriceOf(item);
  // Checked before the amount, so a hidden price gets its label even if the amount is known.
  if (item.hide_price) {
    return (
      <VorplaTextV2 dynamicType="Footnote" fontWeight="bold" color="primary">
        {i18n.t('seePrice')}
      </VorplaTextV2>
    );
  }
  // Compares with undefined instead of testing for a falsy value, so that an amount of 0 cents is
  // still shown.
  if (cents === undefined) return null;
  // False unless the price has dropped. Going from 1500 to 1200 cents shows 1200 in the error
  // color over a struck-out 1500. The line through the text is only visual, so the accessibility
  // label says that it is the earlier price.
  const before = hasPriceDropped(item) && i18n.formatCents(item.original_price_in_cents);
  return (
    <View style={styles.price}>
      <VorplaTextV2 dynamicType="Callout" fontWeight="bold" color={before ? 'error' : 'primary'}>
        {i18n.formatCents(cents)}
      </VorplaTextV2>
      {before ? (
        <VorplaTextV2
          dynamicType="Caption1"
          color="info"
          accessibilityLabel={i18n.t('products.priceBefore', { price: before })}
          style={styles.struck}
        >
          {before}
        </VorplaTextV2>
      ) : null}
    </View>
  );
}

/** What one store asks. Its chips stand below the row, as they take presses of their own. */
export function ProductMultiStoresListItem({
  item,
  isCheapest,
  onPress,
  onOfferPress,
  onCashbackPress,
}: Props) {
  const showStandardizedCircularLogo = useStandardizedCircularLogo();
  // The flag's hook is called before the item is looked at, so it runs on each render. With the
  // flag off the program counts as absent, as do the coupons below.
  const cashback = useCashbackEnabled() ? item.cashback_program : null;
  const coupons = useShowMultipleOffers() ? item.coupons : null;
  // A row that cannot be opened is disabled by itself, and its chips still take presses. Their
  // container is drawn only if there is cashback or at least one coupon, so its padding does not
  // stretch a row without chips.
  return (
    <View style={styles.entry}>
      <TouchableOpacity
        testID="store-price"
        accessibilityRole="button"
        activeOpacity={0.6}
        disabled={!canBeOpened(item)}
        onPress={onPress}
        style={styles.row}
      >
        <StoreLogo
          uri={getMpProductStoreLogo({ store: item, showStandardizedCircularLogo })}
          name={item.doing_business_as}
          size={LOGO}
        />
        <View style={styles.texts}>
          <View style={styles.name}>
            <VorplaTextV2 dynamicType="Subhead" fontWeight="medium" numberOfLines={2} style={styles.shrinks}>
              {item.doing_business_as}
            </VorplaTextV2>
            {hasPriceDropped(item) && (
              <MaterialIcon name="trending-down" size={16} color={theme.colors.errorAction} />
            )}
          </View>
          {isCheapest && (
            <VorplaTextV2 dynamicType="Caption1" fontWeight="bold" style={styles.cheapest}>
              {i18n.t('productMultiStores.cheapest')}
            </VorplaTextV2>
          )}
        </View>
        <Price item={item} />
        <MaterialIcon name="chevron-right" size={24} color={theme.colors.action} style={styles.arrow} />
      </TouchableOpacity>
      {cashback || coupons?.length ? (
        <View style={styles.chips}>
          <CashbackChip
            cashback={cashback?.cashback_rate}
            isUpTo={cashback?.is_up_to}
            onCashbackPress={onCashbackPress}
          />
          <CouponChipList coupons={coupons} onCouponPress={(_, isFirstChip) => onOfferPress(isFirstChip)} />
        </View>
      ) : null}
    </View>
  );
}

/**
 * The chips' negative top margin pulls them up into the row's bottom padding, closer to the store
 * that they belong to. The margin on the entry keeps the divider within the gutters, and shrinks
 * lets a long name wrap without pushing out the icon next to it.
 */
const styles = StyleSheet.create({
  entry: {
    marginHorizontal: GUTTER,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: theme.colors.divider,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: GAP, paddingVertical: GAP },
  texts: { flex: 1, gap: Spacing.TWO },
  name: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SIX },
  shrinks: { flexShrink: 1 },
  cheapest: { color: theme.colors.alerts.success.copy },
  price: { alignItems: 'flex-end' },
  struck: { textDecorationLine: 'line-through' },
  arrow: { marginHorizontal: -Spacing.SIX },
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: Spacing.SIX,
    marginLeft: LOGO + GAP,
    marginTop: -Spacing.EIGTH,
    paddingBottom: GAP,
  },
});
