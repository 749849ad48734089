import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { phaseOf } from '@/core/store/requestStatus';
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { useWhenTrue } from '@/components/hooks/useOnMount';
import { getPaymentMethodsRequest } from '@/features/shopper/paymentMethods/model/paymentMethodActions';
import {
  selectDownDefaultMethod,
  selectPaymentMethodsStatus,
} from '@/features/shopper/paymentMethods/model/paymentMethodSelectors';
import { BottomSheetComponent } from './sheetConstants';

/** Plans are charged to the method of first payments. This loads it, and holds the sheet in which it is changed. */
export function usePlanPaymentMethod() {
  const dispatch = useAppDispatch();
  const method = useAppSelector(selectDownDefaultMethod) ?? undefined;
  const status = useAppSelector(selectPaymentMethodsStatus);
  // The content stays while the sheet slides away.
  const [sheet, setSheet] = useState({ isOpen: false, content: BottomSheetComponent.ADD_CARD });
  const reload = () => dispatch(getPaymentMethodsRequest());
  useWhenTrue(useIsStandardUser(), reload);
  const show = (content: BottomSheetComponent) => setSheet({ isOpen: true, content });
  const phase = phaseOf(status, method);
  return {
    method,
    status,
    hasFailed: phase === 'failed',
    reload,
    ...sheet,
    show,
    close: () => setSheet((before) => ({ ...before, isOpen: false })),
    /** Nobody is asked for a card while it isn't known that they have none. */
    change() {
      if (phase === 'there') show(BottomSheetComponent.PAYMENT_METHOD_DETAIL);
      else if (phase === 'empty') show(BottomSheetComponent.ADD_CARD);
      else if (phase === 'failed') reload();
    },
  };
}

export type PlanPayment = ReturnType<typeof usePlanPaymentMethod>;
