/*
 * Turns short seeds into full orders with their instalments, for four sample shoppers. makeOrder
 * splits the amount, dates each instalment relative to today, picks its paying account from the
 * wallet, applies the seed's change and hands the result to refreshOrder. The seed functions
 * number the orders by their place in the list and only then sort them, newest first. A wallet
 * with at least one account has to exist before any of them is called. The seeds themselves are
 * never altered, since each change works on a freshly built order.
 */
import { seedUuid } from '../ids';
import {
  addFee,
  FeeCode,
  isPaid,
  makeFee,
  markPaidInStore,
  movePayment,
  OrderStatus,
  PaymentStatus,
  refreshOrder,
  splitCents,
} from '../orderBook';
import type { Order, PayingAccount, PaymentDetail } from '@/features/paying/orders/model/types';
import type { PaymentMethodAccount } from '@/features/shopper/paymentMethods/model/types';
import type { Wallet } from '../state';
import { dueInDays, timeTextIn } from '../time';

/**
 * Builds a new object on each call, so instalments paid from one account don't share a record.
 */
export const payingAccount = (account: PaymentMethodAccount): PayingAccount => ({
  account_short_id: account.account_short_id,
  account_type_code: account.account_type.code,
  account_type_name: account.account_type.name,
  institution: account.institution_name,
  token: account.token,
});

/**
 * The lists due and paid work together: with four due days and paid at 2, the first two
 * instalments are paid and the others scheduled. Anything beyond that is left to change.
 */
interface OrderSeed {
  store: string;
  cents: number;
  /** Days from today to the due day of each instalment; the first is the day of purchase. */
  due: number[];
  /** How many instalments are paid, counted from the first. */
  paid: number;
  currency?: 'USD' | 'CAD';
  description?: string;
  change?: (order: Order) => void;
}

/**
 * everyTwoWeeks(-9) gives -9, 5, 19 and 33: bought nine days ago, with the next instalment due in
 * five days.
 */
export const everyTwoWeeks = (first: number, count = 4) =>
  Array.from({ length: count }, (_, i) => first + 14 * i);

/**
 * The ids of the order and its instalments are derived from owner and number, so a pair must not
 * be used for two orders.
 */
export function makeOrder(owner: string, number: number, seed: OrderSeed, wallet: Wallet): Order {
  const order_uuid = seedUuid(`${owner} order ${number}`);
  const account = (token: string | null) => {
    // A default that is null, or that names an account no longer in the wallet, falls back to the
    // first account. An empty wallet throws here, instead of leaving an instalment without a
    // payer.
    const found = wallet.accounts.find((one) => one.token === token) ?? wallet.accounts[0];
    if (!found) throw new Error(`${owner} has orders but no payment method`);
    return payingAccount(found);
  };
  const currency_code = seed.currency ?? 'USD';
  // One amount for each due day, read by the same index below, so the two lists must be equally
  // long.
  const amounts = splitCents(seed.cents, seed.due.length);
  const payments = seed.due.map((days, i): PaymentDetail => {
    const due = dueInDays(days);
    // The first instalment is charged to the default for down payments, the later ones to the
    // default for scheduled payments.
    const payer = account(i === 0 ? wallet.downDefault : wallet.scheduledDefault);
    // Paid instalments get their due day as the paid date, so they count as punctual unless change
    // says otherwise.
    const wasPaid = i < seed.paid;
    return {
      payment_uuid: seedUuid(`${owner} order ${number} payment ${i + 1}`),
      order_uuid,
      merchant_name: seed.store,
      installment_number: i + 1,
      due_date: due,
      original_due_date: due,
      previous_due_date: '',
      paid_date: wasPaid ? due : '',
      payment_status_code: wasPaid ? PaymentStatus.paid : PaymentStatus.scheduled,
      payment_status: wasPaid ? 'Paid' : 'Scheduled',
      payment_amount_in_cents: amounts[i],
      fee_amount_in_cents: 0,
      total_fee_amount_in_cents: 0,
      waivable_fee_amount_in_cents: 0,
      currency_code,
      fees: [],
      account: payer,
      payment_method_token: payer.token,
      payment_method_type_code: payer.account_type_code,
      can_be_paid_off_early: false,
      can_be_rescheduled: false,
      requires_attention: false,
      is_delinquent: false,
      is_late: false,
      is_overdue: false,
      is_paid_late: false,
      is_rescheduled: false,
    };
  });
  // Order 1 has id 100201 and external number V-48137 whoever owns it. Across shoppers only the
  // UUIDs differ, so don't look an order up by id without its owner.
  const order: Order = {
    id: 100200 + number,
    order_uuid,
    external_order_number: `V-${48100 + number * 37}`,
    merchant_name: seed.store,
    description: seed.description ?? `Purchase at ${seed.store}`,
    status: 'Open',
    current_order_status_code: OrderStatus.open,
    date_created: dueInDays(seed.due[0]),
    currency_code,
    lender: 'vorpla',
    total_amount_in_cents: seed.cents,
    paid_amount_in_cents: 0,
    unpaid_amount_in_cents: 0,
    total_refund_in_cents: 0,
    total_refund_issued_to_user_in_cents: 0,
    potential_late_fee_cost_in_cents: 700,
    is_paid: false,
    is_auth_only: false,
    is_delinquent: false,
    is_rescheduled: false,
    is_affiliate_program_purchase: false,
    is_gift_card_order: false,
    is_on_demand_order: false,
    requires_attention: false,
    has_late_unpaid_payment: false,
    has_delinquent_unpaid_payment: false,
    should_display_pay_early: false,
    dispute_status_code: 0,
    dispute_type_name: '',
    dispute_request_id: 0,
    dispute_request_status: '',
    installment_plan_id: 1,
    truth_in_lending: '',
    truth_in_lending_agreement_url: `/pages/documents/${order_uuid}/tila`,
    post_due_date_reschedules: 2,
    rescheduling_status: [],
    refund_details: [],
    payment_details: payments,
  };
  // Has to come before refreshOrder, so that the refresh works on the order as changed.
  seed.change?.(order);
  return refreshOrder(order);
}

