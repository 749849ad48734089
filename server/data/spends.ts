/*
 * Keeps a book of spends for each shopper: credits to use, their history, and cashback that is
 * pending or cancelled. spendBookOf picks a seeded book by the shopper's phone, or an empty one.
 * The functions at the end change that book in place, so they count on getting the same book back
 * for the same shopper. A credit enters through makeSpend, with a matching history entry from
 * asEntry, and moveSpend later lowers or raises what is left of it.
 */
import type {
  RecentAction,
  RewardEarning,
  SpendDescription,
  SpendSource,
  SpendTransaction,
} from '@/features/rewards/spends/model/types';
import { newUuid, seedUuid } from '../ids';
import type { Locale } from '../locales';
import { perShopper } from '../perShopper';
import type { Shopper } from '../state';
import { dueInDays, timeText } from '../time';
import { phones } from './phones';
import { stores, type ListedStore } from './stores';

type Wording = [english: string, spanish: string, french: string];

/**
 * Any locale but the two named here falls back to English.
 */
export const wordingIn = (locale: Locale, [en, es, fr]: Wording) =>
  locale === 'es-US' ? es : locale === 'fr-CA' ? fr : en;

/** What a spend can come from. The app finds the small print of a spend by this id. */
export const spendKinds = {
  cashback: { id: 1, name: ['Cashback', 'Cash back', 'Remise en argent'] },
  promoCode: { id: 2, name: ['Promo code', 'Código promocional', 'Code promo'] },
  promotion: { id: 3, name: ['Bonus', 'Bono', 'Prime'] },
  planPerk: { id: 4, name: ['Plan perk', 'Beneficio del plan', 'Avantage du forfait'] },
  referral: { id: 5, name: ['Inviting a friend', 'Por invitar a un amigo', 'Invitation d’un ami'] },
  game: { id: 6, name: ['Playing', 'Por jugar', 'Jeu'] },
  gasAndDining: { id: 7, name: ['Gas & Dining', 'Gasolina y restaurantes', 'Essence et restos'] },
  points: { id: 8, name: ['Loyalty points', 'Puntos de lealtad', 'Points de fidélité'] },
  lessons: { id: 9, name: ['Money lessons', 'Lecciones de finanzas', 'Leçons de finances'] },
} satisfies Record<string, { id: number; name: Wording }>;
/**
 * The table is checked with `satisfies` and not with a type annotation, which keeps its keys
 * known. Annotated as a Record, it would widen this type to string.
 */
export type SpendKind = keyof typeof spendKinds;

export interface HeldSpend {
  token: string;
  originalCents: number;
  remainingCents: number;
  expiresAt: string;
  /** Where it can be used; none means anywhere. */
  stores: ListedStore[];
  /** A checkout takes it without asking. */
  isAutomatic: boolean;
  createdAt: string;
  kind: SpendKind;
  /** What the shopper did for it, such as a store's name. Without one, the kind is its title. */
  title?: string;
  details: NonNullable<SpendSource['metadata_info']>;
}

type Entry = Pick<SpendTransaction, 'created_at' | 'amount_in_cents' | 'is_pending_for_purchase_request'> & {
  description: `${SpendDescription}`;
  kind?: SpendKind;
  title?: string;
};

interface Book {
  held: HeldSpend[];
  /** Newest first. */
  history: Entry[];
  pending: RewardEarning[];
  cancelled: RewardEarning[];
  redeemedCodes: Set<string>;
  transferredTokens: Set<string>;
  /** The newest credit that has a message. It stays here: the app remembers which one it has shown. */
  news?: RecentAction;
}

type NewSpend = {
  cents: number;
  /** How long it can be used. */
  days: number;
  kind?: SpendKind;
  title?: string;
  logoUrl?: string;
  /** Where it can be used; none means anywhere. */
  stores?: ListedStore[];
  isAutomatic?: boolean;
  details?: HeldSpend['details'];
  /** Said when the shopper next opens their spends. */
  news?: string;
};

type NewReward = {
  /** The store. */
  title: string;
  cents: number;
  logoUrl?: string;
  orderCents?: number;
  /** In percent. */
  rate?: number;
  kind?: 'cashback' | 'gasAndDining';
};

/**
 * `days` counts from now, not from createdAt: a spend seeded as 25 days old with 5 days to go runs
 * out 5 days from now. `news` isn't copied, since addSpend keeps it on the book.
 */
