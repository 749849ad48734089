/*
 * Fetches the smallest amount a merchant allows, through React Query: answers are cached per
 * merchant, and nothing is fetched until the caller enables it.
 */
import { useQuery } from '@tanstack/react-query';
import { getMinimumPurchaseRequestAmountInCents } from '@/features/paying/virtualCards/model/virtualCardApi';

/** Stores have minimums of their own. */
export const useGetMinimumPurchaseRequestAmountInCents = (merchantUUID?: string, enabled = false) =>
  useQuery({
    queryKey: ['min-pr-amount', merchantUUID ?? ''],
    queryFn: () => getMinimumPurchaseRequestAmountInCents(merchantUUID),
    enabled,
  });
