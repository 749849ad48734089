/*
 * Shows collections as a row of picture banners and logs each banner press to analytics. When
 * "view all" is enabled, the row gains a heading, and also a leading banner for all products if
 * the remote config names a picture for it. Heading and leading banner have separate callbacks. A
 * press calls the caller's handler first and is logged after.
 */
import { StyleSheet } from 'react-native';
import { Image } from '@/platform/webImage';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { theme } from '@/components/styles/theme';
import { selectAdminDashRemoteConfig } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { collectionName, CollectionTilesDesign } from '../model/productHelpers';
import type { ProductCollection } from '../model/productTypes';
import { CARD_HEIGHT_DEFAULT, CARD_WITH_DEFAULT } from './collectionConstants';
import {
  type CollectionCardProps,
  type CollectionListProps,
  CollectionRow,
  CollectionTile,
} from './CollectionRow';

/**
 * An empty picture url becomes undefined, which leaves the lilac background in the picture's
 * place.
 */
function Banner({ name, picture, onPress }: { name: string; picture?: string; onPress: () => void }) {
  return (
    <CollectionTile name={name} width={CARD_WITH_DEFAULT} onPress={onPress}>
      <Image source={picture || undefined} accessibilityLabel="" contentFit="cover" style={styles.picture} />
    </CollectionTile>
  );
}

/**
 * On its own this card only reports the press; the logging is added by the list below.
 */
export function ProductCollectionCardImage({
  productCollection,
  onProductCollectionPress,
}: CollectionCardProps) {
  return (
    <Banner
      name={collectionName(productCollection)}
      picture={productCollection.image_url}
      onPress={() => onProductCollectionPress(productCollection)}
    />
  );
}

type Props = CollectionListProps & {
  /** Adds the heading, and a first banner that leads to all products. */
  isViewAllEnabled?: boolean;
  /** The heading's link. */
  onViewAllButtonPressed?: () => void;
  /**
   * Only used for the analytics event, as is location.
   */
  currentPage?: string;
  location?: string;
};

export function HorizontalProductCollectionBannersList({
  onProductCollectionPress,
  onViewAllProductCollectionsPress,
  isViewAllEnabled,
  onViewAllButtonPressed,
  currentPage,
  location,
  ...row
}: Props) {
  // Trimmed so that a url of nothing but spaces counts as missing and adds no banner.
  const viewAllPicture = useAppSelector((state) =>
    selectAdminDashRemoteConfig(state).viewAllCollectionImageURL?.trim(),
  );
  // Null stands for the banner of all products: its event has a null id and no name. For a real
  // collection the slug is sent, not the name shown on the tile.
  const log = (collection: ProductCollection | null) =>
    GAEventCatalog.Products.Collection.SelectedProductCollectionPressed({
      currentPage,
      location,
      collectionId: collection?.id ?? null,
      collectionName: collection?.slug,
      collectionsTilesDesign: CollectionTilesDesign.BANNERS,
    });

  // The row draws its heading whenever it gets onViewAll, so undefined has to be passed when view
  // all is off. The wrapper lets the heading appear even if the caller gave no handler.
  return (
    <CollectionRow
      {...row}
      onViewAll={isViewAllEnabled ? () => onViewAllButtonPressed?.() : undefined}
      first={
        isViewAllEnabled && viewAllPicture ? (
          <Banner
            name={i18n.t('products.all')}
            picture={viewAllPicture}
            onPress={() => {
              onViewAllProductCollectionsPress?.();
              log(null);
            }}
          />
        ) : undefined
      }
      renderCard={(collection) => (
        <ProductCollectionCardImage
          productCollection={collection}
          onProductCollectionPress={() => {
            // The card passes its collection back, but the one from the closure is the same, so
            // the argument is ignored.
            onProductCollectionPress(collection);
            log(collection);
          }}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  picture: { height: CARD_HEIGHT_DEFAULT, borderRadius: 10, backgroundColor: theme.colors.lilacBackground },
});
