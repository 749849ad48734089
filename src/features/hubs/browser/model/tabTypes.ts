import type { StoreVisit } from '../routes';

export type BrowserTab = {
  /** "tab-" and when it was opened. */
  id: string;
  url: string;
  title: string;
  isActive: boolean;
  canGoBack: boolean;
  canGoForward: boolean;
  /** ISO 8601, as is the next. */
  createdAt: string;
  lastActiveAt: string;
  /** The pages of one browser may be several stores'. */
  visit?: StoreVisit;
  /** A picture of the page, taken by the app or named by the page. */
  screenshot?: string;
};

/** A tab whose page is loaded, or will be when it is shown. */
export type OpenTab = BrowserTab & {
  /** What its web view was told to load. The page moves on, and `url` with it: feeding that back would load it anew. */
  source: string;
  /** Its web view exists: a tab of an earlier visit loads nothing until it is chosen. */
  isLoaded: boolean;
};

export type BrowserTabState<Tab extends BrowserTab = BrowserTab> = {
  tabs: Tab[];
  activeTabId: string;
  isTabManagementVisible: boolean;
};
