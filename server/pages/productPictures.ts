/*
 * Turns a name into a product picture or a collection cover, or into null when the name isn't
 * known. Shapes are kept as markup whose colours are single capital letters, so one drawing serves
 * all colours; paint puts the real colours in at the end. Both kinds of picture go through
 * drawProduct, which returns a fragment in a square of 200 that its caller places and scales. The
 * variant number decides the cloth's pattern and, for a single product, the backdrop too.
 */
import { svg } from './pictures';

/** A product's own colour, and the one that goes with it. */
export const productColours: Record<string, [main: string, accent: string]> = {
  Moss: ['#5b8a3c', '#f2c14e'],
  Clay: ['#c8663f', '#2f5d62'],
  Midnight: ['#2f4277', '#f29e7c'],
  Coral: ['#ee6a5f', '#ffd98e'],
  Teal: ['#1f8f8b', '#ffb85c'],
  Plum: ['#7b3f8c', '#f7b2c4'],
  Honey: ['#e5a528', '#34495e'],
  Sky: ['#4f9be0', '#ffe07a'],
  Rose: ['#dd7596', '#5c3a58'],
  Graphite: ['#454b57', '#6fd6c0'],
  Cherry: ['#b92b40', '#f5d6a8'],
  Lilac: ['#9580dc', '#ffd166'],
};

/**
 * The fill is either a real colour or a letter for paint. The letter has to stand alone between
 * double quotes, the only form that paint recognises, so these helpers must keep quoting their
 * attributes that way.
 */
