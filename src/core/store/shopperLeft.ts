import { defineAction } from '@/core/utils/defineAction';

/** Returns all that belonged to a shopper to its start; see `survivesSignOut` in rootReducer.ts. */
export const shopperLeft = defineAction('session/shopperLeft');
