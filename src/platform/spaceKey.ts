/** Phones with a keyboard do it themselves. */
export function pressWithSpace(): void {}
