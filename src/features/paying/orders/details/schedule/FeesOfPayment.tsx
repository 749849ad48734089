/*
 * Lists an instalment's fees, then its rebates, as rows of one shape. It decides once for the
 * whole list whether dates are shown, and passes each row its own settings on top.
 */
import { View } from 'react-native';
import { hasOnlyConvFees, isWaived } from '../../model/feeHelpers';
import { FeeCodes } from '../../model/orderConstants';
import type { PaymentDetail } from '../../model/types';
import { dateOfFee } from '../feeLine';
import { OtherFeesPaymentSchedule } from './OtherFeesPaymentSchedule';

/** The fees of an instalment, and what came back of them. */
export function FeesOfPayment({ payment }: { payment: PaymentDetail }) {
  // A missing rebate list becomes an empty one, so the length and the map below work.
  const { fees, fee_rebate: rebates = [], is_paid: isPaid = false } = payment;
  if (fees.length + rebates.length === 0) return null;
  // Until it is paid, only the day matters by which a late fee can be waived.
  const hasDates = isPaid
    ? rebates.length > 0 || fees.some((fee) => dateOfFee(fee, false))
    : fees.some((fee) => fee.code === FeeCodes.LatePaymentFee && fee.fee_waive_date);
  // Applies to all rows alike, while `excludeDate` leaves the date out of a single row: rebates,
  // and fees other than late ones.
  const common = { isPaymentPaid: isPaid, hideDates: !hasDates };
  // A paid instalment goes by the shopper tier flag, an open one by isWaived. Keys include the
  // index, because two fees may share a code.
  return (
    <View>
      {fees.map((fee, index) => (
        <OtherFeesPaymentSchedule
          key={`${fee.code} ${index}`}
          {...common}
          fee={fee}
          isWaivedFee={isPaid ? Boolean(fee.is_waived_for_shopper_tier) : isWaived(fee)}
          isOnlyPreferenceFee={hasOnlyConvFees(fees)}
          excludeDate={fee.code !== FeeCodes.LatePaymentFee}
        />
      ))}
      {rebates.map((rebate, index) => (
        <OtherFeesPaymentSchedule
          key={`${rebate.created_at} ${index}`}
          {...common}
          fee={rebate}
          isFeeRebate
          excludeDate
        />
      ))}
    </View>
  );
}
