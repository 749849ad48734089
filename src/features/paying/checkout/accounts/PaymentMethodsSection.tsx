/*
 * Shows the account for today's payment and the one for the later payments, each as a row that
 * opens a sheet to change it. The choices themselves live in the accounts prop; this component
 * keeps just which sheet is open and what should follow it. Adding a card or a bank first closes
 * the open sheet and runs the next step when that sheet has gone. Afterwards the accounts are
 * fetched again, so that a new one can appear in the lists.
 */
import { useState, useEffect, useRef } from 'react';

import { View, StyleSheet } from 'react-native';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Card } from '@/components/containers/Card';
import { RadioBox } from '@/components/inputs/RadioBox';
import { Row } from '@/components/page/Row';
import { Sheet } from '@/components/page/Sheet';
import { Spacing } from '@/components/styles/spacing';
import { i18n } from '@/core/i18n/i18n';
import { AddCardSheet } from '@/features/shopper/paymentMethods/addCard/AddCardSheet';
import { PaymentMethodIcon } from '@/features/shopper/paymentMethods/common/PaymentMethodIcon';
import { ManagementSheet } from '@/features/shopper/paymentMethods/managementSheet/ManagementSheet';
import { useManagementSheet } from '@/features/shopper/paymentMethods/model/managementSheet/useManagementSheet';
import { Token } from '../model/checkoutConstants';
import { Note, Rule } from '../form/pieces';
import { useCheckoutState } from '../flow/checkoutSession';
import { useFormatMoney } from '../money/useFormatMoney';
import type { CheckoutPaymentMethod } from '../model/types';
import { getIsNotSelectedVisible, IsAccountAvailableForCheckout, isPending } from './accountHelpers';
import { useLateSaverFee, type CheckoutAccountsProps } from './useCheckoutAccounts';

/**
 * A short id of 1234 at First Bank reads "First Bank ••••1234".
 */
const nameOf = (account: CheckoutPaymentMethod) =>
  `${account.institution_name} ••••${account.account_short_id}`;
const log = (what: string) => GAEventCatalog.PurchaseRequestCheckout.PaymentMethods(what);

type ListProps = {
  accounts: CheckoutPaymentMethod[];
  chosen?: CheckoutPaymentMethod;
  onChoose: (account: CheckoutPaymentMethod) => void;
};

/**
 * With nothing chosen, no token matches and every circle stays empty.
 */
function AccountList({ accounts, chosen, onChoose }: ListProps) {
  const { selectedLoanTerm } = useCheckoutState();
  return (
    <View fsClass="fs-exclude" style={styles.list}>
      {accounts.map((account) => {
        // Depends on the chosen loan term as well as the account. A prepaid card, for instance, is
        // barred unless the term is the pay-in-full product, and even then it must be available or
        // have an exception for it. The list redraws when the term changes.
        const isBarred = !IsAccountAvailableForCheckout(account, selectedLoanTerm);
        // Worked out for each account but shown for barred ones only. Pending micro-deposits get
        // their own text because the account itself is the obstacle, not the plan.
        const whyNot = isPending(account)
          ? i18n.t('checkout.depositsPending')
          : i18n.t('checkout.notForThisPlan');
        // A barred account stays in the list with its reason, and its press handler is left out
        // besides being disabled.
        return (
          <RadioBox
            key={account.token}
            isSelected={account.token === chosen?.token}
            disabled={isBarred}
            disableContainer={isBarred}
            hideDisabledCircle
            onPress={isBarred ? undefined : () => onChoose(account)}
            title={nameOf(account)}
            titleProps={{ dynamicType: 'Subhead', color: isBarred ? 'disabled' : 'default' }}
            subtitle={isBarred ? whyNot : undefined}
            containerStyle={styles.choice}
          />
        );
      })}
    </View>
  );
}

type Props = { accounts: CheckoutAccountsProps; needsScheduled: boolean };

