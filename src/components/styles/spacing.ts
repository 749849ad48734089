/** Layout steps in points. Sizes in between are sums: `Spacing.EIGTH + Spacing.FOUR`. */
export const Spacing = {
  ONE: 1,
  TWO: 2,
  THREE: 3,
  FOUR: 4,
  FIVE: 5,
  SIX: 6,
  EIGTH: 8,
  SIXTEEN: 16,
  TWENTYFOUR: 24,
  THIRTYTWO: 32,
  FORTY: 40,
  FORTYEIGHT: 48,
  FIFTYSIX: 56,
  SIXTYFOUR: 64,
  SEVENTYTWO: 72,
  EIGHTY: 80,
} as const;
