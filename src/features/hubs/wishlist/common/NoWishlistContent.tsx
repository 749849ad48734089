/*
 * Fills an empty place with a picture, the caller's two texts and a button that leads to the
 * product search. The list, if there is one, travels along as a parameter of that screen, and the
 * press is reported to analytics.
 */
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { SavedThings } from '@/components/illustrations/SavedThings';
import { EmptyState } from '@/components/page/EmptyState';
import { GUTTER } from '@/components/page/frame';
import type { WishlistGroup } from '@/features/stores/products/model/productTypes';
import { useGetPlace } from '../model/savedItems';
import { cardStyles } from './WishlistCard';

type Props = {
  title: string;
  subtitle: string;
  /** The hearts of what is discovered save into this list. */
  wishlist?: WishlistGroup;
};

export function NoWishlistContent({ title, subtitle, wishlist }: Props) {
  const navigation = useNavigation();
  const getPlace = useGetPlace();
  const discover = () => {
    // Read before navigating, so that the event gets the place as it was when the button was
    // pressed. Read afterwards, it could already be affected by the change of screen.
    const place = getPlace();
    // Without a list the parameter is undefined, and the search opens all the same.
    navigation.navigate('WishlistStack', { screen: 'ProductsSearch', params: { wishlist } });
    GAEventCatalog.Wishlist.WishlistDiscoverProductsClicked(place);
  };
  return (
    <View style={[cardStyles.outline, styles.card]}>
      <EmptyState
        picture={<SavedThings width={150} />}
        title={title}
        text={subtitle}
        action={{ title: i18n.t('wishlistOverview.discoverProducts'), onPress: discover }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ card: { margin: GUTTER } });
