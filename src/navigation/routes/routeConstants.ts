import type { RouteName } from './types';

/** Options of a screen that draws its own top. */
export const ownHeader = { headerShown: false };

/** For a stack in which a card or a bank account can be added, so that the way back stays in that stack. */
export const addMethodScreens: RouteName[] = ['AddCard', 'AddBank', 'AddressForm', 'AddressInputSearch'];

/** For a stack in which a bank account is chosen or linked. */
export const bankScreens: RouteName[] = ['SelectBankMethod', 'SelectBank'];
