import { i18n } from '@/core/i18n/i18n';
import { PageButton } from '@/components/page/PageButton';
import type { PaymentMethodAccount } from '../model/types';
import { DepositsOnTheirWay } from './DepositsOnTheirWay';

type Props = {
  account: PaymentMethodAccount;
  onCloseSliceUpModal: () => void;
  onRemoveAccountPress: (account: PaymentMethodAccount) => void;
};

/** A bank account whose two deposits are still on their way: there is nothing to do but wait, or remove it. */
export function MicrodepositPendingSliceUpView({
  account,
  onCloseSliceUpModal,
  onRemoveAccountPress,
}: Props) {
  return (
    <DepositsOnTheirWay onDone={onCloseSliceUpModal}>
      <PageButton
        kind="destructive"
        title={i18n.t('AddBankBottomSheet.successSheet.removeAccount')}
        onPress={() => onRemoveAccountPress(account)}
      />
    </DepositsOnTheirWay>
  );
}
