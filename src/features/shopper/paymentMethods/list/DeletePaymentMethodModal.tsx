/*
 * Lets the shopper pick a new default payment method in a centred modal, or go off to add a bank
 * account or card instead. `Content` holds the choice as a token in local state, and nothing
 * reaches the parent until the continue button passes it to `setDefaultAccount`. Each way out
 * calls `toggleVisible`, and the parent owns the visibility. `Content` is mounted only while the
 * modal is visible, which clears the choice and the revocation page between openings.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { ArrowButton } from '@/components/buttons/ArrowButton';
import { BaseButton } from '@/components/buttons/BaseButton';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { ModalHost } from '@/components/modals/ModalHost';
import { useFrameWidth } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { isBankAccount } from '../model/accountTypeHelpers';
import { navigateToAddCard } from '../model/addPaymentMethodRoutes';
import { canBeChosen } from '../model/chooserRules';
import { formattedHiddenShortCardNumber } from '../model/paymentMethodHelpers';
import { typeNameOf } from '../model/paymentMethodTexts';
import type { PaymentMethodAccount } from '../model/types';

type Props = {
  isVisible: boolean;
  bankAccounts: PaymentMethodAccount[];
  cards: PaymentMethodAccount[];
  /**
   * Left out of the choices by its token. If it is undefined, `canBeChosen` alone decides what is
   * listed.
   */
  deletedAccount?: PaymentMethodAccount;
  /**
   * Changes the explaining text only, not what can be chosen.
   */
  outstandingPayment: boolean;
  /**
   * Governs the link for adding a bank account. The link for a card is there regardless.
   */
  showBankAddButton: boolean;
  bankOnPress: () => void;
  /**
   * Gets the token of the chosen account, and only after a press on the continue button.
   */
  setDefaultAccount: (token: string) => void;
  toggleVisible: () => void;
  showRevocationLink: boolean;
};

/** After the default method was removed: another one has to take its place. */
export function DeletePaymentMethodModal(props: Props) {
  const { colors } = useAppTheme();
  return (
    <ModalHost
      isVisible={props.isVisible}
      position="center"
      backdropOpacity={0.7}
      onClose={props.toggleVisible}
      onBackdropPress={null}
      accessibilityLabel={i18n.t('removePaymentHeader')}
      style={[styles.panel, { backgroundColor: colors.card }]}
    >
      {/* Each opening starts without a choice. */}
      {props.isVisible ? <Content {...props} /> : null}
    </ModalHost>
  );
}

function Content({
  bankAccounts,
  cards,
  deletedAccount,
  outstandingPayment,
  showBankAddButton,
  bankOnPress,
  setDefaultAccount,
  toggleVisible,
  showRevocationLink,
}: Props) {
  const { colors } = useAppTheme();
  const width = useFrameWidth();
  // No account is chosen at first, so the continue button starts disabled.
  const [chosenToken, setChosenToken] = useState('');
  // Swaps the list for the revocation text inside the same component. Because `Content` stays
  // mounted, `chosenToken` survives the way there and back.
  const [isRevocationShown, setIsRevocationShown] = useState(false);
  // The list is loaded again meanwhile: the removed account is known by its token.
  const remaining = [...bankAccounts, ...cards].filter(
    (account) => account.token !== deletedAccount?.token && canBeChosen(account),
  );

  // This return has to stay below the hooks, which React expects to run in the same order on each
  // render. Back returns to the list, while close and cancel leave the whole modal.
  if (isRevocationShown) {
    return (
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.topRow}>
          <BaseButton text="back" onPress={() => setIsRevocationShown(false)} />
          <BaseButton type="icon" icon="close" iconSize={24} onPress={toggleVisible} />
        </View>
        <VorplaTextV2 fontWeight="bold" style={styles.heading}>
          {i18n.t('revocationTitle')}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Callout">{i18n.t('revocationMessage')}</VorplaTextV2>
        <BaseButton text="cancel" onPress={toggleVisible} />
      </ScrollView>
    );
  }
  // Bank accounts come before cards, in the order in which `remaining` joins them. With two banks
  // and one card, of which one bank was removed, the shopper sees a bank and then the card,
  // provided that both pass `canBeChosen`.
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <VorplaTextV2 fontWeight="bold" accessibilityRole="header" style={styles.heading}>
        {i18n.t('removePaymentHeader')}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Callout" style={styles.centred}>
        {outstandingPayment ? i18n.t('removePaymentTitle') : i18n.t('defaultPaymentText')}
      </VorplaTextV2>
      {remaining.map((account) => {
        // Drives both the border colour and `aria-checked`, so sight and screen reader agree. As
        // one token is stored, choosing an account releases the one before.
        const isChosen = account.token === chosenToken;
        return (
          <View
            key={account.token}
            style={[styles.box, { borderColor: isChosen ? colors.primary : colors.borderLight }]}
          >
            <VorplaTextV2 dynamicType="Callout" fsClass="fs-mask">
              {isBankAccount(account)
                ? i18n.t('bankTitle', { accountType: typeNameOf(account) })
                : account.display_name}
            </VorplaTextV2>
            <VorplaTextV2 dynamicType="Footnote" color="info" fsClass="fs-mask">
              {formattedHiddenShortCardNumber(account.account_short_id)}
            </VorplaTextV2>
            <BaseButton
              text={i18n.t('makePrimary')}
              accessibilityRole="radio"
              aria-checked={isChosen}
              onPress={() => setChosenToken(account.token)}
              style={styles.link}
            />
          </View>
        );
      })}
      {showBankAddButton ? (
        <ArrowButton
          type="forward2"
          title={i18n.t('bankAccountLinkTitle')}
          onPress={() => {
            // Adding a bank account is left to the parent, whereas the card link below navigates
            // by itself. Both then close the modal without setting a default.
            bankOnPress();
            toggleVisible();
          }}
        />
      ) : null}
      <ArrowButton
        type="forward2"
        title={i18n.t('ccardLinkTitle')}
        onPress={() => {
          navigateToAddCard();
          toggleVisible();
        }}
      />
      <VorplaButtonsV2
        buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
        title="continue"
        disabled={!chosenToken}
        onPress={() => {
          // The token is handed over before closing, as the choice goes away with `Content`.
          setDefaultAccount(chosenToken);
          toggleVisible();
        }}
        containerStyle={{ width: width - 96 }}
      />
      <BaseButton text="cancel" onPress={toggleVisible} />
      {showRevocationLink ? (
        <BaseButton text="learn more about revocation" onPress={() => setIsRevocationShown(true)} />
      ) : null}
    </ScrollView>
  );
}

/**
 * `maxHeight` bounds the panel, and the `ScrollView` inside keeps a long list of accounts
 * reachable. `overflow` clips the content to the rounded corners.
 */
const styles = StyleSheet.create({
  panel: { borderRadius: 24, marginHorizontal: Spacing.TWENTYFOUR, overflow: 'hidden', maxHeight: '85%' },
  content: { padding: Spacing.TWENTYFOUR, gap: Spacing.SIXTEEN },
  topRow: { flexDirection: 'row', justifyContent: 'space-between' },
  heading: { fontSize: 19, lineHeight: 24, textAlign: 'center' },
  centred: { textAlign: 'center' },
  box: { borderWidth: 2, borderRadius: 4, padding: Spacing.SIXTEEN, gap: Spacing.FOUR },
  link: { alignSelf: 'flex-start' },
});
