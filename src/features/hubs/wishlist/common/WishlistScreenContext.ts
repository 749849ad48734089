import { createContext } from 'react';

/** How a screen hears that a sheet changed its products. */
export const WishlistScreenContext = createContext({ onWishlistProductsUpdated: () => {} });
