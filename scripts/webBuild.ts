import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { builtInSettings } from './builtInSettings';
import { FIRST_TAB_MODULES, SIGN_IN_MODULES } from './firstScreens';
import { run, toolEnvironment } from './run';
import { partSharedScript } from './sharedScript';

const SOURCES = [
  'src',
  'index.ts',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
  'scripts/builtInSettings.js',
  'scripts/webBuild.ts',
  'scripts/firstScreens.ts',
  'scripts/sharedScript.ts',
  'scripts/bench/eventCost.ts',
];
export function filesOf(path: string): string[] {
  if (!existsSync(path)) return [];
  if (!statSync(path).isDirectory()) return [path];
  return readdirSync(path).flatMap((name) => filesOf(join(path, name)));
}

/** Changes whenever the build would: with a source file, or with a setting that is built in. */
function fingerprint(environment: NodeJS.ProcessEnv): string {
  const hash = createHash('sha256');
  for (const name of builtInSettings) hash.update(`${name}=${environment[name] ?? ''}\n`);
  for (const file of SOURCES.flatMap(filesOf).filter((name) => !/\.test\.tsx?$/.test(name))) {
    hash.update(file).update(readFileSync(file));
  }
  return hash.digest('hex');
}

const TEXT_FACE = /Figtree_[^/]*\.ttf$/;
const SHARED = /<script src="([^"]+\/)(__common-[^"]+)" defer><\/script>/;

/**
 * Splits the script that all screens share in two. The page only preloads the part that a start needs, and
 * the app runs both parts later (`sharedScripts.ts`), so that the first screen doesn't wait for them.
 */
export function letFirstScreenGoAhead(folder: string): void {
  const page = join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  const [tag, scripts, shared] = SHARED.exec(html) ?? [];
  if (!tag) return;
  const pathOf = (file: string) => join(folder, scripts, file);
  const files = readdirSync(pathOf('')).filter((name) => name.endsWith('.js'));
  const fileOf = (module: string) => {
    const file = files.find((name) => name.startsWith(`${module}-`));
    if (!file) throw new Error(`No script is named after ${module}: see scripts/firstScreens.ts.`);
    return file;
  };
  const { start, later, needNoMore } = partSharedScript(
    Object.fromEntries(files.map((file) => [file, readFileSync(pathOf(file), 'utf8')])),
    shared,
    [
      ...files.filter((file) => file !== shared && html.includes(file)),
      ...['startApp', ...SIGN_IN_MODULES, ...FIRST_TAB_MODULES].map(fileOf),
    ],
  );
  rmSync(pathOf(shared));
  // Browsers keep a file with a hash in its name for good.
  const write = (name: string, script: string) => {
    const file = `${name}-${createHash('sha256').update(script).digest('hex').slice(0, 32)}.js`;
    writeFileSync(pathOf(file), script);
    return scripts + file;
  };
  const early = [
    `<link id="shared-script" rel="preload" as="script" fetchpriority="low" href="${write('__common', start)}">`,
    `<link id="later-script" href="${write('__later', later)}" data-need-no-more="${needNoMore.join(' ')}">`,
    `<link rel="preload" as="script" fetchpriority="low" href="${scripts}${fileOf('startApp')}">`,
    // Else the first screen shows its text in the system's face at first, and then it jumps.
    ...filesOf(join(folder, 'assets'))
      .filter((file) => TEXT_FACE.test(file))
      .map((file) => `<link rel="preload" as="font" crossorigin href="/${relative(folder, file)}">`),
    ...SIGN_IN_MODULES.map(
      (module) => `<link rel="prefetch" as="script" href="${scripts}${fileOf(module)}">`,
    ),
  ];
  writeFileSync(page, html.replace(tag, '').replace('</head>', `${early.join('')}</head>`));
}

/** The browser build in `folder`, made anew only when something changed since the last one. */
export async function ensureWebBuild(folder = 'dist', settings: Record<string, string> = {}): Promise<void> {
  const environment: NodeJS.ProcessEnv = { ...toolEnvironment, CI: '1', ...settings };
  const mark = join(folder, '.fingerprint');
  const current = fingerprint(environment);
  if (existsSync(mark) && readFileSync(mark, 'utf8') === current) return;
  rmSync(folder, { recursive: true, force: true });
  await run('npx', ['expo', 'export', '-p', 'web', '--output-dir', folder], { env: environment });
  if (!environment.EXPO_PUBLIC_ENTRY) letFirstScreenGoAhead(folder);
  writeFileSync(mark, current);
}

if (require.main === module) {
  ensureWebBuild(process.argv[2]).catch((error: Error) => {
    console.error(error.message);
    process.exit(1);
  });
}
