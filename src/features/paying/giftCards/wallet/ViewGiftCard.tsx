/*
 * Shows one gift card, found by the id in the route, with its details and the actions its owner
 * has. The card names its merchant but is matched to a store of the directory by that name, and
 * the store's id is then used to ask for the merchant's details. The foot with the actions depends
 * on that match, so it can appear later than the card or not at all.
 */
import { useEffect } from 'react';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { backAction } from '@/components/modals/headerActions';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { updateMerchantNavigation } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { selectShopStores } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { useRouteParams } from '@/navigation/routes/hooks';
import { SendAsGiftButton } from '../display/SendAsGiftButton';
import { ViewGiftCardWithAccordions } from '../display/ViewGiftCardWithAccordions';
import { isGiftedCard } from '../model/giftCardHelpers';
import { getGiftCardMerchantDetailsRequest } from '../model/giftCardSlice';
import { useDesignVersion } from '../common/purchaseHooks';
import { useOwnGiftCard } from '../common/useOwnGiftCard';
import { NoSuchGiftCard } from './emptyStates';

export function ViewGiftCard() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { giftCardId, checkoutMethod } = useRouteParams<'ViewGiftCard'>();
  const { giftCard, page } = useOwnGiftCard(giftCardId);
  const name = giftCard?.merchant_doing_business_as;
  // Takes the first store whose name is exactly the same; a difference in case or spacing means no
  // match. The selector returns the object held in the state and no copy, so unrelated changes in
  // the state don't redraw the page.
  const store = useAppSelector((state) =>
    Object.values(selectShopStores(state)).find((one) => one.name === name),
  );
  const version = useDesignVersion();
  // Stays false while the card is missing, so the checks below needn't ask whether there is one.
  const isGifted = !!giftCard && isGiftedCard(giftCard);
  const currentPage = 'ViewGiftCard';

  const merchantUUID = store?.merchant_uuid;
  // Depends on the id and not on the store object, so a refreshed store with the same id doesn't
  // cause another request. Without a match there is no id, and nothing is asked for.
  useEffect(() => {
    if (merchantUUID) dispatch(getGiftCardMerchantDetailsRequest(merchantUUID));
  }, [dispatch, merchantUUID]);

  const shopNow = () => {
    // Handed over through the store, since the route's parameters don't carry the merchant;
    // dispatched first, so it is in place when the directory opens.
    dispatch(updateMerchantNavigation(name ?? ''));
    navigation.navigate('Shop', { screen: 'StoreDirectory', params: { scrollUp: false } });
  };

  // Both actions are withheld from a gifted card and from one without a matching store, which
  // SendAsGiftButton needs as its merchant. The uuid as key remounts the accordions for another
  // card, so none of their state carries over.
  return (
    <Page
      {...page}
      header={{
        title: name || i18n.t('giftCards.card'),
        actionLeft: backAction(navigation.goBack),
        divider: true,
      }}
      fsClass="fs-unmask"
      empty={!giftCard && <NoSuchGiftCard />}
      foot={
        giftCard &&
        store &&
        !isGifted && (
          <>
            <SendAsGiftButton
              giftCard={giftCard}
              merchant={store}
              checkoutMethod={checkoutMethod}
              about={{ version, current_page: currentPage }}
            />
            <PageButton testID="shop-now-button" title={i18n.t('walletGC.ShopNow')} onPress={shopNow} />
          </>
        )
      }
    >
      {giftCard && (
        <ViewGiftCardWithAccordions
          key={giftCard.uuid}
          {...{ giftCard, isGifted, checkoutMethod, currentPage }}
        />
      )}
    </Page>
  );
}
