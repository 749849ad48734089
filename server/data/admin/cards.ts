/*
 * Prepares the legal texts for the two kinds of virtual card in each locale, next to the maximum
 * amount for a card made on demand.
 */
import { inEveryLocale } from './inEveryLocale';

const cardIssuer = 'Harborline Bank';

/**
 * The issuer's name is both the key and part of the sentence, so renaming the issuer changes both
 * together.
 */
const legal = (kind: string, kindEs: string, kindFr: string) =>
  inEveryLocale(
    { [cardIssuer]: `This ${kind} card is issued by ${cardIssuer}. Terms apply.` },
    { [cardIssuer]: `Esta tarjeta ${kindEs} es emitida por ${cardIssuer}. Se aplican términos.` },
    { [cardIssuer]: `Cette carte ${kindFr} est émise par ${cardIssuer}. Des conditions s’appliquent.` },
  );

const multiUse = legal('virtual', 'virtual', 'virtuelle');
const singleUse = legal('single-use', 'de un solo uso', 'à usage unique');
/**
 * Without "as const" these would be plain strings, which could not index the per-locale texts
 * below.
 */
const locales = ['en-US', 'en-CA', 'es-US', 'fr-CA'] as const;

/**
 * Turns the nesting round: the texts come by kind and then locale, and leave by locale and then
 * kind. For 'es-US', single_use_card holds the "de un solo uso" text.
 */
export const cardTopics = {
  onDemandVCMaxAmount: 100000,
  vcLegalTextsWithLocaleV2: Object.fromEntries(
    locales.map((locale) => [
      locale,
      { multi_use_card: multiUse[locale], single_use_card: singleUse[locale] },
    ]),
  ),
};
