/*
 * Decides where a shopper goes to supply a debit card or a bank: to a picker if the store holds
 * one that fits, otherwise to the form for adding one. The choice rests on what the selectors gave
 * at render, and the returned functions navigate when called. The second hook requests the methods
 * those selectors read; until they are loaded, the first one takes the adding way.
 */
import { useEffect, useEffectEvent } from 'react';
import { useNavigation } from '@react-navigation/native';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { isDebitCard } from '@/features/shopper/paymentMethodManagement/model/accountTypeHelpers';
import { getPaymentMethodsRequest } from '@/features/shopper/paymentMethodManagement/model/paymentMethodActions';
import {
  selectBanks,
  selectNumberOfPaymentMethods,
  selectPaymentCards,
} from '@/features/shopper/paymentMethodManagement/model/paymentMethodSelectors';
import type { AddCardParams } from '@/features/shopper/paymentMethodManagement/model/routeTypes';

export const BOTH_DEFAULTS = { markDefaultFirstPayment: true, markDefaultScheduledPayment: true };

/** The ways to a method that qualifies: choosing one that the shopper has, else adding one. */
export function useMethodWays() {
  const navigation = useNavigation();
  const debitCard = useAppSelector(selectPaymentCards).find(isDebitCard);
  // A bank with a `microdeposit_state` doesn't count, but one without it is enough: of two banks,
  // one with and one without, the result is true.
  const hasBank = useAppSelector(selectBanks).some((bank) => !bank.microdeposit_state);
  // `params` is spread last, so a caller can override the three defaults.
  const addDebitCard = (params: AddCardParams) =>
    navigation.navigate('AddCard', {
      isPrepaid: false,
      onlyDebitTitle: true,
      navigatingFrom: 'default',
      ...params,
    });
  return {
    debitCard,
    addDebitCard,
    // `ifNew` matters only on the adding way; with a debit card at hand it is ignored.
    toDebitCard: (ifNew: AddCardParams) =>
      debitCard ? navigation.navigate('SelectDebitCard') : addDebitCard(ifNew),
    toBank: (onSuccess: () => void) =>
      hasBank
        ? navigation.navigate('SelectBankMethod', { showAccountList: true, vorplaUp: true, onSuccess })
        : navigation.navigate('AddBank', { navigatingFrom: 'default', vorplaUp: true, onSuccess }),
    onDebitCardSet() {
      GAEventCatalog.VorplaUp.AddDebitCardSuccess();
      navigation.navigate('VorplaUpIntro');
    },
  };
}

export function useLoadMethodsIfNone(): void {
  const dispatch = useAppDispatch();
  const count = useAppSelector(selectNumberOfPaymentMethods);
  // The effect event reads the current count without making it a dependency, so the check belongs
  // to mounting and isn't repeated when the count changes. A count of 2 stops at `||`; a count of
  // 0 sends the request.
  const load = useEffectEvent(() => count || dispatch(getPaymentMethodsRequest()));
  useEffect(() => void load(), []);
}
