/*
 * Draws one saved account as a radio row: its title, its number, a chip about processing and, for
 * a bank account, the status of its micro deposits. Whether it can be chosen comes from
 * `canBeChosen`, and the selection itself is held by the parent, which learns of a press through
 * `onPress`.
 */
import { View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { RadioBox } from '@/components/inputs/RadioBox';
import { Chip } from '@/components/messages/Chip';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { isBankAccount } from '../model/accountTypeHelpers';
import { canBeChosen } from '../model/chooserRules';
import { MicrodepositState } from '../model/paymentMethodEnums';
import { describeNumber, getMicroDepositStatusText, titleOf } from '../model/paymentMethodTexts';
import type { PaymentMethodAccount } from '../model/types';

type Props = { account: PaymentMethodAccount; isSelected: boolean; onPress: () => void };

/** A saved method as one of several choices. */
export function AccountChoice({ account, isSelected, onPress }: Props) {
  const isBank = isBankAccount(account);
  // A pending account stays in the list, but greyed, disabled and without the chip that promises
  // how fast it pays.
  const isPending = !canBeChosen(account);
  // For a bank account in this state the number line is dropped, leaving the deposit status, if
  // there is one, as the text under the title. Other pending accounts keep their number.
  const isToVerify = isPending && account.microdeposit_state === MicrodepositState.UserAllowedToVerify;
  const depositStatus = isBank ? getMicroDepositStatusText(account) : undefined;
  return (
    <View fsClass="fs-mask">
      <RadioBox
        title={titleOf(account)}
        titleProps={{ color: isPending ? 'disabled' : undefined }}
        titleRightComponent={
          isPending ? undefined : (
            <Chip
              chipType="chip_label_green"
              chipTextSize="xSmall"
              textTransform="none"
              content={i18n.t(
                isBank
                  ? 'selectPaymentMethodModal.cashPayBankProcessing'
                  : 'selectPaymentMethodModal.instantProcessing',
              )}
            />
          )
        }
        subtitle={isBank && isToVerify ? undefined : describeNumber(account)}
        subtitleElement={
          depositStatus ? (
            <VorplaTextV2 dynamicType="Footnote" color="info">
              {depositStatus}
            </VorplaTextV2>
          ) : undefined
        }
        isSelected={isSelected}
        disabled={isPending}
        disableContainer={isPending}
        hideDisabledCircle
        onPress={onPress}
      />
    </View>
  );
}
