/*
 * Takes a signed-in shopper through a native checkout: deciding terms, choosing one, setting
 * accounts and promos, authorising and finalising. The state of these steps lives on the loan that
 * belongs to the checkout, so each route reads what earlier ones left there. Reading routes only
 * need the checkout to be the caller's own, while changing routes also need it to be unused and
 * unexpired. Pricing and booking are left to the lender modules.
 */
import { Hono } from 'hono';

import { usableSpends } from '../data/spends';
import { member, notFound, originOf, readBody, send, textOf, type Call, type ServerEnv } from '../http';
import {
  accountsOf,
  authorise,
  consentsOf,
  creditOf,
  disclosureTypeOf,
  finalize,
  loanOf,
  payingAccount,
  PLAN_PROMO,
  PROMO_CODE,
  promoCredit,
  refuse,
} from '../lender/loans';
import { isScenario, PAY_IN_FULL, serviceFee, underwrite } from '../lender/offers';
import { productsOnOffer } from '../plans';
import { availableLimit } from '../profile';

export const nativeCheckoutRoutes = new Hono<ServerEnv>();

const CHECKOUT = '/v3/api/checkout';

function ownLoan(c: Call, uuid = c.req.param('uuid') ?? '') {
  const shopper = member(c);
  const checkout = c.get('state').webCheckouts.get(uuid);
  // One comparison covers both a missing checkout and somebody else's, and both give the same 404.
  if (checkout?.shopperId !== shopper.id) throw notFound('checkout');
  return { shopper, checkout, loan: loanOf(shopper, checkout) };
}

/** For whatever changes a checkout. */
async function openLoan(c: Call) {
  const body = await readBody(c);
  // A uuid in the path wins over `checkout_uuid` in the body, so one function serves both kinds of
  // route.
  const own = ownLoan(c, c.req.param('uuid') ?? textOf(body.checkout_uuid));
  // Use is checked before expiry, so a finished checkout keeps answering 409 even after its time
  // is up. The moment of expiry itself already counts as expired.
  if (own.checkout.done) throw refuse('checkout_was_used', 409);
  if (Date.parse(own.loan.expiresAt) <= Date.now()) throw refuse('checkout_expired', 410);
  return { ...own, body };
}

nativeCheckoutRoutes.post(`${CHECKOUT}/inspect/:uuid`, async (c) => {
  const { loan, checkout } = await openLoan(c);
  const steps = [...(loan.downAccount ? [] : ['need_payment_method']), 'need_confirm_payment'];
  return send(c, {
    next_steps: isScenario(checkout, 'backToStore') ? ['return_to_store'] : steps,
    user_verification_options: [],
  });
});

nativeCheckoutRoutes.post(`${CHECKOUT}/decide-loan-terms/:uuid`, async (c) => {
  const { shopper, loan, checkout } = await openLoan(c);
  const { offers, declines } = underwrite(shopper, checkout);
  const hasPartner = offers.some((one) => one.underwriting_institution === 'bread');
  // The shopper has to choose when a partner's offer is among them or when some terms were
  // declined. Otherwise the first offer can be taken for them.
  const mustChoose = hasPartner || declines.length > 0;
  loan.offers = offers;
  // An earlier choice survives a new decision if its uuid is still offered. If not, it is replaced
  // by the first offer, or cleared when the shopper must choose. With no offers it is undefined
  // either way.
  loan.chosen = offers.find(({ uuid }) => uuid === loan.chosen?.uuid) ?? (mustChoose ? undefined : offers[0]);
  // The order is the order in which the app goes through the steps; the last one depends on
  // whether there is an account for the down payment.
  const steps = [
    ...(mustChoose ? ['need_to_select_payment_option'] : []),
    ...(hasPartner ? ['need_ssn_and_consent', 'show_offers'] : []),
    loan.downAccount ? 'need_confirm_payment' : 'need_payment_method',
  ];
  return send(c, {
    available_installment_plans: offers,
    next_steps: offers.length > 0 ? steps : ['hard_decline_check'],
    underwriting_response_metadata: {
      declines,
      decline_reason_metadata: {},
      selected_loan_term: loan.chosen,
      credit_limit: { available_credit_limit_in_cents: availableLimit(shopper) },
    },
  });
});

