/*
 * Checks a production build from the outside, by running the Expo command line as a child process
 * and reading what it answers. The configuration part makes sure that bad settings are refused,
 * then compares the native manifests with the lists written here. The bundle part exports the app
 * and searches code and source maps for traces of demos. Both put what they find into one shared
 * list, which is printed at the end and decides the exit code. A command that should work and
 * doesn't throws instead, since nothing is left to check.
 */
import { spawnSync } from 'node:child_process';
import { existsSync, mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { dependencies } from '../package.json';
import { isWindows, toolEnvironment } from './run';
import { filesOf } from './webBuild';

/** `npm run check:production [config|bundles]`: what a store would get, which no test and no journey ever runs. */

const production = {
  STAGE: 'PRODUCTION',
  SERVICE_DOMAIN: 'service.test',
  GOOGLE_CLIENT_ID: '1234-abcd',
  // Development switches, as if they were left over in the shell: a production build has to ignore them.
  SKIP_RC: 'yes',
  SKIP_LOTTIE: 'yes',
  IS_E2E: 'yes',
  TOGGLES: '-earnTabEnabled',
};

/** All that the Android app may ask for. A new one is a decision, not a package's side effect. */
const PERMISSIONS = `
  ACCESS_COARSE_LOCATION ACCESS_FINE_LOCATION ACCESS_NETWORK_STATE ACCESS_WIFI_STATE AD_ID CAMERA INTERNET
  POST_NOTIFICATIONS READ_CONTACTS RECEIVE_BOOT_COMPLETED USE_BIOMETRIC USE_FINGERPRINT VIBRATE`;

/** The same for iOS, which ends an app that asks without a text. */
const USAGE_TEXTS = `
  NSCameraUsageDescription NSContactsUsageDescription NSFaceIDUsageDescription
  NSLocationAlwaysAndWhenInUseUsageDescription NSLocationWhenInUseUsageDescription NSMicrophoneUsageDescription
  NSMotionUsageDescription NSPhotoLibraryAddUsageDescription NSPhotoLibraryUsageDescription
  NSUserTrackingUsageDescription`;

/** Texts by which demos show in a bundle. Each has to be in the sources, or looking for it would prove nothing. */
const DEMO_MARKS = [
  'Storybook',
  '4242 4242 4242 4242',
  'Use a test card',
  'ava.reed@example.com',
  'Harborview Bank',
  'The demo has no support team',
  'The demo has no games to install',
  'replay.example.com',
  'local-games',
];
/**
 * Tried on the module paths in the source maps, whereas the marks above are looked for in the code
 * itself.
 */
const DEMO_FILES = /\/src\/(catalogue|testing)\/|\/server\/|sampleReceipt/;

/**
 * Gathered rather than thrown, so that one run tells everything that is wrong.
 */
const faults: string[] = [];
const words = (text: string) => text.trim().split(/\s+/);

/**
 * Goes by truthiness: a missing value, such as an absent plist entry, is a fault just as false is.
 */
function check(holds: unknown, fault: string): void {
  if (!holds) faults.push(fault);
}

/**
 * Compares as sets, in both directions: order and repeats don't matter. Found A, A, C against
 * wanted A, B gives two faults, "C isn't expected" and "B is missing".
 */
function checkSame(what: string, found: string[], wanted: string[]): void {
  for (const name of new Set(found)) check(wanted.includes(name), `${what}: ${name} isn't expected`);
  for (const name of wanted) check(found.includes(name), `${what}: ${name} is missing`);
}

/**
 * The given settings come last and so win over the shell's. Output is kept up to 2 ** 26 bytes (64
 * MiB), because Node ends a child that writes more than its limit.
 */
function expo(args: string[], settings: Record<string, string>) {
  const { status, stdout, stderr } = spawnSync('npx', ['expo', ...args], {
    env: { ...toolEnvironment, CI: '1', ...settings },
    encoding: 'utf8',
    shell: isWindows,
    maxBuffer: 2 ** 26,
  });
  // `stdout` is also handed out alone, since a warning from stderr in the middle would break the
  // parsing of its JSON.
  return { isGood: status === 0, stdout, output: stdout + stderr };
}

/**
 * Each case spoils the good production settings in one respect and needs the command to fail.
 */
function checkRefusals(): void {
  for (const [settings, reason] of [
    [{ STAGE: 'production' }, 'has to be one of'],
    [{ SERVICE_DOMAIN: '' }, 'needs a bare domain'],
    [{ STAGE: 'STAGING', SERVICE_DOMAIN: 'https://service.test' }, 'needs a bare domain'],
    [{ UPDATES_URL: 'https://updates.test', UPDATES_CERTIFICATE: '' }, 'only with their certificate'],
  ] as const) {
    // Failing isn't enough: the output has to hold the reason too, or a crash over something else
    // would pass for a refusal.
    const { isGood, output } = expo(['config'], { ...production, ...settings });
    check(!isGood && output.includes(reason), `${JSON.stringify(settings)} isn't refused in words`);
  }
}

/**
 * An XML element as the config's JSON gives it, with its attributes under `$`.
 */
type Tag = { $: Record<string, string> };
type WayIn = Tag & { 'intent-filter'?: { data?: Tag[]; category?: Tag[] }[] };
type Manifest = {
  'uses-permission': Tag[];
  application: (Tag & { activity: WayIn[]; 'activity-alias': WayIn[] })[];
};
type InfoPlist = Record<string, unknown> & {
  CFBundleURLTypes: { CFBundleURLSchemes: string[] }[];
  NSAppTransportSecurity: Record<string, boolean>;
};
/**
 * Just the parts of the introspected config that are read below; the cast checks nothing at run
 * time.
 */
type Resolved = {
  android: { googleServicesFile?: string };
  locales: Record<string, { ios: Record<string, string> }>;
  extra: { buildSettings: Record<string, string> };
  _internal: { modResults: { android: { manifest: { manifest: Manifest } }; ios: { infoPlist: InfoPlist } } };
};

/** The native build adds these to the app's own. */
function permissionsOfPackages(): string[] {
  // Reads the manifests of direct dependencies only, by a path relative to the working directory,
  // so this has to run from the project's root. A package without an Android manifest there is
  // passed over.
  return Object.keys(dependencies)
    .map((name) => join('node_modules', name, 'android/src/main/AndroidManifest.xml'))
    .filter(existsSync)
    .flatMap((file) => [
      ...readFileSync(file, 'utf8').matchAll(/<uses-permission[^>]+?android:name="([^"]+)"/g),
    ])
    .map(([, name]) => name);
}

