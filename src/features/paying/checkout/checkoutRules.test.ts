/*
 * Checks the checkout's rules on plain data, without rendering a screen: plan options, steps,
 * accounts, upsell, reducer, choice queue and error texts. The helpers `money` and `offer` build
 * the input for the plan tests, while the other tests make just the fields they need and cast them
 * to the full type.
 */
import { VORPLA_ORBIX_PRODUCT_ID } from '@/features/paying/plans/model/planConstants';
import type { SubscriptionProduct } from '@/features/paying/plans/model/types';
import { getAccount } from './accounts/accountHelpers';
import * as actions from './model/checkoutActions';
import { getDeclineContent, getErrorLines } from './errors/errorHelpers';
import { createChoiceQueue } from './flow/choiceQueue';
import { byInterpretedSteps } from './flow/stepHelpers';
import { formatMoney } from './money/formatHelpers';
import { getDefaultOption, getFormattedOptions } from './plans/planOptionHelpers';
import { purchaseRequestCheckoutReducer as reducer } from './model/purchaseRequestCheckoutSlice';
import type { CheckoutObject, CheckoutPaymentMethod, CheckoutSpend, LoanTerm } from './model/types';
import { handleUpsellResponse } from './model/upsellHelpers';

const money = (cents: number, withCents?: boolean) => formatMoney('USD', cents, withCents);
/**
 * One instalment is made per amount, so the length of `amounts` is also the number of payments.
 * The original total stays at 10000 cents whatever the amounts add up to.
 */
const offer = (code: string, amounts: number[], more: Partial<LoanTerm> = {}): LoanTerm => ({
  uuid: code,
  code,
  underwriting_institution: 'Vorpla',
  plan: {
    installment_plan: { number_of_installments: amounts.length, original_amount_in_cents: 10000 },
    installments: amounts.map((cents) => ({
      amount_in_cents: cents,
      original_amount_in_cents: cents,
      due_date: '',
    })),
  },
  ...more,
});
const inFull = offer('vorpla-payinfull', [10000]);

describe('the plans to choose from', () => {
  test('name their fee, a larger first payment and the partner’s months', () => {
    const offers = [
      offer('vorpla-5pay-biweekly', [2000, 2000, 2000, 2000, 2000], {
        metadata: { service_fee: { FeeAmountInCents: 150, IsFeeWaived: false } },
      }),
      offer('vorpla-4pay-biweekly-counteroffer', [4000, 2000, 2000, 2000], { is_adjusted_offer: true }),
      inFull,
    ];
    // The 150 cent fee falls on the first payment: 2000 + 150 gives the $21.50 due today. The last
    // row has no offer behind it and comes from `shouldShowMonthlyOption`.
    const options = getFormattedOptions({ offers, shouldShowMonthlyOption: true, merchantId: 69618 }, money);
    expect(options.map(({ title, text }) => `${title}: ${text}`)).toEqual([
      '5 payments: $1.50 Service Fee.\u00a0Due today $21.50',
      '4 payments: Pay $40.00 today and 3 payments of $20.00 every 2 weeks following.',
      '1 payment: No Service Fee. Due today $100.00',
      'Long-term financing: Plans from 3 - 18 months.*',
    ]);
    // `pi4` finds the offer with four instalments even though its code ends in `counteroffer`. An
    // unknown choice selects nothing instead of the first option.
    expect(['pi4', 'pi5', 'no-selection'].map((one) => getDefaultOption(options, one))).toEqual([
      offers[1].code,
      offers[0].code,
      undefined,
    ]);
  });

  // The first row shows the decline beside one pay-in-full offer. The second differs only in the
  // start of the product code, which no longer fits the lender, and the third only in having a
  // second offer.
  test.each([
    [[inFull], 'Vorpla', 'vorpla-4pay-biweekly', 1],
    [[inFull], 'Vorpla', 'webbank-4pay-biweekly', 0],
    [[inFull, offer('vorpla-2pay-biweekly', [5000, 5000])], 'Vorpla', 'vorpla-4pay-biweekly', 0],
  ])('show a declined plan only beside a single short one (%#)', (offers, lender, product_code, count) => {
    // The limit of 25099 cents must read `$250`: the cents are cut off, as rounding would give
    // $251.
    const termsMetadata = {
      declines: [{ type: 'product' as const, reason: 'insufficient_credit_limit', lender, product_code }],
      credit_limit: { available_credit_limit_in_cents: 25099 },
    };
    const declines = getFormattedOptions(
      { offers, shouldShowMonthlyOption: false, termsMetadata },
      money,
    ).flatMap((one) => one.decline ?? []);
    // A count of 0 makes an empty array, so the same check also proves that no decline is shown.
    expect(declines).toEqual(
      Array(count).fill({ code: 'insufficient_credit_limit_with_power', values: { spendingPower: '$250' } }),
    );
  });

  test('the partner’s way keeps only its own steps about the SSN', () => {
    const steps = [
      'need_to_select_payment_option',
      'need_ssn',
      'need_ssn_and_consent',
      'need_confirm_payment',
    ];
    // The selection step and plain `need_ssn` both drop out, and the two that remain keep their
    // order.
    expect(steps.filter(byInterpretedSteps(['need_ssn_and_consent']))).toEqual(steps.slice(2));
  });
});

