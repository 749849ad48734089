/*
 * Shows the same steps as the carousel, but all at once on a single page, with a link to the user
 * agreement below. The texts come from the carousel's own keys, so a changed text or an added step
 * shows up in both places. The page holds no state.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ConfigMap } from '@/core/config/configMap';
import { i18n } from '@/core/i18n/i18n';
import { getUrl } from '@/core/utils/links';
import { openUrl } from '@/core/utils/openUrl';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BaseButton } from '@/components/buttons/BaseButton';
import { Page } from '@/components/page/Page';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { cashbackSteps } from './cashbackSteps';

/**
 * Each step number serves three times: as the list key, as the number in the badge and as the
 * ending of both text keys.
 */
export function AboutCashbackPage() {
  // Reported once per mount, since the effect depends on nothing.
  useEffect(() => GAEventCatalog.Cashback.CashbackInfoPageSeen(), []);

  // Reads the address from the current configuration at the moment of the press, not when the page
  // is drawn. Nothing here waits for the opening to finish.
  const openTerms = () => {
    GAEventCatalog.Cashback.CashbackTermsPressed();
    void openUrl(getUrl(ConfigMap.getCurrent().legalUrls.userAgreementUrl));
  };

  return (
    <Page>
      {cashbackSteps.map((step) => (
        <View key={step} style={styles.step}>
          <View style={styles.badge}>
            <VorplaTextV2 dynamicType="Footnote" fontWeight="bold" color="warning">
              {step}
            </VorplaTextV2>
          </View>
          <View style={styles.texts}>
            <VorplaTextV2 dynamicType="Callout" accessibilityRole="header">
              {i18n.t(`cashback.aboutCashbackCarousel.title${step}`)}
            </VorplaTextV2>
            <VorplaTextV2 dynamicType="Body" color="info">
              {i18n.t(`cashback.aboutCashbackCarousel.description${step}`)}
            </VorplaTextV2>
          </View>
        </View>
      ))}
      <BaseButton
        isLink
        accessibilityRole="link"
        text={i18n.t('cashback.termsAndConditions')}
        textProps={{ dynamicType: 'Footnote' }}
        style={styles.terms}
        onPress={openTerms}
      />
    </Page>
  );
}

/**
 * A radius of half the side makes the badge a circle. `flex: 1` gives the texts the rest of the
 * row, so long ones wrap beside the badge.
 */
const styles = StyleSheet.create({
  step: { flexDirection: 'row', gap: Spacing.SIXTEEN },
  badge: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.warningBackground,
  },
  texts: { flex: 1, gap: Spacing.TWO },
  terms: { alignSelf: 'flex-start', minHeight: 44 },
});
