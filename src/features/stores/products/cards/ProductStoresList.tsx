/*
 * Draws a row of round store logos over a product's picture, with a "+n" circle at the end when
 * there are more stores than the limit. Stores without a logo are dropped before the limit is
 * applied, so they don't use up a place. The row is hidden from screen readers.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useStandardizedCircularLogo } from '@/core/flags/featureFlags';
import { chipShadow } from '@/components/messages/chipTypes';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { SHOWN_PRODUCT_STORES_LIMIT } from '@/features/stores/storeDirectory/model/storeDirectoryConstants';
import { StoreLogo } from '@/features/stores/storeDirectory/tiles/StoreLogo';
import { getMpProductStoreLogo } from '../model/productHelpers';
import type { ProductStore } from '../model/productTypes';

/**
 * Only empty strings count as missing here. A store with an undefined url passes, and the
 * component falls back to an empty uri if no logo is found for it.
 */
const hasNoLogo = (store: ProductStore) =>
  [store.circular_logo_webp_url, store.circular_logo_url, store.logo_url].every((url) => url === '');

type Props = { productStores: ProductStore[]; style?: StyleProp<ViewStyle> };

/** Who sells it: overlapping logos in the picture's lower right, the first store rightmost. */
export function ProductStoresList({ productStores, style }: Props) {
  const showStandardizedCircularLogo = useStandardizedCircularLogo();
  // Filter and slice make a new array, which is why the reverse below leaves the caller's
  // productStores in its order. With a limit of 3, five stores that all have logos give three
  // circles and "+2".
  const shown = productStores.filter((store) => !hasNoLogo(store)).slice(0, SHOWN_PRODUCT_STORES_LIMIT);
  const more = productStores.length - SHOWN_PRODUCT_STORES_LIMIT;
  return (
    <View aria-hidden style={[styles.row, style]}>
      {shown.reverse().map((store, i) => (
        <View
          key={`${store.id ?? store.doing_business_as}-${i}`}
          testID="product-store-logo"
          style={styles.circle}
        >
          <StoreLogo
            uri={getMpProductStoreLogo({ store, showStandardizedCircularLogo }) ?? ''}
            name={store.doing_business_as}
            size={26}
          />
        </View>
      ))}
      {more > 0 && (
        <View style={styles.circle}>
          <VorplaTextV2 dynamicType="Footnote" fontWeight="bold" color="secondary">
            +{more}
          </VorplaTextV2>
        </View>
      )}
    </View>
  );
}

/**
 * Each 32 wide circle is pulled 8 to the left, so neighbours start 24 apart. Later siblings are
 * painted over earlier ones, so the first store, drawn last of the logos, lies on top of the next.
 */
const styles = StyleSheet.create({
  row: { position: 'absolute', right: 6, bottom: 6, flexDirection: 'row' },
  circle: {
    width: 32,
    height: 32,
    marginLeft: -8,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.background,
    ...chipShadow,
  },
});
