/*
 * Passes the shared `nothingYet` on as the purchase request checkout reducer.
 */
import { nothingYet } from '@/core/store/nothingYet';

export const purchaseRequestCheckoutReducer = nothingYet;
