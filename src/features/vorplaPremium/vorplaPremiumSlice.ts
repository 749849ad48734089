/*
 * Exports the shared `nothingYet` as the reducer of the plans.
 */
import { nothingYet } from '@/core/store/nothingYet';

export const vorplaPremiumReducer = nothingYet;
