/*
 * Ties the one-time card's details in the store to the life of this screen. Focus sends the
 * request, selectors bring the loading flag and the result back, and unmounting clears them. The
 * body gets the same `load` for its retry button.
 */
import { useCallback, useEffect } from 'react';
import { useFocusEffect } from '@react-navigation/native';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { Page } from '@/components/page/Page';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { useRouteParams } from '@/navigation/routes/hooks';
import { clearVirtualCardDetails, getVirtualCardDetails } from '../model/orderActions';
import { selectIsLoadingVirtualCardDetails, selectVirtualCardDetails } from '../model/orderSelectors';
import { TransactionDetailsBody } from './TransactionDetailsBody';

/** The one-time card that paid an order. Its number is asked for on every visit, and dropped when the screen goes. */
export function TransactionDetailsView() {
  const dispatch = useAppDispatch();
  const { order } = useRouteParams<'TransactionDetails'>();
  const programToken = useAppSelector((state) => selectProfile(state)?.program_token ?? '');
  // Only the first token is asked for, even if the order has several.
  const cardToken = order?.one_time_virtual_card_tokens?.[0] ?? '';
  const load = useCallback(() => {
    dispatch(getVirtualCardDetails(programToken, cardToken));
  }, [dispatch, programToken, cardToken]);
  // Runs again whenever `load` is a new function, which is why it is memoized: otherwise each
  // render in focus would send another request.
  useFocusEffect(load);
  // The clearing sits in the effect's cleanup, so it runs on unmount and not when another screen
  // merely covers this one.
  useEffect(
    () => () => {
      dispatch(clearVirtualCardDetails());
    },
    [dispatch],
  );
  const isLoading = useAppSelector(selectIsLoadingVirtualCardDetails);
  const details = useAppSelector(selectVirtualCardDetails);
  return (
    <Page isLoading={isLoading}>
      <TransactionDetailsBody order={order} virtualCardDetails={details} onRetry={load} />
    </Page>
  );
}
