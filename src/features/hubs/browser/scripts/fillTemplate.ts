import { toLiteral } from './callInPage';

const alsoEscaped = /['`$]/g;

/** As the content of a text literal, whichever quotes stand around it. */
const toLiteralContent = (value: string) => toLiteral(value).slice(1, -1).replace(alsoEscaped, '\\$&');

/** Templates have their arguments' names in double braces, within the quotes of a text. */
export const injectArgumentsIntoScript = (template: string, given: Record<string, string>): string =>
  template.replace(/\{\{(\w+)\}\}/g, (placeholder, name: string) =>
    Object.hasOwn(given, name) ? toLiteralContent(given[name]) : placeholder,
  );
