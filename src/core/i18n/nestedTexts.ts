/** Texts as they are written: one dotted key per text. */
export type FlatTexts = Readonly<Record<string, string>>;

/** Texts as they are looked up: each segment of a key is a group, the last one the text. */
export type NestedTexts = { [segment: string]: string | NestedTexts };

/** A later entry wins: its text replaces a group, its group replaces a text. */
export function createNestedJson(flat: FlatTexts): NestedTexts {
  const root = emptyGroup();
  for (const key in flat) {
    const path = key.split('.');
    const last = path.length - 1;
    let group = root;
    for (let i = 0; i < last; i++) {
      const next = group[path[i]];
      group = typeof next === 'object' ? next : (group[path[i]] = emptyGroup());
    }
    group[path[last]] = flat[key];
  }
  return root;
}

export function findText(texts: NestedTexts, key: string): string | undefined {
  let found: string | NestedTexts | undefined = texts;
  for (const segment of key.split('.')) {
    if (typeof found !== 'object') return undefined;
    found = found[segment];
  }
  return typeof found === 'string' ? found : undefined;
}

/** Without a prototype, so that a key such as "constructor" finds nothing. */
function emptyGroup(): NestedTexts {
  return Object.create(null) as NestedTexts;
}
