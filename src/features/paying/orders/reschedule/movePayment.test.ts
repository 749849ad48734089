/*
 * Runs `movePayment` against a test store while requests or answers get lost, and checks which
 * outcome it reports. Each test starts with its own store, and `move` repeats one and the same
 * move, so that a second try can be compared with the first.
 */
import { get } from '@/core/http/client';
import { loseAnswers, loseRequests } from '@/testing/brokenLine';
import { phones, startTestStore, type TestStore } from '@/testing/testStore';
import { getPaymentRescheduleStatus } from '../model/ordersApi';
import type { Order } from '../model/types';
import { movePayment, type MoveOutcome } from './movePayment';

let app: TestStore;
let move: () => Promise<MoveOutcome>;

beforeEach(async () => {
  app = await startTestStore();
  await app.signIn(phones.ava);
  const { data } = await get<{ orders: Order[] }>('/v2/users/me/orders?per_page=50');
  const order = data.orders.find((one) => one.merchant_name === 'Northfold Outfitters' && !one.is_paid)!;
  const { payment_uuid } = order.payment_details[1];
  const day = (await getPaymentRescheduleStatus(payment_uuid)).possible_reschedule_dates.at(-1)!;
  move = () =>
    movePayment(order.order_uuid, payment_uuid, { new_due_date: day, reschedule_other_payments: false });
});
afterEach(() => app.stop());

// The patterns break writes and let reads through, so the order can still be looked up.
test.each([
  ['whose answer is lost', 'moved', () => loseAnswers(/^(POST|PUT) /)],
  ['that never arrives', 'unsent', () => loseRequests(/^(POST|PUT) /)],
])('a move %s is looked up, and is %s', async (_case, outcome, breakLine) => {
  const mend = breakLine();
  expect(await move().finally(mend)).toBe(outcome);
});

test('a move that could not be looked up is lost, and found when it is tried again', async () => {
  // This pattern matches every call, so the look-up fails as well.
  const mend = loseAnswers(/./);
  expect(await move().finally(mend)).toBe('lost');
  // The first try did reach the store: this one finds the payment due on that day already.
  expect(await move()).toBe('moved');
});
