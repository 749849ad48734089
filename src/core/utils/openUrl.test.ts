/*
 * Runs one link of each kind through `openUrl` with `external` set, and checks that it either
 * reaches the system's `openURL` unchanged or is reported once instead.
 */
import * as crashReporting from '@/platform/crashReporting';
import * as linking from '@/platform/linking';
import { openUrl } from './openUrl';

test.each([
  ['https://shop.example/terms', true],
  ['mailto:help@shop.example', true],
  ['vrpl://rewards', true],
  ['/pages/legal/terms', true],
  ['intent://pay#Intent;scheme=bank;end', false],
  ['file:///data/cards.db', false],
])('%s is opened: %s', async (url, isOpened) => {
  const open = jest.spyOn(linking, 'openURL').mockResolvedValue();
  const report = jest.spyOn(crashReporting, 'captureException').mockReturnValue();
  await openUrl(url, true);
  expect(open.mock.calls).toEqual(isOpened ? [[url]] : []);
  // `openUrl` resolves either way, so the report is the sign of a refusal.
  expect(report).toHaveBeenCalledTimes(isOpened ? 0 : 1);
  jest.restoreAllMocks();
});
