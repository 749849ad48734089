import { useRef } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { refusalOf } from '@/core/utils/errors';
import { getPaymentMethods } from './paymentMethodsApi';
import type { PaymentMethodAccount, PaymentMethodsResponse } from './types';

export type AddOnce = <Answer>(
  send: () => Promise<Answer>,
  isTheOne: (method: PaymentMethodAccount) => boolean,
) => Promise<{ answer: Answer } | { found: PaymentMethodAccount }>;

const allOf = ({ cards, prepaid_cards, bank_accounts }: Partial<PaymentMethodsResponse>) =>
  [cards, prepaid_cards, bank_accounts].flatMap((list) => list ?? []);

/**
 * A method whose answer got lost may have been saved all the same. It is looked for among the saved ones before it
 * counts as failed, and once more before it is sent again. Rejects as `send` does.
 */
export function useAddOnce(): AddOnce {
  const held = useAppSelector((state) => state.paymentMethodManagement);
  /** What was saved before the first request that got no clear answer. */
  const savedBefore = useRef<PaymentMethodAccount[]>(undefined);

  return async (send, isTheOne) => {
    const look = async (before: PaymentMethodAccount[]) =>
      allOf((await getPaymentMethods()).data).find(
        (method) => isTheOne(method) && !before.some(({ token }) => token === method.token),
      );

    const earlier = savedBefore.current && (await look(savedBefore.current));
    if (earlier) return { found: earlier };
    return send().then(
      (answer) => ({ answer }),
      async (error: unknown) => {
        const { status } = refusalOf(error);
        if (status && status < 500) throw error;
        savedBefore.current = savedBefore.current ?? allOf(held);
        // The first error is the one to tell.
        const found = await look(savedBefore.current).catch(() => undefined);
        if (!found) throw error;
        return { found };
      },
    );
  };
}
