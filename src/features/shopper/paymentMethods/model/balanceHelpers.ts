import { isBankAccount, isDebitCard, isPrepaidCard } from './accountTypeHelpers';
import type {
  PaymentMethodAccount,
  StoredBalanceTransaction,
  VorplaBalanceConfiguration,
  VorplaBalanceLoadIntent,
} from './types';

export const MOVEMENTS_A_PAGE = 10;

/** A load that was sent, and of which nobody knows whether it has arrived. */
export type OpenBalanceLoad = {
  intent: VorplaBalanceLoadIntent;
  token: string;
  /** The newest movements from before it was sent. */
  before: StoredBalanceTransaction[];
};

/** The back end can't be asked about a load. It has arrived when a movement of its amount is there that wasn't before. */
export function hasArrived({ intent, before }: OpenBalanceLoad, now: StoredBalanceTransaction[]): boolean {
  const datesOf = (movements: StoredBalanceTransaction[]) =>
    movements
      .filter((one) => one.display_amount_in_cents === intent.amount_in_cents && !one.order_uuid)
      .map((one) => one.post_date);
  const [earlier, later] = [datesOf(before), datesOf(now)];
  const count = (dates: string[], date: string) => dates.filter((one) => one === date).length;
  return later.some((date) => count(later, date) > count(earlier, date));
}

export function checkLoadAmount(
  cents: number,
  { min_load_in_cents: least = 1, max_load_in_cents: most = Infinity }: VorplaBalanceConfiguration,
): 'tooLow' | 'tooHigh' | undefined {
  if (cents < Math.max(least, 1)) return 'tooLow';
  return cents > most ? 'tooHigh' : undefined;
}

/** Borrowed money isn't stored: unless the back end says otherwise, no credit card loads the balance. */
export const canLoadBalance = (
  method: PaymentMethodAccount,
  { accepted_account_type_codes: codes }: VorplaBalanceConfiguration,
): boolean =>
  !isPrepaidCard(method) &&
  (codes?.includes(method.account_type.code) ?? (isBankAccount(method) || isDebitCard(method)));
