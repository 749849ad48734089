/*
 * Runs the checkout page against a test store and its service, from opening to what the lender has
 * booked. A test opens a checkout for an amount, acts on the page as a shopper would, and compares
 * the payments on record with those expected. Breakers from brokenLine make chosen calls fail on
 * the way, to show that nothing is booked or joined twice and that doubt is told as doubt. The
 * variables app, calls and undo are shared by the helpers and belong to one test at a time: calls
 * and undo are renewed before it, app by open.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { get, httpClient, post } from '@/core/http/client';
import { queryClient } from '@/core/store/queryClient';
import { createOnDemandPRCheckout } from '@/features/paying/virtualCards/model/virtualCardApi';
import { loadInitialDataRequest } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { loseAnswers, loseBodies, loseRequests } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, waitForState, type TestStore } from '@/testing/testStore';
import { stores } from '../../../../../server/data/stores';
import { checkoutPageFailed, setCheckout, updateNextSteps } from '../model/checkoutActions';
import { PurchaseRequestCheckoutView } from './PurchaseRequestCheckoutView';

jest.setTimeout(60_000);

/**
 * A single wait may take 15 seconds, while a whole test has 60, so a slow step doesn't use up the
 * time of the others.
 */
const patiently = { timeout: 15_000 };
let app: TestStore;
let calls: string[];
let undo: (() => void)[];
const onSingleUseCardCreated = jest.fn();
const onJoiningLumivoFromCheckout = jest.fn();
const onClose = jest.fn();

type Setting = { cohorts?: Record<string, boolean>; phone?: string; store?: string; isMean?: boolean };

/** By default for Ava, with no plan on offer. */
async function open(cents: number, { cohorts, phone = phones.ava, store, isMean }: Setting = {}) {
  app = await startTestStore({ cohorts: { pr_upsell: false, ...cohorts }, isMean });
  await app.signIn(phone);
  app.store.dispatch(loadInitialDataRequest());
  await waitForState(app, (state) => state.storeDirectory.firstDataRequestComplete);
  const merchant = stores.find(({ name }) => name === store)?.merchant_uuid;
  app.store.dispatch(
    setCheckout(
      await createOnDemandPRCheckout(cents, phone === phones.chloe ? 'CAD' : 'USD', 'online', merchant),
    ),
  );
  // Notes calls that were answered, as "post /path", with the method in lower case. It is put in
  // place after the checkout was created, so that call isn't among them, but those the page makes
  // are. Calls the test makes itself through the same client count too.
  const spy = httpClient.interceptors.response.use((answer) => {
    calls.push(`${answer.config.method} ${answer.config.url}`);
    return answer;
  });
  undo.push(() => httpClient.interceptors.response.eject(spy));
  return renderWithWrappers(<PurchaseRequestCheckoutView />, app, {
    params: { purchaseRequestAmount: cents, onSingleUseCardCreated, onJoiningLumivoFromCheckout, onClose },
    routes: ['PurchaseRequestCheckoutFailureView', 'PurchaseRequestCheckoutWebView'],
  });
}

// Clearing the mocks lets a test expect exactly one call of an opener, although the openers are
// shared by the whole file.
beforeEach(() => {
  jest.clearAllMocks();
  calls = [];
  undo = [];
});
// Breakers and spies sit on the shared HTTP client, and cached queries in a shared query client.
// Left in place, they would reach into the next test.
afterEach(async () => {
  undo.forEach((step) => step());
  queryClient.clear();
  await app.stop();
});

/**
 * Hands the mend back, so that a test can repair the line midway. It runs again after the test, so
 * a mend must bear being called twice. Since undo is renewed before the test starts, a line can be
 * broken before open.
 */
