import type { WebViewHandle, WebViewNavigation } from '../webView';

type NavigateEvent = Event & {
  navigationType: string;
  hashChange: boolean;
  formData: FormData | null;
  destination: { url: string; sameDocument: boolean };
};
type PageWindow = Window & typeof globalThis & { ReactNativeWebView?: object };

type FrameEvents = {
  onShouldStartLoad(url: string): boolean;
  onNavigation(state: WebViewNavigation): void;
  onLeave(): void;
  /** Of a foreign page only the address that led to it is known. */
  onLoad(page: { url: string; isForeign: boolean }): void;
  onScroll(y: number): void;
  getPageScript(): string | undefined;
};

/** Pages post to the window around them, where messages are checked for the frame and the origin that they come from. */
const bridge = `window.ReactNativeWebView = {
  postMessage: function (text) { window.parent.postMessage(String(text), window.origin); }
};`;

/** Runs a script within the page, as a web view on a phone does: its errors stay there. */
function runScript(page: PageWindow, script: string): void {
  const element = page.document.createElement('script');
  element.textContent = script;
  page.document.documentElement.append(element);
  element.remove();
}

/** The page in the frame, if it has the app's own origin: browsers let nobody touch the others. */
function readPage(frame: HTMLIFrameElement): PageWindow | null {
  try {
    const page = frame.contentWindow as PageWindow | null;
    return page?.document && page.location.href !== 'about:blank' ? page : null;
  } catch {
    return null;
  }
}

function pictureOf({ document }: PageWindow): string | undefined {
  const address = document.querySelector<HTMLMetaElement>('meta[property="og:image"]')?.content;
  return address && URL.canParse(address, document.baseURI)
    ? new URL(address, document.baseURI).href
    : undefined;
}

/** A link to another place on the same page. */
const isWithin = (page: PageWindow, url: URL) =>
  url.hash !== '' && url.href.split('#')[0] === page.location.href.split('#')[0];

function isOtherPage(page: PageWindow, address: string): boolean {
  if (!URL.canParse(address, page.document.baseURI)) return false;
  const url = new URL(address, page.document.baseURI);
  return /^https?:$/.test(url.protocol) && !isWithin(page, url);
}

/** Gives pages of the app's own origin in a frame what pages in a phone's web view have, as they come and go. */
export function watchFrame(
  frame: HTMLIFrameElement,
  startUrl: string,
  events: FrameEvents,
): WebViewHandle & { stop(): void } {
  const visited: string[] = [];
  const equipped = new WeakSet<Document>();
  let position = -1;
  let navigationType = 'other';
  let requestedUrl = startUrl;
  let poll: ReturnType<typeof setInterval> | undefined;

  const report = (page: PageWindow | null) => {
    const url = page ? page.location.href : requestedUrl;
    if (visited[position] !== url) {
      // Back in the browser's own history counts as back, too.
      if (visited[position - 1] === url) position -= 1;
      else {
        position += 1;
        visited.splice(position, visited.length, url);
      }
    }
    events.onNavigation({
      url,
      title: page?.document.title ?? '',
      canGoBack: position > 0,
      canGoForward: position < visited.length - 1,
      navigationType,
      picture: page ? pictureOf(page) : undefined,
    });
    navigationType = 'other';
  };

  function isRefused(page: PageWindow, address: string, type: string): boolean {
    if (!URL.canParse(address, page.document.baseURI)) return false;
    const url = new URL(address, page.document.baseURI);
    if (!isWithin(page, url) && !events.onShouldStartLoad(url.href)) return true;
    navigationType = type;
    requestedUrl = url.href;
    return false;
  }

  /** Once for each document, as early as it can be had: its own scripts may want to post. */
  function equip(): boolean {
    const page = readPage(frame);
    if (!page?.document.documentElement) return false;
    if (equipped.has(page.document)) return true;
    equipped.add(page.document);
    runScript(page, bridge);
    page.document.addEventListener('click', (event) => {
      const link = (event.target as Element | null)?.closest?.('a[href]');
      if (!link || event.defaultPrevented) return;
      // On a phone there are no further windows.
      link.removeAttribute('target');
      const address = link.getAttribute('href') ?? '';
      if (isRefused(page, address, 'click')) event.preventDefault();
      else if (isOtherPage(page, address) && !link.hasAttribute('download')) {
        event.preventDefault();
        open(requestedUrl);
      }
    });
    page.document.addEventListener('submit', (event) => {
      const form = event.target as HTMLFormElement;
      if (event.defaultPrevented) return;
      if (isRefused(page, form.getAttribute('action') ?? '', 'formsubmit')) event.preventDefault();
    });
    // The page's scripts navigate as well. Browsers without the Navigation API can't intercept that: there
    // such steps add entries to the app's own history.
    const steps = (page as { navigation?: EventTarget }).navigation;
    steps?.addEventListener('navigate', (event) => {
      const { navigationType: kind, hashChange, formData, destination } = event as NavigateEvent;
      if (kind !== 'push' || hashChange || formData || destination.sameDocument || !event.cancelable) return;
      if (!isOtherPage(page, destination.url)) return;
      event.preventDefault();
      if (!isRefused(page, destination.url, 'other')) open(requestedUrl);
    });
    page.addEventListener('scroll', () => events.onScroll(page.scrollY), { passive: true });
    page.addEventListener('hashchange', () => report(page));
    page.addEventListener('popstate', () => report(page));
    page.addEventListener('pagehide', () => {
      events.onLeave();
      watchForPage();
    });
    return true;
  }

  function watchForPage() {
    clearInterval(poll);
    poll = setInterval(() => {
      if (!frame.isConnected || equip()) clearInterval(poll);
    }, 10);
  }

  function onLoad() {
    clearInterval(poll);
    const page = equip() ? readPage(frame) : null;
    report(page);
    const script = page && events.getPageScript();
    if (script) runScript(page, script);
    events.onLoad({ url: page ? page.location.href : requestedUrl, isForeign: !page });
  }

  /** The browser's history is the app's: the frame adds nothing to it. */
  function open(url: string) {
    requestedUrl = url;
    frame.contentWindow?.location.replace(url);
  }

  function go(steps: number) {
    const url = visited[position + steps];
    if (!url) return;
    position += steps;
    navigationType = 'backforward';
    open(url);
  }

  frame.addEventListener('load', onLoad);
  watchForPage();
  return {
    injectJavaScript: (script) => {
      const page = readPage(frame);
      if (page) runScript(page, script);
    },
    goBack: () => go(-1),
    goForward: () => go(1),
    reload: () => {
      navigationType = 'reload';
      const page = readPage(frame);
      if (page) page.location.reload();
      else open(requestedUrl);
    },
    stop: () => {
      clearInterval(poll);
      frame.removeEventListener('load', onLoad);
    },
  };
}
