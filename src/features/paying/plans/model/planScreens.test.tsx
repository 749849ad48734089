/*
 * Renders the join, manage, cancel and change pages with a real store and a test back end, and
 * drives them by presses as a shopper would. A test signs in, often breaks or rewrites some
 * requests, renders a page and then checks what is on screen, in the store or on the current
 * route. The running app and the repair of its broken requests are shared variables, replaced per
 * test and cleaned up afterwards. Cohorts decide which plans a shopper holds or may join, so they
 * are set before the sign-in.
 */
import type { ComponentType } from 'react';
import { act, fireEvent, screen, waitFor, waitForElementToBeRemoved } from '@testing-library/react-native';
import * as experiments from '@/platform/experiments';
import { httpClient } from '@/core/http/client';
import { queryClient } from '@/core/store/queryClient';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { AuthV5Stack } from '@/features/shopper/auth/AuthV5Stack';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import {
  getPaymentMethods,
  setFirstPayment,
} from '@/features/shopper/paymentMethods/model/paymentMethodsApi';
import { getCohortGroupsRequest } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { answerWith, loseAnswers, loseRequests } from '@/testing/brokenLine';
import { NavigationService } from '@/navigation/routes/service';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import { selectCohorts, selectShopperId } from '@/core/store/shopperSelectors';
import {
  PremiumAndLumivoOnboardingViewV2,
  PremiumOnboardingModalViewV2,
  VorplaLumivoOnboardingViewV2,
} from '../joining/JoinViews';
import { PremiumAndLumivoOnboardingPageV2 } from '../joining/PremiumAndLumivoOnboardingPageV2';
import { SubscriptionsOnboardingView } from '../joining/SubscriptionsOnboardingView';
import { VorplaPremiumView } from '../managing/account/PlanAccountViews';
import { PremiumCancelViewV2 } from '../managing/cancel/CancelledViews';
import { ChangeMyPlanView } from '../managing/changePlan/ChangeMyPlanView';
import {
  OrbixManageView,
  PremiumManageView,
  VorplaLumivoManageView,
} from '../managing/manage/PlanManageViews';
import { selectPlanState, selectRenewOffer } from './planSelectors';
import { getSubscriptionProducts, getUserSubscriptions } from './subscriptionApi';
import * as plans from './vorplaPremiumSlice';

// Jest lifts this call above the imports, so the modules under test already get the fixed token
// when they load.
jest.mock('@/platform/appCheck', () => ({ requestAppCheckToken: jest.fn(async () => 'attested') }));
jest.setTimeout(40_000);
/**
 * One wait may take 10 seconds, and a test has several in a row, which is why the limit for a
 * whole test is higher.
 */
const patiently = { timeout: 10_000 };

let app: TestStore;
/**
 * Does nothing until a test breaks something. It isn't set back between tests, and some tests also
 * call it themselves, so a repair put here has to bear being called more than once.
 */
let mend = () => {};
beforeEach(async () => {
  app = await startTestStore();
});
// The HTTP client and the query client outlive a test: a broken request or a cached answer that
// stayed behind would reach the next one. The promise is returned so that Jest waits until the app
// has stopped.
afterEach(() => {
  mend();
  jest.restoreAllMocks();
  queryClient.clear();
  return app.stop();
});

/**
 * Cohorts can only be given when the test store starts, so the one from beforeEach is stopped and
 * replaced. Call this before signing in and rendering, as both belong to the store of that moment.
 */
async function restartWith(cohorts: Record<string, boolean>) {
  await app.stop();
  app = await startTestStore({ cohorts });
}

const press = async (text: string | RegExp) => fireEvent.press(await screen.findByText(text, {}, patiently));

/**
 * Signing in alone leaves the shopper's id and cohorts unknown. Both are loaded here and waited
 * for, so that a page rendered next knows from its first render who is looking.
 */
async function signIn(phone: string) {
  await app.signIn(phone);
  app.store.dispatch(getProfile());
  app.store.dispatch(getCohortGroupsRequest());
  await waitForState(app, (state) => !!selectShopperId(state) && selectCohorts(state).length > 0);
}

test('a refused card is told in the back end’s words, and joins nothing', async () => {
  await signIn(phones.ava);
  const { cards } = await getPaymentMethods();
  // The card ending in 0002 is the one that the bank refuses, and as first payment method it is
  // the one that the join charges.
  await setFirstPayment(cards.find((card) => card.account_short_id === '0002')!.token);
  renderWithWrappers(<SubscriptionsOnboardingView />, app);
  fireEvent.press(await screen.findByTestId('joinPlanButton', {}, patiently));
  await screen.findByText('Your payment didn’t go through', {}, patiently);
  expect(screen.getByText('Your bank declined this card. Choose another one to join.')).toBeTruthy();
  // Asks the back end itself, because a store without a plan wouldn't prove that none was made.
  expect(await getUserSubscriptions('me')).toEqual([]);
});

