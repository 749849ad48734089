/*
 * Links bank accounts to a member's wallet in two ways. Typed-in numbers give an account that
 * waits until two small deposits are confirmed, while a provider's account ids give accounts at
 * once. Both ways end in wallet.accounts; wallet.microdeposits counts the wrong tries of the
 * first, and wallet.linkedBanks remembers the ids seen by the second. Confirming needs the create
 * route to have run before.
 */
import { Hono } from 'hono';

import { isCard, newBank } from '../data/wallet';
import {
  done,
  member,
  readBody,
  recordsOf,
  Refusal,
  say,
  send,
  textOf,
  textsOf,
  type Body,
  type ServerEnv,
} from '../http';
import { newToken, newUuid } from '../ids';
import { findAccount, refreshMicrodeposits } from '../wallet';

/** Linking, describing and verifying bank accounts. */
export const bankAccountRoutes = new Hono<ServerEnv>();

const bankNumbers = {
  US: [
    { description: 'Account Number', descriptor: 'accountNumber' },
    { description: 'Routing Number', descriptor: 'routingNumber' },
  ],
  CA: [
    { description: 'Account Number', descriptor: 'accountNumber' },
    { description: 'Institution Number', descriptor: 'institutionNumber' },
    { description: 'Transit Number', descriptor: 'transitNumber' },
  ],
};
/**
 * Each descriptor in bankNumbers needs a pattern here, as the create route calls test on the entry
 * without checking that it exists.
 */
const numberForms: Record<string, RegExp> = {
  accountNumber: /^\d{4,17}$/,
  routingNumber: /^\d{9}$/,
  institutionNumber: /^\d{3}$/,
  transitNumber: /^\d{5}$/,
};

bankAccountRoutes.get('/v1/shopper/accounts/international/login-form', (c) => {
  // An empty countryCode falls back to the member's country, and whatever isn't CA then counts as
  // US.
  const country = (c.req.query('countryCode') || member(c).country) === 'CA' ? 'CA' : 'US';
  return send(c, {
    fields: bankNumbers[country],
    account_types: [
      { code: 2, name: 'Checking' },
      { code: 1, name: 'Savings' },
    ],
    currencies: [country === 'CA' ? 'CAD' : 'USD'],
    country_code: country,
    require_pad: country === 'CA',
  });
});

bankAccountRoutes.post('/v1/shopper/accounts/account/create', async (c) => {
  const { wallet } = member(c);
  const { fields, account_types } = await readBody(c);
  const given = recordsOf(fields);
  // If a descriptor is sent twice, the later value wins.
  const values = new Map(given.map((field) => [textOf(field.descriptor), textOf(field.value)]));
  // The fields sent decide the country, not the member's profile: a transit or institution number,
  // even an empty one, makes all three Canadian numbers required.
  const wanted =
    values.has('transitNumber') || values.has('institutionNumber') ? bankNumbers.CA : bankNumbers.US;
  const wrong = wanted.filter(
    ({ descriptor }) => !numberForms[descriptor].test(values.get(descriptor) ?? ''),
  );
  // All wrong fields are answered together, so the form can mark them at once. A missing or empty
  // one gets the text for required, a badly formed one the text for a wrong number.
  if (wrong.length > 0)
    throw new Refusal(
      400,
      Object.fromEntries(
        wrong.map(({ descriptor }) => [
          descriptor,
          [say(c, values.get(descriptor) ? 'bankNumberWrong' : 'required')],
        ]),
      ),
    );
  const routing = values.get('routingNumber');
  // This number and the next have nine digits and pass the pattern above, so they need refusals of
  // their own.
  if (routing === '000000000') throw new Refusal(400, { code: 'bank_not_supported' });
  if (routing === '111111111') throw new Refusal(400, { code: 'plaid_identity_required' });
  const types = recordsOf(account_types);
  // Only code 1 on the first account type gives savings; any other code, or no type at all, gives
  // checking.
  const account = newBank(
    'Lakeside Bank',
    (values.get('accountNumber') ?? '').slice(-4),
    newUuid(),
    types[0]?.code === 1 ? 'savings' : 'checking',
  );
  // Verifying demands state 2, so an account in state 1 can't be confirmed yet.
  wallet.accounts.push({ ...account, microdeposit_state: 1, status: 'verification_pending' });
  wallet.microdeposits.set(account.token, {
    wrongTries: 0,
    readyAt: Date.now() + c.get('state').options.depositsAfterMs,
  });
  return done(c);
});

/**
 * Must stay in ascending order, because the shopper's amounts are sorted before they are compared:
 * 45 and 32 become 32 and 45, and match.
 */
const DEPOSITS = [32, 45];
const MOST_DEPOSIT_TRIES = 3;

