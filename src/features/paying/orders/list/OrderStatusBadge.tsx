/*
 * Shows the one status that `mainStatusOf` picks for an order, or nothing without one.
 */
import { mainStatusOf } from './orderBadges';
import type { Order } from '../model/types';
import { Badge } from './Badge';

export function OrderStatusBadge({ order }: { order: Order }) {
  const status = mainStatusOf(order);
  return status ? <Badge status={status} /> : null;
}
