/*
 * Draws the row of a bank account that can't be picked yet: its name in the disabled colour, and
 * below it either a link to verify the deposits or a note that they are pending. The row keeps no
 * state; a press hands the account to the host, which in the method sheet moves on to the
 * verification step.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BaseButton } from '@/components/buttons/BaseButton';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { MicrodepositState } from '../model/paymentMethodEnums';
import type { PaymentMethodAccount } from '../model/types';
import { nameAccount } from '../model/nameAccount';

type Props = {
  account: PaymentMethodAccount;
  onVerifyMicroDeposits: (account: PaymentMethodAccount) => void;
};

/** A bank account that can't pay before two small deposits prove its owner. */
export function PendingBankRow({ account, onVerifyMicroDeposits }: Props) {
  // One state brings the link. Any other, a missing one included, falls back to the pending note,
  // so a new state can't open the verification by accident.
  const isToVerify = account.microdeposit_state === MicrodepositState.UserAllowedToVerify;
  // The list around this row is unmasked for session recording, so the row masks itself because it
  // shows the account's name.
  return (
    <View style={styles.row} fsClass="fs-mask">
      <VorplaTextV2 dynamicType="Callout" color="disabled">
        {nameAccount(account)}
      </VorplaTextV2>
      {isToVerify ? (
        <BaseButton
          type="text"
          text={i18n.t('selectPaymentMethodBottomSheet.verifyMicroDeposits')}
          textProps={{ dynamicType: 'Footnote' }}
          textStyle={styles.link}
          accessibilityRole="link"
          hitSlop={12}
          onPress={() => onVerifyMicroDeposits(account)}
        />
      ) : (
        <VorplaTextV2 dynamicType="Footnote" color="info">
          {i18n.t('selectPaymentMethodBottomSheet.microDepositsPending')}
        </VorplaTextV2>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'flex-start',
    justifyContent: 'center',
    minHeight: Spacing.FORTYEIGHT,
    gap: Spacing.TWO,
    // In line with the texts behind the radio buttons.
    paddingLeft: Spacing.FORTY,
    paddingVertical: Spacing.EIGTH,
  },
  link: { textDecorationLine: 'underline' },
});
