/** Checks every text table of the app. Run it with `npx tsx scripts/checkTexts.ts`; it fails when it finds anything. */
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

/**
 * A flat table from a dotted key to its text.
 */
type Texts = Record<string, string>;

const SOURCE = join(__dirname, '..', 'src');
const LANGUAGES = ['es-US', 'fr-CA'];
const problems: string[] = [];

/**
 * Windows gives backslashes, while every filter below looks for forward slashes.
 */
const files = readdirSync(SOURCE, { recursive: true, encoding: 'utf8' }).map((file) =>
  file.replaceAll('\\', '/'),
);
const read = (file: string): Texts => JSON.parse(readFileSync(join(SOURCE, file), 'utf8'));
/**
 * Order and repeats don't count, as a translation may move a placeholder: "{{count}} of {{total}}"
 * and "{{total}}: {{count}}" both give "{{count}} {{total}}". A text without any gives an empty
 * string.
 */
const placeholders = (text: string) => [...new Set(text.match(/\{\{\w+\}\}/g))].sort().join(' ');

function checkEmpty(file: string, texts: Texts): void {
  for (const [key, text] of Object.entries(texts)) {
    // Number formats may be empty, for instance where a language uses no separator.
    if (!text.trim() && !key.startsWith('number.')) problems.push(`${file}: "${key}" is empty`);
  }
}

/**
 * A partial table may leave keys out, but those it has must exist in English with the same
 * placeholders.
 */
function checkTranslation(file: string, texts: Texts, english: Texts, isPartial: boolean): void {
  checkEmpty(file, texts);
  for (const key of Object.keys(english)) {
    if (!(key in texts)) {
      if (!isPartial) problems.push(`${file}: "${key}" is missing`);
    } else if (placeholders(texts[key]) !== placeholders(english[key])) {
      problems.push(`${file}: "${key}" has other placeholders than the English text`);
    }
  }
  for (const key of Object.keys(texts)) {
    if (!(key in english)) problems.push(`${file}: "${key}" has no English text`);
  }
}

/**
 * Filled by the first loop below. The later ones look keys up in it, so they have to come after.
 */
const tableOfKey = new Map<string, string>();
const allEnglish: Texts = {};
const listedTables = ['tables', 'spanish', 'french']
  .map((name) => readFileSync(join(SOURCE, `core/i18n/${name}.ts`), 'utf8'))
  .join('');

for (const file of files.filter((name) => name.endsWith('/texts/en.json'))) {
  const folder = dirname(file);
  const english = read(file);
  checkEmpty(file, english);
  for (const key of Object.keys(english)) {
    const other = tableOfKey.get(key);
    if (other) problems.push(`${file}: "${key}" is also in ${other}`);
    tableOfKey.set(key, file);
  }
  Object.assign(allEnglish, english);
  for (const language of LANGUAGES)
    checkTranslation(`${folder}/${language}.json`, read(`${folder}/${language}.json`), english, false);

  // The i18n folder imports its own texts by a relative path and those of other folders by the
  // alias; the search is for that exact quoted path.
  const importPath = folder === 'core/i18n/texts' ? './texts' : `@/${folder}`;
  for (const language of ['en', ...LANGUAGES]) {
    if (!listedTables.includes(`'${importPath}/${language}.json'`)) {
      problems.push(`core/i18n names no ${folder}/${language}.json`);
    }
  }
}

// A text at "a.b" hides behind the group that "a.b.c" makes.
for (const [key, file] of tableOfKey) {
  const segments = key.split('.');
  // Stops before the full key: "a.b.c" tries "a" and "a.b".
  for (let length = 1; length < segments.length; length++) {
    const group = segments.slice(0, length).join('.');
    if (tableOfKey.has(group)) problems.push(`${file}: "${key}" makes a group of the text "${group}"`);
  }
}

// A regional table may override texts of any folder, so it is held against all the English ones
// together.
for (const file of files.filter((name) => name.startsWith('core/i18n/regional/') && name.endsWith('.json'))) {
  checkTranslation(file, read(file), allEnglish, true);
}

for (const file of files.filter((name) => /\.tsx?$/.test(name) && !/\.test\.tsx?$/.test(name))) {
  const code = readFileSync(join(SOURCE, file), 'utf8');
  // Sees literal keys only. One built with `${…}` doesn't match and goes unchecked.
  for (const [, key] of code.matchAll(/\bi18n\.t\(\s*['"`]([^'"`$]+)['"`]/g)) {
    if (!tableOfKey.has(key)) problems.push(`${file}: the text "${key}" doesn't exist`);
  }
}

problems.forEach((problem) => console.log(problem));
console.log(`${tableOfKey.size} texts in ${LANGUAGES.length + 1} languages, ${problems.length} problems`);
// Sets the code without exiting, so the lines above are still written out in full.
process.exitCode = problems.length ? 1 : 0;
