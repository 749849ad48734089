import { useNavigation } from '@react-navigation/native';
import { useAppDispatch } from '@/core/store/hooks';
import { vorplaCardDetailsRequest } from '@/features/paying/inStore/model/inStoreActions';
import { getPurchaseRequestsRequest } from '@/features/paying/inStore/model/inStoreSlice';
import { useReloadSpendingPower } from './useReloadSpendingPower';

/** After a checkout that put its amount on the lasting card, which the card tab shows. */
export function useLastingCardApproved(): () => void {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const reloadSpendingPower = useReloadSpendingPower();
  return () => {
    reloadSpendingPower();
    dispatch(vorplaCardDetailsRequest());
    dispatch(getPurchaseRequestsRequest());
    navigation.navigate('CardRoot', { cpm_tag: '' });
  };
}
