/*
 * Draws a store's pictures as SVG: logos, a background, a gift card and four shop items.
 * `storePicture` picks the drawing by kind, and the store's `look` supplies the motif and the
 * palette. `tonesOf` turns the palette into sets of tones, one for each ground a motif may stand
 * on, and the id picks the logo's ground and the background's scene. Nothing here is random, so
 * the same store gets the same pictures each time.
 */
import type { ListedStore } from '../../data/stores';
import { escapeHtml } from '../html';
import { svg } from '../pictures';
import { drawMotif, type Tones } from './motifs';

/** Dark, accent, and the tint that both stand out on. */
const palettes = {
  forest: ['#17503c', '#f2a93b', '#d5ecd9'],
  navy: ['#1b2f63', '#ff7a59', '#d6e4fb'],
  cocoa: ['#54301c', '#e39a4c', '#fbe8cf'],
  plum: ['#5a1f5e', '#f274a6', '#f8dcef'],
  teal: ['#0b5b66', '#ff9668', '#cdeeee'],
  ocean: ['#0f5fb5', '#ffb92e', '#d0ecff'],
  brick: ['#a3301f', '#f5a742', '#ffe0d2'],
  sage: ['#44603f', '#e08c78', '#e8efd8'],
  ink: ['#20222e', '#f5b301', '#fff0bf'],
  violet: ['#4527a8', '#2cc5b0', '#e3dcff'],
  rose: ['#a81850', '#ff9a85', '#ffdfe3'],
  slate: ['#2f4558', '#45b1e0', '#e1eaf0'],
};

export type Palette = keyof typeof palettes;

const WHITE = '#fffdf9';
/**
 * The size of a background. The scenes have many coordinates written out for 640 by 400, so
 * changing these two numbers alone would leave the drawings behind.
 */
const WIDTH = 640;
const HEIGHT = 400;

/**
 * The tones trade places with the ground so that the motif stays visible: on dark, `D` turns white
 * and `L` takes the dark colour; on accent, `A` turns white and `L` takes the accent.
 */
function tonesOf({ palette }: ListedStore['look']) {
  const [dark, accent, tint] = palettes[palette];
  return {
    dark,
    accent,
    tint,
    onTint: { D: dark, A: accent, L: WHITE } satisfies Tones,
    onDark: { D: WHITE, A: accent, L: dark } satisfies Tones,
    onAccent: { D: dark, A: WHITE, L: accent } satisfies Tones,
  };
}

const fill = (colour: string) => `<rect width="100%" height="100%" fill="${colour}"/>`;
const path = (data: string, colour: string, opacity = 1) =>
  `<path d="${data}" fill="${colour}" opacity="${opacity}"/>`;
const disc = (x: number, y: number, r: number, colour: string, opacity = 1) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${colour}" opacity="${opacity}"/>`;
const times = (count: number, draw: (i: number) => string) =>
  Array.from({ length: count }, (_, i) => draw(i)).join('');

/** Tiles put their chips and hearts along the top, so the thing itself stands a little low. */
const scenes: ((look: ListedStore['look'], tones: ReturnType<typeof tonesOf>) => string)[] = [
  // In an arch
  ({ motif }, { dark, accent, tint, onTint }) =>
    fill(dark) +
    path('M170 400V220a150 150 0 01300 0v180z', tint) +
    path('M-20 400V310a80 80 0 01160 0v90zM500 400V310a80 80 0 01160 0v90z', accent) +
    drawMotif(motif, onTint, 320, 256, 210),
  // On hills
  ({ motif }, { dark, accent, tint, onTint }) =>
    fill(tint) +
    disc(530, 150, 54, accent, 0.7) +
    path('M0 300q130-110 300-10t340-30v140H0z', WHITE, 0.75) +
    path('M0 370q200-50 380-14t260-20v64H0z', dark) +
    drawMotif(motif, onTint, 290, 228, 240),
  // In rays
  ({ motif }, { accent, tint, onTint }) =>
    fill(accent) +
    times(
      12,
      (i) => `<g transform="rotate(${i * 30} 320 230)">${path('M320 230l-60-480h120z', WHITE, 0.22)}</g>`,
    ) +
    disc(320, 230, 146, tint) +
    drawMotif(motif, onTint, 320, 230, 190, -6),
  // As wallpaper
  ({ motif }, { tint, onTint }) =>
    fill(tint) +
    times(12, (i) => {
      // Twelve tiles in three rows of four, with the odd row moved 100 to the left so that the
      // motifs don't line up. For i = 5 the row is 1 and the column 1, which gives x = 200 - 80 =
      // 120, y = 165 + 45 = 210 and the tilt 14.
      const row = Math.floor(i / 4);
      return drawMotif(
        motif,
        onTint,
        (i % 4) * 200 + (row % 2 ? -80 : 20),
        row * 165 + 45,
        128,
        i % 2 ? 14 : -12,
      );
    }),
  // At night
  ({ motif }, { dark, accent, onDark }) =>
    fill(dark) +
    times(3, (i) => disc(340, 230, 150 + i * 75, WHITE, 0.06)) +
    times(14, (i) =>
      disc((i * 197 + 40) % WIDTH, (i * 113 + 30) % HEIGHT, 4 + (i % 3) * 2, i % 2 ? accent : WHITE, 0.8),
    ) +
    drawMotif(motif, onDark, 340, 230, 240, 8),
  // Three on a shelf
  ({ motif }, { dark, accent, tint, onTint }) =>
    fill(tint) +
    times(8, (i) => path(`M${i * 80 + 20} 0h40v400h-40z`, WHITE, 0.45)) +
    path('M0 340h640v60H0z', accent) +
    path('M0 336h640v12H0z', dark) +
    drawMotif(motif, onTint, 115, 284, 120) +
    drawMotif(motif, onTint, 320, 232, 240) +
    drawMotif(motif, onTint, 525, 284, 120),
  // Close up
  ({ motif }, { dark, accent, onAccent }) =>
    fill(accent) +
    path('M0 400V150l330 250z', dark) +
    times(12, (i) => disc(60 + (i % 4) * 34, 60 + Math.floor(i / 4) * 34, 6, WHITE, 0.7)) +
    drawMotif(motif, onAccent, 400, 220, 290, -10),
];

