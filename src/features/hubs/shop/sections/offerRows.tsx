/*
 * Connects the cashback stores and the gift card stores to the shop. Both rows read their stores
 * from Redux, draw nothing when there are none, and pass presses to the shop's handlers with a
 * location and a category. View all leads to a separate stack for each of them.
 */
import { useNavigation } from '@react-navigation/native';
import { useCashbackEnabled } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { StoresCashbackList } from '@/features/stores/storeDirectory/cashback/StoresCashbackList';
import {
  selectCashbackStores,
  selectGiftCardStores,
} from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { useShop } from '../shopContext';
import { HorizontalGiftCardStoresList } from './HorizontalGiftCardStoresList';
import { sectionStyles } from './sectionStyles';

export function CashbackRow() {
  const navigation = useNavigation();
  const { handleStoreNavigation } = useShop();
  const stores = useAppSelector(selectCashbackStores);
  // The hook stands first in the condition so that it runs on each render. Behind the length check
  // it would be skipped for an empty list, and the number of hooks would change between renders.
  if (!useCashbackEnabled() || stores.length === 0) return null;
  const location = 'carousel-cashback';
  return (
    <StoresCashbackList
      stores={stores}
      pressedFrom={location}
      onPress={(store, index) => handleStoreNavigation(store, { location, category: 'cashback', index })}
      onViewAllStoresCashbackPress={() => navigation.navigate('CashbackStack')}
      containerStyle={sectionStyles.row}
    />
  );
}

export function GiftCardRow() {
  const navigation = useNavigation();
  const shop = useShop();
  const stores = useAppSelector(selectGiftCardStores);
  if (stores.length === 0) return null;
  // Store presses and offer presses share this object, and its location also names the row's
  // impressions and test ID.
  const press = { location: 'carousel-gift_card', category: 'gift_card' };
  return (
    <HorizontalGiftCardStoresList
      stores={stores}
      title={i18n.t('storeDirectory.giftCards')}
      pressedFrom={press.location}
      onPress={(store) => shop.handleStoreNavigation(store, press)}
      onGCStoreActiveOfferPress={(store) => shop.handleActiveOfferPress(store, press)}
      shouldShowFavoriteSwitch
      shouldShowViewAll
      viewAllPressed={() => navigation.navigate('WalletGiftCardStack')}
    />
  );
}
