/*
 * Lays out the first step of the method sheet as groups of radio rows, with the balance on top and
 * the default checkbox at the end. What is selected lives in the shared `choice`: rows report
 * presses to it and are drawn again from it, so this component holds no state. Accounts that can
 * pay come from the host, while banks still waiting for verification are read from the store.
 * Adding a method or verifying one is passed up, where the sheet changes its step.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { CheckBoxWithInput } from '@/components/inputs/CheckBoxWithInput';
import { RadioBox } from '@/components/inputs/RadioBox';
import { Alert } from '@/components/messages/Alert';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { isBankAccount } from '../model/accountTypeHelpers';
import { canBeChosen } from '../model/chooserRules';
import { AccountChoice } from '../choosing/AccountChoice';
import { AddMethodButton } from '../choosing/AddMethodButton';
import { OutdatedMethodsNote } from '../list/OutdatedMethodsNote';
import { PayInStoreChoice } from '../choosing/PayInStoreChoice';
import { selectBanks, selectDefaultMethod } from '../model/paymentMethodSelectors';
import type { PaymentMethodAccount } from '../model/types';
import { PendingBankRow } from './PendingBankRow';
import { StoredBalanceSection } from './StoredBalanceSection';
import type { MethodChoice } from './useMethodChoice';

type Props = {
  choice: MethodChoice;
  /**
   * Expected to hold accounts that can be chosen. A bank from the store that canBeChosen rejects
   * would otherwise appear twice, as a radio row and as a pending one.
   */
  availableScheduledPaymentAccounts: PaymentMethodAccount[];
  /** The stored balance may pay. */
  vorplaBalanceEnabled: boolean;
  /**
   * Money is being added to the balance. This changes the cards heading and the text about an
   * unfit card, and hides the default checkbox, as such a method becomes no default.
   */
  addVorplaBalance: boolean;
  /**
   * The sheet closes before the balance screen opens, so the choice made so far is not applied.
   */
  onLoadNow: () => void;
  /** For paying by card. */
  cardFeeInCents: number;
  onAddBankAccount: () => void;
  onAddCard: () => void;
  onVerifyMicroDeposits: (account: PaymentMethodAccount) => void;
  /** Cash can be chosen, too. */
  onPayWithCashAtStoresMapPressed?: () => void;
};

