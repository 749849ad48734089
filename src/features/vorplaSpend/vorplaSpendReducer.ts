/*
 * Exports the shared `nothingYet` as the spend reducer.
 */
import { nothingYet } from '@/core/store/nothingYet';

export const vorplaSpendReducer = nothingYet;
