const listeners = new Set<() => void>();

/** Answers the function that ends it. */
export function onLocaleChange(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function announceLocale(): void {
  listeners.forEach((listener) => listener());
}
