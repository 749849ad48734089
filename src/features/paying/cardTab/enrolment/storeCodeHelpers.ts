/** Codes are printed with dashes and blanks, and typed in any case. */
export const normalizeStoreCode = (typed: string): string =>
  typed.replace(/[.,/#!$%^&*;:{}=\-_`~()\s]/g, '').toLowerCase();