const path = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;
const line = (d: string, colour: string, width = 3) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
const box = (x: number, y: number, width: number, height: number, radius: number, fill: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;
const dot = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;
const ring = (x: number, y: number, radius: number, colour: string, width: number) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="none" stroke="${colour}" stroke-width="${width}"/>`;

/** In a square of 200, standing on y = 164. Main colour, its Shade and Tint, the Pattern, Accent, White, inK, wooD, Green. */
// prettier-ignore
const shapes: Record<string, string[]> = {
  jacket: [path('M72 56l-22 12-16 72 18 5 14-48zM128 56l22 12 16 72-18 5-14-48z', 'S'), path('M72 54h56l10 16v88a5 5 0 01-5 5H67a5 5 0 01-5-5V70z', 'M'), path('M74 56q0-26 26-26t26 26l-26 18z', 'S'), path('M84 54q2-14 16-14t16 14l-16 11z', 'A'), line('M100 72v90', 'A'), line('M72 122l12 16M128 122l-12 16', 'S', 4)],
  sweater: [path('M76 44L48 58l-18 82 20 4 14-54zM124 44l28 14 18 82-20 4-14-54z', 'S'), path('M76 44q24 14 48 0l14 16v92H62V60z', 'P'), box(62, 148, 76, 14, 4, 'S'), line('M78 45q22 20 44 0', 'S', 7), line('M66 90l11-9 11 9 12-9 12 9 11-9 11 9', 'A', 4)],
  tee: [path('M76 46L36 68l14 28 16-7v72h68V89l16 7 14-28-40-22q-24 16-48 0z', 'P'), line('M77 47q23 22 46 0', 'S', 6), box(108, 80, 16, 18, 3, 'A')],
  dress: [line('M84 34v22M116 34v22', 'S', 4), path('M78 52l22 10 22-10-2 38 30 68q-50 14-100 0l30-68z', 'P'), box(78, 84, 44, 9, 4, 'A'), line('M90 104l-10 52M110 104l10 52', 'S', 2)],
  jeans: [path('M68 42h64l10 116h-32l-10-76-10 76H58z', 'M'), box(68, 36, 64, 11, 3, 'S'), box(57, 152, 34, 11, 3, 'T'), box(109, 152, 34, 11, 3, 'T'), line('M70 64q14 0 14-15M130 64q-14 0-14-15M100 50v26', 'A', 2), dot(100, 42, 3, 'A')],
  shoe: [path('M32 84q18 14 36 0l10-12q24 34 68 44 24 6 24 28H30z', 'M'), path('M146 116q24 6 24 28h-40q2-20 16-28zM32 84l12 6 4 54H30z', 'S'), box(26, 140, 148, 18, 9, 'W'), box(30, 155, 140, 7, 3, 'A'), line('M90 88l-9 10M102 98l-9 10M115 106l-8 9', 'W', 4), dot(62, 118, 7, 'A')],
  tote: [line('M76 84V62a24 24 0 0148 0v22', 'D', 6), path('M50 76h100l8 78a8 8 0 01-8 9H50a8 8 0 01-8-9z', 'P'), path('M44 140h112l2 14a8 8 0 01-8 9H50a8 8 0 01-8-9z', 'S'), dot(76, 88, 4, 'A'), dot(124, 88, 4, 'A')],
  sunglasses: [line('M30 100l22-36q6-8 14 0M170 100l-22-36q-6-8-14 0', 'S', 6), line('M88 108q12-9 24 0', 'M', 7), box(26, 94, 66, 54, 22, 'M'), box(108, 94, 66, 54, 22, 'M'), box(34, 102, 50, 38, 16, 'K'), box(116, 102, 50, 38, 16, 'K'), line('M46 124l12-13M128 124l12-13', 'A', 4)],
  headphones: [line('M52 118V96a48 48 0 0196 0v22', 'S', 9), line('M66 62a48 48 0 0168 0', 'M', 15), box(58, 102, 18, 58, 9, 'K'), box(124, 102, 18, 58, 9, 'K'), box(36, 106, 28, 50, 14, 'M'), box(136, 106, 28, 50, 14, 'M'), line('M46 122v18M154 122v18', 'A', 4)],
  speaker: [line('M128 58q26-22 26 6t-18 14', 'A', 4), box(60, 44, 80, 118, 24, 'M'), dot(100, 120, 28, 'S'), dot(100, 120, 20, 'K'), dot(100, 120, 8, 'A'), dot(100, 70, 12, 'S'), dot(100, 70, 5, 'T')],
  watch: [box(78, 28, 44, 136, 16, 'P'), box(132, 82, 9, 18, 3, 'A'), box(64, 58, 72, 78, 22, 'S'), box(70, 64, 60, 66, 17, 'K'), line('M100 76a21 21 0 11-21 21', 'A', 5), line('M100 87v11l8 5', 'W')],
  controller: [path('M62 72h76q20 0 28 30l8 36c4 22-22 26-32 8l-10-16H68l-10 16c-10 18-36 14-32-8l8-36q8-30 28-30z', 'M'), line('M54 98h22M65 87v22', 'W', 7), dot(135, 88, 5, 'A'), dot(135, 108, 5, 'W'), dot(125, 98, 5, 'T'), dot(145, 98, 5, 'T'), dot(86, 118, 9, 'K'), dot(114, 118, 9, 'K'), line('M100 72q0-20 16-24t12-16', 'S')],
  camera: [box(54, 56, 22, 12, 4, 'A'), box(40, 64, 120, 98, 20, 'M'), box(40, 94, 120, 40, 0, 'S'), dot(100, 114, 35, 'W'), dot(100, 114, 26, 'K'), ring(100, 114, 15, 'M', 3), dot(92, 106, 5, 'W'), box(130, 73, 20, 13, 4, 'T')],
  turntable: [box(46, 152, 18, 11, 3, 'K'), box(136, 152, 18, 11, 3, 'K'), box(32, 52, 136, 104, 12, 'M'), dot(88, 104, 43, 'K'), ring(88, 104, 33, 'S', 1.5), ring(88, 104, 25, 'S', 1.5), dot(88, 104, 14, 'A'), dot(88, 104, 3, 'W'), dot(149, 70, 9, 'S'), line('M149 70v38l-28 16', 'W', 4), dot(152, 141, 6, 'T')],
  guitar: [`<g transform="rotate(28 100 104)">`, dot(100, 136, 35, 'M'), dot(100, 98, 26, 'M'), box(94, 30, 12, 72, 2, 'D'), box(90, 16, 20, 24, 5, 'S'), dot(100, 108, 13, 'A'), dot(100, 108, 10, 'K'), box(86, 140, 28, 7, 3, 'K'), line('M97 28v114M103 28v114', 'W', 1), '</g>'],
  chair: [line('M64 132l-9 31M136 132l9 31', 'D', 7), box(58, 44, 84, 78, 24, 'P'), box(52, 110, 96, 26, 10, 'T'), box(38, 90, 24, 48, 12, 'S'), box(138, 90, 24, 48, 12, 'S'), box(82, 80, 36, 31, 9, 'A')],
  lamp: [dot(100, 96, 15, 'A'), line('M100 100v24', 'D', 6), path('M76 36h48l22 60H54z', 'P'), path('M92 116h16q22 18 14 47H78q-8-29 14-47z', 'S'), line('M128 97v20', 'K', 1.5), dot(128, 119, 3, 'A')],
  mug: [line('M130 96h10c24 0 24 44 0 44h-10', 'S', 11), path('M52 78h82v62a22 22 0 01-22 22H74a22 22 0 01-22-22z', 'P'), box(50, 74, 86, 10, 5, 'T'), path('M54 148h78a22 22 0 01-20 14H74a22 22 0 01-20-14z', 'A'), line('M78 62q-8-9 0-16t0-14M106 62q-8-9 0-16t0-14', 'W', 4)],
  pot: [line('M48 112H32M152 112h16', 'S', 11), path('M44 100h112v40a22 22 0 01-22 22H66a22 22 0 01-22-22z', 'M'), path('M46 94q6-24 54-24t54 24z', 'M'), box(40, 91, 120, 9, 4, 'S'), box(88, 58, 24, 13, 6, 'A'), line('M58 114v22q0 10 10 12', 'T', 4)],
  plant: [path('M100 112Q72 66 100 26q28 40 0 86zM98 116Q52 110 44 62q46 6 54 54zM102 116q46-6 54-54-46 6-54 54z', 'G'), line('M100 112V50M96 112L62 80M104 112l34-32', 'W', 1.5), path('M70 118h60l-8 45H78z', 'P'), box(66, 110, 68, 13, 4, 'S')],
  pillow: [path('M44 50q56 12 112 0-12 54 0 108-56-12-112 0 12-54 0-108z', 'P'), path('M100 76l28 28-28 28-28-28z', 'T'), path('M100 90l14 14-14 14-14-14z', 'A'), dot(43, 49, 6, 'A'), dot(157, 49, 6, 'A'), dot(43, 158, 6, 'A'), dot(157, 158, 6, 'A')],
  tent: [line('M100 56L20 162M100 56l80 106', 'K', 1.5), path('M100 52q44 34 66 110H34q22-76 66-110z', 'M'), path('M100 52q26 44 36 110H64q10-66 36-110z', 'S'), path('M100 92q14 30 20 70H80q6-40 20-70z', 'A'), line('M100 52V32', 'K', 2), path('M101 30l20 7-20 7z', 'A')],
  backpack: [line('M86 50q14-24 28 0', 'S', 6), box(46, 108, 108, 44, 10, 'S'), path('M58 84a42 40 0 0184 0v66a12 12 0 01-12 12H70a12 12 0 01-12-12z', 'P'), box(72, 112, 56, 40, 9, 'S'), line('M78 124h44M120 124v9', 'A'), path('M100 70l11 11-11 11-11-11z', 'A')],
  bike: [ring(54, 132, 28, 'K', 6), ring(146, 132, 28, 'K', 6), line('M54 132l26-42h52l-34 42H54M76 80l22 52M146 132l-18-58', 'M', 6), line('M66 78h20M128 74l-2-6h-12', 'D', 7), box(136, 70, 26, 19, 5, 'A'), dot(98, 132, 7, 'S')],
  suitcase: [line('M84 66V32h32v34', 'K', 5), dot(76, 159, 6, 'K'), dot(124, 159, 6, 'K'), box(60, 62, 80, 94, 15, 'M'), line('M78 78v62M93 78v62M107 78v62M122 78v62', 'S', 4), dot(124, 90, 11, 'A')],
  flask: [line('M88 42q12-24 24 0', 'A', 5), box(84, 38, 32, 18, 5, 'K'), path('M86 56h28q14 8 14 24v70a12 12 0 01-12 12H84a12 12 0 01-12-12V80q0-16 14-24z', 'P'), dot(100, 110, 17, 'W'), path('M88 118l9-16 6 9 3-4 6 11z', 'S')],
  dropper: [box(91, 30, 18, 34, 9, 'K'), box(85, 56, 30, 20, 3, 'A'), path('M86 76h28q18 6 18 24v50a12 12 0 01-12 12H80a12 12 0 01-12-12v-50q0-18 18-24z', 'M'), box(77, 104, 46, 44, 4, 'W'), path('M100 112q14 14 0 26-14-12 0-26z', 'G')],
  perfume: [dot(100, 54, 17, 'A'), box(88, 68, 24, 14, 2, 'D'), box(54, 80, 92, 82, 18, 'T'), box(62, 98, 76, 56, 12, 'M'), box(80, 110, 40, 28, 3, 'W'), line('M89 121h22M94 128h12', 'S', 2)],
  bear: [dot(74, 46, 13, 'M'), dot(126, 46, 13, 'M'), dot(74, 46, 6, 'T'), dot(126, 46, 6, 'T'), line('M78 108l-18 16M122 108l18 16', 'S', 19), dot(100, 128, 33, 'M'), dot(100, 132, 19, 'T'), dot(70, 150, 14, 'S'), dot(130, 150, 14, 'S'), dot(100, 70, 32, 'M'), dot(100, 81, 13, 'T'), dot(88, 65, 3, 'K'), dot(112, 65, 3, 'K'), dot(100, 77, 4, 'K'), path('M84 95l32 16V95l-32 16z', 'A')],
  rocket: [path('M88 138h24l-12 26z', 'A'), path('M78 104q-24 18-22 52l28-20zM122 104q24 18 22 52l-28-20z', 'S'), path('M100 26q42 46 18 114H82Q58 72 100 26z', 'W'), path('M100 26q15 16 21 36H79q6-20 21-36zM77 122h46l-5 18H82z', 'M'), dot(100, 90, 15, 'M'), dot(100, 90, 9, 'T')],
  coffee: [path('M66 52h68l8 102a8 8 0 01-8 8H66a8 8 0 01-8-8z', 'P'), box(63, 40, 74, 16, 3, 'S'), box(74, 82, 52, 60, 6, 'W'), dot(100, 104, 13, 'D'), line('M102 92q-8 8-2 12t-2 12', 'W', 2), line('M86 129h28', 'A', 4)],
  bowl: [line('M80 92l40-20', 'W', 11), dot(75, 88, 8, 'W'), dot(81, 99, 8, 'W'), dot(119, 65, 8, 'W'), dot(125, 76, 8, 'W'), path('M50 110h100l16 52H34z', 'M'), box(44, 102, 112, 13, 6, 'S'), dot(100, 145, 9, 'A'), dot(87, 135, 4, 'A'), dot(95, 128, 4, 'A'), dot(105, 128, 4, 'A'), dot(113, 135, 4, 'A')],
};

/**
 * One tile of 14 by 14, repeated over the cloth and chosen by variant % 5. Two entries are empty,
 * so variants 0 and 2 are plain, while 1 is striped, 3 dotted and 4 checked. It shows only on
 * shapes that use the letter P; a shoe, for one, has the same cloth in each variant.
 */
const patterns = [
  () => '',
  (tint: string) => box(0, 0, 14, 4, 0, tint),
  () => '',
  (tint: string) => dot(7, 7, 2, tint),
  (tint: string) => line('M0 7h14M7 0v14', tint, 1),
];

/**
 * Chosen by variant % 4, against five patterns, so the pairing of the two starts over only after
 * 20 variants. Variant 7, for example, takes backdrop 3, the hills, and pattern 2, which is plain.
 * The letter B is known only to the paint call in productPicture, not to the one in drawProduct.
 */
const backdrops = [
  dot(100, 100, 78, 'B'),
  box(0, 150, 200, 50, 0, 'B'),
  path('M34 200V92a66 66 0 01132 0v108z', 'B'),
  path('M0 200v-62q50-34 100-6t100-22v90z', 'B') + dot(166, 36, 14, 'B'),
];

/** `share` of the way from one colour to the other. */
function mix(from: string, to: string, share: number): string {
  // Reads two hex digits at 1, 3 or 5, so colours must be written as # and six digits. A short
  // form such as #fff would give NaN for the last channel.
  const channel = (colour: string, at: number) => parseInt(colour.slice(at, at + 2), 16);
  // Each channel is weighed on its own. Teal #1f8f8b, taken 0.55 of the way to white, has a red of
  // 31 * 0.45 + 255 * 0.55 = 154.2, rounded to 154, and comes out as #9acdcb.
  const mixed = [1, 3, 5].map((at) => Math.round(channel(from, at) * (1 - share) + channel(to, at) * share));
  // Without the padding a channel below 16 would give one digit, and the colour would be too short
  // to be valid.
  return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}

/**
 * Swaps each capital that stands alone in double quotes, so fill="M" becomes the main colour,
 * while path data such as "M100 72v90" stays as it is because more follows the letter. A letter
 * that the table lacks would be written as "undefined", so a new letter in a shape needs an entry
 * in the caller's table.
 */
const paint = (drawing: string, colours: Record<string, string>) =>
  drawing.replace(/"([A-Z])"/g, (_, letter: string) => `"${colours[letter]}"`);

/**
 * Returns markup without an svg element around it. The shape must be a key of shapes, or the join
 * fails: productPicture checks this first, and covers name only shapes that exist.
 */
function drawProduct(shape: string, [main, accent]: [string, string], variant: number): string {
  // Names the pattern that the letter P points to. Ids must differ within one SVG, and the colour
  // isn't part of this one: a cover keeps its three apart by shape and by the variants 0, 2 and 4.
  const id = `${shape}-${variant}`;
  const tint = mix(main, '#ffffff', 0.55);
  // The main colour fills the tile first, so the cloth is solid between the stripes or dots, and
  // an empty pattern leaves it plain.
  const cloth = box(0, 0, 14, 14, 0, main) + patterns[variant % patterns.length](tint);
  // Later markup covers earlier markup, so the faint shadow, just below the standing line, comes
  // before the shape. The pattern element draws nothing by itself; it is there even for shapes
  // that don't refer to it.
  return (
    `<pattern id="${id}" width="14" height="14" patternUnits="userSpaceOnUse">${cloth}</pattern>` +
    '<ellipse cx="100" cy="166" rx="56" ry="5" opacity=".1"/>' +
    paint(shapes[shape].join(''), {
      M: main,
      S: mix(main, '#14121f', 0.28),
      T: tint,
      P: `url(#${id})`,
      A: accent,
      W: '#fffdf9',
      K: '#262533',
      D: '#9a6a43',
      G: '#3f8f5f',
    })
  );
}

