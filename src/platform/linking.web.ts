import { openNewTab } from './newTab';
import type { Remove } from './remove';
import { startAddress } from './startAddress';

const webPage = /^https?:/i;
const otherApp = /^(mailto|tel|sms):/i;

/** No to the schemes of phone apps, so that flows take their way over the web. */
export async function canOpenURL(url: string): Promise<boolean> {
  return webPage.test(url) || otherApp.test(url);
}

export async function openURL(url: string): Promise<void> {
  if (otherApp.test(url)) window.location.assign(url);
  else openNewTab(url);
}

/**
 * The page's `link` parameter stands for the link that would open the app on a phone. Whoever asks late still gets it:
 * by then the navigator has written its own address into the bar.
 */
export async function getInitialURL(): Promise<string | null> {
  return new URL(startAddress ?? '', window.location.origin).searchParams.get('link');
}

/** A page that is open gets no further links: the browser opens another one. */
export function onURL(_callback: (url: string) => void): Remove {
  return () => undefined;
}

export async function dialDirectly(number: string): Promise<boolean> {
  await openURL(`tel:${number.replace(/[^\d+*#,;]/g, '').replace(/#/g, '%23')}`);
  return true;
}
