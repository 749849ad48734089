/*
 * Copies the chosen elements, strips the copies and posts their markup under the given keys in one
 * message. A key whose element is missing or whose selector fails gets null and an entry in
 * `errors`, so one bad selector doesn't cost the others.
 */
import type { AppWindow } from '../pageTypes';

type CleanUp = { keepAttributes: string[]; removeTags: string[] };
type Fault = { key: string; selector: string; errorType: string; errorMessage: string };

/** Sends the app the markup of some of the page's elements, without what is of no use in it. */
export default function extractMarkup(
  selectors: [string, string][],
  { keepAttributes, removeTags }: CleanUp,
) {
  // Elements that have no content by nature; without this list isEmpty would drop every picture
  // and input.
  const VOID = 'area base br col embed hr img input link meta param source track wbr'.split(' ');
  const post = (message: object) =>
    (window as AppWindow).ReactNativeWebView?.postMessage(JSON.stringify(message));
  // A trailing star matches by prefix: "data-*" keeps data-id, while "id" keeps only id.
  const isKept = (name: string) =>
    keepAttributes.some((kept) => (kept.endsWith('*') ? name.startsWith(kept.slice(0, -1)) : name === kept));
  const isEmpty = (element: Element) =>
    !VOID.includes(element.tagName.toLowerCase()) && !element.children.length && !element.textContent?.trim();

  function cleanUp(original: Element): string {
    // In a document that nobody shows, so that no picture loads and no script runs.
    const box = document.implementation.createHTMLDocument('').createElement('div');
    // Works on a clone, so the shopper's page stays untouched. Being inside the box, the element
    // itself can be removed too.
    box.append(original.cloneNode(true));
    const removed = removeTags.map((tag) => tag.toLowerCase()).join(',');
    // An empty selector would make querySelectorAll throw.
    if (removed) box.querySelectorAll(removed).forEach((element) => element.remove());
    const elements = Array.from(box.querySelectorAll('*'));
    for (const element of elements)
      for (const { name } of Array.from(element.attributes)) if (!isKept(name)) element.removeAttribute(name);
    // Reversed, so children go before their parents: in a div holding just an empty span, the span
    // goes first and then the div, by now empty too.
    for (const element of elements.reverse()) if (isEmpty(element)) element.remove();
    return box.innerHTML;
  }

  try {
    const errors: Fault[] = [];
    const data = Object.fromEntries(
      selectors.map(([key, selector]) => {
        try {
          const element = document.querySelector(selector);
          if (element) return [key, cleanUp(element)];
          errors.push({ key, selector, errorType: 'ELEMENT_NOT_FOUND', errorMessage: 'Element not found' });
        } catch (error) {
          const errorMessage = error instanceof Error ? error.message : String(error);
          errors.push({ key, selector, errorType: 'SELECTOR_ERROR', errorMessage });
        }
        return [key, null];
      }),
    );
    post({ type: 'EXTRACTED_HTML', data, ...(errors.length > 0 && { errors }) });
  } catch (error) {
    const message = error instanceof Error ? error.message : String(error);
    post({ type: 'ERROR', errorType: 'PARSING_ERROR', message });
  }
}