/** A collection's cover: its ground, and three of its things. */
const covers: Record<string, [ground: string, ...things: string[]]> = {
  'daily-deals': ['Coral', 'headphones', 'shoe', 'watch'],
  'new-arrivals': ['Lilac', 'dress', 'tote', 'sunglasses'],
  'weekend-away': ['Moss', 'tent', 'backpack', 'flask'],
  'cozy-home': ['Clay', 'chair', 'lamp', 'plant'],
  'under-50': ['Honey', 'mug', 'tee', 'dropper'],
  'sound-and-play': ['Midnight', 'turntable', 'controller', 'speaker'],
  'little-ones': ['Sky', 'bear', 'rocket', 'pillow'],
  all: ['Plum', 'tote', 'camera', 'shoe'],
};

/**
 * The first entry names a colour in productColours, and the others are shapes, at most three, as
 * there are three places. The first thing stands large at the top and the other two small below
 * it.
 */
function coverPicture([ground, ...things]: string[]): string {
  const [main] = productColours[ground];
  const all = Object.values(productColours);
  const first = Object.keys(productColours).indexOf(ground);
  const places = [
    'translate(20 0) scale(1.4)',
    'translate(0 236) scale(.85)',
    'translate(150 236) scale(.85)',
  ];
  // Steps of four through the twelve colours give three different ones, starting with the
  // collection's own. For "cozy-home" the ground Clay is at 1, so the chair is Clay, the lamp Plum
  // (5) and the plant Graphite (9). The remainder wraps round for grounds near the end. Adding or
  // removing colours changes these picks, and with eight colours the third would equal the first.
  const drawn = things.map(
    (shape, i) =>
      `<g transform="${places[i]}">${drawProduct(shape, all[(first + i * 4) % all.length], i * 2)}</g>`,
  );
  // Nearer to white than the ground's 0.5, so that the discs stand out as pale spots behind the
  // things.
  const light = mix(main, '#ffffff', 0.84);
  // The discs' centres follow from the places above: the middle of a drawing is at 100, so the
  // large one is at 20 + 100 * 1.4 = 160, and the small ones at 85 and 150 + 85 = 235. Move a
  // place and its disc has to move too.
  const discs = dot(160, 142, 120, light) + dot(85, 324, 70, light) + dot(235, 324, 70, light);
  return svg(320, 422, box(0, 0, 320, 422, 0, mix(main, '#ffffff', 0.5)) + discs + drawn.join(''));
}