function checkAndroid(manifest: Manifest): void {
  const own = manifest['uses-permission'].map(({ $ }) => $);
  // An entry marked `remove` takes a permission away, including one that a package brings. Its
  // name is therefore filtered out of both lists, and the entry itself isn't counted as asking.
  const removed = own.filter((one) => one['tools:node'] === 'remove').map((one) => one['android:name']);
  const asked = [...own.map((one) => one['android:name']), ...permissionsOfPackages()]
    .filter((name) => !removed.includes(name))
    .map((name) => name.replace(/.*\./, ''));
  // Only the part after the last dot is compared: "android.permission.CAMERA" counts as "CAMERA".
  checkSame('Android permissions', asked, words(PERMISSIONS));

  const [application] = manifest.application;
  const [main] = application.activity.filter(({ $ }) => $['android:name'] === '.MainActivity');
  // A link without a host keeps its colon, so a bare scheme reads "vrpl:" and a web link
  // "https:shop.service.test".
  const links = (main['intent-filter'] ?? [])
    .flatMap((filter) => filter.data ?? [])
    .map(({ $ }) => `${$['android:scheme']}:${$['android:host'] ?? ''}`);
  checkSame('Android links', links, [
    'vrpl:',
    'com.googleusercontent.apps.1234-abcd:',
    'https:www.service.test',
    'https:shop.service.test',
  ]);
  const shownIcons = [...application.activity, ...application['activity-alias']]
    .filter(({ $, 'intent-filter': filters = [] }) => {
      // An activity or alias shows an icon if it has the launcher category and isn't switched off;
      // without an `enabled` attribute it counts as on.
      const isIcon = filters.some(({ category = [] }) =>
        category.some((one) => one.$['android:name'] === 'android.intent.category.LAUNCHER'),
      );
      return isIcon && $['android:enabled'] !== 'false';
    })
    .map(({ $ }) => $['android:name']);
  checkSame('Android icons of a new phone', shownIcons, ['.MainActivityClassic']);
  check(application.$['android:usesCleartextTraffic'] !== 'true', 'Android allows plain HTTP');
  const { 'android:fullBackupContent': older, 'android:dataExtractionRules': newer } = application.$;
  // Two attributes because Android 12 and later read the extraction rules and older versions the
  // full-backup content; both have to name the secure store.
  const leavesKeysOut = older?.includes('secure_store') && newer?.includes('secure_store');
  check(leavesKeysOut, "Android's backup doesn't leave out what is kept secret");
}

