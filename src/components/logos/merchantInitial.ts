const LEADING_WORD = /^(?:the|a|an|my|your|our|miss|(?:dr|mr|mrs)\.)\s/i;

/** The letter that stands for a store without a logo: "The Corner Shop" is C. */
export function merchantInitial(storeName: string): string {
  const [initial = ''] = storeName.replace(LEADING_WORD, '').trimStart();
  return initial.toUpperCase();
}
