import { useAppDispatch } from '@/core/store/hooks';
import { vorplaCardDetailsRequest } from '@/features/paying/virtualCards/model/inStoreActions';
import { getPurchaseRequestsRequest } from '@/features/paying/virtualCards/model/inStoreSlice';
import { useReloadSpendingPower } from './useReloadSpendingPower';

/** After an amount was put on the lasting card. Who joined a plan on the way has the card only since then. */
export function useReloadLastingCard(): () => void {
  const dispatch = useAppDispatch();
  const reloadSpendingPower = useReloadSpendingPower();
  return () => {
    reloadSpendingPower();
    dispatch(getPurchaseRequestsRequest());
    dispatch(vorplaCardDetailsRequest());
  };
}
