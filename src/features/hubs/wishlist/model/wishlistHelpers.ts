import { i18n } from '@/core/i18n/i18n';
import type { RequestStatus } from '@/core/store/requestStatus';

/** The page to ask for at a list's end, if any. Counted from what is held: a failed page is asked for again. */
export function nextPageOf(held: { page: number; total_pages: number }, status: RequestStatus) {
  if (status === 'inProgress') return undefined;
  if (held.page < held.total_pages) return held.page + 1;
  return status === 'error' ? 1 : undefined;
}

export const productCountText = (count: number): string =>
  i18n.t(`wishlist.productCount.${i18n.formOf(count)}`, { count });

/** Where analytics place a product that was seen or pressed. */
export function productLocationOf(passedFrom?: string): string {
  if (!passedFrom) return 'spending_power_screen';
  return passedFrom === 'all_saved' ? 'wishlist_all_saved' : 'wishlist_list';
}
