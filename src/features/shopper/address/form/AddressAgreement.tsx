/*
 * Renders the note that links to the user agreement, for US shoppers only, and nothing for others.
 * The web bank flag picks the wording of the link, while its address comes from the current
 * configuration either way.
 */
import { StyleSheet } from 'react-native';
import { ConfigMap } from '@/core/config/configMap';
import { useWebBankFeature } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { getUrl } from '@/core/utils/links';
import { Spacing } from '@/components/styles/spacing';
import { LegalText } from '@/components/links/LegalText';

/** Shoppers in the US agree to something by giving an address. */
export function AddressAgreement() {
  // Read before the early return, since hooks must run in the same order on each render.
  const isWebBank = useWebBankFeature();
  if (!ConfigMap.isUserUS()) return null;
  const link = i18n.t(isWebBank ? 'userAgreementNote.termsTextLink' : 'userAgreementNote.agreementTextLink');
  return (
    <LegalText
      dynamicType="Caption1"
      style={styles.note}
      parts={[
        `${i18n.t('userAgreementNote.disclaimer')} `,
        { text: link, url: getUrl(ConfigMap.getCurrent().legalUrls.userAgreementUrl) },
        '.',
      ]}
    />
  );
}

const styles = StyleSheet.create({ note: { marginTop: Spacing.EIGTH } });
