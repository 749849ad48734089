export type MaskOptions = {
  /** "custom": 9 takes a digit, A a letter, S either, * anything; the rest stands for itself. */
  mask?: string;
  /** "custom": for a character of the mask, what becomes of each character typed in its place ("" refuses it). */
  translation?: Record<string, (character: string) => string | null | undefined>;
  /** "money" */
  unit?: string;
  separator?: string;
  delimiter?: string;
  /** "datetime": such as "MM/DD/YYYY". */
  format?: string;
};

export type MaskType = 'custom' | 'money' | 'datetime';

const placeholders: Record<string, RegExp> = { '9': /\d/, A: /[A-Za-z]/, S: /[A-Za-z0-9]/, '*': /./ };

function fillPattern(typed: string, mask: string, translation: MaskOptions['translation'] = {}): string {
  const characters = [...typed];
  let shown = '';
  /** Fixed characters wait for one typed after them; else the last one could never be deleted. */
  let fixed = '';
  for (const place of mask) {
    const isPlaceholder = place in translation || place in placeholders;
    if (!isPlaceholder) {
      fixed += place;
      if (characters[0] === place) characters.shift();
      continue;
    }
    let accepted: string | null | undefined;
    while (characters.length && !accepted) {
      const next = characters.shift() as string;
      // What the mask itself has put into the text isn't typed.
      if (place === '*' && mask.includes(next)) continue;
      accepted =
        place in translation ? translation[place](next) : placeholders[place].test(next) ? next : undefined;
    }
    if (!accepted) break;
    shown += fixed + accepted;
    fixed = '';
  }
  return shown;
}

function fillMoney(typed: string, { unit = '$', separator = '.', delimiter = ',' }: MaskOptions): string {
  const digits = typed.replace(/\D/g, '').replace(/^0+/, '').padStart(3, '0');
  if (!/\d/.test(typed)) return '';
  const whole = digits.slice(0, -2).replace(/\B(?=(\d{3})+$)/g, delimiter);
  return `${unit}${whole}${separator}${digits.slice(-2)}`;
}

/** The text as the mask shows it, whatever was typed or pasted. */
export function applyMask(typed: string, type: MaskType, options: MaskOptions = {}): string {
  switch (type) {
    case 'money':
      return fillMoney(typed, options);
    case 'datetime':
      return fillPattern(typed, (options.format ?? 'MM/DD/YYYY').replace(/[A-Za-z]/g, '9'));
    default:
      return options.mask ? fillPattern(typed, options.mask, options.translation) : typed;
  }
}
