/*
 * Builds the demo shoppers as an array made afresh on each call. Each account passes through
 * makeShopper, which fills in the state of a bare sign-up and lets the given fields replace it.
 * Where an account has orders, its wallet is made first, because the order seeds take the wallet
 * as input; for one account payFromBalance then ties the wallet's movements to payments of those
 * orders. Seeded ids come from fixed texts through seedUuid, while an account made without an id
 * gets a new one.
 */
import { newUuid, seedUuid } from '../ids';
import type { ServerOptions } from '../options';
import type { AddressRecord } from '@/features/shopper/address/model/types';
import type { Order } from '@/features/paying/orders/model/types';
import type { Shopper, Wallet } from '../state';
import { dueInDays, timeText } from '../time';
import { avaCards, benCards, noCards } from './cards';
import { seedAvaOrders, seedBenOrders, seedChloeOrders, seedEveOrders } from './orders';
import { phones } from './phones';
import { avaWallet, emptyWallet, smallWallet } from './wallet';

/**
 * The seeded accounts share this pin, except the one at level 'simple', whose pin is null.
 */
const DEMO_PIN = '2580';
export const DEMO_CODE = '123456';

/**
 * The picked fields have no default, so every caller must give them. Any other field of a shopper
 * may be added to replace its default.
 */
type Identity = Pick<
  Shopper,
  'phone' | 'email' | 'firstName' | 'lastName' | 'dob' | 'country' | 'locale' | 'pin' | 'level'
> &
  Partial<Shopper>;

/** An account as it is right after the sign-up: nothing but the shopper's identity. */
export function makeShopper(identity: Identity): Shopper {
  // Settled before the object is built, because the fallback username and the empty wallet need
  // it. The spread at the end would bring a given id too late for them.
  const id = identity.id ?? newUuid();
  // Letters outside a to z are dropped, not converted: 'Zoé' and 'Lin' give 'zolin'. If nothing is
  // left, the username becomes 'shopper' and the first six characters of the id.
  const name = `${identity.firstName}${identity.lastName}`.toLowerCase().replace(/[^a-z0-9]/g, '');
  // The identity is spread last, so its values win. Sets and objects are not merged: an account
  // that passes its own cohorts loses the ones set here and has to list those it wants to keep.
  return {
    id,
    emailVerified: true,
    hasKyc: true,
    ssnVerified: false,
    inCollections: false,
    createdAt: timeText(Date.now()),
    cohorts: new Set([
      'payment_streak_visible',
      'payment_streak_tier_bronze',
      ...(identity.country === 'CA' ? ['ca_vc_eligible'] : []),
    ]),
    cohortTags: [],
    billingAddresses: [],
    homeAddress: null,
    dataSharingOptOut: false,
    trackingConsent: null,
    isClearedForSpanish: true,
    pushSubscribed: false,
    community: {
      username: name || `shopper${id.slice(0, 6)}`,
      display_name: identity.firstName || 'Shopper',
      avatar_url: '',
    },
    creditLimitInCents: 0,
    vorplaUpLevel: 0,
    identityCheck: 'verified',
    wallet: emptyWallet(id),
    orders: [],
    cards: noCards(),
    favoriteStoreIds: new Set(),
    viewedProductIds: [],
    unseenAlerts: [],
    ...identity,
  };
}

function seedAddress(
  owner: string,
  street: string,
  city: string,
  state: string,
  postal_code: string,
  country_code = 'US',
): AddressRecord {
  // One owner needs a different street for each address, since these two make up the text behind
  // the id.
  const uuid = seedUuid(`${owner} address ${street}`);
  return {
    uuid,
    id: uuid,
    street,
    street2: '',
    number: '',
    city,
    state,
    postal_code,
    country_code,
    is_default: false,
    formatted_address: `${street}, ${city}, ${state} ${postal_code}`,
    is_verified: true,
  };
}