test('who isn’t known yet can try again, and then join', async () => {
  // Uses the bare sign-in: the helper above waits for the shopper's id, which can't come while the
  // profile fails.
  await app.signIn(phones.ava);
  mend = loseRequests(/^GET .*\/shopper\/profile/, 500);
  renderWithWrappers(<SubscriptionsOnboardingView />, app);
  const retry = await screen.findByText('Try again', {}, patiently);
  // The line is mended before the press, or the second try would fail like the first.
  mend();
  fireEvent.press(retry);
  await waitFor(() => expect(screen.getByTestId('joinPlanButton')).toBeEnabled(), patiently);
});

test('a guest is offered to sign in, not to join', async () => {
  await app.chooseCountry('US');
  // Becoming a guest takes the real sign-in screens. They are unmounted afterwards, so that the
  // sign-in text found below can only come from the plan page.
  const door = renderWithWrappers(<AuthV5Stack />, app);
  fireEvent.press(await screen.findByText('Continue as guest'));
  await waitFor(() => expect(app.store.getState().splashSlice.isGuestUser).toBe(true), patiently);
  door.unmount();
  renderWithWrappers(<SubscriptionsOnboardingView />, app);
  expect(await screen.findByText('Sign in or sign up', {}, patiently)).toBeTruthy();
  expect(screen.queryByTestId('joinPlanButton')).toBeNull();
});

test('only the page that the experiment chose is shown, and counted', async () => {
  await signIn(phones.ava);
  jest.spyOn(experiments, 'getVariationName').mockResolvedValue('Control');
  const seen = jest.spyOn(GAEventCatalog.SubscriptionModalV2Funnel, 'JoinSubscriptionModalV2Showed');
  renderWithWrappers(<PremiumAndLumivoOnboardingPageV2 />, app);
  // This query fails when several elements match, so it also shows that no second join page is
  // mounted beside the chosen one.
  await screen.findByRole('checkbox', {}, patiently);
  expect(seen).toHaveBeenCalledTimes(1);
});

