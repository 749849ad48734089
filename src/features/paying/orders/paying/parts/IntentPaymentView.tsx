/*
 * Pays instalments through a payment intent, with an account, the stored balance, both, or cash in
 * a store. The method held here goes into the payment hook, which returns the intent and the split
 * of the amount; these decide what the summary shows and whether the shopper can confirm. Until
 * there is an intent, a notice with a retry takes the place of the summary. The method sheet
 * changes the method, and it works together with the camera and bank linking through the shared
 * sheet state.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useVorplaBalance } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { Card } from '@/components/containers/Card';
import { Section } from '@/components/page/Section';
import { PAY_IN_STORE } from '@/features/shopper/paymentMethods/model/paymentMethodHelpers';
import { selectAvailableSchedPaymentMethods } from '@/features/shopper/paymentMethods/model/paymentMethodSelectors';
import { CameraSheet } from '@/features/shopper/paymentMethods/scan/CameraSheet';
import { SelectPaymentMethodBottomSheet } from '@/features/shopper/paymentMethods/methodSheet/SelectPaymentMethodBottomSheet';
import { useCashChoice } from '../../cashPay/useCashChoice';
import { useCashPay } from '../../cashPay/useCashPay';
import { useFindAStore } from '../../cashPay/useFindAStore';
import { OrderPaymentMethodCard } from '../../details/cards/OrderPaymentMethodCard';
import { useIntentPayment } from '../useIntentPayment';
import { useMethodSheet } from '../useMethodSheet';
import { usePayingDisclaimer } from '../usePayingDisclaimer';
import { usePaymentReset } from '../usePaymentReset';
import type { PayingParams } from '../payingParams';
import type { PayingMethod } from '../paymentSplit';
import { PaymentFrame } from './PaymentFrame';
import { PaymentNotReady } from './PaymentNotReady';
import { PaymentSummaryCard } from './PaymentSummaryCard';

/**
 * Looked for among the available payment methods of the intent; the sheet offers the balance only
 * if it is listed there.
 */
const BALANCE = 'vorpla_balance';

/** Paying with a card or bank account, with the stored balance, or with both. */
export function IntentPaymentView({ payments, account: firstAccount }: PayingParams) {
  usePaymentReset();
  // The flag alone doesn't offer the balance: the intent has to list it as well, so without an
  // intent it isn't offered.
  const hasBalance = useVorplaBalance();
  const accounts = useAppSelector(selectAvailableSchedPaymentMethods);
  // Account and balance live in one object because they change together: a pick replaces both, and
  // no render sees a new account with the old balance setting. The account from the route is only
  // the starting value, and the balance starts out unused.
  const [method, setMethod] = useState<PayingMethod>({ account: firstAccount, isBalanceApplied: false });
  // Takes the whole method, so each change of account or balance reaches the payment and its
  // split.
  const payment = useIntentPayment(payments, method);
  const cash = useCashPay(payments.map(({ payment_uuid }) => payment_uuid));
  const cashChoice = useCashChoice(cash);
  const findAStore = useFindAStore();
  // Holds whether the sheet is open, the scanned card and the token of a newly linked bank. The
  // sheet and the camera at the end of the page both work on this one state.
  const sheet = useMethodSheet();

  // Either can be missing. Without a split the charge is shown as 0, and without a body in the
  // split confirming is blocked.
  const { intent, split } = payment;
  const { account, isBalanceApplied } = method;
  // A missing split counts as not covered, so the heading and the account stay visible until it is
  // known that the balance pays for everything.
  const isCovered = Boolean(split?.isCoveredByBalance);
  // Differs from the bundled view in passing hasIntent as true; the other inputs are of the same
  // kind.
  const disclaimerNote = usePayingDisclaimer({ payments, account, hasIntent: true, cash, cashChoice });
  // The one way in which the sheet sets a method. A plain pick passes isBalanceApplied as false
  // and so takes the balance off again; only the pick made together with the balance passes true.
  const payWith = (next: PayingMethod) => {
    // Cash and the new method exclude each other. If cash stayed chosen, the method card would
    // still show payment in a store and the balance card would stay hidden.
    cashChoice.leave();
    setMethod(next);
  };

  return (
    <PaymentFrame
      payments={payments}
      cash={cash}
      cashChoice={cashChoice}
      canConfirm={Boolean(split?.body)}
      charge={split ?? { totalCents: 0 }}
      isBusy={payment.isBusy}
      onConfirm={payment.confirm}
      outcome={payment.outcome}
      chooseMethod={sheet.open}
      summary={
        intent ? (
          <PaymentSummaryCard
            account={account ?? null}
            payNowIntentData={intent}
            summaryType="default"
            isVorplaBalanceApplied={isBalanceApplied}
            isCoveredByVorplaBalance={isCovered}
          />
        ) : (
          <PaymentNotReady obstacle={payment.obstacle} onRetry={payment.prepare} />
        )
      }
      method={
        payment.obstacle ? null : (
          <>
            <View>
              {isCovered ? null : <Section title={i18n.t('orderPaymentDetails.paymentMethodHeader')} />}
              <OrderPaymentMethodCard
                currentAccount={account}
                onPress={payment.isBusy ? undefined : sheet.open}
                disclaimerNote={disclaimerNote}
                alternatePaymentMethod={cashChoice.isChosen ? PAY_IN_STORE : undefined}
                isPaymentFailed={payments.some(({ is_failed }) => is_failed)}
                isVorplaBalanceAppliedToFullAmount={isCovered && !cashChoice.isChosen}
              />
            </View>
            {isBalanceApplied && !cashChoice.isChosen ? (
              <Card shadow="none" testID="balance-summary">
                <PaymentSummaryCard
                  account={account ?? null}
                  payNowIntentData={intent}
                  summaryType="vorplaBalance"
                  isCoveredByVorplaBalance={isCovered}
                />
              </Card>
            ) : null}
          </>
        )
      }
    >
      <SelectPaymentMethodBottomSheet
        isVisible={sheet.isOpen}
        onClose={sheet.close}
        availableScheduledPaymentAccounts={accounts}
        defaultScheduledPaymentAccount={accounts.find(({ token }) => token === sheet.linkedToken) ?? account}
        vorplaBalanceEnabled={hasBalance && Boolean(intent?.available_payment_methods?.includes(BALANCE))}
        isVorplaBalanceApplied={isBalanceApplied}
        payNowIntentData={intent}
        cardData={sheet.cardData}
        onScanCardTap={sheet.camera.openCamera}
        onBankLinked={sheet.reopenWith}
        changePaymentMethod={(next) => payWith({ account: next, isBalanceApplied: false })}
        onApplyVorplaBalanceWithPaymentMethod={(next) => payWith({ account: next, isBalanceApplied: true })}
        isPayingInStore={cashChoice.isChosen}
        onPayInStoreSelected={cash.data ? cashChoice.choose : undefined}
        onPayWithCashAtStoresMapPressed={findAStore}
      />
      <CameraSheet camera={sheet.camera} />
    </PaymentFrame>
  );
}
