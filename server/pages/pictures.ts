import { escapeHtml } from './html';

/** All pictures are drawn in one hand: flat shapes, round corners, two tones of one colour. */
interface Tones {
  light: string;
  dark: string;
}

const palette: Tones[] = [
  { light: '#e7dcff', dark: '#4a23a8' },
  { light: '#d6f0ea', dark: '#0e6b5c' },
  { light: '#ffe3d1', dark: '#a4430f' },
  { light: '#dbe8ff', dark: '#1f4fae' },
  { light: '#ffdce8', dark: '#a21d56' },
  { light: '#f5ebc4', dark: '#7a5a06' },
];

const productTones: Record<string, Tones> = {
  moss: { light: '#e6efdc', dark: '#567a35' },
  clay: { light: '#fae5da', dark: '#b5603a' },
  midnight: { light: '#dfe4f3', dark: '#2b3a67' },
};

const tonesOf = (name: string) =>
  palette[[...name].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % palette.length];

export const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${content}</svg>`;

const font = 'font-family="Figtree, Helvetica, Arial, sans-serif" font-weight="700"';

/** Shapes in a square of 200; "D" is the dark tone, "L" the light one. */
const shapes: Record<string, string> = {
  jacket:
    '<path d="M70 45l30 14 30-14 32 24-10 38-16-4v56H64v-56l-16 4-10-38z" fill="D"/><path d="M100 60v99" stroke="L" stroke-width="4"/>',
  shoe: '<path d="M40 90c18 8 30 4 40-10l34 30c10 8 46 6 46 28v10H40z" fill="D"/><path d="M40 140h120" stroke="L" stroke-width="6"/>',
  mug: '<rect x="55" y="60" width="74" height="86" rx="12" fill="D"/><path d="M129 78h14c22 0 22 44 0 44h-14" fill="none" stroke="D" stroke-width="11"/>',
  lamp: '<path d="M75 45h50l22 52H53z" fill="D"/><path d="M100 97v48" stroke="D" stroke-width="9"/><rect x="70" y="143" width="60" height="12" rx="6" fill="D"/>',
  chair:
    '<rect x="62" y="42" width="76" height="62" rx="14" fill="D"/><rect x="48" y="98" width="104" height="26" rx="13" fill="D"/><path d="M62 124l-8 36M138 124l8 36" stroke="D" stroke-width="9"/>',
  headphones:
    '<path d="M50 118v-14a50 50 0 01100 0v14" fill="none" stroke="D" stroke-width="12"/><rect x="40" y="108" width="28" height="48" rx="12" fill="D"/><rect x="132" y="108" width="28" height="48" rx="12" fill="D"/>',
  speaker:
    '<rect x="60" y="42" width="80" height="118" rx="18" fill="D"/><circle cx="100" cy="118" r="24" fill="L"/><circle cx="100" cy="68" r="11" fill="L"/>',
  watch:
    '<rect x="80" y="32" width="40" height="136" rx="12" fill="D" opacity=".55"/><rect x="64" y="64" width="72" height="72" rx="22" fill="D"/><path d="M100 82v20l13 9" fill="none" stroke="L" stroke-width="6" stroke-linecap="round"/>',
  bag: '<path d="M74 78V66a26 26 0 0152 0v12" fill="none" stroke="D" stroke-width="9"/><rect x="46" y="76" width="108" height="78" rx="18" fill="D"/><rect x="78" y="104" width="44" height="10" rx="5" fill="L"/>',
  tent: '<path d="M100 45l68 108H32z" fill="D"/><path d="M100 85l24 68H76z" fill="L"/>',
  bike: '<g fill="none" stroke="D" stroke-width="8"><circle cx="60" cy="128" r="28"/><circle cx="142" cy="128" r="28"/><path d="M60 128l26-50h42l14 50M86 78l18 50H60M124 66h18M78 70h20"/></g>',
  bottle:
    '<rect x="86" y="36" width="28" height="26" rx="6" fill="D" opacity=".6"/><rect x="66" y="60" width="68" height="100" rx="18" fill="D"/><rect x="80" y="92" width="40" height="36" rx="6" fill="L"/>',
  pan: '<circle cx="84" cy="104" r="50" fill="D"/><circle cx="84" cy="104" r="34" fill="L" opacity=".5"/><rect x="128" y="96" width="52" height="16" rx="8" fill="D"/>',
  blanket:
    '<rect x="46" y="58" width="108" height="88" rx="12" fill="D"/><path d="M46 88h108M46 116h108" stroke="L" stroke-width="6"/>',
  trousers: '<path d="M66 42h68l10 118h-34l-10-72-10 72H56z" fill="D"/>',
  dress:
    '<path d="M78 40l22 16 22-16 6 46 24 74H48l24-74z" fill="D"/><path d="M72 88h56" stroke="L" stroke-width="5"/>',
};

export function productPicture(name: string): string | null {
  const [shape, colour] = name.split('-');
  const tones = productTones[colour];
  if (!shapes[shape] || !tones) return null;
  const drawn = shapes[shape].replaceAll('"D"', `"${tones.dark}"`).replaceAll('"L"', `"${tones.light}"`);
  return svg(
    400,
    400,
    `<rect width="400" height="400" fill="${tones.light}"/><g transform="scale(2)">${drawn}</g>`,
  );
}

/** Square, and with room at the sides: the app shows it round. */
export function cardSchemePicture(name: string): string {
  const { dark } = tonesOf(name);
  const size = Math.min(24, Math.floor(130 / name.length));
  return svg(
    96,
    96,
    `<rect width="96" height="96" fill="${dark}"/><text x="48" y="50" fill="#fff" font-size="${size}" ${font} text-anchor="middle" dominant-baseline="central">${escapeHtml(name.toUpperCase().slice(0, 12))}</text>`,
  );
}

export const bankPicture = () =>
  svg(
    96,
    96,
    '<rect width="96" height="96" rx="20" fill="#dbe8ff"/><path d="M48 20l30 16v6H18v-6zM24 46h8v22h-8zM44 46h8v22h-8zM64 46h8v22h-8zM18 70h60v8H18z" fill="#1f4fae"/>',
  );

export const vorplaPicture = () =>
  svg(
    96,
    96,
    '<circle cx="48" cy="48" r="48" fill="#35167f"/><path d="M28 32l20 34 20-34" fill="none" stroke="#fff" stroke-width="11" stroke-linecap="round" stroke-linejoin="round"/>',
  );

/** A banner with a line of text, for marketing cards and the shop's own sections. */
export function bannerPicture(text: string, width: number, height: number): string {
  const { light, dark } = tonesOf(text);
  const size = Math.min(height / 3.2, (width * 1.5) / Math.max(12, text.length));
  return svg(
    width,
    height,
    `<rect width="${width}" height="${height}" fill="${light}"/><circle cx="${width * 0.9}" cy="${height * 0.2}" r="${height * 0.6}" fill="${dark}" opacity=".18"/>` +
      `<text x="${width * 0.05}" y="${height / 2}" fill="${dark}" font-size="${size.toFixed(1)}" ${font} dominant-baseline="central">${escapeHtml(text)}</text>`,
  );
}
