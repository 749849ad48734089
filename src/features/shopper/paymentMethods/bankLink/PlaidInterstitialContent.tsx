/*
 * Shows the heading, the logo, the steps and the legal note that a shopper sees before linking a
 * bank. It is drawn both in a sheet and on a full screen, so it holds no buttons and leaves
 * scrolling and outer padding to its host. The legal note is one running sentence put together
 * from five translated pieces, two of which are links.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ConfigMap } from '@/core/config/configMap';
import { useWebBankFeature } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { getUrl } from '@/core/utils/links';
import { openUrl } from '@/core/utils/openUrl';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Divider } from '@/components/modals/Divider';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { PlaidInterstitialStepsSection } from './PlaidInterstitialStepsSection';
import { PlaidLogo } from './PlaidLogo';

/** What the shopper should know before their bank's sign-in opens. */
export function PlaidInterstitialContent({ title }: { title?: string }) {
  const { colors } = useAppTheme();
  // Changes the wording of both links but not their targets, which come from the configured legal
  // addresses either way.
  const isWebBank = useWebBankFeature();
  const { userAgreementUrl, privacyUrl } = ConfigMap.getCurrent().legalUrls;
  const events = GAEventCatalog.PaymentMethodManagement.PlaidInterstitial;
  // A Text nested in another Text flows with the sentence, so a link can wrap in the middle of a
  // line. The event is sent after the address has been handed to openUrl.
  const link = (text: string, url: string, onOpened: () => void) => (
    <Text
      accessibilityRole="link"
      style={{ color: colors.action }}
      onPress={() => {
        openUrl(url);
        onOpened();
      }}
    >
      {text}
    </Text>
  );
  return (
    <View style={styles.column}>
      <VorplaTextV2 dynamicType="Title2" fontWeight="bold" accessibilityRole="header" style={styles.centred}>
        {title}
      </VorplaTextV2>
      <View style={styles.logo}>
        <PlaidLogo width={98} />
      </View>
      <PlaidInterstitialStepsSection />
      <Divider style={styles.divider} />
      <VorplaTextV2 dynamicType="Caption1" color="info">
        {i18n.t('plaidInterstitialView.agreement1')}
        {link(
          i18n.t(isWebBank ? 'plaidInterstitialView.webBankAgreement1' : 'plaidInterstitialView.agreement2'),
          getUrl(userAgreementUrl),
          events.InterstitialTermsPressed,
        )}
        {i18n.t('plaidInterstitialView.agreement3')}
        {link(
          i18n.t(isWebBank ? 'plaidInterstitialView.webBankAgreement2' : 'plaidInterstitialView.agreement4'),
          privacyUrl,
          events.InterstitialPrivacyPolicyPressed,
        )}
        {i18n.t('plaidInterstitialView.agreement5')}
      </VorplaTextV2>
    </View>
  );
}

/**
 * The column's gap already spaces the divider, so its own vertical margin is set to zero.
 */
const styles = StyleSheet.create({
  column: { gap: Spacing.SIXTEEN },
  centred: { textAlign: 'center' },
  logo: { alignItems: 'center' },
  divider: { marginVertical: 0 },
});
