/*
 * Draws one store as a row with its logo, name and badges, and under it a line of coupons when
 * there are some. The row and the coupons have separate handlers, and both are given the whole
 * store.
 */
import { StyleSheet, View } from 'react-native';
import { GUTTER } from '@/components/page/frame';
import { Row } from '@/components/page/Row';
import { Spacing } from '@/components/styles/spacing';
import { shownOffers } from '@/features/stores/storeDirectory/model/storeHelpers';
import { CouponChipList } from '@/features/stores/storeDirectory/tiles/CouponChipList';
import { StoreLogo } from '@/features/stores/storeDirectory/tiles/StoreLogo';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import { PillIcon } from './HorizontalVCStoreCategoryPillList';

type Props = { item: Store; onPress: (store: Store) => void; onActiveOfferPress: (store: Store) => void };

const LOGO = 48;

export function SingleUseStoresListItem({ item, onPress, onActiveOfferPress }: Props) {
  // The partner badge is for online stores that have neither of the other two. A Lumivo store that
  // sells online gets just the Lumivo badge, one that is both Lumivo and premium gets two, and a
  // plain store of another type gets none.
  const isPartner = !item.is_lumivo && !item.is_premium && item.store_type === 'online';
  // An empty list leaves out the whole coupon line, so its margins take no room.
  const coupons = item.offer ? shownOffers(item) : [];
  return (
    <View style={styles.item}>
      <Row
        left={<StoreLogo store={item} size={LOGO} />}
        title={item.name}
        right={
          <View style={styles.badges} aria-hidden>
            {item.is_lumivo && <PillIcon pill="lumivo" />}
            {item.is_premium && <PillIcon pill="premium" />}
            {isPartner && <PillIcon pill="vorpla-partner" />}
          </View>
        }
        onPress={() => onPress(item)}
      />
      {coupons.length > 0 && (
        <View style={styles.coupons}>
          <CouponChipList coupons={coupons} onCouponPress={() => onActiveOfferPress(item)} />
        </View>
      )}
    </View>
  );
}

/**
 * The coupons start 48 + 12 = 60 from the row's left edge, past the logo, and the negative top
 * margin draws them up towards the row.
 */
const styles = StyleSheet.create({
  item: { paddingHorizontal: GUTTER },
  badges: { flexDirection: 'row', alignItems: 'center', gap: Spacing.FOUR },
  coupons: {
    flexDirection: 'row',
    marginLeft: LOGO + 12,
    marginTop: -Spacing.EIGTH,
    marginBottom: Spacing.EIGTH,
  },
});
