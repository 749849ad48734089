import { useRef, useState } from 'react';

/**
 * Phones end the pages of an app that is in the background, and leave a white view behind. Reloading that one would ask
 * for its first address, which may count once only: a new view opens the page that was there last.
 */
export function useReopening(given: string | undefined) {
  const lastUrl = useRef<string>(undefined);
  const [page, setPage] = useState({ view: 0, given, uri: given });
  if (page.given !== given) setPage({ ...page, given, uri: given });

  return {
    ...page,
    reopenedUri: page.uri === page.given ? undefined : page.uri,
    noteUrl(url: string) {
      lastUrl.current = url;
    },
    /** Pages made of HTML have no address, and begin anew. */
    reopen() {
      const uri = given && (lastUrl.current || page.uri);
      // iOS calls a view that is taken away ended, too.
      setPage((now) => (now.view === page.view ? { view: now.view + 1, given, uri } : now));
    },
  };
}
