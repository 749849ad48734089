import { useRef, useState } from 'react';

/** A page that ends again so soon ends by its own doing, and would for ever. */
const SOON_MS = 10_000;

/**
 * Phones end the pages of an app that is in the background, and leave a white view behind. Reloading that one would ask
 * for its first address, which may count once only: a new view opens the page that was there last.
 */
export function useReopening(given: string | undefined) {
  const lastUrl = useRef<string>(undefined);
  const reopenedAt = useRef(-Infinity);
  const [page, setPage] = useState({ view: 0, given, uri: given });
  if (page.given !== given) setPage({ ...page, given, uri: given });

  return {
    ...page,
    reopenedUri: page.uri === page.given ? undefined : page.uri,
    /** Documents that a page has made itself can't be opened from outside: iOS ends the app for trying. */
    noteUrl(url: string) {
      if (/^https?:/i.test(url)) lastUrl.current = url;
    },
    /** Pages made of HTML have no address, and begin anew. */
    reopen() {
      if (Date.now() - reopenedAt.current < SOON_MS) return;
      reopenedAt.current = Date.now();
      setPage({ view: page.view + 1, given, uri: given && (lastUrl.current || page.uri) });
    },
  };
}
