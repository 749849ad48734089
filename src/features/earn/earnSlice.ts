/*
 * Exposes the shared `nothingYet` as the reducer of the earn feature.
 */
import { nothingYet } from '@/core/store/nothingYet';

export const earnReducer = nothingYet;
