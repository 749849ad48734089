import { captureException } from '@/platform/crashReporting';
import { sendOnce } from '@/core/http/sendOnce';
import { useChange } from '@/core/store/useChange';
import { convertSpendToBalance, getSpendEarnings } from '../model/vorplaSpendApi';

/** Turns a spend into stored balance, once. After a lost answer, a spend that is no longer there has been turned. */
export const moveToBalance = ({ spendUUID }: { spendUUID: string }) =>
  sendOnce({
    send: () => convertSpendToBalance(spendUUID),
    lookUp: async () => !(await getSpendEarnings()).some(({ token }) => token === spendUUID),
  });

/** `isUnsure`: the credit may have gone to the balance all the same. */
type Callbacks = { onSuccess?: () => void; onError?: (error: unknown, isUnsure: boolean) => void };

export function useConvertSpendToBalance({ onSuccess, onError }: Callbacks = {}) {
  return useChange(moveToBalance, {
    onSuccess(sent) {
      if (sent.kind === 'done') return onSuccess?.();
      captureException(sent.error);
      onError?.(sent.error, sent.kind === 'unconfirmed');
    },
  });
}
