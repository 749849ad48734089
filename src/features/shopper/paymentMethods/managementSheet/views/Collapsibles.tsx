/*
 * Draws the lists from which a shopper picks the method for first or later instalments. Both share
 * the Collapsible frame, whose header shows the current selection, so it stays readable when the
 * list is folded. The selection comes in as a prop and presses go back through callbacks; only the
 * folded state is kept here. Methods are matched by token, and the scheduled list adds what bank
 * accounts need: waiting for deposits, choosing none, and fee notes.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { selectHasCardFee } from '@/core/flags/questions';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { RadioBox } from '@/components/inputs/RadioBox';
import { Alert } from '@/components/messages/Alert';
import { Row } from '@/components/page/Row';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { isPrepaidCard } from '../../model/accountTypeHelpers';
import { AddMethodButton } from '../../choosing/AddMethodButton';
import { MethodBox, RowLine } from '../../common/MethodBox';
import { NonElectronicNote } from '../../choosing/NonElectronicNote';
import { PaymentMethodIcon } from '../../common/PaymentMethodIcon';
import { MicrodepositState } from '../../model/paymentMethodEnums';
import { formattedHiddenShortCardNumber } from '../../model/paymentMethodHelpers';
import {
  CARD_FEE_KEY,
  describeFee,
  describeNoBankFee,
  describeNumber,
  getMicroDepositStatusText,
  titleOf,
} from '../../model/paymentMethodTexts';
import type { PaymentMethodAccount } from '../../model/types';

type FrameProps = {
  title: string;
  selected?: PaymentMethodAccount;
  isCollapsible?: boolean;
  children: ReactNode;
};

/** What a default pays and which method it would be, above the other choices. */
function Collapsible({ title, selected, isCollapsible = false, children }: FrameProps) {
  const { colors } = useAppTheme();
  // Starts unfolded, and is lost when the component unmounts.
  const [isClosed, setIsClosed] = useState(false);
  // A frame that can't be folded counts as open whatever isClosed says. If the list shrinks while
  // folded and isCollapsible turns false, its content comes back.
  const isOpen = !isCollapsible || !isClosed;
  // Built once and used with or without the touchable around it. Without a selection there is no
  // subtitle.
  const header = (
    <Row
      left={<PaymentMethodIcon selectedPaymentMethod={selected} />}
      title={title}
      subtitle={
        selected && `${titleOf(selected)} ${formattedHiddenShortCardNumber(selected.account_short_id)}`
      }
      right={
        isCollapsible ? (
          <MaterialIcon name={isOpen ? 'expand-less' : 'expand-more'} size={24} color={colors.primary} />
        ) : null
      }
      fsClass="fs-exclude"
    />
  );
  // The header is a button only when there is something to fold. Setting isClosed to the current
  // isOpen toggles it: open gives true, folded gives false.
  return (
    <MethodBox>
      {isCollapsible ? (
        <TouchableOpacity
          accessibilityRole="button"
          aria-expanded={isOpen}
          onPress={() => setIsClosed(isOpen)}
        >
          {header}
        </TouchableOpacity>
      ) : (
        header
      )}
      {isOpen ? (
        <View fsClass="fs-exclude">
          <RowLine />
          {children}
        </View>
      ) : null}
    </MethodBox>
  );
}

export type DownChoiceProps = {
  availableDownPayments: PaymentMethodAccount[];
  /**
   * Left out when no card is chosen, and then no row is marked.
   */
  selectedDownPaymentMethod?: PaymentMethodAccount;
  isCollapsible?: boolean;
  onSelectDownPaymentMethod: (card: PaymentMethodAccount) => void;
  onAddCard: () => void;
};

/**
 * Prepaid cards stay in the list but can't be picked, neither by the circle nor by the row around
 * it. Tokens are compared because the selected object needn't be the same instance as the one in
 * the list.
 */
export function DownPaymentMethodCollapsible({
  selectedDownPaymentMethod: selected,
  ...props
}: DownChoiceProps) {
  return (
    <Collapsible
      title={i18n.t('setNewDefaultBottomSheet.downPayments')}
      selected={selected}
      isCollapsible={props.isCollapsible}
    >
      {props.availableDownPayments.map((card) => (
        <RadioBox
          key={card.token}
          title={card.display_name}
          subtitle={describeNumber(card)}
          isSelected={card.token === selected?.token}
          disabled={isPrepaidCard(card)}
          disableContainer={isPrepaidCard(card)}
          hideDisabledCircle
          onPress={() => props.onSelectDownPaymentMethod(card)}
        />
      ))}
      <AddMethodButton title={i18n.t('addCardButtonLabel')} onPress={props.onAddCard} />
    </Collapsible>
  );
}

