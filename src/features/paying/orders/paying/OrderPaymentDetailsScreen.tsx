import { useLateSaverFeeUI } from '@/core/flags/featureFlags';
import { canBeChosen } from '@/features/shopper/paymentMethods/model/chooserRules';
import { useRouteParams } from '@/navigation/routes/hooks';
import { BundledPaymentView } from './parts/BundledPaymentView';
import { IntentPaymentView } from './parts/IntentPaymentView';

/** Chosen instalments are paid now. */
export function OrderPaymentDetailsScreen() {
  const { payments, account } = useRouteParams<'OrderPaymentDetails'>();
  const View = useLateSaverFeeUI() ? IntentPaymentView : BundledPaymentView;
  // One that can't pay yet is none: the shopper chooses another.
  return <View payments={payments} account={account && canBeChosen(account) ? account : undefined} />;
}
