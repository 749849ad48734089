/*
 * Shows the spends of an instalment first and then its balance. With the balance flag on, a paid
 * instalment that both balance and account contributed to gets the split list; otherwise only the
 * balance rows appear.
 */
import { View } from 'react-native';
import { useVorplaBalance } from '@/core/flags/featureFlags';
import type { PaymentDetail } from '../../model/types';
import { shareOfAccount } from '../scheduleAmounts';
import { OtherPaymentMethods } from './OtherPaymentMethods';
import { VorplaBalancePaymentSchedule } from './VorplaBalancePaymentSchedule';
import { VorplaSpendPaymentSchedule } from './VorplaSpendPaymentSchedule';

/** Credit and balance that went into an instalment. */
export function PartsOfPayment({ payment }: { payment: PaymentDetail }) {
  const isBalanceOn = useVorplaBalance();
  // Either list may be missing; the empty defaults let the code below count and map them without
  // checks.
  const { vorpla_spends: spends = [], vorpla_balance: balances = [], is_paid: isPaid } = payment;
  const byAccount = shareOfAccount(payment);
  // For a paid instalment with 500 cents of balance and an account share of 2000, this is true and
  // the account's row gets 2000 / 100 = 20. With a share of 0 only the balance is listed.
  const isSplit = isPaid && balances.length > 0 && byAccount > 0;
  if (spends.length + balances.length === 0) return null;
  return (
    <View>
      {spends.map((spend, index) => (
        <VorplaSpendPaymentSchedule key={`${spend.date_created} ${index}`} spend={spend} />
      ))}
      {isBalanceOn && isSplit ? <OtherPaymentMethods item={payment} amount={byAccount / 100} /> : null}
      {isBalanceOn && !isSplit
        ? balances.map((balance, index) => <VorplaBalancePaymentSchedule key={index} balance={balance} />)
        : null}
    </View>
  );
}
