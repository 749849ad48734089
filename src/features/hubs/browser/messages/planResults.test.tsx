/*
 * Checks what usePlanResults concludes when a plan's page reports a failure. Each row sets up the
 * real membership, tells the hook `failed` with a status, and waits for either a joined plan or an
 * error heading.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { QueryClientProvider } from '@tanstack/react-query';
import { Provider } from 'react-redux';
import { queryClient } from '@/core/store/queryClient';
import { VORPLA_LUMIVO_PRODUCT_ID } from '@/features/paying/plans/model/planConstants';
import {
  createSubscriptionCheckoutV2,
  getSubscriptionProduct,
} from '@/features/paying/plans/model/subscriptionApi';
import { loseAnswers } from '@/testing/brokenLine';
import { phones, startTestStore, type TestStore } from '@/testing/testStore';
import { usePlanResults } from './usePlanResults';

let app: TestStore;
/**
 * Reads `app` when it renders, so it gets the store that `beforeEach` has just started.
 */
const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={app.store}>
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  </Provider>
);
beforeEach(async () => {
  app = await startTestStore();
  await app.signIn(phones.ava);
});
afterEach(() => app.stop());

/**
 * Joins through the API, behind the hook's back, so only its lookup can find the membership.
 */
async function join() {
  const productId = VORPLA_LUMIVO_PRODUCT_ID;
  const { Plans } = await getSubscriptionProduct(productId);
  await createSubscriptionCheckoutV2({ user_id: 'me', productId, planId: Plans[0].ID });
}

test.each([
  ['it had lost the answer', true, false, undefined, 'Vorpla Lumivo'],
  ['it was pressed again, and its checkout is used', true, false, 404, 'Vorpla Lumivo'],
  ['nothing was joined', false, false, undefined, 'That didn’t work'],
  ['nobody can be asked', true, true, 502, 'We can’t tell yet if you’ve joined'],
  ['the card was refused', false, false, 402, 'Your payment didn’t go through'],
])('a plan’s page says that it failed: %s', async (_, isMember, isOffline, reason, told) => {
  if (isMember) await join();
  // Set up after joining, so that only the hook's question about subscriptions goes unanswered.
  const mend = isOffline ? loseAnswers(/GET .*subscriptions/) : () => {};
  const { result } = renderHook(usePlanResults, { wrapper });
  act(() => result.current.tell({ productName: 'Vorpla Lumivo', status: 'failed', reason }));
  // `joined` is null until a success, so one expectation covers both outcomes.
  await waitFor(() => expect(result.current.joined ?? result.current.subscriptionError?.heading).toBe(told));
  mend();
});
