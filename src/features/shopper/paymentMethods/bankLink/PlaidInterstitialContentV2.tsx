/*
 * Shows the illustration, title, description and security note that come before an identity check
 * by bank link, with a banner on top of the text if the host asks for one. It has no buttons,
 * which the surrounding sheet supplies, and the only thing it does by itself is to report that it
 * was seen.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Banner } from '@/components/banners/Banner';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { BankLink } from '@/components/illustrations/BankLink';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/** Before a bank link that only proves who the shopper is. */
export function PlaidInterstitialContentV2({ showBanner = false }: { showBanner?: boolean }) {
  const { colors } = useAppTheme();
  // The empty list makes this one report per mount, however often the sheet renders again.
  useEffect(() => GAEventCatalog.PlaidIdentityV2.BottomSheetViewed(), []);
  return (
    <View style={styles.column}>
      <BankLink width={84} />
      {showBanner ? (
        <Banner
          color="primary"
          title={i18n.t('plaidInterstitialContentV2.bannerTitle')}
          iconProps={{ icon: 'info-outline', size: 'small', color: 'primary' }}
        />
      ) : null}
      <VorplaTextV2 dynamicType="Title3" fontWeight="bold" accessibilityRole="header">
        {i18n.t('plaidInterstitialContentV2.title')}
      </VorplaTextV2>
      <VorplaTextV2>{i18n.t('plaidInterstitialContentV2.description')}</VorplaTextV2>
      <View style={styles.row}>
        <MaterialIcon name="lock-outline" size={20} color={colors.grayIcon} />
        <VorplaTextV2 dynamicType="Footnote" color="info" style={styles.text}>
          {i18n.t('plaidInterstitialContentV2.securityText')}
        </VorplaTextV2>
      </View>
    </View>
  );
}

/**
 * `flex: 1` gives the text the width left beside the icon, so a long note wraps instead of running
 * out of the row.
 */
const styles = StyleSheet.create({
  column: { gap: Spacing.EIGTH + Spacing.FOUR },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH },
  text: { flex: 1 },
});
