/*
 * Calls the rewards endpoints and gives their answers a type. Most functions pass the request to
 * `answerOf` together with a reader, built from pieces such as `record` and `listOf`, that
 * describes the expected shape. Nothing is stored here: each call makes a new request and hands
 * the result to its caller.
 */
import { ConfigMap } from '@/core/config/configMap';
import { answerOf, inField, listOf, optional, record, text, orEmpty } from '@/core/http/answer';
import { get, post } from '@/core/http/client';
import { accept, http } from '@/core/http/status';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import type {
  AppliedPromoCode,
  PendingTotal,
  RecentAction,
  RewardEarning,
  RewardEarningsPage,
  Spend,
  SpendDeal,
  SpendMerchant,
  SpendTransaction,
} from './types';
import type { PromoCodeRequest } from './vorplaSpendPromoSlice';

/**
 * The history is read from `unavailable`, the credit that can still be spent from `available`.
 */
export const getSpendHistory = () =>
  answerOf(get('/v5/spends/unavailable'), listOf(record<SpendTransaction>()));

const merchants = optional(listOf(record<SpendMerchant>({ name: text })));
/**
 * Null is let through before the list reader sees it, because it has a meaning of its own: the
 * spend counts anywhere. Turned into a missing value, it would fall out of both sums in the
 * summary, which tests for exactly null.
 */
const spend = record<Spend>({ merchants: (sent) => (sent === null ? null : merchants(sent)) });

export const getSpendEarnings = () =>
  answerOf(get('/v5/spends/available', { nullSays: ['merchants'] }), listOf(spend));

/** In cents. */
export const getGuestSpendSummary = async () =>
  (
    await answerOf(
      get('/v5/guest-spend/available', accept(http.StatusOK)),
      record<{ total_amount_in_cents?: number }>(),
    )
  ).total_amount_in_cents ?? 0;

/** A code counts also when nothing is said of what it gave. */
export const applyPromoCode = ({ promoCode, trackingID }: PromoCodeRequest) =>
  answerOf(
    post('/v3/tracking/attributions/create-using-promo-code', {
      promo_code: promoCode,
      attribution: { tracking_id: trackingID },
    }),
    orEmpty(record<AppliedPromoCode>()),
  );

/** In cents. */
export const getTotalVorplaSpend = async () =>
  (await answerOf(get('/v3/tracking/total-vorpla-spends'), optional(Number))) ?? 0;

/**
 * Goes to the directory's base URL, which is read from the current config at each call.
 */
export const getSpendOffers = () =>
  answerOf(
    get('v4/stores/offers/spend-offers', { baseURL: ConfigMap.getCurrent().urls.vorplaDirectoryAPI }),
    listOf(record<SpendDeal & Store>()),
  );

/** Answers the same latest action at every call. The app itself notes whether the shopper was told (see `loadNews`). */
export const getRecentActionWithEvidence = () =>
  answerOf(
    get('/v3/tracking/recent-action-with-evidence'),
    inField('data', optional(record<RecentAction>())),
  );

/**
 * Without values, or with 0, `limit` becomes 10 and `page` becomes 1. `{ onlyPending: true, page:
 * 2 }` gives `limit=10&only_pending=true&page=2`. If both flags are set, only the pending one is
 * sent.
 */
export type EarningsQuery = {
  page?: number;
  limit?: number;
  onlyPending?: boolean;
  onlyDisqualified?: boolean;
};

/** In alphabetical order. */
export const buildPaginatedVorplaSpendQueryParams = ({
  page,
  limit,
  onlyPending,
  onlyDisqualified,
}: EarningsQuery = {}): string =>
  new URLSearchParams({
    limit: String(limit || 10),
    ...(onlyPending ? { only_pending: 'true' } : onlyDisqualified && { only_disqualified: 'true' }),
    page: String(page || 1),
  }).toString();

const earning = record<RewardEarning>({ source: text, merchant_name: text });
const earningsPage = record<RewardEarningsPage>({ rows: listOf(earning) });

/** Nothing is answered where there are none. */
export const getVorplaSpend = (query: EarningsQuery) =>
  answerOf(get(`/rewards/v1/earnings?${buildPaginatedVorplaSpendQueryParams(query)}`), orEmpty(earningsPage));

/**
 * The total may be missing from the answer; the summary card then counts it as 0.
 */
export const getTotalPendingSpends = () =>
  answerOf(get('/rewards/v1/total-pending-spends'), record<PendingTotal>());

/**
 * The token is encoded because it forms one segment of the path: a slash in it, as in `a/b`, is
 * sent as `a%2Fb`. The answer isn't read, but a rejected request rejects here too.
 */
export async function convertSpendToBalance(token: string): Promise<void> {
  await post(`/v5/spends/convert-to-balance/${encodeURIComponent(token)}`, {});
}
