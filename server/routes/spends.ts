/*
 * Answers for the rewards a shopper can spend: lists them, moves one to the balance, redeems promo
 * codes, and reports earnings and store deals. State lives in the book that `spendBookOf` gives
 * for a shopper, with its history, earnings, transferred tokens and redeemed codes. Reading routes
 * reshape that book and the usable spends for the app. The two writing routes go through their
 * refusals first, then note the token or code as used, and then move money.
 */
import { Hono } from 'hono';

import type {
  RewardEarning,
  Spend,
  SpendDeal,
  SpendTransaction,
} from '@/features/rewards/spends/model/types';

import {
  addSpend,
  moveSpend,
  spendBookOf,
  spendKinds,
  usableSpends,
  wordingIn,
  type HeldSpend,
  type SpendKind,
} from '../data/spends';
import {
  done,
  localeOf,
  member,
  notFound,
  numberInQuery,
  pageOf,
  readBody,
  Refusal,
  send,
  textOf,
  type Call,
  type ServerEnv,
} from '../http';
import type { Locale } from '../locales';
import { heldCredits } from '../lender/loans';
import { sum } from '../orderBook';
import { lumivoPicture } from '../pages/pictures';
import { moveBalance } from '../wallet';
import { toAnswer, visibleStores } from './stores';

export const spendRoutes = new Hono<ServerEnv>();

const nameOf = (c: Call, kind: SpendKind) => wordingIn(localeOf(c) as Locale, spendKinds[kind].name);

/**
 * An empty `stores` goes out as null, not as an empty list. `details` is spread last, so a display
 * string in it wins over the title, which in turn wins over the translated name of the kind.
 */
const asSpend = (c: Call, spend: HeldSpend): Spend => ({
  token: spend.token,
  remaining_amount_in_cents: spend.remainingCents,
  expires_at: spend.expiresAt,
  created_at: spend.createdAt,
  merchants:
    spend.stores.length === 0
      ? null
      : spend.stores.map((store) => ({
          uuid: store.merchant_uuid,
          name: store.name,
          logo: store.circular_logo_url,
        })),
  source_type_id: spendKinds[spend.kind].id,
  source_display_string: nameOf(c, spend.kind),
  metadata_info: {
    preferred_display_string: spend.title ?? nameOf(c, spend.kind),
    preferred_card_display_string: spend.title ?? nameOf(c, spend.kind),
    ...spend.details,
  },
});

spendRoutes.get('/v5/spends/available', (c) =>
  send(
    c,
    usableSpends(member(c)).map((spend) => asSpend(c, spend)),
  ),
);

spendRoutes.get('/v5/spends/unavailable', (c) => {
  const shopper = member(c);
  // Credits held by loans get the same fields as history entries, with `kind` undefined and the
  // store as `title`, so that one mapping below serves both.
  const held = heldCredits(shopper, 'spend').map(({ cents, since, store }) => ({
    created_at: since,
    description: 'Purchase' as const,
    amount_in_cents: cents,
    is_pending_for_purchase_request: true,
    kind: undefined,
    title: store,
  }));
  // Held credits come first. `kind` and `title` are split off here and don't go out themselves;
  // `merchant_name` is made from the title, else from the name of the kind, else it is empty.
  return send(
    c,
    [...held, ...spendBookOf(shopper).history].map(
      ({ kind, title, ...entry }) =>
        ({
          ...entry,
          currency_code: shopper.country === 'CA' ? 'CAD' : 'USD',
          merchant_name: title ?? (kind ? nameOf(c, kind) : ''),
        }) satisfies SpendTransaction,
    ),
  );
});

/** Codes and rewards belong to an account, so a guest has none yet. */
spendRoutes.get('/v5/guest-spend/available', (c) => {
  const { shopper } = c.get('caller');
  const spends = shopper ? usableSpends(shopper) : [];
  return send(c, { total_amount_in_cents: sum(spends.map((spend) => spend.remainingCents)) });
});

/** All that was ever earned. */
spendRoutes.get('/v3/tracking/total-vorpla-spends', (c) => {
  const earned = spendBookOf(member(c)).history.filter(({ description }) => description === 'Created');
  return send(c, sum(earned.map((entry) => entry.amount_in_cents)));
});

spendRoutes.get('/v3/tracking/recent-action-with-evidence', (c) =>
  send(c, { data: spendBookOf(member(c)).news }),
);

spendRoutes.post('/v5/spends/convert-to-balance/:token', (c) => {
  const shopper = member(c);
  const { transferredTokens } = spendBookOf(shopper);
  const token = c.req.param('token');
  // Checked before the search, so a repeated call gets 409 whatever has become of the emptied
  // spend. Nothing is awaited between this check and the `add` below, so two calls can't both
  // pass.
  if (transferredTokens.has(token)) throw new Refusal(409, { error: 'already_transferred' });
  const spend = usableSpends(shopper).find((one) => one.token === token);
  if (!spend) throw notFound('spend');
  if (!spend.details.transferrable_to_balance) throw new Refusal(400, { error: 'not_transferable' });
  // Read once, before `moveSpend` is called, so that the same sum leaves the spend and reaches the
  // balance: 1500 goes out as -1500 and comes in as 1500.
  const cents = spend.remainingCents;
  transferredTokens.add(token);
  moveSpend(shopper, spend, -cents, 'Vorpla balance');
  moveBalance(shopper, cents, { source: 'Vorpla Spend' });
  return done(c);
});

