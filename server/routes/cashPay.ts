/*
 * Lets a member pay instalments in cash in three steps: a request names the payments, a barcode is
 * made for it, and asking for the barcode's status settles them once enough time has passed. The
 * stored request links the steps, and its settled flag keeps a repeated question from settling
 * again.
 */
import { Hono } from 'hono';

import { member, notFound, readBody, Refusal, say, send, textsOf, type ServerEnv } from '../http';
import { newUuid } from '../ids';
import { markPaidInStore } from '../orderBook';
import type { CashPayRequest } from '../state';
import { arePayable, findPayments, openFees, principal, settle } from '../wallet';

/** Paying instalments in cash at the till of a store. */
export const cashPayRoutes = new Hono<ServerEnv>();

const TILL_FEE = 150;

const Outcome = { notYet: '', success: '0', cannotBeAccepted: '13' } as const;

cashPayRoutes.post('/v1/cash-pay/', async (c) => {
  const shopper = member(c);
  const uuids = textsOf((await readBody(c)).installment_uuids);
  if (uuids.length === 0) throw new Refusal(400, { installment_uuids: ['required'] });
  const payments = findPayments(shopper, uuids);
  if (!arePayable(payments)) throw new Refusal(409, { error: say(c, 'alreadyPaid') });
  const request: CashPayRequest = {
    uuid: newUuid(),
    shopperId: shopper.id,
    installmentUuids: payments.map(({ payment }) => payment.payment_uuid),
    barcodes: [],
    settled: false,
  };
  // Outside the US the amounts are still answered with 201, along with a denial. The request isn't
  // stored, so no barcode can be made for it.
  const isDenied = shopper.country !== 'US';
  if (!isDenied) c.get('state').cashPayRequests.set(request.uuid, request);
  return send(
    c,
    {
      uuid: request.uuid,
      amount_in_cents: principal(payments),
      fee_amount_in_cents: openFees(payments),
      preference_fee_amount_in_cents: 0,
      pos_fee_amount_in_cents: TILL_FEE,
      charge_at_pos: true,
      ...(isDenied && { cash_pay_request_denial: { reason: 'country_not_supported' } }),
    },
    201,
  );
});

cashPayRoutes.post('/v1/cash-pay/:uuid/barcode', (c) => {
  const shopper = member(c);
  const request = c.get('state').cashPayRequests.get(c.req.param('uuid'));
  // An unknown request has no shopperId, so this one comparison covers both a wrong uuid and
  // another shopper's request.
  if (request?.shopperId !== shopper.id) throw notFound('request');
  if (request.settled || !arePayable(findPayments(shopper, request.installmentUuids)))
    throw new Refusal(409, { error: say(c, 'alreadyPaid') });
  // The account number has 16 digits: 6010 and the last twelve of the time in milliseconds.
  const barcode = {
    uuid: newUuid(),
    accountNumber: `6010${String(Date.now()).slice(-12)}`,
    createdAt: Date.now(),
  };
  request.barcodes.push(barcode);
  return send(c, { uuid: barcode.uuid, account_number: barcode.accountNumber });
});

cashPayRoutes.get('/v1/cash-pay/:uuid/barcode/:barcode', (c) => {
  const shopper = member(c);
  const request = c.get('state').cashPayRequests.get(c.req.param('uuid'));
  const barcode = request?.barcodes.find((one) => one.uuid === c.req.param('barcode'));
  if (!request || !barcode || request.shopperId !== shopper.id) throw notFound('barcode');
  // Answered before anything else is checked, so asking again after success repeats the result.
  if (request.settled) return send(c, { status_code: Outcome.success });
  if (Date.now() - barcode.createdAt < c.get('state').options.cashAfterMs)
    return send(c, { status_code: Outcome.notYet });
  const payments = findPayments(shopper, request.installmentUuids);
  // Checked again right before settling, as the payments may have been paid another way since the
  // barcode was made.
  if (!arePayable(payments)) return send(c, { status_code: Outcome.cannotBeAccepted });
  settle(payments, {});
  for (const { payment } of payments) markPaidInStore(payment);
  request.settled = true;
  return send(c, { status_code: Outcome.success });
});
