import type { AppWindow } from '../pageTypes';

/** Passes on what the page's frames have to tell the app, since they may lack a bridge of their own. */
export default function forwardFrames() {
  if (window.top !== window) return;
  const post = (text: string) => (window as AppWindow).ReactNativeWebView?.postMessage(text);
  const passedOn = ['inputId', 'jsInjectionErrorType', 'autofillCompleted', 'error'];
  const words: Record<string, string> = {
    'apx:secureWidget:ready': 'in_amazon_card_detail_iframe',
    'apx:iframe:close': 'focus_changed',
  };

  window.addEventListener('message', ({ data, source }) => {
    // The app reads the page's own messages without us.
    if (typeof data !== 'string' || source === window) return;
    if (data === 'in_amazon_card_detail_iframe' || data === 'focus_changed') {
      post(data);
      return;
    }
    try {
      const message = JSON.parse(data);
      if (passedOn.some((key) => message[key])) post(data);
      const word = words[message.event?.name];
      if (word) post(word);
    } catch {
      // Frames say much that isn't meant for the app.
    }
  });
}
