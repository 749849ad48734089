/*
 * Builds one string of JavaScript for a loaded page by joining scripts for the pay modal, the
 * input fields and the frames, and adds those for the cart total and the card frame where the
 * merchant's config has what they need.
 */
import type { MerchantAutofillConfig } from '../model/autofillTypes';
import { originOf } from '../autofill/siteHelpers';
import { SHOPIFY_BLOCKED, SHOPIFY_EXISTS, SHOPIFY_SHOWN } from '../bridge/bridgeConstants';
import {
  getAmazonIframeListenerScript,
  injectListenerOnParentForIframe,
  inputFieldListenerScript,
} from './autofillScripts';
import { callInPage } from './callInPage';
import reportCartTotal from './page/reportCartTotal.page';
import watchPayModal from './page/watchPayModal.page';

type Options = { isPayModalBlocked: boolean; config: MerchantAutofillConfig | null };

const payModalScript = (isBlocked: boolean) =>
  callInPage(
    watchPayModal,
    { exists: SHOPIFY_EXISTS, blocked: SHOPIFY_BLOCKED, shown: SHOPIFY_SHOWN },
    isBlocked,
  );

/** Runs in every frame of every page, once it has loaded. */
export function pageLoadScript({ isPayModalBlocked, config }: Options): string {
  const { cartTotalSelector, cardFrameSelector, sites = [] } = config ?? {};
  const store = originOf(sites[0]);
  // Without a config or a selector the last two entries are falsy. They are filtered out before
  // the join, so that only script text ends up in the page.
  return [
    payModalScript(isPayModalBlocked),
    inputFieldListenerScript(),
    injectListenerOnParentForIframe(),
    cartTotalSelector && callInPage(reportCartTotal, cartTotalSelector),
    cardFrameSelector && store && getAmazonIframeListenerScript(cardFrameSelector, store),
  ]
    .filter(Boolean)
    .join('\n');
}