bankAccountRoutes.put('/v2/shopper/payment-method/verify/microdeposits', async (c) => {
  const { wallet } = member(c);
  // Has to run before the account's state is read below, so that the checks see the refreshed
  // state.
  refreshMicrodeposits(wallet);
  const { token, microdeposit } = await readBody(c);
  const refuse = (code: string) => new Refusal(400, { errors: [{ code: `microdeposit_${code}` }] });
  const { deposit_1, deposit_2 } = (microdeposit ?? {}) as Body;
  // An amount sent as text, such as "32", is no integer here. It is refused without using up a
  // try.
  if (!textOf(token) || !Number.isInteger(deposit_1) || !Number.isInteger(deposit_2))
    throw new Refusal(400, { errors: [{ code: 'bad_request' }] });
  const account = wallet.accounts.find((one) => one.token === token);
  if (!account) throw refuse('not_found');
  // The absence of microdeposit_state is what marks an account as verified, which is why success
  // deletes the field instead of setting another number.
  if (account.microdeposit_state === undefined) throw refuse('already_verified');
  const check = wallet.microdeposits.get(account.token);
  if (account.microdeposit_state !== 2 || !check) throw refuse('request_validation_failed');
  // Comes before the comparison, so the right amounts no longer help after three wrong tries.
  if (check.wrongTries >= MOST_DEPOSIT_TRIES) throw refuse('out_of_attempts');
  const amounts = [Number(deposit_1), Number(deposit_2)].sort((a, b) => a - b);
  if (amounts.some((amount, i) => amount !== DEPOSITS[i])) {
    check.wrongTries += 1;
    // The third wrong try already reports the end: wrongTries goes from 2 to 3, which reaches the
    // limit.
    throw refuse(check.wrongTries >= MOST_DEPOSIT_TRIES ? 'out_of_attempts' : 'amounts_did_not_match');
  }
  delete account.microdeposit_state;
  account.status = 'payable';
  return done(c);
});

bankAccountRoutes.get('/v4/bank-provider/config', (c) => {
  member(c);
  return send(c, { token: `link-local-${newToken()}` });
});

bankAccountRoutes.post('/v1/bank-provider/item', async (c) => {
  const { wallet } = member(c);
  const body = await readBody(c);
  const publicToken = textOf(body.token);
  const ids = textsOf(body.account_ids);
  if (!publicToken || ids.length === 0) throw new Refusal(400, { error: 'token_and_accounts_required' });
  if (publicToken.endsWith('-refused')) throw new Refusal(400, { code: 'bank_not_supported' });
  // Every id is looked up before an account is added, so known still tells at the end which ones
  // had been linked by an earlier request.
  const linked = ids.map((id) => ({
    id,
    known: wallet.accounts.find((one) => one.token === wallet.linkedBanks.get(id)),
  }));
  const accounts = linked.map(({ id, known }) => {
    if (known) return known;
    const [name, digit] = id.startsWith('northfield')
      ? ['Northfield Credit Union', '5']
      : ['Harborview Bank', '4'];
    // The last four digits in the id become the account's, filled up from the left: "northfield-7"
    // gives 5557, and a northfield id without digits gives 5555.
    const account = newBank(name, id.replace(/\D/g, '').slice(-4).padStart(4, digit));
    wallet.accounts.push(account);
    wallet.linkedBanks.set(id, account.token);
    return account;
  });
  const account = accounts.map((one) => ({
    token: one.token,
    account_short_id: one.account_short_id,
    account_type_name: one.account_type.name,
    institution_name: one.institution_name,
  }));
  // The status is 409 only if all ids were linked before; one new id makes it 200. The accounts
  // are listed in both cases.
  return send(c, { account }, linked.every(({ known }) => known) ? 409 : 200);
});

bankAccountRoutes.post('/v1/bank-provider/events', async (c) => {
  if (!textOf((await readBody(c)).event_name)) throw new Refusal(400, { event_name: ['required'] });
  return done(c);
});

const agreements = {
  en: 'I authorize Vorpla to debit my bank account for each payment on its due date. I can withdraw this agreement at any time.',
  es: 'Autorizo a Vorpla a debitar cada pago de mi cuenta bancaria en su fecha de vencimiento. Puedo retirar este acuerdo en cualquier momento.',
  fr: 'J’autorise Vorpla à débiter mon compte bancaire de chaque versement à sa date d’échéance. Je peux révoquer cet accord en tout temps.',
};
for (const path of ['/v1/accounts', '/v1/shopper/accounts']) {
  bankAccountRoutes.get(`${path}/agreement`, (c) => {
    // Two letters are enough to choose, so fr-CA gets the French text. Languages other than French
    // and Spanish get the English one.
    const language = (c.req.query('language') ?? '').slice(0, 2);
    const text = language === 'fr' || language === 'es' ? agreements[language] : agreements.en;
    return send(c, { agreement: `<p>${text}</p>` });
  });
  bankAccountRoutes.post(`${path}/account/pad`, async (c) => {
    const account = findAccount(member(c), textOf((await readBody(c)).account_token));
    if (isCard(account)) throw new Refusal(400, { error: 'not_a_bank_account' });
    return done(c);
  });
}