function breakLine(mend: () => void) {
  undo.push(mend);
  return mend;
}
/** The checkout is read as if nothing had been booked yet. */
function hideOrder() {
  // Only what the page reads is changed, and only the completion in it. The service keeps its
  // record, which booked reads from another address and so sees even while this is in place.
  const id = httpClient.interceptors.response.use((answer) =>
    /inside_popup/.test(answer.config.url ?? '')
      ? { ...answer, data: { ...answer.data, completion: undefined } }
      : answer,
  );
  return () => httpClient.interceptors.response.eject(id);
}
const answered = (call: RegExp) => calls.filter((one) => call.test(one)).length;
const see = (text: string | RegExp) => screen.findByText(text, {}, patiently);
/**
 * Finding by text fails when two elements carry the same words, so a test has to wait until only
 * the intended one is left.
 */
const press = async (text: string | RegExp) => fireEvent.press(await see(text));
const pressId = async (id: string) => fireEvent.press(await screen.findByTestId(id, {}, patiently));
const button = () => screen.getByTestId('complete-order-btn');
/**
 * Waits until the button is enabled, as a press on a disabled one would do nothing and the test
 * would fail much later, at a less telling place.
 */
async function complete() {
  await waitFor(() => expect(button()).toBeEnabled(), patiently);
  await act(async () => fireEvent.press(button()));
}
async function agreeAndComplete() {
  await pressId('agreements-checkbox');
  await complete();
}
async function applyPromo(code: string) {
  await pressId('promo-code-button');
  fireEvent.changeText(await screen.findByTestId('promo-code-input'), code);
  await pressId('apply-promo-code');
}
/** What the lender has booked, once the opener has its card. */
async function booked(opener = onSingleUseCardCreated) {
  await waitFor(() => expect(opener).toHaveBeenCalledTimes(1), patiently);
  const uuid = app.store.getState().purchaseRequestCheckout.checkout?.uuid;
  const { data } = await act(() =>
    get<{ completion: { payments_in_cents: number[]; single_use_card_token: string } }>(
      `/v3/api/checkout/${uuid}`,
    ),
  );
  expect(opener).toHaveBeenCalledWith(data.completion.single_use_card_token);
  return data.completion.payments_in_cents;
}

// In four parts 20003 cents are 5001, 5001, 5001 and 5000. The reductions are taken from the end:
// they empty the fourth payment and take 2070 off the third, 7070 together. The first is 448 above
// its share, for what is added to the order.
test('what is shown with promo, spends, balance, fee and add-on is what is booked, once for two presses', async () => {
  await open(20003, { store: 'Amazon' });
  await applyPromo('SAVE10');
  await see('(SAVE10)');
  for (const id of ['vorpla-spend-toggle', 'vorpla-balance-toggle', 'seel-toggle']) await pressId(id);
  ['$54.49', '$50.01', '$29.31', '$0.00'].forEach((amount, i) =>
    expect(screen.getByTestId(`installment-step-${i + 1}`)).toHaveTextContent(amount, { exact: false }),
  );
  expect(button()).toBeDisabled();
  await pressId('agreements-checkbox');
  // Both presses go to the same drawn button within one act, so the second arrives before a new
  // drawing could disable it. The counts of one then show that the second press started nothing.
  const drawn = button();
  await act(async () => [1, 2].forEach(() => fireEvent.press(drawn)));
  expect(await booked()).toEqual([5449, 5001, 2931, 0]);
  expect([/accepted$/, /decide-auth/, /finalize/].map(answered)).toEqual([1, 1, 1]);
});

// The first press is stopped by the unanswered upsell, the next one joins the plan and is refused.
// In four parts 8014 is 2004, 2004, 2003 and 2003, and the plan's 1500 comes off the last, leaving
// 503. The zero for users/me/subscriptions shows that a joining with a clear answer isn't looked
// up.
test('a refused authorisation is never finalized, and the retry doesn’t join the plan again', async () => {
  await open(8014, { cohorts: { pr_upsell: true } });
  await agreeAndComplete();
  await see('Choose yes or no to complete your order.');
  await pressId('upsell-yes');
  await press('Awesome!');
  await complete();
  await press('Try again');
  expect(answered(/finalize/)).toBe(0);
  await see('You’ve joined Vorpla Lumivo');
  await complete();
  expect(await booked(onJoiningLumivoFromCheckout)).toEqual([2004, 2004, 2003, 503]);
  expect(app.store.getState().purchaseRequestCheckout.serviceFee?.IsFeeWaived).toBe(true);
  expect([/^post .*\/subscription$/, /users\/me\/subscriptions/].map(answered)).toEqual([1, 0]);
});

