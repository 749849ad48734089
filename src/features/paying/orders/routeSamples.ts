/*
 * Builds sample params for the order screens, so that each can be opened on its own. Most entries
 * read the sample shopper's orders from the back end, pick one by its store's name and shape it
 * into what the route expects; the two web views take fixed values.
 */
import type { ReadBackEnd, RouteSamples } from '@/navigation/routes/types';
import type { routes } from './routes';
import type { Order } from './model/types';

/** The sample shopper's first order at that store. */
async function orderAt(store: string, read: ReadBackEnd): Promise<Order> {
  // Only this one page is searched, and the first match in the order returned wins.
  const { orders } = await read<{ orders: Order[] }>('/v2/users/me/orders?per_page=100');
  const listed = orders.find((order) => order.merchant_name === store);
  // Fails here with the store's name, rather than later on a property of undefined.
  if (!listed) throw new Error(`The sample shopper has no order at ${store}`);
  return listed;
}

async function runningOrder(read: ReadBackEnd) {
  const order = await orderAt('Northfold Outfitters', read);
  // The last payment in the list; the order must have at least one.
  return { order, payment: order.payment_details.at(-1)! };
}

export const samples: RouteSamples<typeof routes> = {
  OrderDetails: async (read) => ({ orderUUID: (await runningOrder(read)).order.order_uuid }),
  OrderPaymentDetails: async (read) => ({ payments: [(await runningOrder(read)).payment] }),
  FindAStoreWebView: { url: 'https://stores.example/map' },
  PaymentReschedule: async (read) => {
    const { order, payment } = await runningOrder(read);
    return { orderUUID: order.order_uuid, paymentUUID: payment.payment_uuid };
  },
  PaymentRescheduleSummary: async (read) => {
    const { order, payment } = await runningOrder(read);
    // The first ten characters of the due date make the day key: "2022-04-27T00:00:00Z" becomes
    // "2022-04-27".
    return {
      order,
      payUUID: payment.payment_uuid,
      newDate: payment.due_date.slice(0, 10),
      possibleRescheduleDates: [],
      canBeRescheduledPastDueDateForFree: false,
      rescheduleFeeInCents: 500,
    };
  },
  TransactionDetails: async (read) => ({ order: await orderAt('Cinder Cycles', read) }),
  OrderLoanDetails: async (read) => ({
    orderUUID: (await orderAt('Oak & Ember Furniture', read)).order_uuid,
  }),
  LoanDetails: async (read) => ({
    loanDetails: (await orderAt('Oak & Ember Furniture', read)).long_term_lending_details!,
  }),
  LongTermLending: async (read) => {
    const order = await orderAt('Skyline Appliances', read);
    return { orderDetails: order, longTermLendingDetails: order.long_term_lending_details! };
  },
  DisclosureFormWebView: { html: '<p>Four payments, without interest.</p>' },
};
