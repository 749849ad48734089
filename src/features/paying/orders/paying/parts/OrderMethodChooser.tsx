/*
 * Changes the payment method for what is still owed on an order. A flag picks between the older
 * dialog and the bottom sheet with card scanning, while both share the open state that the caller
 * passes in as sheet. Either way a pick is sent by dispatching an action with the order id and the
 * account's token; no choice is kept here. The sheet can also remove the method, which the dialog
 * doesn't handle.
 */
import { useLateSaverFeeUI } from '@/core/flags/featureFlags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { SelectPaymentMethodDialog } from '@/features/shopper/paymentMethods/choosing/SelectPaymentMethodDialog';
import { removeOrderScheduledPaymentMethodRequest } from '@/features/shopper/paymentMethods/model/paymentMethodActions';
import {
  selectAvailableSchedPaymentMethods,
  selectPaymentCards,
} from '@/features/shopper/paymentMethods/model/paymentMethodSelectors';
import type { PaymentMethodAccount } from '@/features/shopper/paymentMethods/model/types';
import { useFddrHelper } from '@/features/shopper/paymentMethods/model/useFeeDisclosure';
import { CameraSheet } from '@/features/shopper/paymentMethods/scan/CameraSheet';
import { SelectPaymentMethodBottomSheet } from '@/features/shopper/paymentMethods/methodSheet/SelectPaymentMethodBottomSheet';
import { changeOrderPaymentMethod } from '../../model/orderActions';
import type { Order } from '../../model/types';
import type { MethodSheet } from '../useMethodSheet';

/**
 * The caller owns the sheet, so it opens the chooser from outside. A missing account means that
 * the order has no method to start from, and removal isn't offered then.
 */
type Props = { order: Order; account?: PaymentMethodAccount; sheet: MethodSheet };

/** Another method for all that is still to be paid of an order. */
export function OrderMethodChooser({ order, account, sheet }: Props) {
  const dispatch = useAppDispatch();
  const hasSheet = useLateSaverFeeUI();
  const accounts = useAppSelector(selectAvailableSchedPaymentMethods);
  const cards = useAppSelector(selectPaymentCards);
  const { order_uuid } = order;
  const fddrHelper = useFddrHelper({ order_uuid });
  // Both choosers send their pick through here.
  const change = (next: PaymentMethodAccount) => {
    // Picking the current method again sends nothing. Without an account the left side is compared
    // with undefined, so any token counts as a change.
    if (next.token !== account?.token)
      dispatch(changeOrderPaymentMethod(order_uuid, { vault_account_token: next.token }));
  };

  // The dialog is mounted only while open, whereas the bottom sheet below stays mounted and is
  // steered by isVisible.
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
          // Closes before looking at the outcome, so that a cancelled dialog goes away too.
          sheet.close();
          if (outcome?.selectedAccount) change(outcome.selectedAccount);
        }}
      />
    ) : null;
  }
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
          // An empty pick from the sheet means removal, not cancelling; closing goes through
          // onClose.
          if (next) change(next);
          else dispatch(removeOrderScheduledPaymentMethodRequest(order_uuid));
        }}
      />
      <CameraSheet camera={sheet.camera} />
    </>
  );
}
