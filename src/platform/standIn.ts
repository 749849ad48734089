import { openSheet } from './dialogs/queue';

/** What a stand-in was asked to do. Never holds tokens, codes, card or account digits, or exact positions. */
export type PartnerCall = { partner: string; call: string; details?: object };

const KEPT_CALLS = 500;
const ANSWER_WITHIN = 1000;

const partnerCalls: PartnerCall[] = [];
let options = { isDemo: false, localBackEnd: '' };

/** First call of the entry point. `localBackEnd` is an origin; until then everything behaves as in production. */
export function setUpStandIns(given: { isDemo: boolean; localBackEnd: string }): void {
  options = given;
  // Journeys in a browser read here what the partners would have heard.
  if (isDemo()) Object.assign(globalThis, { partnerCalls });
}

/**
 * Outside production, stand-ins answer so that every flow can be finished. A production build has `false` in place of
 * each call (babel.config.js), and so holds nothing of what stands behind one.
 */
export function isDemo(): boolean {
  return options.isDemo;
}

export function record(partner: string, call: string, details?: object): void {
  partnerCalls.push({ partner, call, ...(details && { details }) });
  if (partnerCalls.length > KEPT_CALLS) partnerCalls.shift();
}

/** Content for stand-ins, within a second (unless told otherwise) or not at all. Cookies tell the back end who asks. */
export async function askLocalBackEnd<T>(
  path: string,
  init?: RequestInit,
  within = ANSWER_WITHIN,
): Promise<T | null> {
  if (!options.isDemo) return null;
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), within);
  try {
    const answer = await fetch(options.localBackEnd + path, {
      credentials: 'include',
      ...init,
      signal: abort.signal,
    });
    if (!answer.ok) return null;
    const text = await answer.text();
    return text ? (JSON.parse(text) as T) : null;
  } catch {
    // Without the back end a stand-in has nothing to say, which is an answer too.
    return null;
  } finally {
    clearTimeout(timer);
  }
}

/** Plays a partner's own screen: a sheet with its possible outcomes. Null when it was left. */
export async function showDemoSheet<T>(sheet: {
  title: string;
  choices: { label: string; answer: T }[];
}): Promise<T | null> {
  if (!options.isDemo) return null;
  const labels = sheet.choices.map((choice) => choice.label);
  const index = await openSheet({
    title: sheet.title,
    options: [...labels, 'Cancel'],
    cancelIndex: labels.length,
  });
  return sheet.choices[index]?.answer ?? null;
}
