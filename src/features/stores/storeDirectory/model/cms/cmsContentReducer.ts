/*
 * Keeps the sections by slug: a success replaces the entry of its own slug in a copied map, and
 * other actions return the same state object, so nothing renders anew.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { getCMSContentSuccess } from './cmsContentActions';
import type { CmsSection } from './cmsTypes';

type CmsContentState = {
  /** The last answer for each slug. A failed request leaves it. */
  cmsContentResponse: Record<string, CmsSection[] | undefined>;
};

const initialState: CmsContentState = { cmsContentResponse: {} };

export function cmsContentReducer(state = initialState, action: UnknownAction): CmsContentState {
  if (!getCMSContentSuccess.match(action)) return state;
  return { cmsContentResponse: { ...state.cmsContentResponse, [action.slug]: action.cmsContentResponse } };
}