// The consent given at the start belongs to the first offer. The new one has another key in
// useOrder, which clears the tick and disables the button until the shopper agrees again.
test('where another purchase has used the limit meanwhile, the next try is offered, and agreed to, anew', async () => {
  await open(32000);
  await pressId('agreements-checkbox');
  const other = await createOnDemandPRCheckout(30000, 'USD', 'online');
  const checkout = '/v3/api/checkout';
  const order = {
    checkout_uuid: other.uuid,
    payment_account_token: other.down_payment_account_uuid,
    scheduled_payment_account_token: other.scheduled_payment_account_uuid,
  };
  // Books the other purchase step by step, with terms and consent before authorisation. It happens
  // after the page has its offer, so that the offer is out of date when the order is placed.
  await act(async () => {
    await post(`${checkout}/decide-loan-terms/${other.uuid}`);
    await post('/v1/disclosure/user/v2/account_opening/accepted');
    await post(`${checkout}/decide-auth`, order);
    await post(`${checkout}/finalize`, order);
  });
  await complete();
  await press('Try again');
  await waitFor(() => expect(button()).toBeDisabled(), patiently);
  await agreeAndComplete();
  const [first, ...later] = await booked();
  expect(first).toBeGreaterThan(later[0]);
  // One of the three is the test's own call for the other purchase.
  expect(answered(/decide-loan-terms/)).toBe(3);
});

// The refusal comes after the joining, so the retry meets a shopper who already has the pass. Of
// 8023 the four parts are 2006, 2006, 2006 and 2005; the pass takes 300 off the last.
test('the store pass is joined once, however often the order is tried', async () => {
  await open(8023, { phone: phones.ben });
  await pressId('store-pass-checkbox');
  const mend = breakLine(loseRequests(/decide-auth/, 400));
  await agreeAndComplete();
  await press('Try again');
  await see('You’ve joined Orbix');
  mend();
  await complete();
  expect(await booked()).toEqual([2006, 2006, 2006, 1705]);
  expect(answered(/^post .*\/subscription$/)).toBe(1);
});

// The yes was never the shopper's, so the no has to win over it. Without the plan the first
// payment is 249 above its 2000, and nothing comes off the last.
test('a no to a plan that switches itself on stays a no', async () => {
  await open(8000, { cohorts: { pr_upsell: true, upsell_auto_enabled: true } });
  await press('Awesome!');
  await pressId('upsell-no');
  await agreeAndComplete();
  expect(await booked()).toEqual([2249, 2000, 2000, 2000]);
  expect(answered(/^post .*\/subscription$/)).toBe(0);
});

test('another plan is agreed to anew, and the order waits until the lender has it', async () => {
  await open(10000);
  await pressId('agreements-checkbox');
  await press('Change plan');
  await press('5 payments');
  await press('Continue');
  // Pressed without waiting, while the new plan is still on its way. The old consent must not
  // carry this press through, which the zero for decide-auth confirms.
  fireEvent.press(button());
  await screen.findByText('$22.49 today', {}, patiently);
  expect(button()).toBeDisabled();
  expect(answered(/decide-auth/)).toBe(0);
  await agreeAndComplete();
  expect(await booked()).toEqual([2249, 2000, 2000, 2000, 2000]);
});

