import { createContext, type ReactNode, useContext } from 'react';
import type { MerchantSpendingPower } from '@/features/paying/spendingPower/model/types';
import type { OpenPanels, PanelChange } from '../model/panelState';

/** Paying over a store's page, for the parts of the browser. */
type PayWith = OpenPanels & {
  /** The shopper pressed "Pay with". */
  press(): void;
  /** That press is answered once the shopper's cards are known. */
  isPressDue: boolean;
  change(change: PanelChange): void;
  signInSheet: ReactNode;
  closePanel(): void;
  showPaymentPlans(): void;
  showSpendingPower(): void;
  /** The shopper has a lasting card, and so a payment plan to choose. */
  hasPaymentPlans: boolean;
  /** What can be spent at this store. */
  merchantLimit: MerchantSpendingPower | null;
  /** The amount that was last asked for, in cents. */
  requestedCents: number | undefined;
  setRequestedCents(cents: number): void;
  checkOut(cents: number): void;
};

const PayWithContext = createContext<PayWith | null>(null);
export const PayWithContextProvider = PayWithContext.Provider;

export function usePayWith(): PayWith {
  const payWith = useContext(PayWithContext);
  if (!payWith) throw new Error('Only the in-app browser has a way to pay.');
  return payWith;
}
