/** Where a view was opened: the card tab, the search for a store, the in-app browser, the way to a store's own app. */
export type OpenedFrom = 'VcScreen' | 'VCStoreSearchScreen' | 'webview' | 'openStoreApp';
