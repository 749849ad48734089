/*
 * Builds a marketing picture from a look, a size and its words. The look picks a set of colours
 * and a ready-made drawing from two tables; the size decides which of ground, drawing and words
 * are put together, and where. Since SVG text neither wraps nor shrinks by itself, line breaks and
 * type sizes are estimated from letter counts before anything is written. The drawings are plain
 * strings put together once, when the module loads, so the helpers that they use have to be
 * declared before them.
 */
import { escapeHtml } from './html';
import { svg } from './pictures';

/** The marketing team's pictures: a ground of two colours, a few words and a drawing. */

const grounds = {
  violet: { from: '#3b1d80', to: '#9a45e0', ink: '#fff', button: '#ffd166', onButton: '#2c1d47' },
  sunset: { from: '#ffe2b8', to: '#ff9f87', ink: '#4a1630', button: '#4a1630', onButton: '#fff' },
  forest: { from: '#0b4f45', to: '#27a383', ink: '#fff', button: '#ffd166', onButton: '#0b3b34' },
  sky: { from: '#dff1ff', to: '#9cc6ff', ink: '#14306b', button: '#14306b', onButton: '#fff' },
  rose: { from: '#ffe6ef', to: '#f9b0d0', ink: '#6a1242', button: '#6a1242', onButton: '#fff' },
  mint: { from: '#e6faf1', to: '#a5e8cf', ink: '#0b4f45', button: '#0b4f45', onButton: '#fff' },
  gold: { from: '#20190e', to: '#59431a', ink: '#fee4a4', button: '#ebb551', onButton: '#20190e' },
};

/**
 * The star is drawn with arms of 10 and then scaled, so the size is the distance from its middle
 * to a tip: 22 gives a scale of 2.2.
 */
const sparkle = (x: number, y: number, size: number, colour = '#ffd166') =>
  `<path transform="translate(${x} ${y}) scale(${size / 10})" d="M0-10Q2-2 10 0Q2 2 0 10Q-2 2-10 0Q-2-2 0-10z" fill="${colour}"/>`;
/**
 * Marks the floor at y = 262, on which the things stand. Its place in a drawing matters, as it has
 * to come before whatever stands on it.
 */
const shadow = '<ellipse cx="150" cy="262" rx="125" ry="12" fill="#000" opacity=".14"/>';
/**
 * Drawn at a radius of 40 and scaled as a whole, so the rim and the mark keep their proportions at
 * other sizes.
 */
const coin = (x: number, y: number, r: number) =>
  `<g transform="translate(${x} ${y}) scale(${r / 40})"><circle r="40" fill="#f2a922"/><circle r="31" fill="#ffd166"/><path d="M-14-11L0 15l14-26" fill="none" stroke="#b5720a" stroke-width="8" stroke-linecap="round" stroke-linejoin="round"/></g>`;
/**
 * The foot of the trunk is at the given point and the tree rises 110 units from there, so y is the
 * floor, and a scale of 1.1 makes it 121 tall.
 */
const pine = (x: number, y: number, scale: number, colour: string) =>
  `<path transform="translate(${x} ${y}) scale(${scale})" d="M0-110l26 44H14l22 36H5V0H-5v-30h-31l22-36h-12z" fill="${colour}"/>`;

