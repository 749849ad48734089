/*
 * Lists the gift cards that the parent hands in, opens the one that is pressed, and offers to buy
 * a new one.
 */
import { View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { PageButton } from '@/components/page/PageButton';
import { SheetFrame } from '@/components/page/Sheet';
import { GiftCardTile } from '../display/GiftCardTile';
import type { GiftCard } from '../model/types';

type Props = {
  giftCards: GiftCard[];
  currentPage: string;
  onGiftCardTilePress: (card: GiftCard) => void;
  onBuyPress: () => void;
  onClose: () => void;
};

export function ListMerchantPurchasedGiftCards({
  giftCards,
  currentPage,
  onGiftCardTilePress,
  onBuyPress,
  onClose,
}: Props) {
  // The tiles keep the order of the given list, and the uuid ties each to its card when the list
  // changes. An empty list leaves the title and the buy button.
  return (
    <SheetFrame
      title={i18n.t('checkoutGC.listPurchaseGC.yourGC')}
      onClose={onClose}
      foot={<PageButton title={i18n.t('checkoutGC.listPurchaseGC.buyNew')} onPress={onBuyPress} />}
    >
      <View>
        {giftCards.map((card) => (
          <GiftCardTile
            key={card.uuid}
            giftCard={card}
            currentPage={currentPage}
            onPress={() => onGiftCardTilePress(card)}
          />
        ))}
      </View>
    </SheetFrame>
  );
}
