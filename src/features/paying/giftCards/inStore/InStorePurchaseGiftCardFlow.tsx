/*
 * Lets an account holder enter an amount and buy a card to use in store. One purchase object from
 * usePurchase ties the page together: the amount field edits its amount, the button at the foot
 * calls its buy, and InStoreViews is given the same object around the page.
 */
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { backAction } from '@/components/modals/headerActions';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { useRouteParams } from '@/navigation/routes/hooks';
import { EnterGiftCardAmount } from '../amount/EnterGiftCardAmount';
import { useFreshPurchase, usePurchase } from '../checkout/usePurchase';
import { CardPicture } from '../common/CardPicture';
import { ForAccountHolders } from '../common/ForAccountHolders';
import { giftCardImageOf } from '../model/giftCardHelpers';
import { IN_STORE, InStoreViews } from './InStoreViews';

/**
 * Names this page for the purchase and for InStoreViews. The event for sending the card as a gift
 * gets IN_STORE as its page instead.
 */
const currentPage = 'CheckoutInStorePurchaseGiftCard';

function Purchase() {
  const navigation = useNavigation();
  const { merchant, navigateToWalletGC } = useRouteParams<'CheckoutInStorePurchaseGiftCard'>();
  const purchase = usePurchase(merchant, { checkoutMethod: IN_STORE, currentPage, version: 'v1' });
  return (
    <InStoreViews
      {...{ merchant, purchase, currentPage, navigateToWalletGC }}
      sendEvent={{ current_page: IN_STORE }}
    >
      <Page
        header={{ title: merchant.name, actionLeft: backAction(navigation.goBack) }}
        foot={
          <PageButton
            title={i18n.t('continue')}
            disabled={purchase.amount.isUnbuyable}
            onPress={purchase.buy}
          />
        }
      >
        <CardPicture source={giftCardImageOf(merchant)} width={200} />
        <EnterGiftCardAmount
          merchant={merchant}
          amount={purchase.amount}
          onTermsAndConditionsClick={purchase.showTerms}
        />
      </Page>
    </InStoreViews>
  );
}

/** The first design: a card for oneself. */
export function InStorePurchaseGiftCardFlow() {
  // The hook is called on every render, whatever ForAccountHolders does with its children.
  // Purchase mounts only once it returns true, so usePurchase doesn't run before then.
  return <ForAccountHolders>{useFreshPurchase() && <Purchase />}</ForAccountHolders>;
}
