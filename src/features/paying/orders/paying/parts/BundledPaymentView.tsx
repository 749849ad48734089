/*
 * Lets the shopper pay several instalments at once with a card, a bank account or cash in a store.
 * The chosen account is kept here and feeds the payment hook, whose figures go to the summary and
 * whose confirm, busy state and outcome go to the frame around it. Cash is a choice of its own
 * beside the account: the dialog switches between the two, and the method card shows whichever
 * holds. Confirming needs an account, at least one instalment and an order that has loaded without
 * failure.
 */
import { useState } from 'react';
import { runAfterInteractions } from '@/platform/interactions';
import { useAppSelector } from '@/core/store/hooks';
import { SelectPaymentMethodDialog } from '@/features/shopper/paymentMethods/choosing/SelectPaymentMethodDialog';
import { PAY_IN_STORE } from '@/features/shopper/paymentMethods/model/paymentMethodHelpers';
import {
  selectAvailableSchedPaymentMethods,
  selectPaymentCards,
} from '@/features/shopper/paymentMethods/model/paymentMethodSelectors';
import { useFddrHelper } from '@/features/shopper/paymentMethods/model/useFeeDisclosure';
import { useCashChoice } from '../../cashPay/useCashChoice';
import { useCashPay } from '../../cashPay/useCashPay';
import { useFindAStore } from '../../cashPay/useFindAStore';
import { OrderPaymentMethodCard } from '../../details/cards/OrderPaymentMethodCard';
import { selectIsLoadingOrderDetails, selectOrderDetailsFailure } from '../../model/orderSelectors';
import { useBundledPayment } from '../useBundledPayment';
import { usePayingDisclaimer } from '../usePayingDisclaimer';
import { usePaymentReset } from '../usePaymentReset';
import type { PayingParams } from '../payingParams';
import { BundledPaymentSummary } from './BundledPaymentSummary';
import { PaymentFrame } from './PaymentFrame';

/** Paying several instalments with one card or bank account. */
export function BundledPaymentView({ payments, account: firstAccount }: PayingParams) {
  // Runs ahead of the payment hooks below; keep the order of the hooks the same on every render.
  usePaymentReset();
  const banks = useAppSelector(selectAvailableSchedPaymentMethods);
  const cards = useAppSelector(selectPaymentCards);
  // Without it nobody knows whether a payment that got no answer has arrived.
  const isOrderKnown = useAppSelector(
    (state) => !selectIsLoadingOrderDetails(state) && !selectOrderDetailsFailure(state),
  );
  // The account from the route is only the starting value. A later change of that prop doesn't
  // replace what the shopper has picked.
  const [account, setAccount] = useState(firstAccount);
  const [isChoosing, setIsChoosing] = useState(false);
  // Built anew on each render, so the array has a new identity every time even when the
  // instalments are the same.
  const uuids = payments.map(({ payment_uuid }) => payment_uuid);
  const payment = useBundledPayment(payments, account);
  const cash = useCashPay(uuids);
  const cashChoice = useCashChoice(cash);
  const findAStore = useFindAStore();
  // The first instalment stands for the order of all of them. With an empty list the order id is
  // undefined instead of an error.
  const fddrHelper = useFddrHelper({ order_uuid: payments[0]?.order_uuid, bundled_installments: uuids });
  const disclaimerNote = usePayingDisclaimer({ payments, account, hasIntent: false, cash, cashChoice });

  return (
    <PaymentFrame
      payments={payments}
      cash={cash}
      cashChoice={cashChoice}
      canConfirm={Boolean(account) && payments.length > 0 && isOrderKnown}
      charge={{ totalCents: payment.figures.total }}
      isBusy={payment.isBusy}
      onConfirm={payment.confirm}
      outcome={payment.outcome}
      chooseMethod={() => setIsChoosing(true)}
      summary={<BundledPaymentSummary figures={payment.figures} hasPayments={payments.length > 0} />}
      method={
        <OrderPaymentMethodCard
          currentAccount={account}
          onPress={payment.isBusy ? undefined : () => setIsChoosing(true)}
          disclaimerNote={disclaimerNote}
          alternatePaymentMethod={cashChoice.isChosen ? PAY_IN_STORE : undefined}
          isPaymentFailed={payments.some(({ is_failed }) => is_failed)}
        />
      }
    >
      {isChoosing ? (
        <SelectPaymentMethodDialog
          type="change_individual_payment"
          noPayments={false}
          shdHideBank={false}
          banks={banks}
          cards={cards}
          curScheduledAccount={account}
          fddrHelper={fddrHelper}
          callback={(outcome) => {
            // Closes the dialog for every outcome, also when nothing was picked.
            setIsChoosing(false);
            // Leaving without a pick keeps the former account, and cash too if that was chosen.
            if (!outcome?.selectedAccount) return;
            // Picking an account ends the cash choice; otherwise the method card would go on
            // showing payment in a store.
            cashChoice.leave();
            setAccount(outcome.selectedAccount);
          }}
          isEligibleForCashPay={Boolean(cash.data)}
          cashPayData={cash.data}
          defaultAlternatePaymentMethod={cashChoice.isChosen ? PAY_IN_STORE : null}
          onAlternatePaymentMethodSelected={() => {
            // The account stays in state while cash is chosen, so it is still there if the shopper
            // leaves cash again.
            setIsChoosing(false);
            cashChoice.choose();
          }}
          onPayWithCashAtStoresMapPressed={() => {
            // The dialog goes first, and the store finder waits until interactions are over, so
            // that the two don't overlap.
            setIsChoosing(false);
            runAfterInteractions(findAStore);
          }}
        />
      ) : null}
    </PaymentFrame>
  );
}
