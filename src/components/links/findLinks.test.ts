/*
 * Checks which parts of a text become links, which address they open, and that cutting a text up
 * keeps its characters.
 */
import { findLinks } from './findLinks';

/**
 * Drops the plain runs and leaves pairs of shown text and address, so an empty list means that
 * nothing was linked.
 */
const links = (text: string, ...kinds: Parameters<typeof findLinks>[1][number][]) =>
  findLinks(text, kinds).flatMap(({ text: shown, address }) => (address ? [[shown, address]] : []));

// The full stop after a sentence must stay outside the link, 14 digits in a row are no phone
// number, and a `javascript:` address must stay plain text.
it.each([
  ['Call +1-8005550199. Thanks', [['+1-8005550199', 'tel:+18005550199']]],
  ['(800) 555-0199', [['(800) 555-0199', 'tel:8005550199']]],
  ['Order 12345678901234', []],
  ['Write to help.me@shop.example.', [['help.me@shop.example', 'mailto:help.me@shop.example']]],
  [
    'See https://shop.example/a?b=1, or www.shop.example.',
    [
      ['https://shop.example/a?b=1', 'https://shop.example/a?b=1'],
      ['www.shop.example', 'https://www.shop.example'],
    ],
  ],
  ['javascript:alert(1)', []],
])('finds the links of "%s"', (text, expected) => {
  expect(links(text, 'phone', 'email', 'url')).toEqual(expected);
});

it('leaves kinds alone that nobody asked for, and loses no text', () => {
  const text = 'Call 800-555-0199 or write to a@b.example';
  const runs = findLinks(text, ['phone']);
  expect(runs.filter(({ address }) => address)).toHaveLength(1);
  // Joining the runs must give back the input exactly, spaces included.
  expect(runs.map((run) => run.text).join('')).toBe(text);
});
