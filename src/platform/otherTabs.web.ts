import { captureException } from './crashReporting';

// All tabs share the stored tokens, but each has its own memory of whose they are. A mark in the storage changes with
// the session, and a tab that knows an older mark starts anew.

const MARK_KEY = 'platform.sessionMark';

let known: string | null | undefined;
let isLeaving = false;

function readMark(): string | null {
  try {
    return window.localStorage.getItem(MARK_KEY);
  } catch {
    // Without a storage, tabs share no tokens either.
    return null;
  }
}

/** First thing at the start, before any token is read. */
export function followOtherTabs(): void {
  known = readMark();
  // A tab that the browser had put to sleep has heard of no change.
  for (const event of ['storage', 'pageshow', 'focus']) window.addEventListener(event, isTabOutdated);
}

/** Called before the tokens change, so that no tab can find new tokens beside the old mark. */
export function tellOtherTabs(): void {
  const mark = `${Date.now()}-${Math.random()}`;
  try {
    window.localStorage.setItem(MARK_KEY, mark);
    known = mark;
  } catch (error) {
    captureException(error);
  }
}

/** True: another tab has ended or changed the session. This one is starting anew, and must not act any more. */
export function isTabOutdated(): boolean {
  if (!isLeaving && known !== undefined && readMark() !== known) {
    isLeaving = true;
    // The last shopper's page goes at once, however long the new one takes.
    document.body.style.display = 'none';
    window.sessionStorage.clear();
    window.location.replace('/');
  }
  return isLeaving;
}
