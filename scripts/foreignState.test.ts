/*
 * Runs the lint rule on short snippets under a made-up file path and compares the slices it
 * refuses, against the owners read from the real root reducer.
 */
import { Linter, type Rule } from 'eslint';

const rule = jest.requireActual<Rule.RuleModule>('./foreignState');

/**
 * The rule's message begins with the slice, so its first word is enough to tell which read was
 * refused.
 */
const refusedIn = (filename: string, code: string) =>
  new Linter()
    .verify(code, [{ plugins: { local: { rules: { rule } } }, rules: { 'local/rule': 'error' } }], {
      filename,
    })
    .map(({ message }) => message.split(' ')[0]);

/**
 * Lies in the folder that owns `orderManagement`, which is why that slice is never in the expected
 * lists.
 */
const orders = 'src/features/paying/orders/list/rows.js';

test.each([
  ['read', 'useAppSelector((state) => state.inStore.cards)', ['inStore']],
  ['read by another name', 'useAppSelector((all) => all.inStore.cards)', ['inStore']],
  ['destructured', 'useAppSelector(({ inStore, orderManagement }) => inStore.cards)', ['inStore']],
  ['taken from the store', 'const { menu, splash } = store.getState()', ['menu', 'splash']],
  ['its own', 'useAppSelector((state) => state.orderManagement.orders)', []],
  ['no state', 'const { menu } = props; show(props.menu)', []],
])('a slice that is %s', (_, code, refused) => {
  expect(refusedIn(orders, code)).toEqual(refused);
});
