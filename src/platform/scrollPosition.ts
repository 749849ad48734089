/** Has a list read its position anew. On a phone it never loses it. */
export function rereadScrollPosition(_list: { getScrollableNode(): unknown } | null): void {}
