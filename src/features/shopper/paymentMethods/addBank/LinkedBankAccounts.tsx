/*
 * Lists the shopper's bank accounts and makes the chosen one the default. There are two ways: a
 * tap on a row asks for confirmation, while the last row opens the SelectBank screen, whose choice
 * comes back through onSelect. Both end in makePrimary, which gets the token and what to do after
 * a success.
 */
import { useNavigation } from '@react-navigation/native';
import { showAlert } from '@/platform/dialogs';
import { i18n } from '@/core/i18n/i18n';
import type { TextKey } from '@/core/i18n/tables';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Row } from '@/components/page/Row';
import { Section } from '@/components/page/Section';
import { MethodBox } from '../common/MethodBox';
import { PaymentMethodIcon } from '../common/PaymentMethodIcon';
import { selectBanks } from '../model/paymentMethodSelectors';
import { describeNumber, titleOf } from '../model/paymentMethodTexts';
import type { PaymentMethodAccount } from '../model/types';
import { useMakePrimary } from './useMakePrimary';

/**
 * Keyed by microdeposit_state. A state of 0 has no entry, and such an account shows its number
 * instead.
 */
const depositTexts: Record<number, TextKey> = {
  1: 'microdepositsPending',
  2: 'microdepositsUnverified',
  3: 'microdepositsVerified',
  4: 'microdepositsFailed',
};

/** The bank accounts that the shopper has already. The one that is chosen becomes the default. */
export function LinkedBankAccounts({ vorplaUp, onSuccess }: { vorplaUp: boolean; onSuccess?: () => void }) {
  const navigation = useNavigation();
  const banks = useAppSelector(selectBanks);
  // isSettingDefault is shared, so every row looks busy during a change, not just the tapped one.
  const { makePrimary, isSettingDefault } = useMakePrimary();
  // Without accounts the section goes entirely, title included. The return has to stay below the
  // hooks.
  if (!banks.length) return null;

  // cancelable is false, so the dialog is left by one of its two buttons, and only "yes" changes
  // the default.
  const ask = ({ token }: PaymentMethodAccount) =>
    showAlert(
      i18n.t('defaultPaymentMethodDialogHeader'),
      i18n.t('defaultPaymentMethodDescription'),
      [
        { text: i18n.t('no'), style: 'cancel' },
        { text: i18n.t('yes'), onPress: () => makePrimary(token, onSuccess) },
      ],
      { cancelable: false },
    );
  const openList = () => {
    (vorplaUp ? GAEventCatalog.VorplaUp : GAEventCatalog.PaymentMethodManagement).SelectBankOptionPressed();
    navigation.navigate('SelectBank', {
      accountList: banks,
      vorplaUp,
      // No second question is asked here: the choice on the other screen counts as the
      // confirmation.
      onSelect: ({ token }) =>
        makePrimary(token, () => {
          // Placed in the success callback, so the event is not sent for a mere attempt.
          if (vorplaUp) GAEventCatalog.VorplaUp.SetDefaultPaymentMethodBankSuccess();
          onSuccess?.();
        }),
    });
  };

  return (
    <Section title={i18n.t('selectBankMethod.linked')}>
      <MethodBox>
        {banks.map((bank) => {
          // With state 2 the subtitle is 'microdepositsUnverified' and the row can't be pressed.
          // With 0 or none it shows the number and a tap asks.
          const status = depositTexts[bank.microdeposit_state ?? 0];
          return (
            <Row
              key={bank.token}
              left={<PaymentMethodIcon selectedPaymentMethod={bank} />}
              title={titleOf(bank)}
              subtitle={status ? i18n.t(status) : describeNumber(bank)}
              isBusy={isSettingDefault}
              onPress={bank.microdeposit_state ? undefined : () => ask(bank)}
              fsClass="fs-mask"
            />
          );
        })}
        {banks.some((bank) => !bank.microdeposit_state) ? (
          <Row icon="checklist" title={i18n.t('selectBankMethod.chooseLinked')} onPress={openList} />
        ) : null}
      </MethodBox>
    </Section>
  );
}
