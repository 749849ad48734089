import { formatCurrency, type CurrencyOptions } from './currency';
import { createNestedJson, findText, type FlatTexts, type NestedTexts } from './nestedTexts';
import { textTables, type TextKey } from './tables';

export type { TextKey };

type TextOptions = {
  /** Looks the key up in this locale, for this call only. */
  locale?: string;
  /** The answer when no table has the key. */
  defaultValue?: string;
  /** Other keys to try, in order, when no table has the key. */
  defaults?: { scope: TextKey }[];
  /** Values of the placeholders, by name: `{{amount}}` takes `amount`. */
  [placeholder: string]: string | number | null | undefined | { scope: TextKey }[];
};

const FALLBACK = 'en';
const startOf = (key: string) => key.split('.', 1)[0];

type Group = { keys: string[]; nested?: NestedTexts };
const groupsByTable = new Map<FlatTexts, Map<string, Group>>();

/** One pass over a table, which sorts its keys by how they begin. */
function groupsOf(texts: FlatTexts): Map<string, Group> {
  const known = groupsByTable.get(texts);
  if (known) return known;
  const groups = new Map<string, Group>();
  for (const key of Object.keys(texts)) {
    const start = startOf(key);
    const group = groups.get(start);
    if (group) group.keys.push(key);
    else groups.set(start, { keys: [key] });
  }
  groupsByTable.set(texts, groups);
  return groups;
}

function tableWith(tag: string, key: string): FlatTexts | undefined {
  if (!Object.hasOwn(textTables, tag)) return undefined;
  return textTables[tag].find((table) => Object.hasOwn(table() ?? {}, key))?.();
}

/** The texts of a table whose keys begin like `key`, built when the first of them is asked for. */
function groupOf(texts: FlatTexts, key: string): NestedTexts | undefined {
  const group = groupsOf(texts).get(startOf(key));
  if (group && !group.nested) {
    group.nested = createNestedJson(Object.fromEntries(group.keys.map((own) => [own, texts[own]])));
  }
  return group?.nested;
}

function lookUp(key: string, locale: string): string | undefined {
  for (const tag of [locale, locale.split('-')[0], FALLBACK]) {
    const texts = tableWith(tag, key);
    const group = texts && groupOf(texts, key);
    const text = group && findText(group, key);
    if (text !== undefined) return text;
  }
  return undefined;
}

function lookUpFirst(keys: string[], locale: string): string | undefined {
  for (const key of keys) {
    const text = lookUp(key, locale);
    if (text !== undefined) return text;
  }
  return undefined;
}

export const i18n = {
  /** The applied locale tag. Set by `applyLocale.ts` only, which keeps the date library in step. */
  locale: FALLBACK,

  currentLocale: (): string => i18n.locale,

  /** A key that no table has is answered as it is. Keys made at run time are cast: `t(key as TextKey)`. */
  t(key: TextKey, options?: TextOptions): string {
    if (!options) return lookUp(key, i18n.locale) ?? key;
    const { locale = i18n.locale, defaults = [], defaultValue = key } = options;
    const text = lookUpFirst([key, ...defaults.map(({ scope }) => scope)], locale) ?? defaultValue;
    return text.replace(/\{\{(\w+)\}\}/g, (_, name: string) => String(options[name] ?? ''));
  },

  /** The end of a key that has a text for one and another for several: `products.${i18n.formOf(count)}`. */
  formOf(count: number | null | undefined): 'one' | 'other' {
    return count === 1 || (count === 0 && i18n.locale.startsWith('fr')) ? 'one' : 'other';
  },

  /** An amount in units. The back end counts in cents: see `formatCents`. */
  toCurrency(amount: number, options?: CurrencyOptions): string {
    const setting = (name: string) => lookUp(`number.currency.format.${name}`, i18n.locale) ?? '';
    return formatCurrency(amount, {
      format: setting('format'),
      unit: setting('unit'),
      delimiter: setting('delimiter'),
      separator: setting('separator'),
      precision: Number(setting('precision')),
      ...options,
    });
  },

  /** An amount as the shopper reads it: 4615 is "$46.15", in French "46,15 $". */
  formatCents(cents: number, options?: CurrencyOptions): string {
    return i18n.toCurrency(cents / 100, options);
  },

  /**
   * 5.5 is "5.5%", in French "5,5 %". The back end writes some percentages with their sign: "50%". What is none stays as it
   * is: "25¢/gal".
   */
  formatPercent(percent: number | string): string {
    const setting = (name: TextKey) => lookUp(name, i18n.locale) ?? '';
    const [, digits] = /^(\d+(?:\.\d+)?)\s*%?$/.exec(String(percent)) ?? [];
    if (!digits) return String(percent);
    const number = digits.replace('.', setting('number.currency.format.separator'));
    return setting('number.percentage.format').replace('%n', () => number);
  },
};

export const currentLocale = i18n.currentLocale;
