/*
 * Builds the wallets that demo shoppers start with: cards, banks, a stored balance with its
 * history, and the state of bank verification. Seeded accounts take their tokens from seedUuid, so
 * the same owner and digits give the same token after every start, while newBank draws a random
 * one unless it is handed a token. Both wallet builders make the accounts they refer to first,
 * because defaults, refusals and microdeposits name them by token, and then overwrite fields of
 * emptyWallet.
 */
import { newUuid, seedUuid } from '../ids';
import type {
  PaymentMethodAccount,
  StoredBalanceTransaction,
} from '@/features/shopper/paymentMethods/model/types';
import type { Wallet } from '../state';
import { addDays, dueInDays, timeText } from '../time';

const AccountTypes = {
  savings: { code: 1, name: 'Savings' },
  checking: { code: 2, name: 'Checking' },
  creditCard: { code: 5, name: 'Credit Card' },
  debitCard: { code: 12, name: 'Debit Card' },
} as const;

/**
 * Every seeded card holds this same object, so changing it on one card would change it on the
 * others.
 */
export const convenienceFee = { amount_in_cents: 150, front_end_description: 'Convenience Fee' };

/**
 * Goes by the codes in AccountTypes, so a further kind of card has to be added here as well.
 */
export const isCard = (account: PaymentMethodAccount) => [5, 12].includes(account.account_type.code);

interface CardSeed {
  name: string;
  digits: string;
  type?: 'creditCard' | 'debitCard';
  institution: string;
  scheme: 'visa' | 'mastercard' | 'discover' | 'amex';
  expiresInMonths?: number;
  prepaid?: boolean;
}

export function seedCard(owner: string, seed: CardSeed): PaymentMethodAccount {
  const expiry = new Date();
  // The day goes to 1 before the month moves; from the 31st, a shorter month would spill into the
  // next. Months past December carry into the year: November (10) plus 30 is 40, which gives May
  // three years later.
  expiry.setUTCDate(1);
  expiry.setUTCMonth(expiry.getUTCMonth() + (seed.expiresInMonths ?? 30));
  return {
    token: seedUuid(`${owner} card ${seed.digits}`),
    account_short_id: seed.digits,
    account_type: AccountTypes[seed.type ?? 'debitCard'],
    display_name: seed.name,
    card_name: seed.name,
    institution_name: seed.institution,
    issuer_name: seed.institution,
    bank_logo_url: '',
    card_logo_url: `/pages/images/cards/${seed.scheme}.svg`,
    expiration_month: expiry.getUTCMonth() + 1,
    expiration_year: expiry.getUTCFullYear(),
    is_card_prepaid: Boolean(seed.prepaid),
    status: 'payable',
    created_at: dueInDays(-200),
    preference_fee: convenienceFee,
  };
}

export function newBank(
  institution: string,
  digits: string,
  token = newUuid(),
  type: 'checking' | 'savings' = 'checking',
): PaymentMethodAccount {
  return {
    token,
    account_short_id: digits,
    account_type: AccountTypes[type],
    display_name: `${institution} ${AccountTypes[type].name}`,
    card_name: '',
    institution_name: institution,
    issuer_name: institution,
    bank_logo_url: '/pages/images/banks/bank.svg',
    card_logo_url: '',
    expiration_month: 0,
    expiration_year: 0,
    is_card_prepaid: false,
    status: 'payable',
    created_at: timeText(Date.now()),
  };
}

/**
 * Builds new sets, maps and arrays on each call, so no two wallets share one.
 */
export const emptyWallet = (owner: string): Wallet => ({
  accounts: [],
  scheduledDefault: null,
  downDefault: null,
  hasDisabledAccounts: false,
  balance: { token: seedUuid(`${owner} balance`), cents: 0, movements: [] },
  refusedTokens: new Set(),
  microdeposits: new Map(),
  linkedBanks: new Map(),
  cardTickets: new Set(),
});

const bankSeed = (owner: string, institution: string, digits: string): PaymentMethodAccount => ({
  ...newBank(institution, digits, seedUuid(`${owner} bank ${digits}`)),
  created_at: dueInDays(-180),
});

/**
 * One load follows every second payment, so this list needs half as many entries as spentCents.
 */
const loadCents = [5000, 4000, 6000, 2500, 7500, 5000, 3000];
const spentCents = [1875, 2300, 1250, 3120, 2999, 1450, 2600, 1999, 3375, 2222, 1725, 2840, 1100, 2905];

