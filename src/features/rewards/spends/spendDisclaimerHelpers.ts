/*
 * Takes the disclaimers from the remote config in the state, in the fitting translation, and finds
 * the one that belongs to a spend's source. Without the topic in the config the selector gives
 * undefined, and the finder takes an undefined list as one without a match.
 */
import { checkForTranslationFromObject, type LocaleKeyed } from '@/core/i18n/contentTexts';
import type { RootState } from '@/core/store/rootReducer';
import { selectAdminDashRemoteConfig } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';

/** The small print of one kind of spend, as the service's staff write it. */
export type SpendDisclaimer = {
  source_type_ID: number | string;
  text: string;
  link: string;
  show_link_as: string;
};

export type SpendDisclaimers = { available?: SpendDisclaimer[]; pending?: SpendDisclaimer[] };

export function selectSpendDisclaimers(state: RootState): SpendDisclaimers | undefined {
  const topic = selectAdminDashRemoteConfig(state)?.spendSlideUpModalDisclaimer as
    LocaleKeyed<SpendDisclaimers> | undefined;
  return (topic && checkForTranslationFromObject(topic)) ?? undefined;
}

/**
 * The comparison is strict: the number 3 and the text "3" are different sources.
 */
export const findDisclaimer = (list: SpendDisclaimer[] | undefined, source?: number | string) =>
  list?.find(({ source_type_ID }) => source_type_ID === source);
