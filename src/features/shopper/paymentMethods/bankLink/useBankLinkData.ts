import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  getBankProviderConfig,
  getManualAccountAdditionForm,
  getPaymentMethodsRequest,
} from '../model/paymentMethodActions';
import { selectBankProviderConfig, selectDefaultMethod } from '../model/paymentMethodSelectors';

/** Loads what every way to a new bank account needs: its form, the token of the bank link, and what pays now. */
export function useBankLinkData({ preventPaymentMethodsRefresh = false } = {}): void {
  const dispatch = useAppDispatch();
  const hasToken = !!useAppSelector(selectBankProviderConfig)?.token;
  const hasDefault = !!useAppSelector(selectDefaultMethod);

  const load = useEffectEvent(() => {
    if (!hasToken) dispatch(getBankProviderConfig('1'));
    if (!preventPaymentMethodsRefresh && !hasDefault) dispatch(getPaymentMethodsRequest());
    dispatch(getManualAccountAdditionForm());
  });
  useEffect(() => load(), []);
}