/** What pictures are drawn from. */
export type Pictured = Pick<ListedStore, 'id' | 'name' | 'look'>;

function logo({ id, look }: Pictured, radius: number): string {
  const { dark, accent, tint, onTint, onDark, onAccent } = tonesOf(look);
  // The id picks one of five grounds: 7 % 5 = 2 gives dark, which is listed twice and so falls to
  // remainders 0 and 2. On the white ground `L` becomes the tint, since its usual white would
  // vanish there. The 5 has to match the length of the list.
  const [ground, tones] = (
    [
      [dark, onDark],
      [tint, onTint],
      [dark, onDark],
      [accent, onAccent],
      [WHITE, { ...onTint, L: tint }],
    ] as const
  )[id % 5];
  // The picture is 200 wide, so a radius of 100 makes a full circle while 32 just rounds the
  // corners.
  return svg(
    200,
    200,
    `<rect width="200" height="200" rx="${radius}" fill="${ground}"/>${drawMotif(look.motif, tones, 100, 100, 116)}`,
  );
}

function giftCard({ name, look }: Pictured): string {
  const { dark, accent, onDark } = tonesOf(look);
  // Long names get smaller letters to stay on one line. Up to 18 letters keep the full size of 34,
  // as 620 / 18 is a little over 34; a name of 31 letters gets 20.
  const size = Math.min(34, Math.floor(620 / name.length));
  return svg(
    400,
    252,
    fill(dark) +
      disc(290, 100, 130, WHITE, 0.08) +
      path('M0 240h400v12H0z', accent) +
      drawMotif(look.motif, onDark, 250, 100, 130, 8) +
      `<text x="24" y="214" fill="${WHITE}" font-size="${size}" font-family="Georgia, serif" font-weight="700">${escapeHtml(name)}</text>`,
  );
}

/** What stands in a store's own shop window, each in a turn and a tone of its own. */
function shopItem({ look }: Pictured, place: number): string {
  const { dark, accent, tint, onTint, onDark, onAccent } = tonesOf(look);
  // Indexed by the place of the kind in `shopItemKinds`, so a fifth kind needs a fifth entry here,
  // or taking the pair apart would throw.
  const [ground, tones] = (
    [
      [tint, onTint],
      [accent, onAccent],
      [dark, onDark],
      [WHITE, { ...onTint, L: tint }],
    ] as const
  )[place];
  // The last argument turns each item a little further: places 0 to 3 give -12, -3, 6 and 15.
  return svg(
    400,
    400,
    fill(ground) +
      disc(200, 210, 150, WHITE, 0.14) +
      drawMotif(look.motif, tones, 200, 205, 230, place * 9 - 12),
  );
}

/**
 * The order matters: an entry's index is the `place` that decides the colours and the turn in
 * `shopItem`.
 */
export const shopItemKinds = ['itema', 'itemb', 'itemc', 'itemd'];

/** The colours of a store's own site. */
export const siteColours = ({ look }: Pictured) => {
  // Reads the same palette as `tonesOf`, so a store's pages and its pictures match.
  const [dark, accent, tint] = palettes[look.palette];
  return { dark, accent, tint };
};

export function storePicture(store: Pictured, kind: string): string | null {
  if (shopItemKinds.includes(kind)) return shopItem(store, shopItemKinds.indexOf(kind));
  switch (kind) {
    case 'logo':
      return logo(store, 32);
    case 'circle':
      return logo(store, 100);
    case 'background':
      // With seven scenes, a store with id 9 gets index 2, the rays. Adding or removing a scene
      // changes the remainder, and with it the backgrounds of many stores.
      return svg(WIDTH, HEIGHT, scenes[store.id % scenes.length](store.look, tonesOf(store.look)));
    case 'giftcard':
      return giftCard(store);
    default:
      // An unknown kind is no error here; the caller has to handle the null.
      return null;
  }
}
