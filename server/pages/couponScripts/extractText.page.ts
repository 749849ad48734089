import type { AppWindow } from '@/features/browser/scripts/pageTypes';

export default function extractText() {
  const text = document.querySelector('{{selector}}')?.textContent?.trim() ?? '';
  (window as AppWindow).ReactNativeWebView?.postMessage(`EXTRACTED_${'{{key}}'}:${text}`);
}
