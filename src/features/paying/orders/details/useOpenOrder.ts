import { useCallback, useDeferredValue, useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useLoadInFront } from '@/components/hooks/useLoadInFront';
import { clearOrders, getOrderDetails } from '../model/orderActions';
import {
  selectIsLoadingOrderDetails,
  selectListedOrder,
  selectMerchantName,
  selectOrderDetails,
  selectOrderDetailsFailure,
} from '../model/orderSelectors';

/**
 * The order of a screen: at once what a list knows of it, soon all of it. It is loaded anew whenever the screen comes up,
 * and dropped when the screen goes. Without a uuid there is nothing to load.
 */
export function useOpenOrder(orderUUID: string | undefined) {
  const dispatch = useAppDispatch();
  const details = useAppSelector(selectOrderDetails);
  const listed = useAppSelector((state) => selectListedOrder(state, orderUUID ?? ''));
  const isLoading = useAppSelector(selectIsLoadingOrderDetails);
  const failure = useAppSelector(selectOrderDetailsFailure);

  const load = useCallback(() => {
    if (orderUUID) dispatch(getOrderDetails(orderUUID));
  }, [dispatch, orderUUID]);
  // The press is answered first, with what the list knew.
  const isShown = useDeferredValue(true, false);
  useLoadInFront(useCallback(() => (isShown ? load() : undefined), [isShown, load]));
  useEffect(
    () => () => {
      dispatch(clearOrders());
    },
    [dispatch],
  );
  return {
    order: orderUUID && details.order_uuid === orderUUID ? details : listed,
    /** All that a list of payments knows of the order. */
    merchantName: useAppSelector((state) => selectMerchantName(state, orderUUID ?? '')),
    isShown,
    hasAnswer: !isLoading && (details.order_uuid === orderUUID || failure !== ''),
    failure,
    load,
  };
}
