import type { AppWindow } from '../pageTypes';

type Words = { exists: string; blocked: string; shown: string };

/** The store platform's own pay modal: tells the app of it, or goes on as a guest, where it never opens. */
export default function watchPayModal(words: Words, isBlocked: boolean) {
  const post = (word: string) => (window as AppWindow).ReactNativeWebView?.postMessage(word);
  const GUEST = 'shop_pay_checkout_as_guest=true';
  const modal = document.getElementById('shopify-pay-modal');
  if (!modal) return;
  post(words.exists);
  const { href } = window.location;
  if (isBlocked && href.includes('/checkouts') && !href.includes(GUEST)) {
    post(words.blocked);
    window.location.search = GUEST;
    return;
  }
  new MutationObserver((changes) => {
    const isShown = modal.className === 'sp-modal-backdrop sp-modal-backdrop--visible';
    if (isShown && changes.some((change) => change.attributeName === 'class')) post(words.shown);
  }).observe(modal, { attributes: true });
}
