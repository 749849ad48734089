/** The screens that the app can open on. With another first tab, these and `src/navigation/tabs/firstTab.ts` change. */

/** By the modules that their routes load. What only other screens share is fetched after the start. */
export const SIGN_IN_MODULES = ['AuthV5Stack', 'VerifyPhone'];
export const FIRST_TAB_MODULES = ['StoreDirectory'];

/** What a signed-in shopper has come for: no frame, no spinner and no skeleton of it. The benchmark waits for this. */
export const FIRST_TAB_CONTENT = '[data-testid="carousel-featured"] [role="button"]';
