/*
 * Draws a pill-shaped button with a text and the Plaid logo. It only reports the press: closing a
 * sheet or navigating is up to the parent.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { PlaidLogo } from '../bankLink/PlaidLogo';

/** The way without numbers and deposits. */
export function BankSignInButton({ onPress }: { onPress: () => void }) {
  // The border colour comes from the theme at render time, which the static styles below can't
  // know.
  const { colors } = useAppTheme();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={i18n.t('AddBankBottomSheet.linkPlaidAccount')}
      onPress={onPress}
      style={[styles.pill, { borderColor: colors.border }]}
      testID="bankSignIn"
    >
      <VorplaTextV2 fontWeight="medium" numberOfLines={1} adjustsFontSizeToFit style={styles.text}>
        {i18n.t('AddBankBottomSheetV2.loginPlaidButton')}
      </VorplaTextV2>
      <PlaidLogo />
    </TouchableOpacity>
  );
}

/**
 * The text may shrink so that the logo keeps its room, and the large radius makes the ends fully
 * round.
 */
const styles = StyleSheet.create({
  pill: {
    minHeight: Spacing.FORTYEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.EIGTH,
    paddingHorizontal: Spacing.SIXTEEN,
    borderWidth: 1,
    borderRadius: 100,
  },
  text: { flexShrink: 1 },
});
