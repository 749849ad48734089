/**
 * Splits a text into runs in their original order, some with an address to open, so that joining
 * them gives the text again. `findLinks` joins the patterns of the wanted kinds into one
 * expression, walks its matches, and lets `addressOf` turn each match into an address.
 */
export type LinkKind = 'phone' | 'email' | 'url';

/** A run of the text; `address` is what a press on it opens. */
type TextRun = { text: string; address?: string };

const patterns: Record<LinkKind, string> = {
  email: String.raw`[\w.+-]+@[\w-]+(?:\.[\w-]+)+`,
  url: String.raw`(?:https?:\/\/|www\.)[^\s<>"]*[^\s<>".,;:!?')\]]`,
  phone: String.raw`(?<![\w+])(?:\+?1[-. ]?)?(?:\(\d{3}\)|\d{3})[-. ]?\d{3}[-. ]?\d{4}(?!\w)`,
};

const addressOf: Record<LinkKind, (text: string) => string> = {
  email: (text) => `mailto:${text}`,
  url: (text) => (/^https?:/i.test(text) ? text : `https://${text}`),
  // Keeps digits and plus signs: "(800) 555-0199" becomes "tel:8005550199".
  phone: (text) => `tel:${text.replace(/[^\d+]/g, '')}`,
};

/** Cuts a text into plain runs and links of the wanted kinds. */
export function findLinks(text: string, kinds: readonly LinkKind[]): TextRun[] {
  if (kinds.length === 0) return [{ text }];
  const runs: TextRun[] = [];
  let end = 0;
  // Each kind is a named group, which later tells what matched. Where two kinds could match from
  // the same place, the one earlier in `kinds` wins.
  const pattern = new RegExp(kinds.map((kind) => `(?<${kind}>${patterns[kind]})`).join('|'), 'gi');
  for (const match of text.matchAll(pattern)) {
    if (match.index > end) runs.push({ text: text.slice(end, match.index) });
    const kind = kinds.find((name) => match.groups?.[name]) as LinkKind;
    runs.push({ text: match[0], address: addressOf[kind](match[0]) });
    end = match.index + match[0].length;
  }
  // Adds the text after the last link. An empty text still gives one empty run, so the result has
  // at least one entry.
  if (end < text.length || runs.length === 0) runs.push({ text: text.slice(end) });
  return runs;
}
