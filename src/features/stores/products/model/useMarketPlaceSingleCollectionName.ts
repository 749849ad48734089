/*
 * Picks a title by order of preference: the configured one in the current language, then the name
 * of the configured collection, then a translated default.
 */
import { currentLocale, i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { selectCollectionProducts } from '@/features/stores/storeDirectory/model/state/productsSelectors';
import { selectAdminDashRemoteConfig } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { collectionName, getProductCollectionNameByCollectionID } from './productHelpers';

/** The title of the shop's first row of products. A configured title that isn't by language isn't shown. */
export function useMarketPlaceSingleCollectionName(): string {
  const row = useAppSelector((state) => selectAdminDashRemoteConfig(state).singleProductCollectionRowOneInfo);
  const first = useAppSelector((state) => selectCollectionProducts(state)?.[0]);
  const configured = typeof row?.title === 'object' ? row.title?.[currentLocale()] : undefined;
  const collection = getProductCollectionNameByCollectionID(first, row?.collectionId);
  // In Spanish only `name_es` counts; without it the default is shown and not the other name.
  const name = currentLocale() === 'es-US' ? collection?.name_es : collection && collectionName(collection);
  // With `||` an empty title also gives way to the next choice.
  return configured || name || i18n.t('storeDirectory.trendingDeals');
}
