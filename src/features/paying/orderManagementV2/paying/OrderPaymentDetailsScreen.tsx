/*
 * Passes the route's parameters unchanged to one of two payment views, picked by the late fee
 * flag, so both views must accept the same parameters.
 */
import { useLateSaverFeeUI } from '@/core/flags/featureFlags';
import { useRouteParams } from '@/navigation/routes/hooks';
import { BundledPaymentView } from './parts/BundledPaymentView';
import { IntentPaymentView } from './parts/IntentPaymentView';

/** Chosen instalments are paid now. */
export function OrderPaymentDetailsScreen() {
  const params = useRouteParams<'OrderPaymentDetails'>();
  return useLateSaverFeeUI() ? <IntentPaymentView {...params} /> : <BundledPaymentView {...params} />;
}
