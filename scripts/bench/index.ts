import { startTestServer } from '../../server/testing';
import { ensureWebBuild } from '../webBuild';
import { launch, newPage, SLOWER } from './browser';
import { measureOrders, ORDERS } from './orders';
import { measureStartUp } from './startUp';

/** `npm run bench`: how quick the app is, against a bare app of the same stack, in a browser slowed to a cheap phone. */

const build = async (folder: string, entry = '') => {
  await ensureWebBuild(folder, { SKIP_LOTTIE: 'yes', EXPO_PUBLIC_ENTRY: entry });
  return startTestServer({ buildFolder: folder, orders: ORDERS });
};

async function main(): Promise<void> {
  const app = await build('dist-bench/app');
  const bare = await build('dist-bench/bare', 'bare');
  const events = await build('dist-bench/events', 'events');
  const browser = await launch();

  const start = await measureStartUp(browser, { app: app.url, bare: bare.url });
  const page = await newPage(browser, { isSlow: false });
  await page.goto(events.url);
  await page.waitForFunction('globalThis.eventCost !== undefined');
  const eventCost = (await page.evaluate('globalThis.eventCost')) as number;
  const orders = await measureOrders(browser, app.url);

  const times = (ratio: number) => `${ratio.toFixed(2)} × the bare app`;
  // The browser reports no task that is shorter.
  const longestTask = orders.longestTask ? `${Math.round(orders.longestTask)} ms` : 'under 50 ms';
  const rows = [
    ['start until a press is answered', times(start.answered), '1.3'],
    ['the same, best of all rounds', times(start.bestAnswered), ''],
    ['start until the phone form stands', times(start.phoneForm), ''],
    ['script that the first screen runs', times(start.scripts), ''],
    ['logging one event', `${eventCost.toFixed(3)} ms`, '0.2 ms'],
    ['longest task while scrolling 1,000 orders', longestTask, '100 ms'],
    ['press on an order until its header shows', `${Math.round(orders.opening)} ms`, '100 ms'],
  ];
  console.log(`Processor slowed ${SLOWER} times, but for the events.\n`);
  for (const [what, measured, limit] of rows)
    console.log(`${what.padEnd(44)}${measured.padEnd(28)}${limit && `at most ${limit}`}`);

  await browser.close();
  await Promise.all([app.stop(), bare.stop(), events.stop()]);
}

main().catch((error: Error) => {
  console.error(error);
  process.exit(1);
});
