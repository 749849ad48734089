/*
 * Shows the logo beside the checkout's title and a note, which has its own wording for Canadian
 * shoppers.
 */
import { View, StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { VorplaLogoIcon } from '@/components/icons/VorplaLogoIcon';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useIsCanadaShopper } from './useIsCanadaShopper';

export function Header() {
  // The hook sits inside the markup, but is called in each drawing, as hooks must be. It would
  // break if that text were drawn only under a condition.
  return (
    <View style={styles.row}>
      <VorplaLogoIcon width={48} height={48} containerStyle={styles.logo} />
      <View style={styles.texts}>
        <VorplaTextV2 dynamicType="Title2" color="primary" accessibilityRole="header">
          {i18n.t('checkout.review')}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Body" color="info">
          {i18n.t(useIsCanadaShopper() ? 'checkout.canadaNote' : 'checkout.note')}
        </VorplaTextV2>
      </View>
    </View>
  );
}

/**
 * The logo's radius of 24 is half its side of 48, which makes the purple background a circle. The
 * texts take the remaining width, so that long translations wrap beside the logo.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.SIXTEEN },
  logo: { width: 48, height: 48, borderRadius: 24, backgroundColor: theme.colors.backgroundDarkPurple },
  texts: { flex: 1, gap: Spacing.FOUR },
});
