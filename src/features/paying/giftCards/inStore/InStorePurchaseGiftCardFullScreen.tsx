/*
 * Sells a gift card on one page, either for the shopper or as a gift for someone else. The choice
 * in buyingFor steers the rest: which amount is edited, whether the gift form or the link to the
 * store's site is shown, and what the button does. The purchase and the gift form both exist
 * throughout, and the gift form is built on the purchase's amount. InStoreViews wraps the page and
 * gets the same purchase, along with the step that completes the order.
 */
import { useState } from 'react';
import { View, StyleSheet } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { LinkButton } from '@/components/buttons/LinkButton';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useOnMount } from '@/components/hooks/useOnMount';
import { backAction, iconAction } from '@/components/modals/headerActions';
import { useMerchantLimit } from '@/features/paying/amounts/model/useMerchantLimit';
import { openSite } from '@/navigation/routes/openSite';
import { useRouteParams } from '@/navigation/routes/hooks';
import { EnterGiftCardAmountV2 } from '../amount/EnterGiftCardAmount';
import { useFreshPurchase, usePurchase } from '../checkout/usePurchase';
import { CardPicture } from '../common/CardPicture';
import { ForAccountHolders } from '../common/ForAccountHolders';
import { giftCardImageOf } from '../model/giftCardHelpers';
import { NonRefundableGiftCard } from '../notices/NonRefundableGiftCard';
import { type BuyingFor, Choice } from '../options/PurchasingGiftCardOptions';
import { SendGiftCardForm } from '../sharing/SendGiftCardForm';
import { useNewGiftForm } from '../sharing/useNewGiftForm';
import { giftCardSite } from '../shop/giftCardSite';
import { IN_STORE, InStoreViews } from './InStoreViews';

const currentPage = 'CheckoutGiftCardDetails';

function Purchase() {
  const navigation = useNavigation();
  const { merchant, location } = useRouteParams<'CheckoutGiftCardDetails'>();
  // A store that supports sharing but neither online nor in-store use sells cards only as gifts.
  // The page then starts on someone else and offers no other choice.
  const isOnlyForGiving =
    merchant.supported_sharing && !merchant.supported_online && !merchant.supported_in_store;
  // The initial value counts for the first render only; after that the choice changes through
  // onChoose alone.
  const [buyingFor, setBuyingFor] = useState<BuyingFor>(isOnlyForGiving ? 'someoneElse' : 'myself');
  const purchase = usePurchase(merchant, { checkoutMethod: IN_STORE, currentPage, version: 'v2', buyingFor });
  // Called whichever choice is active, since hooks can't be conditional. The form therefore stays
  // in place while the shopper switches to buying for themselves and back.
  const gift = useNewGiftForm(merchant, purchase.amount);
  const merchantLimit = useMerchantLimit(merchant.merchant_uuid);
  const isOwn = buyingFor === 'myself';
  // The field, the terms at the foot and the amount logged on completion all use this one value,
  // so they can't disagree about which amount is meant. Code that needs the shown amount should
  // take it from here and not from purchase.amount.
  const amount = isOwn ? purchase.amount : gift.amount;

  // The const assertion keeps the version as the literal v2; as a plain string it wouldn't fit an
  // event that accepts only certain versions.
  const about = { version: 'v2', current_page: currentPage, checkoutMethod: IN_STORE } as const;
  const store = { storeID: merchant.id, merchantName: merchant.name };
  // Logged on mount, so buyingFor is the choice the page opened with, not one made later.
  useOnMount(() =>
    GAEventCatalog.GiftCards.CheckoutGiftCardShowPayModal({ ...about, ...store, buyingFor, location }),
  );
  // Leaves the page first and logs afterwards; the values come from this render, so leaving
  // doesn't change them. The amount is logged as a string of cents: 45.00 becomes 4500.
  const complete = () => {
    navigation.goBack();
    GAEventCatalog.GiftCards.CompletedGiftCardOrderPressed({
      ...about,
      ...store,
      checkoutAmount: String(amount.cents),
      buyingFor,
    });
  };

  // The button has two ways on. For oneself it buys directly and is held back by an unbuyable
  // amount; for someone else it submits the gift form and follows that form's own condition. The
  // submit is wrapped in a function so that the press event isn't passed to it as an argument.
  return (
    <InStoreViews
      {...{ merchant, purchase, currentPage }}
      navigateToWalletGC
      sendEvent={about}
      onCompleteOrderPress={complete}
    >
      <Page
        header={{
          title: merchant.name,
          actionLeft: backAction(navigation.goBack),
          actionRight: iconAction(
            'info-outline',
            purchase.showHowToUse,
            i18n.t('checkoutGC.howToUseGC.title'),
          ),
        }}
        foot={
          <>
            <NonRefundableGiftCard terms={amount.terms} onTermsAndConditionsPress={purchase.showTerms} />
            <PageButton
              title={i18n.t('continue')}
              disabled={isOwn ? amount.isUnbuyable : gift.isContinueDisabled}
              onPress={isOwn ? purchase.buy : () => gift.form.submit()}
            />
          </>
        }
      >
        <CardPicture source={giftCardImageOf(merchant)} width={160} />
        <EnterGiftCardAmountV2
          merchant={merchant}
          amount={amount}
          merchantLimit={merchantLimit}
          isShowSpendingPower
        />
        {merchant.supported_sharing && (
          <Choice<BuyingFor>
            title={i18n.t('checkoutGC.shoppingOptions.shoppingFor')}
            values={isOnlyForGiving ? ['someoneElse'] : ['myself', 'someoneElse']}
            chosen={buyingFor}
            onChoose={setBuyingFor}
          />
        )}
        {!isOwn && <SendGiftCardForm form={gift.form} />}
        {isOwn && !!merchant.website && (
          <View style={styles.site}>
            <VorplaTextV2 dynamicType="Body" color="info">
              {i18n.t('checkoutGC.shoppingOptions.dontKnowYourOrderTotal')}
            </VorplaTextV2>
            <LinkButton
              title={i18n.t('checkoutGC.shopNowAtMerchant', { merchantLegalName: merchant.name })}
              onPress={() => openSite(navigation, giftCardSite(merchant))}
            />
          </View>
        )}
      </Page>
    </InStoreViews>
  );
}

/** The newer design: one page for the amount, and for whom the card is. */
export function InStorePurchaseGiftCardFullScreen() {
  // Purchase waits for useFreshPurchase to return true, so the buying choice, the gift form and
  // the opening event all start with its mount, not before.
  return <ForAccountHolders>{useFreshPurchase() && <Purchase />}</ForAccountHolders>;
}

const styles = StyleSheet.create({ site: { alignItems: 'center' } });
