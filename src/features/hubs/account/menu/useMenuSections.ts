/*
 * Builds the rows of the account tab as data, one hook for each card. Each hook first gathers
 * flags, config toggles and store values, then lists its rows in the order they appear, with false
 * in place of a row that doesn't apply; shown drops those. Nothing is drawn here: a press
 * navigates, dispatches or, for help, may also start a session recording. As flags are themselves
 * hooks, they have to run at every render, whichever rows come out.
 */
import { useNavigation } from '@react-navigation/native';
import { captureException } from '@/platform/crashReporting';
import { onReplayReady } from '@/platform/sessionReplay';
import { ConfigMap } from '@/core/config/configMap';
import { isCurrentStage, Stage } from '@/core/config/stage';
import {
  useDisableEventsForCA,
  useFullstory,
  useIsAGuestUser,
  useIsStandardUser,
  useIsUSSpanishEnabled,
  useIsWishlistsEnabled,
  useTrackingSettingsEnabled,
  useVorplaBalance,
} from '@/core/flags/featureFlags';
import { selectCanChangeAppIcon, selectHasPrivacyPage } from '@/core/flags/questions';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { initFullStory } from '@/analytics/sessionReplay';
import { setFullStoryUrl } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import {
  handleCustomizeAppIconPress,
  userShouldSeeChangeAppIcon,
} from '@/features/paying/plans/model/planEntryHelpers';
import { usePlanMenuRows } from '@/features/paying/plans/model/usePlanMenuRows';
import {
  useCheckVorplaUp,
  useCheckVorplaUpEnabled,
} from '@/features/shopper/creditBuilding/model/membershipRules';
import { selectVorplaUp } from '@/features/shopper/creditBuilding/model/vorplaUpSelectors';
import { useNavigateToWishlistOverview } from '@/features/hubs/wishlist/model/wishlistNavigation';
import { logoutRequest } from '@/features/shopper/profile/model/menuActions';
import { selectIsEventInspectorOn, selectIsSigningOut } from '@/features/shopper/profile/model/menuSelectors';
import { setEventAlertsV2StatusRequest } from '@/features/shopper/profile/model/menuSlice';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import type { MenuItem } from './MenuSectionCardItemView';

/** A row, or nothing where the shopper has no use for it. */
type Row = MenuItem | false;

/**
 * Rows are written as condition && row, so an unmet condition leaves false in the list. With
 * hasSaved false, [info, false, notifications] comes out as two rows in the same order. Conditions
 * must be real booleans, as undefined would not be filtered out.
 */
const shown = (...rows: Row[]) => rows.filter((row) => row !== false);

/** The rows of the account tab, card by card. */
export function useMenuSections(): { title: string; items: MenuItem[] }[] {
  // These calls are hooks, so none may be put behind a condition. The titles serve as keys in the
  // account tab and must differ from one another.
  return [
    { title: i18n.t('accountPage.manageAccount'), items: useAccountRows() },
    { title: i18n.t('accountPage.benefits'), items: useBenefitRows() },
    { title: i18n.t('accountPage.other'), items: useOtherRows() },
  ];
}

function useAccountRows(): MenuItem[] {
  // Kept whole as well as taken apart: the app icon helper wants the navigation object itself.
  const navigation = useNavigation();
  const { navigate } = navigation;
  const { toggles } = ConfigMap.getCurrent();
  // Ready-made rows, which follow the fixed ones on the card.
  const planRows = usePlanMenuRows();
  const isStandardUser = useIsStandardUser();
  const cohorts = useAppSelector(selectCohorts);
  const openSaved = useNavigateToWishlistOverview();
  const hasSaved = useIsWishlistsEnabled();
  const hasGiftCards = toggles.giftCardsEnabled;
  // The hook has to stay leftmost. With the toggle or the country check in front of it, a false or
  // true there would skip the hook and upset the order of hooks between renders.
  const hasLanguages = (useIsUSSpanishEnabled() || ConfigMap.isUserCA()) && toggles.showAppLanguage;
  // Only the first of three conditions for the icon row: the config toggle and the shopper's
  // cohorts must agree too.
  const hasIcons = useAppSelector(selectCanChangeAppIcon);

  return shown(
    { icon: 'account-circle', text: i18n.t('accountPage.personalInfo'), onPress: () => navigate('Profile') },
    isStandardUser && {
      icon: 'credit-card',
      text: i18n.t('accountPage.paymentMethods'),
      onPress: () => navigate('PaymentMethods'),
    },
    {
      icon: 'notifications',
      text: i18n.t('accountPage.notifications'),
      onPress: () => navigate('Notifications'),
    },
    hasSaved && { icon: 'favorite', text: i18n.t('accountPage.saved'), onPress: openSaved },
    isStandardUser &&
      hasGiftCards && {
        icon: 'card-giftcard',
        text: i18n.t('accountPage.giftCards'),
        // Names the stack first and then the screen to open inside it.
        onPress: () => navigate('WalletGiftCardStack', { screen: 'WalletGiftCard' }),
      },
    isStandardUser &&
      hasLanguages && {
        icon: 'language',
        text: i18n.t('accountPage.languages'),
        onPress: () => navigate('Language'),
        testId: 'languageMenuItem',
      },
    hasIcons &&
      toggles.customizeAppIconEnabled &&
      userShouldSeeChangeAppIcon(cohorts) && {
        icon: 'smartphone',
        text: i18n.t('appIcon'),
        // The cohorts that decided whether the row is shown also go to the helper that handles the
        // press.
        onPress: () => {
          handleCustomizeAppIconPress({ cohorts, navigation });
          GAEventCatalog.AppIcon.ChangeAppIconClicked();
        },
      },
    isStandardUser &&
      ConfigMap.isUserUS() && {
        icon: 'storefront',
        text: i18n.t('storeCodeButtonLabel'),
        onPress: () => navigate('AddStoreCode'),
      },
    ...planRows,
  );
}