test('an offer that couldn’t be claimed is said so, and can be applied afterwards', async () => {
  await signIn(phones.ben);
  renderWithWrappers(<VorplaPremiumView />, app);
  const state = () => app.store.getState();
  // The page loads the offer and the subscription by itself. Both must be there, since the
  // dispatches below read them without a check for undefined.
  await act(() =>
    waitForState(app, (root) => !!selectRenewOffer(root) && !!selectPlanState(root).userSubscription),
  );
  // Only the claim is refused. The reactivation goes to another address and gets through, which
  // leaves a plan that runs again without its discount.
  mend = loseRequests(/^POST .*\/cohorts\//, 400);
  act(() => {
    const userId = selectShopperId(state())!;
    const offerCohort = selectRenewOffer(state())!.AcceptCohort;
    const subscriptionId = selectPlanState(state()).userSubscription!.ID;
    // Both are dispatched in one go, so the claim is still under way when the reactivation is
    // asked for.
    app.store.dispatch(plans.claimSubscriptionRenewOfferRequest({ userId, offerCohort }));
    app.store.dispatch(plans.reactivatePlanRequest({ userId, subscriptionId }));
  });
  await screen.findByText(/couldn’t confirm the discount/, {}, patiently);
  mend();
  fireEvent.press(screen.getByText('Apply it now'));
  await act(() => waitForState(app, (root) => !!selectRenewOffer(root)?.Accepted));
  expect(screen.queryByText(/couldn’t confirm the discount/)).toBeNull();
});

test('a membership that didn’t load isn’t called missing, and one without an end of its own ends with its period', async () => {
  await signIn(phones.ben);
  const repair = loseRequests(/^GET .*\/subscriptions\?/, 500);
  renderWithWrappers(<VorplaPremiumView />, app);
  await screen.findByText(/We couldn’t load your plan/, {}, patiently);
  repair();
  // Once the list loads again, its first subscription loses its end date on the way in, so the
  // page has to fall back on the renewal date.
  const id = httpClient.interceptors.response.use((answer) => {
    if (/\/subscriptions\?/.test(answer.config.url ?? '')) delete answer.data[0].EndDate;
    return answer;
  });
  // Takes the place of the earlier repair, which has been called already; what is left to undo is
  // the interceptor.
  mend = () => httpClient.interceptors.response.eject(id);
  await press('Try again');
  await screen.findByText(/^Ends/, {}, patiently);
  const { RenewalDate } = selectPlanState(app.store.getState()).userSubscription!;
  // A date such as 2031-04-09T00:00 splits into 2031, 04 and 09. The month is skipped because the
  // page may write it as a name, and Number turns 09 into 9, as the page shows it.
  const [year, , day] = RenewalDate.split(/[-T]/);
  expect(screen.getByText(new RegExp(`^Ends.* ${Number(day)}, ${year}`))).toBeOnTheScreen();
});

test('who has a card isn’t asked for one because it didn’t load', async () => {
  await signIn(phones.ben);
  const repair = loseRequests(/^GET .*\/payment-methods/, 500);
  mend = repair;
  renderWithWrappers(<VorplaPremiumView />, app);
  const note = await screen.findByText(/We couldn’t load your payment methods/, {}, patiently);
  repair();
  // The note is its own retry button: pressing it loads the payment methods again.
  fireEvent.press(note);
  await screen.findByText(/^•••• \d{4}$/, {}, patiently);
  expect(screen.queryByText(/We couldn’t load your payment methods/)).toBeNull();
});

test('another price that may not have arrived isn’t told as chosen, and shows once it has', async () => {
  // Only a member has a plan to change, and the cohort has to be there before the sign-in.
  await restartWith({ vorpla_premium_member: true });
  await signIn(phones.ava);
  const { navigation } = renderWithWrappers(<ChangeMyPlanView />, app);
  const held = () => selectPlanState(app.store.getState()).userSubscription?.Plan?.ID;
  await press('Select');
  const before = held();
  // The request reaches the back end and only the answers are lost, also those of a later look at
  // the subscriptions. The page therefore can't know whether the new price holds.
  const repair = loseAnswers(/subscriptions/);
  mend = repair;
  await press(/^Switch to \$/);
  await screen.findByText(/couldn’t confirm/, {}, patiently);
  // The shopper is still on the same page and the store still has the old plan: nothing was taken
  // for granted.
  expect([navigation.getCurrentRoute()?.name, held()]).toEqual(['Tested', before]);
  repair();
  // Nothing is pressed after the repair, so the store has to find out about the new plan by
  // itself.
  await waitForState(app, () => held() !== before);
});

test('who can’t reactivate a plan because it has ended isn’t taken for its member any more', async () => {
  await signIn(phones.ben);
  renderWithWrappers(<VorplaPremiumView />, app);
  // The id is read once the page has loaded the subscription, before the answers below make the
  // plan disappear.
  const { ID: subscriptionId } = await act(async () => {
    await waitForState(app, (root) => !!selectPlanState(root).userSubscription);
    return selectPlanState(app.store.getState()).userSubscription!;
  });
  const asked = jest.fn((config) => config);
  // Counts the loads of the cohorts. Either branch has to return the config, as axios sends what
  // the interceptor gives back.
  const watch = httpClient.interceptors.request.use((config) =>
    /v1.cohorts$/.test(config.url!) ? asked(config) : config,
  );
  // Together these play a plan that has ended: the reactivation finds nothing, the list is empty
  // and the cohorts no longer name a member. The last entry removes the counter, so one call
  // undoes all four.
  const mends = [
    loseRequests(/^PATCH .*\/subscriptions/, 404),
    answerWith(/\/subscriptions\?/, []),
    answerWith(/v1.cohorts$/, ['vorpla_premium_preview']),
    () => httpClient.interceptors.request.eject(watch),
  ];
  mend = () => mends.forEach((one) => one());
  act(() => void app.store.dispatch(plans.reactivatePlanRequest({ userId: 'me', subscriptionId })));
  expect(await screen.findByText('You aren’t a member of Premium', {}, patiently)).toBeTruthy();
  // Losing the membership has to reload the cohorts too, because the pages judge by them who is a
  // member.
  await act(() => waitForState(app, (root) => selectCohorts(root).join() === 'vorpla_premium_preview'));
  // The subscriptions may be loaded many times more.
  act(() => void app.store.dispatch(plans.getUserSubscriptionsRequest()));
  await act(() => waitForState(app, (root) => selectPlanState(root).subscriptionsStatus === 'done'));
  // A further load of the still empty list must not ask for the cohorts again, or each load would
  // bring another request.
  expect(asked).toHaveBeenCalledTimes(1);
});

test('an offer that was claimed elsewhere doesn’t reactivate the plan unasked', async () => {
  await signIn(phones.ben);
  app.store.dispatch(plans.getSubscriptionRenewOfferRequest({ userId: 'me' }));
  renderWithWrappers(<PremiumCancelViewV2 />, app);
  await screen.findByText('Claim offer and reactivate', {}, patiently);
  const offer = selectRenewOffer(app.store.getState())!;
  // Puts the accepted offer straight into the store, as a reload would after a claim on another
  // device. The act call runs the page's effects, so a reactivation started by one of them would
  // show in the next line.
  act(() => void app.store.dispatch(plans.getSubscriptionRenewOfferSuccess([{ ...offer, Accepted: true }])));
  expect(selectPlanState(app.store.getState()).fetchingReactivateSubscription).toBe(false);
});

test('plans that were on sale before the sign-in aren’t offered to somebody who can’t join them', async () => {
  // The first sign-in serves only to fetch the products. They are then put into the store of a
  // shopper without either preview cohort, as if they had been loaded earlier.
  await app.signIn(phones.ava);
  const products = await getSubscriptionProducts();
  await restartWith({ vorpla_premium_preview: false, vorpla_lumivo_preview: false });
  await signIn(phones.ava);
  app.store.dispatch(plans.getPremiumPlansSuccess(products));
  renderWithWrappers(<SubscriptionsOnboardingView />, app);
  expect(await screen.findByText('This plan isn’t available to you yet', {}, patiently)).toBeTruthy();
});

// A row names the callbacks that the opener passes and the calls that it should get. The page for
// both plans prefers the Orbix callback; without one it calls the general callback and adds which
// plan was joined. The last part of the title is the row's index, which tells the two rows for
// both plans apart.
test.each<[string, ComponentType, string[], unknown[][]]>([
  [
    'Lumivo',
    VorplaLumivoOnboardingViewV2,
    ['onJoiningSubscriptionSuccess', 'onJoiningSuccessFromAppToAppFlow'],
    [['onJoiningSubscriptionSuccess']],
  ],
  [
    'premium',
    PremiumOnboardingModalViewV2,
    ['onJoiningSubscriptionSuccess', 'onJoiningSuccessFromAppToAppFlow'],
    [['onJoiningSubscriptionSuccess']],
  ],
  [
    'both plans',
    PremiumAndLumivoOnboardingViewV2,
    ['onJoiningSubscriptionSuccess', 'onJoiningSuccessFromOrbix'],
    [['onJoiningSuccessFromOrbix']],
  ],
  [
    'both plans',
    PremiumAndLumivoOnboardingViewV2,
    ['onJoiningSubscriptionSuccess'],
    [['onJoiningSubscriptionSuccess', 'lumivo']],
  ],
])(
  'the join page of %s hands back to its opener once, and goes (%#)',
  async (_name, JoinPage, callbacks, expected) => {
    await signIn(phones.ava);
    const calls: unknown[][] = [];
    // Each callback records its own name and then its arguments, so one list shows which were
    // called, how often and with what.
    const params = Object.fromEntries(
      callbacks.map((name) => [name, (...given: unknown[]) => calls.push([name, ...given])]),
    );
    const { navigation } = renderWithWrappers(<JoinPage />, app, { routes: ['Opener'] });
    // The opener lies beneath the join page, as the page needs a route to go back to when it is
    // done.
    act(() => navigation.resetRoot({ index: 1, routes: [{ name: 'Opener' }, { name: 'Tested', params }] }));
    fireEvent.press(await screen.findByRole('checkbox', {}, patiently));
    fireEvent.press(screen.getByTestId('joinPlanButton'));
    const letsGo = await screen.findByText('Let’s go', {}, patiently);
    fireEvent.press(letsGo);
    // The second press hits the same button before the page has gone. It must neither call the
    // opener again nor go back a second time.
    fireEvent.press(letsGo);
    await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('Opener'), patiently);
    expect(calls).toEqual(expected);
  },
);

