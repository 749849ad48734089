import { useState } from 'react';
import { usePreventRemove } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { LoadingView } from '@/components/containers/LoadingView';
import { Gift } from '@/components/illustrations/Gift';
import { PageButton } from '@/components/page/PageButton';
import { useWhenTrue } from '@/components/hooks/useOnMount';
import { useRouteParams, useStackNavigation } from '@/navigation/routes/hooks';
import { ReviewPurchaseGiftCardWebView } from '../checkout/ReviewPurchaseGiftCardWebView';
import { Outcome } from '../common/Outcome';
import { updateGiftCardRequest } from '../model/giftCardActions';
import { isGiftedCard } from '../model/giftCardHelpers';
import { selectBoughtGiftCard } from '../model/giftCardSelectors';
import type { SendGiftCardValues } from '../model/types';
import { useSending } from './useSending';

/** The checkout as a screen of its own. With a form's values, the very card that is paid here is sent as soon as it has come. */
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

  const { isSending, send } = useSending(card, {
    currentPage: 'ReviewPurchaseGiftCardWebView',
    onSent({ uuid }) {
      dispatch(updateGiftCardRequest(true, uuid));
      // In place of the whole purchase: no step leads back to a form that is paid.
      navigation.replace('SharingGiftCardStack', {
        screen: 'SharedGiftCardSuccess',
        params: { giftCardId: uuid, checkoutMethod },
      });
    },
  });
  const [hasTried, setTried] = useState(false);
  useWhenTrue(!!card && !hasTried, () => {
    setTried(true);
    if (formValues) send(formValues);
  });

  // Nobody would send the present if the shopper left before its card has come.
  const isCardAwaited = !!formValues && outcome === 'paid';
  usePreventRemove(isCardAwaited, () => undefined);

  const toWallet = () =>
    navigation.navigate('WalletGiftCardStack', { screen: 'WalletGiftCard', params: { key: 'purchased' } });

  function presentOutcome(values: SendGiftCardValues) {
    const named = { name: values.recipientName };
    if (isCardAwaited || isSending || (card && (!hasTried || isGiftedCard(card)))) {
      return (
        <Outcome
          picture={<Gift width={180} />}
          title={i18n.t('checkoutGC.paid')}
          text={i18n.t('sharingGC.sending', named)}
          foot={<LoadingView />}
        />
      );
    }
    return (
      <Outcome
        picture={<Gift width={180} />}
        title={i18n.t('sharingGC.notSentYet')}
        text={i18n.t(card ? 'sharingGC.keptInWallet' : 'sharingGC.sendWhenItComes', named)}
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

  return (
    <ReviewPurchaseGiftCardWebView
      checkoutMethodTypeEvent={checkoutMethod}
      storeId={storeId}
      onClose={() => navigation.pop(2)}
      onDone={toWallet}
      whenPaid={formValues && presentOutcome(formValues)}
    />
  );
}
