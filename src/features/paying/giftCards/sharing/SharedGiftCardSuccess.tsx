/*
 * Confirms that a gift was sent, says to whom and when, and leads on to the wallet. The card is
 * read from the store by the id in the route, so the screen can stand without it: the text is then
 * left out and no event is reported, but the way to the wallet still works.
 */
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { EmailSent } from '@/components/illustrations/EmailSent';
import { PageButton } from '@/components/page/PageButton';
import { useRouteParams } from '@/navigation/routes/hooks';
import { Outcome } from '../common/Outcome';
import { selectGiftCard } from '../model/giftCardSelectors';
import type { GiftCard } from '../model/types';
import { isTodayHere, shownDay } from './giftDayHelpers';

const SENT = 'sharingGC.successSentGC.emailedtoNameonDate';

/**
 * The names given in this destructuring are also the placeholder names passed to the translations,
 * receipientName included, so renaming one here alone would leave its placeholder unfilled.
 */
function whoAndWhen({
  merchant_doing_business_as: merchantLegalName,
  share_name: receipientName,
  share_send_date: time,
}: GiftCard) {
  // A card without a send date reads as sent today, and so does one whose day has passed. If today
  // is 2031-03-05, a time on that day takes the first text and one on 2031-03-06 takes the second,
  // with its date.
  const when =
    !time || isTodayHere(time)
      ? i18n.t(`${SENT}.description3`)
      : i18n.t(`${SENT}.description2`, { gcSendDate: shownDay(time) });
  return `${i18n.t(`${SENT}.description1`, { merchantLegalName, receipientName })} ${when}`;
}

export function SharedGiftCardSuccess() {
  const navigation = useNavigation();
  const { giftCardId, checkoutMethod } = useRouteParams<'SharedGiftCardSuccess'>();
  const card = useAppSelector((state) => selectGiftCard(state, giftCardId));
  // Closing the screen and pressing the button both end here, so neither way out skips the event.
  const finish = () => {
    navigation.navigate('WalletGiftCardStack', { screen: 'WalletGiftCard', params: { key: 'used' } });
    if (card)
      GAEventCatalog.GiftCards.SharedGiftCardCompleted({
        merchantName: card.merchant_doing_business_as,
        giftCardId,
        checkoutMethod,
      });
  };
  return (
    <Outcome
      picture={<EmailSent width={200} />}
      title={i18n.t('sharingGC.successSentGC.gcSent')}
      text={card && whoAndWhen(card)}
      onClose={finish}
      foot={<PageButton title={i18n.t('checkoutGC.confirmPurchaseGC.done')} onPress={finish} />}
    />
  );
}