function makeSpend(token: string, createdAt: string, more: NewSpend): HeldSpend {
  const { cents, days, kind = 'promotion', title, logoUrl, details } = more;
  return {
    token,
    originalCents: cents,
    remainingCents: cents,
    expiresAt: dueInDays(days),
    stores: more.stores ?? [],
    isAutomatic: more.isAutomatic ?? false,
    createdAt,
    kind,
    title,
    details: { ...details, ...(logoUrl && { spend_metadata: { logo_url: logoUrl } }) },
  };
}

const asEntry = ({ createdAt, originalCents, kind, title }: HeldSpend): Entry => ({
  created_at: createdAt,
  description: 'Created',
  amount_in_cents: originalCents,
  is_pending_for_purchase_request: false,
  kind,
  title,
});

/**
 * The rate goes into one of two fields, by kind: 4 for gas and dining gives spend_back_rate '4%'
 * and an empty percentage, while 7 for cashback gives percentage '7' and an empty spend_back_rate.
 * Without a rate both are empty. The source is the English name, whatever the shopper's locale.
 */
const makeReward = (date: string, { title, cents, logoUrl, orderCents, rate, kind }: NewReward) =>
  ({
    date,
    commission_amount_in_cents: cents,
    sale_amount_in_cents: orderCents ?? 0,
    source: spendKinds[kind ?? 'cashback'].name[0],
    spend_back_rate: kind === 'gasAndDining' && rate ? `${rate}%` : '',
    percentage: kind === 'gasAndDining' || rate === undefined ? '' : String(rate),
    merchant_name: title,
    merchant_logo: logoUrl ?? '',
    source_type_id: spendKinds[kind ?? 'cashback'].id,
  }) satisfies RewardEarning;

/**
 * A function, so that each book gets its own arrays and sets; a shared constant would mix the
 * shoppers' entries.
 */
const emptyBook = (): Book => ({
  held: [],
  history: [],
  pending: [],
  cancelled: [],
  redeemedCodes: new Set(),
  transferredTokens: new Set(),
});

/**
 * The name must match a store's exactly. The `!` only quiets the compiler, and a misspelt name
 * fails once a property of the result is read.
 */
const storeNamed = (name: string) => stores.find((store) => store.name === name)!;

const seedSpend = (name: string, daysAgo: number, more: NewSpend) =>
  makeSpend(seedUuid(`spend ${name}`), dueInDays(-daysAgo), more);

function avaBook(): Book {
  const surf = storeNamed('Saltmarsh Surf');
  const shoes = storeNamed('Fern Street Shoes');
  // Newest first, because the history is made from this list as it stands, with the older entries
  // put after it.
  const held = [
    // The reward that the order shows.
    seedSpend('ava order award', 1, {
      cents: 248,
      days: 60,
      kind: 'cashback',
      title: shoes.name,
      stores: [shoes],
      details: { order_total: 12400, spend_back_rate_string: '2%', earned_at: shoes.name },
    }),
    seedSpend('ava several stores', 3, {
      cents: 800,
      days: 90,
      kind: 'game',
      title: 'Tile Harbor',
      stores: stores.slice(3, 6),
      details: { game: 'Tile Harbor' },
    }),
    seedSpend('ava one store', 9, {
      cents: 1000,
      days: 20,
      title: 'Autumn at Northfold',
      stores: stores.slice(0, 1),
    }),
    seedSpend('ava anywhere', 12, {
      cents: 750,
      days: 90,
      kind: 'cashback',
      title: surf.name,
      logoUrl: surf.circular_logo_url,
      details: {
        order_total: 12500,
        spend_back_rate_string: '6%',
        earned_at: surf.name,
        transferrable_to_balance: true,
      },
    }),
    seedSpend('ava anywhere soon', 25, {
      cents: 500,
      days: 5,
      kind: 'referral',
      details: { referee: 'Mia R.' },
    }),
  ];
  // An entry without a title gets a kind to be named by.
  const entry = (
    daysAgo: number,
    description: Entry['description'],
    cents: number,
    title?: string,
    isPending = false,
  ): Entry => ({
    created_at: dueInDays(-daysAgo),
    description,
    amount_in_cents: cents,
    is_pending_for_purchase_request: isPending,
    kind: title ? undefined : 'promotion',
    title,
  });
  // What is older than the spends above adds up to nothing.
  const older = [
    entry(31, 'Purchase', 300, 'Pixel & Pine', true),
    entry(40, 'Purchase', 900, 'Kettle Creek Home'),
    entry(95, 'Refund', 400, 'Wren & Willow'),
    entry(100, 'Purchase', 1200, 'Wren & Willow'),
    entry(130, 'Created', 2000),
  ];
  // Rounded to whole cents: 7 percent of 6400 is 448. The name has to be in the store list, so a
  // place outside it is written out as a plain object below.
  const cashbackAt = (name: string, rate: number, orderCents: number): NewReward => ({
    title: name,
    cents: Math.round((orderCents * rate) / 100),
    logoUrl: storeNamed(name).circular_logo_url,
    orderCents,
    rate,
  });
  // The cancelled rewards take every third store of this list and wrap around by the remainder, so
  // its length may change but must not be zero.
  const shops = stores.filter(({ countries }) => countries.includes('US'));
  // The entries of `older` run 2000 - 1200 + 400 - 900 - 300 = 0, so the history adds up to the
  // 3298 cents still held. Changing one of them calls for another to balance it.
  return {
    ...emptyBook(),
    held,
    history: [...held.map(asEntry), ...older],
    pending: [
      makeReward(dueInDays(-1), cashbackAt('Tinker Town', 7, 6400)),
      makeReward(dueInDays(-2), { title: 'Millrace Fuel', cents: 140, rate: 4, kind: 'gasAndDining' }),
      makeReward(dueInDays(-4), cashbackAt('Low Tide Resorts', 9, 21000)),
    ],
    cancelled: Array.from({ length: 25 }, (_, i) =>
      makeReward(
        dueInDays(-20 - i * 6),
        cashbackAt(shops[(i * 3) % shops.length].name, 3, 2500 + ((i * 730) % 9000)),
      ),
    ),
  };
}