/** What the balance has paid stands on both sides: in its movements, and as a part of an order's payment. */
function payFromBalance({ balance }: Wallet, orders: Order[]) {
  // flatMap gives a new array, so the sort and the later splice leave the orders' own lists alone.
  // The payment objects in it are shared, though, and do get changed. The latest due date comes
  // first.
  const payments = orders
    .filter((order) => order.is_paid)
    .flatMap((order) => order.payment_details)
    .filter((payment) => !payment.vorpla_balance)
    .sort((a, b) => b.due_date.localeCompare(a.due_date));
  for (const movement of balance.movements) {
    // Spending is stored as a negative amount: a movement of -500 asks for 500 cents here, while
    // money coming in turns negative and is skipped.
    const cents = -movement.display_amount_in_cents;
    // Strictly greater, so that something is left of the payment's own amount once the balance has
    // paid its part.
    const next = payments.findIndex((payment) => payment.payment_amount_in_cents > cents);
    if (cents < 0 || next < 0) continue;
    // Taking the payment out of the list keeps a second movement from landing on it.
    const [payment] = payments.splice(next, 1);
    // Both parts must change by the same amount. With 500 cents from the balance, a payment of
    // 3100 becomes 2600 beside a balance part of 500.
    payment.payment_amount_in_cents -= cents;
    payment.vorpla_balance = [{ amount_in_cents: cents, date_created: payment.due_date }];
    // The movement takes over the payment's date, which can upset the order of the list, hence the
    // sort after the loop.
    movement.post_date = payment.due_date;
    movement.order_uuid = payment.order_uuid;
    movement.destination = payment.merchant_name;
  }
  balance.movements.sort((a, b) => b.post_date.localeCompare(a.post_date));
}

function ava(options: ServerOptions): Shopper {
  const id = seedUuid('shopper ava');
  const wallet = avaWallet();
  const orders = seedAvaOrders(wallet, options.orders);
  payFromBalance(wallet, orders);
  // The default billing address is a copy of this one with the same uuid, so homeAddress keeps
  // is_default false.
  const home = seedAddress('ava', '482 Larkspur Avenue', 'San Francisco', 'CA', '94110');
  return makeShopper({
    id,
    phone: phones.ava,
    email: 'ava.reed@example.com',
    firstName: 'Ava',
    lastName: 'Reed',
    dob: '04/17/1991',
    country: 'US',
    locale: 'en-US',
    pin: DEMO_PIN,
    level: 'full',
    ssnVerified: true,
    createdAt: dueInDays(-900),
    cohorts: new Set([
      'vorpla_premium_preview',
      'vorpla_lumivo_preview',
      'payment_streak_visible',
      'payment_streak_tier_gold',
      'native_pr_checkout_test',
      'pr_upsell',
      'gift_card_pif',
      'web_bank',
    ]),
    cohortTags: ['spending_power_shown', 'premium_monthly_trial'],
    billingAddresses: [
      { ...home, is_default: true },
      seedAddress('ava', '19 Foundry Square', 'Oakland', 'CA', '94607'),
    ],
    homeAddress: home,
    creditLimitInCents: 250000,
    vorplaUpLevel: 0,
    pushSubscribed: true,
    wallet,
    orders,
    cards: avaCards({ id, firstName: 'Ava', lastName: 'Reed' }),
    favoriteStoreIds: new Set([1, 4, 9, 13]),
    viewedProductIds: [3, 14, 21, 8, 35, 42],
    unseenAlerts: [{ alert_id: 15, shopper_alert_id: seedUuid('ava tier alert') }],
  });
}

function ben(): Shopper {
  const id = seedUuid('shopper ben');
  const wallet = smallWallet('ben', 'Cobalt Bank', '6612', '4471');
  const home = seedAddress('ben', '75 Rookery Street', 'Brooklyn', 'NY', '11201');
  return makeShopper({
    id,
    phone: phones.ben,
    email: 'ben.cole@example.com',
    firstName: 'Ben',
    lastName: 'Cole',
    dob: '11/02/1986',
    country: 'US',
    locale: 'en-US',
    pin: DEMO_PIN,
    level: 'full',
    ssnVerified: true,
    createdAt: dueInDays(-700),
    cohorts: new Set([
      'vorpla_premium_member',
      'vorpla_orbix_preview',
      'avibra_retention_treatment',
      'payment_streak_visible',
      'payment_streak_tier_silver',
      'on_demand_vc',
    ]),
    cohortTags: ['spending_power_shown'],
    billingAddresses: [{ ...home, is_default: true }],
    homeAddress: home,
    creditLimitInCents: 180000,
    vorplaUpLevel: 2,
    community: { username: 'bencole', display_name: 'Ben', avatar_url: '/pages/images/avatars/hiker.svg' },
    pushSubscribed: true,
    wallet,
    orders: seedBenOrders(wallet),
    cards: benCards({ id, firstName: 'Ben', lastName: 'Cole' }),
    favoriteStoreIds: new Set([2]),
  });
}

/**
 * Its own cohorts replace the default set, so the Canadian one that makeShopper would add is
 * repeated here.
 */