test('choices whose answers were lost are taken back before the order: the one on screen is booked', async () => {
  await open(10000);
  await applyPromo('SAVE10');
  // The service carries out both changes, but the page doesn't hear of it and goes on showing four
  // payments with the promo. That is what has to be booked: 2500 each, 249 more on the first and
  // 1000 less on the last.
  const mend = breakLine(loseAnswers(/set-loan-term|delete-promo/));
  await press('Remove');
  await see('We couldn’t remove your promo code.');
  await press('Change plan');
  await press('1 payment');
  await press('Continue');
  await see(/We couldn’t change your plan/);
  mend();
  await agreeAndComplete();
  expect(await booked()).toEqual([2749, 2500, 2500, 1500]);
});

test('after a lost answer nothing is offered until the checkout could be read', async () => {
  await open(8000);
  await pressId('agreements-checkbox');
  // This breaker stays for the whole test, unlike the next one. The order is thus found by reading
  // the checkout and not by finalizing it a second time.
  breakLine(loseAnswers(/finalize/));
  const mend = breakLine(loseRequests(/inside_popup/));
  await complete();
  await see('We couldn’t confirm your order');
  await press('Check again');
  // Without this wait the missing button would prove nothing, as the look-up might still be
  // running.
  await waitForState(app, ({ purchaseRequestCheckout }) => !purchaseRequestCheckout.isLoading);
  expect(screen.queryByTestId('complete-order-btn')).toBeNull();
  mend();
  await press('Check again');
  expect(await booked()).toHaveLength(4);
  expect(answered(/finalize/)).toBe(1);
});

// The rows hold functions, since a breaker takes hold as soon as it is made and must not do so
// while the tests are only being listed.
test.each([
  ['nobody could confirm', () => loseRequests(/inside_popup/), 'We couldn’t confirm your order'],
  ['didn’t show yet', hideOrder, 'Try again'],
])('who leaves an order that %s hears of it once it shows', async (_what, breakLookUp, words) => {
  const { unmount } = await open(8000);
  await pressId('agreements-checkbox');
  breakLine(loseAnswers(/finalize/));
  const mend = breakLine(breakLookUp());
  await complete();
  await see(words);
  mend();
  unmount();
  // The page is gone by now, so the message is looked for in the store and not on the screen.
  await waitForState(app, ({ snackBarGlobalSlice }) =>
    JSON.stringify(snackBarGlobalSlice).includes('Your earlier request for $80.00 went through'),
  );
});

test('an order that is found at last, and leads out of the checkout, isn’t told once more', async () => {
  const { unmount } = await open(8000);
  await pressId('agreements-checkbox');
  breakLine(loseAnswers(/finalize/));
  const mend = breakLine(loseRequests(/inside_popup/));
  await complete();
  await see('We couldn’t confirm your order');
  mend();
  const dispatch = jest.spyOn(app.store, 'dispatch');
  // Leaves the page from within the opener, as an app that navigates on would. The leaving must
  // not be taken for giving up an order still in doubt.
  onSingleUseCardCreated.mockImplementationOnce(unmount);
  await press('Check again');
  await waitFor(() => expect(onSingleUseCardCreated).toHaveBeenCalledTimes(1), patiently);
  expect(dispatch.mock.calls.flat().filter(checkoutPageFailed.match)).toEqual([]);
});

// An answer without a body says neither yes nor no. The look-up doesn't find the order at first
// either, and still the page may speak only of doubt, because the booking stands.
test('an order that was taken without a word isn’t called failed, also where it doesn’t show yet', async () => {
  await open(8000);
  await pressId('agreements-checkbox');
  breakLine(loseBodies(/finalize/));
  const mend = breakLine(hideOrder());
  await complete();
  await see('We couldn’t confirm your order');
  mend();
  await press('Check again');
  expect(await booked()).toHaveLength(4);
  expect(answered(/finalize/)).toBe(1);
});

