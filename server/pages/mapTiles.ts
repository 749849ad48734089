import { svg } from './pictures';

const SIZE = 256;
const SMALLEST_BLOCK = 32;

/** The same number from 0 to 1 for the same block, so that neighbouring tiles agree. */
function chance(column: number, row: number): number {
  const mixed = Math.sin(column * 12.9898 + row * 78.233) * 43758.5453;
  return mixed - Math.floor(mixed);
}

/** A made-up town that covers the world: pale blocks, parks, ponds and streets. */
export function mapTile(zoom: number, x: number, y: number): string {
  // A block doubles with each step, and every second step a finer grid takes over.
  const block = SMALLEST_BLOCK * (zoom % 2 === 0 ? 1 : 2);
  const count = SIZE / block;
  const grounds: string[] = [];
  const streets: string[] = [];

  for (let across = 0; across <= count; across++) {
    for (let down = 0; down < count && across < count; down++) {
      const kind = chance(x * count + across, y * count + down);
      const fill = kind < 0.08 ? '#d3e8cf' : kind < 0.11 ? '#c9def0' : kind < 0.35 ? '#e9e7e1' : null;
      const place = `x="${across * block}" y="${down * block}" width="${block}" height="${block}"`;
      if (fill) grounds.push(`<rect ${place} fill="${fill}"/>`);
    }
    const widthOf = (street: number) => (street % 16 === 0 ? 10 : street % 4 === 0 ? 7 : 3);
    const at = across * block;
    streets.push(
      `<path d="M${at} 0V${SIZE}" stroke-width="${widthOf(x * count + across)}"/>`,
      `<path d="M0 ${at}H${SIZE}" stroke-width="${widthOf(y * count + across)}"/>`,
    );
  }

  return svg(
    SIZE,
    SIZE,
    `<rect width="${SIZE}" height="${SIZE}" fill="#f1f0ec"/>${grounds.join('')}<g stroke="#fff">${streets.join('')}</g>`,
  );
}
