const escapes: Record<string, string> = { '<': '\\u003c', '\u2028': '\\u2028', '\u2029': '\\u2029' };

/** As a literal that reads the same in every script, also in one that stands in a page's markup. */
export const toLiteral = (value: unknown): string =>
  value === undefined
    ? 'undefined'
    : JSON.stringify(value).replace(/[<\u2028\u2029]/g, (sign) => escapes[sign]);

/**
 * A script that runs `script`, the function of a `….page.ts` file, in a page. Its arguments get there as literals, so
 * whatever they hold is only text. At run time `script` is the function's text (scripts/pageScripts.js).
 */
export const callInPage = <Arguments extends unknown[]>(
  script: (...given: Arguments) => void,
  ...given: Arguments
): string => `(function(){"use strict";(${String(script)})(${given.map(toLiteral).join(',')})})();true;`;
