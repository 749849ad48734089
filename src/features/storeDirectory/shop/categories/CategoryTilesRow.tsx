/*
 * Draws the categories as a horizontal row and opens `ShopByCategory` with the same plan brands
 * that the row was given.
 */
import { useNavigation } from '@react-navigation/native';
import { useHasRoute } from '@/navigation/routes/useHasRoute';
import { sectionStyles } from '../sections/sectionStyles';
import { usePlanBrands } from '../usePlanBrands';
import { StoresMultiCategoriesList } from './StoresMultiCategoriesList';

/** The shop's way into the categories. */
export function CategoryTilesRow() {
  const navigation = useNavigation();
  const { brands } = usePlanBrands();
  // Comes after the other hooks, so each drawing calls them all, even where the route is missing.
  if (!useHasRoute('StoresSearch')) return null;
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
