/*
 * Makes the analytics funnel under which splitting an order is counted.
 */
import { funnel } from '@/analytics/funnels/funnels';

export const SPLIT_ORDER_PAY_LATER = 'pay_later';
export const getSplitOrderPayLaterFunnel = funnel(SPLIT_ORDER_PAY_LATER);
