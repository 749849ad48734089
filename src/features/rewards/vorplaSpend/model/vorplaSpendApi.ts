/*
 * Holds the paths of the service for spends, codes, offers and earnings, with the shape of each
 * answer. The functions return what the client gives, so the callers unpack the body and deal with
 * failures. Store offers and paged earnings take a base address from the config at the time of the
 * call; the others leave it to the client.
 */
import { ConfigMap } from '@/core/config/configMap';
import { get, post } from '@/core/http/client';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import type {
  AppliedPromoCode,
  PendingTotal,
  RecentAction,
  RewardEarningsPage,
  Spend,
  SpendDeal,
  SpendTransaction,
} from './types';
import type { PromoCodeRequest } from './vorplaSpendPromoSlice';

export const getSpendHistory = () => get<SpendTransaction[]>('/v5/spends/unavailable');
export const getSpendEarnings = () => get<Spend[]>('/v5/spends/available');
export const getGuestSpendSummary = () => get<{ total_amount_in_cents: number }>('/v5/guest-spend/available');

export const applyPromoCode = ({ promoCode, trackingID }: PromoCodeRequest) =>
  post<AppliedPromoCode>('/v3/tracking/attributions/create-using-promo-code', {
    promo_code: promoCode,
    attribution: { tracking_id: trackingID },
  });

export const getTotalVorplaSpend = () => get<number>('/v3/tracking/total-vorpla-spends');

export const getSpendOffers = () =>
  get<(SpendDeal & Store)[]>('v4/stores/offers/spend-offers', {
    baseURL: ConfigMap.getCurrent().urls.vorplaDirectoryAPI,
  });

/**
 * The action lies in a `data` field within the body, so callers read `data` twice. The field may
 * be missing.
 */
export const getRecentActionWithEvidence = () =>
  get<{ data?: RecentAction }>('/v3/tracking/recent-action-with-evidence');

/**
 * A page or limit that is missing or 0 becomes 1 or 10. If both flags are set, `onlyPending` wins
 * and the other isn't sent: page 2 with `onlyPending` gives "limit=10&only_pending=true&page=2".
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

export const getVorplaSpend = (query: EarningsQuery) =>
  get<RewardEarningsPage>(`/rewards/v1/earnings?${buildPaginatedVorplaSpendQueryParams(query)}`, {
    baseURL: ConfigMap.getCurrent().urls.vorplaPayAPI,
  });

export const getTotalPendingSpends = () => get<PendingTotal>('/rewards/v1/total-pending-spends');

/**
 * The token is part of the path and is therefore encoded: a slash in it would otherwise make
 * another path.
 */
export const convertSpendToBalance = (token: string) =>
  post(`/v5/spends/convert-to-balance/${encodeURIComponent(token)}`, {});
