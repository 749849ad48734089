import { isRecord } from '@/core/utils/isRecord';
import { displayForm, publicForm, toWebAddress } from '../model/addressHelpers';
import type { StoreVisit } from '../routes';
import type { BrowserTab, BrowserTabState, OpenTab } from '../model/tabTypes';

type Tabs = BrowserTabState<OpenTab>;

/** More pages than this nobody finds again. */
const MOST_TABS = 12;

const iso = (now: number) => new Date(now).toISOString();

/** "www.store.com/shoes" reads "store.com". */
export const titleOf = (url: string): string => displayForm(url).split(/[/?#]/)[0];

function activate(state: Tabs, id: string, now: number): Tabs {
  return {
    ...state,
    activeTabId: id,
    isTabManagementVisible: false,
    tabs: state.tabs.map((tab) => {
      if (tab.id !== id) return tab.isActive ? { ...tab, isActive: false } : tab;
      return { ...tab, isActive: true, isLoaded: true, lastActiveAt: iso(now) };
    }),
  };
}

export const noTabs: Tabs = { tabs: [], activeTabId: '', isTabManagementVisible: false };

const limited = (tabs: OpenTab[]) => tabs.slice(-MOST_TABS);
const withoutCopies = (tabs: OpenTab[], url: string) =>
  tabs.filter((tab) => tab.isLoaded || tab.url !== publicForm(url));

/** A page that is opened gets a tab of its own, behind all others, and is shown. Its older copy goes. */
export function openTab(state: Tabs, url: string, now: number, visit?: StoreVisit): Tabs {
  // Two pages may be opened within one millisecond.
  const isTaken = (time: number) => state.tabs.some(({ id }) => id === `tab-${time}`);
  let time = now;
  while (isTaken(time)) time += 1;
  const tab: OpenTab = {
    id: `tab-${time}`,
    url,
    source: url,
    title: titleOf(url),
    isActive: true,
    isLoaded: true,
    canGoBack: false,
    canGoForward: false,
    createdAt: iso(now),
    lastActiveAt: iso(now),
    visit,
  };
  return activate({ ...state, tabs: limited([...withoutCopies(state.tabs, url), tab]) }, tab.id, now);
}

/** The pages of earlier visits come before those of this one. */
export function restoreTabs(state: Tabs, saved: Tabs): Tabs {
  const earlier = state.tabs.reduce((tabs, { source }) => withoutCopies(tabs, source), saved.tabs);
  return { ...saved, ...state, tabs: limited([...earlier, ...state.tabs]) };
}

export const selectTab = activate;

/** The page beside a closed one comes to the front. */
export function closeTab(state: Tabs, id: string, now: number): Tabs {
  const place = state.tabs.findIndex((tab) => tab.id === id);
  const tabs = state.tabs.filter((tab) => tab.id !== id);
  const next = tabs[Math.min(place, tabs.length - 1)];
  if (!next) return noTabs;
  if (id !== state.activeTabId) return { ...state, tabs };
  return {
    ...activate({ ...state, tabs }, next.id, now),
    isTabManagementVisible: state.isTabManagementVisible,
  };
}

/** Its page has moved on, or told its title. */
export function updateTab(state: Tabs, id: string, change: Partial<OpenTab>): Tabs {
  const tabs = state.tabs.map((tab) => {
    const isSame = Object.entries(change).every(([field, value]) => tab[field as keyof OpenTab] === value);
    return tab.id !== id || isSame ? tab : { ...tab, ...change };
  });
  return tabs.every((tab, index) => tab === state.tabs[index]) ? state : { ...state, tabs };
}

/** What is kept for the next visit. A picture that the app took lasts no longer than it runs. */
export function toSaved({ tabs, ...state }: Tabs): BrowserTabState {
  const saved = tabs
    // A tab on a one-time sign-in address (`client-token`) isn't saved, because that can't be opened again.
    .filter(({ url }) => url === publicForm(url))
    .map(({ source: _source, isLoaded: _isLoaded, screenshot, ...tab }): BrowserTab => ({
      ...tab,
      screenshot: screenshot && toWebAddress(screenshot) ? screenshot : undefined,
    }));
  return { ...state, tabs: saved, isTabManagementVisible: false };
}

/** Reads what was kept: anything else than a tab with a page of the web is dropped. */
export function fromSaved(text: string | null): Tabs {
  if (!text) return noTabs;
  const saved: unknown = JSON.parse(text);
  if (!isRecord(saved) || !Array.isArray(saved.tabs)) return noTabs;
  const kept = saved.tabs as unknown[];
  const tabs = kept.filter(
    (tab): tab is BrowserTab =>
      isRecord(tab) && typeof tab.id === 'string' && typeof tab.url === 'string' && !!toWebAddress(tab.url),
  );
  return {
    ...saved,
    ...noTabs,
    tabs: tabs.map((tab) => ({
      ...tab,
      title: String(tab.title || titleOf(tab.url)),
      isActive: false,
      isLoaded: false,
      canGoBack: false,
      canGoForward: false,
      source: tab.url,
      visit: isRecord(tab.visit) ? tab.visit : undefined,
    })),
  };
}
