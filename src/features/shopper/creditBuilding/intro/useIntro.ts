/*
 * Asks for the Vorpla Up status when the screen gains focus and turns the answer into what the
 * intro draws and where it can lead. For a standard user the phase comes from the request's status
 * and the record. For anyone else nothing is asked and the page counts as loaded. The same load
 * serves the focus and the retry.
 */
import { useCallback } from 'react';
import { useStore } from 'react-redux';
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { ConfigMap } from '@/core/config/configMap';
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector, useLoadTracker } from '@/core/store/hooks';
import { phaseOf } from '@/core/store/requestStatus';
import type { RootState } from '@/core/store/rootReducer';
import { getPaymentMethodsRequest } from '@/features/shopper/paymentMethods/model/paymentMethodActions';
import { selectNumberOfPaymentMethods } from '@/features/shopper/paymentMethods/model/paymentMethodSelectors';
import { BOTH_DEFAULTS, useMethodWays } from '../defaultMethod/useMethodWays';
import { getVorplaUpStatusRequest } from '../model/vorplaUpActions';
import { selectIsFetching, selectVorplaUp } from '../model/vorplaUpSelectors';

/** What both versions of the intro go by. Every return to it asks anew, so the steps move on by themselves. */
export function useIntro() {
  const store = useStore<RootState>();
  const navigation = useNavigation();
  const isStandardUser = useIsStandardUser();
  const record = useAppSelector(selectVorplaUp);
  const isFetching = useAppSelector(selectIsFetching);
  const status = useAppSelector((state) => state.vorplaUp.fetchingStatus);
  // Without this fixed 'there' the page of a user who isn't standard would wait for a record that
  // load never asks for.
  const phase = isStandardUser ? phaseOf(status, record) : 'there';
  const { toBank, toDebitCard } = useMethodWays();
  useLoadTracker('vorpla_up_intro_modal', !isFetching);

  // The number of methods is read from the store at the time of the call, not through a selector
  // hook. Otherwise each change of it would make a new callback, and useFocusEffect would run the
  // requests again.
  const load = useCallback(() => {
    if (!isStandardUser) return;
    store.dispatch(getVorplaUpStatusRequest());
    if (!selectNumberOfPaymentMethods(store.getState())) store.dispatch(getPaymentMethodsRequest());
  }, [isStandardUser, store]);
  useFocusEffect(load);

  return {
    record,
    isFetching,
    isStandardUser,
    page: {
      isLoading: phase === 'loading',
      hasFailed: phase !== 'there',
      failedText: i18n.t('stepsToJoin.notLoaded'),
      onRetry: load,
      fsClass: 'fs-unmask',
    },
    toOrders: () => navigation.navigate('Orders', { screen: 'OrdersList', params: { scrollUp: true } }),
    // The toggle is read at the press, not at the drawing.
    linkMethod: (onSuccess: () => void) =>
      ConfigMap.getCurrent().toggles.allowDebitCardForVorplaUp
        ? toDebitCard({ ...BOTH_DEFAULTS, onSuccess })
        : toBank(onSuccess),
  };
}
