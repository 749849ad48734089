/*
 * Holds the rules of the giveaway page that need neither React nor requests: the phase at a given
 * moment, how figures and terms are written, what the opt-in button looks like, and how
 * placeholders in texts become words or links. The functions work from their arguments, apart from
 * the app's locale and the default for today. Missing dates, texts and statuses lead to empty or
 * neutral results instead of exceptions.
 */
import { currentLocale } from '@/core/i18n/i18n';
import { BUTTON_TYPE, type ButtonType } from '@/components/buttons/buttonTypes';
import type { GiveawayContent, GiveawaySubscriptionsStatus, MarketingGiveaway } from '../model/giveawayTypes';

/** How far the shopper is. The back end decides it, never the app from the steps. */
export enum GiveawaySubscriptionOverallStatus {
  INCOMPLETE = 'incomplete',
  READY = 'ready',
  EMAIL_SENT = 'email_sent',
  COMPLETE = 'complete',
}

/**
 * READY although no step is done, so that the opt-in button can be pressed. For guests
 * useGiveawayAPI turns that press into a request to sign in.
 */
export const guestStatus: GiveawaySubscriptionsStatus = {
  has_purchase_order: false,
  is_email_subscribed: false,
  is_sms_subscribed: false,
  overall_status: GiveawaySubscriptionOverallStatus.READY,
};

export type GiveawayTiming = {
  /**
   * Absent when either date is missing or can't be read.
   */
  phase?: 'starts' | 'ends' | 'ended';
  /** The start, or the end. */
  date?: Date;
  /** Milliseconds until then. */
  deltaTime: number;
};

export function timingOf(
  giveaway: Pick<MarketingGiveaway, 'start_time_utc' | 'end_time_utc'>,
  now: number,
): GiveawayTiming {
  // An empty time becomes an invalid date. Without the NaN a null would be read as the start of
  // 1970, and the giveaway would seem to have ended.
  const [start, end] = [giveaway.start_time_utc, giveaway.end_time_utc].map((time) => new Date(time || NaN));
  if (Number.isNaN(start.getTime()) || Number.isNaN(end.getTime())) return { deltaTime: 0 };
  if (now < start.getTime()) return { phase: 'starts', date: start, deltaTime: start.getTime() - now };
  // The last millisecond still counts as running, so deltaTime reaches 0 here before the phase
  // turns to "ended".
  if (now <= end.getTime()) return { phase: 'ends', date: end, deltaTime: end.getTime() - now };
  return { phase: 'ended', date: end, deltaTime: 0 };
}

/** "March 5, 2027 at 1:00 PM", by the phone's clock. */
export const longDate = (date: Date) =>
  date.toLocaleString(currentLocale(), {
    month: 'long',
    day: 'numeric',
    year: 'numeric',
    hour: 'numeric',
    minute: '2-digit',
  });

/**
 * Rounds down to whole seconds first and takes each unit from the remainder of the larger one.
 * 90,061,500 ms gives 90,061 s, which is 1 day, 1 hour, 1 minute and 1 second. It expects no
 * negative time, and timingOf gives none.
 */
export function splitTime(milliseconds: number) {
  const seconds = Math.floor(milliseconds / 1000);
  return {
    days: Math.floor(seconds / 86_400),
    hours: Math.floor((seconds % 86_400) / 3600),
    minutes: Math.floor((seconds % 3600) / 60),
    seconds: seconds % 60,
  };
}

/** As long as the highest count: "003". */
export const formatEntryCount = (entries = 0, maximum = 0) =>
  String(entries).padStart(String(maximum).length, '0');

/** Terms name the month in which they are read. */
export function termsWithDates(terms = '', today = new Date()): string {
  const dayOf = (month: number, day: number) =>
    new Date(today.getFullYear(), month, day).toLocaleDateString(currentLocale(), {
      year: 'numeric',
      month: 'short',
      day: 'numeric',
    });
  const month = today.getMonth();
  // Day 0 of the next month is the last day of this one. That holds in December too: month 12
  // rolls over to January, and its day 0 is 31 December.
  return terms
    .replaceAll('%FIRST_DATE_CURRENT_MONTH%', dayOf(month, 1))
    .replaceAll('%LAST_DATE_CURRENT_MONTH%', dayOf(month + 1, 0));
}

type OptInButton = {
  title: string;
  buttonType: ButtonType;
  disabled: boolean;
  ignoreTouchEvents: boolean;
};

export function optInButtonFor(status: string | undefined, content: GiveawayContent): OptInButton {
  switch (status) {
    case GiveawaySubscriptionOverallStatus.INCOMPLETE:
      return {
        title: content.cta_incomplete_text ?? '',
        buttonType: BUTTON_TYPE.CONTAINED_DARKPURPLE,
        disabled: true,
        ignoreTouchEvents: true,
      };
    case GiveawaySubscriptionOverallStatus.READY:
      return {
        title: content.cta_ready_text ?? '',
        buttonType: BUTTON_TYPE.CONTAINED_VIOLET,
        disabled: false,
        ignoreTouchEvents: false,
      };
    // Looks enabled but takes no touches, since the shopper's next step is not in this button.
    case GiveawaySubscriptionOverallStatus.EMAIL_SENT:
      return {
        title: content.cta_email_sent_text ?? '',
        buttonType: BUTTON_TYPE.CONTAINED_GREEN,
        disabled: false,
        ignoreTouchEvents: true,
      };
    // Also reached by COMPLETE and by a status that hasn't loaded, so callers get a blank, dead
    // button there.
    default:
      return { title: '', buttonType: BUTTON_TYPE.FLAT_DARKPURPLE, disabled: true, ignoreTouchEvents: true };
  }
}

type TextPart = { type: 'text'; content: string } | { type: 'link'; content: string; url: string };

/** Fills in "{{name}}". One with a value under "name_link" too becomes a link. */
export function splitTextWithLinks(text: string | undefined, values: Record<string, unknown>): TextPart[] {
  // Looks at own properties only, so "{{constructor}}" doesn't pick up something inherited. Values
  // that aren't strings count as missing.
  const valueOf = (name: string) => {
    const value = Object.hasOwn(values, name) ? values[name] : undefined;
    return typeof value === 'string' ? value : '';
  };
  // The capturing group makes split keep the placeholders among the pieces. "See {{terms}}" gives
  // "See ", "{{terms}}" and an empty piece, which the filter drops.
  return (text ?? '')
    .split(/(\{\{\w+\}\})/)
    .filter(Boolean)
    .map((piece): TextPart => {
      const name = /^\{\{(\w+)\}\}$/.exec(piece)?.[1];
      if (!name) return { type: 'text', content: piece };
      const [content, url] = [valueOf(name), valueOf(`${name}_link`)];
      // A link needs both a text and an address. With the text alone it is plain text, and a name
      // without a value stays visible as "{{name}}".
      return content && url ? { type: 'link', content, url } : { type: 'text', content: content || piece };
    });
}
