/** Takes six digits, with or without the "#". */
export function hexToRgb(hex: string) {
  const digits = hex.replace('#', '');
  const channel = (start: number) => parseInt(digits.slice(start, start + 2), 16);
  return { r: channel(0), g: channel(2), b: channel(4) };
}

/** Takes that fraction of the light away. */
export function darkenColor(hex: string, fraction: number): string {
  const { r, g, b } = hexToRgb(hex);
  const darker = [r, g, b].map((channel) => Math.max(0, Math.round(channel * (1 - fraction))));
  if (darker.some(Number.isNaN)) throw new Error('Not a colour of six digits');
  return `#${darker.map((channel) => channel.toString(16).padStart(2, '0')).join('')}`;
}
