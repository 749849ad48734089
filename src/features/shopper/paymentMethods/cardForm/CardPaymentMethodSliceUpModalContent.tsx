import { useEffect, useEffectEvent } from 'react';
import { runAfterInteractions } from '@/platform/interactions';
import { useLateSaverFeeUI } from '@/core/flags/featureFlags';
import { useAppDispatch } from '@/core/store/hooks';
import {
  getAccountCreationToken,
  getbillingAddresses,
  getPaymentMethodsRequest,
} from '../model/paymentMethodActions';
import { CardPaymentMethodForm, type CardPaymentMethodFormProps } from './CardPaymentMethodForm';

type Props = CardPaymentMethodFormProps & {
  /** The host has just loaded the saved methods. */
  preventPaymentMethodsRefresh?: boolean;
};

/** The card form as the content of a sheet. It loads what it needs; the host shows what follows. */
export function CardPaymentMethodSliceUpModalContent({
  preventPaymentMethodsRefresh = false,
  ...formProps
}: Props) {
  const dispatch = useAppDispatch();
  const hasLateSaverFee = useLateSaverFeeUI();

  const load = useEffectEvent(() => {
    dispatch(getbillingAddresses());
    dispatch(getAccountCreationToken());
    if (!hasLateSaverFee || !preventPaymentMethodsRefresh) dispatch(getPaymentMethodsRequest());
  });
  // A sheet that is still moving would stutter.
  useEffect(() => runAfterInteractions(() => load()), []);

  return <CardPaymentMethodForm {...formProps} />;
}
