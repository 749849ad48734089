/*
 * Tests what happens to a page load, depending on the place it starts from, and how a credited
 * link is built. One table covers the verdicts; each row pairs a request with an ordinary store
 * page, the checkout or a search page. The last two places are copies of the first with another
 * `from`, so that a row shows just what its verdict depends on.
 */
import { ConfigMap } from '@/core/config/configMap';
import { createSovrnAffiliationLink } from '../model/affiliateLinks';
import { judgeLoad } from './loadGuard';

const { checkout, clickTracking, documents, googleURL, youtubeEmbedBaseURL } = ConfigMap.getCurrent().urls;
const site = 'https://www.shoes.example.com';
const search = `${googleURL}/search?q=shoes`;
const place = { from: site, site, allowsOutside: true, isAffiliationOn: true };
/**
 * Only a step that begins below the checkout's address can be sent outside, so changing `from` is
 * enough to turn the usual place into a payment.
 */
const paying = { ...place, from: `${checkout}/purchase?id=1` };
const searching = { ...place, from: search };
/**
 * Uses the same function as `judgeLoad`, so the table tests when a link is credited, not how it
 * looks; the last test does that.
 */
const by = (url: string) => ({ by: createSovrnAffiliationLink(url) });

test.each([
  ['a page of the store', { url: `${site}/cart` }, place, 'load'],
  ['a page of another site', { url: 'https://news.example.org' }, place, 'load'],
  ['a step within the checkout', { url: `${checkout}/done` }, paying, 'load'],
  ['the checkout’s way back to the store', { url: 'https://shoes.example.com/thanks' }, paying, 'load'],
  ['a counted link', { url: `${clickTracking}?to=1` }, paying, 'load'],
  ['a link away from the checkout', { url: 'https://news.example.org' }, paying, 'outside'],
  ['a look-alike of the store', { url: `https://evil.net/?u=${site}` }, paying, 'outside'],
  ['a frame in the checkout', { url: 'https://bank.example.org', isTopFrame: false }, paying, 'load'],
  ['a document in a frame there', { url: `${documents}/1`, isTopFrame: false }, paying, 'outside'],
  [
    'the same link while that is off',
    { url: 'https://news.example.org' },
    { ...paying, allowsOutside: false },
    'load',
  ],
  ['an embedded video', { url: `${youtubeEmbedBaseURL}/abc`, isTopFrame: false }, place, 'refuse'],
  [
    'a search result',
    { url: 'http://hats.example.com/?a=1&b=2' },
    searching,
    by('http://hats.example.com/?a=1&b=2'),
  ],
  ['the next page of the search', { url: `${search}&start=10` }, searching, 'load'],
  ['an empty page', { url: 'about:blank' }, searching, 'load'],
  [
    'an ad in a frame of the search',
    { url: 'https://ads.example.com', isTopFrame: false },
    searching,
    'load',
  ],
  ['a result while nothing is credited', { url: site }, { ...searching, isAffiliationOn: false }, 'load'],
])('%s', (_, request, from, verdict) => {
  // The request is spread last, so a row counts as the top frame unless it says otherwise.
  expect(judgeLoad({ isTopFrame: true, ...request }, from)).toEqual(verdict);
});

test('the credited step isn’t credited again', () => {
  const link = createSovrnAffiliationLink('http://hats.example.com/?a=1&b=2');
  // The result's own query must be encoded within `u`. Left bare, its `&b=2` would become a
  // parameter of the link and show up as a third key.
  expect([...new URL(link).searchParams.keys()]).toEqual(['u', 'key']);
  expect(new URL(link).searchParams.get('u')).toBe('https://hats.example.com/?a=1&b=2');
  // Neither the link itself nor the shop it leads to is credited when the step starts from that
  // link. Otherwise its redirect would be turned into a new link again and again.
  expect(judgeLoad({ url: link, isTopFrame: true }, { ...place, from: link })).toBe('load');
  expect(judgeLoad({ url: 'https://hats.example.com', isTopFrame: true }, { ...place, from: link })).toBe(
    'load',
  );
  expect(createSovrnAffiliationLink('')).toBe('');
  expect(createSovrnAffiliationLink('hats.example.com')).toContain('https%3A%2F%2Fhats.example.com');
});
