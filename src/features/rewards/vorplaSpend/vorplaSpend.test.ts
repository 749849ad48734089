/*
 * Checks redeeming, the totals of the spends and the transfer to the balance against a test store
 * that is started and signed in afresh for every test. The state is read only after a wait, since
 * the sagas work on after a dispatch. Lost requests and lost answers are played apart: in the
 * first case the service knows nothing, in the second it has done the work. The tests ask that the
 * shopper is told the difference and that nothing counts twice.
 */
import { shopperLeft } from '@/core/store/shopperLeft';
import { getVorplaBalance } from '@/features/shopper/paymentMethodManagement/model/paymentMethodsApi';
import { loseAnswers, loseRequests } from '@/testing/brokenLine';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import { moveToBalance } from './transfer/useConvertSpendToBalance';
import { getVorplaSpendsEarningRequest, getVorplaSpendsRequest } from './model/vorplaSpendActions';
import { getSpendEarnings } from './model/vorplaSpendApi';
import { applyPromoCodeRequest, clearPromoCode, leavePromoCode } from './model/vorplaSpendPromoSlice';

/**
 * These pick out the one request to break, so the reads that settle a lost answer still get
 * through.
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
 * `isFetching` falls with the code's outcome; the spends are loaded again only after that.
 */
async function redeem(request = GOOD) {
  app.store.dispatch(applyPromoCodeRequest(request));
  await waitForState(app, ({ vorplaSpendPromoSlice }) => !vorplaSpendPromoSlice.isFetching);
}

test('a code counts once, however often it is pressed, and its spend is in the list', async () => {
  // The first of two presses, with no wait between them. The 1000 below shows that the second
  // didn't turn the success into a refusal.
  app.store.dispatch(applyPromoCodeRequest(GOOD));
  await redeem();
  expect(promo()).toMatchObject({ success: true, amount: 1000, promoCode: '', errorMessage: '' });
  await waitForState(app, ({ vorplaSpend }) => vorplaSpend.isAvailableFetching === 'done');
  // Includes the code's 1000 once; a second count would give 5298.
  expect(held().totalAvailableSpendsInCents).toBe(4298);

  await redeem();
  expect(promo()).toMatchObject({ success: false, amount: 0, errorMessage: 'promo_code_used' });
  // A code that the service doesn't know is refused for another reason than a used one.
  await redeem({ ...GOOD, promoCode: 'nonsense' });
  expect(promo().errorMessage).toBe('promo_code_invalid');
});

test('a code whose answer was lost is found; one that never arrived can be sent again', async () => {
  // Nothing arrives, so looking for a new spend finds none. "unknown_status" stands for a failure
  // without a reason from the service.
  const mend = loseRequests(REDEEM);
  await redeem();
  mend();
  expect(promo()).toMatchObject({ success: false, errorMessage: 'unknown_status' });

  // The same code again, this time counted but unanswered. Success is read from the spend that has
  // newly appeared, and its date must be written as the service would write it, such as
  // "03/14/26".
  const mendAnswers = loseAnswers(REDEEM);
  await redeem();
  mendAnswers();
  expect(promo()).toMatchObject({ success: true, amount: 1000 });
  expect(promo().expirationDate).toMatch(/^\d\d\/\d\d\/\d\d$/);
});

test('an old outcome is gone for the next code; who left a code on its way is told where they are', async () => {
  await redeem();
  app.store.dispatch(clearPromoCode());
  expect(promo()).toMatchObject({ success: false, amount: 0, isLeft: false });

  // Already used by the first `redeem`, so this try is refused. As the shopper leaves before the
  // answer, the reason must come in the global snack bar.
  app.store.dispatch(applyPromoCodeRequest(GOOD));
  app.store.dispatch(leavePromoCode());
  await waitForState(app, ({ snackBarGlobalSlice }) =>
    /has been used/.test(snackBarGlobalSlice.props.text ?? ''),
  );
});

test('the history adds up to what is left, and the next shopper sees none of it', async () => {
  app.store.dispatch(getVorplaSpendsRequest());
  app.store.dispatch(getVorplaSpendsEarningRequest());
  // Waits for both loads: either one alone would leave a total that isn't filled yet.
  await waitForState(
    app,
    ({ vorplaSpend: { isAvailableFetching, isUnavailableFetching } }) =>
      isAvailableFetching === 'done' && isUnavailableFetching === 'done',
  );
  expect(held().totalSpendsInCents).toBe(held().totalAvailableSpendsInCents);
  // Signing out must empty the lists as well as the total, or the next shopper on the phone would
  // see them.
  app.store.dispatch(shopperLeft());
  expect(held()).toMatchObject({ spends: [], earnings: [], totalAvailableSpendsInCents: 0 });
});

// Each row gives the break, the kind of outcome and the balance at the end. A credit of 750 lifts
// 4820 to 5570, also when only the answer is lost. A request that never arrives is "unconfirmed"
// and leaves 4820.
test.each([
  ['answered', undefined, 'done', 5570],
  ['whose answer is lost', () => loseAnswers(CONVERT), 'done', 5570],
  ['that never arrives', () => loseRequests(CONVERT), 'unconfirmed', 4820],
])('a transfer %s is told truthfully, and moves the amount once', async (_, breakLine, kind, balance) => {
  // Looked up before the line breaks, as the spend is gone from this list once it has been moved.
  const spend = (await getSpendEarnings()).data.find((one) => one.metadata_info?.transferrable_to_balance);
  const mend = breakLine?.();
  const move = () => moveToBalance({ spendUUID: spend!.token });
  expect(await move()).toMatchObject({ kind });
  // Repeats the move with the same token. The kind must hold, and the balance below shows that no
  // second 750 was added.
  expect(await move()).toMatchObject({ kind });
  mend?.();
  expect((await getVorplaBalance()).data.available_balance_in_cents).toBe(balance);
});
