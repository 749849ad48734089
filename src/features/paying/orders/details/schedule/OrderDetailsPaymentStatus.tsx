/*
 * Works out an instalment's status from the payment and from whether it is paid by ACH, then hands
 * it on with the payment itself, because the content component still reads the raw status when
 * there is no text key.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { isPaymentByACH } from '@/features/shopper/paymentMethods/model/accountTypeHelpers';
import type { PaymentDetail } from '../../model/types';
import { calculateStatus } from '../calculateStatus';
import { OrderDetailsPaymentStatusContent } from './OrderDetailsPaymentStatusContent';

type OrderDetailsPaymentStatusProps = { payment: PaymentDetail; containerStyle?: StyleProp<ViewStyle> };

/** How an instalment stands. */
export function OrderDetailsPaymentStatus({ payment, containerStyle }: OrderDetailsPaymentStatusProps) {
  return (
    <OrderDetailsPaymentStatusContent
      status={calculateStatus(payment, isPaymentByACH(payment))}
      payment={payment}
      containerStyle={containerStyle}
    />
  );
}
