/*
 * Checks how shoppers reach the games: by the partner's module on Android, by a web page on iOS.
 * The module's two entry points are spied on, so each test reads what would have been started and
 * under which id. The platform is switched per test, as it decides the route.
 */
import * as device from '@/platform/device';
import { playtime } from '@/platform/playtime';
import { setGuestShopperUUID } from '@/core/storage/appStorage';
import { getPlacementFromUrl, initAdjoe, openCatalogueOf, resolveUserID } from './adjoe';

/**
 * The id stands here twice to show that only its first placeholder is filled.
 */
const wall = 'https://wall.example/?a={{idfa}}&u={{userUUID}}&again={{userUUID}}';
const catalogue = 'https://games.vorpla.example/catalog?placement=autumn';

const navigation = { navigate: jest.fn(), goBack: jest.fn() };
const dispatch = jest.fn();
const calls = {
  init: jest.spyOn(playtime, 'init'),
  catalogue: jest.spyOn(playtime, 'showCatalogWithOptions'),
};

// Jest lifts this above the imports, so the code under test gets limited tracking, and the
// advertising id in the address stays empty.
jest.mock('@/platform/tracking', () => ({ getAdvertisingInfo: async () => ({ isLimited: true }) }));

function playOn(platform: 'android' | 'ios') {
  jest.replaceProperty(device, 'phonePlatform', platform);
}

// Clearing forgets earlier calls, which the counts below rely on. The resolved values keep the
// spies from calling the real module.
beforeEach(() => {
  jest.clearAllMocks();
  calls.init.mockResolvedValue();
  calls.catalogue.mockResolvedValue();
});

test.each(['android', 'ios'] as const)(
  'on %s nobody without an id of their own gets to the games',
  async (platform) => {
    playOn(platform);
    await initAdjoe(wall, '', dispatch, navigation);
    await initAdjoe('earn_tab', '', dispatch);
    await openCatalogueOf(catalogue, '', dispatch);
    expect([calls.init, calls.catalogue, navigation.navigate].map((call) => call.mock.calls)).toEqual([
      [],
      [],
      [],
    ]);
  },
);

// The order counts: the first check needs storage without a guest id. The last shows that a stored
// guest id doesn't replace a member's own.
test('a guest plays under the id that the service gave them', async () => {
  expect(await resolveUserID(true, 'profile')).toBe('');
  await setGuestShopperUUID('guest-1');
  expect(await resolveUserID(true, 'profile')).toBe('guest-1');
  expect(await resolveUserID(false, 'profile')).toBe('profile');
});

// The link's placement goes to the start of the module, while the catalogue itself opens with
// 'earn_tab'. A bare word or an address without the parameter gives no placement.
test('on Android a link to the catalogue starts the partner and opens it for the earn tab', async () => {
  playOn('android');
  await openCatalogueOf(catalogue, 'ava', dispatch);
  expect(calls.init.mock.calls[0][1]).toMatchObject({
    userId: 'ava',
    playtimeParams: { placement: 'autumn' },
  });
  expect(calls.catalogue).toHaveBeenCalledWith({ userId: 'ava', params: { placement: 'earn_tab' } });
  expect([getPlacementFromUrl('autumn'), getPlacementFromUrl('https://a.example/?b=c')]).toEqual([
    undefined,
    undefined,
  ]);
});

// The slash in the id is encoded as %2F, so it can't alter the address. The count of one at the
// end still includes the first page: the javascript: address added none.
test('on iOS the offer wall opens as a page, with the ids filled in once', async () => {
  playOn('ios');
  await initAdjoe(wall, 'a/b', dispatch, navigation, false);
  expect(navigation.navigate).toHaveBeenCalledWith('WebBrowser', {
    website: 'https://wall.example/?a=&u=a%2Fb&again={{userUUID}}',
    displayCardButton: false,
  });
  expect(calls.init).not.toHaveBeenCalled();

  await initAdjoe('javascript:alert(1)', 'ava', dispatch, navigation, false);
  expect(navigation.navigate).toHaveBeenCalledTimes(1);
});
