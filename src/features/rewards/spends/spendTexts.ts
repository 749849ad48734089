import { ConfigMap } from '@/core/config/configMap';
import { DateTimeLib, localPattern } from '@/core/i18n/dateTime';
import { i18n } from '@/core/i18n/i18n';

/** The day on the shopper's own calendar: a spend ends at a moment, not at the end of a day. */
export const spendDay = (time?: string) =>
  DateTimeLib(time).format(localPattern(ConfigMap.getCurrent().meta.dateFormat[8]));

export const expiryText = (time: string) => i18n.t('redeemCodeSuccessView.expire', { date: spendDay(time) });

export const daysLeft = (time: string) => DateTimeLib(time).diff(DateTimeLib(), 'days');

/** Behind a plus sign. */
export const earnedAmount = (cents: number | undefined) => (cents ? i18n.formatCents(cents) : '0.00');
