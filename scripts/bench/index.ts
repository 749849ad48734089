import { parseArgs } from 'node:util';
import type { Browser } from '@playwright/test';
import { startTestServer } from '../../server/testing';
import { ensureWebBuild } from '../webBuild';
import { launch, newPage, SLOWER } from './browser';
import { MAP_OFFERS, measureMap } from './map';
import { measureMemory } from './memory';
import { measureOrders, ORDERS, VISITS } from './orders';
import { measurePresses } from './presses';
import { measureProducts } from './products';
import { isOver, printRow, type Row } from './rows';
import { measureShop } from './shop';
import * as starts from './startUp';

/**
 * `npm run bench`: how quick the app is, against a bare app of the same stack, in a browser slowed to a cheap phone. It
 * fails if a limit isn't met. `npm run bench -- signed-in form --rounds 3` takes only some measures, in fewer rounds.
 */

const MEASURES = [
  'button',
  'form',
  'signed-in',
  'splash',
  'events',
  'presses',
  'orders',
  'shop',
  'products',
  'map',
  'memory',
] as const;
type Measure = (typeof MEASURES)[number];

const BUILDS = {
  app: { SKIP_LOTTIE: 'yes', EXPO_PUBLIC_ENTRY: '' },
  splash: { SKIP_LOTTIE: '', EXPO_PUBLIC_ENTRY: '' },
  bare: { SKIP_LOTTIE: 'yes', EXPO_PUBLIC_ENTRY: 'bare' },
  events: { SKIP_LOTTIE: 'yes', EXPO_PUBLIC_ENTRY: 'events' },
};

const servers: { stop: () => Promise<void> }[] = [];

async function serve(
  build: keyof typeof BUILDS,
  options: { orders?: number; offers?: number } = {},
): Promise<string> {
  const buildFolder = `dist-bench/${build}`;
  await ensureWebBuild(buildFolder, BUILDS[build]);
  const server = await startTestServer({ buildFolder, hasTierAlerts: false, ...options });
  servers.push(server);
  return server.url;
}

async function startRows(browser: Browser, wanted: Measure[], rounds: number): Promise<Row[]> {
  const button = wanted.includes('button') && starts.startByTheButton(await serve('app'));
  const form = wanted.includes('form') && starts.startOnThePhoneForm(await serve('app'));
  const signedIn = wanted.includes('signed-in') && (await starts.signedInStart(browser, await serve('app')));
  const splash = wanted.includes('splash') && (await starts.signedInStart(browser, await serve('splash')));
  const chosen = [button, form, signedIn, splash].filter((start) => start !== false);
  if (chosen.length === 0) return [];

  const bare = starts.bareStart(await serve('bare'));
  const medianOf = await starts.measureInTurn(browser, [bare, ...chosen], rounds);
  const bareTime = medianOf(bare, 'answered');
  const times = (what: string, start: starts.Start, figure: string, limit?: number): Row => ({
    what,
    value: medianOf(start, figure) / bareTime,
    unit: '× the bare app',
    digits: 2,
    limit,
  });

  const rows: Row[] = [{ what: 'the bare app, first press answered', value: bareTime, unit: 'ms' }];
  if (button) {
    rows.push(times('first press answered', button, 'answered', 1.3));
    rows.push(times('phone form, by the button', button, 'phoneForm', 2.4));
  }
  if (form) rows.push(times('phone form, opened directly', form, 'phoneForm', 2.3));
  if (signedIn) {
    const megabytes = medianOf(signedIn, 'scriptBytes') / 1e6;
    rows.push(
      times('signed in, first tab’s content painted', signedIn, 'painted', 3),
      { what: 'script fetched until then', value: megabytes, unit: 'MB', digits: 2, limit: 5 },
      { what: 'calls sent until then', value: medianOf(signedIn, 'calls'), unit: '' },
    );
  }
  if (splash) rows.push(times('signed in, with the splash animation', splash, 'painted'));
  return rows;
}

async function eventRows(browser: Browser): Promise<Row[]> {
  const url = await serve('events');
  const page = await newPage(browser, { isSlow: false });
  await page.goto(url);
  await page.waitForFunction('globalThis.eventCost !== undefined');
  const value = (await page.evaluate('globalThis.eventCost')) as number;
  await page.context().close();
  return [{ what: 'logging one event (not slowed)', value, unit: 'ms', digits: 3, limit: 0.2 }];
}

