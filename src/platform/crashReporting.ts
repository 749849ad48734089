import { readBuildSettings } from './buildSettings';
import { clean, type Fields, withoutTokens } from './crashReporting/clean';
import type { CrashReport } from './crashReporting/reporter';
import { isDemo, record } from './standIn';

/** How many reports are kept until they may be sent, and how many log lines go with each: the newest ones. */
const KEPT = 20;

/** Goes with every report. */
const context = { user: '', attributes: {} as Record<string, string>, lines: [] as string[] };
let waiting: CrashReport[] = [];
/** Undefined during the start, whose reports wait. */
let isAllowed: boolean | undefined;
let reporter: Promise<(report: CrashReport) => void> | undefined;

/** The app says when: not before its first screen is on, and only while the shopper agrees. Needs `SENTRY_DSN`. */
export function sendCrashReports(mayBeSent: boolean): void {
  isAllowed = mayBeSent && !!readBuildSettings().SENTRY_DSN;
  if (isAllowed) void sendWaiting();
  else waiting = [];
}

async function sendWaiting(): Promise<void> {
  reporter ??= import('./crashReporting/reporter').then(({ startReporter }) =>
    startReporter(readBuildSettings(), () => (isAllowed ? context : undefined)),
  );
  try {
    const send = await reporter;
    waiting.forEach(send);
    waiting = [];
  } catch {
    // Its script wasn't to be had: the next report asks again.
    reporter = undefined;
  }
}

function report(call: string, details: CrashReport): void {
  const cleaned = clean(details) as Fields;
  record('crashReporting', call, cleaned);
  if (isDemo()) console.warn(`[${call}]`, cleaned);
  if (isAllowed === false) return;
  waiting = [...waiting, details].slice(-KEPT);
  if (isAllowed) void sendWaiting();
}

export function captureException(
  error: unknown,
  context?: { tags?: Record<string, string>; extra?: Record<string, unknown> },
): void {
  report('captureException', { error, ...context });
}

export function captureMessage(text: string): void {
  report('captureMessage', { text });
}

/** The shopper's id with every later report; "" forgets it. */
export function setCrashUser(id: string): void {
  if (context.user && id !== context.user) {
    waiting = [];
    Object.assign(context, { attributes: {}, lines: [] });
  }
  context.user = id;
  record('crashReporting', 'setCrashUser', { id });
}

export function setCrashAttributes(attributes: Record<string, string>): void {
  Object.assign(context.attributes, attributes);
  record('crashReporting', 'setCrashAttributes', clean(attributes) as Fields);
}

export function logCrashLine(text: string): void {
  context.lines = [...context.lines, text].slice(-KEPT);
  record('crashReporting', 'logCrashLine', { text: withoutTokens(text) });
}

export function recordError(error: unknown): void {
  report('recordError', { error });
}