/**
 * Code and text describe the same state, so set them together through here.
 */
function setStatus(payment: PaymentDetail, code: number, text: string) {
  payment.payment_status_code = code;
  payment.payment_status = text;
}

/**
 * Touches the order's totals and its refund list, not the instalments or the status. An order
 * refunded in full has to set its status itself.
 */
function refund(order: Order, cents: number, day: number) {
  order.total_refund_in_cents = cents;
  order.total_refund_issued_to_user_in_cents = cents;
  order.refund_details = [
    {
      date_created: dueInDays(day),
      refund_amount_in_cents: cents,
      refund_amount_issued_to_user_in_cents: cents,
      refund_reason: 'Returned item',
    },
  ];
}

/** A loan of a partner: its instalments are kept by the lender, not here. */
const loan =
  (lender: 'ally' | 'bread' | 'oportun', paidCents: number, months: number) =>
  (order: Order): void => {
    const total = order.total_amount_in_cents;
    order.lender = lender;
    order.installment_plan_id = 11;
    // Drops the instalment that makeOrder has just built. The one due day in a loan's seed is
    // still needed, as it gives the order its creation date.
    order.payment_details = [];
    order.paid_amount_in_cents = paidCents;
    order.unpaid_amount_in_cents = total - paidCents;
    order.is_paid = paidCents === total;
    if (order.is_paid) {
      order.current_order_status_code = OrderStatus.paid;
      order.status = 'Paid';
    }
    order.post_due_date_reschedules = 0;
    // Has to follow the assignment of is_paid, which decides whether there is a next due date. The
    // monthly payment is rounded up: 89900 cents over 12 months is 7491.67, so 7492. The amounts
    // paid in the seeds are whole months: 7492 is one of these, and 21650 is two of 10825.
    order.long_term_lending_details = {
      lender_id: lender,
      account_open_date: order.date_created,
      current_balance_in_cents: total - paidCents,
      paid_amount_in_cents: paidCents,
      total_amount_in_cents: total,
      payment_amount_in_checkout: total,
      monthly_payment_in_cents: Math.ceil(total / months),
      payment_due_date: order.is_paid ? '' : dueInDays(12),
      truth_in_lending_link: `/pages/documents/${order.order_uuid}/tila`,
    };
  };

/** A deadline with an hour is sent in the shopper's own time. */
const AVAS_ZONE = 'America/Los_Angeles';

