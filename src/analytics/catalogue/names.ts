type Names<K extends string> = { readonly [Name in K]: Lowercase<Name> };

/** A table of names whose texts are the names themselves in lower case, as the collectors know them. */
export function names<const K extends string>(...keys: K[]): Names<K> {
  return Object.fromEntries(keys.map((key) => [key, key.toLowerCase()])) as Names<K>;
}
