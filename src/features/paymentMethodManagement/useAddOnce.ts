import { useRef } from 'react';
import { sendOnce } from '@/core/http/sendOnce';
import { useAppSelector } from '@/core/store/hooks';
import { allMethodsOf } from './paymentMethodHelpers';
import { getPaymentMethods } from './paymentMethodsApi';
import type { PaymentMethodAccount } from './types';

export type AddOnce = <Answer>(
  send: () => Promise<Answer>,
  isTheOne: (method: PaymentMethodAccount) => boolean,
) => Promise<{ answer: Answer } | { found: PaymentMethodAccount }>;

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
      allMethodsOf((await getPaymentMethods()).data).find(
        (method) => isTheOne(method) && !before.some(({ token }) => token === method.token),
      );

    const earlier = savedBefore.current && (await look(savedBefore.current));
    if (earlier) return { found: earlier };
    const before = savedBefore.current ?? allMethodsOf(held);
    // A conflict is about a method that was there before.
    const sent = await sendOnce({ send, lookUp: () => look(before), mayBeRepeat: () => false });
    if (sent.kind === 'done') return sent;
    if (sent.kind === 'unconfirmed') savedBefore.current = before;
    throw sent.error;
  };
}
