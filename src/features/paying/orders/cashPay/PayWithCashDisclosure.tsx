/*
 * Builds one paragraph out of five translated parts, of which the second and fourth are links to
 * legal pages. Both addresses come from the current configuration and are read at every render.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { ConfigMap } from '@/core/config/configMap';
import { i18n } from '@/core/i18n/i18n';
import { openUrl } from '@/core/utils/openUrl';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/** The terms of whoever takes the cash. */
export function PayWithCashDisclosure({ style }: { style?: StyleProp<TextStyle> }) {
  const { colors } = useAppTheme();
  const { vanillaDirectTermsUrl: termsUrl, vanillaDirectEReceiptUrl: receiptUrl } =
    ConfigMap.getCurrent().legalUrls;
  // A nested Text flows within the sentence and wraps with it, which a button or View would not
  // do. The role makes screen readers announce it as a link.
  const link = (text: string, url: string) => (
    <Text accessibilityRole="link" style={{ color: colors.action }} onPress={() => openUrl(url)}>
      {text}
    </Text>
  );
  // The caller's style stands last, so it can override the top margin.
  return (
    <VorplaTextV2 dynamicType="Caption1" color="info" style={[styles.text, style]}>
      {i18n.t('payWithCash.disclosure.part1')}
      {link(i18n.t('payWithCash.disclosure.part2'), termsUrl)}
      {i18n.t('payWithCash.disclosure.part3')}
      {link(i18n.t('payWithCash.disclosure.part4'), receiptUrl)}
      {i18n.t('payWithCash.disclosure.part5')}
    </VorplaTextV2>
  );
}

const styles = StyleSheet.create({
  text: { marginTop: Spacing.EIGTH },
});
