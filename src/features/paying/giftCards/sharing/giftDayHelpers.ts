import { fromDate } from '@/platform/calendar/days';
import { ConfigMap } from '@/core/config/configMap';
import { DateTimeLib, localPattern } from '@/core/i18n/dateTime';

// The days of presents are days in UTC. A form keeps its day as the shopper reads it; the calendar names days by keys.

const DAYS_AHEAD = 90;

const keyFormat = () => ConfigMap.getCurrent().meta.dateFormat[7];
const shownFormat = () => localPattern(ConfigMap.getCurrent().meta.dateFormat[8]);

export const firstDayKey = () => DateTimeLib.utc().format(keyFormat());
export const lastDayKey = () => DateTimeLib.utc().add(DAYS_AHEAD, 'days').format(keyFormat());

/** In an American evening a day in UTC can be tomorrow's. */
export const isTodayHere = (time: string) =>
  DateTimeLib.utc(time).format(keyFormat()) <= fromDate(new Date());

/** Of a time or a day's key. */
export const shownDay = (time: string) => DateTimeLib.utc(time).format(shownFormat());

export const isShownDay = (text: string) => DateTimeLib.utc(text, shownFormat()).isValid();

/**
 * Noon in UTC falls on the chosen day in all US time zones, from American Samoa (UTC-11) to Guam (UTC+10).
 * Send dates are shown in UTC.
 */
export const sendTimeOf = (day: string): string => DateTimeLib.utc(day, shownFormat()).hour(12).toISOString();
