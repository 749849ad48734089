/** Getting to a store's form for a new card takes about a second. */
const LASTS = 5000;

let pending: { fill: () => void; until: number } | null = null;

/** The shopper has asked for their card to be filled in, and the store's form is being opened. */
export function awaitCardForm(fill: () => void): void {
  pending = { fill, until: Date.now() + LASTS };
}

/** A page says that its card form is open. That counts once, and only after a press: no page can ask for a card. */
export function answerOpenCardForm(): void {
  const asked = pending;
  pending = null;
  if (asked && Date.now() < asked.until) asked.fill();
}
