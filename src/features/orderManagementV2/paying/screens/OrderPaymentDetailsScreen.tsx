import { useRoute } from '@react-navigation/native';
import { useLateSaverFeeUI } from '@/core/flags/featureFlags';
import { BundledPaymentView } from '../components/BundledPaymentView';
import { IntentPaymentView } from '../components/IntentPaymentView';
import type { PayingParams } from '../payingParams';

/** Chosen instalments are paid now. */
export function OrderPaymentDetailsScreen() {
  const params = useRoute().params as PayingParams;
  return useLateSaverFeeUI() ? <IntentPaymentView {...params} /> : <BundledPaymentView {...params} />;
}
