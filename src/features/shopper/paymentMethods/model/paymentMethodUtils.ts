import { captureException } from '@/platform/crashReporting';
import { getIsFirstTimeAddingCard, setIsFirstTimeAddingCard } from '@/core/storage/appStorage';

type Order = { lender?: string; late_saver_fee?: { amount_in_cents?: number | null } | null };

export const isWebBankLoan = (order: Order): boolean => order.lender === 'webbank';

/** A fee of nothing is only explained where the law wants the word. */
export function hasLateSaverFeeDisclaimer(order: Order | null | undefined): boolean {
  const amount = order?.late_saver_fee?.amount_in_cents;
  if (!order || typeof amount !== 'number') return false;
  return amount > 0 || (amount === 0 && isWebBankLoan(order));
}

const remember = (isFirst: 'yes' | 'no') => {
  setIsFirstTimeAddingCard(isFirst).catch(captureException);
};

/** Whether the next card is the shopper's first. Once there was one, it stays no, also when all were removed. */
export async function checkIsFirstTimeAddingCard(cards: unknown[]): Promise<boolean> {
  if (cards.length) {
    remember('no');
    return false;
  }
  const stored = await getIsFirstTimeAddingCard();
  if (stored && stored !== 'yes') return false;
  remember('yes');
  return true;
}
