import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { PageButton } from '@/components/page/PageButton';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import { isGiftedCard } from '../model/giftCardHelpers';
import type { GiftCard, GiftCardCheckoutMethod } from '../model/types';

type Props = {
  giftCard: GiftCard;
  merchant: Store | undefined;
  checkoutMethod?: GiftCardCheckoutMethod;
  /** What the opener's event says, besides the store. */
  about: { current_page?: string; version?: 'v1' | 'v2'; checkoutMethod?: GiftCardCheckoutMethod };
};

/** Only a card that is still whole and the shopper's own can be given, and only where the store allows it. */
export function SendAsGiftButton({ giftCard, merchant, checkoutMethod, about }: Props) {
  const navigation = useNavigation();
  if (!merchant?.supported_sharing || !giftCard.available || isGiftedCard(giftCard)) return null;
  const send = () => {
    GAEventCatalog.GiftCards.SendPurchasedGiftCard({
      ...about,
      storeID: merchant.id,
      merchantName: giftCard.merchant_doing_business_as,
    });
    navigation.navigate('SharingGiftCardStack', {
      screen: 'SendPurchasedGiftCard',
      params: { giftCardId: giftCard.uuid, checkoutMethod, currentPage: about.current_page },
    });
  };
  return (
    <PageButton
      kind="quiet"
      leftIcon="redeem"
      leftIconSize={18}
      title={i18n.t('sharingGC.sendGC')}
      onPress={send}
    />
  );
}
