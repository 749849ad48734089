/*
 * Sends a card that the shopper already owns, with no checkout involved. The card is looked up by
 * the id in the route, the shared form collects the details, and submitting passes them to the
 * sending hook. Success replaces this screen; after a failure the shopper can come back to what
 * was typed.
 */
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { useForm } from '@/components/hooks/useForm';
import { closeAction } from '@/components/modals/headerActions';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { useRouteParams, useStackNavigation } from '@/navigation/routes/hooks';
import { GiftCardTile } from '../display/GiftCardTile';
import { useOwnGiftCard } from '../common/useOwnGiftCard';
import { NoSuchGiftCard } from '../wallet/emptyStates';
import { checkGiftForm, emptyGiftForm } from './giftFormRules';
import { SendGiftCardForm } from './SendGiftCardForm';
import { useSending } from './useSending';

export function SendPurchasedGiftCard() {
  const navigation = useStackNavigation<'SendPurchasedGiftCard'>();
  const { giftCardId, checkoutMethod, currentPage } = useRouteParams<'SendPurchasedGiftCard'>();
  const { giftCard, page } = useOwnGiftCard(giftCardId);
  // The card may be undefined at this point, and the button that submits is drawn only when there
  // is one.
  const { isSending, send } = useSending(giftCard, {
    currentPage,
    // Replacing the form means that going back from the success screen doesn't return to a form
    // already sent.
    onSent: () => navigation.replace('SharedGiftCardSuccess', { giftCardId, checkoutMethod }),
  });
  const form = useForm({ initialValues: emptyGiftForm(), validate: checkGiftForm, onSubmit: send });

  // The event is reported right after submit is called and doesn't wait for the sending to be
  // answered. It takes form.values as they stand at the press.
  const submit = () => {
    form.submit();
    GAEventCatalog.GiftCards.ReviewDetailsShareNewGiftCard({
      merchantName: giftCard?.merchant_doing_business_as,
      shareGCInfos: form.values,
      current_page: currentPage,
      checkoutAmount: giftCard?.amount,
      checkoutMethod,
    });
  };
  return (
    <Page
      {...page}
      header={{ title: i18n.t('sharingGC.sendGC'), actionRight: closeAction(navigation.goBack) }}
      empty={!giftCard && <NoSuchGiftCard />}
      foot={
        giftCard && <PageButton title={i18n.t('sharingGC.sendGC')} isLoading={isSending} onPress={submit} />
      }
    >
      {giftCard && <GiftCardTile giftCard={giftCard} />}
      <SendGiftCardForm form={form} />
    </Page>
  );
}
