/*
 * Tests the functions that open, close, change, save and restore tabs. They take the time as an
 * argument, so a fixed moment makes ids and dates predictable. Stored tabs are made by a full
 * round through `toSaved`, JSON and `fromSaved`, which tests the kept format along with the rules.
 */
import { ConfigMap } from '@/core/config/configMap';
import {
  closeTab,
  fromSaved,
  noTabs,
  openTab,
  restoreTabs,
  selectTab,
  toSaved,
  updateTab,
} from './tabHelpers';

const NOW = Date.parse('2026-03-01T10:00:00.000Z');
const shoes = 'https://www.shoes.example.com/';
const hats = 'https://hats.example.com/';
const handOver = `${ConfigMap.getCurrent().urls.vorplaPayAPI}/v4/users/client-token`;
/**
 * Opens each address one millisecond after the one before, so the ids run `tab-${NOW}`, `tab-${NOW
 * + 1}` and so on, and the last page is the active one.
 */
const opened = (...urls: string[]) =>
  urls.reduce((state, url, index) => openTab(state, url, NOW + index), noTabs);
const urlsOf = ({ tabs }: typeof noTabs) => tabs.map(({ url }) => url);
const savedText = (...urls: string[]) => JSON.stringify(toSaved(opened(...urls)));

test('the first page is the only tab, and is shown', () => {
  const { tabs, activeTabId } = opened(shoes);
  expect(tabs).toEqual([
    expect.objectContaining({
      id: `tab-${NOW}`,
      url: shoes,
      title: 'shoes.example.com',
      isActive: true,
      createdAt: '2026-03-01T10:00:00.000Z',
    }),
  ]);
  expect(activeTabId).toBe(`tab-${NOW}`);
});

test('pages of earlier visits come first, and load nothing until they are chosen', () => {
  // The nine milliseconds keep this tab's id apart from those of the two saved pages.
  const state = restoreTabs(
    openTab(noTabs, hats, NOW + 9),
    fromSaved(savedText(shoes, 'https://a.example.com/')),
  );
  expect(urlsOf(state)).toEqual([shoes, 'https://a.example.com/', hats]);
  expect(state.tabs.map(({ isActive, isLoaded }) => [isActive, isLoaded])).toEqual([
    [false, false],
    [false, false],
    [true, true],
  ]);
  const chosen = selectTab(state, state.tabs[0].id, NOW + 20);
  expect(chosen.tabs.map(({ isActive }) => isActive)).toEqual([true, false, false]);
  expect(chosen.tabs[0].isLoaded).toBe(true);
});

test('a page of an earlier visit is still its own store’s', () => {
  const visit = { storeId: 7, displayCardButton: true };
  const { tabs } = fromSaved(JSON.stringify(toSaved(openTab(noTabs, shoes, NOW, visit))));
  expect(tabs[0].visit).toEqual(visit);
});

test.each([
  ['', shoes],
  [' signed in', `${handOver}?authorization_code=a&redirect_uri=${shoes}&isWebView=true`],
])('a page that is opened again%s replaces its older copy', (_how, address) => {
  // Copies are found by the public form of the address. In the second case that is the shoes page
  // named in `redirect_uri`, so the saved shoes tab goes and only hats is left before the new one.
  expect(urlsOf(restoreTabs(opened(address), fromSaved(savedText(shoes, hats))))).toEqual([hats, address]);
});

test('a page that moves on is not loaded anew', () => {
  const state = opened(shoes);
  const moved = updateTab(state, state.activeTabId, { url: `${shoes}cart`, title: 'Cart', canGoBack: true });
  expect(moved.tabs[0]).toMatchObject({ url: `${shoes}cart`, source: shoes, title: 'Cart' });
  // `toBe` compares identity: a change that brings nothing new must return the very same state,
  // which spares React a render.
  expect(updateTab(moved, moved.activeTabId, { title: 'Cart' })).toBe(moved);
});

test('closing a tab shows its neighbour, and the last one leaves none', () => {
  const state = opened(shoes, hats);
  const [first, second] = state.tabs;
  expect(closeTab(state, first.id, NOW)).toMatchObject({ activeTabId: second.id, tabs: [{ url: hats }] });
  // The closed tab stood at place 1 and one tab is left, so the place is capped to 0 and the first
  // tab becomes active.
  const left = closeTab(state, second.id, NOW);
  expect(left).toMatchObject({ activeTabId: first.id, tabs: [{ url: shoes, isActive: true }] });
  expect(closeTab(left, first.id, NOW).tabs).toEqual([]);
});

test.each([
  ['nothing', null],
  ['another record', '{"pages":[]}'],
  ['a script in place of a page', '{"tabs":[{"id":"tab-1","url":"javascript:alert(1)"},7,null]}'],
])('%s that was kept restores no tab', (_, text) => expect(fromSaved(text).tabs).toEqual([]));

test('only the newest dozen is kept', () => {
  const many = Array.from({ length: 20 }, (_, index) => `https://s${index}.example.com/`);
  // Of s0 to s19 the first eight are dropped, and s8 to s19 stay in their order.
  expect(urlsOf(opened(...many))).toEqual(many.slice(8));
});
