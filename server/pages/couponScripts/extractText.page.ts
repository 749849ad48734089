/*
 * Posts the first match's trimmed text, or an empty one, to the app.
 */
import type { AppWindow } from '@/features/hubs/browser/scripts/pageTypes';

export default function extractText() {
  const text = document.querySelector('{{selector}}')?.textContent?.trim() ?? '';
  (window as AppWindow).ReactNativeWebView?.postMessage(`EXTRACTED_${'{{key}}'}:${text}`);
}