/** One of each state that an order or an instalment can be in. */
const avaOrders: OrderSeed[] = [
  { store: 'Northfold Outfitters', cents: 18460, due: everyTwoWeeks(-9), paid: 1 },
  {
    store: 'Pixel & Pine',
    cents: 23999,
    due: everyTwoWeeks(-14),
    paid: 1,
    // The second instalment, due today: -14 + 14 = 0.
    change: (order) => setStatus(order.payment_details[1], PaymentStatus.processing, 'Processing'),
  },
  { store: 'Brightside Coffee', cents: 6400, due: everyTwoWeeks(-58), paid: 4 },
  {
    store: 'Wren & Willow',
    cents: 9950,
    due: everyTwoWeeks(-75),
    paid: 4,
    // The third instalment was due on day -47 and is paid on day -43, four days late, so the paid
    // date set by makeOrder is replaced.
    change: (order) => {
      const late = order.payment_details[2];
      setStatus(late, PaymentStatus.paidLate, 'Paid Late');
      late.is_paid_late = true;
      late.paid_date = dueInDays(-43);
      addFee(late, makeFee(FeeCode.latePayment, 700));
    },
  },
  {
    store: 'Kettle Creek Home',
    cents: 15200,
    due: everyTwoWeeks(-30),
    paid: 2,
    // The third instalment fell due two days ago (-30 + 28), and the fee is dated to that same day
    // instead of the time that makeFee would give.
    change: (order) => {
      const failed = order.payment_details[2];
      setStatus(failed, PaymentStatus.failed, 'Failed');
      addFee(failed, { ...makeFee(FeeCode.failedPayment, 500), created_at: dueInDays(-2) });
    },
  },
  {
    store: 'Saltmarsh Surf',
    cents: 11280,
    due: everyTwoWeeks(-35),
    paid: 2,
    change: (order) => {
      const late = order.payment_details[2];
      // The old date must be saved before the next line overwrites it. The instalment moves from
      // day -7 to day -3, so it is overdue even after the move, while original_due_date still
      // holds day -7.
      late.previous_due_date = late.due_date;
      late.due_date = dueInDays(-3);
      late.is_rescheduled = true;
      setStatus(late, PaymentStatus.rescheduled, 'Rescheduled');
      addFee(late, makeFee(FeeCode.freeRescheduled, 0));
      addFee(late, {
        ...makeFee(FeeCode.latePayment, 700),
        fee_waive_date: timeTextIn(AVAS_ZONE, dueInDays(4)),
      });
      late.waivable_fee_amount_in_cents = 700;
      // One of the two that makeOrder grants has been used up.
      order.post_due_date_reschedules = 1;
    },
  },
  {
    store: 'Maple Lane Toys',
    cents: 7825,
    due: everyTwoWeeks(-12),
    paid: 0,
    change: (order) => {
      order.current_order_status_code = OrderStatus.cancelled;
      order.status = 'Cancelled';
      // With nothing paid, all four instalments can be cancelled without losing a payment.
      for (const payment of order.payment_details) setStatus(payment, PaymentStatus.cancelled, 'Cancelled');
    },
  },
  {
    store: 'Tidewater Audio',
    cents: 32900,
    due: everyTwoWeeks(-20),
    paid: 2,
    change: (order) => {
      order.dispute_status_code = 1;
      order.dispute_type_name = 'Item not received';
      order.dispute_request_id = 40871;
      order.dispute_request_status = 'open';
      // Skips the two paid instalments, as only those still owed are paused.
      for (const payment of order.payment_details.slice(2))
        setStatus(payment, PaymentStatus.pausedByDispute, 'Paused');
    },
  },
  {
    store: 'Lantern Row Books',
    cents: 8600,
    due: everyTwoWeeks(-25),
    paid: 2,
    change: (order) => {
      // A quarter of the order, the size of one instalment.
      refund(order, 2150, -6);
      order.addons = [{ provider: 'seel', amount_in_cents: 295, total_refunded_in_cents: 0 }];
    },
  },
  {
    store: 'Cinder Cycles',
    cents: 27450,
    due: everyTwoWeeks(-4),
    paid: 1,
    change: (order) => {
      order.is_on_demand_order = true;
      order.one_time_virtual_card_tokens = [seedUuid('ava one-time card')];
    },
  },
  {
    store: 'Juniper Skin',
    cents: 5000,
    due: everyTwoWeeks(-6),
    paid: 1,
    description: 'Gift card',
    change: (order) => {
      order.is_gift_card_order = true;
      setStatus(order.payment_details[1], PaymentStatus.pending, 'Pending');
    },
  },
  {
    store: 'Harvest & Hearth',
    cents: 21600,
    due: [0],
    paid: 0,
    description: 'Paid in full at checkout',
    // A single instalment due today and still being processed, so paid is 0 although the shopper
    // chose to pay in full.
    change: (order) => {
      order.refinance_eligibility = { is_eligible: true };
      order.installment_plan_id = 2;
      order.post_due_date_reschedules = 0;
      setStatus(order.payment_details[0], PaymentStatus.processing, 'Processing');
    },
  },
  {
    store: 'Ridgeway Fitness',
    cents: 19900,
    due: everyTwoWeeks(-11),
    paid: 1,
    change: (order) => {
      order.lender = 'webbank';
      order.late_saver_fee = { front_end_description: 'Late Saver Fee', amount_in_cents: 0 };
      // Clears the token alone: the account record on each of these instalments stays filled in.
      for (const payment of order.payment_details.slice(1)) payment.payment_method_token = '';
    },
  },
  { store: 'Oak & Ember Furniture', cents: 129900, due: [-70], paid: 0, change: loan('ally', 21650, 12) },
  { store: 'Skyline Appliances', cents: 89900, due: [-40], paid: 0, change: loan('bread', 7492, 12) },
  { store: 'Pinecrest Mattress', cents: 64800, due: [-260], paid: 0, change: loan('oportun', 64800, 6) },
  {
    store: 'Fern Street Shoes',
    cents: 12400,
    due: everyTwoWeeks(-2),
    paid: 1,
    change: (order) => {
      // The award comes to 2% of the order: 248 of 12400 cents.
      order.vorpla_back_award = { amount_awarded_in_cents: 248, processed_at: dueInDays(-1) };
      order.is_affiliate_program_purchase = true;
    },
  },
  {
    store: 'Copperline Kitchen',
    cents: 17875,
    due: everyTwoWeeks(-1),
    paid: 1,
    change: (order) => addFee(order.payment_details[1], makeFee(FeeCode.service, 200)),
  },
  {
    store: 'Bluebird Baby',
    cents: 9320,
    due: everyTwoWeeks(-18),
    paid: 2,
    // An even quarter of 9320 is 2330. The first instalment drops to 1830, because 500 was covered
    // by a spend. The spend on the second was refunded, so its amount stays whole. The third moves
    // from day 10 to day 17.
    change: (order) => {
      const [first, second, third] = order.payment_details;
      const spend = { is_refunded: false, is_promotion: false, date_created: first.due_date };
      first.vorpla_spends = [{ ...spend, amount_in_cents: 500, is_promotion: true }];
      first.payment_amount_in_cents -= 500;
      second.vorpla_spends = [{ ...spend, amount_in_cents: 300, is_refunded: true }];
      movePayment(order, third, dueInDays(17), false);
    },
  },
  {
    store: 'Northfold Outfitters',
    cents: 14275,
    due: everyTwoWeeks(-95),
    paid: 4,
    change: (order) => {
      // Set by hand, since refund changes amounts only. The refund covers the whole 14275.
      order.current_order_status_code = OrderStatus.refunded;
      order.status = 'Refunded';
      refund(order, 14275, -45);
    },
  },
  {
    store: 'Pixel & Pine',
    cents: 49900,
    due: everyTwoWeeks(-120),
    paid: 4,
    change: ({ payment_details: [first, second, third] }) => {
      addFee(first, { ...makeFee(FeeCode.preference, 150), created_at: first.due_date });
      second.vorpla_balance = [{ amount_in_cents: 4000, date_created: second.due_date }];
      // What the balance covered is taken off the instalment, as with the spends above: 12475 less
      // 4000 leaves 8475.
      second.payment_amount_in_cents -= 4000;
      markPaidInStore(third);
    },
  },
  {
    store: 'Tall Grass Garden',
    cents: 6899,
    due: everyTwoWeeks(-150),
    paid: 4,
    // The gap in the pattern skips the third instalment. The rebate of 200 on the last one matches
    // the service fee on the first, and is taken off the amount to pay.
    change: ({ payment_details: [first, second, , last] }) => {
      addFee(first, { ...makeFee(FeeCode.service, 200), created_at: first.due_date });
      second.fees.push({
        ...makeFee(FeeCode.failedPayment, 500),
        created_at: second.due_date,
        is_waived_for_shopper_tier: true,
        waive_for_shopper_tier_name: 'Gold',
      });
      last.fee_rebate = [
        { amount_in_cents: 200, description: 'Service Fee Rebate', created_at: last.due_date },
      ];
      last.payment_amount_in_cents -= 200;
    },
  },
  { store: 'Wren & Willow', cents: 11160, due: everyTwoWeeks(-185), paid: 4 },
  {
    store: 'Halden Optical',
    cents: 58800,
    due: [-22],
    paid: 0,
    change: (order) => {
      // loan returns a function, which is called at once on this order. It creates the lending
      // details, so the opening date can be deleted only afterwards.
      loan('ally', 0, 12)(order);
      delete order.long_term_lending_details?.account_open_date;
    },
  },
  // Number 25 of this list, so Ava has it only if the setting `ORDERS` is above its default of 24. Its last
  // payment is due tomorrow, and can't be rescheduled any more.
  {
    store: 'Puddle Parade',
    cents: 8400,
    due: everyTwoWeeks(-41),
    paid: 3,
    change: (order) => void (order.post_due_date_reschedules = 0),
  },
];

