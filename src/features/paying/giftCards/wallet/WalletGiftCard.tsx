/*
 * Puts the wallet's three tabs on one page: the shop, the purchased cards and the used ones. The
 * data for all three is loaded here and not in the tabs, because the page has to know about each
 * of them to tell an empty wallet from one that is still loading. The current tab lives in the
 * route's parameters, so a link or another page can open a certain one, and changing tabs writes
 * it back there.
 */
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { backAction, iconAction } from '@/components/modals/headerActions';
import { Page } from '@/components/page/Page';
import { PageFrame } from '@/components/page/PageFrame';
import { useRouteParams, useStackNavigation } from '@/navigation/routes/hooks';
import { GiftCardsOffer } from '../common/ForAccountHolders';
import { ShopGiftCards } from '../shop/ShopGiftCards';
import { useShopSections } from '../shop/useShopSections';
import { NoPurchasedGiftCard, NoUsedGiftCard } from './emptyStates';
import { GiftCardList } from './GiftCardList';
import { useCardList } from './useCardList';
import { type WalletTab, WalletTabs, walletTabs } from './WalletTabs';

const PAGE = 'WalletGiftCard';

/**
 * Gives the name of the event method for each tab; `as const` keeps the names literal, so that
 * indexing the catalogue with them is type-checked.
 */
const tabEvents = {
  shop: 'WalletGiftCardShopTabPressed',
  purchased: 'WalletGiftCardPurchasedTabPressed',
  used: 'WalletGiftCardUsedTabPressed',
} as const;

export function WalletGiftCard() {
  const navigation = useStackNavigation<'WalletGiftCard'>();
  const { key } = useRouteParams<'WalletGiftCard'>();
  // A missing or unknown key opens the shop.
  const tab = walletTabs.find((one) => one === key) ?? 'shop';
  const hasAccount = useIsStandardUser();
  const lists = { purchased: useCardList('purchased'), used: useCardList('used') };
  const shop = useShopSections();
  const hasCards = lists.purchased.cards.length + lists.used.cards.length > 0;
  // An empty part counts only once it has settled without an error. Otherwise the empty page would
  // flash up during the first load, or take the place of a tab that offers a retry.
  const hasNothing =
    !hasCards &&
    shop.sections.length === 0 &&
    [shop, lists.purchased, lists.used].every((part) => !part.isLoading && !part.hasFailed);

  const showTab = (next: WalletTab) => {
    GAEventCatalog.GiftCards[tabEvents[next]]();
    // Changes the parameter of this route without adding a page, so going back leaves the wallet
    // instead of stepping through the tabs.
    navigation.setParams({ key: next });
  };
  const search = () => {
    GAEventCatalog.GiftCards.WalletSearchGiftCardBarPressed({ current_page: PAGE });
    navigation.navigate('SearchGiftCard');
  };
  // The search covers only cards, so its icon is absent on the shop tab and while neither list has
  // any.
  const header = {
    title: i18n.t('walletGC.giftCardsPageTitle'),
    actionLeft: backAction(navigation.goBack),
    actionRight:
      hasCards && tab !== 'shop'
        ? iconAction('search', search, i18n.t('walletGC.searchGC.SearchGCs'))
        : undefined,
  };

  if (hasNothing) {
    const toStores = () => navigation.navigate('StoreDirectory', { scrollUp: false });
    return (
      <Page header={header}>
        <NoPurchasedGiftCard title={i18n.t('walletGC.NoPurchasedGC')} onPress={toStores} />
      </Page>
    );
  }

  // Reached when just the current tab has no cards. The used tab gives only a message, while the
  // purchased one leads to the shop tab.
  const noCards =
    tab === 'used' ? (
      <NoUsedGiftCard />
    ) : (
      <NoPurchasedGiftCard title={i18n.t('walletGC.NoExistingPurchasedGC')} onPress={() => showTab('shop')} />
    );
  // The tab as key gives purchased and used cards a list instance each, so the scroll position of
  // one doesn't carry over to the other. Shoppers without a standard account get the offer in
  // place of the empty message.
  return (
    <PageFrame header={header}>
      <WalletTabs tab={tab} onChange={showTab}>
        {tab === 'shop' ? (
          <ShopGiftCards {...shop} />
        ) : (
          <GiftCardList
            key={tab}
            currentPage={PAGE}
            data={lists[tab].cards}
            isLoading={lists[tab].isLoading}
            hasFailed={lists[tab].hasFailed}
            failedText={i18n.t('walletGC.notLoaded')}
            onRetry={lists[tab].retry}
            onEndReached={lists[tab].loadMore}
            empty={hasAccount ? noCards : <GiftCardsOffer />}
          />
        )}
      </WalletTabs>
    </PageFrame>
  );
}
