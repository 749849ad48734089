/*
 * Runs the game offers first as production, then as a demo. The order matters: a start is
 * remembered in the module and nothing here resets it, so `isInitialized` could not be false after
 * the demo part.
 */
import { playtime } from './playtime';
import { setUpStandIns } from './standIn';

const start = { userId: 'u', applicationProcessName: 'app', playtimeParams: { placement: '' } };

it('has no games in production, and starts only outside it', async () => {
  setUpStandIns({ isDemo: false, localBackEnd: '' });
  await expect(playtime.init('key', start)).rejects.toThrow();
  await expect(playtime.showCatalog()).rejects.toThrow();
  // Every way to open the catalogue must fail, while a plain question for campaigns gets an empty
  // list.
  await expect(playtime.showCatalogWithOptions({ userId: 'u' })).rejects.toThrow();
  expect(await playtime.getCampaigns({ userId: 'u' })).toEqual([]);
  expect(await playtime.isInitialized()).toBe(false);

  setUpStandIns({ isDemo: true, localBackEnd: '' });
  await playtime.init('key', start);
  expect(await playtime.isInitialized()).toBe(true);
  // Not told from "no games" otherwise.
  await expect(playtime.getCampaigns({ userId: 'u' })).rejects.toThrow();
});
