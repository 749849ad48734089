/*
 * Lists cards and bank accounts in sections and lets the shopper add, remove, verify or promote a
 * method. The rows report through callbacks, and removing or promoting passes a question before an
 * action is dispatched. Removing the default goes one step further: the account is kept in local
 * state and a modal opens, which can set another default. The default and the counts come from the
 * store, so they follow its changes and not the press.
 */
import { useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { showAlert } from '@/platform/dialogs';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { ArrowButton } from '@/components/buttons/ArrowButton';
import { WarningMessage } from '@/components/messages/WarningMessage';
import { GUTTER } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { isBankAccount, isDebitOrCreditCard } from '../model/accountTypeHelpers';
import { navigateToVerifyBank } from '../model/addPaymentMethodRoutes';
import { DeletePaymentMethodModal } from './DeletePaymentMethodModal';
import { NoPaymentMethodAvailable } from './NoPaymentMethodAvailable';
import { PaymentMethodBank } from './PaymentMethodBank';
import { PaymentMethodCard } from './PaymentMethodCard';
import {
  disableBankAccount,
  removePaymentMethod,
  setDefaultAccountRequest,
} from '../model/paymentMethodActions';
import * as selectors from '../model/paymentMethodSelectors';
import type { PaymentMethodAccount } from '../model/types';
import { type MethodSection, usePaymentMethodSections } from './usePaymentMethodSections';

/** A question that has to be answered. */
const ask = (title: string, message: string, onYes: () => void) =>
  showAlert(
    title,
    message,
    [
      { text: i18n.t('no'), style: 'cancel' },
      { text: i18n.t('yes'), onPress: onYes },
    ],
    { cancelable: false },
  );

/** All that is saved, one default among it. */
export function SectionedPaymentMethods() {
  const dispatch = useAppDispatch();
  const sections = usePaymentMethodSections();
  // Relies on the order of the hook's result, cards before bank accounts. The modal gets its lists
  // by this position, whereas the rows go by mkey.
  const [cardSection, bankSection] = sections;
  const defaultToken = useAppSelector(selectors.selectDefaultMethod)?.token;
  const numberOfMethods = useAppSelector(selectors.selectNumberOfPaymentMethods);
  const hasOutstandingPayments = useAppSelector(selectors.selectHasOutstandingPayments);
  const canRemove = useAppSelector(selectors.selectCanRemoveSavedPaymentMethods);
  const canRemoveLast = useAppSelector(selectors.selectCanRemoveLastPaymentMethod);
  const hasFailedPayment = useAppSelector((state) => !!selectProfile(state)?.has_failed_payment);
  // Held apart from the sections, because the account can vanish from them while the modal still
  // refers to it.
  const [removedAccount, setRemovedAccount] = useState<PaymentMethodAccount>();
  const [isModalOpen, setIsModalOpen] = useState(false);

  // Dispatches without asking. Rows reach it through confirmPrimary, which puts the question
  // first, while the modal calls it directly.
  const makePrimary = (token: string) => dispatch(setDefaultAccountRequest(token));
  const confirmPrimary = ({ token }: PaymentMethodAccount) =>
    ask(i18n.t('defaultPaymentMethodDialogHeader'), i18n.t('defaultPaymentMethodDescription'), () =>
      makePrimary(token),
    );

  const confirmRemoval = (account: PaymentMethodAccount, isDefault: boolean) => {
    // Decides the texts and the action alike; whatever isn't a debit or credit card is treated as
    // a bank account.
    const isCard = isDebitOrCreditCard(account);
    // The warning about the last method goes before the kind: a single saved card gets
    // removeLastPayMethod, and with two methods saved the same card gets removeCardHeader.
    const [title, message] =
      numberOfMethods === 1
        ? [i18n.t('removeLastPayMethod'), i18n.t('removeLastPayMethodDescription')]
        : isCard
          ? [i18n.t('removeCardHeader'), i18n.t('removeCardDescription')]
          : [i18n.t('removeBankHeader'), i18n.t('removeBankDescription')];
    ask(title, message, () => {
      dispatch(isCard ? removePaymentMethod(account.token) : disableBankAccount(account.token));
      // Runs right after the dispatch without waiting for its outcome, so the modal can be up
      // while the lists still hold the account; deletedAccount tells it which one that is. For a
      // method that isn't the default, the dispatch is all that happens.
      if (!isDefault) return;
      setRemovedAccount(account);
      setIsModalOpen(true);
    });
  };

  /** A new method doesn't pay what has failed: the shopper may want to see to that first. */
  const add = (addPress: () => void) => {
    // With no failed payment, addPress runs at once. Otherwise it becomes the action of the
    // 'proceed' button, and going back does nothing, as that button has no onPress.
    if (!hasFailedPayment) return addPress();
    showAlert(
      i18n.t('info'),
      i18n.t('failedPaymentWarning'),
      [
        { text: i18n.t('goBack'), style: 'cancel' },
        { text: i18n.t('proceed'), onPress: addPress },
      ],
      { cancelable: false },
    );
  };

  // The sections are withheld when nothing is saved, because SectionList would draw headers and
  // footers even for sections without rows and so not show ListEmptyComponent. With one card and
  // no bank account both sections stay, and the bank section's footer says that nothing was found.
  // The revocation link needs three things at once: the removed account is a bank account, it is
  // the one method counted, and the last method can't be removed.
  return (
    <>
      <SectionList<PaymentMethodAccount, MethodSection>
        sections={numberOfMethods ? sections : []}
        keyExtractor={({ token }) => token}
        stickySectionHeadersEnabled={false}
        nestedScrollEnabled
        initialNumToRender={6}
        windowSize={6}
        ListHeaderComponent={
          numberOfMethods ? (
            <WarningMessage icon="light-bulb">{i18n.t('helpfulTipPaymentMethod')}</WarningMessage>
          ) : null
        }
        ListEmptyComponent={NoPaymentMethodAvailable}
        renderSectionHeader={({ section }) => (
          <View style={styles.header}>
            <VorplaTextV2 dynamicType="Headline" accessibilityRole="header">
              {section.title}
            </VorplaTextV2>
            {section.showAddButton ? (
              <ArrowButton type="forward2" title={section.linkTitle} onPress={() => add(section.addPress)} />
            ) : null}
          </View>
        )}
        renderItem={({ item, section }) => {
          // Compared by token; without a default, defaultToken is undefined and no row gets the
          // badge.
          const isDefault = item.token === defaultToken;
          // A card can go if canRemove holds and it either isn't the last method or canRemoveLast
          // holds too. With canRemove true and canRemoveLast false, two saved cards both offer
          // removal, and once one is gone the other no longer does. A bank account gets no such
          // prop, as its buttons follow from the state of its deposits.
          return section.mkey === 'card' ? (
            <PaymentMethodCard
              item={item}
              isDefault={isDefault}
              showPrimaryButton
              canDelete={canRemove && (numberOfMethods > 1 || canRemoveLast)}
              onMakePrimaryButtonPress={confirmPrimary}
              onDeleteButtonPress={confirmRemoval}
            />
          ) : (
            <PaymentMethodBank
              item={item}
              isDefault={isDefault}
              onMakePrimaryButtonPress={confirmPrimary}
              onDeleteButtonPress={confirmRemoval}
              onVerifyButtonPress={navigateToVerifyBank}
            />
          );
        }}
        renderSectionFooter={({ section }) =>
          section.data.length ? null : (
            <VorplaTextV2 dynamicType="Subhead" color="info" style={styles.footer}>
              {`${i18n.t('methodNotFound')} ${section.title}`}
            </VorplaTextV2>
          )
        }
      />
      <DeletePaymentMethodModal
        isVisible={isModalOpen}
        bankAccounts={bankSection.data}
        cards={cardSection.data}
        deletedAccount={removedAccount}
        outstandingPayment={hasOutstandingPayments}
        showBankAddButton={bankSection.showAddButton}
        bankOnPress={bankSection.addPress}
        setDefaultAccount={makePrimary}
        toggleVisible={() => setIsModalOpen(false)}
        showRevocationLink={isBankAccount(removedAccount) && numberOfMethods === 1 && !canRemoveLast}
      />
    </>
  );
}

/**
 * The gutter is set on the header and the footer and not on the list, which leaves the rows to set
 * their own margins.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: GUTTER,
    paddingTop: Spacing.TWENTYFOUR,
    paddingBottom: Spacing.EIGTH,
  },
  footer: { paddingHorizontal: GUTTER },
});
