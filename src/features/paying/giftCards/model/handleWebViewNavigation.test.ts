/*
 * Checks for each kind of link whether the web view loads it, hands it to `openUrl` or also
 * enables going back. Each row gives the requested page, the current page, the switches and the
 * outcome, and the hosts are fixed so that the rows don't depend on the real configuration.
 */
import { ConfigMap } from '@/core/config/configMap';
import { openUrl } from '@/core/utils/openUrl';
import { handleWebViewNavigation } from './handleWebViewNavigation';

jest.mock('@/core/utils/openUrl', () => ({ openUrl: jest.fn() }));

/**
 * Taken before `getCurrent` is replaced, so the replacement can build on the real values.
 */
const config = ConfigMap.getCurrent();
const agreement = 'https://legal.vorpla.example';
const hosts = {
  documents: 'https://pdf.vorpla.example',
  checkout: 'https://checkout.vorpla.example',
  clickTracking: 'https://click.vorpla.example',
};
const store = 'https://store.example/terms';

beforeEach(() => {
  // Calls would otherwise add up from row to row.
  jest.mocked(openUrl).mockClear();
  const userAgreementUrl = { ...config.legalUrls.userAgreementUrl, domain: agreement };
  jest.spyOn(ConfigMap, 'getCurrent').mockReturnValue({
    ...config,
    urls: { ...config.urls, ...hosts },
    legalUrls: { ...config.legalUrls, userAgreementUrl },
  });
});

type Switches = { downloads?: boolean; external?: boolean };
const both = { downloads: true, external: true };

// Some rows put a known host in the query or extend the agreement's host with another ending:
// neither may count as being under it.
test.each<[string, string, Switches, 'phone' | 'tab' | 'loads' | 'loadsWithBack']>([
  [`${hosts.documents}/a.pdf`, hosts.checkout, both, 'phone'],
  [`${hosts.documents}/a.pdf`, hosts.checkout, { external: true }, 'loads'],
  [`${store}?from=${hosts.documents}`, hosts.checkout, both, 'loads'],
  [store, `${agreement}/user`, both, 'tab'],
  [`${store}?back=${hosts.checkout}`, agreement, both, 'tab'],
  [store, agreement, {}, 'loadsWithBack'],
  ['http://store.example', agreement, both, 'loadsWithBack'],
  [`${hosts.checkout}/1`, agreement, both, 'loadsWithBack'],
  [`${hosts.clickTracking}/1`, agreement, both, 'loadsWithBack'],
  [store, `${agreement}.evil.example`, both, 'loads'],
  [store, '', both, 'loads'],
])('%s from %s with %j: %s', (url, current, { downloads = false, external }, outcome) => {
  const setBack = jest.fn();
  // With the switch off, no flags are passed at all, which covers missing remote flags too.
  const flags = external ? { mobile_webview_allow_external_navigation: true } : undefined;
  expect(handleWebViewNavigation(downloads, url, current, flags, setBack)).toBe(outcome.startsWith('loads'));
  // Only documents pass `true` as the second argument.
  const opened = { phone: [[url, true]], tab: [[url]], loads: [], loadsWithBack: [] };
  expect(jest.mocked(openUrl).mock.calls).toEqual(opened[outcome]);
  expect(setBack.mock.calls).toEqual(outcome === 'loadsWithBack' ? [[true]] : []);
});
