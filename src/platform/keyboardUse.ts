/** Phones with a keyboard do it themselves. */
export function prepareKeyboardUse(): void {}
