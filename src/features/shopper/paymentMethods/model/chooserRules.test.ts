/*
 * Checks the chooser's rules on a small set of accounts: which ones are listed, which one is
 * marked at first, and when a change counts as a move from bank to card. Each case overrides a few
 * fields of a shared default chooser.
 */
import { type ChooserAccounts, isMoveToCard, listChoices, presetOf } from './chooserRules';
import type { PaymentMethodAccount } from './types';

/**
 * Sets just the fields the rules read, hence the cast. Code 2 makes a bank account; 12 and 5 are
 * cards.
 */
const account = (token: string, code: number, status = 'payable') =>
  ({ token, account_type: { code, name: '' }, status }) as PaymentMethodAccount;

const bank = account('bank', 2);
const pendingBank = account('pending', 2, 'verification_pending');
const debit = account('debit', 12);
const credit = account('credit', 5);
/**
 * The debit card is in both lists to show that it is listed once, and the pending bank comes first
 * so that the preset has something to skip.
 */
const chooser = (change: Partial<ChooserAccounts>): ChooserAccounts => ({
  type: 'sched_payment',
  banks: [pendingBank, bank, debit],
  cards: [debit, credit],
  ...change,
});
const tokens = (accounts: PaymentMethodAccount[]) => accounts.map(({ token }) => token).join();

test.each([
  ['later instalments: banks and cards, each once', {}, 'pending,bank,debit,credit'],
  ['first instalments: cards alone', { type: 'first_payment' }, 'debit,credit'],
  ['all but the account that is to go', { curAcct: 'debit' }, 'pending,bank,credit'],
] as const)('%s', (_case, change, expected) => {
  expect(tokens(listChoices(chooser(change)))).toBe(expected);
});

// The last case gives a default as well: with no choices at all, even that isn't marked.
test.each([
  ['the default', { schedDefaultAccount: credit }, 'credit'],
  [
    'what pays now, when that is to change',
    { type: 'change_individual_payment', curScheduledAccount: debit },
    'debit',
  ],
  ['else the first that can be chosen', {}, 'bank'],
  ['nothing where there is nothing', { banks: [], cards: [], schedDefaultAccount: bank }, undefined],
] as const)('marked at first: %s', (_case, change, expected) => {
  expect(presetOf(chooser(change as Partial<ChooserAccounts>))?.token).toBe(expected);
});

test('only a move from a bank account to a card is told its fee', () => {
  expect(isMoveToCard(chooser({ schedDefaultAccount: bank }), credit)).toBe(true);
  expect(isMoveToCard(chooser({ schedDefaultAccount: debit }), credit)).toBe(false);
  expect(isMoveToCard(chooser({ schedDefaultAccount: bank }), bank)).toBe(false);
  expect(isMoveToCard(chooser({ type: 'first_payment', schedDefaultAccount: bank }), credit)).toBe(false);
});
