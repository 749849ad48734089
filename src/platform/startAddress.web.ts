/** Read before the navigator writes its own address into the bar. */
export const startAddress: string | undefined = window.location.pathname + window.location.search;
