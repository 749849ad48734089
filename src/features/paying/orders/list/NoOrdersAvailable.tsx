/*
 * Tells the shopper that the chosen list is empty, in words that fit its filter, and offers a way
 * to the stores.
 */
import { useNavigation } from '@react-navigation/native';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { EmptyOrders } from '@/components/illustrations/EmptyOrders';
import { EmptyState } from '@/components/page/EmptyState';
import type { OrdersFilter } from '../model/types';

/**
 * A Record over the filters, so a new one doesn't compile until it has a text.
 */
const texts: Record<OrdersFilter, TextKey> = {
  'upcoming-payments': 'NoOrdersAvailable.noUpcomingPayments',
  active: 'NoOrdersAvailable.noActiveOrders',
  all: 'NoOrdersAvailable.noPastOrders',
};

/** The chosen list has nothing in it. */
export function NoOrdersAvailable({ type }: { type: OrdersFilter }) {
  const navigation = useNavigation();
  const action = {
    title: i18n.t('startShoppingButtonLabel'),
    // Names the screen within the Shop navigator, so the press lands on the directory whatever was
    // open there before.
    onPress: () => navigation.navigate('Shop', { screen: 'StoreDirectory', params: { scrollUp: false } }),
  };
  return <EmptyState picture={<EmptyOrders width={180} />} title={i18n.t(texts[type])} action={action} />;
}
