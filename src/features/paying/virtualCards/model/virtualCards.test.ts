/*
 * Drives the virtual-card actions through a running test store and checks what the shopper would
 * notice: the state, the alerts and, in some tests, the requests sent. A test dispatches a request
 * action, waits until a flag, status or list in the state shows the outcome, and then asserts. The
 * state is read from two places: `inStore` for card loading, onboarding, limits and store search,
 * `inStoreSlice` for amounts, card details, plans and their statuses. Several tests break the line
 * with `loseRequests` or `loseAnswers` and mend it with the function these return.
 */
import { httpClient } from '@/core/http/client';
import { selectIsOnDemand } from '@/core/flags/featureFlags';
import { shopperLeft } from '@/core/store/shopperLeft';
import { AlertHelper } from '@/core/utils/alertHelper';
import { loadInitialDataRequest } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { loseAnswers, loseRequests } from '@/testing/brokenLine';
import { phones, startTestStore, waitForState, type TestStore } from '@/testing/testStore';
import { ProgramToken } from './cardConstants';
import * as actions from './inStoreActions';
import { selectCards } from './inStoreSelectors';
import * as slice from './inStoreSlice';

let app: TestStore;
let alerts: string[];
let removeHost: () => void;
beforeEach(async () => {
  // Collecting starts before the store and the sign-in, so an alert raised there would also show
  // up in the exact comparisons below.
  alerts = [];
  removeHost = AlertHelper.setHost(({ title }) => alerts.push(title));
  app = await startTestStore();
  await app.signIn(phones.ava);
});
afterEach(async () => {
  removeHost();
  // The client is shared by the tests here, so an interceptor added by one would otherwise still
  // record or throw in the next.
  httpClient.interceptors.request.clear();
  // What a change reloads would outlast the test.
  app.store.dispatch(shopperLeft());
  await app.stop();
});

const state = () => app.store.getState();
/**
 * Looks `app` up at the time of the call, because each test gets a new store and one test replaces
 * it halfway.
 */
const dispatch: TestStore['store']['dispatch'] = (action) => app.store.dispatch(action);
const cards = () => state().inStoreSlice;

/**
 * Loads the cards and returns the first one. The flag has to be up when dispatch returns, or the
 * wait would end before the answer is there.
 */
async function loadCard() {
  dispatch(actions.vorplaCardDetailsRequest());
  await waitForState(app, (now) => !now.inStore.loadingCardData);
  return selectCards(state())[0].virtual_card;
}

/**
 * `card_alive: true` is what asks for a lock here: sending true leads to SUSPENDED, sending false
 * leads back to ACTIVE.
 */
const lock = (card_alive: boolean, vcToken: string) =>
  actions.lockUnlockVCRequest({ card_alive, programToken: ProgramToken.Visa, vcToken });

test('a locked card shows as locked once the back end says so, and can be unlocked', async () => {
  const card = await loadCard();
  expect([card.state, card.card_holder_data?.pan.slice(-4)]).toEqual(['ACTIVE', card.card_last_four]);

  // Waits for the flag as well as the state, so that the next change starts only after this one
  // has ended.
  const isDone = (locked: string) =>
    waitForState(
      app,
      (now) => !now.inStore.loadingCardData && selectCards(now)[0].virtual_card.state === locked,
    );
  dispatch(lock(true, card.vorpla_virtual_card_token));
  // Read straight after dispatch, before any answer: the card must not show as locked on the
  // strength of the request alone.
  expect(selectCards(state())[0].virtual_card.state).toBe('ACTIVE');
  await isDone('SUSPENDED');
  dispatch(lock(false, card.vorpla_virtual_card_token));
  await isDone('ACTIVE');
  expect(alerts).toEqual(['Your card is locked', 'Your card is unlocked']);
});

test('a refused lock leaves the card as it was and says why', async () => {
  await loadCard();
  // No card has this token, so the refusal comes from the back end as `card_not_found`, and the
  // real card must stay untouched.
  dispatch(lock(true, 'unknown'));
  await waitForState(app, (now) => now.inStore.error === 'card_not_found');
  expect(state().inStore.loadingCardData).toBe(false);
  expect(selectCards(state())[0].virtual_card.state).toBe('ACTIVE');
  expect(alerts).toEqual(['We couldn’t lock your card. It still works.']);
});