test('a new Lumivo member goes on to the checkout of the amount that was asked for, and then back to the store', async () => {
  await signIn(phones.ava);
  const { navigation } = renderWithWrappers(<VorplaLumivoOnboardingViewV2 />, app, {
    routes: ['Opener', 'PurchaseRequestCheckoutView', 'PurchaseRequestCheckoutWebView'],
  });
  // Connects the app's navigation service to this test's navigator, so that a move made through
  // the service changes the routes checked here.
  NavigationService.setTopLevelNavigator(navigation);
  // The amount is what makes the page go on to the checkout; with the callback alone it would
  // return to the opener, as in the rows above.
  const params = { onJoiningSubscriptionSuccess: () => undefined, purchaseRequestAmount: 5000 };
  act(() => navigation.resetRoot({ index: 1, routes: [{ name: 'Opener' }, { name: 'Tested', params }] }));
  fireEvent.press(await screen.findByRole('checkbox', {}, patiently));
  fireEvent.press(screen.getByTestId('joinPlanButton'));
  fireEvent.press(await screen.findByText('Let’s go', {}, patiently));
  // Either checkout route will do: the pattern matches the native view and the web view.
  await waitFor(
    () => expect(navigation.getCurrentRoute()?.name).toMatch('PurchaseRequestCheckout'),
    patiently,
  );
  const checkout = navigation.getCurrentRoute()!.params as { onSuccess: () => void };
  // The checkout itself isn't rendered here, so its success callback is called by hand, as if the
  // purchase had gone through.
  act(() => checkout.onSuccess());
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('Opener'), patiently);
  expect(app.store.getState().webBrowserSlice).toMatchObject({
    displayVCPurchaseAmountApprovedModal: true,
    displayCreatePurchaseRequestModal: false,
  });
});

