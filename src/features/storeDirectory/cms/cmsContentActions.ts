/*
 * Builds the plain actions of a CMS content request: the request names a slug and a locale, the
 * success hands over the sections with their slug, and the failure carries no details.
 */
import type { CmsSection } from './cmsTypes';

export const GET_CMS_CONTENT = 'cmsContent/GET_CMS_CONTENT';
export const GET_CMS_CONTENT_SUCCESS = 'cmsContent/GET_CMS_CONTENT_SUCCESS';
export const GET_CMS_CONTENT_FAILURE = 'cmsContent/GET_CMS_CONTENT_FAILURE';

export const getCMSContent = (slug: string, locale: string) =>
  ({ type: GET_CMS_CONTENT, slug, locale }) as const;
export const getCMSContentSuccess = (cmsContentResponse: CmsSection[], slug: string) =>
  ({ type: GET_CMS_CONTENT_SUCCESS, cmsContentResponse, slug }) as const;
export const getCMSContentFailure = () => ({ type: GET_CMS_CONTENT_FAILURE }) as const;
