import { openSite } from '@/navigation/routes/openSite';

/** For what the directory doesn't have: whichever store is found there can be paid with the card. */
export const searchTheWeb = (navigation: Parameters<typeof openSite>[0], term: string): void =>
  openSite(navigation, {
    website: `https://www.google.com/search?q=${encodeURIComponent(term)}`,
    displayCardButton: true,
  });
