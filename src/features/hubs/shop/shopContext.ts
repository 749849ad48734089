import { createContext, use } from 'react';
import type { useStoreNavigation } from '@/features/paying/storePress/useStoreNavigation';

/** What the shop hands to its sections. It never changes, so that no section is drawn again for it. */
export type Shop = Omit<ReturnType<typeof useStoreNavigation>, 'storeSheets' | 'showSheet' | 'shopper'> & {
  /** Reports a section as shown only once, though the list draws it anew each time it comes near. */
  reportOnce: (what: string, report: () => void) => void;
  verifyIdentity: () => void;
  /** Their sheets lie beside the list, which each reload of the shop draws anew. */
  signIn: () => void;
  addCard: () => void;
};

export const ShopContext = createContext<Shop | null>(null);

export function useShop(): Shop {
  const shop = use(ShopContext);
  if (!shop) throw new Error('A section needs the shop around it');
  return shop;
}
