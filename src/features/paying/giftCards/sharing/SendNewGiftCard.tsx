/*
 * Starts a gift of a new card: the shopper enters an amount and the recipient's details on one
 * page. The amount's state is passed through the gift form's hook, which gives back the form, the
 * amount to draw and whether the button is disabled. The form mounts only inside the account
 * holders' wrapper and once the purchase is fresh.
 */
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { closeAction } from '@/components/modals/headerActions';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Row } from '@/components/page/Row';
import { useRouteParams } from '@/navigation/routes/hooks';
import { AmountField } from '../amount/EnterGiftCardAmount';
import { useGiftCardAmount } from '../amount/useGiftCardAmount';
import { useFreshPurchase } from '../checkout/usePurchase';
import { CardPicture } from '../common/CardPicture';
import { ForAccountHolders } from '../common/ForAccountHolders';
import { giftCardImageOf } from '../model/giftCardHelpers';
import { SendGiftCardForm } from './SendGiftCardForm';
import { useNewGiftForm } from './useNewGiftForm';

function NewGiftForm() {
  const navigation = useNavigation();
  const { merchant } = useRouteParams<'SendNewGiftCard'>();
  // Draw the amount that this hook returns, not the one passed in, so that the field and the form
  // work with the same object.
  const { form, amount, isContinueDisabled } = useNewGiftForm(merchant, useGiftCardAmount(merchant));
  return (
    <Page
      fsClass="fs-unmask"
      header={{ title: i18n.t('sharingGC.sendGC'), actionRight: closeAction(navigation.goBack) }}
      foot={
        <PageButton title={i18n.t('continue')} disabled={isContinueDisabled} onPress={() => form.submit()} />
      }
    >
      <Row
        left={<CardPicture source={giftCardImageOf(merchant)} width={84} />}
        title={i18n.t('merchantGiftCard', { merchantLegalName: merchant.name })}
      />
      <AmountField merchant={merchant} amount={amount} label={i18n.t('checkoutGC.giftCardTotal')} />
      <SendGiftCardForm form={form} />
    </Page>
  );
}

/**
 * The hook runs here in the parent on each render, whatever the wrapper decides to show.
 * NewGiftForm mounts once it gives a truthy value, so the form's own hooks don't start before
 * that.
 */
export function SendNewGiftCard() {
  return <ForAccountHolders>{useFreshPurchase() && <NewGiftForm />}</ForAccountHolders>;
}
