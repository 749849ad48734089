import type { ReactNode } from 'react';
import { View, StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { LoadingView } from '@/components/containers/LoadingView';
import { FailureCross } from '@/components/illustrations/FailureCross';
import { Gift } from '@/components/illustrations/Gift';
import { closeAction } from '@/components/modals/headerActions';
import { PageButton } from '@/components/page/PageButton';
import { PageFrame } from '@/components/page/PageFrame';
import { CHECKOUT_PROCESS_FAILED } from '@/features/paying/inStore/model/virtualCardHelpers';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { isFailedLoad } from '@/features/paying/purchaseRequestCheckout/model/checkoutLinks';
import { CheckoutPage } from '@/features/paying/purchaseRequestCheckout/checkoutPage/CheckoutPage';
import { useFailedLoad, usePaying } from '@/features/paying/purchaseRequestCheckout/model/checkoutPageHooks';
import {
  getCohortGroupTagsRequest,
  getCohortGroupsRequest,
} from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { getPlaidIdentityStatusRequest } from '@/features/shopper/vorplaUp/model/plaidIdentitySlice';
import { useCurrentTabAndPage } from '@/navigation/routes/useCurrentTabAndPage';
import { Outcome } from '../common/Outcome';
import { checkoutFailed, clearCheckoutUrl, getGiftCardTokenSuccess } from '../model/giftCardActions';
import {
  COHORT_REFRESH_REQUIRED,
  GIFTCARD_CHECKOUT_PRE_TEXT,
  GIFTCARD_CHECKOUT_PURCHASE_COMPLETE,
  GIFTCARD_CHECKOUT_PURCHASE_IN_PROGRESS,
} from '../model/giftCardConstants';
import { selectFailedPurchaseMessage, selectIsProviderDown } from '../model/giftCardSelectors';
import type { GiftCardCheckoutMethod, GiftCardPurchaseView } from '../model/types';

type Props = {
  /** Nothing was bought: back to the amount. */
  onClose: () => void;
  /** It is paid, and the shopper doesn't wait for the card. */
  onDone: () => void;
  /** For analytics, as are the two after it. Without it the purchase isn't logged. */
  checkoutMethodTypeEvent?: GiftCardCheckoutMethod;
  storeId?: number;
  currentView?: GiftCardPurchaseView;
  /** Stands in place of the wait for the card, once it is paid. */
  whenPaid?: ReactNode;
};

/** The service's checkout page for the purchase in the state, and what has come of it. */
export function ReviewPurchaseGiftCardWebView({
  onClose,
  onDone,
  checkoutMethodTypeEvent: checkoutMethod,
  storeId,
  currentView,
  whenPaid,
}: Props) {
  const dispatch = useAppDispatch();
  const { currentPage } = useCurrentTabAndPage();
  const address = useAppSelector(({ giftCard }) => giftCard.checkoutUrl);
  const hasNotOpened = useAppSelector(({ giftCard }) => giftCard.hasCheckoutFailed);
  const outcome = useAppSelector(({ giftCard }) => giftCard.purchaseOutcome);
  const merchantUUID = useAppSelector(({ giftCard }) => giftCard.merchantUUID);
  const message = useAppSelector(selectFailedPurchaseMessage);
  const isProviderDown = useAppSelector((state) => selectIsProviderDown(state, merchantUUID));
  const advice = useFailureAdvice();
  const { isPaying, setPaying } = usePaying();
  const isPaid = outcome === 'paid' || outcome === 'bought' || outcome === 'onItsWay';

  const close = () => {
    dispatch(clearCheckoutUrl());
    onClose();
  };
  const { GCLoadingError, GCLoadingErrorCacheCleared } = GAEventCatalog.GiftCardCheckout;
  const leaveFailedLoad = useFailedLoad({
    logFailed: GCLoadingError,
    logCacheCleared: GCLoadingErrorCacheCleared,
    leave: isPaid ? undefined : close,
  });

  function fail() {
    if (isPaid) return;
    setPaying(false);
    const why = isProviderDown ? 'sagas.providerError' : 'sagas.notApprovedError.notApprovedGeneric';
    dispatch(checkoutFailed(i18n.t(why)));
  }

  function onMessage(text: string) {
    const about = { storeID: storeId, checkoutMethod, current_page: currentPage };
    if (text.startsWith(GIFTCARD_CHECKOUT_PRE_TEXT)) {
      setPaying(false);
      if (checkoutMethod)
        GAEventCatalog.GiftCards.ReviewGiftCardCheckoutWebViewSuccess({ ...about, currentView });
      dispatch(getGiftCardTokenSuccess(text.slice(GIFTCARD_CHECKOUT_PRE_TEXT.length + 1), 0));
      // The purchase has taken some of the spending power.
      dispatch(getProfile());
    } else if (text === GIFTCARD_CHECKOUT_PURCHASE_IN_PROGRESS) setPaying(true);
    else if (text === GIFTCARD_CHECKOUT_PURCHASE_COMPLETE) {
      if (checkoutMethod)
        GAEventCatalog.GiftCards.ReviewGiftCardCheckoutWebViewEnd({
          ...about,
          currentView: 'review_purchase_giftCard',
        });
      setPaying(false);
    } else if (text === CHECKOUT_PROCESS_FAILED) fail();
    else if (text === COHORT_REFRESH_REQUIRED) {
      dispatch(getCohortGroupsRequest());
      dispatch(getCohortGroupTagsRequest());
      dispatch(getPlaidIdentityStatusRequest());
    }
  }

  if (!isPaid && (hasNotOpened || outcome)) {
    const bought = outcome === 'unconfirmed' ? 'checkoutGC.notConfirmed' : 'checkoutGC.notBought';
    return (
      <Outcome
        picture={<FailureCross width={160} />}
        title={i18n.t(outcome ? bought : 'checkoutGC.notOpened')}
        text={outcome ? message : advice}
        onClose={close}
        foot={<PageButton title={i18n.t('sharingGC.failureSentGC.goBack')} onPress={close} />}
      />
    );
  }
  if (!address && !isPaid) {
    return (
      <PageFrame header={{ actionRight: closeAction(close) }}>
        <LoadingView containerStyle={styles.fill} />
      </PageFrame>
    );
  }
  return (
    <View style={styles.fill}>
      {/* A page that is paid stays below what covers it: it has more to tell. */}
      <View style={styles.fill} aria-hidden={isPaid} {...{ inert: isPaid }}>
        <CheckoutPage
          key={address}
          address={address ?? ''}
          isPurchaseInProgress={isPaying}
          onClose={close}
          onMessage={onMessage}
          // A page that is gone while it pays can't tell what became of the purchase.
          onError={() => isPaying && fail()}
          onNavigate={(url, page) => (isPaying && isFailedLoad(url) ? fail() : leaveFailedLoad(url, page))}
        />
      </View>
      {isPaid && (
        <View style={StyleSheet.absoluteFill}>
          {whenPaid ?? (
            <Outcome
              picture={<Gift width={180} />}
              title={i18n.t('checkoutGC.paid')}
              text={message || i18n.t('checkoutGC.fetchingCard')}
              onClose={onDone}
              foot={
                outcome === 'onItsWay' ? (
                  <PageButton title={i18n.t('checkoutGC.confirmPurchaseGC.done')} onPress={onDone} />
                ) : (
                  <LoadingView />
                )
              }
            />
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
