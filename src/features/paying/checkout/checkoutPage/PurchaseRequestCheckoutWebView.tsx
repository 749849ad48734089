/*
 * Turns what a web checkout page reports into store actions, analytics events and calls to the
 * route's callbacks. Messages arrive in `onMessage` as fixed words or as JSON, and a checkout
 * found by `usePaying` comes in through `takeFound`. Both ways meet in `succeed` and `takeRecord`,
 * so a purchase ends alike however it became known. The `isPaying` flag decides whether a page
 * error or failed load must first be looked up.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { LoadingFullScreen } from '@/components/containers/LoadingFullScreen';
import { COHORT_REFRESH_REQUIRED } from '@/features/paying/giftCards/model/giftCardConstants';
import { selectCheckoutUrl } from '@/features/paying/virtualCards/model/inStoreSelectors';
import {
  CHECKOUT_PROCESS_FAILED,
  PURCHASE_REQUEST_IN_PROGRESS,
  PURCHASE_REQUEST_SUCCESS,
} from '@/features/paying/virtualCards/model/virtualCardHelpers';
import {
  getCohortGroupsRequest,
  getCohortGroupTagsRequest,
} from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { getPlaidIdentityStatusRequest } from '@/features/shopper/creditBuilding/model/plaidIdentitySlice';
import { useRouteParams, useStackNavigation } from '@/navigation/routes/hooks';
import { checkoutPageFailed, planJoinedOnPage } from '../model/checkoutActions';
import { Namespace } from '../model/checkoutConstants';
import { isFailedLoad } from '../model/checkoutLinks';
import { CheckoutPage } from './CheckoutPage';
import { LookedUpCheckout } from './LookedUpCheckout';
import { useFailedLoad, usePaying } from '../model/checkoutPageHooks';
import { readPageRecord, type PageRecord } from './pageRecord';
import type { CheckoutObject } from '../model/types';

const APP_TO_APP_FLOW = 'amazon_app_to_app_pr';

/** The service's page for a purchase request. After a success it is the opener who closes it. */
export function PurchaseRequestCheckoutWebView() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation<'PurchaseRequestCheckoutWebView'>();
  const params = useRouteParams<'PurchaseRequestCheckoutWebView'>();
  const { flow, isOverrideOnDemandV2CheckoutUrl: isSingleUse } = params;
  // The route flag is optional, so `!!` turns an absent one into false, which selects the address
  // for a card that is not single-use.
  const address = useAppSelector((state) => selectCheckoutUrl(state, !!isSingleUse));
  const uuid = useAppSelector((state) => state.purchaseRequestCheckout.checkout?.uuid ?? '');
  const purchase = usePaying({
    checkoutId: uuid,
    onFound: takeFound,
    onLeftOpen: (checkoutId) => dispatch(checkoutPageFailed(checkoutId)),
  });
  const { isPaying, setPaying } = purchase;

  // Logs on mount and again when the flow or card kind changes. Flows other than the app-to-app
  // one are logged without details.
  useEffect(() => {
    const { Seen } = GAEventCatalog.VCOnDemand.Checkout;
    if (flow === APP_TO_APP_FLOW) Seen(flow, 'AppToApp', isSingleUse ? 'single_use_card' : 'multi_use_card');
    else Seen();
  }, [flow, isSingleUse]);

  // Paying ends before the caller is told. Nothing navigates here.
  function succeed() {
    setPaying(false);
    params.onSuccess?.();
    GAEventCatalog.VCOnDemand.Checkout.Successful();
  }

  function takeRecord({ hasJoinedPlan, card }: PageRecord) {
    if (hasJoinedPlan) dispatch(planJoinedOnPage());
    // A message about the plan alone stops here and leaves `isPaying` as it was, since the
    // purchase may still be running.
    if (!card) return;
    setPaying(false);
    if (card.isMultiUse) {
      params.onJoiningLumivoFromCheckout?.(card.token);
    } else {
      GAEventCatalog.OnDemand.SingleUseCardCheckoutSuccessful();
      params.onSingleUseCardCreated?.(card.token);
    }
  }

  // Rebuilds the record the page would have sent. A token in the `MultiUseCard` namespace counts
  // as a joined plan plus a lasting card; a token in another namespace gives a single-use card; no
  // token means a plain success.
  function takeFound({ namespace, completion }: CheckoutObject) {
    const token = completion?.single_use_card_token;
    // Only who joined the plan on the way gets a lasting card's token.
    const isMultiUse = namespace === Namespace.MultiUseCard;
    if (token) takeRecord({ hasJoinedPlan: isMultiUse, card: { token, isMultiUse } });
    else succeed();
  }

  // `replace` takes this screen off the stack, so going back from the failure view does not reopen
  // the page.
  function fail() {
    dispatch(checkoutPageFailed(uuid));
    navigation.replace('PurchaseRequestCheckoutFailureView');
    params.onFailure?.();
    GAEventCatalog.VCOnDemand.Checkout.Failed();
  }

  function onMessage(text: string) {
    switch (text) {
      case PURCHASE_REQUEST_IN_PROGRESS:
        setPaying(true);
        break;
      case PURCHASE_REQUEST_SUCCESS:
        succeed();
        break;
      case CHECKOUT_PROCESS_FAILED:
        // The failure screen does not follow straight from the page's word: `fail` is left to the
        // look-up to run.
        purchase.lookUp(fail);
        break;
      case COHORT_REFRESH_REQUIRED:
        dispatch(getCohortGroupsRequest());
        dispatch(getCohortGroupTagsRequest());
        dispatch(getPlaidIdentityStatusRequest());
        break;
      default:
        // Text that is not JSON yields a record without plan or card, so it changes nothing here.
        takeRecord(readPageRecord(text));
    }
  }

  const leaveFailedLoad = useFailedLoad({
    logFailed: GAEventCatalog.PurchaseRequestCheckout.PRLoadingError,
    logCacheCleared: GAEventCatalog.PurchaseRequestCheckout.PRLoadingErrorCacheCleared,
    leave: () => navigation.goBack(),
  });

  // A caller that passes `onClose` takes over the navigation too, because `goBack` is then
  // skipped.
  function close() {
    if (params.onClose) params.onClose();
    else navigation.goBack();
    GAEventCatalog.VCOnDemand.Checkout.Closed();
  }

  return (
    <LookedUpCheckout purchase={purchase} onLeave={close}>
      <CheckoutPage
        address={address ?? ''}
        isPurchaseInProgress={isPaying}
        onClose={close}
        onError={() => isPaying && purchase.lookUp()}
        loadingView={
          isSingleUse ? (
            <LoadingFullScreen
              customStyle={StyleSheet.absoluteFill}
              title={i18n.t('onDemandPRCheckoutWebView.loadingView.titleSingleUseCard')}
              subTitle={i18n.t('onDemandPRCheckoutWebView.loadingView.subTitleSingleUseCard')}
            />
          ) : undefined
        }
        onNavigate={(url, page) => {
          // During a payment a failed load may hide a purchase that went through, so leaving waits
          // on the look-up. Other addresses go straight to `leaveFailedLoad`.
          if (isPaying && isFailedLoad(url)) purchase.lookUp(() => leaveFailedLoad(url, page));
          else leaveFailedLoad(url, page);
        }}
        onMessage={onMessage}
      />
    </LookedUpCheckout>
  );
}
