import { useRoute } from '@react-navigation/native';
import { useLateSaverFeeUI } from '@/core/flags/featureFlags';
import { BundledPaymentView } from '../components/BundledPaymentView';
import { IntentPaymentView } from '../components/IntentPaymentView';
import type { PayingParams } from '../payingParams';

/** Chosen instalments are paid now. */
export function OrderPaymentDetailsScreen() {
  const { payments = [], ...params } = (useRoute().params ?? {}) as Partial<PayingParams>;
  const hasIntents = useLateSaverFeeUI();
  const props = { ...params, payments, numberOfPayments: payments.length };
  return hasIntents ? <IntentPaymentView {...props} /> : <BundledPaymentView {...props} />;
}
