/*
 * Runs the plan screens against a test store that is started afresh for each test. The tests cover
 * a declined card, a guest, and a renewal offer whose claim is lost on the way. They drive the
 * screens by presses or dispatched actions, then check what is shown and, for the declined card,
 * what the back end holds.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { queryClient } from '@/core/store/queryClient';
import { AuthV5Stack } from '@/features/auth/AuthV5Stack';
import { getProfile } from '@/features/menu/profile/profileActions';
import { getPaymentMethods, setFirstPayment } from '@/features/paymentMethodManagement/paymentMethodsApi';
import { getCohortGroupsRequest } from '@/features/storeDirectory/storeDirectorySlice';
import { loseRequests } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import { SubscriptionsOnboardingView } from './joining/screens/SubscriptionsOnboardingView';
import { VorplaPremiumView } from './managing/account/PlanAccountViews';
import { selectCohorts, selectPlanState, selectRenewOffer, selectShopperId } from './planSelectors';
import { getUserSubscriptions } from './subscriptionApi';
import * as plans from './vorplaPremiumSlice';

jest.mock('@/platform/appCheck', () => ({ requestAppCheckToken: jest.fn(async () => 'attested') }));
jest.setTimeout(40_000);
/**
 * Replaces the library's short default wait. Several such waits have to fit into the 40-second
 * limit of a test.
 */
const patiently = { timeout: 10_000 };

let app: TestStore;
/**
 * Does nothing until a test breaks requests. It isn't reset afterwards, so the function put here
 * must bear being called more than once.
 */
let mend = () => {};
beforeEach(async () => {
  app = await startTestStore();
});
// Mending here also restores requests when a test fails halfway. The query client is shared by the
// module's tests, so its cache is emptied between them.
afterEach(() => {
  mend();
  queryClient.clear();
  return app.stop();
});

/**
 * Resolves once the profile's id and at least one cohort are in the store. A shopper without
 * cohorts would never get past this wait.
 */
async function signIn(phone: string) {
  await app.signIn(phone);
  app.store.dispatch(getProfile());
  app.store.dispatch(getCohortGroupsRequest());
  await waitForState(app, (state) => !!selectShopperId(state) && selectCohorts(state).length > 0);
}

test('a refused card is told in the back end’s words, and joins nothing', async () => {
  await signIn(phones.ava);
  const { cards } = (await getPaymentMethods()).data;
  await setFirstPayment(cards.find((card) => card.account_short_id === '0002')!.token);
  renderWithWrappers(<SubscriptionsOnboardingView />, app);
  fireEvent.press(await screen.findByTestId('joinPlanButton', {}, patiently));
  await screen.findByText('Your payment didn’t go through', {}, patiently);
  expect(screen.getByText('Your bank declined this card. Choose another one to join.')).toBeTruthy();
  // Asks the back end itself, since the message alone wouldn't prove that nothing was joined.
  expect(await getUserSubscriptions('me')).toEqual([]);
});

test('a guest is offered to sign in, not to join', async () => {
  await app.chooseCountry('US');
  const door = renderWithWrappers(<AuthV5Stack />, app);
  fireEvent.press(await screen.findByText('Continue as guest'));
  await waitFor(() => expect(app.store.getState().splashSlice.isGuestUser).toBe(true), patiently);
  // Unmounted first, so that the queries below search the plan screen alone.
  door.unmount();
  renderWithWrappers(<SubscriptionsOnboardingView />, app);
  expect(await screen.findByText('Sign in or sign up', {}, patiently)).toBeTruthy();
  // Checked after the sign-in text has appeared, because the button would also be absent from a
  // screen still loading.
  expect(screen.queryByTestId('joinPlanButton')).toBeNull();
});

test('an offer that couldn’t be claimed is said so, and can be applied afterwards', async () => {
  await signIn(phones.ben);
  renderWithWrappers(<VorplaPremiumView />, app);
  const state = () => app.store.getState();
  // The non-null assertions below rely on both the offer and the subscription being loaded.
  await act(() =>
    waitForState(app, (root) => !!selectRenewOffer(root) && !!selectPlanState(root).userSubscription),
  );
  // The pattern matches the claim's POST to a cohort path and leaves the reactivation to go
  // through.
  mend = loseRequests(/^POST .*\/cohorts\//, 400);
  act(() => {
    const userId = selectShopperId(state())!;
    const offerCohort = selectRenewOffer(state())!.AcceptCohort;
    const subscriptionId = selectPlanState(state()).userSubscription!.ID;
    app.store.dispatch(plans.claimSubscriptionRenewOfferRequest({ userId, offerCohort }));
    app.store.dispatch(plans.reactivatePlanRequest({ userId, subscriptionId }));
  });
  await screen.findByText(/the discount wasn’t applied/, {}, patiently);
  // Has to come before the press, or the second claim would be lost as well.
  mend();
  fireEvent.press(screen.getByText('Apply it now'));
  await act(() => waitForState(app, (root) => !!selectRenewOffer(root)?.Accepted));
  expect(screen.queryByText(/the discount wasn’t applied/)).toBeNull();
});
