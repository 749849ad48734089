import type { AppWindow } from '../pageTypes';

/** Tells the app which input the shopper is in. */
export default function reportFocus() {
  const post = (message: object) =>
    (window as AppWindow).ReactNativeWebView?.postMessage(JSON.stringify(message));
  const report = (target: EventTarget | null) => {
    if (target instanceof HTMLInputElement) post({ inputId: target.id, inputName: target.name });
  };
  try {
    document.addEventListener('focusin', (event) => report(event.target));
    // The field stays the active one while the shopper is in the app's own buttons beside the page.
    document.addEventListener('focusout', () =>
      setTimeout(() => {
        if (document.activeElement === document.body) post({ inputId: '', inputName: '' });
      }),
    );
    report(document.activeElement);
  } catch {
    post({ jsInjectionErrorType: 'inputFieldListenerScriptError' });
  }
}