/** "mug-teal-3" is shape, colour and variant; "collection-cozy-home" a cover. */
export function productPicture(name: string): string | null {
  // A name that starts with "collection-" and has anything after it is settled here: an unknown
  // slug gives null and isn't tried as a product. When the pattern doesn't match, the empty array
  // leaves the slug undefined.
  const [, slug] = /^collection-(.+)$/.exec(name) ?? [];
  // Looks at the table's own keys only, as a slug like "constructor" would otherwise find what
  // objects inherit.
  if (slug) return Object.hasOwn(covers, slug) ? coverPicture(covers[slug]) : null;
  // Lower-case letters only, and one to six digits. "mug-teal-3" gives "mug", "teal" and "3"; for
  // a name that doesn't fit, the shape falls back to an empty string, which is no key of shapes.
  const [, shape = '', colour, number] = /^([a-z]+)-([a-z]+)-(\d{1,6})$/.exec(name) ?? [];
  // The table's names are capitalised and those in a picture's name aren't, so they are compared
  // in lower case. An unknown or absent colour leaves this undefined, which the next line turns
  // into null.
  const tones = Object.entries(productColours).find(([one]) => one.toLowerCase() === colour)?.[1];
  if (!Object.hasOwn(shapes, shape) || !tones) return null;
  // Leading zeros drop out here, so "mug-teal-03" draws the same picture as "mug-teal-3".
  const variant = Number(number);
  const ground = box(0, 0, 200, 200, 0, mix(tones[0], '#ffffff', 0.88));
  // A little less white than the ground's 0.88, so the backdrop shows against it but stays paler
  // than the product.
  const backdrop = paint(backdrops[variant % backdrops.length], { B: mix(tones[0], '#ffffff', 0.76) });
  // At 0.9 the drawing is 180 wide, and the shift by 10 centres it again. Its standing line moves
  // from 164 to 164 * 0.9 + 18 = 165.6.
  const product = `<g transform="translate(10 18) scale(.9)">${drawProduct(shape, tones, variant)}</g>`;
  // Everything inside is laid out in a square of 200, and doubling it fills the 400.
  return svg(400, 400, `<g transform="scale(2)">${ground}${backdrop}${product}</g>`);
}