/** Each within a square of 300. */
const drawings = {
  bags: `${shadow}<g transform="rotate(-7 100 180)"><path d="M72 105V84a30 30 0 0160 0v21" fill="none" stroke="#ffe9c2" stroke-width="8"/><path d="M42 100h120l9 156H33z" fill="#ff7d6b"/><path d="M39 150h126l1 22H38zM36 196h131l2 22H35z" fill="#fff" opacity=".35"/></g>
    <path d="M172 140v-18a28 28 0 0156 0v18" fill="none" stroke="#fff" stroke-width="8"/><path d="M142 136h116l10 124H132z" fill="#29d3a2"/><circle cx="200" cy="198" r="34" fill="#fff"/><path d="M200 198v-26a26 26 0 0126 26z" fill="#ff7d6b"/><path d="M200 198h26a26 26 0 11-26-26z" fill="#8333d4"/><path d="M200 170v56M172 198h56" stroke="#fff" stroke-width="4"/>${sparkle(250, 66, 22)}${sparkle(190, 44, 11, '#fff')}${sparkle(24, 70, 12, '#fff')}`,
  camp: `<circle cx="226" cy="72" r="36" fill="#ffd166"/><path d="M-10 258L92 76l62 106 44-62 104 138z" fill="#0a3f38" opacity=".55"/><path d="M92 76l27 46-17-7-11 14-12-14-13 7z" fill="#fff"/>${shadow}${pine(36, 262, 1.1, '#8be0b8')}${pine(272, 262, 0.85, '#8be0b8')}
    <path d="M150 132l88 130H62z" fill="#ff8a4c"/><path d="M150 132l88 130h-88z" fill="#f06a2e"/><path d="M150 180l30 82h-60z" fill="#4a1630"/><path d="M150 132v-26l24 9-24 9" fill="#fff" stroke="#fff" stroke-width="3" stroke-linejoin="round"/>`,
  home: `${shadow}<path d="M236 96l-44 110h108z" fill="#fff" opacity=".3"/><path d="M244 96v160M222 258h44" stroke="#4a1630" stroke-width="7" stroke-linecap="round"/><path d="M222 44h44l18 56h-80z" fill="#ffd166"/>
    <rect x="34" y="52" width="62" height="48" rx="4" fill="#fff"/><path d="M40 94l18-24 12 14 8-8 12 18z" fill="#27a383"/><rect x="46" y="122" width="140" height="96" rx="30" fill="#8333d4"/><rect x="86" y="146" width="58" height="50" rx="14" fill="#ffd166" transform="rotate(-8 115 171)"/><rect x="44" y="190" width="144" height="46" rx="14" fill="#a260e6"/><rect x="22" y="168" width="36" height="70" rx="18" fill="#6a24b8"/><rect x="174" y="168" width="36" height="70" rx="18" fill="#6a24b8"/><path d="M54 238l-6 22M178 238l6 22" stroke="#4a1630" stroke-width="9" stroke-linecap="round"/>`,
  headphones: `${shadow}<path d="M62 180v-30a88 88 0 01176 0v30" fill="none" stroke="#2c1d47" stroke-width="20"/><path d="M96 82a88 88 0 01108 0" fill="none" stroke="#8333d4" stroke-width="30" stroke-linecap="round"/><rect x="36" y="156" width="48" height="92" rx="24" fill="#8333d4"/><rect x="70" y="148" width="30" height="108" rx="15" fill="#2c1d47"/><rect x="216" y="156" width="48" height="92" rx="24" fill="#8333d4"/><rect x="200" y="148" width="30" height="108" rx="15" fill="#2c1d47"/><path d="M120 190v22M135 176v50M150 162v78M165 180v42M180 193v16" stroke="#ff5667" stroke-width="8" stroke-linecap="round"/>${sparkle(268, 60, 16, '#fff')}`,
  sneaker: `${shadow}<g transform="rotate(-10 150 190)"><path d="M30 110c22 20 50 18 68-12l20 4c16 34 56 62 112 72 30 6 44 20 44 42H26z" fill="#ff5667"/><path d="M30 110c8 7 17 11 26 13l6 93H26z" fill="#2c1d47"/><path d="M222 172c36 6 52 20 52 44h-66c-2-18 2-32 14-44z" fill="#ffd166"/><path d="M128 122l-16 14M146 140l-16 15M168 153l-14 16" stroke="#fff" stroke-width="7" stroke-linecap="round"/><rect x="20" y="208" width="260" height="30" rx="15" fill="#fff"/></g>${sparkle(236, 84, 18)}`,
  watch: `<rect x="108" y="20" width="84" height="260" rx="30" fill="#29d3a2"/><rect x="216" y="120" width="14" height="34" rx="6" fill="#5a4a78"/><rect x="78" y="74" width="144" height="152" rx="42" fill="#2c1d47"/><g fill="none" stroke-width="13" stroke-linecap="round"><path d="M150 104a46 46 0 11-44 32" stroke="#ff5667"/><path d="M150 124a26 26 0 11-18 44" stroke="#ffd166"/></g>`,
  gift: `${shadow}<rect x="62" y="138" width="176" height="122" rx="10" fill="#8333d4"/><rect x="48" y="104" width="204" height="46" rx="10" fill="#a260e6"/><path d="M134 104h32v156h-32z" fill="#ffd166"/><path d="M150 102c-20-56-78-56-66-20 6 16 36 20 66 20 30 0 60-4 66-20 12-36-46-36-66 20z" fill="none" stroke="#ffd166" stroke-width="14" stroke-linejoin="round"/>${sparkle(30, 70, 16, '#fff')}${sparkle(272, 180, 13, '#fff')}`,
  coins: `${shadow}${[236, 214, 192, 170].map((y) => `<rect x="40" y="${y}" width="112" height="24" rx="10" fill="#ffd166" stroke="#f2a922" stroke-width="4"/>`).join('')}${coin(200, 194, 66)}${coin(110, 92, 38)}${sparkle(226, 72, 20, '#fff')}`,
  card: `<g transform="rotate(-14 150 150)"><rect x="52" y="58" width="220" height="138" rx="18" fill="#29d3a2"/></g><g transform="rotate(5 150 170)"><rect x="26" y="104" width="236" height="146" rx="18" fill="#2c1d47"/><rect x="50" y="148" width="42" height="32" rx="7" fill="#ffd166"/><path d="M52 216h140" stroke="#fff" stroke-width="9" stroke-dasharray="24 14" stroke-linecap="round"/><path d="M204 128l16 28 16-28" fill="none" stroke="#ff8a4c" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/></g>${sparkle(34, 56, 16)}`,
  crown: `${shadow}<path d="M40 106l60 56 50-90 50 90 60-56-24 128H64z" fill="#ebb551"/><path d="M150 72l50 90 60-56-24 128h-86z" fill="#d89a2b"/><rect x="58" y="226" width="184" height="30" rx="10" fill="#fee4a4"/><g fill="#fee4a4"><circle cx="40" cy="102" r="15"/><circle cx="150" cy="64" r="17"/><circle cx="260" cy="102" r="15"/></g><path d="M150 160l20 26-20 26-20-26z" fill="#8333d4"/>${sparkle(86, 52, 13, '#fff')}${sparkle(226, 44, 18, '#fff')}`,
  calendar: `${shadow}<rect x="44" y="62" width="212" height="196" rx="24" fill="#fff"/><path d="M44 116V86a24 24 0 0124-24h164a24 24 0 0124 24v30z" fill="#ff5667"/><path d="M96 46v32M204 46v32" stroke="#2c1d47" stroke-width="13" stroke-linecap="round"/>${[0, 1, 2, 3].map((i) => `<g transform="translate(${108 + (i % 2) * 84} ${154 + Math.floor(i / 2) * 64})"><circle r="25" fill="${i < 3 ? '#00b874' : '#e7dcff'}"/>${i < 3 ? '<path d="M-11 0l8 9 14-17" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"/>' : ''}</g>`).join('')}`,
  gauge: `<g fill="none" stroke-width="36"><path d="M40 220a110 110 0 0152-93" stroke="#ff7d6b"/><path d="M98 123a110 110 0 01104 0" stroke="#ffd166"/><path d="M208 127a110 110 0 0152 93" stroke="#00b874"/></g><path d="M150 218l68-46" stroke="#2c1d47" stroke-width="12" stroke-linecap="round"/><circle cx="150" cy="218" r="20" fill="#2c1d47"/>${sparkle(256, 76, 20, '#fff')}`,
};