test('a barred card is passed over, unless the plan lifts its bar; a bank that waits for its deposits always is', () => {
  const accounts = [
    { token: 'pending', account_type: { code: 2 }, microdeposit_state: 1 },
    {
      token: 'barred',
      account_type: { code: 5 },
      is_unavailable_for_checkout: true,
      unavailable_for_checkout_reason_code: 'why',
      availability_exceptions: [{ type: 'checkout', exception: 'vorpla-payinfull', available: true }],
    },
    { token: 'bank', account_type: { code: 2 } },
  ] as CheckoutPaymentMethod[];
  // Without a plan the barred card cannot be used even though it is the one asked for, so the
  // choice falls to `bank`, and the card's reason code is handed back with it.
  expect(getAccount(accounts, 'barred', undefined)).toEqual([accounts[2], ['why', 'why']]);
  // The exception names the code of `inFull`, so with that plan the card is usable and comes
  // before `bank`. The pending bank is passed over without giving a reason.
  expect(getAccount(accounts, 'pending', inFull)).toEqual([accounts[1], []]);
});

test('the preferred plan is offered, never the store pass, and a free trial costs nothing today', () => {
  const product = (ID: string, Priority: number, Promotions: object[] = []) =>
    ({
      ID,
      Name: ID,
      Priority,
      Plans: [{ Amount: 999, AmountDue: 0, Promotions }],
      Entitlements: [],
    }) as unknown as SubscriptionProduct;
  // The excluded product has the lowest number and would win if it took part. Among the rest 1
  // beats 2, and of the equal `b` and `c` the earlier one is taken.
  const products = [product(VORPLA_ORBIX_PRODUCT_ID, 0), product('a', 2), product('b', 1), product('c', 1)];
  expect(handleUpsellResponse(products)).toMatchObject({
    upsellProduct: { Name: 'b', SubscriptionAmount: 999 },
    orbixProduct: null,
  });
  // The plan still costs 999, as above; only the promotion of type `trial` brings the amount to 0.
  expect(
    handleUpsellResponse([product('trial', 1, [{ Type: 'trial' }])]).upsellProduct?.SubscriptionAmount,
  ).toBe(0);
});

test('a promo outlasts a new reading of its checkout and its spends, but nothing shows in the next checkout', () => {
  const discount = { token: 'promo', is_discount: true } as CheckoutSpend;
  const checkoutOf = (uuid: string) =>
    ({ uuid, disclosures: [], available_add_ons: [] }) as unknown as CheckoutObject;
  // The empty spends and the second `setCheckout` with the same uuid are the two steps that could
  // wipe the promo.
  const first = [
    actions.setCheckout(checkoutOf('one')),
    actions.applyPromoSuccess({ promo_code: 'SAVE10', applied_spends: [discount] }),
    actions.markPlanAsJoined('Vorpla Lumivo'),
    actions.setAvailableSpends([]),
    actions.setCheckout(checkoutOf('one')),
  ].reduce(reducer, reducer.getInitialState());
  expect(first).toMatchObject({ appliedCode: 'SAVE10', vorplaSpends: [discount] });
  const checkout = checkoutOf('two');
  // Comparing with the whole initial state proves that the joined plan is forgotten too, not just
  // the promo.
  expect(reducer(first, actions.setCheckout(checkout))).toEqual({ ...reducer.getInitialState(), checkout });
});

test('choices go out one at a time, and of those that wait only the last', async () => {
  const sent: string[] = [];
  await new Promise<void>((done) => {
    // The promise resolves once the queue says it is no longer busy, so the check waits for all
    // the sending to end.
    const queue = createChoiceQueue((isBusy) => isBusy || done());
    for (const name of ['a', 'b', 'c']) {
      const send = async () => {
        sent.push(`${name} begins`);
        // This pause gives a second choice the chance to start too early; an overlap would show up
        // in the order of `sent`.
        await Promise.resolve();
        sent.push(`${name} ends`);
      };
      queue.save({ kind: 'plan', send, onError: jest.fn() });
    }
  });
  expect(sent).toEqual(['a begins', 'a ends', 'c begins', 'c ends']);
});

// Repeated codes are kept, not merged. In the second row the null entry gives no line, the text
// under `pin` in the nested list serves as a code, and the `c` after it is left out.
test.each([
  [{ api_error_v1: [{ code: 'a' }, { code: 'a' }] }, ['a', 'a']],
  [{ empty: [null], field: [[{ pin: 'b' }], { code: 'c' }] }, ['b']],
])('a refusal is told by its codes (%#)', (errors, codes) => {
  expect(getErrorLines(errors).map((line) => line.code)).toEqual(codes);
});

test('a decline falls back to its English texts, and keeps no button that would do nothing', () => {
  // Header and button share the text id `h`, so the button has a text and can only be dropped for
  // its unknown type `dance`.
  const layout = { header: { id: 'h' }, primaryButton: { id: 'h', type: 'dance' } };
  const content = getDeclineContent(
    { type: 'lender', reason: 'no' },
    { no: { layout, translations: { h: { 'en-US': 'Sorry' } } } },
    'fr-CA',
  );
  expect(content).toMatchObject({ header: 'Sorry', action: undefined, button: undefined });
});
