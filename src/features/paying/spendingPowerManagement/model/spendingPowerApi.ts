/*
 * Fetches a store's spending power and the counteroffer, and hands back only the response body.
 */
import { get } from '@/core/http/client';
import type { CounterOffer, MerchantSpendingPower } from './types';

/**
 * Encoding keeps the identifier within one path segment: '../unknown' is sent as '..%2Funknown'.
 */
export const getMerchantSpendingPowerLimit = async (merchantUUID: string) =>
  (await get<MerchantSpendingPower>(`/v1/get-merchant-spending-power/${encodeURIComponent(merchantUUID)}`))
    .data;

export const getCounterOffer = async () => (await get<CounterOffer>('/v1/counteroffer/example')).data;
