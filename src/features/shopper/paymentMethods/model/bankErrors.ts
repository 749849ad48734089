type Body = { code?: unknown } | null | undefined;

/** Tests on the body of a refused request to add a bank account. */
export const isBankNotSupported = (body: unknown): boolean => (body as Body)?.code === 'bank_not_supported';

/** The account must be linked by signing in to the bank, not by its number. */
export const needToUsePlaidIdError = (body: unknown): boolean =>
  (body as Body)?.code === 'plaid_identity_required';
