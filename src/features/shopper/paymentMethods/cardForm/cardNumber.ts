import type { CardNetwork } from '@/components/logos/cardNetwork';
import { applyMask } from '@/components/inputs/maskHelpers';

type CardType = {
  network: CardNetwork;
  /** Digit counts that its numbers have. */
  lengths: number[];
  /** Digits after which a blank follows. */
  gaps: number[];
  /** Digits of the security code. */
  codeLength: number;
};

const inFours = [4, 8, 12];

/** By the first digits, as soon as they tell. */
const cardTypes: [start: RegExp, type: CardType][] = [
  [/^4/, { network: 'visa', lengths: [16], gaps: inFours, codeLength: 3 }],
  [
    /^(5[1-5]|222[1-9]|22[3-9]|2[3-6]|27[01]|2720)/,
    { network: 'mastercard', lengths: [16], gaps: inFours, codeLength: 3 },
  ],
  [/^3[47]/, { network: 'amex', lengths: [15], gaps: [4, 10], codeLength: 4 }],
  [/^(6011|64[4-9]|65)/, { network: 'discover', lengths: [16, 19], gaps: inFours, codeLength: 3 }],
];

const digitsOf = (text: string) => text.replace(/\D/g, '');

export const recogniseCard = (pan: string): CardType | undefined =>
  cardTypes.find(([start]) => start.test(digitsOf(pan)))?.[1];

/** The mask of a card's number, with a 9 for each digit. */
export function getMaskFromCard(type: Pick<CardType, 'lengths' | 'gaps'> | undefined): string {
  if (!type) return '9999 9999 9999 9999';
  const mask = [...'9'.repeat(Math.max(...type.lengths) + type.gaps.length)];
  type.gaps.forEach((gap, i) => (mask[gap + i] = ' '));
  return mask.join('');
}

/** Grouped as on the card, whatever was typed, pasted or scanned. */
export const formatCardNumber = (text: string): string =>
  applyMask(digitsOf(text), 'custom', { mask: getMaskFromCard(recogniseCard(text)) });

/** Most slips of the finger change the check digit. */
export function isValidLuhn(text: string): boolean {
  const digits = [...digitsOf(text)].reverse().map(Number);
  if (digits.length < 13 || digits.length > 19) return false;
  const sum = digits.reduce((total, digit, i) => {
    const counted = i % 2 ? digit * 2 : digit;
    return total + (counted > 9 ? counted - 9 : counted);
  }, 0);
  return sum % 10 === 0;
}
