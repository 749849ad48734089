import type { FlatTexts } from './nestedTexts';

/** The languages besides English. A table is read when it is first shown: start-up pays for one language. */
export const otherLanguages: Readonly<Record<string, () => FlatTexts | undefined>> = {
  'es-US': () => require('./spanish').spanish,
  'fr-CA': () => require('./french').french,
};

/** Phones hold every language already. */
export async function loadLanguage(_locale: string): Promise<void> {}
