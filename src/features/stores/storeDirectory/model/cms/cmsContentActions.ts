/*
 * Defines the request for the sections of a slug and its two endings; the success repeats the
 * slug, because the answer is stored under it, while the failure carries nothing.
 */
import { defineAction } from '@/core/utils/defineAction';
import type { CmsSection } from './cmsTypes';

export const GET_CMS_CONTENT = 'cmsContent/GET_CMS_CONTENT';
export const GET_CMS_CONTENT_SUCCESS = 'cmsContent/GET_CMS_CONTENT_SUCCESS';
export const GET_CMS_CONTENT_FAILURE = 'cmsContent/GET_CMS_CONTENT_FAILURE';

export const getCMSContent = defineAction(GET_CMS_CONTENT, (slug: string, locale: string) => ({
  slug,
  locale,
}));
export const getCMSContentSuccess = defineAction(
  GET_CMS_CONTENT_SUCCESS,
  (cmsContentResponse: CmsSection[], slug: string) => ({ cmsContentResponse, slug }),
);
export const getCMSContentFailure = defineAction(GET_CMS_CONTENT_FAILURE);
