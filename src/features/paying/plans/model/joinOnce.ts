import { sendOnce } from '@/core/http/sendOnce';
import { getUserSubscriptions } from './subscriptionApi';

/**
 * Joins a plan, and looks up what became of it. While an earlier try `isOpen`, nothing is sent before the back end has
 * said that it didn't count.
 */
export function joinOnce(productId: string, isOpen: boolean, join: () => Promise<unknown>) {
  const lookUp = async () => (await getUserSubscriptions('me')).some((held) => held.ProductID === productId);
  return sendOnce({
    async send() {
      if (!isOpen || !(await lookUp())) await join();
    },
    lookUp,
  });
}