function checkIos(plist: InfoPlist, locales: Resolved['locales']): void {
  const usagesIn = (texts: object) => Object.keys(texts).filter((key) => key.endsWith('UsageDescription'));
  checkSame('iOS usage texts', usagesIn(plist), words(USAGE_TEXTS));
  for (const key of usagesIn(plist)) {
    // A text that differs from the app's English one has come from elsewhere, such as a package's
    // default.
    check(plist[key] === locales.en.ios[key], `${key} isn't the app's own text`);
    const texts = ['en', 'es', 'fr'].map((language) => locales[language].ios[key]).filter(Boolean);
    // Three different texts are needed: a missing one is dropped by the filter and a copied one
    // merges in the set, so English repeated as French gives 2 and fails.
    check(new Set(texts).size === 3, `${key} isn't there in every language`);
  }
  const schemes = plist.CFBundleURLTypes.flatMap((type) => type.CFBundleURLSchemes);
  checkSame('iOS schemes', schemes, ['vrpl', 'com.vorpla.shopper']);
  check(!Object.values(plist.NSAppTransportSecurity).includes(true), 'iOS allows plain HTTP');
  check(plist.UIApplicationSceneManifest, 'iOS 27 ends the app, which has no scenes');
}

function checkConfig(): void {
  // First the refusals, then one good configuration, whose introspected form holds the native
  // manifests as the config plugins leave them.
  checkRefusals();
  const settings = { ...production, GOOGLE_SERVICES_FILE: './push.json' };
  const { isGood, stdout, output } = expo(['config', '--type', 'introspect', '--json'], settings);
  if (!isGood) throw new Error(output);
  const { android, locales, extra, _internal } = JSON.parse(stdout) as Resolved;
  checkAndroid(_internal.modResults.android.manifest.manifest);
  checkIos(_internal.modResults.ios.infoPlist, locales);
  check(android.googleServicesFile === './push.json', "The push service's file isn't taken");
  // Most of these are switched on in `production`, so an empty string here shows that the build
  // ignored them. An undefined value fails as well.
  for (const name of ['LOCAL_BACK_END', 'SKIP_RC', 'SKIP_LOTTIE', 'IS_E2E', 'TOGGLES']) {
    check(extra.buildSettings[name] === '', `${name} is set`);
  }
  const isMadeUp = extra.buildSettings.PREMIUM_SUPPORT_PHONE.includes('555-01');
  check(!isMadeUp, 'Members are led to call a made-up number');
}

/** Besides the marks, whatever a stand-in calls "demo-…". */
function demoTexts(): string[] {
  // Tests are left out, so a mark that lives on only in a test is reported as marking nothing.
  const sources = filesOf('src')
    .filter((file) => /\.tsx?$/.test(file) && !file.includes('.test.'))
    .map((file) => readFileSync(file, 'utf8'))
    .join('\n');
  for (const mark of DEMO_MARKS) check(sources.includes(mark), `"${mark}" marks no demo any more`);
  // The look-behind wants a single quote or backtick in front and leaves it out of the match:
  // 'demo-card' yields demo-card. The set drops repeats.
  return [...new Set([...DEMO_MARKS, ...(sources.match(/(?<=['`])demo-[a-z-]+/g) ?? [])])];
}

function checkBundles(folder: string): void {
  const { isGood, output } = expo(['export', '--source-maps', '--output-dir', folder], production);
  if (!isGood) throw new Error(output);
  const texts = demoTexts();
  for (const platform of ['web', 'android', 'ios']) {
    const files = filesOf(join(folder, '_expo/static/js', platform));
    // Latin-1 turns each byte into one character, so binary Hermes bytecode can be searched like
    // text. That finds plain ASCII marks; an accented one would be missed.
    const read = (ending: RegExp) =>
      files.filter((file) => ending.test(file)).map((file) => readFileSync(file, 'latin1'));
    const code = read(/\.(js|hbc)$/).join('\n');
    const modules = read(/\.map$/).flatMap((map) => (JSON.parse(map) as { sources: string[] }).sources);
    // Guards the searches below, which would all succeed on an empty or wrong folder: both a
    // call's path in the code and a core module in the maps have to be there.
    const isApp =
      code.includes('/v5/shopper/auth/status') && modules.some((name) => name.includes('/src/core/'));
    check(isApp, `${platform}: the app wasn't found in its bundle`);
    for (const text of texts) check(!code.includes(text), `${platform}: the bundle holds "${text}"`);
    // Packages are skipped, as their own folders may well be called "server" or "testing".
    for (const name of modules.filter((one) => !one.includes('node_modules'))) {
      check(!DEMO_FILES.test(name), `${platform}: the bundle holds ${name}`);
    }
  }
}

/**
 * Without an argument both parts run.
 */
const [only] = process.argv.slice(2);
const folder = mkdtempSync(join(tmpdir(), 'production-'));
try {
  if (only !== 'bundles') checkConfig();
  if (only !== 'config') checkBundles(folder);
} finally {
  // Runs after a throw too. The exit has to stay below this block, because `process.exit` inside
  // it would end the process before the folder is removed.
  rmSync(folder, { recursive: true, force: true });
}
console.log(faults.join('\n') || 'The production build is in order.');
process.exit(faults.length ? 1 : 0);
