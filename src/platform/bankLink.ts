/*
 * Plays a bank-linking partner in demo mode, in two flows: Link, which must be created with a
 * token before it is opened, and Layer, which tells by an event whether it is available. Both end
 * in `letChooseBank`, which shows a sheet of sample banks and answers through the caller's
 * handlers with a made-up token or an exit. On the way it reports events to one set of listeners
 * that the flows share. Outside demo mode Link throws, while Layer reports itself unavailable and
 * exits.
 */
import { captureException } from './crashReporting';
import { uuidv4 } from './crypto';
import type { Remove } from './remove';
import { isDemo, record, showDemoSheet } from './standIn';

export type LinkResult = {
  publicToken: string;
  metadata: { linkSessionId: string; accounts: { id: string }[]; institution?: { name: string } };
};

type LinkHandlers = { onSuccess(result: LinkResult): void; onExit(): void };

export type LinkEventMetadata = {
  error_code?: string;
  error_message?: string;
  error_type?: string;
  exit_status?: string;
  institution_id?: string;
  institution_name?: string;
  institution_search_query?: string;
  link_session_id?: string;
  mfa_type?: string;
  request_id?: string;
  selection?: string;
  timestamp?: string;
  view_name?: string;
  /** Layer's own spelling. */
  linkSessionId?: string;
};

type EventCallback = (eventName: string, metadata: LinkEventMetadata) => void;
type Bank = { id: string; name: string; isRefused: boolean };

const harborBank: Bank = { id: 'harborview', name: 'Harborview Bank', isRefused: false };
const creditUnion: Bank = { id: 'northfield', name: 'Northfield Credit Union', isRefused: false };

const eventCallbacks = new Set<EventCallback>();
let hasLink = false;
let hasLayer = false;

function report(eventName: string, metadata: LinkEventMetadata): void {
  // Goes over a copy, so a callback that adds or removes listeners doesn't change the round under
  // way. One that throws is recorded and the rest still hear the event.
  [...eventCallbacks].forEach((callback) => {
    try {
      callback(eventName, metadata);
    } catch (error) {
      captureException(error);
    }
  });
}

/** Events of Link and of Layer. */
export function onLinkEvent(callback: EventCallback): Remove {
  // A new function for each registration: the set would hold the same callback only once, and
  // removing one registration would then silence the other.
  const own: EventCallback = (eventName, metadata) => callback(eventName, metadata);
  eventCallbacks.add(own);
  return () => {
    eventCallbacks.delete(own);
  };
}

function checkToken(token: string): void {
  if (!isDemo()) throw new Error('No bank link');
  if (!token) throw new Error('The bank link needs a token');
}

/** Plays the partner's screens. The back end refuses the identity of tokens and sessions that end in "-refused". */
async function letChooseBank(
  title: string,
  choices: { label: string; answer: Bank }[],
  handlers: LinkHandlers,
) {
  const session = `demo-session-${uuidv4()}`;
  // Without a bank the institution fields are left out, as for OPEN and EXIT. The time is taken
  // anew at each call.
  const describe = (bank?: Bank): LinkEventMetadata => ({
    link_session_id: session,
    linkSessionId: session,
    timestamp: new Date().toISOString(),
    ...(bank && { institution_id: bank.id, institution_name: bank.name }),
  });
  // Events follow the call that opened the sheet.
  await Promise.resolve();
  report('OPEN', describe());
  const bank = await showDemoSheet({ title, choices });
  if (!bank) {
    report('EXIT', { ...describe(), exit_status: 'institution_not_found' });
    handlers.onExit();
    return;
  }
  report('SELECT_INSTITUTION', describe(bank));
  report('HANDOFF', describe(bank));
  // The refused choice carries the same bank id and name as the normal one, so only this ending
  // tells them apart: both the public token and the session id handed to `onSuccess` get
  // "-refused". The events before it carry the session id without the ending.
  const ending = bank.isRefused ? '-refused' : '';
  handlers.onSuccess({
    publicToken: `demo-public-${uuidv4()}${ending}`,
    metadata: {
      linkSessionId: session + ending,
      accounts: [{ id: `${bank.id}-checking` }],
      institution: { name: bank.name },
    },
  });
}

/** Throws without a token, and where there is no partner. */
export function createLink(options: { token: string; noLoadingState: boolean }): void {
  // Comes first, so a call that throws doesn't mark Link as created. Once set, the mark stays, and
  // one creation serves any number of openings.
  checkToken(options.token);
  record('bankLink', 'createLink');
  hasLink = true;
}

/** The screen that opened it may be gone when it answers: handlers must not need it. */
export function openLink(handlers: LinkHandlers): void {
  if (!isDemo()) throw new Error('No bank link');
  if (!hasLink) throw new Error('The bank link was opened before it was created');
  record('bankLink', 'openLink');
  const choices = [
    { label: harborBank.name, answer: harborBank },
    { label: creditUnion.name, answer: creditUnion },
    { label: `${harborBank.name}, identity not confirmed`, answer: { ...harborBank, isRefused: true } },
  ];
  // Not awaited, so the caller goes on at once. If the sheet fails, the error is recorded and
  // neither handler is called.
  letChooseBank('Choose your bank', choices, handlers).catch(captureException);
}

/** Nothing comes of it without a token or a partner: `submitLayer` then reports that Layer isn't available. */
export function createLayer(options: { token: string }): void {
  record('bankLink', 'createLayer');
  hasLayer = isDemo() && options.token !== '';
}

/** Reports "LAYER_READY" or "LAYER_NOT_AVAILABLE". */
export function submitLayer(_phoneNumber: string): void {
  record('bankLink', 'submitLayer');
  const eventName = hasLayer ? 'LAYER_READY' : 'LAYER_NOT_AVAILABLE';
  // Sent after the caller has finished, so a listener added right after this call still hears it.
  // The name was settled above, and a later `createLayer` doesn't change it.
  setTimeout(() => report(eventName, { linkSessionId: uuidv4() }), 0);
}

export function openLayer(handlers: LinkHandlers): void {
  record('bankLink', 'openLayer');
  if (!isDemo()) {
    setTimeout(handlers.onExit, 0);
    return;
  }
  const choices = [{ label: `Use my account at ${harborBank.name}`, answer: harborBank }];
  letChooseBank('Your saved bank account', choices, handlers).catch(captureException);
}
