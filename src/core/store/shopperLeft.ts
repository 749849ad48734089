import { createAction } from '@reduxjs/toolkit';

/** Returns all that belonged to a shopper to its start; see `survivesSignOut` in rootReducer.ts. */
export const shopperLeft = createAction('session/shopperLeft');
