/*
 * Draws grey placeholders while the shop has no stores to show, sized from the frame's width so
 * that they fill it between the gutters.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { GUTTER, useFrameWidth } from '@/components/page/frame';
import { Bone, Skeleton } from '@/components/page/Skeleton';
import { Spacing } from '@/components/styles/spacing';

/** The shape of the shop's top: a banner, a row of logos, a row of pictures. */
export function ShopLoading() {
  const width = useFrameWidth() - 2 * GUTTER;
  const row = (count: number, ratio: number, radius: number) => {
    // The gaps are taken off before dividing. Were the width 328 and GUTTER 16, four logos would
    // be (328 - 48) / 4 = 70 wide, and two pictures 156 wide and about 111 high.
    const each = (width - (count - 1) * GUTTER) / count;
    return (
      <>
        <Bone width={120} height={18} />
        <View style={styles.row}>
          {Array.from({ length: count }, (_, place) => (
            <Bone key={place} width={each} height={each / ratio} radius={radius} />
          ))}
        </View>
      </>
    );
  };
  // The empty views are children of Skeleton too, standing between the groups.
  return (
    <View style={styles.page}>
      <Skeleton label={i18n.t('storeDirectory.loading')}>
        <Bone height={width / 2.5} />
        <View />
        {row(4, 1, 60)}
        <View />
        {row(2, 1.4, 12)}
      </Skeleton>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: GUTTER, paddingTop: Spacing.EIGTH },
  row: { flexDirection: 'row', gap: GUTTER },
});