function benBook(): Book {
  const held = [seedSpend('ben automatic', 2, { cents: 300, days: 30, kind: 'planPerk', isAutomatic: true })];
  return {
    ...emptyBook(),
    held,
    history: held.map(asEntry),
    news: { spend_amount: 300, message: 'Thanks for being a member' },
  };
}

/**
 * The keys come from the same table of phones as the seeded shoppers, so a book follows the phone
 * and not the id.
 */
const seeds: Record<string, () => Book> = { [phones.ava]: avaBook, [phones.ben]: benBook };

export const spendBookOf = perShopper(({ phone }) => (seeds[phone] ?? emptyBook)());

/**
 * Hands out the book's own array, with used-up and expired spends still in it.
 */
export const spendsOf = (shopper: Shopper) => spendBookOf(shopper).held;

/** Soonest expiry first. */
export const usableSpends = (shopper: Shopper): HeldSpend[] =>
  spendsOf(shopper)
    .filter((one) => one.remainingCents > 0 && Date.parse(one.expiresAt) > Date.now())
    .sort((a, b) => a.expiresAt.localeCompare(b.expiresAt));

/** For whatever the shopper earns: `addSpend(shopper, { cents: 500, days: 90, kind: 'points' })`. */
export function addSpend(shopper: Shopper, more: NewSpend): HeldSpend {
  const book = spendBookOf(shopper);
  const added = makeSpend(newUuid(), timeText(Date.now()), more);
  // Held spends grow at the end, but the history at its front, which keeps it newest first.
  book.held.push(added);
  book.history.unshift(asEntry(added));
  // A credit without a message leaves the earlier news in place.
  if (more.news) book.news = { spend_amount: more.cents, message: more.news };
  return added;
}

/** For cashback that the store has yet to confirm. */
export function addPendingReward(shopper: Shopper, more: NewReward): void {
  // Nothing is added to the held spends, so a pending reward can't pay for anything yet.
  spendBookOf(shopper).pending.unshift(makeReward(timeText(Date.now()), more));
}

/** Negative cents pay for something, positive ones come back from it. */
export function moveSpend(shopper: Shopper, spend: HeldSpend, cents: number, title: string): void {
  if (cents === 0) return;
  // `spend` must be the object in the book and not a copy, or the held amount wouldn't change;
  // usableSpends hands out those same objects. No limit is applied, so the caller has to pass an
  // amount that fits. With 1000 left, -300 leaves 700 and writes a 'Purchase' of 300: the sign
  // goes into the description.
  spend.remainingCents += cents;
  spendBookOf(shopper).history.unshift({
    created_at: timeText(Date.now()),
    description: cents < 0 ? 'Purchase' : 'Refund',
    amount_in_cents: Math.abs(cents),
    is_pending_for_purchase_request: false,
    title,
  });
}
