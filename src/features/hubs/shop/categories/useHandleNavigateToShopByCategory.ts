/*
 * Returns a handler that logs the press under the translated title of the categories and then
 * opens their page with the given brands as its params.
 */
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import type { PlanBrandFlags } from '@/features/stores/storeDirectory/model/types';

export function useHandleNavigateToShopByCategory(brands: PlanBrandFlags): () => void {
  const navigation = useNavigation();
  return () => {
    GAEventCatalog.StoreDirectory.ViewAllPressed(i18n.t('storeDirectory.shopByCategory'));
    navigation.navigate('ShopByCategory', brands);
  };
}
