/*
 * Draws the one sheet that a press on a store has raised and turns each choice in it into a next
 * step. The sheet's name picks a component from a table, and all of them take the same props. They
 * don't decide where the shopper goes by themselves: most choices become a road handed to onRoad,
 * and the offers sheet starts a new store press instead. Several also log what was shown or
 * chosen.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useInstoreVCFeatureEnabled } from '@/core/flags/featureFlags';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { ShoppingGiftCardModal } from '@/features/paying/giftCards/options/ShoppingGiftCardModal';
import { useProgramToken, useVirtualCardToken } from '@/features/paying/virtualCards/model/programTokenHooks';
import { selectCards } from '@/features/paying/virtualCards/model/inStoreSelectors';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { AmazonVirtualCardIntro } from '@/features/paying/amounts/storeIntros/AmazonVirtualCardIntro';
import { IntroVirtualCardStepsModal } from '@/features/paying/amounts/storeIntros/IntroVirtualCardStepsModal';
import { WhereToShopBottomSheet } from '@/features/paying/amounts/storeIntros/WhereToShopBottomSheet';
import { PlanInvitationSheet } from '@/features/paying/plans/joining/storeSheets/JoinSubscriptionBottomSheets';
import { selectUnderwriting } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { StoreOfferModal } from '@/features/stores/storeDirectory/offers/StoreOfferModal';
import {
  activeOfferOf,
  convertStoreToAffiliate,
  convertStoreToGiftCardMerchant,
} from '@/features/stores/storeDirectory/model/storeHelpers';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import { useCurrentTabAndPage } from '@/navigation/routes/useCurrentTabAndPage';
import {
  type GiftCardChoice,
  partnerSiteOf,
  type PressingShopper,
  type Road,
  roadOfGiftCardChoice,
  type StorePress,
  type StorePressOptions,
  type StoreSheet,
} from './model/storePressRules';

/** "furtherOffers" lists the offers with none of them open. */
export type ShownSheet = { sheet: StoreSheet | 'offers' | 'furtherOffers'; press: StorePress };

export type StoreSheetsProps = ShownSheet & {
  /** A closed sheet keeps its store while it slides away. */
  isOpen: boolean;
  shopper: PressingShopper;
  onClose: () => void;
  /** Closes the sheet and goes on. */
  onRoad: (road: Road) => void;
  onStorePress: (store: Store, options: StorePressOptions) => void;
};

function CardSteps({ press: { store }, isOpen, onClose, onRoad }: StoreSheetsProps) {
  const programToken = useProgramToken(useAppSelector(selectProfile));
  // Logs once per opening. The check is needed because the component stays mounted with isOpen
  // false after the sheet is closed.
  useEffect(() => {
    if (isOpen) GAEventCatalog.Affiliates.ShowedAffiliateIntroduction(store.name);
  }, [isOpen, store.name]);
  // The return comes after the hooks, which have to run in the same order on every render.
  if (!isOpen) return null;
  return (
    <IntroVirtualCardStepsModal
      affiliate={convertStoreToAffiliate(store)}
      programToken={programToken}
      onGetCardPress={() => onRoad({ to: 'cardTab' })}
      onNoThanksPress={onClose}
    />
  );
}

function GiftCardOptions({ press, shopper, isOpen, onClose, onRoad }: StoreSheetsProps) {
  const { currentPage } = useCurrentTabAndPage();
  // Returns a handler for the choice, so the rules run at the press and not during rendering. The
  // road may be another sheet: 'inStore' at a preview store can lead to 'joinPremium'.
  const choose = (choice: GiftCardChoice) => () => onRoad(roadOfGiftCardChoice(choice, press, shopper));
  return (
    <ShoppingGiftCardModal
      isVisible={isOpen}
      merchantGC={convertStoreToGiftCardMerchant(press.store, shopper.hasCurrencyFix)}
      currentPage={currentPage}
      onOnlineSelected={choose('online')}
      onInStoreSelected={choose('inStore')}
      onSomeoneElseSelected={choose('someoneElse')}
      onClose={onClose}
      onContinueWithoutSubscription={() => onRoad({ to: 'sheet', sheet: 'giftCardChoice' })}
    />
  );
}

