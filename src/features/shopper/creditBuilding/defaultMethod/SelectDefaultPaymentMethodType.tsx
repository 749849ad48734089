/*
 * Asks whether a bank account or a debit card is to be the default and sends the shopper down that
 * path. The choice is held only on this page; where it leads depends on the methods already held,
 * which `useMethodWays` looks up. Both paths end at the programme's introduction.
 */
import { useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { ConfigMap } from '@/core/config/configMap';
import { i18n } from '@/core/i18n/i18n';
import { RadioBox } from '@/components/inputs/RadioBox';
import { PageButton } from '@/components/page/PageButton';
import { MethodBox, RowLine } from '@/features/shopper/paymentMethods/common/MethodBox';
import { StepPage } from '../common/StepPage';
import { paymentMethodTypeBank, paymentMethodTypeDebitCard } from '../vorplaUpConstants';
import { useLoadMethodsIfNone, useMethodWays } from './useMethodWays';

export function SelectDefaultPaymentMethodType() {
  const navigation = useNavigation();
  const { toBank, toDebitCard, onDebitCardSet } = useMethodWays();
  // The bank account is preselected and its option is always shown. The debit card can be chosen
  // only where the configuration allows it.
  const [type, setType] = useState(paymentMethodTypeBank);
  // The answer isn't used: this page shows without waiting. If the methods are still unknown on
  // continuing, the paths lead to the pages that choose among them.
  useLoadMethodsIfNone();

  // The two callbacks differ: the debit card one also logs an event before it navigates, the bank
  // one only navigates.
  const goOn = () =>
    type === paymentMethodTypeBank
      ? toBank(() => navigation.navigate('VorplaUpIntro'))
      : toDebitCard({ onSuccess: onDebitCardSet });
  return (
    <StepPage
      title={i18n.t('selectDefaultPaymentMethodType.title')}
      foot={<PageButton title={i18n.t('continue')} onPress={goOn} />}
    >
      <MethodBox>
        <RadioBox
          title={i18n.t('selectDefaultPaymentMethodType.typeBankAccount')}
          isSelected={type === paymentMethodTypeBank}
          onPress={() => setType(paymentMethodTypeBank)}
        />
        {ConfigMap.getCurrent().toggles.allowDebitCardForVorplaUp ? (
          <>
            <RowLine />
            <RadioBox
              title={i18n.t('selectDefaultPaymentMethodType.typeDebitCard')}
              isSelected={type === paymentMethodTypeDebitCard}
              onPress={() => setType(paymentMethodTypeDebitCard)}
            />
          </>
        ) : null}
      </MethodBox>
    </StepPage>
  );
}
