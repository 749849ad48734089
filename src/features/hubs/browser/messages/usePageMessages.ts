import { useState } from 'react';
import { captureException } from '@/platform/crashReporting';
import {
  useAmazonCardDetailAutofill,
  useIsAGuestUser,
  useIsSimpleSignupUser,
  useOnDemandFeature,
} from '@/core/flags/featureFlags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { COHORT_REFRESH_REQUIRED } from '@/features/paying/giftCards/model/giftCardConstants';
import { selectAdminDashRemoteConfig } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import {
  getCohortGroupsRequest,
  getCohortGroupTagsRequest,
} from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import { getPlaidIdentityStatusRequest } from '@/features/shopper/creditBuilding/model/plaidIdentitySlice';
import { answerOpenCardForm } from '../autofill/pendingFill';
import { findTrustedSite } from '../autofill/siteHelpers';
import { useMerchantConfig } from '../autofill/useMerchantConfig';
import {
  FOCUS_CHANGED,
  IN_AMAZON_CARD_DETAIL_IFRAME,
  SHOPIFY_BLOCKED,
  SHOPIFY_EXISTS,
  SHOPIFY_SHOWN,
} from '../bridge/bridgeConstants';
import { type BridgeWord, receiveMessage } from '../bridge/bridgeHelpers';
import { useCouponAutofill } from '../coupons/useCouponAutofill';
import { useWebViewScraper } from '../extraction/useWebViewScraper';
import { pageLoadScript } from '../scripts/pageLoadScript';
import type { AutofillUserDetailType, PageInFront } from '../visitContext';
import { fieldKindOf } from './fieldKindHelpers';
import { createPageAnswers } from './pageAnswers';
import { usePlanResults } from './usePlanResults';
import { usePostPurchaseOffer } from './usePostPurchaseOffer';

type Given = {
  page: PageInFront;
  /** Of the page in front. */
  url: string;
  merchant: Store | null;
  /** The route's, when the browser was opened for a product. */
  productStoreId?: number;
};

/** Listens to the page in front, and knows what its store's forms take. Give it the messages of the active tab only. */
export function usePageMessages({ page, url, merchant, productStoreId }: Given) {
  const dispatch = useAppDispatch();
  const isMember = ![useIsAGuestUser(), useIsSimpleSignupUser()].some(Boolean);
  const category = useOnDemandFeature() ? 'SUC' : 'MUC';
  const isCardFrameOn = useAmazonCardDetailAutofill();
  const config = useMerchantConfig(merchant);
  const known = findTrustedSite(config, url) ? config : null;

  const isPayModalBlocked = useAppSelector(selectAdminDashRemoteConfig)?.isPayModalBlocked === true;

  const [answers] = useState(createPageAnswers);
  const [isTooMuch] = useState(createFloodGate);
  const [toldOnce] = useState(createOnceAPage);
  const [fieldKind, setFieldKind] = useState<AutofillUserDetailType | null>(null);
  const [cart, setCart] = useState({ cents: 0, storeId: merchant?.id });
  const [isCardFormInFrame, setCardFormInFrame] = useState(false);
  // A page that is left doesn't tell that its field has lost the focus, nor that its card form is gone.
  const place = url.split('#')[0];
  const [lastPlace, setLastPlace] = useState(place);
  if (lastPlace !== place) {
    setLastPlace(place);
    setFieldKind(null);
    setCardFormInFrame(false);
  }
  const planResults = usePlanResults();
  const coupons = useCouponAutofill({ url, page, store: merchant, answers });
  const readMarkup = useWebViewScraper({ url, page, productStoreId });
  usePostPurchaseOffer(url, merchant);

  function hear(word: BridgeWord): void {
    const { Shopify, AutoFillWebView } = GAEventCatalog;
    switch (word) {
      case SHOPIFY_SHOWN:
        return Shopify.ShopifyModalShown();
      case SHOPIFY_EXISTS:
        return Shopify.ShopifyModalExists();
      case SHOPIFY_BLOCKED:
        return Shopify.ShopifyModalBlocked();
      case COHORT_REFRESH_REQUIRED:
        dispatch(getCohortGroupsRequest());
        dispatch(getCohortGroupTagsRequest());
        if (isMember) dispatch(getPlaidIdentityStatusRequest());
        return undefined;
      case IN_AMAZON_CARD_DETAIL_IFRAME:
        AutoFillWebView.CardDetail.OnStoreAddCardIframe(category);
        return undefined;
      default:
        return undefined;
    }
  }

  function onMessage(text: string, sender: { url: string }): void {
    const front = page.url();
    const message = receiveMessage(text, sender.url, front);
    if (!message || isTooMuch()) return;
    answers.emit(message);
    readMarkup(message);
    switch (message.kind) {
      case 'word':
        if (message.word === IN_AMAZON_CARD_DETAIL_IFRAME) setCardFormInFrame(true);
        if (message.word === FOCUS_CHANGED) setCardFormInFrame(false);
        if (toldOnce(front, message.word)) hear(message.word);
        return;
      case 'autofillCompleted':
        setFieldKind(null);
        return;
      case 'cardFormOpen':
        answerOpenCardForm();
        return;
      case 'cartValue':
        setCart({ cents: message.cents, storeId: merchant?.id });
        return;
      case 'injectionFailed':
        if (toldOnce(front, message.errorType))
          GAEventCatalog.AutoFillWebView.UserDetail.ErrorInInjectedScript(message.errorType);
        return;
      case 'inputFocused':
        setFieldKind(
          fieldKindOf(message, isCardFrameOn ? (known?.card ?? null) : null, known?.contact ?? null),
        );
        return;
      case 'planCheckout':
        planResults.tell(message);
        return;
      case 'unreadable':
        // Not the text itself: it may hold anything.
        if (toldOnce(front, message.kind))
          captureException(new Error('A page has posted what is no message'));
        return;
      default:
    }
  }

  return {
    onMessage,
    /** For every frame of every page. */
    pageScript: pageLoadScript({ isPayModalBlocked, config }),
    cardAutofill: known?.card ?? null,
    contactAutofill: known?.contact ?? null,
    fieldKind,
    // Another store's total is no amount to ask for here.
    cartCents: cart.storeId === merchant?.id ? cart.cents : 0,
    resetCartCents: () => setCart({ cents: 0, storeId: merchant?.id }),
    /** The retailer's card form stands in a frame of its own, and has opened. */
    isCardFormInFrame,
    /** For `CouponSheets`, and for whoever offers the store's codes. */
    coupons,
    /** For `PlanResults`. */
    planResults,
  };
}

const MOST_A_SECOND = 100;

/** A page that never stops talking isn't listened to. */
function createFloodGate() {
  let since = 0;
  let count = 0;
  return (): boolean => {
    if (Date.now() - since > 1000) {
      since = Date.now();
      count = 0;
    }
    count += 1;
    return count > MOST_A_SECOND;
  };
}

const MOST_KINDS = 50;

/** Pages repeat themselves, some on purpose: what is logged or asked for counts once a page. */
function createOnceAPage() {
  let page = '';
  const told = new Set<string>();
  return (url: string, what: string): boolean => {
    if (url !== page) told.clear();
    page = url;
    if (told.has(what) || told.size >= MOST_KINDS) return false;
    told.add(what);
    return true;
  };
}
