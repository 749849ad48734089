/*
 * Shows the spendable balance as a pill in the page's header. The balance comes straight from the
 * store, so the pill follows it without props; the sign-in sheet belongs to the page and is
 * reached through `onSignIn`.
 */
import { Pressable, StyleSheet } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { SpendTokenIcon } from '@/components/icons/SpendTokenIcon';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { selectTotalAvailableSpendsInCents } from '@/features/rewards/spends/model/spendSelectors';
import { AVAILABLE_SPEND_PILL_BUTTON } from '../model/earnConstants';

/** What the shopper has earned and can spend, and the way to its history. */
export function EarnSpendPill({ onSignIn }: { onSignIn: () => void }) {
  const navigation = useNavigation();
  const isStandardUser = useIsStandardUser();
  const cents = useAppSelector(selectTotalAvailableSpendsInCents);
  // Compared with undefined and not tested for truth, because 0 is a known balance and gets
  // formatted like any other. While the balance is unknown the pill shows its icon alone and takes
  // the general label for screen readers.
  const amount = cents === undefined ? '' : i18n.formatCents(cents);

  function press() {
    // Returning here keeps a user who still has to sign in away from both the history and the
    // event below, so the event counts only presses that open the history.
    if (!isStandardUser) return onSignIn();
    // The earn tab borrows this stack from the account tab, so that Back returns to the earn page.
    navigation.navigate('VorplaSpend', { screen: 'VorplaSpendHistory' });
    GAEventCatalog.EarnTab.AvailableSpendPillPressed(AVAILABLE_SPEND_PILL_BUTTON);
  }

  // The icon carries no text, so the label says what the amount is. One line and a cap of 1.3 on
  // font scaling keep large text settings from stretching the pill in the header.
  return (
    <>
      <Pressable
        testID="spend-pill"
        accessibilityRole="button"
        accessibilityLabel={amount ? i18n.t('earn.toSpend', { amount }) : i18n.t('vorplaSpendLabel')}
        hitSlop={Spacing.FOUR}
        onPress={press}
        style={({ pressed }) => [styles.pill, pressed && styles.pressed]}
      >
        <SpendTokenIcon width={20} height={20} />
        {amount ? (
          <VorplaTextV2 dynamicType="Body" fontWeight="bold" numberOfLines={1} maxFontSizeMultiplier={1.3}>
            {amount}
          </VorplaTextV2>
        ) : null}
      </Pressable>
    </>
  );
}

/**
 * The radius of 18 is half the minimum height of 36, which makes the ends round. Change the two
 * together.
 */
const styles = StyleSheet.create({
  pill: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.FOUR,
    paddingHorizontal: Spacing.EIGTH + Spacing.FOUR,
    borderRadius: 18,
    backgroundColor: theme.colors.backgroundSecondary,
  },
  pressed: { opacity: 0.5 },
});