/** Everything that can pay: the stored balance, bank accounts, cards, and cash. */
export function SelectPaymentMethodBottomSheetContent({ choice, ...props }: Props) {
  const { colors } = useAppTheme();
  // Undefined without a default, and then the checkbox is offered for whichever account is chosen.
  // With default "a", choosing "a" hides the checkbox and choosing "b" shows it.
  const defaultToken = useAppSelector(selectDefaultMethod)?.token;
  const pending = useAppSelector(selectBanks).filter((bank) => !canBeChosen(bank));
  const accounts = props.availableScheduledPaymentAccounts;
  const banks = accounts.filter(isBankAccount);
  // The exact complement of `banks`, so an account of an unexpected type still gets a row, under
  // the cards.
  const cards = accounts.filter((account) => !isBankAccount(account));
  // Its presence alone decides whether the cash group is drawn. The sheet passes it when the host
  // can handle paying in a store.
  const { onPayWithCashAtStoresMapPressed: showStores } = props;

  // Tokens are compared, not objects, so the mark survives a reload that brings new account
  // objects. Without a chosen account no row is marked.
  const rowOf = (account: PaymentMethodAccount) => (
    <AccountChoice
      key={account.token}
      account={account}
      isSelected={account.token === choice.account?.token}
      onPress={() => choice.pick(account.token)}
    />
  );
  // The border colour depends on the theme, so it can't sit in the static styles below. React
  // Native flattens nested style arrays, which lets the balance box add its padding to this one.
  const box = [styles.box, { borderColor: colors.borderLight }];
  // The header role lets a screen reader jump from group to group.
  const heading = (text: string) => (
    <VorplaTextV2 dynamicType="Footnote" color="info" accessibilityRole="header">
      {text}
    </VorplaTextV2>
  );
  // A card fee above zero wins over the other headings: 150 cents give "Cards ($1.50 fee)". At
  // zero, `addVorplaBalance` picks between the debit-only and the plain heading. The alert about
  // an unfit card stands right under the cards, since the added card may have no row there to
  // explain itself.
  return (
    <View fsClass="fs-unmask" style={styles.groups}>
      <OutdatedMethodsNote />
      {props.vorplaBalanceEnabled ? (
        <View style={[box, styles.padded]}>
          <StoredBalanceSection choice={choice} onLoadNow={props.onLoadNow} />
        </View>
      ) : null}
      <View style={styles.group}>
        {heading(i18n.t('selectPaymentMethodBottomSheet.bankAccounts'))}
        <View style={box}>
          {banks.map(rowOf)}
          {pending.map((bank) => (
            <PendingBankRow
              key={bank.token}
              account={bank}
              onVerifyMicroDeposits={props.onVerifyMicroDeposits}
            />
          ))}
          <AddMethodButton
            title={i18n.t('selectPaymentMethodBottomSheet.addBank')}
            onPress={props.onAddBankAccount}
          />
        </View>
      </View>
      <View style={styles.group}>
        {heading(
          props.cardFeeInCents > 0
            ? i18n.t('selectPaymentMethodBottomSheet.cardsWithFee', {
                amount: i18n.formatCents(props.cardFeeInCents),
              })
            : i18n.t(
                props.addVorplaBalance
                  ? 'vorplaBalanceView.debitCardsOnly'
                  : 'selectPaymentMethodBottomSheet.cards',
              ),
        )}
        <View style={box}>
          {cards.map(rowOf)}
          <AddMethodButton
            title={i18n.t('selectPaymentMethodBottomSheet.addCard')}
            onPress={props.onAddCard}
          />
        </View>
        {choice.isAddedUnfit ? (
          <Alert
            color="info"
            role="alert"
            subTitle={i18n.t(
              props.addVorplaBalance
                ? 'vorplaBalanceView.onlyDebitCards'
                : 'selectPaymentMethodBottomSheet.cardUnfit',
            )}
          />
        ) : null}
      </View>
      {showStores ? (
        <View style={styles.group}>
          {heading(i18n.t('selectPaymentMethodBottomSheet.cash'))}
          <View style={box}>
            <PayInStoreChoice
              isSelected={choice.isInStore}
              onPress={choice.pickInStore}
              onStoresPress={showStores}
            />
          </View>
        </View>
      ) : null}
      {choice.isRemovalOffered ? (
        <View style={box}>
          <RadioBox
            title={i18n.t('selectPaymentMethodBottomSheet.noMethod')}
            subtitle={i18n.t('selectPaymentMethodBottomSheet.noMethodText')}
            isSelected={choice.isRemoval}
            onPress={choice.pickRemoval}
          />
        </View>
      ) : null}
      {choice.account && choice.account.token !== defaultToken && !props.addVorplaBalance ? (
        <CheckBoxWithInput
          value={choice.isDefaultWanted}
          contentText={i18n.t('selectPaymentMethodBottomSheet.setAsDefault')}
          immediateUpdateOnValueChange
          onChange={choice.setIsDefaultWanted}
        />
      ) : null}
    </View>
  );
}

/**
 * `box` pads the sides alone; `padded` adds room above and below for the balance section, whose
 * own styles have none.
 */
const styles = StyleSheet.create({
  groups: { gap: Spacing.SIXTEEN },
  group: { gap: Spacing.EIGTH },
  box: { borderWidth: 1, borderRadius: 10, paddingHorizontal: Spacing.SIXTEEN },
  padded: { paddingVertical: Spacing.SIXTEEN },
});