/**
 * Both names come from the tables' keys, so a new ground or drawing is allowed here as soon as it
 * is added there.
 */
export type PromoLook = { ground: keyof typeof grounds; drawing: keyof typeof drawings };
/**
 * Only the medium size shows all three. The small one leaves out the button, and the other sizes
 * show no words at all.
 */
export type PromoWords = readonly [title: string, text: string, button?: string];

/**
 * The layouts in promoPicture use fixed positions that suit these numbers, so a changed size needs
 * its positions changed as well.
 */
export const promoSizes = {
  medium: { width: 764, height: 304 },
  small: { width: 764, height: 144 },
  /** The drawing on its ground. */
  square: { width: 300, height: 300 },
  /** The drawing alone. */
  thing: { width: 300, height: 300 },
  /** The ground alone. */
  ground: { width: 440, height: 282 },
};
export type PromoSize = keyof typeof promoSizes;

/** A picture can't measure its text: this is what a bold letter takes on average, in parts of its size. */
const LETTER = 0.56;

/**
 * Fills each line with as many words as fit, counting the spaces. With 14 letters, "Big autumn
 * sale" becomes "Big autumn" and "sale", as all three words would take 15. A word longer than the
 * limit gets a line to itself, uncut. For the first word there is no line yet, so the joined text
 * is meaningless and the length check on lines discards it.
 */
function wrap(text: string, letters: number): string[] {
  return text.split(' ').reduce<string[]>((lines, word) => {
    const joined = `${lines.at(-1)} ${word}`;
    return lines.length > 0 && joined.length <= letters ? [...lines.slice(0, -1), joined] : [...lines, word];
  }, []);
}

/**
 * Escapes the text, so callers pass it plain, whereas the extra attributes go in as they are. The
 * y is the baseline that the letters stand on, not their top.
 */
const write = (text: string, x: number, y: number, size: number, more: string) =>
  `<text x="${x}" y="${y}" font-size="${size.toFixed(1)}" font-family="Figtree, Helvetica, Arial, sans-serif" ${more}>${escapeHtml(text)}</text>`;

/**
 * The largest size at which the estimated width stays within the room: 20 letters in 420 get 420 /
 * (20 * 0.56) = 37.5, while 10 letters would get 75 and are held to the largest. An empty text
 * divides by zero, which gives Infinity and so the largest size. Text in normal weight is
 * narrower, hence the 0.48 that some callers pass.
 */
