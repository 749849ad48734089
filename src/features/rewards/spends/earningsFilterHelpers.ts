/*
 * Divides spends by where they count and turns them into the entries of a list. Both filters and
 * the choice of the first filter go through split, so they agree on the kinds: merchants null is
 * anywhere, a filled list is certain stores, and an empty list is in neither and gives no entry.
 * The reducer holds the chosen filter for a view. The sort and the offer check stand apart, and
 * the latter also depends on the clock and the current locale.
 */
import { currentLocale } from '@/core/i18n/i18n';
import type { Spend, SpendGroup, SpendTransaction } from './model/types';

/** "all-stores" are the spends that count everywhere. */
export type SpendFilter = 'none' | 'all-stores' | 'specific-stores';

type Kind = SpendGroup['type'];
/**
 * Needs at least one spend, since expiry and merchants are read from the first. Callers pass a
 * single spend or check the length before.
 */
const groupOf = (type: Kind, spends: Spend[]): SpendGroup => ({
  type,
  remaining_amount_in_cents: spends.reduce((total, spend) => total + spend.remaining_amount_in_cents, 0),
  merchants: type === 'merchantSpecific' ? (spends[0].merchants ?? []) : [],
  expires_at: spends[0].expires_at,
  associatedSpends: spends,
});

/**
 * Takes the kind first, so that the result can go straight to map. It adds the source fields,
 * which a joined entry lacks because its spends may differ in them.
 */
const alone = (type: Kind) => (spend: Spend) => ({
  ...groupOf(type, [spend]),
  created_at: spend.created_at,
  source_type_id: spend.source_type_id,
  source_display_string: spend.source_display_string,
  metadata_info: spend.metadata_info,
});

/**
 * Undefined earnings give two empty lists. Both keep the order of the input.
 */
function split(earnings: Spend[] | undefined) {
  const anywhere = (earnings ?? []).filter(({ merchants }) => merchants === null);
  const atStores = (earnings ?? []).filter(({ merchants }) => merchants && merchants.length > 0);
  return { anywhere, atStores };
}

/** Those of all stores, those of certain ones, or everything with the first kind as one entry. */
export function filterEarningsV2(earnings: Spend[] | undefined, filter: string): SpendGroup[] {
  const { anywhere, atStores } = split(earnings);
  if (filter === 'specific-stores') return atStores.map(alone('merchantSpecific'));
  if (filter === 'all-stores') return anywhere.map(alone('spendAnywhere'));
  // Reached with "none" and with any unknown filter. The length check keeps groupOf from reading
  // the first of no spends.
  return [
    ...(anywhere.length > 0 ? [groupOf('spendAnywhere', anywhere)] : []),
    ...atStores.map(alone('merchantSpecific')),
  ];
}

/** The older filter, whose entries don't tell their source: certain stores' alone, or everything. */
export function filterEarnings(earnings: Spend[] | undefined, filter: string): SpendGroup[] {
  const { anywhere, atStores } = split(earnings);
  const ofStores = atStores.map((spend) => groupOf('merchantSpecific', [spend]));
  // Without spends that count anywhere there is nothing to join, and groupOf would fail on the
  // empty list.
  if (filter === 'specific stores' || anywhere.length === 0) return ofStores;
  return [groupOf('spendAnywhere', anywhere), ...ofStores];
}

type FilterState = { filter: SpendFilter; isInitialized: boolean };
type FilterAction =
  { type: 'INITIALIZE_FILTER'; earnings: Spend[] } | { type: 'SET_FILTER'; filter: SpendFilter };

/**
 * "specific-stores" needs store credit and nothing else. Earnings that fit neither kind still give
 * "all-stores", since the list isn't empty.
 */
function firstFilter(earnings: Spend[]): SpendFilter {
  if (earnings.length === 0) return 'none';
  const { anywhere, atStores } = split(earnings);
  return anywhere.length === 0 && atStores.length > 0 ? 'specific-stores' : 'all-stores';
}

/**
 * Setting a filter leaves isInitialized as it was, while initializing replaces the whole state and
 * so drops an earlier choice.
 */
export function filterReducer(state: FilterState, action: FilterAction): FilterState {
  switch (action.type) {
    case 'SET_FILTER':
      return { ...state, filter: action.filter };
    case 'INITIALIZE_FILTER':
      return { filter: firstFilter(action.earnings), isInitialized: true };
    default:
      return state;
  }
}

/** What belongs to an unfinished purchase comes first. */
export const sortSpendsByPendingStatus = (spends: SpendTransaction[]): SpendTransaction[] =>
  [...spends].sort(
    (a, b) =>
      Number(b.is_pending_for_purchase_request === true) - Number(a.is_pending_for_purchase_request === true),
  );

type SpendOffer = { is_show_offer: boolean; started_at: string; ended_at: string; cohorts?: string[] };

/** Whether a spend offer is for this shopper, now. */
export function isValidOffer(
  offer: SpendOffer | undefined,
  userCohorts: string[],
  locales: string[],
): boolean {
  if (!offer?.is_show_offer) return false;
  // Both bounds are exclusive. A date that can't be parsed is NaN, which makes its comparison
  // false and the offer not running.
  const isRunning = Date.parse(offer.started_at) < Date.now() && Date.parse(offer.ended_at) > Date.now();
  // Missing or empty cohorts invite everybody; otherwise one shared name is enough.
  const isInvited = !offer.cohorts?.length || offer.cohorts.some((name) => userCohorts.includes(name));
  return isRunning && isInvited && locales.includes(currentLocale());
}
