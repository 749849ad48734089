/*
 * Draws two boxed lists of payment methods: one with the defaults, one with the remaining
 * accounts. Both take the same pair of defaults, which the first shows and the second filters out
 * by token. Neither changes anything itself; taps go to callbacks, directly or through
 * pressAccount.
 */
import { View } from 'react-native';
import { selectHasCardFee, selectNeedsCardAtCheckout } from '@/core/flags/questions';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { Section } from '@/components/page/Section';
import { isBankAccount } from '../../model/accountTypeHelpers';
import { MethodBox, RowLine } from '../../common/MethodBox';
import { describeFee, getMicroDepositStatusText } from '../../model/paymentMethodTexts';
import { type AccountPresses, pressAccount } from '../../pressAccount';
import type { PaymentMethodAccount } from '../../model/types';
import { useFeeDisclosureOf } from '../../model/useFeeDisclosure';
import { PaymentMethodTile } from './PaymentMethodTile';

type Defaults = {
  defaultFirstPaymentAccount?: PaymentMethodAccount;
  defaultScheduledPaymentAccount?: PaymentMethodAccount;
};

type DefaultProps = Defaults & {
  onAddCard: () => void;
  onDownPaymentMethodPress: () => void;
  /**
   * Also called while no scheduled default exists, so the caller has to handle that case. The
   * first row differs: it calls onAddCard when its account is missing.
   */
  onScheduledPaymentMethodPress: () => void;
};

export function DefaultPaymentMethodSection({
  defaultFirstPaymentAccount: first,
  defaultScheduledPaymentAccount: scheduled,
  ...props
}: DefaultProps) {
  // Decides whether the first-instalment row exists at all. When checkout needs no card, the box
  // holds just the scheduled row.
  const hasFirst = useAppSelector(selectNeedsCardAtCheckout);
  const isCardFeeOn = useAppSelector(selectHasCardFee);
  // A hook, so it runs on every render, even without a scheduled default, when the token is
  // undefined.
  useFeeDisclosureOf(scheduled?.token);
  // All three conditions must hold. A scheduled bank account gives false even when a card is
  // needed and the card fee is on.
  const hasCardFee = hasFirst && isCardFeeOn && !isBankAccount(scheduled);
  return (
    <MethodBox>
      {hasFirst ? (
        <>
          <PaymentMethodTile
            selectedAccount={first}
            invitation={i18n.t('addCardText')}
            description={`${i18n.t('firstPayment')} ${i18n.t('cardOnly')}`}
            onPress={first ? props.onDownPaymentMethodPress : props.onAddCard}
          />
          <RowLine />
        </>
      ) : null}
      <PaymentMethodTile
        selectedAccount={scheduled}
        invitation={i18n.t('addSchedulePaymentText')}
        description={i18n.t('schedPayment')}
        note={
          hasCardFee
            ? describeFee('setNewDefaultBottomSheet.cardFeeDisclaimer', scheduled?.preference_fee)
            : undefined
        }
        onPress={props.onScheduledPaymentMethodPress}
      />
    </MethodBox>
  );
}

type OtherProps = Defaults & AccountPresses & { title: string; accounts: PaymentMethodAccount[] };

export function OtherPaymentMethodSection({ title, accounts, ...props }: OtherProps) {
  // A missing default leaves undefined in this array, which matches no account that has a token.
  const defaults = [props.defaultFirstPaymentAccount?.token, props.defaultScheduledPaymentAccount?.token];
  // Accounts a, b, c with defaults a and undefined leave b and c. When nothing is left, the whole
  // section goes, title included.
  const others = accounts.filter(({ token }) => !defaults.includes(token));
  if (!others.length) return null;
  return (
    <Section title={title}>
      <MethodBox>
        {others.map((account, index) => (
          <View key={account.token}>
            {index > 0 ? <RowLine /> : null}
            <PaymentMethodTile
              selectedAccount={account}
              description={getMicroDepositStatusText(account)}
              onPress={() => pressAccount(account, props)}
            />
          </View>
        ))}
      </MethodBox>
    </Section>
  );
}
