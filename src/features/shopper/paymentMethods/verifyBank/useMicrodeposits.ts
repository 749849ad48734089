/*
 * Holds the two amounts as formatted text and sends them as cents. If the answer gets lost, the
 * list of payment methods settles whether the account was verified, and the caller hears of
 * exactly one outcome.
 */
import { useState } from 'react';
import { sendOnce } from '@/core/http/sendOnce';
import { http } from '@/core/http/status';
import { i18n } from '@/core/i18n/i18n';
import { tell } from '@/core/utils/tell';
import { useOneAtATime } from '@/components/hooks/useOneAtATime';
import { getPaymentMethods, verifyBankAccount } from '../model/paymentMethodsApi';

/**
 * Drops everything but digits: "$0.12" becomes "012" and then 12. This relies on two decimals
 * being present, as "$1" would give 1.
 */
const toCents = (amount: string): number => Number(amount.replace(/\D/g, ''));

type Options = {
  token: string;
  onVerified: () => void;
  /** Without an error the answer was an odd one. */
  onRefused: (error?: unknown) => void;
};

/** The amounts of the two deposits, and the request that compares them. */
export function useMicrodeposits({ token, onVerified, onRefused }: Options) {
  const [amounts, setAmounts] = useState(() => {
    const nothing = i18n.formatCents(0, { format: '%u%n' });
    return { deposit_1: nothing, deposit_2: nothing };
  });
  const { isBusy, run } = useOneAtATime();

  const verify = async () => {
    const microdeposit = { deposit_1: toCents(amounts.deposit_1), deposit_2: toCents(amounts.deposit_2) };
    const sent = await sendOnce({
      send: () => verifyBankAccount(token, microdeposit),
      // An account that is no longer listed doesn't count as verified; it must be there without a
      // pending state.
      lookUp: async () => {
        const bank = (await getPaymentMethods()).bank_accounts.find((one) => one.token === token);
        return bank && !bank.microdeposit_state;
      },
    });
    // A direct answer counts only with status 204, a lookup whenever it found the account
    // verified.
    const isVerified =
      sent.kind === 'done' && ('found' in sent || sent.answer.status === http.StatusNoContent);
    tell(isVerified ? onVerified : () => onRefused('error' in sent ? sent.error : undefined));
  };
  return {
    amounts,
    setAmount: (change: Partial<typeof amounts>) => setAmounts((current) => ({ ...current, ...change })),
    isBusy,
    verify: () => run(verify),
  };
}