const fitting = (text: string, room: number, largest: number, letter = LETTER) =>
  Math.min(largest, room / (text.length * letter));

export function promoPicture(
  { ground, drawing }: PromoLook,
  size: PromoSize,
  [title, text, button]: PromoWords,
): string {
  const { width, height } = promoSizes[size];
  // The button's two colours stay together in an object because the name "button" is already taken
  // by the button's words.
  const { from, to, ink, ...colours } = grounds[ground];
  // The two pale discs are placed from the right edge by the height, which puts them roughly
  // behind the drawing in the wide sizes: at medium their middle is at 764 - 158 = 606, and the
  // drawing's at 458 + 150 * 0.96 = 602.
  const back =
    `<linearGradient id="g" x2="1" y2=".6"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>` +
    `<rect width="${width}" height="${height}" fill="url(#g)"/><g fill="#fff" opacity=".14"><circle cx="${width - height * 0.52}" cy="${height * 0.56}" r="${height * 0.6}"/><circle cx="${width - height * 0.52}" cy="${height * 0.56}" r="${height * 0.42}"/></g>`;
  // The drawings are 300 square, so the scale decides whether one fits: 0.96 makes 288 for the
  // height of 304, and 0.47 makes 141 for 144.
  const drawn = (x: number, y: number, scale: number) =>
    `<g transform="translate(${x} ${y}) scale(${scale})">${drawings[drawing]}</g>`;
  const bold = `font-weight="700" letter-spacing="-.8" fill="${ink}"`;

  // No ground is drawn here, so the picture stays transparent around the drawing.
  if (size === 'thing') return svg(width, height, drawn(0, 0, 1));
  if (size === 'ground') return svg(width, height, back);
  if (size === 'square') return svg(width, height, back + drawn(24, 22, 0.84));
  // Title and text take one line each and shrink to 560. They start at 36 and so end near 596,
  // short of the drawing at 614. What comes after this block is the medium layout, which a size
  // without a branch of its own would get too.
  if (size === 'small') {
    const words =
      write(title, 36, 64, fitting(title, 560, 36), bold) +
      write(text, 36, 104, fitting(text, 560, 26, 0.48), `fill="${ink}"`);
    return svg(width, height, back + drawn(614, 2, 0.47) + words);
  }

  // A bit more than half the title for each line, which tends to give two lines of similar length.
  // Titles of up to 22 letters get the minimum of 14, so that short ones aren't broken needlessly.
  const lines = wrap(title, Math.max(14, title.length * 0.62));
  // All lines share the size that the longest one needs, and from three lines on the limit drops
  // to 36 to save height.
  const titleSize = Math.min(...lines.map((line) => fitting(line, 420, lines.length > 2 ? 36 : 46)));
  // Centres the whole block: title lines at 1.08 times their size, 42 for the text and 74 for a
  // button if there is one. Two lines at 46 with a button take 99.4 + 42 + 74 = 215.4, so the
  // block starts at about 44.3 of 304. These allowances belong with the offsets from end used
  // below and must change together with them.
  const top = (height - (lines.length * titleSize * 1.08 + 42 + (button ? 74 : 0))) / 2;
  const end = top + lines.length * titleSize * 1.08;
  // The baseline sits 0.82 of the way down each line, which leaves room below it for letters such
  // as g. The text then has its baseline 34 under the title.
  const words =
    lines.map((line, i) => write(line, 40, top + (i + 0.82) * titleSize * 1.08, titleSize, bold)).join('') +
    write(text, 40, end + 34, fitting(text, 420, 25, 0.48), `fill="${ink}"`);
  // The estimated width of the words at size 24, and 24 of padding on either side: "Shop now" has
  // 8 letters and gets 107.5 + 48 = 155.5. Nothing caps it, so a long label runs on towards the
  // drawing.
  const buttonWidth = (button?.length ?? 0) * 24 * LETTER + 48;
  // A missing or empty label draws nothing, in step with the height reckoned above. The pill runs
  // from 60 to 114 below the title, and the baseline at 95 lies 8 under its middle, so that the
  // letters look centred.
  const pill = button
    ? `<rect x="40" y="${end + 60}" width="${buttonWidth}" height="54" rx="27" fill="${colours.button}"/>` +
      write(
        button,
        40 + buttonWidth / 2,
        end + 95,
        24,
        `font-weight="700" text-anchor="middle" fill="${colours.onButton}"`,
      )
    : '';
  // The words come after the drawing, so they stay readable where the two meet.
  return svg(width, height, back + drawn(458, 8, 0.96) + words + pill);
}
