import type { AppWindow } from '../pageTypes';

type Steps = { radio?: string; editPayment?: string; addCard?: string };

/**
 * Chooses payment by card. Where there is nothing to choose yet, it first goes to the form for a new card, and asks the
 * app to fill it in.
 */
export default function openCardForm({ radio, editPayment, addCard }: Steps) {
  const find = (selector?: string) => (selector ? document.querySelector<HTMLInputElement>(selector) : null);

  function choose(option: HTMLInputElement) {
    if (option.checked) return;
    option.click();
    option.dispatchEvent(new Event('change', { bubbles: true }));
  }

  /** What a page throws while it is pressed is its own affair. */
  function attempt(step: () => void) {
    try {
      step();
    } catch {
      // The shopper sees the page as it is, and can go on by hand.
    }
  }

  function chooseNewCard() {
    const option = find(radio);
    if (option) choose(option);
    (window as AppWindow).ReactNativeWebView?.postMessage(
      JSON.stringify({ shouldAutofillCardDetails: true }),
    );
  }

  function addNewCard() {
    const button = find(addCard);
    if (!button) return;
    button.click();
    setTimeout(() => attempt(chooseNewCard), 500);
  }

  attempt(() => {
    const option = find(radio);
    if (option) {
      choose(option);
    } else if (editPayment && addCard) {
      find(editPayment)?.click();
      setTimeout(() => attempt(addNewCard), 500);
    }
  });
}
