import { ConfigMap } from '@/core/config/configMap';
import { DateTimeLib, localPattern } from '@/core/i18n/dateTime';
import { i18n } from '@/core/i18n/i18n';
import { getFeeDescriptionHelper } from './model/feeHelpers';
import type { PaymentFee } from './model/types';

const zones = {
  CT: 'America/Chicago',
  ET: 'America/New_York',
  MT: 'America/Denver',
  PT: 'America/Los_Angeles',
};

const hourIn = (timeZone: string, time: Date): number =>
  parseInt(time.toLocaleString('en-US', { timeZone, hour: 'numeric', hour12: false }), 10) % 24;

/** The zone whose clocks show the time as it is written. Where none does, it is the back end's own: Central Time. */
export function getTimezoneNameByDateString(date: string): string {
  if (/(Z|[+-]00:00)$/.test(date)) return 'UTC';
  if (!/[+-]\d\d:\d\d$/.test(date)) return 'CT';
  const time = DateTimeLib.parseZone(date);
  return Object.entries(zones).find(([, zone]) => hourIn(zone, time.toDate()) === time.hour())?.[0] ?? 'CT';
}

/** Until when a fee can still be waived. */
export function describeWaivableFee(fee: PaymentFee): string {
  const date = fee.fee_waive_date ?? '';
  const time = DateTimeLib.parseZone(date);
  return i18n.t('orderOverdueWithinFeeWaiveNoteV2', {
    feeWaiveDate: time.format(localPattern(ConfigMap.getCurrent().meta.dateFormat[2])),
    feeWaiveZone: date ? getTimezoneNameByDateString(date) : 'UTC',
    feeWaiveTime: time.format('hh:mm a'),
    fee: i18n.formatCents(fee.amount_in_cents),
    feeDescription: getFeeDescriptionHelper(fee),
  });
}
