/*
 * Sets up the shared search bar for the shop, where a press leads to the list of all stores. It
 * chooses between the translated placeholder and remotely configured ones, and records the press.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { useAnimatedSearchBarPlaceholders } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Spacing } from '@/components/styles/spacing';
import { HeaderSearchBar } from '@/components/search/HeaderSearchBar';
import { selectAdminDashRemoteConfig } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { useAllStoresOnPress } from '@/features/stores/storeDirectory/model/storeListHooks';
import type { PlanBrandFlags } from '@/features/stores/storeDirectory/model/types';

/** Looks like a field, and opens the search of all stores. */
export function ShopSearchBar({
  brands,
  ...props
}: ComponentProps<typeof HeaderSearchBar> & { brands: PlanBrandFlags }) {
  // brands is taken out of the props for this hook, and so isn't passed on to HeaderSearchBar.
  const openAllStores = useAllStoresOnPress({ ...brands, isViewAll: false });
  const hasRemoteHints = useAppSelector(
    (state) => !!selectAdminDashRemoteConfig(state)?.searchBoxPlaceholders,
  );
  // The hook stands first, so that it runs whatever hasRemoteHints is. Both must hold: with the
  // flag on but no remote texts, the translated placeholder stays.
  const takesRemoteHints = useAnimatedSearchBarPlaceholders() && hasRemoteHints;
  // The caller's props are spread last, so they win over the ones set here.
  return (
    <HeaderSearchBar
      placeholder={takesRemoteHints ? undefined : i18n.t('searchVorpla')}
      onSearchBarPress={() => {
        GAEventCatalog.StoreDirectory.SearchStoreSelected();
        openAllStores(true);
      }}
      containerStyle={styles.bar}
      {...props}
    />
  );
}

const styles = StyleSheet.create({ bar: { paddingBottom: Spacing.EIGTH } });
