/** French counts only the first day of a month: "1er janvier", but "2 janvier". No formatter knows that. */
export const withFirstOfMonth = (french: string): string =>
  french.replace(/\b1 (?=janv|févr|mars|avr|mai|juin|juil|août|sept|oct|nov|déc)/g, '1er ');
