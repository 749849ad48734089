/*
 * Hands the route's parameters unchanged to one of two payment views; the late-saver-fee flag
 * decides, and a change of it remounts the view.
 */
import { useLateSaverFeeUI } from '@/core/flags/featureFlags';
import { useRouteParams } from '@/navigation/routes/hooks';
import { BundledPaymentView } from '../components/BundledPaymentView';
import { IntentPaymentView } from '../components/IntentPaymentView';

/** Chosen instalments are paid now. */
export function OrderPaymentDetailsScreen() {
  const params = useRouteParams<'OrderPaymentDetails'>();
  return useLateSaverFeeUI() ? <IntentPaymentView {...params} /> : <BundledPaymentView {...params} />;
}
