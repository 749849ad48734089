/*
 * Returns a handler that logs the click and then opens `OrdersList` with `showPaymentsTab` set.
 */
import { useNavigation } from '@react-navigation/native';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';

/** Leads to the payments that are due. */
export function useMakeAPayment(): () => void {
  const navigation = useNavigation();
  return () => {
    GAEventCatalog.SpendingPower.MakeAPaymentClicked();
    navigation.navigate('OrdersList', { showPaymentsTab: true });
  };
}
