/*
 * Maps benefit ids to what a press on the benefit does, such as opening a tab, a screen or a
 * support call. The table is built once, when the module loads, so whether priority support has an
 * action is settled then by the phone number. What differs between presses comes in through `run`:
 * the navigation, the plan and the partner's address.
 */
import { i18n } from '@/core/i18n/i18n';
import { openCardTab, openShop, type TabNavigation } from '../../model/planDestinations';
import { BenefitImageIDs as IDs } from '../../model/planConstants';
import { offerSupportCall, premiumSupportPhone } from '../../model/prioritySupport';

type Facts = { navigation: TabNavigation; isPremium: boolean; careUrl?: string };
/**
 * `isLogged` is only a mark for the caller, which does the logging before it calls `run`.
 */
type BenefitAction = { isLogged?: boolean; run: (facts: Facts) => void };

/**
 * Pay-later spreads this and adds `isLogged`; the Orbix stores use it as it is. `satisfies` checks
 * the shape and gives `navigation` its type.
 */
const toShop = {
  run: ({ navigation }) => openShop(navigation, false),
} satisfies BenefitAction;

/** Where each benefit is used. */
const actions: Record<string, BenefitAction | undefined> = {
  [IDs.PAY_LATER]: { ...toShop, isLogged: true },
  [IDs.EXCLUSIVE_DEALS]: {
    isLogged: true,
    // `initial: false` keeps the Shop tab's first screen beneath the search, so going back stays
    // in the tab. Premium brands are asked for only for premium members, in-app exclusive ones for
    // everybody.
    run: ({ navigation, isPremium }) =>
      navigation.navigate('Protected', {
        screen: 'Shop',
        params: {
          screen: 'StoresSearch',
          initial: false,
          params: {
            name: i18n.t('storeDirectory.dealsHeaderText'),
            code: '0',
            isSearching: false,
            // The screen may be open with a search, and keeps what isn't named here.
            initialStoreSearchValue: undefined,
            offersOnly: true,
            storeType: 'deal',
            shouldShowPremiumBrands: isPremium,
            shouldShowInAppExclusiveBrands: true,
            isShowPremium: isPremium,
            isShowLumivo: false,
            isViewAll: true,
          },
        },
      }),
  },
  [IDs.EXTRA_RESCHEDULE]: {
    isLogged: true,
    run: ({ navigation }) =>
      navigation.navigate('Protected', {
        screen: 'Orders',
        params: { screen: 'OrdersList', params: { scrollUp: true } },
      }),
  },
  [IDs.VORPLA_SPEND]: {
    isLogged: true,
    run: ({ navigation }) => navigation.navigate('VorplaSpendHistory'),
  },
  [IDs.APP_ICON]: {
    isLogged: true,
    run: ({ navigation }) => navigation.navigate('AppIcon'),
  },
  [IDs.BACK_PURCHASES]: {
    isLogged: true,
    run: ({ navigation }) => openCardTab(navigation, { showPaymentPlans: true, cpm_tag: '' }),
  },
  [IDs.PRIORITY_SUPPORT]: premiumSupportPhone
    ? { isLogged: true, run: () => void offerSupportCall() }
    : undefined,
  [IDs.ORBIX_STORES]: toShop,
  [IDs.ARCADE]: {
    run: ({ navigation }) =>
      navigation.navigate('Protected', { screen: 'EarnTab', params: { screen: 'EarnPage' } }),
  },
  [IDs.CARE]: {
    // The address is loaded separately, so a press before it has arrived does nothing.
    run({ navigation, careUrl }) {
      if (careUrl) navigation.navigate('AvibraBenefitsWebView', { url: careUrl });
    },
  },
};

/**
 * Callers must check for undefined before using `run`: an unknown id and an entry without an
 * action both give it.
 */
export const actionOf = (id = ''): BenefitAction | undefined => actions[id];