/** Past the ones above come settled orders, as many as are wanted. */
const olderOrder = (index: number): OrderSeed => {
  // Store names repeat in the order of the list, while amounts run from 3000 to 19999 cents. Index
  // 25 gives the first store again, 3000 + 34475 % 17000 = 3475 cents and a first due day of -325.
  // All four due days lie in the past, which fits paid being 4.
  const { store } = avaOrders[index % avaOrders.length];
  return { store, cents: 3000 + ((index * 1379) % 17000), due: everyTwoWeeks(-250 - index * 3), paid: 4 };
};

/**
 * Sorts the given array in place and returns it. Comparing the dates as text works as long as they
 * share one format that sorts by time. Orders of the same moment go by the higher id first.
 */
const newestFirst = (orders: Order[]) =>
  orders.sort((a, b) => b.date_created.localeCompare(a.date_created) || b.id - a.id);

/**
 * Numbers follow the place in the seeds, not the date. Putting a seed in the middle gives every
 * later order another number, and with it other ids.
 */
const makeOrders = (owner: string, seeds: OrderSeed[], wallet: Wallet) =>
  newestFirst(seeds.map((seed, i) => makeOrder(owner, i + 1, seed, wallet)));

export function seedAvaOrders(wallet: Wallet, count: number): Order[] {
  // A count below the length of avaOrders cuts off its end, and a higher one is filled up with
  // settled orders.
  const seeds = Array.from({ length: count }, (_, i) => avaOrders[i] ?? olderOrder(i));
  return makeOrders('ava', seeds, wallet);
}

