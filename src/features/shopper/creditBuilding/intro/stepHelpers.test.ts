/*
 * Runs both step helpers over the four combinations of order and method, with the SSN verified.
 * The joined strings rely on the keys coming in the order order, method, identity.
 */
import { secondVersionStepsOf, stepsOf } from './stepHelpers';

test.each([
  [false, false, 'active locked locked', 'active next locked'],
  [false, true, 'active locked locked', 'active done locked'],
  [true, false, 'done active locked', 'done active locked'],
  [true, true, 'done done active', 'done done done'],
])('order paid: %s, method set: %s', (has_completed_order, ach_primary_payment_method, first, second) => {
  const record = { vorpla_up_status: { has_completed_order, ach_primary_payment_method } };
  expect(Object.values(stepsOf(record)).join(' ')).toBe(first);
  expect(Object.values(secondVersionStepsOf(record, true)).join(' ')).toBe(second);
});
