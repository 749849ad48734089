import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { runAfterInteractions } from '@/platform/interactions';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { Page } from '@/components/page/Page';
import { LoginLoadingView } from '@/components/containers/LoginLoadingView';
import { resetIsAddingPaymentMethod } from '../model/paymentMethodManagementSlice';

const LONGEST_WAIT_MS = 15_000;

/** The card tab waits here until the service knows what the shopper may spend with their new card. */
export function AddingCardFromVCLoadingView() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const status = useAppSelector((state) => state.paymentMethodManagementSlice.isAddingPaymentMethod);
  // A prepaid card changes nothing, so there is nothing to wait for.
  const isOver = status !== 'loading';

  useEffect(() => {
    if (!isOver) {
      const timer = setTimeout(() => navigation.goBack(), LONGEST_WAIT_MS);
      return () => clearTimeout(timer);
    }
    const cancel = runAfterInteractions(() => navigation.goBack());
    return () => {
      cancel();
      runAfterInteractions(() => dispatch(resetIsAddingPaymentMethod()));
    };
  }, [isOver, navigation, dispatch]);

  return (
    <Page>
      <LoginLoadingView />
    </Page>
  );
}
