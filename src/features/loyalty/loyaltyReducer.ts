/*
 * Gives loyalty the shared `nothingYet` as its reducer.
 */
import { nothingYet } from '@/core/store/nothingYet';

export const loyaltyReducer = nothingYet;
