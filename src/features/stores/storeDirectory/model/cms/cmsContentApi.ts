import { ConfigMap } from '@/core/config/configMap';
import { get } from '@/core/http/client';
import type { CmsSection } from './cmsTypes';

const SPACE = 'v0rp1ash0p4u';

export async function getCMSContent(slug: string, locale: string): Promise<CmsSection[]> {
  const path = `/v2/content/${SPACE}/sectionContainer/${encodeURIComponent(locale)}?fields.slug=${encodeURIComponent(slug)}`;
  const { data } = await get<CmsSection[]>(path, { baseURL: ConfigMap.getCurrent().urls.vorplaCMS });
  return data;
}
