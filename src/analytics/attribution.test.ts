/*
 * Checks which links, campaigns and click ids the attribution module passes on, and how often it
 * reports the installation. The platform modules are replaced by mocks, so no partner is started;
 * the listeners that the module registers are taken from the mocks and called by hand with made-up
 * results. The last test also goes through the app's storage, where the mark for a sent report is
 * kept.
 */
import { getAppsFlyerUID, initSdk, onDeepLink, onInstallConversionData } from '@/platform/attribution';
import { openURL } from '@/platform/linking';
import { clearSensitiveUserData } from '@/core/storage/appStorage';
import { configureAppsFlyer, handleEspDeepLink, isESPLink, sendAppsflyerID } from './attribution';
import { GAEventCatalog } from './catalogue/GAEventCatalog';
import { injectStoreToAnalytics } from './events/consentGate';

// The listener mocks only record what they are given, which is how a test gets hold of the
// callbacks.
jest.mock('@/platform/attribution', () => ({
  getAppsFlyerUID: jest.fn(async () => 'installation'),
  initSdk: jest.fn(async () => {}),
  onAppOpenAttribution: jest.fn(),
  onDeepLink: jest.fn(),
  onInstallConversionData: jest.fn(),
  setAdditionalData: jest.fn(),
  setOneLinkCustomDomains: jest.fn(async () => {}),
  setResolveDeepLinkURLs: jest.fn(async () => {}),
  logAttributionEvent: jest.fn(),
}));
jest.mock('@/platform/linking', () => ({ canOpenURL: async () => true, openURL: jest.fn(async () => {}) }));

const clicked = 'https://click.vorpla.example/abc';
const link = 'https://shop.vorpla.example/women';

test('only links of the e-mail service wait for the partner', () => {
  expect(isESPLink(clicked)).toBe(true);
  // The host decides, so a mention of the e-mail host in the query doesn't count.
  expect(isESPLink('https://evil.example/?u=click.vorpla.example')).toBe(false);
  // This can't be parsed as an address, which gives an empty host instead of an error.
  expect(isESPLink('vrpl')).toBe(false);
});

test.each([
  ['a click', { original_link: clicked, link }, true],
  ['a click before the installation', { original_link: clicked, link, isDeferred: true }, false],
  [
    'a click that leads to another short link',
    { original_link: clicked, link: 'https://x.onelink.me/1' },
    false,
  ],
  ['a link from elsewhere', { original_link: link, link }, false],
])('only what the partner has resolved is followed: %s', async (_, result, isFollowed) => {
  const openLink = jest.fn();
  await handleEspDeepLink(result, openLink);
  // The second argument, true, says that the link was resolved from a web link.
  expect(openLink.mock.calls).toEqual(isFollowed ? [[link, true]] : []);
});

test('without a place in the app a click opens outside', async () => {
  await handleEspDeepLink({ original_link: clicked, link });
  expect(openURL).toHaveBeenCalledWith(link);
});

test('links and campaigns reach the app, those of an installation once', async () => {
  const openLink = jest.fn();
  const onCampaign = jest.fn();
  const onClickId = jest.fn();
  // With true for withholding, the advertising id isn't read or shared.
  await configureAppsFlyer(openLink, onCampaign, true, onClickId);
  expect(initSdk).toHaveBeenCalledTimes(1);

  const opened = jest.mocked(onDeepLink).mock.calls[0][0];
  const installed = jest.mocked(onInstallConversionData).mock.calls[0][0];
  // As the result is deferred, the resolved e-mail link isn't followed too; only the deep link
  // value is opened.
  opened({
    data: { deep_link_value: 'vrpl://a', campaign: 'spring', isDeferred: true, original_link: clicked, link },
  });
  // Without is_first_launch the deep link is passed over, but the click id of this partner is
  // still reported.
  installed({ data: { deep_link_value: 'vrpl://b', media_source: 'impactradius_int', clickid: 'c' } });
  installed({ data: { deep_link_value: 'vrpl://b', is_first_launch: true } });
  expect(openLink.mock.calls).toEqual([
    ['vrpl://a', false],
    ['vrpl://b', false],
  ]);
  expect(onCampaign.mock.calls).toEqual([['spring']]);
  expect(onClickId.mock.calls).toEqual([['c']]);
});

test('a shopper is reported once until sign-out, a guest each time', async () => {
  const report = jest.spyOn(GAEventCatalog.Advertisement, 'AppsflyerIDReceived');
  let isGuestUser = true;
  injectStoreToAnalytics({ getState: () => ({ splashSlice: { isGuestUser } }) });
  await sendAppsflyerID('guest');
  await sendAppsflyerID('guest');
  isGuestUser = false;
  await sendAppsflyerID('ana');
  await sendAppsflyerID('ana');
  // Two reports for the guest and one for ana, whose second call finds the mark.
  expect(report).toHaveBeenCalledTimes(3);
  expect(getAppsFlyerUID).toHaveBeenCalledTimes(3);

  // Clearing the user's data removes the mark, so the next shopper on this installation is
  // reported again.
  await clearSensitiveUserData();
  await sendAppsflyerID('ben');
  expect(report).toHaveBeenLastCalledWith(
    expect.objectContaining({ user_uuid: 'ben', appsflyer_id: 'installation' }),
  );
});
