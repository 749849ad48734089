/*
 * Sums up a list of coupons in one row of at most two chips: the first coupon's text, and a count
 * of the rest. Both chips report to the same callback, which can tell them apart by its second
 * argument.
 */
import { StyleSheet, View } from 'react-native';
import { CHIP_TYPE } from '@/components/messages/chipTypes';
import { Spacing } from '@/components/styles/spacing';
import { TileChip } from './TileChip';

type Props<Coupon> = {
  coupons?: Coupon[] | null;
  /**
   * isPrimaryPill is true for the first coupon's chip and false for the count, which passes the
   * second coupon. Both hand over the full list.
   */
  onCouponPress?: (coupon: Coupon, isPrimaryPill: boolean, coupons: Coupon[]) => void;
};

/** The first coupon, and how many more there are. */
export function CouponChipList<Coupon extends { title: string; pill_preview?: string }>({
  coupons,
  onCouponPress,
}: Props<Coupon>) {
  if (!coupons?.length) return null;
  // With a single coupon, second is undefined and the count is left out; four coupons give "+3
  // promos".
  const [first, second] = coupons;
  return (
    <View pointerEvents="box-none" style={styles.row}>
      <TileChip
        text={first.pill_preview || first.title}
        chipType={CHIP_TYPE.CHIP_LABEL_GREEN}
        onPress={onCouponPress && (() => onCouponPress(first, true, coupons))}
      />
      {second && (
        <TileChip
          isRigid
          text={`+${coupons.length - 1} promos`}
          chipType={CHIP_TYPE.CHIP_LABEL_GREEN}
          onPress={onCouponPress && (() => onCouponPress(second, false, coupons))}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: Spacing.FOUR, maxWidth: '100%' } });
