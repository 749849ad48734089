/*
 * Lists the saved accounts that remain once the two defaults are taken out, under a header that
 * folds the list and offers to add another. When none remain, the title and a single empty tile
 * for adding take its place. Folding is local state, while row taps go through pressAccount and
 * add taps go to onAddPaymentPress.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { isBankAccount } from '../../model/accountTypeHelpers';
import { MicrodepositState } from '../../model/paymentMethodEnums';
import { type AccountPresses, pressAccount } from '../../pressAccount';
import type { PaymentMethodAccount } from '../../model/types';
import { PaymentMethodTile } from './PaymentMethodTile';

/**
 * The members of AccountPresses aren't named in the component: the rest pattern collects them in
 * presses for pressAccount. A prop added here ends up there too unless it is taken out by name.
 */
type Props = AccountPresses & {
  title: string;
  accounts: PaymentMethodAccount[];
  defaultFirstPaymentAccount?: PaymentMethodAccount | null;
  defaultScheduledPaymentAccount?: PaymentMethodAccount | null;
  /**
   * Wins over isCardList in the add button's title. With neither flag set, the button reads as
   * setting a new default.
   */
  isBankList?: boolean;
  isCardList?: boolean;
  /**
   * Used in both states: by the header button above a list and by the tile of an empty section.
   */
  onAddPaymentPress: () => void;
};

/**
 * Gives the microdeposit line of a row, or nothing when there is no step to report.
 */
function DepositStatus({ account }: { account: PaymentMethodAccount }) {
  // Accounts that aren't bank accounts switch on undefined, so they reach the default case
  // whatever state they carry.
  switch (isBankAccount(account) ? account.microdeposit_state : undefined) {
    case MicrodepositState.PendingUserNotAllowedToDoAnything:
      return (
        <VorplaTextV2 dynamicType="Footnote" color="info">
          {i18n.t('microdepositsPending')}
        </VorplaTextV2>
      );
    // The underline is only a look: the text has no press handler, and a tap on it lands on the
    // tile around it, which calls pressAccount.
    case MicrodepositState.UserAllowedToVerify:
      return (
        <VorplaTextV2 dynamicType="Footnote" color="secondary" style={styles.link}>
          {i18n.t('microdepositsNeedVerify')}
        </VorplaTextV2>
      );
    default:
      return null;
  }
}

/** The saved methods of a kind that aren't a default. */
export function OtherPaymentMethodSection({
  title,
  accounts,
  defaultFirstPaymentAccount,
  defaultScheduledPaymentAccount,
  isBankList = false,
  isCardList = false,
  onAddPaymentPress,
  ...presses
}: Props) {
  const { colors } = useAppTheme();
  // Must stay above the early return, or the number of hooks would change when the list runs
  // empty. The state also outlives that moment: a folded section that empties and fills again is
  // still folded.
  const [isCollapsed, setIsCollapsed] = useState(false);
  const defaults = [defaultFirstPaymentAccount?.token, defaultScheduledPaymentAccount?.token];
  // Missing defaults are undefined in the array and exclude no account with a token. Accounts a,
  // b, c with defaults b and c leave just a.
  const others = accounts.filter(({ token }) => !defaults.includes(token));

  // Tests what is left, not what is saved: a single card that is also a default gives the empty
  // tile, because accounts [a] minus default a is [].
  if (!others.length) {
    return (
      <View fsClass="fs-mask" style={styles.open}>
        <VorplaTextV2 dynamicType="Headline" accessibilityRole="header">
          {title}
        </VorplaTextV2>
        <PaymentMethodTile
          isOtherPaymentMethods
          isBankList={isBankList}
          isCardList={isCardList}
          onPress={onAddPaymentPress}
        />
      </View>
    );
  }
  const addTitle = isBankList
    ? i18n.t('addBankButtonLabel')
    : isCardList
      ? i18n.t('addCardButtonLabel')
      : i18n.t('setNewDefaultBtn');
  // Folding removes the rows from the tree rather than hiding them, and drops the gap meant to
  // part them from the header. The add button lies outside the toggle, so it works while the list
  // is folded.
  return (
    <View fsClass="fs-unmask" style={isCollapsed ? undefined : styles.open}>
      <View style={styles.header}>
        <TouchableOpacity
          accessibilityRole="button"
          aria-expanded={!isCollapsed}
          onPress={() => setIsCollapsed(!isCollapsed)}
          style={styles.toggle}
        >
          <VorplaTextV2 dynamicType="Headline">{title}</VorplaTextV2>
          <MaterialIcon name={isCollapsed ? 'expand-more' : 'expand-less'} size={24} color={colors.action} />
        </TouchableOpacity>
        <VorplaButtonsV2
          buttonType={BUTTON_TYPE.OUTLINED_DARKPURPLE}
          buttonSize="small"
          leftIcon="add"
          leftIconSize={20}
          title={addTitle}
          contentStyle={styles.addTitle}
          onPress={onAddPaymentPress}
        />
      </View>
      {isCollapsed ? null : (
        <View style={styles.list}>
          {others.map((account) => (
            <PaymentMethodTile
              key={account.token}
              isOtherPaymentMethods
              selectedAccount={account}
              description={<DepositStatus account={account} />}
              onPress={() => pressAccount(account, presses)}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  open: { gap: Spacing.TWENTYFOUR },
  header: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH },
  toggle: { flex: 1, flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  addTitle: { fontSize: 12 },
  list: { gap: Spacing.SIXTEEN },
  link: { textDecorationLine: 'underline' },
});
