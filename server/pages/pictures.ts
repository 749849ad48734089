/*
 * Draws small pictures as SVG strings, with nothing read or stored, so the same arguments give the
 * same picture. Where a picture carries text, the letters of that text also choose its colours,
 * and its length sets the type size, since an SVG string can't measure what it writes. The text is
 * escaped on its way in, while svg wraps finished markup as it comes.
 */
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

/**
 * Adds up the letter codes and takes the remainder by the palette's length: "Ab" is 65 + 98 = 163,
 * and 163 % 6 = 1, the green pair. Upper and lower case count differently, an empty name gets the
 * first pair, and adding or moving a pair recolours existing names.
 */
const tonesOf = (name: string) =>
  palette[[...name].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % palette.length];

/**
 * The content goes in unescaped, so callers must escape the text within it. The viewBox equals the
 * size, so one unit in the content is one pixel at natural size.
 */
export const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${content}</svg>`;

const font = 'font-family="Figtree, Helvetica, Arial, sans-serif" font-weight="700"';

/** Square, and with room at the sides: the app shows it round. */
export function cardSchemePicture(name: string): string {
  const { dark } = tonesOf(name);
  // Up to five letters get the full 24, and eight get floor(130 / 8) = 16. The size follows the
  // whole name although only twelve letters are drawn. The cut comes before escaping, so that it
  // can't split an entity.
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
    90,
    90,
    '<defs><clipPath id="round"><circle cx="45" cy="45" r="45"/></clipPath></defs><g clip-path="url(#round)">' +
      '<path d="M0 0H90V90H0Z" fill="#8333d4"/><path d="M0 74C32 78 62 50 90 18V90H0Z" fill="#ce5dcb" fill-opacity=".55"/></g>' +
      '<path d="M30.7 29.4L45 60.6L53.5 42" fill="none" stroke="#fff" stroke-width="11.5" stroke-linecap="round" stroke-linejoin="round"/>' +
      '<circle cx="59.3" cy="29.4" r="5.75" fill="#fff"/>',
  );

/** A banner with a line of text, for marketing cards and the shop's own sections. */
export function bannerPicture(text: string, width: number, height: number): string {
  const { light, dark } = tonesOf(text);
  // The height caps the size, and the length shrinks it: 30 letters on 600 by 160 get min(50, 900
  // / 30) = 30. Counting at least twelve letters also keeps an empty text from dividing by zero.
  const size = Math.min(height / 3.2, (width * 1.5) / Math.max(12, text.length));
  return svg(
    width,
    height,
    `<rect width="${width}" height="${height}" fill="${light}"/><circle cx="${width * 0.9}" cy="${height * 0.2}" r="${height * 0.6}" fill="${dark}" opacity=".18"/>` +
      `<text x="${width * 0.05}" y="${height / 2}" fill="${dark}" font-size="${size.toFixed(1)}" ${font} dominant-baseline="central">${escapeHtml(text)}</text>`,
  );
}

/** A shopper's own picture in the community. */
export const avatarPicture = () =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64" width="128" height="128">
    <rect width="64" height="64" fill="#BFE6F7"/><path d="M0 46L16 26L30 42L46 22L64 44V64H0Z" fill="#7FB99A"/>
    <path d="M10 64C11 51 20 47 32 47S53 51 54 64Z" fill="#E2662C"/><rect x="28" y="38" width="8" height="12" rx="4" fill="#A96B45"/>
    <ellipse cx="32" cy="30" rx="11" ry="12.5" fill="#BE7F56"/><path d="M20 26C20 10 44 10 44 26Z" fill="#382757"/>
    <circle cx="27.5" cy="31" r="1.3" fill="#2B1B12"/><circle cx="36.5" cy="31" r="1.3" fill="#2B1B12"/>
    <path d="M28 36Q32 39.5 36 36" fill="none" stroke="#2B1B12" stroke-width="1.3" stroke-linecap="round"/>
  </svg>`;

/** The Lumivo plan's light, for the credits that it gives. */
export const lumivoPicture = () =>
  svg(
    96,
    96,
    '<defs><linearGradient id="light" x1="0" y1="0" x2=".4" y2="1"><stop stop-color="#fea500"/><stop offset="1" stop-color="#b06bff"/></linearGradient></defs>' +
      '<rect width="96" height="96" fill="#20192d"/><path d="M42 22c3 0 4 3 4 5 3 15 7 19 20 22 5 2 5 6 0 8-13 3-17 7-20 22 0 2-1 5-4 5s-4-3-4-5c-3-15-7-19-20-22-5-2-5-6 0-8 13-3 17-7 20-22 0-2 1-5 4-5zM69 14c2 0 2 2 2 3 1 5 2 6 7 8 3 1 3 3 0 4-5 1-6 2-7 7 0 1 0 3-2 3s-2-2-2-3c-1-5-2-6-7-7-3-1-3-3 0-4 5-2 6-3 7-8 0-1 0-3 2-3z" fill="url(#light)"/>',
  );
