/*
 * Shows one payment method as a bordered row with its icon, title and number, and passes presses
 * on to the row.
 */
import { Row } from '@/components/page/Row';
import { describeNumber, titleOf } from '../model/paymentMethodTexts';
import type { PaymentMethodAccount } from '../model/types';
import { MethodBox } from './MethodBox';
import { PaymentMethodIcon } from './PaymentMethodIcon';

/**
 * `onPress` and `testID` travel to `Row` untouched. They are spread before the other props, so
 * what is derived from the account wins if a name is ever in both.
 */
type Props = { paymentAccount: PaymentMethodAccount; onPress?: () => void; testID?: string };

/** One method in a box of its own. With `onPress` it is a button. */
export function PaymentMethodButton({ paymentAccount, ...row }: Props) {
  return (
    <MethodBox>
      <Row
        {...row}
        left={<PaymentMethodIcon selectedPaymentMethod={paymentAccount} />}
        title={titleOf(paymentAccount)}
        subtitle={describeNumber(paymentAccount)}
        fsClass="fs-exclude"
      />
    </MethodBox>
  );
}
