/*
 * Makes the list of notices that a shopper starts with. Seeds give each notice a kind, an age in
 * minutes and any fields of its own. Some come from the shopper's orders, and Ava gets a fixed set
 * besides. seedNotices merges, sorts and numbers them, so the orders must be in place before it is
 * called.
 */
import type { UserAsk } from '@/features/stores/storeDirectory/model/types';
import { PaymentStatus } from '../orderBook';
import type { Shopper } from '../state';
import { minutesFromNow } from '../time';
import { phones } from './phones';
import { stores } from './stores';

const HOUR = 60;
const DAY = 24 * HOUR;

type Seed = [kind: UserAsk['AskType'], minutesAgo: number, more?: Partial<UserAsk>];

/** What the shopper's own orders give cause for. */
function aboutOrders({ orders }: Shopper): Seed[] {
  // Just the first match counts, so several failed orders still give one notice, about the one
  // that comes first in the shopper's list.
  const failed = orders.find(({ payment_details }) =>
    payment_details.some(({ payment_status_code }) => payment_status_code === PaymentStatus.failed),
  );
  const refunded = orders.find((order) => order.total_refund_in_cents > 0);
  const seeds: Seed[] = [];
  if (failed) seeds.push(['FailedPayment', 25, { Metadata: { OrderUUID: failed.order_uuid } }]);
  if (refunded) {
    const { order_uuid, merchant_name, total_refund_in_cents } = refunded;
    const Metadata = {
      OrderUUID: order_uuid,
      MerchantName: merchant_name,
      RefundAmount: total_refund_in_cents,
    };
    seeds.push(['Refund', 6 * DAY, { Metadata }]);
  }
  return seeds;
}

const marketing = {
  title: 'This week’s top brands',
  body: 'Pay in 4 at the stores that shoppers love most.',
  image_url: `/pages/images/stores/${stores[0].slug}-circle.svg`,
  mobile_dashboard_link: 'vrpl://top-brands',
};

/** With those about her orders, Ava has one of each kind. */
const ofAva: Seed[] = [
  ['PaymentMethodFailure', 3 * HOUR],
  ['BankAccountVerification', 9 * HOUR],
  ['Braze', DAY, { Metadata: marketing }],
  ['PaymentMethodExpiration', 2 * DAY],
  ['UserReferral', 4 * DAY],
  ['StandaloneRefund', 8 * DAY, { Metadata: { RefundAmount: 500 } }],
  ['ConnectBankFailure', 10 * DAY],
  ['AddBankScheduledDefaultPayment', 12 * DAY, { Url: '/customer/payment-methods' }],
  ['EmailVerification', 15 * DAY],
  ['FollowVorplaOnInstagram', 18 * DAY],
  ['ReviewOnTrustpilot', 21 * DAY],
  ['FollowVorplaOnTwitter', 24 * DAY],
  ['ReviewOnFacebook', 27 * DAY],
  ['DownloadVorplaApp', 30 * DAY],
];

/** Newest first. Those of the last two days are unread. */
export function seedNotices(shopper: Shopper): UserAsk[] {
  // The spread makes a new array, so sorting leaves ofAva untouched. Ids are given after sorting:
  // the newest notice is 501, the next 502. Exactly two days old already counts as read. A seed's
  // own fields come last and replace the empty Url and Metadata.
  return [...aboutOrders(shopper), ...(shopper.phone === phones.ava ? ofAva : [])]
    .sort(([, one], [, other]) => one - other)
    .map(([AskType, minutesAgo, more], place) => ({
      AskID: 501 + place,
      AskType,
      CreationDate: minutesFromNow(-minutesAgo),
      is_clicked: minutesAgo >= 2 * DAY,
      Url: '',
      Metadata: {},
      ...more,
    }));
}
