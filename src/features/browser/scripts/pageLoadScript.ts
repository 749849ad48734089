/*
 * Assembles the JavaScript that the in-app browser runs in a page, as one string. Each part is
 * source text of its own, and the line breaks between them keep one part's end apart from the next
 * one's start.
 */
import { SHOPIFY_BLOCKED, SHOPIFY_EXISTS, SHOPIFY_SHOWN } from '../bridge/bridgeConstants';
import { injectListenerOnParentForIframe, inputFieldListenerScript } from './autofillScripts';
import { callInPage } from './callInPage';
import reportCartTotal from './page/reportCartTotal.page';
import watchPayModal from './page/watchPayModal.page';

/**
 * Without a cartTotalSelector, or with an empty one, the cart total script is left out.
 */
type Options = { isPayModalBlocked: boolean; cartTotalSelector?: string };

export const payModalScript = (isBlocked: boolean) =>
  callInPage(
    watchPayModal,
    { exists: SHOPIFY_EXISTS, blocked: SHOPIFY_BLOCKED, shown: SHOPIFY_SHOWN },
    isBlocked,
  );

/** Runs in every frame of every page, once it has loaded. */
export const pageLoadScript = ({ isPayModalBlocked, cartTotalSelector }: Options): string =>
  [
    payModalScript(isPayModalBlocked),
    inputFieldListenerScript(),
    injectListenerOnParentForIframe(),
    ...(cartTotalSelector ? [callInPage(reportCartTotal, cartTotalSelector)] : []),
  ].join('\n');
