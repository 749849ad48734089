/*
 * Renders one group of saved methods under a heading, in one of three forms. While accounts is
 * undefined there is just the title; an empty array adds the subtitle and a button; a filled one
 * becomes a bordered list with a row per account and a last row for adding. Adding is left to the
 * parent through addPress, whereas a press on an account navigates from here. No state is kept, so
 * the form follows from the props alone.
 */
import { StyleSheet, TouchableOpacity, View, type ViewProps } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { useAccountTabRelocationEnabled } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { Glyph } from '@/components/icons/Glyph';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { isBankAccount } from '../model/accountTypeHelpers';
import { CardExpirationStatus, checkCardExpirationStatus } from '../model/paymentMethodHelpers';
import { describeNumber, getMicroDepositStatusText, titleOf } from '../model/paymentMethodTexts';
import type { PaymentMethodAccount } from '../model/types';

export type PaymentMethodSectionProps = {
  title: string;
  /**
   * Picks the glyph of the rows. The expiry and deposit texts don't depend on it: they ask
   * isBankAccount about each account.
   */
  mkey: 'card' | 'bank';
  /** Enables the add button, which an empty group always shows. A filled group always has a row for adding. */
  showAddButton: boolean;
  /**
   * Shared by the button of an empty group and the last row of a filled one.
   */
  addPress: () => void;
  /**
   * An empty group shows it whatever showAddButton says, a filled one just when showAddButton is
   * true.
   */
  subtitle: string;
  addText: string;
  /**
   * Tokens serve as the keys of the rows, so they have to be unique within the array.
   */
  accounts?: PaymentMethodAccount[];
  /**
   * Chooses between a filled and an outlined button, but a disabled button is filled either way:
   * 'secondary' with showAddButton false still gives CONTAINED_DARKPURPLE.
   */
  butType: 'primary' | 'secondary';
  fsClass?: ViewProps['fsClass'];
};

/**
 * Bank accounts are ruled out first, so checkCardExpirationStatus isn't called with one.
 */
const isExpired = (account: PaymentMethodAccount) =>
  !isBankAccount(account) && checkCardExpirationStatus(account) === CardExpirationStatus.Expired;

