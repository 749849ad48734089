import { createContext, useContext } from 'react';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import type { CardAutofillConfig, ContactAutofillConfig } from './model/autofillTypes';
import type { StoreVisit } from './routes';

/** The page of the active tab. Read when it is used: it may have moved on since it was drawn. */
export type PageInFront = {
  url(): string;
  inject(script: string): void;
  /** Into the main document, whichever frame has the focus. */
  injectInTopFrame(script: string): void;
  reload(): void;
};

/** A kind of detail that the focused field of the page takes. */
export type AutofillUserDetailType =
  'ALL_DETAILS' | 'PHONE_EMAIL' | 'CARD_NUMBER' | 'NAME' | 'EXPIRY' | 'CVV';

/** From opening a site in the in-app browser until it is closed. */
export type BrowserVisit = {
  /** What the page in front was opened for. */
  params: StoreVisit;
  /** The directory's store whose site this is. */
  merchant: Store | null;
  merchantUuid: string | null;
  url: string;
  isPageComplete: boolean;
  page: PageInFront;
  /** What is known of the forms on the page in front; nothing on pages of other hosts. */
  cardAutofill: CardAutofillConfig | null;
  contactAutofill: ContactAutofillConfig | null;
  /** What the focused field takes. */
  fieldKind: AutofillUserDetailType | null;
  /** The total of the page's cart, until an amount has been asked for. */
  cartCents: number;
  resetCartCents(): void;
};

const VisitContext = createContext<BrowserVisit | null>(null);
export const VisitProvider = VisitContext.Provider;

export function useVisit(): BrowserVisit {
  const visit = useContext(VisitContext);
  if (!visit) throw new Error('Only a browser’s own parts know its visit.');
  return visit;
}
