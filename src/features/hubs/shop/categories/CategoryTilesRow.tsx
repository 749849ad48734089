/*
 * Feeds the plan's brands to the sideways list of category tiles and sends the same brands along
 * as route params, so the tiles and the category page start from the same flags.
 */
import { useNavigation } from '@react-navigation/native';
import { sectionStyles } from '../sections/sectionStyles';
import { usePlanBrands } from '../model/usePlanBrands';
import { StoresMultiCategoriesList } from './StoresMultiCategoriesList';

/** The shop's way into the categories. */
export function CategoryTilesRow() {
  const navigation = useNavigation();
  const { brands } = usePlanBrands();
  return (
    <StoresMultiCategoriesList
      orientation="horizontal"
      brands={brands}
      // The row's header logs the press.
      onNavigateToShopByCategory={() => navigation.navigate('ShopByCategory', brands)}
      containerStyle={sectionStyles.row}
    />
  );
}
