/*
 * Uses the shared `nothingYet` as the reducer for CMS content.
 */
import { nothingYet } from '@/core/store/nothingYet';

export const cmsContentReducer = nothingYet;
