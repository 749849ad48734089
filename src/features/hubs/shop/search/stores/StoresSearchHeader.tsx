/*
 * Picks one of four headers for a store list from the route's parameters and an optional fixed
 * term. The cases are tested in order and the first match wins: a fixed term, the long-term
 * lending list, a hidden search field, then the plain search bar. All four offer a way back, and
 * the two with a field share the same field settings. Typed text leaves through `onChangeText`;
 * nothing is kept here.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { ConfigMap } from '@/core/config/configMap';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { HeaderBar } from '@/components/modals/HeaderBar';
import { Spacing } from '@/components/styles/spacing';
import { HeaderSearchBar } from '@/components/search/HeaderSearchBar';
import type { PlanBrandFlags } from '@/features/stores/storeDirectory/model/types';
import type { StoresSearchParams } from '../routes';
import { useHandleNavigateToShopByCategory } from '../../categories/useHandleNavigateToShopByCategory';
import { SearchBanner } from '../SearchBanner';

type Props = {
  params: StoresSearchParams;
  brands: PlanBrandFlags;
  title: string;
  placeholder: string;
  /** The list holds the stores that match this, and has no field. */
  fixedTerm?: string;
  onChangeText: (text: string) => void;
};

export function StoresSearchHeader({ params, brands, title, placeholder, fixedTerm, onChangeText }: Props) {
  const navigation = useNavigation();
  // Called ahead of the branches because hooks must run in the same order on each drawing, though
  // a single branch uses the result.
  const openCategories = useHandleNavigateToShopByCategory(brands);
  const back = {
    type: 'icon',
    icon: 'arrow-back',
    iconSize: 24,
    hitSlop: 10,
    onPress: navigation.goBack,
  } as const;
  // `value` is taken from the route, not from what is being typed, so it doesn't follow the
  // shopper's letters.
  const field = {
    isTypeable: true,
    autoCorrect: false,
    autoCapitalize: 'none',
    autoFocus: params.isSearching,
    value: params.initialStoreSearchValue,
    placeholder,
    onChangeText,
    containerStyle: styles.field,
  } as const;

  // An empty string counts as no fixed term and falls through to the cases below.
  if (fixedTerm) {
    return (
      <HeaderBar
        actionLeft={back}
        title={i18n.t('storesSearch.storeResultsMatching', { searchTerm: fixedTerm })}
        titleProps={{ dynamicType: 'Callout', fontWeight: 'bold' }}
        fsClass="fs-unmask"
      />
    );
  }
  // Tested before `hideSearchBar`, so a lending list keeps its field even when that parameter is
  // set. The title needs a bar of its own here, which is why the way back sits there and not in
  // the search bar.
  if (params.storeType === 'long_term_lending') {
    return (
      <>
        <HeaderBar actionLeft={back} title={title} />
        <SearchBanner bannerType="tooltip" />
        <HeaderSearchBar
          {...field}
          showCategoriesMenu={ConfigMap.isUserUS() && params.isViewAll}
          onCategoriesMenuPress={() => {
            GAEventCatalog.StoreDirectory.ShopMenuPressed();
            openCategories();
          }}
        />
      </>
    );
  }
  // Without its field the list still needs a way back.
  if (params.hideSearchBar) return <HeaderBar actionLeft={back} />;
  return <HeaderSearchBar {...field} onGoBack={navigation.goBack} />;
}

const styles = StyleSheet.create({ field: { paddingBottom: Spacing.EIGTH } });