function chloe(): Shopper {
  const wallet = smallWallet('chloe', 'Banque Rivière', '8834', '2290', 'Débit quotidien');
  const home = seedAddress('chloe', '210 Rue des Érables', 'Toronto', 'ON', 'M5V 2T6', 'CA');
  return makeShopper({
    id: seedUuid('shopper chloe'),
    phone: phones.chloe,
    email: 'chloe.roy@example.com',
    firstName: 'Chloé',
    lastName: 'Roy',
    dob: '07/23/1994',
    country: 'CA',
    locale: 'fr-CA',
    pin: DEMO_PIN,
    level: 'full',
    createdAt: dueInDays(-400),
    cohorts: new Set([
      'vorpla_ca_premium_preview',
      'ca_vc_eligible',
      'payment_streak_visible',
      'payment_streak_tier_bronze',
    ]),
    cohortTags: ['spending_power_shown'],
    billingAddresses: [{ ...home, is_default: true }],
    homeAddress: home,
    creditLimitInCents: 120000,
    wallet,
    orders: seedChloeOrders(wallet),
  });
}

/**
 * No credit limit is given, so it stays at the default 0; cohorts and cards are the defaults too.
 */
function eve(): Shopper {
  const wallet = smallWallet('eve', 'Prairie Savings', '1190', '6034');
  const home = seedAddress('eve', '8 Wharf Road', 'Chicago', 'IL', '60607');
  return makeShopper({
    id: seedUuid('shopper eve'),
    phone: phones.eve,
    email: 'eve.hale@example.com',
    firstName: 'Eve',
    lastName: 'Hale',
    dob: '01/30/1979',
    country: 'US',
    locale: 'en-US',
    pin: DEMO_PIN,
    level: 'full',
    inCollections: true,
    createdAt: dueInDays(-500),
    billingAddresses: [{ ...home, is_default: true }],
    homeAddress: home,
    wallet,
    orders: seedEveOrders(wallet),
  });
}

/** Somebody who has set up an account in the US, but bought nothing yet. */
function newcomer(
  name: 'rosa' | 'uma',
  lastName: string,
  home: AddressRecord,
  own: Partial<Shopper>,
): Shopper {
  // `own` comes after the common fields and can replace each of them. makeShopper then lays the
  // result over its defaults, which leaves the orders empty.
  return makeShopper({
    id: seedUuid(`shopper ${name}`),
    phone: phones[name],
    email: `${name}.${lastName.toLowerCase()}@example.com`,
    firstName: name[0].toUpperCase() + name.slice(1),
    lastName,
    dob: '06/12/1990',
    country: 'US',
    locale: 'en-US',
    pin: DEMO_PIN,
    level: 'full',
    ssnVerified: true,
    createdAt: dueInDays(-30),
    cohortTags: ['spending_power_shown'],
    billingAddresses: [{ ...home, is_default: true }],
    homeAddress: home,
    creditLimitInCents: 60000,
    wallet: smallWallet(name, 'Harbor Credit Union', '5207', '3318'),
    ...own,
  });
}

const rosa = () =>
  newcomer('rosa', 'Vega', seedAddress('rosa', '64 Palmetto Lane', 'Miami', 'FL', '33135'), {
    isClearedForSpanish: false,
  });

function uma(): Shopper {
  const home = seedAddress('uma', '317 Alder Court', 'Seattle', 'WA', '98103');
  // Only homeAddress gets the unverified copy. newcomer builds the billing address from `home`
  // itself, so that one stays verified.
  return newcomer('uma', 'Nair', home, {
    homeAddress: { ...home, is_verified: false },
    emailVerified: false,
  });
}

export const seedShoppers = (options: ServerOptions): Shopper[] => [
  ava(options),
  ben(),
  chloe(),
  makeShopper({
    id: seedUuid('shopper dan'),
    phone: phones.dan,
    email: 'dan.fox@example.com',
    identityCheck: 'required',
    firstName: 'Dan',
    lastName: 'Fox',
    dob: '09/09/1999',
    country: 'US',
    locale: 'en-US',
    pin: DEMO_PIN,
    level: 'full',
    createdAt: dueInDays(-1),
  }),
  eve(),
  rosa(),
  uma(),
  makeShopper({
    id: seedUuid('shopper finn'),
    phone: phones.finn,
    email: 'finn.moss@example.com',
    firstName: 'Finn',
    lastName: 'Moss',
    dob: '03/14/1997',
    country: 'US',
    locale: 'en-US',
    pin: null,
    level: 'simple',
    createdAt: dueInDays(-2),
  }),
];
