import { ConfigMap } from '@/core/config/configMap';
import { DateTimeLib, localPattern } from '@/core/i18n/dateTime';
import { i18n } from '@/core/i18n/i18n';
import { getFeeDescriptionHelper } from './feeHelpers';
import type { PaymentFee } from './types';

/** The back end writes its times in UTC or in Central Time. */
export const getTimezoneNameByDateString = (date: string): string =>
  /(Z|[+-]00:00)$/.test(date) ? 'UTC' : 'CT';

/** Until when a fee can still be waived. */
export function describeWaivableFee(fee: PaymentFee): string {
  const date = fee.fee_waive_date ?? '';
  const time = DateTimeLib.parseZone(date);
  return i18n.t('orderOverdueWithinFeeWaiveNoteV2', {
    feeWaiveDate: time.format(localPattern(ConfigMap.getCurrent().meta.dateFormat[2])),
    feeWaiveZone: date ? getTimezoneNameByDateString(date) : 'UTC',
    feeWaiveTime: time.format('hh:mm a'),
    fee: i18n.toCurrency(fee.amount_in_cents / 100),
    feeDescription: getFeeDescriptionHelper(fee),
  });
}
