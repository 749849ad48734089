import type { GiftCardPurchaseView } from '../model/types';

/** Whether a step back leaves the flow: there is no view before, or only the outage notice with nothing useful behind it. */
export function isLastStepBack(stack: GiftCardPurchaseView[], hasCards: boolean): boolean {
  if (stack.length === 1) return true;
  if (stack.length < 3 || stack.at(-2) !== 'giftcard_provider_status_outages') return false;
  const behind = stack.slice(0, -2);
  return (
    behind.every((view) => view === 'new_purchase_giftCard') ||
    (!hasCards && behind.every((view) => view === ''))
  );
}
