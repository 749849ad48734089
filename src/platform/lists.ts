/** Phones do it themselves. */
export function drawRowsWhileScrolling(): void {}
