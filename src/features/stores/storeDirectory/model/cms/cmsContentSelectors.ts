import type { RootState } from '@/core/store/rootReducer';

export const selectCMSContent = (state: RootState) => state.cmsContent.cmsContentResponse;

/** Only the first container of an answer counts, and only if it is the one that was asked for. */
export function selectCmsSection(state: RootState, slug: string) {
  const section = selectCMSContent(state)[slug]?.[0];
  return section?.slug === slug && section.sectionContent?.length ? section : undefined;
}
