import { execFile } from 'node:child_process';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { promisify } from 'node:util';
import { start } from './run';

/**
 * `npm run android`. "localhost" on a phone or an emulator is that device itself, so each one that is attached, also
 * later on, gets the local back end's port led to this machine.
 */

const port = `tcp:${process.env.PORT ?? 10000}`;
const sdk = process.env.ANDROID_HOME ?? process.env.ANDROID_SDK_ROOT;
const adb = (...args: string[]) =>
  promisify(execFile)(sdk ? join(sdk, 'platform-tools', 'adb') : 'adb', args);

async function leadPortHere(): Promise<void> {
  const { stdout } = await adb('devices');
  for (const [, device] of stdout.matchAll(/^(\S+)\s+device\s*$/gm)) {
    const known = await adb('-s', device, 'reverse', '--list');
    if (!known.stdout.includes(port)) await adb('-s', device, 'reverse', port, port);
  }
}

async function keepPortLedHere(): Promise<never> {
  let lastComplaint = '';
  for (;;) {
    await leadPortHere().catch(({ message }: Error) => {
      if (message !== lastComplaint)
        console.warn(`The device can't reach the local back end yet: ${message}`);
      lastComplaint = message;
    });
    await pause(2000);
  }
}

// With a network, unlike the other tools: the first native build fetches what it needs.
start('npx', ['expo', 'run:android', ...process.argv.slice(2)], { env: process.env }).on('exit', (code) =>
  process.exit(code ?? 1),
);
if ((process.env.STAGE || 'LOCAL') === 'LOCAL') keepPortLedHere();
