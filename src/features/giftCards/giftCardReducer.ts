/*
 * Exposes the shared `nothingYet` under this feature's reducer name.
 */
import { nothingYet } from '@/core/store/nothingYet';

export const giftCardReducer = nothingYet;
