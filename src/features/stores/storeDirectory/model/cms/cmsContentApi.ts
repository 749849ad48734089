/*
 * Asks the CMS, at its own base address, for the sections of one slug in one locale, and reads a
 * null answer as an empty list.
 */
import { ConfigMap } from '@/core/config/configMap';
import { answerOf, list } from '@/core/http/answer';
import { get } from '@/core/http/client';
import type { CmsSection } from './cmsTypes';

const SPACE = 'v0rp1ash0p4u';

export const getCMSContent = (slug: string, locale: string) =>
  answerOf(
    get(
      `/v2/content/${SPACE}/sectionContainer/${encodeURIComponent(locale)}?fields.slug=${encodeURIComponent(slug)}`,
      { baseURL: ConfigMap.getCurrent().urls.vorplaCMS },
    ),
    list<CmsSection>,
  );