// The name in a row does double duty: in lower case it builds the member cohort, so Premium gives
// vorpla_premium_member, and as it stands it picks the group of analytics events.
test.each<['Premium' | 'Lumivo' | 'Orbix', ComponentType, string, string]>([
  ['Premium', PremiumManageView, 'VorplaPremiumCancelPageV2', 'VorplaPremiumReactivationPageV2'],
  ['Lumivo', VorplaLumivoManageView, 'VorplaLumivoCancelPageV2', 'VorplaLumivoReactivationPageV2'],
  ['Orbix', OrbixManageView, 'OrbixCancelPage', 'OrbixReactivationPage'],
])(
  '%s is cancelled and reactivated with its own events and pages',
  async (name, ManagePage, cancelled, reactivated) => {
    await restartWith({ [`vorpla_${name.toLowerCase()}_member`]: true, perk_failed: true });
    await signIn(phones.ava);
    // The spies are in place before the page renders. Their order is that of the counts at the
    // end: click and success of the cancellation, then of the reactivation.
    const events = (
      [
        'CancelSubscriptionClicked',
        'CancelSubscriptionSuccess',
        'ReactivateSubscriptionClicked',
        'ReactivateSubscriptionSuccess',
      ] as const
    ).map((event) => jest.spyOn(GAEventCatalog.Subscriptions[name], event));
    const { navigation } = renderWithWrappers(<ManagePage />, app, { routes: [cancelled, reactivated] });
    const reaches = (route: string) =>
      waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe(route), patiently);
    await press(/^Cancel (membership|Orbix)/);
    await reaches(cancelled);
    // Back on the manage page the same plan is now cancelled, so the button to reactivate it has
    // taken the other's place.
    act(() => navigation.goBack());
    await press(/^Reactivate/);
    await reaches(reactivated);
    expect(events.map(({ mock }) => mock.calls.length)).toEqual([1, 1, 1, 1]);
  },
);

// A row lists the buttons that lead to the card form, the fields to fill and the text by which the
// card is known afterwards. Editing changes only the expiry: 1131 is read as month 11 of 2031.
test.each([
  [
    ['Use another card', 'Add a card'],
    { cardNumber: '5555555555554444', expiry: '1230' },
    /4444, expires 12/,
  ],
  [['Edit card'], { expiry: '1131' }, /6612, expires 11\/2031/],
])('a plan’s payment method, after %j: the next choice knows the card', async (steps, values, card) => {
  await signIn(phones.ben);
  renderWithWrappers(<VorplaPremiumView />, app);
  await press('•••• 6612');
  for (const step of steps) await press(step);
  // The form can be on screen before its billing addresses and its token have loaded. Saving needs
  // both, so typing waits for them.
  await waitFor(() => {
    const { billingAddresses, accountCreationToken } = app.store.getState().paymentMethodManagement;
    expect(billingAddresses.length && accountCreationToken).toBeTruthy();
  }, patiently);
  // The keys are the test ids of the fields. The security code is typed in both cases, as an edit
  // asks for it as well.
  Object.entries({ ...values, cvc: '123' }).forEach(([field, text]) =>
    fireEvent.changeText(screen.getByTestId(field), text),
  );
  fireEvent.press(screen.getByTestId('saveCard'));
  await waitForElementToBeRemoved(() => screen.queryByTestId('saveCard'), patiently);
  // After an added card the choice is still open and says so. Otherwise it has closed, and is
  // opened again to read the card from it.
  if (!screen.queryByText('Your card was added.')) await press('•••• 6612');
  expect(await screen.findByText(card, {}, patiently)).toBeTruthy();
});
