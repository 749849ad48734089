/*
 * Shows the checkout page and turns its messages into callbacks, store requests and analytics
 * events. `onMessage` handles the fixed texts and leaves anything else to `onRecord`, which looks
 * for a joined plan or a new card. The paying state starts with the page's progress message and is
 * cleared by success, failure, a new card, an error or a failed load. It goes to `CheckoutPage` as
 * `isPurchaseInProgress`. The opener learns the outcome through optional callbacks in the route's
 * parameters.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { LoadingFullScreen } from '@/components/containers/LoadingFullScreen';
import { COHORT_REFRESH_REQUIRED } from '@/features/giftCards/giftCardConstants';
import {
  CHECKOUT_PROCESS_FAILED,
  PURCHASE_REQUEST_IN_PROGRESS,
  PURCHASE_REQUEST_SUCCESS,
} from '@/features/inStore/virtualCardHelpers';
import {
  getCohortGroupsRequest,
  getCohortGroupTagsRequest,
} from '@/features/storeDirectory/storeDirectorySlice';
import { getPlaidIdentityStatusRequest } from '@/features/vorplaUp/plaidIdentitySlice';
import { useRouteParams, useStackNavigation } from '@/navigation/routes/hooks';
import { planJoinedOnPage } from '../checkoutActions';
import { CheckoutPage } from '../checkoutPage/CheckoutPage';
import { useFailedLoad, usePaying } from '../checkoutPage/checkoutPageHooks';
import { readPageRecord } from '../checkoutPage/pageRecord';

const APP_TO_APP_FLOW = 'amazon_app_to_app_pr';

/** The service's page for a purchase request. After a success it is the opener who closes it. */
export function PurchaseRequestCheckoutWebView() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation<'PurchaseRequestCheckoutWebView'>();
  const params = useRouteParams<'PurchaseRequestCheckoutWebView'>();
  const { flow, isOverrideOnDemandV2CheckoutUrl: isSingleUse } = params;
  // The store holds an address for each kind of checkout, and the route's flag picks between them.
  const address = useAppSelector(({ inStoreSlice: state }) =>
    isSingleUse ? state.onDemandV2PRCheckoutUrl : state.purchaseRequestCheckoutUrl,
  );
  const { isPaying, setPaying } = usePaying();

  // Logged when the screen mounts and again only if the flow or the kind of card changes, not on
  // each render.
  useEffect(() => {
    const { Seen } = GAEventCatalog.VCOnDemand.Checkout;
    if (flow === APP_TO_APP_FLOW) Seen(flow, 'AppToApp', isSingleUse ? 'single_use_card' : 'multi_use_card');
    else Seen();
  }, [flow, isSingleUse]);

  // A joined plan and a card are handled independently, as one message can bring both. A plan
  // alone leaves the paying state as it was, because only a card ends the payment here.
  function onRecord(text: string) {
    const { hasJoinedPlan, card } = readPageRecord(text);
    if (hasJoinedPlan) dispatch(planJoinedOnPage());
    if (!card) return;
    setPaying(false);
    // The kind of card selects the callback, and both callbacks receive the card's token.
    if (card.isMultiUse) {
      params.onJoiningLumivoFromCheckout?.(card.token);
    } else {
      GAEventCatalog.OnDemand.SingleUseCardCheckoutSuccessful();
      params.onSingleUseCardCreated?.(card.token);
    }
  }

  function onMessage(text: string) {
    switch (text) {
      case PURCHASE_REQUEST_IN_PROGRESS:
        setPaying(true);
        break;
      case PURCHASE_REQUEST_SUCCESS:
        // Clears the paying state before telling the opener, and doesn't navigate, since closing
        // is left to the opener.
        setPaying(false);
        params.onSuccess?.();
        GAEventCatalog.VCOnDemand.Checkout.Successful();
        break;
      case CHECKOUT_PROCESS_FAILED:
        setPaying(false);
        // Replacing the route keeps the way back from the failure view from leading to this page
        // again.
        navigation.replace('PurchaseRequestCheckoutFailureView');
        params.onFailure?.();
        GAEventCatalog.VCOnDemand.Checkout.Failed();
        break;
      // Asks for fresh data in the background; the payment state and the screen stay as they are.
      case COHORT_REFRESH_REQUIRED:
        dispatch(getCohortGroupsRequest());
        dispatch(getCohortGroupTagsRequest());
        dispatch(getPlaidIdentityStatusRequest());
        break;
      default:
        onRecord(text);
    }
  }

  // Covers loads that fail without a message from the page. Clearing the paying state here matters
  // because the close button is hidden while it is set.
  const onNavigate = useFailedLoad({
    onFailed: () => setPaying(false),
    logFailed: GAEventCatalog.PurchaseRequestCheckout.PRLoadingError,
    logCacheCleared: GAEventCatalog.PurchaseRequestCheckout.PRLoadingErrorCacheCleared,
    leave: () => navigation.goBack(),
  });

  return (
    <CheckoutPage
      address={address ?? ''}
      isPurchaseInProgress={isPaying}
      onClose={() => {
        // An opener that passes `onClose` takes over the closing completely, so it has to leave
        // the screen itself.
        if (params.onClose) params.onClose();
        else navigation.goBack();
        GAEventCatalog.VCOnDemand.Checkout.Closed();
      }}
      onError={() => setPaying(false)}
      loadingView={
        isSingleUse ? (
          <LoadingFullScreen
            customStyle={StyleSheet.absoluteFill}
            title={i18n.t('onDemandPRCheckoutWebView.loadingView.titleSingleUseCard')}
            subTitle={i18n.t('onDemandPRCheckoutWebView.loadingView.subTitleSingleUseCard')}
          />
        ) : undefined
      }
      onNavigate={onNavigate}
      onMessage={onMessage}
    />
  );
}
