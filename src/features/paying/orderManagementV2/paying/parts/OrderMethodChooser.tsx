/*
 * Lets the shopper pick a payment method for one order, through a dialog or a bottom sheet
 * depending on the late fee flag. Both read the same accounts and cards and send a choice through
 * `change`. Only the bottom sheet can also remove the method, scan a card or link a bank. Whether
 * it is open, and what was scanned or linked, lives in the `sheet` object that the parent passes
 * in.
 */
import { useLateSaverFeeUI } from '@/core/flags/featureFlags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { SelectPaymentMethodDialog } from '@/features/shopper/paymentMethodManagement/choosing/SelectPaymentMethodDialog';
import { removeOrderScheduledPaymentMethodRequest } from '@/features/shopper/paymentMethodManagement/model/paymentMethodActions';
import {
  selectAvailableSchedPaymentMethods,
  selectPaymentCards,
} from '@/features/shopper/paymentMethodManagement/model/paymentMethodSelectors';
import type { PaymentMethodAccount } from '@/features/shopper/paymentMethodManagement/model/types';
import { useFddrHelper } from '@/features/shopper/paymentMethodManagement/model/useFeeDisclosure';
import { CameraSheet } from '@/features/shopper/paymentMethodManagement/scan/CameraSheet';
import { SelectPaymentMethodBottomSheet } from '@/features/shopper/paymentMethodManagement/methodSheet/SelectPaymentMethodBottomSheet';
import { changeOrderPaymentMethod } from '../../model/orderActions';
import type { Order } from '../../model/types';
import type { MethodSheet } from '../useMethodSheet';

type Props = { order: Order; account?: PaymentMethodAccount; sheet: MethodSheet };

/** Another method for all that is still to be paid of an order. */
export function OrderMethodChooser({ order, account, sheet }: Props) {
  const dispatch = useAppDispatch();
  const hasSheet = useLateSaverFeeUI();
  const accounts = useAppSelector(selectAvailableSchedPaymentMethods);
  const cards = useAppSelector(selectPaymentCards);
  const { order_uuid } = order;
  const fddrHelper = useFddrHelper({ order_uuid });
  // Picking the current method again sends no request. Without a current account the comparison is
  // against undefined, so any choice with a token is sent.
  const change = (next: PaymentMethodAccount) => {
    if (next.token !== account?.token)
      dispatch(changeOrderPaymentMethod(order_uuid, { vault_account_token: next.token }));
  };

  // The dialog is mounted only while open and so starts afresh each time. The bottom sheet below
  // stays mounted and gets `isVisible` instead.
  if (!hasSheet) {
    return sheet.isOpen ? (
      <SelectPaymentMethodDialog
        type="change_order_payment_method"
        noPayments={false}
        shdHideBank={false}
        banks={accounts}
        cards={cards}
        curScheduledAccount={account}
        fddrHelper={fddrHelper}
        callback={(outcome) => {
          // Closes whatever the outcome; an outcome without an account then changes nothing.
          sheet.close();
          if (outcome?.selectedAccount) change(outcome.selectedAccount);
        }}
      />
    ) : null;
  }
  // A bank that was just linked is preselected by its token. If that token isn't among the
  // accounts, the order's present account is used.
  return (
    <>
      <SelectPaymentMethodBottomSheet
        isVisible={sheet.isOpen}
        onClose={sheet.close}
        availableScheduledPaymentAccounts={accounts}
        defaultScheduledPaymentAccount={accounts.find(({ token }) => token === sheet.linkedToken) ?? account}
        isRemovalOffered={Boolean(account)}
        cardData={sheet.cardData}
        onScanCardTap={sheet.camera.openCamera}
        onBankLinked={sheet.reopenWith}
        changePaymentMethod={(next) => {
          // No account here means removal, which is offered only when the order has one.
          if (next) change(next);
          else dispatch(removeOrderScheduledPaymentMethodRequest(order_uuid));
        }}
      />
      <CameraSheet camera={sheet.camera} />
    </>
  );
}
