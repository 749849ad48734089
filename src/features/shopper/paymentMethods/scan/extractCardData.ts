/*
 * Searches scanned text from large to small: a whole block, then its lines, then the words of a
 * line. As soon as a block or line is itself a number or date, its parts are skipped; later finds
 * overwrite earlier ones.
 */
import type { ScannedText } from '@/platform/camera';
import { isValidLuhn } from '../cardForm/cardNumber';

export type CardData = { creditCardNum?: string; validThru?: string };

/**
 * Sixteen digits may stand anywhere in the text, but the 15-digit form has to be all of it.
 */
export const hasCreditCardFormat = (text: string): boolean =>
  !/[\r\n]/.test(text) &&
  (/\d{4}[\s-]?\d{4}[\s-]?\d{4}[\s-]?\d{4}/.test(text) || /^3[47]\d{2}\s?\d{6}\s?\d{5}$/.test(text));

/**
 * Checks the form only: `12/27` and `12/2027` pass, while `12/2019` fails as four-digit years run
 * from 2020 to 2099.
 */
export const isValidThruDate = (text: string): boolean =>
  /^(0[1-9]|1[0-2])\/([0-9]{2}|20[2-9][0-9])$/.test(text);

/** The last number and the last date in what was read, each as it stands there. */
export function extractCardData({ blocks = [] }: ScannedText, onInvalidCard?: () => void): CardData {
  const found: CardData = {};

  /** Whether the whole text is one or the other. */
  const take = (text: string): boolean => {
    const number = text.trim();
    if (hasCreditCardFormat(number)) {
      if (isValidLuhn(number)) {
        found.creditCardNum = number;
        return true;
      }
      // The text then fails as a date too, so the search goes on in its parts.
      onInvalidCard?.();
    }
    const date = text.replace(/\s/g, '');
    if (!isValidThruDate(date)) return false;
    found.validThru = date;
    return true;
  };

  for (const { blockText, lines } of blocks) {
    if (take(blockText)) continue;
    for (const { lineText, elements } of lines) {
      if (take(lineText)) continue;
      // "VALID THRU 12/27"
      const date = elements.map(({ elementText }) => elementText.trim()).find(isValidThruDate);
      if (date) found.validThru = date;
    }
  }
  return found;
}
