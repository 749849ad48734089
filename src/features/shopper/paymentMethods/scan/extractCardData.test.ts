/*
 * Pins down which texts pass as a card number or an expiry date, and how both are picked out of
 * nested scan results.
 */
import { extractCardData, hasCreditCardFormat, isValidThruDate } from './extractCardData';

/**
 * Builds a block as the scanner gives it: one string per line, split at spaces into words.
 */
const block = (...lines: string[]) => ({
  blockText: lines.join('\n'),
  lines: lines.map((lineText) => ({
    lineText,
    elements: lineText.split(' ').map((elementText) => ({ elementText })),
  })),
});

// Text after a 16-digit number is accepted, a line break within it isn't; the 15-digit form allows
// spaces but no hyphens.
test.each([
  ['4242 4242 4242 4242', true],
  ['4242-4242-4242-4242 DAN', true],
  ['4242 4242\n4242 4242', false],
  ['3782 822463 10005', true],
  ['3782-822463-10005', false],
])('%j looks like a card number: %s', (text, isOne) => expect(hasCreditCardFormat(text)).toBe(isOne));

test.each([
  ['12/27', true],
  ['12/2027', true],
  ['13/27', false],
  ['1/27', false],
  ['12/2019', false],
  ['12/2100', false],
])('%s is an expiry date: %s', (text, isOne) => expect(isValidThruDate(text)).toBe(isOne));

test('number and date are found in blocks, lines and words', () => {
  expect(extractCardData({ blocks: [block('4242 4242 4242 4242'), block('12 / 27')] })).toEqual({
    creditCardNum: '4242 4242 4242 4242',
    validThru: '12/27',
  });
  expect(extractCardData({ blocks: [block('4242 4242 4242 4242', 'VALID THRU 12/27')] })).toEqual({
    creditCardNum: '4242 4242 4242 4242',
    validThru: '12/27',
  });
});

test('a number with a wrong check digit is told and not taken', () => {
  const onInvalidCard = jest.fn();
  expect(extractCardData({ blocks: [block('4242 4242 4242 4241')] }, onInvalidCard)).toEqual({});
  // Twice, because a block of one line is tried as a block and then again as a line.
  expect(onInvalidCard).toHaveBeenCalledTimes(2);
});
