/*
 * Chooses one of four lists by the number of defaults, a toggle and a flag, and passes it no
 * props.
 */
import { ConfigMap } from '@/core/config/configMap';
import { useLateSaverFeeUI } from '@/core/flags/featureFlags';
import { selectHasTwoDefaultMethods } from '@/core/flags/questions';
import { useAppSelector } from '@/core/store/hooks';
import { SheetPaymentMethods } from './v1/SheetPaymentMethods';
import { PaymentMethodsListV2 } from './v2/PaymentMethodsListV2';
import { SectionedPaymentMethods } from './SectionedPaymentMethods';
import { TwoDefaultsPaymentMethods } from './TwoDefaultsPaymentMethods';

/** Shoppers who need a card for first instalments have two defaults; all others have one. */
export function PaymentMethodsList() {
  const hasTwoDefaults = useAppSelector(selectHasTwoDefaultMethods);
  // Called ahead of the returns though just the last one uses it, since React needs the same hooks
  // in the same order on each render.
  const isLateSaver = useLateSaverFeeUI();
  if (!hasTwoDefaults) return <SectionedPaymentMethods />;
  if (!ConfigMap.getCurrent().toggles.paymentMethodsDesignV2) return <TwoDefaultsPaymentMethods />;
  return isLateSaver ? <PaymentMethodsListV2 /> : <SheetPaymentMethods />;
}
