import { useEffect, useState } from 'react';
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { useAppSelector } from '@/core/store/hooks';
import { selectMissedPaymentsStatus } from '@/features/paying/orders/model/orderSelectors';
import { selectPaymentMethodsStatus } from '@/features/shopper/paymentMethods/model/paymentMethodSelectors';
import { selectVorplaUp } from '@/features/shopper/creditBuilding/model/vorplaUpSelectors';
import { selectInitialDataStatus } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';

/** On a slow line the way to help and to signing out counts for more than a still page. */
const LONGEST_WAIT_MS = 2500;

/** Rows and banners that come late would move the others under the shopper's finger. Once true, it stays so. */
export function useIsMenuSettled(): boolean {
  const isStandardUser = useIsStandardUser();
  const isComing = useAppSelector(
    (state) =>
      selectInitialDataStatus(state) === 'inProgress' ||
      (isStandardUser &&
        (selectPaymentMethodsStatus(state) === 'initial' ||
          !selectVorplaUp(state) ||
          !['done', 'error'].includes(selectMissedPaymentsStatus(state)))),
  );
  const [isSettled, setSettled] = useState(false);
  if (!isComing && !isSettled) setSettled(true);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(true), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, []);
  return isSettled;
}