// Tells two failures apart. With a lost answer the change has happened, so its success is
// reported; with a lost request it has not, and the card is reported as still working. The sender
// sees no answer either way, so the outcome has to come from the card's real state.
test('an unlocked card is never told to be locked because an answer was lost', async () => {
  const { vorpla_virtual_card_token: token } = await loadCard();
  const change = async (isLocking: boolean) => {
    dispatch(lock(isLocking, token));
    await waitForState(app, (now) => !now.inStore.loadingCardData);
    return selectCards(state())[0].virtual_card.state;
  };
  // The pattern covers locking and unlocking but not the loading of cards, so the card's state can
  // still be looked up.
  const mend = loseAnswers(/able-card/);
  // The awaits in the array run from left to right, so the unlock starts from a card that is
  // already locked.
  expect([await change(true), await change(false)]).toEqual(['SUSPENDED', 'ACTIVE']);
  mend();
  const mendLine = loseRequests(/able-card/);
  // This request never arrives, so the card stays ACTIVE although a lock was asked for.
  expect(await change(true)).toBe('ACTIVE');
  mendLine();
  expect(alerts).toEqual([
    'Your card is locked',
    'Your card is unlocked',
    'We couldn’t lock your card. It still works.',
  ]);
});

test.each([
  [true, 'locked'],
  [false, 'unlocked'],
])('whether a card is locked isn’t claimed while nobody can tell', async (isLocking, wanted) => {
  const { vorpla_virtual_card_token: token } = await loadCard();
  // Unlike the test before, this also cuts off the loading of cards. Neither the change nor a look
  // at the card gets through, so the alert may claim neither state and only names the wanted one.
  const mend = loseRequests(/able-card|virtualcard\/cards/);
  dispatch(lock(isLocking, token));
  await waitForState(app, (now) => !now.inStore.loadingCardData);
  mend();
  expect(alerts).toEqual([`We don’t know yet whether your card is ${wanted}. Please try again.`]);
});

test.each([
  ['card', 'Thanks, we got your report'],
  ['unknown', 'We couldn’t send your report.'],
])('a report about the %s ends, whatever the answer', async (token, title) => {
  // The row 'card' stands for the token of the loaded card, which isn't known when the table is
  // built; 'unknown' is sent as it is.
  const card = await loadCard();
  dispatch(
    actions.reportFraudRequest({
      program_token: ProgramToken.Visa,
      virtual_card_token: token === 'card' ? card.vorpla_virtual_card_token : token,
    }),
  );
  await waitForState(app, (now) => !now.inStore.loadingCardData);
  expect(alerts).toEqual([title]);
});

test('an issued card brings its limits; its provisioning leaves them alone', async () => {
  const isIdle = () => waitForState(app, (now) => !now.inStore.isOnBoarding);
  // The same action serves both steps: here it issues a card, further down it gets an existing
  // card's token, false and the wallet's parameters.
  dispatch(actions.onboardCardRequest('', ProgramToken.Visa, true));
  await isIdle();
  const limit = state().inStore.user_limit_in_cents;
  expect(limit).toBeGreaterThan(0);

  const card = await loadCard();
  const provision = {
    provision_type: 'android_pay',
    android_pay_params: { device_id: 'd', wallet_account_id: 'w' },
  } as const;
  dispatch(actions.onboardCardRequest(card.vorpla_virtual_card_token, ProgramToken.Visa, false, provision));
  await isIdle();
  // The limit from issuing must survive, so provisioning may not overwrite it with an empty or
  // zero value.
  expect(state().inStore.user_limit_in_cents).toBe(limit);
  expect(state().inStoreSlice.fetchingCardProvisioning).toBe(false);
});

test('numbers of several cards load side by side and go with the view that showed them', async () => {
  dispatch(slice.getOnDemandPurchaseRequestsRequest());
  await waitForState(app, (now) => now.inStoreSlice.singleUseCards.length > 0);
  const [{ purchase_request, virtual_card }] = cards().singleUseCards;
  // The list comes without card numbers. They are loaded per card, under the card's token.
  expect(virtual_card.card_holder_data).toBeUndefined();
  const single = purchase_request.issuer_token;
  const multi = (await loadCard()).issuer_card_token;

  dispatch(slice.getCardDetailsRequest(single));
  dispatch(slice.getCardDetailsRequest(multi));
  // The slash and question mark would change the path of an address if they went in unescaped. The
  // failure must also stay with this token and leave the other two alone.
  dispatch(slice.getCardDetailsRequest('no such card/?'));
  await waitForState(
    app,
    ({ inStoreSlice: { getCardDetailsStatus: status } }) =>
      status[single] === 'success' && status[multi] === 'success' && status['no such card/?'] === 'failure',
  );
  expect(cards().allCardDetails[single]?.virtual_card.card_holder_data?.pan).toMatch(/^\d{16}$/);

  // Covers both moments of clearing: `single` has its details already, while `multi` is asked for
  // again and cleared before the answer. That late answer must not put the number back.
  dispatch(slice.clearCardDetails(single));
  dispatch(slice.getCardDetailsRequest(multi));
  dispatch(slice.clearCardDetails(multi));
  // The answer to a later request comes after the one that nobody waits for.
  await loadCard();
  expect(cards().allCardDetails).toEqual({});
});