const taskRow = (meanwhile: string, longestTask: number): Row => ({
  what: `longest task while ${meanwhile}`,
  value: longestTask,
  unit: 'ms',
  limit: 100,
  // The browser reports no task that is shorter.
  text: longestTask ? undefined : 'under 50 ms',
});

const scrollRow = (what: string, longestTask: number) => taskRow(`scrolling ${what}`, longestTask);

async function orderRows(browser: Browser): Promise<Row[]> {
  const { longestTask, opening } = await measureOrders(browser, await serve('app', { orders: ORDERS }));
  return [
    scrollRow('1,000 orders', longestTask),
    { what: 'press on an order until its header shows', value: opening, unit: 'ms', limit: 120 },
  ];
}

async function pressRows(browser: Browser): Promise<Row[]> {
  const times = await measurePresses(browser, await serve('app'));
  const row = (what: string, value: number, limit: number): Row => ({ what, value, unit: 'ms', limit });
  return [
    row('press on the orders tab until a row shows', times.orders, 300),
    row('press on the shop’s tab, back to it', times.shop, 250),
    row('press on a store until its frame shows', times.store, 400),
  ];
}

async function memoryRows(browser: Browser): Promise<Row[]> {
  const { growth, megabytes } = await measureMemory(browser, await serve('app'));
  return [
    {
      what: 'memory after 20 rounds through the app',
      value: growth,
      unit: '× after 2',
      digits: 2,
      limit: 1.2,
    },
    { what: 'script heap then', value: megabytes, unit: 'MB' },
  ];
}

async function productRows(browser: Browser): Promise<Row[]> {
  const { longestTask, mostCards, letter, heart } = await measureProducts(browser, await serve('app'));
  return [
    scrollRow('over 500 products', longestTask),
    // A screen holds six of them.
    { what: 'most product cards mounted meanwhile', value: mostCards, unit: '', limit: 48 },
    { what: 'a typed letter until it is painted', value: letter, unit: 'ms', limit: 100 },
    { what: 'press on a heart until it is painted', value: heart, unit: 'ms', limit: 100 },
  ];
}

function readArguments(): { wanted: Measure[]; rounds: number } {
  const { positionals, values } = parseArgs({
    allowPositionals: true,
    options: { rounds: { type: 'string', default: '9' } },
  });
  const wanted = MEASURES.filter((measure) => positionals.length === 0 || positionals.includes(measure));
  const unknown = positionals.find((name) => !wanted.includes(name as Measure));
  if (unknown) throw new Error(`There is no measure "${unknown}". There are: ${MEASURES.join(', ')}.`);
  const rounds = Number(values.rounds);
  if (!Number.isInteger(rounds) || rounds < 1) throw new Error('--rounds takes a whole number from 1 on.');
  return { wanted, rounds };
}

async function main(): Promise<void> {
  const { wanted, rounds } = readArguments();
  const browser = await launch();
  const measures: Partial<Record<Measure, () => Promise<Row[]>>> = {
    events: () => eventRows(browser),
    presses: () => pressRows(browser),
    orders: () => orderRows(browser),
    shop: async () => [scrollRow('the shop', await measureShop(browser, await serve('app')))],
    products: () => productRows(browser),
    map: async () => [
      taskRow(
        `moving a map of ${MAP_OFFERS} offers`,
        await measureMap(browser, await serve('app', { offers: MAP_OFFERS })),
      ),
    ],
    memory: () => memoryRows(browser),
  };
  const taken = wanted.flatMap((measure) => measures[measure] ?? []);

  console.log(`\nProcessor slowed ${SLOWER} times. Starts: the median of ${rounds}; orders: of ${VISITS}.\n`);
  const all: Row[] = [];
  // Printed as they come: one measure that breaks down doesn't take the others along.
  for (const take of [() => startRows(browser, wanted, rounds), ...taken]) {
    const rows = await take();
    rows.forEach(printRow);
    all.push(...rows);
  }
  await browser.close();
  await Promise.all(servers.map((server) => server.stop()));
  if (all.some(isOver)) process.exitCode = 1;
}

main().catch((error: Error) => {
  console.error(error);
  process.exit(1);
});
