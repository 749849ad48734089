import { useAppSelector } from '@/core/store/hooks';
import { SectionedPaymentMethods } from './SectionedPaymentMethods';
import { TwoDefaultsPaymentMethods } from './TwoDefaultsPaymentMethods';

/** Shoppers who need a card for first instalments have two defaults; all others have one. */
export function PaymentMethodsList() {
  const hasTwoDefaults = useAppSelector(
    (state) => !!state.storeDirectory.remoteConfig?.require_down_payment_method,
  );
  return hasTwoDefaults ? <TwoDefaultsPaymentMethods /> : <SectionedPaymentMethods />;
}
