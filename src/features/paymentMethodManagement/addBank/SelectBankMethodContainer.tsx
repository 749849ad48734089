/*
 * Offers two ways to add a bank account as rows of one box: a sign-in that leads to the Plaid
 * interstitial, and a form to fill in by hand. Both pass on the onSuccess callback from the
 * route's parameters, so whoever opened this page decides what follows.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { VorplaIcon } from '@/components/icons/VorplaIcon';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useRouteParams } from '@/navigation/routes/hooks';
import { navigateToAddBankByHand, navigateToPlaidInterstitial } from '../addPaymentMethodRoutes';
import { useBankLinkData } from '../bankLink/useBankLinkData';

/** The ways to a new bank account, and how long each takes. */
export function SelectBankMethodContainer() {
  const { colors } = useAppTheme();
  const { onSuccess, vorplaUp = false } = useRouteParams<'SelectBankMethod'>();
  // Nothing is read from this hook here; it is called for what it does by itself.
  useBankLinkData();

  const addByHand = () => {
    // Only the analytics group depends on where the shopper came from; the event has the same name
    // in both.
    const events = vorplaUp ? GAEventCatalog.VorplaUp : GAEventCatalog.PaymentMethodManagement;
    events.AddBankManuallyPressed();
    navigateToAddBankByHand({ onSuccess, navigatingFrom: 'default', vorplaUp: false });
  };
  // The interstitial may hand over an account, but the wrapper calls onSuccess without arguments,
  // as its type asks, and skips it when the route brought none.
  const signIn = () =>
    navigateToPlaidInterstitial({ isVorplaUp: vorplaUp, onPlaidSuccess: () => onSuccess?.() });

  // Built during render, so that the handlers see the current parameters and the texts are looked
  // up again. The icon also serves as the React key, so a further way needs an icon that no other
  // row has.
  const ways = [
    {
      icon: 'account-balance',
      title: i18n.t('selectBankMethod.signIn'),
      note: i18n.t('selectBankMethod.signInNote'),
      onPress: signIn,
    },
    {
      icon: 'edit',
      title: i18n.t('linkBankManualHeader'),
      note: i18n.t('linkBankManualNote'),
      onPress: addByHand,
    },
  ];
  return (
    <StyledSafeArea edges={['left', 'right', 'bottom']} containerStyle={styles.page}>
      <VorplaTextV2 dynamicType="Title2" accessibilityRole="header">
        {i18n.t('selectBankMethod.heading')}
      </VorplaTextV2>
      <View style={[styles.box, { borderColor: colors.border }]}>
        {ways.map(({ icon, title, note, onPress }, index) => (
          <TouchableOpacity
            key={icon}
            accessibilityRole="button"
            onPress={onPress}
            style={[styles.row, index > 0 && { borderTopWidth: 1, borderColor: colors.border }]}
          >
            <VorplaIcon icon={icon} variant="standard" color="secondary" size="medium" />
            <View style={styles.texts}>
              <VorplaTextV2 fontWeight="medium">{title}</VorplaTextV2>
              <VorplaTextV2 dynamicType="Footnote" color="info">
                {note}
              </VorplaTextV2>
            </View>
            <MaterialIcon name="chevron-right" size={24} color={colors.action} />
          </TouchableOpacity>
        ))}
      </View>
    </StyledSafeArea>
  );
}

/**
 * The texts take the width that the icon and the chevron leave, so a long note wraps instead of
 * pushing the chevron out. Rows have a minimum height only and grow with their text.
 */
const styles = StyleSheet.create({
  page: { padding: Spacing.SIXTEEN, gap: Spacing.TWENTYFOUR },
  box: { borderWidth: 1, borderRadius: 10 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH + Spacing.FOUR,
    minHeight: Spacing.SEVENTYTWO,
    padding: Spacing.SIXTEEN,
  },
  texts: { flex: 1, gap: Spacing.TWO },
});
