/*
 * Runs the app's own checkout for one purchase request: it ties a session to the Redux store,
 * opens the checkout through that session and hands the form the outcome as 'running', 'done' or
 * 'failed'. The form and the decline popup share the session through context, while the session
 * calls back here to change route params, show the failure screen or report saving. Leaving passes
 * through a beforeRemove listener, which blocks it while an order is being placed. An empty uuid
 * or an expired checkout shows the timeout page instead.
 */
import { useState, useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { Page } from '@/components/page/Page';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { tell } from '@/core/utils/tell';
import { closeAction } from '@/components/modals/headerActions';
import { useRouteParams, useStackNavigation } from '@/navigation/routes/hooks';
import { NavigationService } from '@/navigation/routes/service';
import { Namespace } from '../model/checkoutConstants';
import { CheckoutForm, type Opening } from './CheckoutForm';
import { CheckoutTimeout } from '../errors/CheckoutTimeout';
import { DeclinePopup } from '../errors/DeclinePopup';
import { CheckoutSessionContext, createCheckoutSession, useCheckoutState } from '../flow/checkoutSession';
import { openCheckout, renewTerms } from '../flow/openCheckout';

function Checkout({ uuid }: { uuid: string }) {
  const store = useStore<RootState>();
  const navigation = useStackNavigation<'PurchaseRequestCheckoutView'>();
  const params = useRouteParams<'PurchaseRequestCheckoutView'>();
  const { checkout, isCheckoutExpired, isLoading: isPlacing, isPlaced } = useCheckoutState();
  const [isSaving, setIsSaving] = useState(false);
  const [opening, setOpening] = useState<Opening>('running');
  const [isRenewing, setIsRenewing] = useState(false);
  const backToOpener = () => tell(() => params.onClose?.(params.purchaseRequestAmount));
  // The lazy initialiser keeps one session across re-renders, so the effects that depend on it
  // don't restart.
  const [session] = useState(() =>
    createCheckoutSession(store, uuid, {
      setParams: (changed) => navigation.setParams(changed),
      showFailure() {
        // A failure that arrives while another screen has the focus changes neither the screen nor
        // tells the opener.
        if (!navigation.isFocused()) return;
        navigation.replace('PurchaseRequestCheckoutFailureView');
        // The beforeRemove listener ignores REPLACE, so the opener has to be told here.
        backToOpener();
      },
      onSavingChange: setIsSaving,
    }),
  );

  // Setting `opening` back to 'running', as onReopen does, is what starts another attempt; with
  // 'done' or 'failed' the effect does nothing.
  useEffect(() => {
    if (uuid && opening === 'running')
      void openCheckout(session).then((isOpen) => setOpening(isOpen ? 'done' : 'failed'));
  }, [uuid, opening, session]);

  // However the shopper goes back: not while the order is being placed, and the opener hears of it.
  const tellClosed = useEffectEvent(backToOpener);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        // Read from the session at the moment of leaving, because the listener is not added anew
        // when the checkout's state changes.
        const now = session.read();
        // REPLACE is left out because goOnInWeb replaces this screen while the purchase goes on;
        // the web view's onClose and onFailure tell the opener later.
        if (now.isLoading) event.preventDefault();
        else if (!now.isPlaced && !['REPLACE', 'NAVIGATE'].includes(event.data.action.type)) tellClosed();
      }),
    [navigation, session],
  );

  const close = () => navigation.goBack();
  const header = {
    title: i18n.t('checkout.title'),
    actionRight: isPlacing || isPlaced ? undefined : closeAction(close, { testID: 'close-checkout' }),
  };
  // This return must stay below the hooks, which have to run in the same order on each render.
  if (!uuid || isCheckoutExpired) {
    return (
      <Page header={header}>
        <CheckoutTimeout
          merchantName={checkout?.merchant_name}
          isFromMerchant={params.is_from_merchant}
          onBack={close}
        />
      </Page>
    );
  }

  function goOnInWeb() {
    const { purchaseRequestAmount, onSuccess, onSingleUseCardCreated, onJoiningLumivoFromCheckout } = params;
    // A checkout that is missing also gives true here, since undefined differs from
    // 'multiuse-card'.
    const isOverrideOnDemandV2CheckoutUrl = checkout?.namespace !== Namespace.MultiUseCard;
    navigation.replace('PurchaseRequestCheckoutWebView', {
      purchaseRequestAmount,
      onSuccess,
      onSingleUseCardCreated,
      onJoiningLumivoFromCheckout,
      isOverrideOnDemandV2CheckoutUrl,
      onFailure: backToOpener,
      // By then the web view has taken this screen's place, so going back uses the app-wide
      // service and not this screen's navigation.
      onClose() {
        NavigationService.goBack();
        backToOpener();
      },
    });
  }

  // Only the first decline is shown; without a list there is no popup.
  const [decline] = params.declines ?? [];
  return (
    <CheckoutSessionContext value={session}>
      <CheckoutForm
        header={header}
        opening={isRenewing ? 'running' : opening}
        isSaving={isSaving}
        onReopen={() => setOpening('running')}
        onGoOnInWeb={goOnInWeb}
      />
      {decline && (
        <DeclinePopup
          decline={decline}
          actions={{
            retry() {
              // Emptying the list takes the popup away before the terms are renewed.
              navigation.setParams({ declines: [] });
              // Makes the form show 'running' while `opening` stays as it is, so the effect above
              // doesn't open the checkout a second time.
              setIsRenewing(true);
              void renewTerms(session).then(() => setIsRenewing(false));
            },
            returnToStore: close,
            visitAccount: () => navigation.navigate('OrdersList'),
          }}
        />
      )}
    </CheckoutSessionContext>
  );
}

/** The app's own checkout, of whichever purchase request was made last. */
export function PurchaseRequestCheckoutView() {
  const uuid = useAppSelector((state) => state.purchaseRequestCheckout.checkout?.uuid ?? '');
  // The key remounts Checkout for a new uuid, so the session, `opening` and the flags never carry
  // over from an earlier purchase.
  return <Checkout key={uuid} uuid={uuid} />;
}