nativeCheckoutRoutes.post(`${CHECKOUT}/set-loan-term`, async (c) => {
  const { loan, body } = await openLoan(c);
  // Only offers stored by the last decision count, so terms from before it are a 404 unless their
  // uuid is still offered.
  const chosen = loan.offers.find(({ uuid }) => uuid === body.loan_term_uuid);
  if (!chosen) throw notFound('loan_term');
  loan.chosen = chosen;
  return send(c, {});
});

nativeCheckoutRoutes.get(`${CHECKOUT}/:uuid/disclosures/:lender/:id`, (c) => {
  const { loan, checkout } = ownLoan(c);
  const { lender, id } = c.req.param();
  // A `bread` offer is known by its external id and the others by their uuid. Only the offer's
  // side is lower-cased, so the path must have the lender in lower case.
  const isOffered = loan.offers.some(
    (one) =>
      one.underwriting_institution.toLowerCase() === lender &&
      (lender === 'bread' ? one.external_id : one.uuid) === id,
  );
  if (!isOffered) throw notFound('loan_term');
  // `types` is a comma-separated list: "tila,loan-agreement" gives an object with two links under
  // those keys. Without it there is just `tila`.
  const types = isScenario(checkout, 'noDocuments') ? [] : (c.req.query('types') ?? 'tila').split(',');
  const documentOf = (type: string) => ({
    url: `${originOf(c)}/pages/documents/${checkout.uuid}/${encodeURIComponent(type)}`,
  });
  return send(c, Object.fromEntries(types.map((type) => [type, documentOf(type)])));
});

nativeCheckoutRoutes.post('/v1/disclosure/user/v2/:type/:event{shown|accepted}', (c) => {
  const shopper = member(c);
  const { type, event } = c.req.param();
  // Only the disclosure type that applies to this shopper can be recorded. The record belongs to
  // the shopper and not to a checkout, so it also counts for later ones.
  if (type !== disclosureTypeOf(shopper)) throw notFound('disclosure');
  // Acceptance is final: a later `shown` for the same type does not take it back.
  if (consentsOf(shopper).get(type) !== 'accepted') consentsOf(shopper).set(type, event);
  return send(c, {});
});

nativeCheckoutRoutes.get(`${CHECKOUT}/:uuid/payment-methods`, (c) => {
  const { wallet } = ownLoan(c).shopper;
  // For prepaid cards: blocked in general, with an exception for paying in full.
  const onlyInFull = {
    is_unavailable_for_checkout: true,
    unavailable_for_checkout_reason_code: 'card_not_supported',
    availability_exceptions: [{ type: 'checkout', exception: PAY_IN_FULL, available: true }],
  };
  // The spread comes after `is_unavailable_for_checkout: false` so that it can override it. For
  // other accounts it spreads a falsy value, which adds nothing.
  return send(
    c,
    wallet.accounts.map((account) => ({
      ...account,
      is_primary: account.token === wallet.scheduledDefault,
      is_unavailable_for_checkout: false,
      ...(account.is_card_prepaid && onlyInFull),
    })),
  );
});

nativeCheckoutRoutes.put(`${CHECKOUT}/payment-account`, async (c) => {
  const { shopper, loan, body } = await openLoan(c);
  // The account is checked against the chosen terms as well, so what is acceptable can depend on
  // the choice made before.
  const checked = (token: unknown) => payingAccount(shopper, textOf(token), loan.chosen).token;
  // One call changes one account, and the down payment wins if both keys are present. An empty
  // string clears the scheduled account without a check.
  if ('down_payment_account_uuid' in body) loan.downAccount = checked(body.down_payment_account_uuid);
  else
    loan.scheduledAccount =
      body.scheduled_payment_account_uuid === '' ? '' : checked(body.scheduled_payment_account_uuid);
  return send(c, accountsOf(loan));
});

nativeCheckoutRoutes.get(`${CHECKOUT}/:uuid/service-fee`, (c) =>
  send(c, serviceFee(ownLoan(c).shopper, c.req.query('subscription_added') === 'true')),
);