// Credits are an extra: neither their loading failure nor the missing switches hold up the order,
// and the button is enabled even before they are asked for again.
test('without the shopper’s credits the order goes on, and they can be asked for again', async () => {
  const mend = breakLine(loseRequests(/\/spends$/, 500));
  await open(8000);
  await see(/We couldn’t load your credits/);
  for (const credit of ['spend', 'balance'])
    expect(screen.queryByTestId(`vorpla-${credit}-toggle`)).toBeNull();
  await pressId('agreements-checkbox');
  expect(button()).toBeEnabled();
  mend();
  await press('Try again');
  await pressId('vorpla-balance-toggle');
  expect(screen.queryByText(/We couldn’t load your credits/)).toBeNull();
  await complete();
  expect(await booked()).toHaveLength(4);
});

test('from a service that leaves out what is empty, a plan is joined at the price and for the day that are shown', async () => {
  await open(8000, { cohorts: { pr_upsell: true }, isMean: true });
  await pressId('upsell-yes');
  await press('Awesome!');
  const { upsellProduct } = app.store.getState().purchaseRequestCheckout;
  // Takes year and day from the date and skips the month, which the page writes as a word and the
  // pattern matches as \w+. Number turns a day of "07" into 7, the way it is shown.
  const [year, , day] = upsellProduct!.RenewalDate.split(/[-T]/);
  await see(new RegExp(`^\\$9\\.99 today, then .* from \\w+ ${Number(day)}, ${year}`));
  await agreeAndComplete();
  expect(await booked(onJoiningLumivoFromCheckout)).toEqual([2000, 2000, 2000, 500]);
});

// The joining comes before the order and isn't undone by its failure, so the shopper has to be
// told. The upsell has to go, or the plan would be offered to someone who has it.
test('an order that breaks down after a plan was joined says that the plan stands', async () => {
  await open(8015, { cohorts: { pr_upsell: true } });
  await pressId('upsell-yes');
  await press('Awesome!');
  await agreeAndComplete();
  await see(/Your new plan is active/);
  expect(screen.queryByTestId('upsell-section')).toBeNull();
});

test('where staff let such an order be tried again, the new member keeps discount and fee, and pays for the plan once', async () => {
  const { navigation } = await open(8000, { cohorts: { pr_upsell: true } });
  await pressId('upsell-yes');
  await press('Awesome!');
  const mend = breakLine(loseRequests(/finalize/, 400));
  await agreeAndComplete();
  await see(/Your new plan is active/);
  mend();
  // An empty list no longer counts as declined, so the form returns with the joined plan. The
  // booking shows the plan's 1500 off the last payment and no 249 on the first.
  act(() => navigation.setParams({ declines: [] } as never));
  await complete();
  expect(await booked(onJoiningLumivoFromCheckout)).toEqual([2000, 2000, 2000, 500]);
  expect(answered(/^post .*\/subscription$/)).toBe(1);
});

test('a plan whose joining is in doubt is looked up before it is joined again', async () => {
  await open(8000, { cohorts: { pr_upsell: true } });
  await pressId('upsell-yes');
  await press('Awesome!');
  // The breakers match the method in capitals, whereas the recorded calls have it in lower case.
  const post = /POST .*\/subscription$/;
  // The plan is joined, but neither that answer nor the look-up gets through, so the page can't
  // tell whether it was.
  const mends = [loseAnswers(post), loseRequests(/users\/me\/subscriptions/)].map(breakLine);
  await agreeAndComplete();
  await see(/We couldn’t confirm your subscription/);
  mends.forEach((mend) => mend());
  // Starts the count afresh, so that the zero below speaks of the retry alone. The spy reads the
  // variable at each call and therefore fills the new list.
  calls = [];
  await complete();
  await booked(onJoiningLumivoFromCheckout);
  expect(answered(/^post .*\/subscription$/)).toBe(0);
});

// With the recording of consent broken, the order has to stop before authorisation. After the mend
// the retry notes the terms as shown and as accepted, once each, before the order goes through.
// All three boxes are needed, and nothing is added to the four payments of 2000.
test('no order without its recorded consent, also where noting the Canadian terms failed at first', async () => {
  const mend = breakLine(loseRequests(/disclosure\/user/));
  await open(8000, { phone: phones.chloe });
  await pressId('agreements-checkbox-1');
  await pressId('agreements-checkbox-2');
  expect(button()).toBeDisabled();
  await pressId('agreements-checkbox-3');
  await complete();
  await see('We couldn’t complete this order');
  await see('Check your connection and try again.');
  expect(answered(/decide-auth/)).toBe(0);
  mend();
  await complete();
  expect(await booked()).toEqual([2000, 2000, 2000, 2000]);
  expect([/terms_canada\/shown/, /terms_canada\/accepted/].map(answered)).toEqual([1, 1]);
});

