import type { FlatTexts } from './nestedTexts';

const loaded = new Map<string, FlatTexts>();
const files: Record<string, () => Promise<FlatTexts>> = {
  'es-US': async () => (await import('./spanish')).spanish,
  'fr-CA': async () => (await import('./french')).french,
};

/** The languages besides English, each a file of its own. */
export const otherLanguages: Readonly<Record<string, () => FlatTexts | undefined>> = {
  'es-US': () => loaded.get('es-US'),
  'fr-CA': () => loaded.get('fr-CA'),
};

/** Before its language is applied. */
export async function loadLanguage(locale: string): Promise<void> {
  if (Object.hasOwn(files, locale) && !loaded.has(locale)) loaded.set(locale, await files[locale]());
}
