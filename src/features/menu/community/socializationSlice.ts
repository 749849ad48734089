/*
 * Gives the socialization slice the shared `nothingYet` reducer under its own name.
 */
import { nothingYet } from '@/core/store/nothingYet';

export const socializationReducer = nothingYet;