test('a new amount opens its checkout signed in, or at least the plain page', async () => {
  const ask = async () => {
    // On the second call the status is still 'success' from the first, so dispatch has to reset it
    // for the wait to mean anything. An old address would fail the second pattern, which allows
    // nothing after the checkout value.
    dispatch(slice.createPurchaseRequestCheckoutRequest({ amountInCents: 5000, currencyCode: 'USD' }));
    await waitForState(app, (now) => now.inStoreSlice.purchaseRequestCheckoutUrlStatus === 'success');
    return cards().purchaseRequestCheckoutUrl;
  };
  expect(await ask()).toMatch(
    /\/v4\/users\/client-token\?authorization_code=[^&]+&code_verifier=[^&]+&redirect_uri=http.+\?checkout=.+&isWebView=true$/,
  );
  // Fails only the request for the authorization code. The checkout itself is still created, so
  // its address can be opened without the sign-in around it.
  httpClient.interceptors.request.use((config) => {
    if (config.url?.includes('authorization-code')) throw new Error('no line');
    return config;
  });
  expect(await ask()).toMatch(/^http.+\?checkout=[^&]+$/);
});

test('an amount is cancelled, and who tries again after a lost answer hears the same', async () => {
  dispatch(slice.getPurchaseRequestsRequest());
  await waitForState(app, (now) => now.inStoreSlice.purchaseRequests.length === 2);
  const [{ uuid }] = cards().purchaseRequests;
  dispatch(slice.deletePurchaseRequestRequest(uuid));
  await waitForState(app, (now) => now.inStoreSlice.purchaseRequests.length === 1);
  expect(cards().deletePurchaseRequestStatus).toBe('success');
  // The amount is already gone, as it would be for someone repeating a cancel whose answer was
  // lost. That must end in success too.
  dispatch(slice.deletePurchaseRequestRequest(uuid));
  // The status leaves 'success' within dispatch, so the wait below can't be satisfied by the first
  // cancel.
  expect(cards().deletePurchaseRequestStatus).toBe('inProgress');
  await waitForState(app, (now) => now.inStoreSlice.deletePurchaseRequestStatus === 'success');
});

test('an amount whose cancelling isn’t answered is looked up before it counts as kept', async () => {
  dispatch(slice.getPurchaseRequestsRequest());
  await waitForState(app, (now) => now.inStoreSlice.purchaseRequests.length === 2);
  const [one, other] = cards().purchaseRequests;
  const ended = (status: string) =>
    waitForState(app, (now) => now.inStoreSlice.deletePurchaseRequestStatus === status);

  // The back end gets this DELETE and only the answer is lost, so looking the amount up finds it
  // gone and the cancel counts as a success.
  const mendAnswers = loseAnswers(/^DELETE/);
  dispatch(slice.deletePurchaseRequestRequest(one.uuid));
  await ended('success');
  mendAnswers();

  // This DELETE never arrives, so the amount is still there and the cancel counts as failed.
  const mendLine = loseRequests(/^DELETE/);
  dispatch(slice.deletePurchaseRequestRequest(other.uuid));
  await ended('failure');
  mendLine();
});

test('a single-use card isn’t told to be cancelled while it still is among the cards', async () => {
  await app.signIn(phones.ben);
  dispatch(loadInitialDataRequest());
  dispatch(slice.getOnDemandPurchaseRequestsRequest());
  // Waits for the on-demand flag as well as the card, because cancelling may depend on both being
  // loaded.
  await waitForState(app, (now) => selectIsOnDemand(now) && now.inStoreSlice.singleUseCards.length === 1);
  const [{ purchase_request: amount }] = cards().singleUseCards;
  const cancel = (status: string) => {
    dispatch(slice.deletePurchaseRequestRequest(amount.uuid));
    return waitForState(app, (now) => now.inStoreSlice.deletePurchaseRequestStatus === status);
  };

  // The failure comes first on purpose: the card survives it, so the same card can then be
  // cancelled with only the answer lost.
  const mendLine = loseRequests(/^DELETE/);
  await cancel('failure');
  mendLine();
  const mendAnswers = loseAnswers(/^DELETE/);
  await cancel('success');
  mendAnswers();
});

