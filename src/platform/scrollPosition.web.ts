/**
 * Has a list read its position anew. One that is covered while it scrolls hears a last position of 0 and draws its top,
 * so that it is blank where the shopper comes back to.
 */
export function rereadScrollPosition(list: { getScrollableNode(): unknown } | null): void {
  const node = list?.getScrollableNode();
  if (node instanceof HTMLElement && node.scrollTop > 0) node.dispatchEvent(new Event('scroll'));
}
