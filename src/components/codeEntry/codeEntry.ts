/** Keyboards that only type digits: what else arrives was pasted. */
const digitKeyboards = ['number-pad', 'numeric', 'decimal-pad', 'phone-pad'];

type CodeRules = { length: number; keyboardType: string };

/**
 * The code after an edit. Pasted codes come as "123 456", "123-456" or "Your code is 123456",
 * and a whole code that is pasted behind typed digits replaces them.
 */
export function readCodeEdit(previous: string, edited: string, { length, keyboardType }: CodeRules): string {
  const clean = (text: string) => text.replace(digitKeyboards.includes(keyboardType) ? /\D/g : /[\s-]/g, '');
  const code = clean(edited);
  if (code.length <= length) return code;

  let start = 0;
  while (start < previous.length && previous[start] === edited[start]) start += 1;
  const pasted = clean(edited.slice(start, edited.length - (previous.length - start)));
  return (pasted.length >= length ? pasted : code).slice(0, length);
}
