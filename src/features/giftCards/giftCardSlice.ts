/*
 * Exposes the shared `nothingYet` as the slice's reducer.
 */
import { nothingYet } from '@/core/store/nothingYet';

export const giftCardSliceReducer = nothingYet;
