/** Where a script may act: in a page of this origin, below this path. */
export type PageSite = { origin: string; path: string };

export type PageField = { type: string; selector: string; value: string };

/** The bridge of the web view, where the page has one. */
export type AppWindow = Window & { ReactNativeWebView?: { postMessage(text: string): void } };