function AmazonCard({ press, isOpen, onClose, onRoad }: StoreSheetsProps) {
  const navigation = useNavigation();
  const cards = useAppSelector(selectCards);
  const programToken = useProgramToken(useAppSelector(selectProfile));
  const cardToken = useVirtualCardToken(useAppSelector(selectUnderwriting), programToken);
  // This intro takes no visibility prop, so closing it means not rendering it at all.
  if (!isOpen) return null;
  return (
    <AmazonVirtualCardIntro
      vorplaCards={cards}
      virtualCardToken={cardToken}
      programToken={programToken}
      amazonStore={press.store}
      onClose={onClose}
      onProceedToAffiliatePress={() => onRoad({ to: 'browser', params: partnerSiteOf(press) })}
      onMakeAPaymentPress={() => {
        // Closes first, so that the sheet is not left open over the orders screen.
        onClose();
        navigation.navigate('OrdersList');
      }}
    />
  );
}

function JoinPremium({ press: { store }, isOpen, onClose }: StoreSheetsProps) {
  return <PlanInvitationSheet plan="premium" isVisible={isOpen} merchant={store} onClose={onClose} />;
}

/**
 * Asks whether the shopper wants to buy in a shop or online, and logs the opening, the closing and
 * either choice.
 */
function WhereToShop({ press: { store }, isOpen, onClose, onRoad }: StoreSheetsProps) {
  const { currentTab, currentPage } = useCurrentTabAndPage();
  const usageType = useInstoreVCFeatureEnabled() ? 'in_store' : '';
  // The step completes the name of a catalogue method, so 'Show' calls ShopDirectIntModalShow.
  // Renaming a method there means changing the steps here.
  const log = (step: 'Show' | 'Close' | 'InStorePress' | 'OnlinePress') =>
    GAEventCatalog.OnDemand[`ShopDirectIntModal${step}`](
      currentTab,
      'od_shopping',
      currentPage,
      'shop_direct_intergration_modal',
    );
  // Reads the current tab and page without making them dependencies of the effect below; otherwise
  // a change of page while the sheet is open would log a second showing.
  const logShown = useEffectEvent(() => log('Show'));
  useEffect(() => {
    if (isOpen) logShown();
  }, [isOpen]);

  return (
    <WhereToShopBottomSheet
      isVisible={isOpen}
      handleInStoreOption={() => {
        log('InStorePress');
        onRoad({ to: 'singleUseCard', usageType });
      }}
      handleOnlineOption={() => {
        log('OnlinePress');
        onRoad({ to: 'signedInSite', website: store.website });
      }}
      onCloseModal={() => {
        log('Close');
        onClose();
      }}
    />
  );
}

/**
 * Serves two sheet names: 'offers' opens the first offer at once, 'furtherOffers' only lists them.
 */
function Offers({ sheet, press, isOpen, onClose, onStorePress }: StoreSheetsProps) {
  const { currentPage } = useCurrentTabAndPage();
  return (
    <StoreOfferModal
      isVisible={isOpen}
      store={press.store}
      storeOffer={activeOfferOf(press.store)}
      currentPage={currentPage}
      shouldOpenFirstOffer={sheet === 'offers'}
      onClose={onClose}
      onShopNowPress={() => {
        // The order matters, since the new press may raise a sheet of its own, which a later close
        // could shut again. The earlier press goes along as the options, so its place and index
        // are kept.
        onClose();
        onStorePress(press.store, press);
      }}
    />
  );
}

/**
 * Needs an entry for each name a shown sheet can have, because the lookup below has no fallback.
 */
const sheets = {
  cardSteps: CardSteps,
  joinPremium: JoinPremium,
  whereToShop: WhereToShop,
  offers: Offers,
  furtherOffers: Offers,
  giftCardChoice: GiftCardOptions,
  amazonCard: AmazonCard,
};

/** The sheets that a press on a store can raise, one at a time, and what each choice in them does. */
export function StoreNavigationComponents(props: StoreSheetsProps) {
  const Shown = sheets[props.sheet];
  // The key gives each store a fresh component, so state from one store's sheet can't show up in
  // the next. Going from 'offers' to 'furtherOffers' at the same store keeps the component
  // mounted.
  return <Shown key={props.press.store.id} {...props} />;
}
