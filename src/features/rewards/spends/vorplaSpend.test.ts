/*
 * Runs codes, spend lists and transfers through a whole test store, with a shopper signed in anew
 * before each test. Actions go in by dispatch, and the tests wait for the state to settle before
 * they look at it. Requests picked by a pattern can be lost on the way there, lose their answer,
 * or get a made-up one. Each such break returns a function that mends the line, to be called
 * before the next step that needs it whole.
 */
import { shopperLeft } from '@/core/store/shopperLeft';
import { getVorplaBalance } from '@/features/shopper/paymentMethods/model/paymentMethodsApi';
import { loseAnswers, loseRequests, answerWith } from '@/testing/brokenLine';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import { filterEarningsV2 } from './earningsFilterHelpers';
import { moveToBalance } from './transfer/useConvertSpendToBalance';
import { getVorplaSpendsEarningRequest, getVorplaSpendsRequest } from './model/vorplaSpendActions';
import { selectTotalAvailableSpendsInCents } from './model/spendSelectors';
import { getSpendEarnings } from './model/vorplaSpendApi';
import {
  applyPromoCodeRequest,
  clearPromoCode,
  getRecentActionWithEvidenceRequest,
  hideActionEvidenceModal,
  leavePromoCode,
} from './model/vorplaSpendPromoSlice';

/**
 * Narrow enough to break just the one request: the lists of spends still answer, and the look
 * after a lost answer depends on them.
 */
const REDEEM = /POST .*create-using-promo-code/;
const CONVERT = /POST .*convert-to-balance/;
const GOOD = { promoCode: 'vorpl-agood-00010', trackingID: '' };

let app: TestStore;
beforeEach(async () => {
  app = await startTestStore();
  await app.signIn(phones.ava);
});
afterEach(() => app.stop());

const promo = () => app.store.getState().vorplaSpendPromoSlice;
const held = () => app.store.getState().vorplaSpend;

/**
 * Waits for the code's own outcome only. The reload of the spends that follows it has to be
 * awaited apart.
 */
async function redeem(request = GOOD) {
  app.store.dispatch(applyPromoCodeRequest(request));
  await waitForState(app, ({ vorplaSpendPromoSlice }) => !vorplaSpendPromoSlice.isFetching);
}

test('a code counts once, however often it is pressed, and its spend is in the list', async () => {
  // This press is still on its way when `redeem` presses again. Had both been sent, the second
  // would have been refused as used and the amount would be 0.
  app.store.dispatch(applyPromoCodeRequest(GOOD));
  await redeem();
  expect(promo()).toMatchObject({ success: true, amount: 1000, promoCode: '', errorMessage: '' });
  await waitForState(app, ({ vorplaSpend }) => vorplaSpend.isAvailableFetching === 'done');
  // The 3298 that the shopper starts with and the code's 1000.
  expect(held().totalAvailableSpendsInCents).toBe(4298);

  // A refusal also wipes the earlier outcome: the amount goes from 1000 back to 0.
  await redeem();
  expect(promo()).toMatchObject({ success: false, amount: 0, errorMessage: 'promo_code_used' });
  await redeem({ ...GOOD, promoCode: 'nonsense' });
  expect(promo().errorMessage).toBe('promo_code_invalid');
});

test('a code whose answer was lost is found; one that never arrived can be sent again', async () => {
  // The code never reaches the service, so no new spend turns up and the outcome stays unknown.
  // The code isn't used up, which the second try below relies on.
  const mend = loseRequests(REDEEM);
  await redeem();
  mend();
  expect(promo()).toMatchObject({ success: false, errorMessage: 'unknown_status' });

  // Now the service counts the code and only its answer is lost. The amount and the expiry date
  // must then come from the new spend in the list.
  const mendAnswers = loseAnswers(REDEEM);
  await redeem();
  mendAnswers();
  expect(promo()).toMatchObject({ success: true, amount: 1000 });
  expect(promo().expirationDate).toMatch(/^\d\d\/\d\d\/\d\d$/);
});

test('a code counts also when nothing is said of what it gave', async () => {
  // The answer arrives without a body. That is still a success, with an amount of 0 rather than
  // none.
  const mend = answerWith(REDEEM, undefined);
  await redeem();
  mend();
  expect(promo()).toMatchObject({ success: true, amount: 0, errorMessage: '' });
});

