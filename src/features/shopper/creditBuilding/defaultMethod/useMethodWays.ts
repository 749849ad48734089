/*
 * Decides which screen comes next when a shopper needs a bank or a debit card as default, and
 * loads the payment methods that this decision rests on. One hook reads the methods from the store
 * and returns the ways to go; the other fetches them on mount and describes the loading state for
 * a page. The first doesn't fetch by itself, so a page that needs fresh answers uses both.
 */
import { useEffect, useEffectEvent } from 'react';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { isDebitCard } from '@/features/shopper/paymentMethods/model/accountTypeHelpers';
import { getPaymentMethodsRequest } from '@/features/shopper/paymentMethods/model/paymentMethodActions';
import {
  selectBanks,
  selectNumberOfPaymentMethods,
  selectPaymentCards,
  selectPaymentMethodsStatus,
} from '@/features/shopper/paymentMethods/model/paymentMethodSelectors';
import type { AddCardParams } from '@/features/shopper/paymentMethods/model/routeTypes';

/**
 * For `AddCard`: the new card becomes the default for first and for scheduled payments.
 */
export const BOTH_DEFAULTS = { markDefaultFirstPayment: true, markDefaultScheduledPayment: true };

/** The ways to a method that qualifies: choosing one that the shopper has, or may have, else adding one. */
export function useMethodWays() {
  const navigation = useNavigation();
  // The first debit card found; any further ones aren't offered.
  const debitCard = useAppSelector(selectPaymentCards).find(isDebitCard);
  // A bank that has any `microdeposit_state` doesn't count as one to choose.
  const hasBank = useAppSelector(selectBanks).some((bank) => !bank.microdeposit_state);
  // Also true after a failed load. An empty list then proves nothing, so the ways below go to the
  // choosing page instead of straight to adding.
  const isUnknown = useAppSelector(selectPaymentMethodsStatus) !== 'done';
  // `params` is spread last, so a caller can override the values above it.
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
    // `ifNew` is used only when a card has to be added. `SelectDebitCard` gets no parameters and
    // brings its own defaults and closing step.
    toDebitCard: (ifNew: AddCardParams) =>
      debitCard || isUnknown ? navigation.navigate('SelectDebitCard') : addDebitCard(ifNew),
    // Unlike the debit card way, `onSuccess` is handed on in both cases.
    toBank: (onSuccess: () => void) =>
      hasBank || isUnknown
        ? navigation.navigate('SelectBankMethod', { showAccountList: true, vorplaUp: true, onSuccess })
        : navigation.navigate('AddBank', { navigatingFrom: 'default', vorplaUp: true, onSuccess }),
    onDebitCardSet() {
      GAEventCatalog.VorplaUp.AddDebitCardSuccess();
      navigation.navigate('VorplaUpIntro');
    },
  };
}

/** Loads the methods if none are held. Answers what a page shows until they are there. */
export function useLoadMethodsIfNone() {
  const dispatch = useAppDispatch();
  const count = useAppSelector(selectNumberOfPaymentMethods);
  const status = useAppSelector(selectPaymentMethodsStatus);
  // `void` drops what `dispatch` returns, so the effect below gets no value that React would take
  // for a cleanup.
  const load = () => void dispatch(getPaymentMethodsRequest());
  // An effect event, so it can read the count without the effect depending on it: a count that
  // falls to zero later doesn't start a load.
  const loadIfNone = useEffectEvent(() => {
    if (!count) load();
  });
  useEffect(() => loadIfNone(), []);
  // Only 'initial' counts as loading and only 'error' as failed; with any other status the page
  // shows its content. A retry loads whatever the count is.
  return {
    isLoading: status === 'initial',
    hasFailed: status === 'error',
    failedText: i18n.t('paymentMethodsNotLoaded'),
    onRetry: load,
  };
}