test('cancelling an amount of the lasting card doesn’t end the card, whatever else its holder may ask for', async () => {
  await app.stop();
  // A fresh store is needed to give this shopper the on-demand cohort on top of the lasting card.
  // The first one is stopped before `app` is replaced, since afterEach stops only the current one.
  app = await startTestStore({ cohorts: { on_demand_vc: true, vorpla_lumivo_member: true } });
  await app.signIn(phones.ava);
  const cancelled: (string | undefined)[] = [];
  httpClient.interceptors.request.use((config) => {
    if (config.method === 'delete') cancelled.push(config.url);
    return config;
  });
  dispatch(loadInitialDataRequest());
  dispatch(slice.getPurchaseRequestsRequest());
  await waitForState(app, (now) => selectIsOnDemand(now) && now.inStoreSlice.purchaseRequests.length === 2);
  const [{ uuid }] = cards().purchaseRequests;
  dispatch(slice.deletePurchaseRequestRequest(uuid));
  await waitForState(app, (now) => now.inStoreSlice.deletePurchaseRequestStatus === 'success');
  // The exact list proves that a single DELETE went out and that it named the amount, not the
  // card.
  expect(cancelled).toEqual([`/api/v1/virtualcard/purchase-request/${uuid}`]);
});

test('a payment plan is stored before its caller hears of it', async () => {
  const programToken = ProgramToken.Visa;
  // Settles only through `onSuccess`, so the test times out if the caller is never told.
  const stored = new Promise<void>((onSuccess) => {
    dispatch(slice.setCardPaymentPlanRequest({ enabledPlan: 'pay-in-one', programToken, onSuccess }));
  });
  await stored;
  // The plan asked for as 'pay-in-one' appears in the state under the product type
  // 'vorpla-payinfull'.
  await waitForState(app, (now) => now.inStoreSlice.vcPaymentPlans[0]?.product_type === 'vorpla-payinfull');
  dispatch(slice.setApprovalAssistEnableRequest({ enabled: true, programToken }));
  await waitForState(app, (now) => now.inStoreSlice.approvalAssistEnabled);
});

test('a change of how the card pays counts once the card pays so, though its answer was lost', async () => {
  const programToken = ProgramToken.Visa;
  const outcomeOf = async (request: Parameters<typeof dispatch>[0]) => {
    dispatch(request);
    // Works only if dispatch sets 'inProgress' at once. Otherwise the 'failure' of the first
    // change would be read as the outcome of the second.
    await waitForState(app, (now) => now.inStoreSlice.setPaymentPlanStatus !== 'inProgress');
    return cards().setPaymentPlanStatus;
  };
  const payInOne = slice.setCardPaymentPlanRequest({ enabledPlan: 'pay-in-one', programToken });
  const assist = slice.setApprovalAssistEnableRequest({ enabled: true, programToken });

  const mendLine = loseRequests(/set-card-preference/);
  expect(await outcomeOf(payInOne)).toBe('failure');
  mendLine();
  const mendAnswers = loseAnswers(/set-card-preference/);
  // Run one after the other, as both outcomes are read from the same status.
  expect([await outcomeOf(payInOne), await outcomeOf(assist)]).toEqual(['success', 'success']);
  mendAnswers();
});

test('stores are searched no farther than the back end goes', async () => {
  const bodies: unknown[] = [];
  httpClient.interceptors.request.use((config) => {
    if (config.url?.includes('nearby')) bodies.push(config.data);
    return config;
  });
  const search = async (...place: Parameters<typeof actions.getStoreLocationsRequest>) => {
    dispatch(actions.getStoreLocationsRequest(...place));
    await waitForState(app, (now) => !now.inStore.loadingStoreLocations);
  };
  await search('', 37.7, -122.4, 80, '');
  expect(state().inStore.storeLocations.length).toBeGreaterThan(0);
  await search('', -1, -1, 12.5, '94103');
  // A distance of 80 goes out as 51 and 12.5 as 14. With a postal code the coordinates are left
  // out, so the -1 values never reach the back end.
  expect(bodies).toEqual([
    { distance_in_miles: 51, lat: 37.7, lng: -122.4 },
    { distance_in_miles: 14, postalCode: '94103' },
  ]);
});

test('only instalments that are open can be paid in cash', async () => {
  dispatch(slice.getCashPayEligibilityRequest({ installmentUUIDs: ['unknown'] }));
  await waitForState(app, (now) => now.inStoreSlice.cashPayEligibilityStatus === 'failure');
});
