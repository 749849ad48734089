/*
 * Decides which rows the account tab offers and what each does. Feature flags, the country, the
 * stage and the menu's state in the store are read through hooks and config, and each condition
 * yields either a row or `false`, which `shown` removes. Most rows navigate to a screen, while
 * signing out and the event inspector dispatch actions instead. The sections come back in display
 * order and may be empty; `AccountViewContainer` leaves those out.
 */
import { useNavigation } from '@react-navigation/native';
import { ConfigMap } from '@/core/config/configMap';
import { isCurrentStage, Stage } from '@/core/config/stage';
import { useIsAGuestUser, useIsStandardUser, useVorplaBalance } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { usePlanMenuRows } from '@/features/vorplaPremium/entry/usePlanMenuRows';
import { logoutRequest } from '../menuActions';
import { setEventAlertsV2StatusRequest } from '../menuSlice';
import type { MenuItem } from './MenuSectionCardItemView';

type Section = { title: string; items: MenuItem[] };
/** A row, or nothing where the shopper has no use for it. */
type Row = MenuItem | false;

/**
 * Removes `false` and nothing else: `shown(a, false, b)` gives `[a, b]`. Conditions in front of
 * `&&` must therefore be real booleans, as an `undefined` would stay in the list.
 */
const shown = (...rows: Row[]) => rows.filter((row) => row !== false);

/** The rows of the account tab, card by card. */
export function useMenuSections(): Section[] {
  const dispatch = useAppDispatch();
  const { navigate } = useNavigation();
  const planRows = usePlanMenuRows();
  // Not interchangeable with the next flag: security and logout ask for a shopper who isn't a
  // guest, payment methods and balance for a standard user.
  const isGuest = useIsAGuestUser();
  const isStandardUser = useIsStandardUser();
  const hasBalance = useVorplaBalance();
  const isSigningOut = useAppSelector((state) => state.menu.isSigningOut);
  const isInspectorOn = useAppSelector((state) => state.menu.isEventAlertsV2Enabled);

  return [
    {
      title: i18n.t('accountPage.manageAccount'),
      items: shown(
        {
          icon: 'account-circle',
          text: i18n.t('accountPage.personalInfo'),
          onPress: () => navigate('Profile'),
        },
        isStandardUser && {
          icon: 'credit-card',
          text: i18n.t('accountPage.paymentMethods'),
          onPress: () => navigate('PaymentMethods'),
        },
        isStandardUser &&
          ConfigMap.isUserUS() && {
            icon: 'storefront',
            text: i18n.t('storeCodeButtonLabel'),
            // Needs both a standard user and a US one.
            onPress: () => navigate('AddStoreCode'),
          },
        ...planRows,
      ),
    },
    {
      title: i18n.t('accountPage.benefits'),
      items: shown(
        hasBalance &&
          isStandardUser && {
            icon: 'account-balance-wallet',
            text: i18n.t('accountPage.vorplaBalance'),
            // Without a balance or a standard user this section has no rows.
            onPress: () => navigate('VorplaBalance'),
          },
      ),
    },
    {
      title: i18n.t('accountPage.other'),
      items: shown(
        !isGuest && {
          icon: 'security',
          text: i18n.t('accountPage.security'),
          onPress: () => navigate('Security'),
          testId: 'security',
        },
        !isGuest && {
          icon: 'logout',
          text: i18n.t('accountPage.logout'),
          // The row stays in place while signing out runs, but busy, so a second press can't
          // dispatch another request.
          onPress: () => dispatch(logoutRequest()),
          isBusy: isSigningOut,
          testId: 'logoutMenuItem',
        },
        !isCurrentStage(Stage.PRODUCTION) && {
          icon: 'import-contacts',
          text: 'Storybook',
          onPress: () => navigate('Storybook'),
        },
        !isCurrentStage(Stage.PRODUCTION) && {
          icon: 'bug-report',
          text: isInspectorOn ? 'Hide event inspector' : 'Show event inspector',
          // Sends the opposite of the current state; the label turns over once the store has
          // changed.
          onPress: () => dispatch(setEventAlertsV2StatusRequest(!isInspectorOn)),
        },
      ),
    },
  ];
}