function useBenefitRows(): MenuItem[] {
  const { navigate } = useNavigation();
  const { toggles } = ConfigMap.getCurrent();
  const isStandardUser = useIsStandardUser();
  const hasSpends = toggles.vorplaSpendsEnabled;
  const hasBalance = useVorplaBalance();
  // May still be empty at first; for a standard user useIsMenuSettled keeps the menu hidden until
  // it is there or the wait is over.
  const status = useAppSelector(selectVorplaUp);
  // The hook stands left of the toggle, so it runs even where the membership is switched off.
  const isOffered = useCheckVorplaUpEnabled(status) && toggles.vorplaUpMembership;
  // One row leads to two places: the membership page if the check passes, the introduction if not.
  const creditScreen = useCheckVorplaUp(status) ? 'VorplaUpMembershipPage' : 'VorplaUpIntro';
  // Shoppers who aren't standard users get the row whatever the toggle says. With the toggle off,
  // isOffered is false: a standard user then has no row, anyone else still has it.
  const hasCreditBuilding = isOffered || !isStandardUser;

  return shown(
    hasSpends && {
      icon: 'monetization-on',
      text: i18n.t('accountPage.vorplaSpend'),
      onPress: () => navigate('VorplaSpend', { screen: 'VorplaSpendHistory' }),
    },
    hasCreditBuilding && {
      isVorplaUp: true,
      text: i18n.t('accountPage.vorplaUp'),
      onPress: () => navigate('VorplaUp', { screen: creditScreen }),
    },
    hasBalance &&
      isStandardUser && {
        icon: 'account-balance-wallet',
        text: i18n.t('accountPage.vorplaBalance'),
        onPress: () => navigate('VorplaBalance'),
      },
  );
}

function useOtherRows(): MenuItem[] {
  const dispatch = useAppDispatch();
  const { navigate } = useNavigation();
  const isGuest = useIsAGuestUser();
  const hasTracking = useTrackingSettingsEnabled();
  // The array calls both hooks before every looks at the results. Joined by &&, the second would
  // be skipped whenever the first is false. Recording needs the first to be true and the second to
  // be false.
  const mayRecord = [useFullstory(), !useDisableEventsForCA()].every(Boolean);
  // While there is no profile the country is undefined, so the row stays away until the profile
  // has come and says 'US'.
  const hasPrivacy = useAppSelector(
    (state) => selectHasPrivacyPage(state) && selectProfile(state)?.country_code === 'US',
  );
  // Marks the logout row as busy, which keeps a second press from dispatching another logout.
  const isSigningOut = useAppSelector(selectIsSigningOut);
  const isInspectorOn = useAppSelector(selectIsEventInspectorOn);

  /** Support gets to see what the shopper did from here on. */
  const record = () =>
    initFullStory()
      .then(onReplayReady)
      .then(({ replayStartUrl }) => dispatch(setFullStoryUrl(replayStartUrl)))
      .catch(captureException);

  return shown(
    {
      icon: 'description',
      text: i18n.t('accountPage.legalAgreements'),
      onPress: () => navigate('LegalAgreements'),
    },
    hasTracking && {
      icon: 'troubleshoot',
      text: i18n.t('accountPage.trackingSettings'),
      onPress: () => {
        // The press is recorded before the screen changes.
        GAEventCatalog.TrackingSettings.OptionPressed();
        navigate('TrackingSettings');
      },
    },
    {
      icon: 'help',
      text: i18n.t('accountPage.help'),
      onPress: () => {
        // Not awaited: help opens at once, and a recording that fails ends in captureException
        // instead of holding the shopper up.
        if (mayRecord) record();
        navigate('Help', { navigatedFrom: 'default' });
      },
      testId: 'helpMenuItem',
    },
    hasPrivacy && { icon: 'shield', text: i18n.t('accountPage.privacy'), onPress: () => navigate('Privacy') },
    !isGuest && {
      icon: 'security',
      text: i18n.t('accountPage.security'),
      onPress: () => navigate('Security'),
      testId: 'security',
    },
    !isGuest && {
      icon: 'logout',
      text: i18n.t('accountPage.logout'),
      onPress: () => dispatch(logoutRequest()),
      isBusy: isSigningOut,
      testId: 'logoutMenuItem',
    },
    !isCurrentStage(Stage.PRODUCTION) && {
      icon: 'import-contacts',
      text: 'Storybook',
      // This row and the next are absent in production, and their texts aren't translated.
      onPress: () => navigate('Storybook'),
    },
    !isCurrentStage(Stage.PRODUCTION) && {
      icon: 'bug-report',
      text: isInspectorOn ? 'Hide event inspector' : 'Show event inspector',
      // Asks for the opposite of the present value. The text reads the same value from the store,
      // so it changes only when the store does.
      onPress: () => dispatch(setEventAlertsV2StatusRequest(!isInspectorOn)),
    },
  );
}
