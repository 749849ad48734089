import { StyleSheet } from 'react-native';
import { GUTTER } from '@/components/page/frame';
import { PlacementCards } from '@/features/shopper/contentCards/PlacementCards';

/** The marketing cards of a member's page. Carousels reach from edge to edge. */
export function ResourceCards({ page }: { page: 'account' | 'membership' }) {
  return (['medium', 'small'] as const).map((size) => (
    <PlacementCards
      key={size}
      placement={`vorpla_up_${page}_${size}`}
      pressedFrom={`vorpla-up-${page}-${size}`}
      containerStyle={styles.flush}
    />
  ));
}

const styles = StyleSheet.create({ flush: { marginHorizontal: -GUTTER } });