/**
 * The first order still has three instalments to come, on days 6, 20 and 34. The second is fully
 * paid.
 */
export const seedBenOrders = (wallet: Wallet) =>
  makeOrders(
    'ben',
    [
      { store: 'Cinder Cycles', cents: 20400, due: everyTwoWeeks(-8), paid: 1 },
      { store: 'Lantern Row Books', cents: 5360, due: everyTwoWeeks(-60), paid: 4 },
    ],
    wallet,
  );

/**
 * All in Canadian dollars, which has to be said in each seed because makeOrder falls back to USD.
 */
export const seedChloeOrders = (wallet: Wallet) =>
  makeOrders(
    'chloe',
    [
      { store: 'Érable & Cie', cents: 16020, due: everyTwoWeeks(-10), paid: 1, currency: 'CAD' },
      { store: 'Lac Bleu Plein Air', cents: 22999, due: everyTwoWeeks(-3), paid: 1, currency: 'CAD' },
      { store: 'Érable & Cie', cents: 7400, due: everyTwoWeeks(-90), paid: 4, currency: 'CAD' },
    ],
    wallet,
  );

export const seedEveOrders = (wallet: Wallet) =>
  makeOrders(
    'eve',
    [
      {
        store: 'Kettle Creek Home',
        cents: 24000,
        due: everyTwoWeeks(-160),
        paid: 1,
        // The first instalment is paid and must stay so, hence the filter. The three others, due
        // on days -146, -132 and -118, go to collections, and none can be rescheduled.
        change: (order) => {
          for (const payment of order.payment_details.filter((one) => !isPaid(one)))
            setStatus(payment, PaymentStatus.collections, 'Sent to collections');
          order.post_due_date_reschedules = 0;
        },
      },
    ],
    wallet,
  );
