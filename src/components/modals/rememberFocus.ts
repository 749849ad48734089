/** Phones have no focus to give back. */
export const rememberFocus = () => () => {};
