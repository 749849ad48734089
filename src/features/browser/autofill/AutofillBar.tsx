/** Offers the shopper's details for the focused field of the page. */
export function AutofillBar() {
  return null;
}
