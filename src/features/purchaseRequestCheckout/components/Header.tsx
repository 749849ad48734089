/*
 * Draws the head of the loan review: the logo beside a title and a note about what will be
 * charged. The note depends on the country in the shopper's profile.
 */
import { View, StyleSheet } from 'react-native';
import { VorplaLogoIcon } from '@/components/icons/VorplaLogoIcon';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useIsCanadaShopper } from './useIsCanadaShopper';

/**
 * Shown only for the country code CA. A shopper whose profile isn't there gets `NOTE` like those
 * of other countries.
 */
const CANADA_NOTE =
  "Don't forget to include shipping, tax, or tip. You won't be charged until you make a purchase. This amount will be deducted from your available spending power.";
const NOTE = "Final charges may differ and you'll only be charged when you make a purchase.";

export function Header() {
  // The hook inside the JSX runs on each render, outside any condition, which keeps the order of
  // hooks stable.
  return (
    <View style={styles.row}>
      <VorplaLogoIcon containerStyle={styles.logo} />
      <View style={styles.texts}>
        <VorplaTextV2 dynamicType="Title2" color="primary" accessibilityRole="header">
          Review your loan terms
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Body" color="info">
          {useIsCanadaShopper() ? CANADA_NOTE : NOTE}
        </VorplaTextV2>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.SIXTEEN },
  logo: { width: 48, height: 48, borderRadius: 24, backgroundColor: theme.colors.backgroundDarkPurple },
  texts: { flex: 1, gap: Spacing.FOUR },
});
