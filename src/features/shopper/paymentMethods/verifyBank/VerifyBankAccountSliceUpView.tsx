/*
 * Lets a shopper enter both deposit amounts inside a sheet, and optionally make the account the
 * default of scheduled payments at the same time. Edits go through a local helper into
 * useMicrodeposits, and its outcome comes back through two callbacks. Success is passed on to the
 * holder of the sheet, which decides what happens next. A refusal is shown as text above the
 * buttons and stays until the next edit or attempt. Removing the account is left to the holder,
 * too.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { captureException } from '@/platform/crashReporting';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import { setFormErrorAlert } from '@/core/utils/errors';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { CheckBoxWithInput } from '@/components/inputs/CheckBoxWithInput';
import { AnimatedKeyboardScrollView } from '@/components/layout/AnimatedKeyboardScrollView';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { FormStatus } from '@/components/messages/FormStatus';
import { setDefaultSchedPaymentAccountRequest } from '../model/paymentMethodActions';
import type { PaymentMethodAccount } from '../model/types';
import { DepositField } from './DepositField';
import { MicrodepositErrorCode, readMicrodepositError } from './microdepositErrors';
import { useMicrodeposits } from './useMicrodeposits';

type Props = {
  account: PaymentMethodAccount;
  /** The account can become the default of scheduled payments in the same step. */
  enableDefaultScheduledPaymentMethodOption?: boolean;
  /** Told whether it was to become the default; nothing where that wasn't offered. The holder loads the methods again. */
  onBankVerificationSuccess?: (isDefault?: boolean) => void;
  /**
   * Gets the whole account as it was passed in. The view does nothing further itself, so closing
   * the sheet or asking for confirmation is up to the holder.
   */
  onRemoveAccountPress: (account: PaymentMethodAccount) => void;
  /**
   * Takes away the bottom margin as well, because both belong to the one gutter style.
   */
  removeMarginHorizontal?: boolean;
};

/** The two deposits as the content of a sheet. */
export function VerifyBankAccountSliceUpView({
  account,
  enableDefaultScheduledPaymentMethodOption = false,
  onBankVerificationSuccess,
  onRemoveAccountPress,
  removeMarginHorizontal = false,
}: Props) {
  const dispatch = useAppDispatch();
  // Only the checkbox changes this, and it is drawn only where the option is offered. Without the
  // option it stays false and no default is requested.
  const [isDefault, setIsDefault] = useState(false);
  const [message, setMessage] = useState('');
  const { amounts, setAmount, isBusy, verify } = useMicrodeposits({
    token: account.token,
    onVerified: () => {
      // Dispatched before the holder is told, so that the request for the new default is issued
      // ahead of any reload the holder starts.
      if (isDefault) dispatch(setDefaultSchedPaymentAccountRequest(account.token));
      // The success event is sent here only when there is no holder to tell. A holder gets true or
      // false where the checkbox was offered, and undefined where it wasn't, so false means that
      // the shopper left it unticked.
      if (!onBankVerificationSuccess) GAEventCatalog.PaymentMethodManagement.VerifyBankAccountSuccess();
      else onBankVerificationSuccess(enableDefaultScheduledPaymentMethodOption ? isDefault : undefined);
    },
    onRefused: (error) => {
      const { code, text } = readMicrodepositError(error);
      // Reports only errors that carry no code at all. A code missing from the table of texts
      // isn't reported either, though the shopper then reads a general text. A missing error is
      // skipped, as there is nothing to report.
      if (error && !code) captureException(error);
      // A bad request is told twice, in an alert and in the line above the buttons. The other
      // codes appear only in that line.
      if (code === MicrodepositErrorCode.badRequest) setFormErrorAlert(error, i18n.t('badRequest'));
      setMessage(i18n.t(text));
    },
  });
  // Takes just the field that changed: change({ deposit_1 }) leaves deposit_2 as it was. The old
  // message goes at the same time, since it spoke of amounts that are no longer the ones on
  // screen.
  const change = (amount: Partial<typeof amounts>) => {
    setMessage('');
    setAmount(amount);
  };

  // The class on the outer view keeps its content out of session recordings, so anything that
  // shows the amounts or the account belongs inside it.
  return (
    <View fsClass="fs-exclude" style={styles.view}>
      <AnimatedKeyboardScrollView
        scrollContentContainerStyle={[styles.column, !removeMarginHorizontal && styles.gutter]}
      >
        <VorplaTextV2 dynamicType="Title3" accessibilityRole="header">
          {i18n.t('verifyMicrodepositBottomSheet.heading')}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Subhead" color="info">
          {i18n.t('verifyMicrodepositBottomSheet.subText')}
        </VorplaTextV2>
        <View>
          <DepositField
            label={i18n.t('verifyMicrodepositBottomSheet.verifyBankAccountDeposit1')}
            value={amounts.deposit_1}
            onChange={(deposit_1) => change({ deposit_1 })}
            isDisabled={isBusy}
            frameStyle={styles.upper}
            testID="deposit1"
          />
          <View style={styles.joined}>
            <DepositField
              label={i18n.t('verifyMicrodepositBottomSheet.verifyBankAccountDeposit2')}
              value={amounts.deposit_2}
              onChange={(deposit_2) => change({ deposit_2 })}
              isDisabled={isBusy}
              frameStyle={styles.lower}
              testID="deposit2"
            />
          </View>
        </View>
        {enableDefaultScheduledPaymentMethodOption ? (
          <CheckBoxWithInput
            value={isDefault}
            contentText={i18n.t('verifyMicrodepositBottomSheet.defaultPaymentCheckbox')}
            immediateUpdateOnValueChange
            disabled={isBusy}
            onChange={setIsDefault}
          />
        ) : null}
        <FormStatus text={message} />
        <VorplaButtonsV2
          buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
          title={i18n.t('verifyMicrodepositBottomSheet.verifyAccount')}
          isLoading={isBusy}
          onPress={() => {
            // Without this, the refusal of the last attempt would still be on screen while the
            // same amounts are being sent again.
            setMessage('');
            verify();
          }}
          containerStyle={styles.button}
          testID="verifyAccount"
        />
        <VorplaButtonsV2
          buttonType={BUTTON_TYPE.FLAT_RED}
          title={i18n.t('verifyMicrodepositBottomSheet.removeBtn')}
          isLoading={isBusy}
          onPress={() => onRemoveAccountPress(account)}
        />
      </AnimatedKeyboardScrollView>
    </View>
  );
}

/**
 * The two fields are drawn as one box: the upper one is rounded only at the top, the lower one
 * only at the bottom. Changing a radius or the negative margin on one side alone breaks the seam
 * between them.
 */
const styles = StyleSheet.create({
  view: { flexShrink: 1 },
  column: { gap: Spacing.EIGTH + Spacing.FOUR },
  gutter: { marginHorizontal: Spacing.SIXTEEN, marginBottom: Spacing.SIXTEEN },
  upper: {
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
  },
  lower: {
    borderTopLeftRadius: 0,
    borderTopRightRadius: 0,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
  },
  button: { alignSelf: 'stretch' },
  // The space below a field, and one of the two lines.
  joined: { marginTop: -Spacing.EIGTH - 1 },
});
