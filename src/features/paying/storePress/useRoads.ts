/*
 * Carries out the road chosen for a store press. The hook gathers the shopper, an account flag and
 * the card tokens, and the `go` it returns turns a road into dispatches, a navigation, an opened
 * site or a sheet. `go` first makes the updates that don't depend on the destination, then falls
 * back to the store's site if the card tab is hidden, and only then switches on `road.to`. Sheets
 * aren't drawn here but handed to the caller's `showSheet`, and a signed-in site opens later, once
 * its address has reached the store.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { captureException } from '@/platform/crashReporting';
import { runAfterInteractions } from '@/platform/interactions';
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { setAffiliateUsed } from '@/core/storage/appStorage';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { setTopBrandStoreId } from '@/features/hubs/browser/model/webBrowserSlice';
import { resetPurchaseView } from '@/features/paying/giftCards/model/giftCardActions';
import { useProgramToken, useVirtualCardToken } from '@/features/paying/virtualCards/model/programTokenHooks';
import { onboardCardRequest } from '@/features/paying/virtualCards/model/inStoreActions';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { selectUnderwriting } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { convertStoreToGiftCardMerchant } from '@/features/stores/storeDirectory/model/storeHelpers';
import { isTabHidden } from '@/navigation/routes/service';
import { openSite } from '@/navigation/routes/openSite';
import { joinScreens } from './model/planGateRules';
import {
  flowOf,
  isTopBrand,
  type Road,
  rulesOf,
  siteOf,
  type StorePress,
  type StoreSheet,
} from './model/storePressRules';
import { usePressingShopper } from './model/usePressingShopper';
import { useSignedInSite } from './useSignedInSite';

/** No press is dead: without the card tab its road ends at the store's site. */
const isOpen = (road: Road): boolean => road.to !== 'cardTab' || !isTabHidden('VorplaCard');

/** Goes the road that `roadOf` chose. */
export function useRoads(
  showSheet: (sheet: StoreSheet, press: StorePress) => void,
  navigateToWalletGC?: boolean,
) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { shopper, markWaitlistShown } = usePressingShopper();
  const openSignedIn = useSignedInSite();
  const hasFullAccount = useIsStandardUser();
  const programToken = useProgramToken(useAppSelector(selectProfile));
  const cardToken = useVirtualCardToken(useAppSelector(selectUnderwriting), programToken);

  // Where the place returns to the directory, the navigation starts first and the sheet waits
  // until interactions are over, so the two don't compete.
  function chooseGiftCard(press: StorePress) {
    if (rulesOf(press.place).returnsToDirectory) navigation.navigate('StoreDirectory', { scrollUp: false });
    runAfterInteractions(() => showSheet('giftCardChoice', press));
  }

  function go(road: Road, press: StorePress): void {
    const { store } = press;
    // Written on each press, with null for other stores, so that the id from an earlier top brand
    // press doesn't linger.
    dispatch(setTopBrandStoreId(isTopBrand(press) ? store.id : null));
    // What was begun at another store isn't carried over.
    if (store.store_type === 'giftcard') dispatch(resetPurchaseView());
    // Not awaited: the press goes on at once, and a failed write is only reported.
    if (road.marksVisit) setAffiliateUsed(store.name).catch(captureException);
    // A road may ask for activation, but the request also needs a full account and a card token.
    // Without them it is skipped and the press still goes on to its destination.
    if (road.activatesCard && hasFullAccount && cardToken) {
      dispatch(onboardCardRequest(cardToken, programToken, true, undefined, true));
    }
    // Stands after the updates above, so a visit is marked and a card requested even when the
    // press ends at the site instead of the hidden tab.
    if (!isOpen(road)) return openSite(navigation, siteOf(press));

    // Lets the join and waitlist screens lead back to the gift card choice for this same press.
    // For other kinds of store it stays undefined.
    const handleGiftCardPIFPress = store.store_type === 'giftcard' ? () => chooseGiftCard(press) : undefined;
    const merchant = convertStoreToGiftCardMerchant(store, shopper.hasCurrencyFix);
    switch (road.to) {
      case 'browser':
        return openSite(navigation, road.params);
      case 'signedInSite':
        return openSignedIn(store, road.website);
      case 'sheet':
        // The gift card choice takes the detour through `chooseGiftCard`, which may return to the
        // directory first. Other sheets open where the shopper is.
        return road.sheet === 'giftCardChoice' ? chooseGiftCard(press) : showSheet(road.sheet, press);
      case 'storeApp':
        return navigation.navigate('OpenStoreAppStack', { screen: 'AppToApp', params: road.params });
      case 'join': {
        // The plan's pages give way to it: going back from there leads to the shop.
        const goOnToApp = () => {
          // The pop has to come before the navigation: in the opposite order it would take the
          // newly opened app screen away again. `merge` keeps the params that `Protected` already
          // has.
          navigation.dispatch(StackActions.popTo('Protected', undefined, { merge: true }));
          navigation.navigate('OpenStoreAppStack', { screen: 'AppToApp', params: road.storeApp });
        };
        // The success callback is passed only if the road carries `storeApp`; otherwise the param
        // is undefined and the join has no app to go on to.
        return navigation.navigate('VorplaPremium', {
          screen: joinScreens[road.plans],
          params: {
            handleGiftCardPIFPress,
            eventFlow: flowOf(store, shopper),
            onJoiningSuccessFromAppToAppFlow: road.storeApp && goOnToApp,
          },
        });
      }
      case 'waitlist':
        markWaitlistShown();
        return navigation.navigate('SubscriptionWaitlist', { toggle: 'lumivo', handleGiftCardPIFPress });
      case 'cardIntro':
        return navigation.navigate('TargetIntroModal', { programToken, storeName: store.name });
      case 'cardTab':
        return navigation.navigate('CardRoot', { cpm_tag: '' });
      case 'singleUseCard':
        return navigation.navigate('OrderTotalSingleUseCard', {
          merchantUUID: store.merchant_uuid,
          usageType: road.usageType,
        });
      case 'giftCardInStore':
        return navigation.navigate('CheckoutGiftCardStack', {
          screen: 'GiftCardInstructions',
          params: { merchant, storeId: store.id, navigateToWalletGC },
        });
      case 'giftCardAsPresent':
        return navigation.navigate('CheckoutGiftCardStack', {
          screen: 'SendNewGiftCard',
          params: { merchant },
        });
    }
  }

  return { shopper, go };
}
