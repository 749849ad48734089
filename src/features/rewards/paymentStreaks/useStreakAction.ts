/*
 * Picks the button that moves a streak on. It asks for the next payments and offers the orders
 * list if there is one, or the store directory if the list is empty. Each handler logs its click
 * before it navigates.
 */
import { useCallback } from 'react';
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { getNextPayments } from '@/features/paying/orders/model/ordersApi';

/** What moves the streak on: a payment, or a purchase where nothing is owed. `undefined` while that isn't known. */
export function useStreakAction(): { title: string; onPress: () => void } | undefined {
  const navigation = useNavigation();
  const { data: nextPayments, refetch } = useQuery({
    queryKey: ['streakNextPayment'],
    // One payment is enough, as only the list being empty or not matters.
    queryFn: () => getNextPayments(1),
  });
  // With `cancelRefetch: false` a request already under way, such as the one on mount, is kept.
  // `void` drops the promise, since a focus effect may return only a cleanup function.
  useFocusEffect(useCallback(() => void refetch({ cancelRefetch: false }), [refetch]));
  if (!nextPayments) return undefined;
  return nextPayments.length
    ? {
        title: i18n.t('makePayment'),
        onPress: () => {
          GAEventCatalog.PaymentStreaks.PaymentStreakPageMakePaymentClicked();
          navigation.navigate('Orders', { screen: 'OrdersList', params: { showPaymentsTab: true } });
        },
      }
    : {
        title: i18n.t('startShopping'),
        onPress: () => {
          GAEventCatalog.PaymentStreaks.PaymentStreakPageStartShoppingClicked();
          navigation.navigate('Shop', { screen: 'StoreDirectory', params: { scrollUp: true } });
        },
      };
}
