/**
 * Holds pen strokes for a limited set of letters and sets words from them. `setLine` looks up each
 * character in `LETTERS` and places it to the right of the one before, returning the paths with
 * their positions and the width of the line. Its measures belong to letters 10 high, so the caller
 * scales the result and includes the pen's thickness in `gap`.
 */
interface Letter {
  d: string;
  /**
   * Measured between the middles of the outer strokes, without the pen's thickness. A single
   * upright such as "l" is therefore 0 wide.
   */
  width: number;
}

/** Letters drawn with one pen, 10 high, standing on y = 0. Lower case has room above and below. */
const LETTERS: Record<string, Letter> = {
  a: { d: 'M10-5A5 5 0 1 1 0-5A5 5 0 1 1 10-5M10-10V0', width: 10 },
  d: { d: 'M10-5A5 5 0 1 1 0-5A5 5 0 1 1 10-5M10-15V0', width: 10 },
  e: { d: 'M.3-5H9.9A5 5 0 1 0 8.6-1.6', width: 10 },
  i: { d: 'M0 0V-10M0-14.2V-14.1', width: 0 },
  l: { d: 'M0-15V0', width: 0 },
  m: { d: 'M0 0V-10M0-6A3.9 3.9 0 0 1 7.8-6V0M7.8-6A3.9 3.9 0 0 1 15.6-6V0', width: 15.6 },
  o: { d: 'M10-5A5 5 0 1 1 0-5A5 5 0 1 1 10-5', width: 10 },
  p: { d: 'M10-5A5 5 0 1 1 0-5A5 5 0 1 1 10-5M0-10V5', width: 10 },
  r: { d: 'M0 0V-10M0-5C0-8 2-10 5-10', width: 5 },
  u: { d: 'M0-10V-4.5A4.5 4.5 0 0 0 9-4.5V-10M9-4.5V0', width: 9 },
  A: { d: 'M0 0L4-10L8 0M1.6-3.6H6.4', width: 8 },
  C: { d: 'M8.5-8.5A5 5 0 1 0 8.5-1.5', width: 8.5 },
  D: { d: 'M0-10V0H2.8A5 5 0 0 0 2.8-10Z', width: 7.8 },
  E: { d: 'M6-10H0V0H6M0-5H5', width: 6 },
  I: { d: 'M0 0V-10', width: 0 },
  M: { d: 'M0 0V-10L4.5-3L9-10V0', width: 9 },
  O: { d: 'M10-5A5 5 0 1 1 0-5A5 5 0 1 1 10-5', width: 10 },
  R: { d: 'M0 0V-10H3.8A2.9 2.9 0 0 1 3.8-4.2H0M3.8-4.2L7 0', width: 7 },
  S: {
    d: 'M6.8-8.4C6-9.5 4.9-10 3.6-10C1.7-10 .4-9 .4-7.5C.4-4 7.2-6 7.2-2.6C7.2-1 5.8 0 3.6 0C2 0 .8-.6 0-1.7',
    width: 7.2,
  },
  T: { d: 'M0-10H7.6M3.8-10V0', width: 7.6 },
  V: { d: 'M0-10L4 0L8-10', width: 8 },
  X: { d: 'M0-10L7.4 0M7.4-10L0 0', width: 7.4 },
};

interface PlacedLetter {
  key: string;
  d: string;
  x: number;
}

/** Sets a word in one line: where each letter stands, and how wide the line is. Unknown letters are left out. */
export function setLine(text: string, gap: number): { letters: PlacedLetter[]; width: number } {
  const letters: PlacedLetter[] = [];
  let x = 0;
  // Spreading the text goes by whole code points, so an emoji counts as one character and isn't
  // cut in half.
  for (const [index, character] of [...text].entries()) {
    const letter = LETTERS[character];
    // A character without a shape takes no room and adds no gap. That includes the space, so two
    // words would run together.
    if (!letter) continue;
    // The index keeps the keys apart when a letter comes twice: the m's of "premium" are "3m" and
    // "6m".
    letters.push({ key: `${index}${character}`, d: letter.d, x });
    x += letter.width + gap;
  }
  // Takes off the gap after the last letter. For "up" with a gap of 4.9, u stands at 0 and p at
  // 13.9, and the width is 23.9.
  return { letters, width: letters.length ? x - gap : 0 };
}
