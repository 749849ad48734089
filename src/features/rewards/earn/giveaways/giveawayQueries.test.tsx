import type { PropsWithChildren } from 'react';
import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react-native';
import { queryClient } from '@/core/store/queryClient';
import * as api from '../model/giveawayApi';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { loseRequests } from '@/testing/brokenLine';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import { useMarketingGiveawayOptInStatus } from './giveawayQueries';

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
const ask = (userUUID?: string, slug?: string) =>
  renderHook(() => useMarketingGiveawayOptInStatus(userUUID, slug), { wrapper }).result;

let app: TestStore;
let ava: string;
beforeEach(async () => {
  app = await startTestStore();
  await app.signIn(phones.ava);
  app.store.dispatch(getProfile());
  await waitForState(app, (state) => !!selectProfile(state));
  ava = selectProfile(app.store.getState())!.id!;
});
afterEach(() => app.stop());

test('who has entered a draw is told from who hasn’t, and from who can’t be told', async () => {
  const before = ask(ava, 'weekend-1');
  await waitFor(() => expect(before.current.data).toBe(false));
  await api.setEmailSubscription(selectProfile(app.store.getState())!.email!);
  await api.setSMSSubscription('1', '4155550132');
  await api.optInGiveaway(ava, 'weekend-1');
  queryClient.clear();
  const after = ask(ava, 'weekend-1');
  await waitFor(() => expect(after.current.data).toBe(true));

  const mend = loseRequests(/exists/, 500);
  const unknown = ask(ava, 'weekend-2');
  await waitFor(() => expect(unknown.current.data).toBeNull());
  mend();
  const nobody = ask(undefined, 'weekend-1');
  await waitFor(() => expect(nobody.current.isError).toBe(true));
});
