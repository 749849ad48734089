const DAY = 24 * 60 * 60 * 1000;
export const MINUTE = 60 * 1000;

/** Seconds are enough on the wire: "2026-03-14T18:00:00Z". */
export const timeText = (time: Date | number) => new Date(time).toISOString().replace(/\.\d{3}Z$/, 'Z');

/** The same moment as the clocks of that zone show it: "2026-03-14T11:00:00-07:00". */
export function timeTextIn(timeZone: string, time: string): string {
  const date = new Date(time);
  const clock = date.toLocaleString('sv-SE', { timeZone }).replace(' ', 'T');
  return clock + date.toLocaleString('en-US', { timeZone, timeZoneName: 'longOffset' }).split('GMT')[1];
}

export const dayText = (time: Date | number) => new Date(time).toISOString().slice(0, 10);

/** Start of today in UTC, moved by whole days. */
const dayFromToday = (days: number) => Math.floor(Date.now() / DAY) * DAY + days * DAY;

/** Due times lie at 18:00 UTC, which is the same calendar day all over the US and Canada. */
export const dueInDays = (days: number) => timeText(dayFromToday(days) + 18 * 60 * MINUTE);

export const minutesFromNow = (minutes: number) => timeText(Date.now() + minutes * MINUTE);

/** Whole calendar days (UTC) from today to that time; negative in the past. */
export const daysUntil = (time: string) =>
  Math.floor(new Date(time).getTime() / DAY) - Math.floor(Date.now() / DAY);

export const addDays = (time: string, days: number) => timeText(new Date(time).getTime() + days * DAY);
