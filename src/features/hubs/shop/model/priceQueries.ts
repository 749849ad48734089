/*
 * Query hooks for a product and for what is shown around it. The two hooks for rows of products
 * wait for their feature flag, cut the answer to ROW_LENGTH and return plain arrays, while the
 * other two hand back the whole query for the caller to read.
 */
import { useQuery } from '@tanstack/react-query';
import { selectShowsProductsOfBrand, selectShowsSimilarProducts } from '@/core/flags/questions';
import { useAppSelector } from '@/core/store/hooks';
import { useGetPaginatedMarketPlaceProducts } from '@/features/stores/products/model/productHooks';
import { getMarketPlaceSimilarProducts, getProduct } from '@/features/stores/products/model/productsApi';
import type { MarketPlaceProduct } from '@/features/stores/products/model/productTypes';
import { getIsUserRequireOrbix } from '@/features/stores/storeDirectory/model/storeDirectoryApi';

const ROW_LENGTH = 10;

export const useProduct = (id: string, enabled: boolean) =>
  useQuery({ queryKey: ['mpProduct', id], queryFn: () => getProduct(id), enabled });

/** By product: one comparison may lie on another. None while they load or have failed. */
export function useSimilarProducts({ id }: MarketPlaceProduct): MarketPlaceProduct[] {
  const enabled = useAppSelector(selectShowsSimilarProducts);
  const { data } = useQuery({
    queryKey: ['mpSimilarProducts', id],
    queryFn: () => getMarketPlaceSimilarProducts({ productId: id }),
    enabled,
  });
  // The array is a new one on each render, so it shouldn't serve as an effect's dependency.
  return data?.rows.slice(0, ROW_LENGTH) ?? [];
}

export function useBrandProducts({ id, brand }: MarketPlaceProduct): MarketPlaceProduct[] {
  const isOn = useAppSelector(selectShowsProductsOfBrand);
  // One more than the row holds is asked for, as the product itself may be among them: 11 rows
  // less itself leave 10, and if it isn't there the slice drops the last. A product without a
  // brand sends no request.
  const { data } = useGetPaginatedMarketPlaceProducts(
    { page: 1, limit: ROW_LENGTH + 1, brands: [brand] },
    isOn && !!brand,
  );
  return data?.rows.filter((one) => one.id !== id).slice(0, ROW_LENGTH) ?? [];
}

/** Whether the shopper needs the store pass for it. */
export const useGetIsOrbixRequired = (id?: string, enabled = false) =>
  useQuery({
    queryKey: ['is-orbix-required', id],
    // Nothing is asked until the caller passes enabled. After that, 'always' repeats the question
    // on each return of focus, even while the cached answer still counts as fresh.
    queryFn: () => getIsUserRequireOrbix(id),
    enabled,
    refetchOnWindowFocus: 'always',
  });
