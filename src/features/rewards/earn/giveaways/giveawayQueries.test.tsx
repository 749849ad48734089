/*
 * Runs the giveaway hooks against a test store in which a shopper has signed in, and checks what
 * they report when all goes well and when requests or answers get lost. Each test gets a store of
 * its own and waits for the profile first, because the hooks take the shopper's id, e-mail address
 * and phone number from it. The query client is the app's shared one, so cached answers outlive a
 * single hook.
 */
import type { PropsWithChildren } from 'react';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { queryClient } from '@/core/store/queryClient';
import { AlertHelper } from '@/core/utils/alertHelper';
import * as api from '../model/giveawayApi';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { loseAnswers, loseRequests } from '@/testing/brokenLine';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import { useMarketingGiveawayOptInStatus } from './giveawayQueries';
import { useGiveawayAPI } from './useGiveawayAPI';

/**
 * Reads app when it renders, so a hook may only be rendered once beforeEach has assigned it.
 */
const wrapper = ({ children }: PropsWithChildren) => (
  <Provider store={app.store}>
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  </Provider>
);
const ask = (userUUID?: string, slug?: string) =>
  renderHook(() => useMarketingGiveawayOptInStatus(userUUID, slug), { wrapper }).result;

let app: TestStore;
let ava: string;
beforeEach(async () => {
  app = await startTestStore();
  await app.signIn(phones.ava);
  app.store.dispatch(getProfile());
  // The profile request is dispatched without being awaited, so its id can't be read until the
  // store holds it.
  await waitForState(app, (state) => !!selectProfile(state));
  ava = selectProfile(app.store.getState())!.id!;
});
afterEach(() => app.stop());

async function takeSteps() {
  await api.setEmailSubscription(selectProfile(app.store.getState())!.email!);
  await api.setSMSSubscription('1', '4155550132');
}

test('who has entered a draw is told from who hasn’t, and from who can’t be told', async () => {
  const before = ask(ava, 'weekend-1');
  await waitFor(() => expect(before.current.data).toBe(false));
  await takeSteps();
  await api.optInGiveaway(ava, 'weekend-1');
  // Without this the second hook would start from the false cached under the same draw and
  // shopper.
  queryClient.clear();
  const after = ask(ava, 'weekend-1');
  await waitFor(() => expect(after.current.data).toBe(true));

  const mend = loseRequests(/exists/, 500);
  const unknown = ask(ava, 'weekend-2');
  await waitFor(() => expect(unknown.current.data).toBeNull());
  mend();
  // A missing id throws before any request is made, so it ends as an error and not as null.
  const nobody = ask(undefined, 'weekend-1');
  await waitFor(() => expect(nobody.current.isError).toBe(true));
});

/**
 * Matches only the POST, so the reload of the status after a failure still gets through.
 */
const ENTERING = /POST .*opt-ins/;

// In the first row only the answer is lost, so the reload finds the shopper entered. In the second
// the request is refused with 400, and the status stays as it was.
test.each([
  ['complete', 'We don’t know yet if that worked', () => loseAnswers(ENTERING)],
  ['ready', 'You’re not entered yet. Try again.', () => loseRequests(ENTERING, 400)],
])('after a failure the page is “%s” and says “%s”', async (status, told, breakLine) => {
  await takeSteps();
  const alerts: string[] = [];
  const removeHost = AlertHelper.setHost(({ title }) => alerts.push(title));
  const { result } = renderHook(
    () => useGiveawayAPI({ giveawayId: 1, isGuest: false, askToSignIn: jest.fn() }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.giveawaySubscriptionsStatus?.overall_status).toBe('ready'));
  const mend = breakLine();
  act(() => result.current.optInGiveawayCallback());
  await waitFor(() => expect(alerts).toEqual([told]));
  await waitFor(() => expect(result.current.giveawaySubscriptionsStatus?.overall_status).toBe(status));
  mend();
  removeHost();
});
