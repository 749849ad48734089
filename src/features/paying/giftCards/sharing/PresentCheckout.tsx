/*
 * Runs the checkout web view and, when form values came along, follows the gift from payment to
 * sending. On mount it dispatches the gift to the store, and from then on it reads the purchase
 * outcome, the bought card and the result of the sending from there. A sent gift replaces this
 * screen with the success screen, and a failed one opens the failure screen on top, from which the
 * shopper returns here to try again.
 */
import { useIsFocused, usePreventRemove } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { LoadingView } from '@/components/containers/LoadingView';
import { Gift } from '@/components/illustrations/Gift';
import { PageButton } from '@/components/page/PageButton';
import { useOnMount, useWhenTrue } from '@/components/hooks/useOnMount';
import { useRouteParams, useStackNavigation } from '@/navigation/routes/hooks';
import { ReviewPurchaseGiftCardWebView } from '../checkout/ReviewPurchaseGiftCardWebView';
import { Outcome } from '../common/Outcome';
import { presentOf } from '../common/purchaseHooks';
import { buyAsPresent, updateGiftCardRequest } from '../model/giftCardActions';
import { isGiftedCard } from '../model/giftCardHelpers';
import { selectBoughtGiftCard } from '../model/giftCardSelectors';
import type { SendGiftCardValues } from '../model/types';
import { useSending } from './useSending';

/**
 * The checkout as a screen of its own. With a form's values, the very card that is paid here is sent as soon as it has come,
 * also when the shopper is elsewhere by then.
 */
export function PresentCheckout() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation<'ReviewPurchaseGiftCardWebView'>();
  const {
    checkoutMethodTypeEvent: checkoutMethod,
    formValues,
    storeId,
  } = useRouteParams<'ReviewPurchaseGiftCardWebView'>();
  const outcome = useAppSelector(({ giftCard }) => giftCard.purchaseOutcome);
  const card = useAppSelector(selectBoughtGiftCard);
  // Three states matter: undefined while there is no answer yet, true when sent, false when the
  // sending failed. Compare with false explicitly, since a falsy test would take waiting for
  // failure.
  const wasSent = useAppSelector(({ giftCard }) => giftCard.wasPresentSent);
  // The unsure flag counts only together with a failed sending of this gift; on its own it changes
  // nothing here.
  const isUnsure = useAppSelector(({ giftCard }) => giftCard.isFailedShareUnsure) && wasSent === false;

  useOnMount(() => {
    if (formValues) dispatch(buyAsPresent(presentOf(formValues)));
  });
  // In place of the whole purchase: no step leads back to a form that is paid.
  const showSent = (giftCardId: string) =>
    navigation.replace('SharingGiftCardStack', {
      screen: 'SharedGiftCardSuccess',
      params: { giftCardId, checkoutMethod },
    });
  // Who has been led elsewhere finds it on the way back.
  useWhenTrue(useIsFocused() && !!card && !!wasSent, () => card && showSent(card.uuid));
  // The failure screen opens only over this screen. If the shopper is elsewhere, nothing is
  // pushed, and the outcome below tells them when they return.
  useWhenTrue(wasSent === false, () => {
    if (navigation.isFocused())
      navigation.navigate('SharingGiftCardStack', { screen: 'SharedGiftCardFailure' });
  });
  // This is the second attempt, made by hand from the outcome below. It sends the card already
  // bought, so no payment is repeated.
  const { isSending, send } = useSending(card, {
    currentPage: 'ReviewPurchaseGiftCardWebView',
    onSent({ uuid }) {
      dispatch(updateGiftCardRequest(true, uuid));
      showSent(uuid);
    },
  });

  // Links may lead elsewhere meanwhile, but no step back to the form that is paid.
  const isCardAwaited = !!formValues && outcome === 'paid';
  // While the card is awaited, a NAVIGATE action is dispatched again and goes through, whereas
  // going back or popping is dropped. The hold ends as soon as the outcome is no longer 'paid'.
  usePreventRemove(isCardAwaited, ({ data }) => {
    if (data.action.type === 'NAVIGATE') navigation.dispatch(data.action);
  });

  const toWallet = () =>
    navigation.navigate('WalletGiftCardStack', { screen: 'WalletGiftCard', params: { key: 'purchased' } });

  function presentOutcome(values: SendGiftCardValues) {
    const named = { name: values.recipientName };
    // Still under way in any of these cases: the card is awaited, a second attempt is running, or
    // the card is here and its first sending is unanswered or it already counts as gifted. The
    // last case covers the moment before the success screen takes over, so "send again" doesn't
    // flash up.
    if (isCardAwaited || isSending || (card && (wasSent === undefined || isGiftedCard(card)))) {
      return (
        <Outcome
          picture={<Gift width={180} />}
          title={i18n.t('checkoutGC.paid')}
          text={i18n.t('sharingGC.sending', named)}
          foot={<LoadingView />}
        />
      );
    }
    // With a card the shopper can send again and the wallet button steps back to 'quiet'. Without
    // one there is nothing to send, so the wallet button becomes the primary one.
    return (
      <Outcome
        picture={<Gift width={180} />}
        title={i18n.t(isUnsure ? 'sharingGC.failureSentGC.unconfirmed' : 'sharingGC.notSentYet')}
        text={
          isUnsure
            ? i18n.t('sharingGC.failureSentGC.checkWallet')
            : i18n.t(card ? 'sharingGC.keptInWallet' : 'sharingGC.sendWhenItComes', named)
        }
        onClose={toWallet}
        foot={
          <>
            {card && <PageButton title={i18n.t('sharingGC.sendAgain')} onPress={() => send(values)} />}
            <PageButton
              kind={card ? 'quiet' : 'primary'}
              title={i18n.t('sharingGC.toWallet')}
              onPress={toWallet}
            />
          </>
        }
      />
    );
  }

  // Closing pops two screens, this one and the one beneath it, while a page that fails to load
  // goes back just one.
  return (
    <ReviewPurchaseGiftCardWebView
      checkoutMethodTypeEvent={checkoutMethod}
      storeId={storeId}
      onClose={() => navigation.pop(2)}
      onFailedLoad={navigation.goBack}
      onDone={toWallet}
      whenPaid={formValues && presentOutcome(formValues)}
    />
  );
}
