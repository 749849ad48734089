import { useNavigation } from '@react-navigation/native';
import { useStore } from 'react-redux';
import type { RootState } from '@/core/store/rootReducer';
import { setCategoriesAskedFor, showModalAskLocationPermission } from '../model/earnSlice';

/** The way to the map, for whatever leads there. */
export function useMapOffersNeighborhood() {
  const navigation = useNavigation();
  const store = useStore<RootState>();

  return {
    /** A shopper who can still be asked for the location is asked first, by the sheet of the earn page. */
    navigateToMapScreen(selectedCategoryFilters: string[] = []) {
      const { statusPermission } = store.getState().earnSlice;
      if (statusPermission === 'denied') {
        store.dispatch(setCategoriesAskedFor(selectedCategoryFilters));
        store.dispatch(showModalAskLocationPermission(true));
      } else if (statusPermission) navigation.navigate('MapOffers', { selectedCategoryFilters });
    },
  };
}