/** Which account pays today, and which the later payments. */
export function PaymentMethodsSection({ accounts, needsScheduled }: Props) {
  const money = useFormatMoney();
  const { paymentMethods } = useCheckoutState();
  const lateSaverFee = useLateSaverFee();
  // One value for both sheets, so they can't be open together. Undefined means that neither is.
  const [menu, setMenu] = useState<'down' | 'scheduled'>();
  const [isAddingCard, setIsAddingCard] = useState(false);
  /** What opens once the menu has gone: a phone shows one sheet at a time. */
  const next = useRef<() => void>(undefined);
  const { down, scheduled } = accounts;
  const bankSheet = useManagementSheet();
  const { refetch } = accounts.query;
  // Each of its visits and results may have brought an account.
  useEffect(() => {
    // The visit count is 0 until the bank sheet is first opened, which spares a needless fetch on
    // mount. A success during a visit triggers another fetch, even though the count stays the
    // same.
    if (bankSheet.visit > 0) void refetch();
  }, [bankSheet.visit, bankSheet.success, refetch]);

  const close = () => setMenu(undefined);
  // Stores the step before closing, so it is in place when the sheet reports that it has hidden. A
  // ref is enough, since nothing drawn depends on it.
  function closeFor(step: () => void) {
    next.current = step;
    close();
  }
  function openNext() {
    // Runs after every closing of either sheet. A plain close or a choice has left no step, so
    // nothing happens then.
    next.current?.();
    // Cleared after use, or the next ordinary closing would open the same sheet again.
    next.current = undefined;
  }

  function chooseScheduled(token: string) {
    // Token.Later stands for no account yet, so it isn't logged as an existing method. The change
    // itself is logged in both cases.
    if (token !== Token.Later) log('clicked_existing_scheduled_payment_method');
    accounts.handleUpdateScheduledPayment(token);
    log('scheduled_payment_method_changed');
    close();
  }

  function onAddBankPress() {
    log('clicked_add_bank');
    closeFor(() => bankSheet.open('add-new-payment-method', 'add-bank'));
  }

  // The role supplies the title's translation key, the test id and the sheet to open. For 'down'
  // these are checkout.down, down-payment-method and the sheet for today's payment.
  const row = (role: 'down' | 'scheduled', account?: CheckoutPaymentMethod) => (
    <Row
      left={<PaymentMethodIcon selectedPaymentMethod={account} />}
      title={i18n.t(`checkout.${role}`)}
      subtitle={account ? nameOf(account) : i18n.t('checkout.chooseMethod')}
      fsClass="fs-exclude"
      testID={`${role}-payment-method`}
      onPress={() => setMenu(role)}
    />
  );

  // The late-saver note appears if the shopper has such a fee and has picked either nothing or a
  // card for the later payments; a bank account hides it. The fee is checked first, which is why
  // the helper is simply passed true. Today's sheet offers accounts.cards, while the later one
  // offers all payment methods of the checkout.
  return (
    <Card contentStyle={styles.list}>
      {row('down', down)}
      <Rule />
      {row('scheduled', scheduled)}
      {needsScheduled && !scheduled && <Note color="error">{i18n.t('checkout.needsMethod')}</Note>}
      {lateSaverFee && getIsNotSelectedVisible(true, scheduled) && (
        <Note>
          {i18n.t('checkout.lateSaver', {
            fee: lateSaverFee.front_end_description,
            amount: money(lateSaverFee.amount_in_cents),
          })}
        </Note>
      )}

      <Sheet
        isVisible={menu === 'down'}
        title={i18n.t('checkout.down')}
        onClose={close}
        onModalHide={openNext}
      >
        <AccountList
          accounts={accounts.cards}
          chosen={down}
          onChoose={(account) => {
            // Today's payment takes the whole account, unlike the scheduled one, which is set by
            // token so that Token.Later fits as well.
            accounts.handleUpdateDownPayment(account);
            close();
          }}
        />
        <Row
          icon="add"
          title={i18n.t('checkout.addCard')}
          onPress={() => closeFor(() => setIsAddingCard(true))}
        />
      </Sheet>
      <Sheet
        isVisible={menu === 'scheduled'}
        title={i18n.t('checkout.scheduled')}
        onClose={close}
        onModalHide={openNext}
      >
        <AccountList
          accounts={paymentMethods}
          chosen={scheduled}
          onChoose={({ token }) => chooseScheduled(token)}
        />
        {/* Only shoppers with a late-saver fee can order without an account for the later payments. */}
        {lateSaverFee && (
          <Row
            icon="schedule"
            title={i18n.t('checkout.later')}
            onPress={() => chooseScheduled(Token.Later)}
          />
        )}
        <Row icon="add" title={i18n.t('checkout.addBank')} onPress={onAddBankPress} />
      </Sheet>
      <AddCardSheet
        paymentBottomSheetOpen={isAddingCard}
        setPaymentBottomSheetOpen={(isOpen: boolean) => {
          // Called for opening and closing alike, so the accounts are fetched whenever the sheet
          // reports a change, whether or not a card was added.
          setIsAddingCard(isOpen);
          void refetch();
        }}
      />
      <ManagementSheet sheet={bankSheet} />
    </Card>
  );
}

const styles = StyleSheet.create({
  list: { gap: Spacing.FOUR },
  choice: { minHeight: Spacing.FORTYEIGHT },
});
