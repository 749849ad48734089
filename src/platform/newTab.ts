import { showAlert } from './dialogs';
import { platformTexts } from './platformTexts';

/** Browsers block a tab that comes too long after the press. Then a dialog offers the page, and its press counts. */
export function openNewTab(url: string): void {
  const { protocol, host } = new URL(url, window.location.href);
  if (protocol !== 'https:' && protocol !== 'http:') throw new Error(`A browser tab can't show ${protocol}`);
  const tab = window.open(url, '_blank');
  if (tab) tab.opener = null;
  else
    showAlert(host, undefined, [
      { text: platformTexts().open, onPress: () => window.open(url, '_blank', 'noopener') },
    ]);
}