const CODE_DAYS = 60;
/**
 * Cents by code. Keys must be capital letters and digits, because the route below strips and
 * capitalises what was typed: "vorpla-good 00010" finds VORPLAGOOD00010 and its 1000 cents.
 */
const codes: Record<string, number> = { VORPLAGOOD00010: 1000 };
/** Somebody else was quicker. */
const usedUp = ['VORPLAUSED00010'];

/** "2026-03-14T18:00:00Z" as "03/14/26". */
const shortDay = (time: string) => `${time.slice(5, 7)}/${time.slice(8, 10)}/${time.slice(2, 4)}`;

spendRoutes.post('/v3/tracking/attributions/create-using-promo-code', async (c) => {
  const shopper = member(c);
  const code = textOf((await readBody(c)).promo_code)
    .replace(/[^a-z0-9]/gi, '')
    .toUpperCase();
  const { redeemedCodes } = spendBookOf(shopper);
  // Used codes are told apart before unknown ones: a code in `usedUp` isn't in `codes` and would
  // otherwise be reported as invalid.
  if (redeemedCodes.has(code) || usedUp.includes(code))
    throw new Refusal(400, { err_message: 'promo_code_used' });
  if (!Object.hasOwn(codes, code)) throw new Refusal(400, { err_message: 'promo_code_invalid' });
  redeemedCodes.add(code);
  const spend = addSpend(shopper, { cents: codes[code], days: CODE_DAYS, kind: 'promoCode' });
  return send(c, {
    vorpla_spend_amount: spend.originalCents,
    vorpla_spend_expiry_date: shortDay(spend.expiresAt),
  });
});

spendRoutes.get('/rewards/v1/earnings', (c) => {
  const { pending, cancelled } = spendBookOf(member(c));
  const isAsked = (kind: string) => c.req.query(`only_${kind}`) === 'true';
  // Without a filter, pending rows come before cancelled ones. If both filters are 'true', pending
  // wins.
  let rows: RewardEarning[] = [...pending, ...cancelled];
  if (isAsked('pending')) rows = pending;
  else if (isAsked('disqualified')) rows = cancelled;
  const page = pageOf(rows, numberInQuery(c, 'page', 1), numberInQuery(c, 'limit', 10));
  // `source` is translated for cashback only: the app knows gas and dining by the English "Gas & Dining".
  const named = page.rows.map((row) =>
    row.source_type_id === spendKinds.cashback.id ? { ...row, source: nameOf(c, 'cashback') } : row,
  );
  return send(c, { ...page, rows: named });
});

/** What a gas station or restaurant pays back isn't settled yet, and is shown without an amount. */
spendRoutes.get('/rewards/v1/total-pending-spends', (c) => {
  const known = spendBookOf(member(c)).pending.filter(
    (one) => one.source_type_id !== spendKinds.gasAndDining.id,
  );
  return send(c, { total_pending_in_cents: sum(known.map((one) => one.commission_amount_in_cents)) });
});

/** A deal leads to the store's offers, so only stores with some are there. */
spendRoutes.get('/store-directory/v4/stores/offers/spend-offers', (c) => {
  const locale = localeOf(c) as Locale;
  const deals = visibleStores(c).flatMap((store) => {
    const ours = store.offers?.find((offer) => offer.is_vorpla_promotion);
    // False or empty when the store has no offers or no cashback; a rate of 0 counts as none, too.
    // A store with neither a rate nor a promotion is dropped from the list.
    const rate = store.has_offers && store.cashback_program?.cashback_rate;
    if (!ours && !rate) return [];
    // Stands in where no promotion gives a title: a rate of 5 reads "Earn 5%". The French wording
    // has a non-breaking space, which keeps the sign beside its number.
    const title = wordingIn(locale, [`Earn ${rate}%`, `Gana ${rate}%`, `Gagnez ${rate}\u00a0%`]);
    const content = wordingIn(locale, [
      'On every order you pay for with Vorpla',
      'En cada pedido que pagues con Vorpla',
      'Sur chaque commande payée avec Vorpla',
    ]);
    return {
      ...toAnswer(c, store),
      merchantUUID: store.merchant_uuid,
      merchantName: store.name,
      logoUrl: store.circular_logo_url,
      title: ours?.title ?? title,
      content,
    } satisfies SpendDeal;
  });
  return send(c, deals);
});

spendRoutes.get('/pages/images/spend-source-type/lumivo-logo.png', (c) =>
  c.body(lumivoPicture(), 200, { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'public, max-age=86400' }),
);
