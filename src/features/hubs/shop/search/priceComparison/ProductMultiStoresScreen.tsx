/*
 * Shows one product's price comparison, from the record handed over by the route when its id
 * matches, or else from a fetch by id. Until a product is there, a page stands in for loading,
 * failure or a product that no longer exists.
 */
import { useNavigation } from '@react-navigation/native';
import { isAxiosError } from 'axios';
import { http } from '@/core/http/status';
import { i18n } from '@/core/i18n/i18n';
import { Page } from '@/components/page/Page';
import { useRouteParams } from '@/navigation/routes/hooks';
import { NothingFound } from '../SearchNotes';
import { PriceComparison } from './PriceComparison';
import { useProduct } from '../../model/priceQueries';

/** One product with every store that sells it. */
export function ProductMultiStoresScreen() {
  const navigation = useNavigation();
  const { product: given, productId, wishlist } = useRouteParams<'ProductMultiStores'>();
  // A link to another product leaves the record of the one before among the parameters.
  const known = String(given?.id) === productId ? given : undefined;
  const { data, error, isFetching, refetch } = useProduct(productId, !known);
  const product = known ?? data;
  // The key makes React mount a new comparison when the id changes, so no state of the product
  // before is carried over.
  if (product) return <PriceComparison key={product.id} product={product} wishlist={wishlist} />;

  // Only a 404 counts as gone; a lost connection or a 500 stays a failure that can be retried.
  const isGone = isAxiosError(error) && error.response?.status === http.StatusNotFound;
  return (
    <Page
      isLoading={isFetching || !error}
      hasFailed={!isGone}
      failedText={i18n.t('productMultiStores.failed')}
      onRetry={refetch}
    >
      <NothingFound
        title={i18n.t('productMultiStores.gone')}
        action={{
          title: i18n.t('productMultiStores.browse'),
          onPress: () => navigation.navigate('ProductsSearch'),
        }}
      />
    </Page>
  );
}
