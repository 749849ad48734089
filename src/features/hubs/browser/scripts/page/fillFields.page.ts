import type { AppWindow, PageField, PageSite } from '../pageTypes';

type Task = {
  site: PageSite;
  first: PageField[];
  /** A late field, which the others wait for. */
  awaited?: string;
  then?: PageField[];
  /** The card form is filled: say so. */
  tellsEnd?: boolean;
  /** What to post when the script fails; without it, the fault itself. */
  failure?: string;
};

/**
 * Fills fields of a store's page. Nothing that it posts holds a value. The values may be a card's: until it is sure
 * whose page this is, it calls nothing that the page could have replaced.
 */
export default function fillFields({ site, first, awaited, then = [], tellsEnd, failure }: Task) {
  if (window.location.origin !== site.origin) return;
  if (!window.location.pathname.startsWith(site.path)) return;

  function post(text: string) {
    const app = (window as AppWindow).ReactNativeWebView;
    if (app) app.postMessage(text);
    else if (window.parent !== window) window.parent.postMessage(text, '*');
  }
  const postToApp = (message: object) => post(JSON.stringify(message));

  function find(selector: string): HTMLElement | null {
    if (!selector) return null;
    const id = /id="([^"]*)"/.exec(selector);
    return document.querySelector<HTMLElement>(selector) ?? (id && document.getElementById(id[1]));
  }

  function setFieldValue(element: HTMLElement, value: string) {
    if (element instanceof HTMLSelectElement) {
      postToApp({ message: 'Choosing an option' });
      const option = Array.from(element.options).find((one) => one.value === value);
      if (!option) return;
      option.selected = true;
      element.value = value;
      element.dispatchEvent(new Event('change', { bubbles: true }));
    } else {
      // Frameworks replace the element's own setter to tell their writing from the shopper's.
      const kind = element instanceof HTMLTextAreaElement ? HTMLTextAreaElement : HTMLInputElement;
      Object.getOwnPropertyDescriptor(kind.prototype, 'value')?.set?.call(element, value);
    }
    element.dispatchEvent(new Event('input', { bubbles: true }));
  }

  function fillField({ type, selector, value }: PageField) {
    const element = find(selector);
    if (!element) {
      postToApp({ jsInjectionErrorType: `${type}FieldNotFound` });
      return;
    }
    postToApp({ message: `Filling ${type}` });
    element.focus();
    setFieldValue(element, value);
    element.blur();
    postToApp({ message: `Filled ${type}` });
  }

  function finish() {
    then.forEach(fillField);
    if (tellsEnd) postToApp({ autofillCompleted: true });
  }

  function report(error: unknown) {
    if (failure) postToApp({ jsInjectionErrorType: failure });
    else if (tellsEnd) postToApp({ error: String(error) });
    else post(String(error));
  }

  function waitFor(selector: string, since: number) {
    const isThere = !!find(selector);
    if (!isThere && Date.now() - since <= 500) {
      setTimeout(() => waitFor(selector, since), 100);
      return;
    }
    if (!isThere) postToApp({ message: 'Some fields not found, proceeding anyway' });
    setTimeout(finish, 100);
  }

  try {
    first.forEach(fillField);
    if (awaited) waitFor(awaited, Date.now());
    else if (tellsEnd) setTimeout(finish, 100);
  } catch (error) {
    report(error);
  }
}