/** The saved methods of one kind. A press opens the page of the method. */
export function PaymentMethodSection({
  title,
  mkey,
  showAddButton,
  addPress,
  subtitle,
  addText,
  accounts,
  butType,
  fsClass,
}: PaymentMethodSectionProps) {
  const { colors } = useAppTheme();
  const { navigate } = useNavigation();
  const isRelocated = useAccountTabRelocationEnabled();

  // Hands over the account object itself and not just its token, so the page starts from the
  // values this list had at the moment of the press.
  const open = (account: PaymentMethodAccount) => {
    // With the flag on, the page is reached by its own name. Otherwise it is a nested screen of
    // Account, for which React Navigation expects the target in screen and the target's parameters
    // in params.
    if (isRelocated) navigate('SavedAccountPage', { account });
    else navigate('Account', { screen: 'SavedAccountPage', params: { account } });
  };
  // True for undefined as well as for an empty array. That is why the subtitle and the button also
  // test accounts itself, to stay away while it is undefined. The list is drawn just when this is
  // false, so it can map accounts without another check.
  const isEmpty = !accounts?.length;
  return (
    <View fsClass={fsClass} style={styles.section}>
      <VorplaTextV2 dynamicType="Headline" accessibilityRole="header" style={styles.title}>
        {title}
      </VorplaTextV2>
      {accounts && (isEmpty || showAddButton) ? (
        <VorplaTextV2 color="info" style={styles.subtitle}>
          {subtitle}
        </VorplaTextV2>
      ) : null}
      {accounts && isEmpty ? (
        <VorplaButtonsV2
          buttonType={
            butType === 'primary' || !showAddButton
              ? BUTTON_TYPE.CONTAINED_DARKPURPLE
              : BUTTON_TYPE.OUTLINED_DARKPURPLE
          }
          buttonSize="medium"
          leftIcon="add"
          leftIconSize={14}
          title={addText}
          disabled={!showAddButton}
          onPress={addPress}
          containerStyle={styles.button}
        />
      ) : null}
      {isEmpty ? null : (
        <View fsClass="fs-mask" style={[styles.list, { borderColor: colors.borderLight }]}>
          {accounts.map((account, index) => {
            // Only a bank account is asked for its deposit status. A card leaves this undefined,
            // and without a text the pill with the clock is left out.
            const status = isBankAccount(account) ? getMicroDepositStatusText(account) : undefined;
            // The line on top starts with the second row, because the border of the list already
            // closes off the first. Two accounts thus give two lines: one between them and one
            // above the row for adding.
            return (
              <TouchableOpacity
                key={account.token}
                accessibilityRole="button"
                onPress={() => open(account)}
                style={[styles.row, index > 0 && styles.line, { borderColor: colors.borderLight }]}
              >
                <View style={[styles.circle, { backgroundColor: colors.backgroundGrayTransparent }]}>
                  <Glyph
                    family="FontAwesome"
                    name={mkey === 'bank' ? 'institution' : 'credit-card'}
                    size={15}
                    color={colors.grayIcon}
                  />
                </View>
                <View style={styles.texts}>
                  <VorplaTextV2 dynamicType="Subhead" numberOfLines={1} fsClass="fs-mask">
                    {titleOf(account)}
                  </VorplaTextV2>
                  <VorplaTextV2 dynamicType="Footnote" color="info" fsClass="fs-mask">
                    {describeNumber(account)}
                  </VorplaTextV2>
                  {isExpired(account) ? (
                    <VorplaTextV2 dynamicType="Footnote" color="error">
                      {i18n.t('expired')}
                    </VorplaTextV2>
                  ) : null}
                  {status ? (
                    <View style={[styles.pill, { borderColor: colors.border }]}>
                      <MaterialIcon name="access-time" size={20} color={colors.grayIcon} />
                      <VorplaTextV2 dynamicType="Caption1" color="info" style={styles.pillText}>
                        {status}
                      </VorplaTextV2>
                    </View>
                  ) : null}
                </View>
                <Glyph family="FontAwesome" name="angle-right" size={25} color={colors.primary} />
              </TouchableOpacity>
            );
          })}
          <TouchableOpacity
            accessibilityRole="button"
            onPress={addPress}
            style={[styles.addRow, styles.line, { borderColor: colors.borderLight }]}
          >
            <MaterialIcon name="add" size={20} color={colors.action} />
            <VorplaTextV2 dynamicType="Subhead" color="secondary">
              {addText}
            </VorplaTextV2>
          </TouchableOpacity>
        </View>
      )}
    </View>
  );
}

/**
 * The list clips its children, which keeps the rows inside its rounded corners. In the pill,
 * maxWidth holds it within the text column and flexShrink lets a long status wrap there instead of
 * running over the edge. The circle's radius of 17.5 is half its side of 35, so a change of size
 * needs both.
 */
const styles = StyleSheet.create({
  section: { gap: Spacing.EIGTH, marginHorizontal: Spacing.SIXTEEN },
  title: { lineHeight: 24 },
  subtitle: { fontSize: 15, lineHeight: 20 },
  button: { alignSelf: 'stretch', marginTop: Spacing.EIGTH },
  list: { borderWidth: 1, borderRadius: 8, overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH + Spacing.FOUR,
    minHeight: 70,
    paddingHorizontal: Spacing.EIGTH + Spacing.FOUR,
    paddingVertical: Spacing.EIGTH,
  },
  line: { borderTopWidth: 1 },
  circle: { width: 35, height: 35, borderRadius: 17.5, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, gap: Spacing.TWO },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: Spacing.FOUR,
    maxWidth: '100%',
    marginTop: Spacing.FOUR,
    paddingVertical: Spacing.TWO,
    paddingLeft: Spacing.FOUR,
    paddingRight: Spacing.EIGTH,
    borderWidth: 1,
    borderRadius: 16,
  },
  pillText: { flexShrink: 1 },
  addRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH,
    minHeight: Spacing.FORTYEIGHT,
    paddingHorizontal: Spacing.SIXTEEN,
  },
});
