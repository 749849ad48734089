/*
 * Shows a titled, sideways scrolling row of cashback cards. A card reports a press with its store
 * alone, and the row adds the store's index before it calls the handler. The value of pressedFrom
 * is both the row's test ID and the place that the cards report.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { GUTTER } from '@/components/page/frame';
import { TileRow } from '@/components/tiles/TileRow';
import { HorizontalStoresListHeader } from '../lists/HorizontalStoresListHeader';
import type { Store } from '../model/types';
import { CashbackCard } from './CashbackCard';

type Props = {
  /**
   * The ids serve as keys, so they must be unique. An empty list still leaves the header on
   * screen.
   */
  stores: Store[];
  pressedFrom?: string;
  onPress?: (store: Store, index: number) => void;
  /**
   * Without it the header draws no button, although shouldShowViewAll is set, since the header
   * asks for both.
   */
  onViewAllStoresCashbackPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

export function StoresCashbackList({
  stores,
  pressedFrom,
  onPress,
  onViewAllStoresCashbackPress,
  containerStyle,
}: Props) {
  return (
    <View style={containerStyle}>
      <HorizontalStoresListHeader
        title={i18n.t('cashback.cashbackOffers')}
        shouldShowViewAll
        viewAllPressed={onViewAllStoresCashbackPress}
      />
      <TileRow
        testID={pressedFrom}
        data={stores}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) => (
          <CashbackCard
            store={item}
            pressedFrom={pressedFrom}
            onStorePress={(store) => onPress?.(store, index)}
          />
        )}
        initialNumToRender={3}
        windowSize={2}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: GUTTER, gap: 12 } });