test('documents that didn’t load can be asked for again', async () => {
  const mend = breakLine(loseRequests(/\/disclosures\//, 404));
  await open(8000);
  await see(/We couldn’t load your loan documents/);
  mend();
  await press('Try again');
  expect(await screen.findByTestId('agreements-checkbox', {}, patiently)).toBeOnTheScreen();
});

// The rows differ in nothing but the amount, which alone brings about the ending.
test.each([
  [8013, 'We can’t approve this purchase'],
  [8018, '4 payments (currently unavailable)'],
  [8019, 'We are sorry...'],
])('an amount of %i ends in "%s"', async (cents, text) => {
  await open(cents);
  expect(await see(text)).toBeOnTheScreen();
});

test('a decline that comes before the loan terms gets its reason from them', async () => {
  // Put in place before open, because the inspection belongs to the opening of the checkout. The
  // replaced answer names a decline but no reason, so the text seen must come from the loan terms.
  const id = httpClient.interceptors.response.use((answer) =>
    /inspect/.test(answer.config.url ?? '')
      ? { ...answer, data: { next_steps: ['hard_decline_check'] } }
      : answer,
  );
  undo.push(() => httpClient.interceptors.response.eject(id));
  await open(8013);
  expect(await see('We can’t approve this purchase')).toBeOnTheScreen();
});

// The reason is one the page has no words of its own for. It must fall back to a general text with
// a button to close, not to an empty page.
test('a decline without a layout has a way out', async () => {
  const { navigation } = await open(8000);
  await see('Review your loan terms');
  act(() => navigation.setParams({ declines: [{ type: 'lender', reason: 'unheard_of' }] } as never));
  expect(await see('We couldn’t complete this order')).toBeOnTheScreen();
  expect(screen.getByText('Close')).toBeOnTheScreen();
});

test.each([
  ['long-term financing', undefined],
  [
    'the same where the service names no step for it',
    ['need_to_select_payment_option', 'need_confirm_payment'],
  ],
])('%s goes on in the web checkout', async (_what, steps) => {
  const { navigation } = await open(30000, { store: 'Skyline Appliances' });
  await press('Long-term financing');
  // The second row replaces the steps with a list that names none for this financing, and has to
  // end in the same place as the first.
  if (steps) act(() => void app.store.dispatch(updateNextSteps(steps)));
  await press('Continue');
  await see('Confirm your information');
  // The chooser and the identity page both have a button with this word. Until the chooser has
  // closed there are two, and the press by text would fail.
  await waitFor(() => expect(screen.getAllByText('Continue').length).toBe(1), patiently);
  await press('Continue');
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'PurchaseRequestCheckoutWebView',
    params: { isOverrideOnDemandV2CheckoutUrl: true },
  });
  // Calls the handler as the web page would on failure. The checkout must then close once, with
  // its amount in cents.
  const { onFailure } = navigation.getCurrentRoute()?.params as { onFailure: () => void };
  onFailure();
  expect(onClose.mock.calls).toEqual([[30000]]);
});

// The way out is taken before any loan terms are asked for, and the opener is told to close with
// the amount.
test('a checkout that the lender ends leaves for the failure page', async () => {
  const { navigation } = await open(8017);
  await waitFor(
    () => expect(navigation.getCurrentRoute()?.name).toBe('PurchaseRequestCheckoutFailureView'),
    patiently,
  );
  expect(onClose.mock.calls).toEqual([[8017]]);
  expect(answered(/decide-loan-terms/)).toBe(0);
});
