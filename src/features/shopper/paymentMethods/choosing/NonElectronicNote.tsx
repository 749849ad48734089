/*
 * Renders a centred footnote that starts with a link to the legal page on non-electronic payment
 * and goes on in plain text. The link is a text nested in the text, so both wrap as one paragraph.
 * Its address is read from the current configuration at the press, not at render.
 */
import { StyleSheet } from 'react-native';
import { ConfigMap } from '@/core/config/configMap';
import { i18n } from '@/core/i18n/i18n';
import { openUrl } from '@/core/utils/openUrl';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/** The law wants it said wherever automatic payments are chosen. */
export function NonElectronicNote() {
  return (
    <VorplaTextV2 dynamicType="Footnote" color="info" style={styles.note}>
      <VorplaTextV2
        dynamicType="Footnote"
        color="secondary"
        accessibilityRole="link"
        style={styles.link}
        onPress={() => openUrl(ConfigMap.getCurrent().legalUrls.nonElectronicPaymentOptions ?? '')}
      >
        {i18n.t('PMbottomSheet.addPM.nonElectronicTitle')}
      </VorplaTextV2>
      {` ${i18n.t('PMbottomSheet.addPM.nonElectronicSubtext')}`}
    </VorplaTextV2>
  );
}

const styles = StyleSheet.create({
  note: { textAlign: 'center', paddingVertical: Spacing.EIGTH },
  link: { textDecorationLine: 'underline' },
});
