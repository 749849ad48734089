import { useFillCard } from '../../autofill/fillCard';
import { useVisit } from '../../visitContext';
import type { FillCard } from './HorizontalCardDetailsPills';

/** Fills the card form of the page in front. Undefined while the page has none that we know. */
export function useAutofill(): FillCard | undefined {
  const { cardAutofill, isPageComplete } = useVisit();
  const { fillCard } = useFillCard();
  if (!cardAutofill || !isPageComplete) return undefined;
  return (cardNumber, expiry, cvv) => void fillCard({ cardNumber, expiry, cvv });
}
