import { useNavigation } from '@react-navigation/native';
import { useAppDispatch } from '@/core/store/hooks';
import { setDeeplinkStoreRedirect } from '@/features/stores/storeDirectory/model/storeDirectorySlice';

/** Leads to the store that a card is tied to, or else to all stores. */
export function useShopWithCard(): (merchantUUID?: string) => void {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  return (merchantUUID) => {
    if (merchantUUID) dispatch(setDeeplinkStoreRedirect({ store: merchantUUID, isGCFlow: false }));
    navigation.navigate('Shop');
  };
}