export type ScheduledChoiceProps = {
  availableScheduledPayments: PaymentMethodAccount[];
  /** Without one, none is chosen. */
  selectedScheduledPaymentMethod?: PaymentMethodAccount;
  isCollapsible?: boolean;
  /**
   * Counts as true when left out, so a caller has to pass false to take the choice of none away.
   */
  isNoneOffered?: boolean;
  /** Gets nothing when none is to pay. */
  onSelectScheduledPaymentMethod: (account?: PaymentMethodAccount) => void;
  /**
   * Without it, accounts still waiting for their deposits can't be pressed at all.
   */
  onVerifyMicroDeposits?: (account: PaymentMethodAccount) => void;
  onAddBank: () => void;
};

export function ScheduledPaymentMethodCollapsible({
  selectedScheduledPaymentMethod: selected,
  isNoneOffered = true,
  onSelectScheduledPaymentMethod: select,
  onVerifyMicroDeposits: verify,
  ...props
}: ScheduledChoiceProps) {
  // Stays undefined while there is no profile, and is handed on like that.
  const fee = useAppSelector((state) => selectProfile(state)?.late_saver_fee);
  const warning = describeNoBankFee(
    fee,
    'setNewDefaultBottomSheetV2.noScheduledBankPaymentDisclaimer.subHeadingNoFee',
  );
  // The selector hook sits in the condition, so it runs on every render; only describeFee depends
  // on its answer.
  const cardFee = useAppSelector(selectHasCardFee)
    ? describeFee(CARD_FEE_KEY, selected?.preference_fee, 'amount')
    : undefined;
  // One note at most. With a method selected it is the card fee text, if there is one; with none
  // selected it is the warning, provided that none is offered. Where none isn't offered the value
  // is false and no alert appears.
  const note = selected ? cardFee : isNoneOffered && warning;

  return (
    <Collapsible
      title={i18n.t('setNewDefaultBottomSheet.scheduledPayments')}
      selected={selected}
      isCollapsible={props.isCollapsible}
    >
      {props.availableScheduledPayments.map((account) => {
        // The status text doubles as a flag: an account that has one can't be selected yet.
        const waiting = getMicroDepositStatusText(account);
        // Needs both a handler and the right state. Otherwise the row shows the plain status text
        // and not the underlined prompt.
        const canVerify = !!verify && account.microdeposit_state === MicrodepositState.UserAllowedToVerify;
        // A waiting account has its circle disabled, but its row stays pressable if verify was
        // passed, and the press then verifies instead of selecting. This holds for a deposit still
        // pending too, so the handler has to tell the two states apart. Without verify the whole
        // row is off.
        return (
          <RadioBox
            key={account.token}
            title={titleOf(account)}
            titleProps={{ color: waiting ? 'info' : undefined }}
            subtitle={describeNumber(account)}
            subtitleElement={
              waiting ? (
                <VorplaTextV2
                  dynamicType="Footnote"
                  color={canVerify ? 'secondary' : 'info'}
                  style={canVerify && styles.link}
                >
                  {canVerify ? i18n.t('microdepositsNeedVerify') : waiting}
                </VorplaTextV2>
              ) : undefined
            }
            isSelected={account.token === selected?.token}
            disabled={!!waiting}
            disableContainer={!!waiting && !verify}
            hideDisabledCircle
            onPress={() => (waiting ? verify?.(account) : select(account))}
          />
        );
      })}
      {isNoneOffered ? (
        <RadioBox
          title={i18n.t('setNewDefaultBottomSheetV2.noScheduledBankPaymentDisclaimer.heading')}
          isSelected={!selected}
          onPress={() => select()}
        />
      ) : null}
      {note ? <Alert color="info" subTitle={note} /> : null}
      <AddMethodButton title={i18n.t('addBankButtonLabel')} onPress={props.onAddBank} />
      <NonElectronicNote />
    </Collapsible>
  );
}

/**
 * Marks the verify prompt as something to press. It has no handler of its own, as the press
 * belongs to the row.
 */
const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
