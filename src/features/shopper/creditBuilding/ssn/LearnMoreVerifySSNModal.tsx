/*
 * Explains why the SSN is asked for, in words that come from remote configuration. The hook
 * chooses and translates the content, and the sheet shows what it is handed. The two are apart so
 * that the page can look at the content first and offer the sheet only when there is something to
 * show.
 */
import { useWebBankFeature } from '@/core/flags/featureFlags';
import { checkForTranslationFromObject, type LocaleKeyed } from '@/core/i18n/contentTexts';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { useRemoteJson } from '@/core/utils/useRemoteJson';
import { PageButton } from '@/components/page/PageButton';
import { Row } from '@/components/page/Row';
import { Sheet } from '@/components/page/Sheet';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { selectAdminDashRemoteConfig } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import type { VerifySSNModalContent } from '../model/types';

/** Why we ask. For credit building, the partner bank has words of its own. */
export function useVerifySSNModalContent(isVorplaUp?: boolean): VerifySSNModalContent {
  // All three hooks run whichever text is used, since React needs the same hooks in each render.
  const isWebBank = useWebBankFeature();
  const ofBank = useAppSelector(selectAdminDashRemoteConfig).verifySSNModalContentWebBank;
  const ours = useRemoteJson('verifySSNModalContentV2') as LocaleKeyed<VerifySSNModalContent> | undefined;
  // The bank's words need both conditions: with the flag on but `isVorplaUp` undefined, our own
  // are used. Missing content or a missing translation ends as `{}`, so callers get an object in
  // any case.
  return checkForTranslationFromObject((isWebBank && isVorplaUp ? ofBank : ours) ?? {}) ?? {};
}

type Props = { isVisible: boolean; onClose: () => void; modalContent: VerifySSNModalContent };

export function LearnMoreVerifySSNModal({ isVisible, onClose, modalContent }: Props) {
  // Each level of the content may be absent, so the sheet can be rendered before the content is
  // there.
  const { title = '', subTitle, body } = modalContent.learnMore?.bottomSheet ?? {};
  // `body` is checked to be an array before it is mapped; anything else shows no points. The first
  // point gets the thumb and later ones the lock.
  return (
    <Sheet
      isVisible={isVisible}
      title={title}
      onClose={onClose}
      foot={<PageButton title={i18n.t('ok')} onPress={onClose} />}
    >
      <VorplaTextV2 dynamicType="Subhead" color="info">
        {subTitle}
      </VorplaTextV2>
      {(Array.isArray(body) ? body : []).map((point, index) => (
        <Row
          key={index}
          icon={index ? 'lock' : 'thumb-up'}
          title={point.title ?? ''}
          subtitle={point.subTitle}
        />
      ))}
    </Sheet>
  );
}
