import type { AppWindow } from '../pageTypes';

/** Passes on what the page's frames have to tell the app, since they may lack a bridge of their own. */
export default function forwardFrames() {
  const app = (window as AppWindow).ReactNativeWebView;
  if (!app) return;
  const post = (text: string) => app.postMessage(text);
  const passedOn = ['inputId', 'jsInjectionErrorType', 'autofillCompleted', 'error'];
  const words: Record<string, string> = {
    'apx:secureWidget:ready': 'in_amazon_card_detail_iframe',
    'apx:iframe:close': 'focus_changed',
  };

  window.addEventListener('message', ({ data }) => {
    if (typeof data !== 'string') return;
    if (data === 'in_amazon_card_detail_iframe' || data === 'focus_changed') {
      post(data);
      return;
    }
    try {
      const message = JSON.parse(data);
      // Any advertisement can speak here: the rest of its message isn't the page's word.
      if (passedOn.some((key) => message[key])) post(JSON.stringify(message, passedOn));
      const word = words[message.event?.name];
      if (word) post(word);
    } catch {
      // Frames say much that isn't meant for the app.
    }
  });
}
