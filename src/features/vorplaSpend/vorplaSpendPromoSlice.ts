/*
 * Exports the shared `nothingYet` as the promo code reducer.
 */
import { nothingYet } from '@/core/store/nothingYet';

export const vorplaSpendPromoReducer = nothingYet;