/** 23 movements, newest first. The oldest one makes the settled ones add up to the balance. */
function seedMovements(balanceCents: number): StoredBalanceTransaction[] {
  const logos = { circular_logo_url: '/pages/images/vorpla.svg' };
  const load = (cents: number, status: 'pending' | 'settled'): StoredBalanceTransaction => ({
    post_date: '',
    destination: 'Vorpla balance',
    source: 'Debit Card •••• 4417',
    status_description: status,
    display_amount_in_cents: cents,
    logos,
  });
  const spent = (cents: number): StoredBalanceTransaction => ({
    post_date: '',
    destination: 'Order payment',
    source: 'Vorpla balance',
    status_description: 'settled',
    display_amount_in_cents: -cents,
    logos,
  });
  // Still pending, so it stays out of the settled sum below.
  const movements = [load(2000, 'pending')];
  spentCents.forEach((cents, i) => {
    movements.push(spent(cents));
    if (i % 2 === 1) movements.push(load(loadCents[(i - 1) / 2], 'settled'));
  });
  const settled = movements
    .filter((movement) => movement.status_description === 'settled')
    .reduce((sum, movement) => sum + movement.display_amount_in_cents, 0);
  // The loads above come to 33000 and the payments to 31760, which leaves 1240. A balance of 4820
  // therefore needs a last load of 3580; a balance under 1240 would make it negative.
  movements.push(load(balanceCents - settled, 'settled'));
  // Dates go by position, six days apart, which is why post_date stayed empty until here.
  return movements.map((movement, i) => ({ ...movement, post_date: addDays(dueInDays(-1), -6 * i) }));
}

export function avaWallet(): Wallet {
  const owner = 'ava';
  const debit = seedCard(owner, {
    name: 'Everyday Debit',
    digits: '4417',
    institution: 'Harborline Bank',
    scheme: 'visa',
  });
  const bank = bankSeed(owner, 'Harborline Bank', '6789');
  // Its status is payable like that of the other cards; what gets it turned down is its token in
  // refusedTokens, which authorise, finalize and buyGiftCard look up.
  const refused = seedCard(owner, {
    name: 'Summit Rewards',
    digits: '0002',
    type: 'creditCard',
    institution: 'Summit Card Co.',
    scheme: 'discover',
  });
  const onTheirWay = { ...bankSeed(owner, 'Juniper Credit Union', '3145'), microdeposit_state: 1 };
  const arrived = { ...bankSeed(owner, 'Prairie Savings', '7720'), microdeposit_state: 2 };
  for (const account of [onTheirWay, arrived]) account.status = 'verification_pending';
  // The balance and its history must be given the same cents, or the history won't add up to it. A
  // readyAt of Infinity is a time that never comes, and 0 is one long past.
  return {
    ...emptyWallet(owner),
    accounts: [
      debit,
      seedCard(owner, {
        name: 'Cobalt Credit',
        digits: '9021',
        type: 'creditCard',
        institution: 'Cobalt Bank',
        scheme: 'mastercard',
        expiresInMonths: 1,
      }),
      refused,
      seedCard(owner, {
        name: 'Pocket Prepaid',
        digits: '3308',
        institution: 'Pocket Money Inc.',
        scheme: 'visa',
        prepaid: true,
      }),
      bank,
      onTheirWay,
      arrived,
    ],
    scheduledDefault: bank.token,
    downDefault: debit.token,
    balance: { token: seedUuid('ava balance'), cents: 4820, movements: seedMovements(4820) },
    refusedTokens: new Set([refused.token]),
    microdeposits: new Map([
      [onTheirWay.token, { wrongTries: 0, readyAt: Infinity }],
      [arrived.token, { wrongTries: 0, readyAt: 0 }],
    ]),
  };
}

export function smallWallet(
  owner: string,
  institution: string,
  cardDigits: string,
  bankDigits: string,
  name = 'Everyday Debit',
): Wallet {
  const card = seedCard(owner, { name, digits: cardDigits, institution, scheme: 'visa' });
  const bank = bankSeed(owner, institution, bankDigits);
  // The bank is the default for scheduled payments and the card for down payments, which finalize
  // takes from cards only.
  return {
    ...emptyWallet(owner),
    accounts: [card, bank],
    scheduledDefault: bank.token,
    downDefault: card.token,
  };
}
