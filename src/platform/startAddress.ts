/** Where the page was opened, without the host. Phones have no address bar: their links come by themselves. */
export const startAddress: string | undefined = undefined;

/** An app that is drawn again on a phone begins at its first screen anyway. */
export function leaveAddress(): void {}
