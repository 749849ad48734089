/** All that a press on "Pay with" can open. */
export function PayWithPanels(_props: { marginBottom?: number }) {
  return null;
}
