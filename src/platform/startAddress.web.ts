/** Read before the navigator writes its own address into the bar. */
export const startAddress: string | undefined = window.location.pathname + window.location.search;

/** The app's next drawing begins at its first page. */
export function leaveAddress(): void {
  window.history.replaceState(null, '', '/');
}
