/*
 * Joins translated pieces into one legal line with a link to the user agreement in the middle.
 */
import { ConfigMap } from '@/core/config/configMap';
import { i18n } from '@/core/i18n/i18n';
import { getUrl } from '@/core/utils/links';
import { LegalText } from '@/components/links/LegalText';

/** What joining agrees to. It stands with every button that joins. */
export function JoinTerms() {
  // Read on each render, so the link follows the configuration that is current then.
  const url = getUrl(ConfigMap.getCurrent().legalUrls.userAgreementUrl);
  // The spaces around the link are part of the plain pieces; the translations are joined as they
  // are.
  return (
    <LegalText
      dynamicType="Caption1"
      parts={[
        `${i18n.t('legalText.legalText1')} ${i18n.t('legalText.legalText2')} `,
        { text: i18n.t('legalText.legalText3'), url },
        ` ${i18n.t('legalText.legalText4')}`,
      ]}
    />
  );
}
