import type { AppWindow } from '../pageTypes';

/** Tells the app what the page says that the cart costs, now and whenever it changes. */
export default function reportCartTotal(selector: string) {
  let told = '';
  let timer: ReturnType<typeof setTimeout> | undefined;
  function report() {
    timer = undefined;
    const cartValue = document.querySelector(selector)?.textContent?.trim().slice(0, 40) ?? '';
    if (!cartValue || cartValue === told) return;
    told = cartValue;
    (window as AppWindow).ReactNativeWebView?.postMessage(JSON.stringify({ cartValue }));
  }
  report();
  new MutationObserver(() => {
    timer ??= setTimeout(report, 300);
  }).observe(document.documentElement, { childList: true, characterData: true, subtree: true });
}