test('a credit counts everywhere only if the service says so', async () => {
  const credit = { remaining_amount_in_cents: 100, expires_at: '2027-01-01T18:00:00Z', metadata_info: null };
  // Merchants of null mean every store. An empty list or a missing field doesn't, and such a
  // credit is left out. A null among the credits or among the merchants is passed over without
  // harm to the rest.
  const mend = answerWith(/spends.available/, [
    { ...credit, token: 'everywhere', merchants: null },
    { ...credit, token: 'no store', merchants: [] },
    { ...credit, token: 'untold' },
    { ...credit, token: 'one store', merchants: [{ uuid: 's', name: 'Store', logo: null }, null] },
    null,
  ]);
  const groups = filterEarningsV2(await getSpendEarnings(), 'none');
  mend();
  expect(groups.map(({ associatedSpends }) => associatedSpends.map(({ token }) => token))).toEqual([
    ['everywhere'],
    ['one store'],
  ]);
});

test('what can be spent isn’t told before it is known, and holds when a later load fails', async () => {
  const total = () => selectTotalAvailableSpendsInCents(app.store.getState());
  // Waits for any end, not for "done", because a load that fails is awaited here as well.
  const load = async () => {
    app.store.dispatch(getVorplaSpendsEarningRequest());
    await waitForState(app, ({ vorplaSpend }) => vorplaSpend.isAvailableFetching !== 'inProgress');
  };
  const loadInVain = async () => {
    const mend = loseRequests(/spends.available/, 500);
    await load();
    mend();
    expect(held().hasAvailableFailed).toBe(true);
  };
  await loadInVain();
  // Undefined and not 0, which would tell the shopper that there is nothing to spend.
  expect(total()).toBeUndefined();
  await load();
  expect(total()).toBe(3298);
  // The failure shows in `hasAvailableFailed`, while the total from the load before stays.
  await loadInVain();
  expect(total()).toBe(3298);
});

test('a rewarded action is told once, however often the service names it', async () => {
  async function newsOf(data: object | null) {
    const mend = answerWith(/recent-action/, { data });
    app.store.dispatch(getRecentActionWithEvidenceRequest());
    await waitForState(app, (state) => state.vorplaSpendPromoSlice.isFetchingActionEvidence === 'done');
    mend();
    return promo().recentActionWithEvidence;
  }
  const action = { spend_amount: 500, message: 'Thanks for your invitation' };
  expect(await newsOf(null)).toBeUndefined();
  expect(await newsOf(action)).toEqual(action);
  app.store.dispatch(hideActionEvidenceModal());
  // The service still names the action, but it has been shown and hidden, so it is no news.
  expect(await newsOf(action)).toBeUndefined();
  // Another amount, 700 instead of 500, is enough to make it a new action.
  const next = { ...action, spend_amount: 700 };
  expect(await newsOf(next)).toEqual(next);
});

test('an old outcome is gone for the next code; who left a code on its way is told where they are', async () => {
  await redeem();
  app.store.dispatch(clearPromoCode());
  expect(promo()).toMatchObject({ success: false, amount: 0, isLeft: false });

  // The code was used up above, so a refusal is on its way when the shopper leaves. It has to
  // reach them as a snack bar, since they no longer see the page of the code.
  app.store.dispatch(applyPromoCodeRequest(GOOD));
  app.store.dispatch(leavePromoCode());
  await waitForState(app, ({ snackBarGlobalSlice }) =>
    /has already been used/.test(snackBarGlobalSlice.props.text ?? ''),
  );
});

test('the history adds up to what is left, and the next shopper sees none of it', async () => {
  app.store.dispatch(getVorplaSpendsRequest());
  app.store.dispatch(getVorplaSpendsEarningRequest());
  // The two totals come from separate requests, so both must be in before they are compared.
  await waitForState(
    app,
    ({ vorplaSpend: { isAvailableFetching, isUnavailableFetching } }) =>
      isAvailableFetching === 'done' && isUnavailableFetching === 'done',
  );
  expect(held().totalSpendsInCents).toBe(held().totalAvailableSpendsInCents);
  app.store.dispatch(shopperLeft());
  expect(held()).toMatchObject({ spends: [], earnings: [], totalAvailableSpendsInCents: 0 });
});

// The transfer is worth 750: 4820 before and 5570 after. Counted twice, it would make 6320. If the
// request never arrives, the balance stays at 4820 and the outcome may not be called done.
test.each([
  ['answered', undefined, 'done', 5570],
  ['whose answer is lost', () => loseAnswers(CONVERT), 'done', 5570],
  ['that never arrives', () => loseRequests(CONVERT), 'unconfirmed', 4820],
])('a transfer %s is told truthfully, and moves the amount once', async (_, breakLine, kind, balance) => {
  const spend = (await getSpendEarnings()).find((one) => one.metadata_info?.transferrable_to_balance);
  const mend = breakLine?.();
  const move = () => moveToBalance({ spendUUID: spend!.token });
  // Moved twice while the line is still broken: the second try must tell the same as the first and
  // add nothing.
  expect(await move()).toMatchObject({ kind });
  expect(await move()).toMatchObject({ kind });
  mend?.();
  expect((await getVorplaBalance()).available_balance_in_cents).toBe(balance);
});