nativeCheckoutRoutes.get(`${CHECKOUT}/promos/:uuid`, (c) => {
  const { loan, checkout } = ownLoan(c);
  const promo = {
    uuid: PLAN_PROMO.uuid,
    redeemed_on_current_checkout: loan.hasPlanPromo,
    currency_code: checkout.currency,
    spend_award_cents: PLAN_PROMO.cents,
    discount_percentage: 0,
    require_user_opt_in: true,
  };
  // The promo stays listed after it was redeemed, with `redeemed_on_current_checkout` set, for as
  // long as the shopper could join the plan.
  return send(c, loan.couldJoinPlan ? [promo] : []);
});

nativeCheckoutRoutes.post(`${CHECKOUT}/apply-promo`, async (c) => {
  const { loan, body } = await openLoan(c);
  // If the plan promo does not apply, the request falls through to the code check and is refused
  // there unless it also carries a valid code.
  if (body.opt_in_promo_uuid === PLAN_PROMO.uuid && loan.couldJoinPlan) {
    loan.hasPlanPromo = true;
    const more = { is_discount: true, require_user_opt_in: true, promotion_uuid: PLAN_PROMO.uuid };
    return send(c, {
      promo_code: '',
      applied_spends: [creditOf(loan, PLAN_PROMO.uuid, PLAN_PROMO.cents, more)],
    });
  }
  // The input is upper-cased first, so the code may be typed in lower case.
  if (textOf(body.promo_code).toUpperCase() !== PROMO_CODE) throw refuse('promo_code_invalid');
  loan.hasPromoCode = true;
  return send(c, { promo_code: PROMO_CODE, applied_spends: [promoCredit(loan)] });
});

nativeCheckoutRoutes.post(`${CHECKOUT}/delete-promo`, async (c) => {
  const { loan, body } = await openLoan(c);
  // Any non-empty `opt_in_promo_uuid` removes the plan promo, and without one the typed code is
  // removed. Removing what was not applied changes nothing.
  loan[body.opt_in_promo_uuid ? 'hasPlanPromo' : 'hasPromoCode'] = false;
  return send(c, {});
});

nativeCheckoutRoutes.get(`${CHECKOUT}/:uuid/spends`, (c) => {
  const { shopper, loan } = ownLoan(c);
  // Lists all usable spends, including those locked to merchants. A logo is given only when a
  // spend belongs to exactly one store, as several stores have no common one.
  const applied_spends = usableSpends(shopper).map((spend) =>
    creditOf(loan, spend.token, spend.remainingCents, {
      original_amount_in_cents: spend.originalCents,
      expires_at: spend.expiresAt,
      auto_apply: spend.isAutomatic,
      is_merchant_locked: spend.stores.length > 0,
      linked_merchants: spend.stores.map(({ name }) => ({ merchant_name: name })),
      logo_link: (spend.stores.length === 1 && spend.stores[0].circular_logo_url) || '',
    }),
  );
  return send(c, { applied_spends });
});

nativeCheckoutRoutes.post(`${CHECKOUT}/decide-auth`, async (c) => {
  const { shopper, loan, body } = await openLoan(c);
  // A rejection that `authorise` returns as false is an ordinary answer with `is_approved` false,
  // not an error status.
  return send(c, { underwriting_result: { is_approved: authorise(shopper, loan, body) } });
});

nativeCheckoutRoutes.post(`${CHECKOUT}/finalize`, async (c) => {
  // `openLoan` is what turns a repeated call away with 409 before the lender is asked again.
  const { shopper, loan, body } = await openLoan(c);
  return send(c, finalize(shopper, loan, body));
});

/** The cohort `upsell_auto_enabled` gets the offer switched on beforehand. */
nativeCheckoutRoutes.get('/v1/subscription/v1/products/upsell', (c) => {
  const shopper = member(c);
  const AutoEnableUpsell = shopper.cohorts.has('upsell_auto_enabled');
  const products = productsOnOffer(shopper);
  // The flag depends on the shopper alone, so each product gets the same value.
  return send(
    c,
    products.map((product) => ({ ...product, AutoEnableUpsell })),
  );
});
