import { i18n } from '@/core/i18n/i18n';
import { RadioBox } from '@/components/inputs/RadioBox';
import { useBankLinkData } from '../bankLink/useBankLinkData';

export type BankLinkMethod = 'signIn' | 'manual';

type Props = { method: BankLinkMethod; onChoose: (method: BankLinkMethod) => void };

/** The ways to a new bank account as rows of a chooser, each with the time that it takes. */
export function BankLinkChoice({ method, onChoose }: Props) {
  useBankLinkData({ preventPaymentMethodsRefresh: true });
  return (
    <>
      <RadioBox
        title={i18n.t('selectBankMethod.signIn')}
        subtitle={i18n.t('selectBankMethod.signInNote')}
        isSelected={method === 'signIn'}
        onPress={() => onChoose('signIn')}
      />
      <RadioBox
        title={i18n.t('linkBankManualHeader')}
        subtitle={i18n.t('linkBankManualNote')}
        isSelected={method === 'manual'}
        onPress={() => onChoose('manual')}
      />
    </>
  );
}
