/*
 * Shows the checkout page for a gift card purchase and turns what that page tells into state. Its
 * messages lead to a card, a failure or a refresh of cohort data, and the outcome in the Redux
 * state then picks the view: a failure, a wait, or the page, which is covered once the purchase is
 * paid. Beside the page runs a lookup by checkout id, for when the page fails or falls silent.
 * Ways out before payment clear the checkout address first; `onDone` is called as it is.
 */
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
import { CHECKOUT_PROCESS_FAILED } from '@/features/paying/virtualCards/model/virtualCardHelpers';
import { useReloadSpendingPower } from '@/features/paying/amounts/model/useReloadSpendingPower';
import { checkoutIdOf, isFailedLoad } from '@/features/paying/checkout/model/checkoutLinks';
import { CheckoutPage } from '@/features/paying/checkout/checkoutPage/CheckoutPage';
import { LookedUpCheckout } from '@/features/paying/checkout/checkoutPage/LookedUpCheckout';
import { useFailedLoad, usePaying } from '@/features/paying/checkout/model/checkoutPageHooks';
import {
  getCohortGroupTagsRequest,
  getCohortGroupsRequest,
} from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { getPlaidIdentityStatusRequest } from '@/features/shopper/creditBuilding/model/plaidIdentitySlice';
import { useCurrentTabAndPage } from '@/navigation/routes/useCurrentTabAndPage';
import { Outcome } from '../common/Outcome';
import {
  addGiftCardFailure,
  checkoutFailed,
  clearCheckoutUrl,
  getGiftCardTokenSuccess,
} from '../model/giftCardActions';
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
  /** The checkout couldn't load. Unless given, this is left as by `onClose`. */
  onFailedLoad?: () => void;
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
  onFailedLoad = onClose,
  onDone,
  checkoutMethodTypeEvent: checkoutMethod,
  storeId,
  currentView,
  whenPaid,
}: Props) {
  const dispatch = useAppDispatch();
  const reloadSpendingPower = useReloadSpendingPower();
  const { currentPage } = useCurrentTabAndPage();
  const address = useAppSelector(({ giftCard }) => giftCard.checkoutUrl);
  const hasNotOpened = useAppSelector(({ giftCard }) => giftCard.hasCheckoutFailed);
  const outcome = useAppSelector(({ giftCard }) => giftCard.purchaseOutcome);
  const merchantUUID = useAppSelector(({ giftCard }) => giftCard.merchantUUID);
  const message = useAppSelector(selectFailedPurchaseMessage);
  const isProviderDown = useAppSelector((state) => selectIsProviderDown(state, merchantUUID));
  const advice = useFailureAdvice();
  const checkoutId = checkoutIdOf(address ?? '');
  // The callbacks use `takeCard`, which is hoisted, and `setPaying`, which is set just below. That
  // works because they are called later and not while this line runs.
  const purchase = usePaying({
    checkoutId,
    onFound: ({ completion }) => takeCard(completion?.gift_card_uuid ?? ''),
    onLeftOpen: (id) => dispatch(checkoutFailed(id)),
  });
  const { isPaying, setPaying } = purchase;
  // These three outcomes mean paid. Another outcome means that nothing was bought, and none means
  // that it is still open.
  const isPaid = outcome === 'paid' || outcome === 'bought' || outcome === 'onItsWay';

  // Makes a handler and doesn't leave yet. The address is cleared before the way out is taken, so
  // that a later visit doesn't begin with the page of this purchase.
  const leaveBy = (way: () => void) => () => {
    dispatch(clearCheckoutUrl());
    way();
  };
  const close = leaveBy(onClose);
  const { GCLoadingError, GCLoadingErrorCacheCleared } = GAEventCatalog.GiftCardCheckout;
  // Once it is paid no way out is handed over, since `onFailedLoad` is meant for a checkout from
  // which nothing was bought.
  const leaveFailedLoad = useFailedLoad({
    logFailed: GCLoadingError,
    logCacheCleared: GCLoadingErrorCacheCleared,
    leave: isPaid ? undefined : leaveBy(onFailedLoad),
  });

  // A failure that is told after payment is dropped. Before that the purchase is looked up first,
  // and the refusal is stored in the callback of that lookup, not on the page's word alone.
  function fail() {
    if (isPaid) return;
    purchase.lookUp(() => {
      const message = i18n.t(isProviderDown ? 'sagas.providerError' : 'checkoutGC.tryAnotherWay');
      // 'refused' isn't one of the paid outcomes, so storing it switches the render to the failure
      // view.
      dispatch(addGiftCardFailure({ outcome: 'refused', message }));
      dispatch(checkoutFailed(checkoutId));
    });
  }

  const about = { storeID: storeId, checkoutMethod, current_page: currentPage };
  // Reached from the page's message and from the lookup. It doesn't test `isPaid` itself, so a
  // caller that may come second has to, as `onMessage` does; otherwise the purchase would be
  // logged twice.
  function takeCard(token: string) {
    setPaying(false);
    if (checkoutMethod)
      GAEventCatalog.GiftCards.ReviewGiftCardCheckoutWebViewSuccess({ ...about, currentView });
    dispatch(getGiftCardTokenSuccess(token, 0));
    // The purchase has changed what is left to spend, so the figure is loaded anew.
    reloadSpendingPower();
  }

  // The card message is matched by its prefix because the token after it varies; the others must
  // match in full. A text that fits none of them is ignored.
  function onMessage(text: string) {
    // The + 1 skips the one character between prefix and token: after a prefix of 10 characters
    // the token starts at index 11.
    if (text.startsWith(GIFTCARD_CHECKOUT_PRE_TEXT)) {
      // The card may have been found before its slow page tells of it.
      if (!isPaid) takeCard(text.slice(GIFTCARD_CHECKOUT_PRE_TEXT.length + 1));
    } else if (text === GIFTCARD_CHECKOUT_PURCHASE_IN_PROGRESS) setPaying(true);
    else if (text === GIFTCARD_CHECKOUT_PURCHASE_COMPLETE) {
      if (checkoutMethod)
        GAEventCatalog.GiftCards.ReviewGiftCardCheckoutWebViewEnd({
          ...about,
          currentView: 'review_purchase_giftCard',
        });
      // This message brings no card. It ends the paying state, while the outcome still has to come
      // from the card message or the lookup.
      setPaying(false);
    } else if (text === CHECKOUT_PROCESS_FAILED) fail();
    else if (text === COHORT_REFRESH_REQUIRED) {
      // These refresh data outside the purchase, whose outcome and paying state stay as they are.
      dispatch(getCohortGroupsRequest());
      dispatch(getCohortGroupTagsRequest());
      dispatch(getPlaidIdentityStatusRequest());
    }
  }

  // Two failures share this view. With an outcome the purchase was refused and the stored message
  // is shown; without one the checkout never opened and general advice stands in. Testing `isPaid`
  // first keeps a late failure from hiding a purchase that went through.
  if (!isPaid && (hasNotOpened || outcome)) {
    return (
      <Outcome
        picture={<FailureCross width={160} />}
        title={i18n.t(outcome ? 'checkoutGC.notBought' : 'checkoutGC.notOpened')}
        text={outcome ? message : advice}
        onClose={close}
        foot={<PageButton title={i18n.t('sharingGC.failureSentGC.goBack')} onPress={close} />}
      />
    );
  }
  // The checkout's address is still awaited. A paid purchase goes past this even without an
  // address, so that its paid view isn't replaced by a spinner.
  if (!address && !isPaid) {
    return (
      <PageFrame header={{ actionRight: closeAction(close) }}>
        <LoadingView containerStyle={styles.fill} />
      </PageFrame>
    );
  }
  // The page stays mounted after payment so that its later messages still arrive, but it is hidden
  // from screen readers and inert under the cover. The key remounts it for a new address. A failed
  // load while paying goes to `fail`, which looks the purchase up, because money may have moved;
  // other navigation goes to `leaveFailedLoad`. On the default cover 'onItsWay' gets a button to
  // finish, while the other paid outcomes show a spinner as the card is fetched.
  return (
    <View style={styles.fill}>
      {/* A page that is paid stays below what covers it: it has more to tell. */}
      <View style={styles.fill} aria-hidden={isPaid} {...{ inert: isPaid }}>
        <LookedUpCheckout purchase={purchase} onLeave={close}>
          <CheckoutPage
            key={address}
            address={address ?? ''}
            isPurchaseInProgress={isPaying}
            onClose={close}
            onMessage={onMessage}
            // A page that is gone while it pays can't tell what became of the purchase.
            onError={() => isPaying && purchase.lookUp()}
            onNavigate={(url, page) => (isPaying && isFailedLoad(url) ? fail() : leaveFailedLoad(url, page))}
          />
        </LookedUpCheckout>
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
