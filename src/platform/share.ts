/*
 * Shares a text and link through the system's sheet or the browser's, and copies them where the
 * browser has none.
 */
import { Platform, Share } from 'react-native';
import { setString } from './clipboard';
import { showToast } from './dialogs';
import { platformTexts } from './platformTexts';

export type Shared = { message: string; title?: string; url?: string };

/** Opens the share sheet. Dismissing it is no failure. */
export async function share(shared: Shared): Promise<void> {
  if (Platform.OS === 'web') {
    await shareInBrowser(shared);
  } else {
    const { message, title, url } = shared;
    // Android's sheet takes no `url`, so the link joins the message.
    await Share.share(Platform.OS === 'ios' ? { message, title, url } : { message: withLink(shared), title });
  }
}

/**
 * A link already in the message isn't repeated; an empty message leaves the link alone, trimmed.
 */
function withLink({ message, url }: Shared): string {
  return !url || message.includes(url) ? message : `${message} ${url}`.trim();
}

async function shareInBrowser(shared: Shared): Promise<void> {
  const { message, title, url } = shared;
  if (typeof navigator.share !== 'function') {
    await setString(withLink(shared));
    showToast(platformTexts().copied);
    return;
  }
  try {
    await navigator.share({ text: message, title, url });
  } catch (error) {
    // `AbortError` means that the sheet was dismissed.
    if (!(error instanceof Error && error.name === 'AbortError')) throw error;
  }
}
