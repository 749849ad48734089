/*
 * Filters the wallet's cards by merchant name on the device, without a request. The typed text is
 * logged and stored at once, but the filter follows it only after a pause of 200 ms.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { PageFrame } from '@/components/page/PageFrame';
import { SearchHeader, usePausedText } from '../common/SearchHeader';
import { selectGiftCards } from '../model/giftCardSelectors';
import { NothingFound } from './emptyStates';
import { GiftCardList } from './GiftCardList';

const PAGE = 'SearchGiftCard';

/** Searches the cards that the wallet has loaded. */
export function SearchGiftCard() {
  const [text, setText] = useState('');
  const searched = usePausedText(text, 200);
  const cards = useAppSelector(selectGiftCards);
  // True between a keystroke and the end of the pause. The loading state also needs an empty
  // result, so earlier matches stay visible meanwhile.
  const isSearching = !!text && text !== searched;
  const wanted = searched.trim().toLowerCase();
  // `text` empties the result as soon as the field is cleared, without waiting for the pause.
  // `wanted` guards against spaces alone: they trim to an empty string, which every name includes.
  const found =
    text && wanted
      ? cards.filter((card) => card.merchant_doing_business_as.toLowerCase().includes(wanted))
      : [];

  const type = (search: string) => {
    GAEventCatalog.GiftCards.WalletSearchGiftCard({ current_page: PAGE, search });
    setText(search);
  };
  return (
    <PageFrame hasTopEdge>
      <SearchHeader autoFocus placeholder={i18n.t('walletGC.searchGC.SearchGCs')} onChangeText={type} />
      <GiftCardList
        currentPage={PAGE}
        data={found}
        isLoading={isSearching && found.length === 0}
        empty={text.trim() ? <NothingFound search={searched} /> : <View />}
        listProps={{ testID: 'search-card-flatlist' }}
      />
    </PageFrame>
  );
}
