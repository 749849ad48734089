/*
 * Tries each named selector on the page and posts one DOM_VALIDATION message with the outcome.
 */
import type { AppWindow } from '../pageTypes';

/** Looks whether the page has what a coupon trial needs. */
export default function checkElements(selectors: Record<string, string>) {
  const missing: string[] = [];
  const details: Record<string, boolean> = {};
  for (const [name, selector] of Object.entries(selectors)) {
    try {
      details[name] = !!document.querySelector(selector);
      if (!details[name]) missing.push(name);
    } catch {
      // An unparsable selector throws before its detail is set, so `cart` appears only as
      // "cartError" in `missing`.
      missing.push(`${name}Error`);
    }
  }
  const result = JSON.stringify({ valid: missing.length === 0, missing, details });
  (window as AppWindow).ReactNativeWebView?.postMessage(`DOM_VALIDATION:${result}`);
}
