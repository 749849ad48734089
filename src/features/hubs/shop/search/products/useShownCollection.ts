import { useAppSelector } from '@/core/store/hooks';
import {
  useGetMarketPlaceProductCollectionById,
  useGetMarketPlaceProductCollectionBySlug,
} from '@/features/stores/products/model/productHooks';
import { selectProductCollections } from '@/features/stores/storeDirectory/model/state/productsSelectors';

/** The collection that the route names. A link knows it by its slug; one that has ended leaves all products. */
export function useShownCollection(givenId: number | string | undefined, slug: string | undefined) {
  const bySlug = useGetMarketPlaceProductCollectionBySlug(slug, !givenId);
  // An address has its id as text.
  const id = Number(givenId) || (slug ? bySlug.data?.id : undefined);
  const byId = useGetMarketPlaceProductCollectionById(id);
  const listed = useAppSelector((state) => selectProductCollections(state).find((one) => one.id === id));
  return { id, record: byId.data?.[0] ?? listed, isAwaited: bySlug.isLoading };
}
