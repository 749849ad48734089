import { useEffect, useEffectEvent } from 'react';
import { ConfigMap } from '@/core/config/configMap';
import { selectDisclosesFees } from '@/core/flags/questions';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { type FddrRequest, postFddrsRequest } from '@/features/shopper/profile/model/profileManagementSlice';

export const CHOOSER_CONTEXT = 'select_payment_method_dialog';

const useIsOn = () => useAppSelector(selectDisclosesFees) && ConfigMap.isUserUS();

type PaymentContext = Pick<FddrRequest, 'order_uuid' | 'bundled_installments'>;

/**
 * US shoppers are told what a method costs them: asks for it again, for the method that was just tapped, and for the
 * instalments that it is to pay.
 */
export function useFddrHelper(payment?: PaymentContext) {
  const dispatch = useAppDispatch();
  const isOn = useIsOn();
  return (context: string, token?: string) => {
    const isChooser = context === CHOOSER_CONTEXT;
    if (!isOn || (isChooser && !token)) return;
    const override = isChooser && { payment_method_override: token, ...payment };
    dispatch(postFddrsRequest({ data: { context: 'mobile', ...override } }));
  };
}

/** Keeps the disclosure in step with the method of the scheduled payments. `null`: it isn't known yet. */
export function useFeeDisclosureOf(token: string | undefined | null): void {
  const dispatch = useAppDispatch();
  const isOn = useIsOn();
  const ask = useEffectEvent(() => {
    const override = token && { payment_method_override: token };
    dispatch(postFddrsRequest({ data: { context: 'mobile', ...override } }));
  });
  useEffect(() => {
    if (isOn && token !== null) ask();
  }, [isOn, token]);
}
