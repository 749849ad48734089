import { useEffect } from 'react';
import { runAfterInteractions } from '@/platform/interactions';
import { useAppSelector } from '@/core/store/hooks';
import { selectIsFirstContentPainted } from '@/core/store/splashReducer';
import { preloadRoute, RouteStack } from '@/navigation/routes/RouteStack';
import { OrdersView } from './list/OrdersView';

/** Should it fail, opening it asks again. */
const preloadOrder = () => void preloadRoute('OrderDetails').catch(() => undefined);

/** The orders tab: what is owed, and every screen that an order leads to. */
export function OrderStack() {
  const isStartOver = useAppSelector(selectIsFirstContentPainted);
  // Most shoppers open an order next, and its head has to be there at once.
  useEffect(() => (isStartOver ? runAfterInteractions(preloadOrder) : undefined), [isStartOver]);
  return <RouteStack name="Orders" given={{ OrdersList: <OrdersView /> }} />;
}
