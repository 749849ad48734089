/*
 * Fits the general list page to gift cards: it fixes the tile, the key, the skeleton and the
 * masking, and leaves data, loading and paging to the caller.
 */
import type { ComponentProps } from 'react';
import { useNavigation } from '@react-navigation/native';
import { ListPage } from '@/components/page/Page';
import { GiftCardTile } from '../display/GiftCardTile';
import { isGiftedCard } from '../model/giftCardHelpers';
import type { GiftCard } from '../model/types';
import { LoadingScreenGiftCard } from './emptyStates';

/**
 * `renderItem` is left out because the list draws its own tiles; `currentPage` is added for the
 * tile and the route of the opened card.
 */
type Props = Omit<ComponentProps<typeof ListPage<GiftCard>>, 'renderItem'> & { currentPage: string };

/** Cards of the wallet; a press opens one. */
export function GiftCardList({ currentPage, listProps, ...page }: Props) {
  const navigation = useNavigation();
  // The caller's page props are spread first, so they can't replace the masking, skeleton or key
  // set here. In `listProps` it is the other way round: the caller's come last and win.
  return (
    <ListPage
      {...page}
      fsClass="fs-mask"
      skeleton={<LoadingScreenGiftCard />}
      keyExtractor={({ uuid }) => uuid}
      renderItem={({ item }) => (
        <GiftCardTile
          giftCard={item}
          isGifted={isGiftedCard(item)}
          currentPage={currentPage}
          onPress={() => navigation.navigate('ViewGiftCard', { giftCardId: item.uuid, currentPage })}
        />
      )}
      listProps={{
        initialNumToRender: 10,
        keyboardDismissMode: 'on-drag',
        showsVerticalScrollIndicator: false,
        ...listProps,
      }}
    />
  );
}
