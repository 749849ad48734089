/**
 * Counts sign-ins, so that a late 401 to a request of the session before doesn't end the one that has just begun.
 */
let session = 0;

export function currentSession(): number {
  return session;
}

export function beginSession(): void {
  session += 1;
}
