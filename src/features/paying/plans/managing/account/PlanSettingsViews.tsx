/*
 * Draws a plan's settings page from tables: `icons` names the possible items, `rows` says which of
 * them a plan has and under which title, and `presses` says what each one does. PlanSettings joins
 * the three for its kind and leaves out an item that has no press. The page can also offer the
 * support call by itself, when the route params ask for it.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { CommonActions, useNavigation } from '@react-navigation/native';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Page } from '@/components/page/Page';
import { Row } from '@/components/page/Row';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { showHelpCenterZenDesk } from '@/features/shopper/support/model/helpCenter';
import { useRouteParams } from '@/navigation/routes/hooks';
import { PlanHero } from '../../common/PlanHero';
import { handleCustomizeAppIconPress } from '../../model/planEntryHelpers';
import type { PlanKind } from '../../model/types';
import { planProfiles } from '../planProfiles';
import { offerSupportCall, premiumSupportPhone } from '../../model/prioritySupport';

const icons = {
  customizeIconApp: 'smartphone',
  enableNotifications: 'notifications-none',
  prioritySupport: 'headset-mic',
  faq: 'help-outline',
  manageSubscription: 'workspace-premium',
};
type Item = keyof typeof icons;

/**
 * Object.keys is typed as plain strings, hence the cast. The keys come in the order in which they
 * are written, so reordering `icons` reorders the premium and lumivo rows.
 */
const everything = Object.keys(icons) as Item[];
const ofOrbix = ['enableNotifications', 'faq', 'manageSubscription'] as const;

/**
 * The item name is part of the text key: faq becomes vorplaPremiumSettings.faq for premium and
 * orbix.settingsView.faq for orbix. Renaming an item therefore means renaming its texts too.
 */
const rows: Record<PlanKind, [item: Item, title: TextKey][]> = {
  premium: everything.map((item) => [item, `vorplaPremiumSettings.${item}`]),
  lumivo: everything.map((item) => [item, `vorplaLumivoSettingsView.${item}`]),
  orbix: ofOrbix.map((item) => [item, `orbix.settingsView.${item}`]),
};

/**
 * Premium and lumivo share the 'Settings' events; only orbix has its own.
 */
const eventsOf = (kind: PlanKind) => GAEventCatalog.Subscriptions[kind === 'orbix' ? 'Orbix' : 'Settings'];
/**
 * The logging is handed over as a callback, so offerSupportCall decides when the click is
 * reported.
 */
const callSupport = (kind: PlanKind) => void offerSupportCall(() => eventsOf(kind).PrioritySupportClicked());

function PlanSettings({ kind }: { kind: PlanKind }) {
  const navigation = useNavigation();
  const params = useRouteParams<'VorplaPremiumSettingsPage'>();
  const profile = useAppSelector(selectProfile);
  const cohorts = useAppSelector(selectCohorts);
  // `params` is a dependency, so new params that ask for support offer the call again even if the
  // page is already open.
  useEffect(() => {
    if (params.openPrioritySupport) callSupport(kind);
  }, [params, kind]);

  const presses: Record<Item, (() => void) | false> = {
    customizeIconApp() {
      eventsOf(kind).CustomizeIconClicked();
      // Only premium goes through the handler that takes the cohorts. The other plans open the
      // icon page directly and return before the second event.
      if (kind !== 'premium') return navigation.navigate('AppIcon');
      handleCustomizeAppIconPress({ cohorts, navigation });
      GAEventCatalog.AppIcon.ChangeAppIconClicked();
    },
    enableNotifications() {
      eventsOf(kind).EnableNotificationsClicked();
      navigation.navigate('Notifications');
    },
    prioritySupport: !!premiumSupportPhone && (() => callSupport(kind)),
    // Without a support phone number this is false instead of a function, which is how the row
    // gets left out.
    faq() {
      showHelpCenterZenDesk(profile);
      GAEventCatalog.HelpPage.faqsPressed();
      eventsOf(kind).FAQClicked();
    },
    manageSubscription() {
      // The event and the route both come from the plan's profile, so this press needs no branch
      // for the kind.
      planProfiles[kind].log.managePressed();
      navigation.dispatch(CommonActions.navigate(planProfiles[kind].routes.manage));
    },
  };

  return (
    <Page>
      <PlanHero plan={kind} />
      <View>
        {rows[kind].map(([item, title]) => {
          const press = presses[item];
          // A false press makes the whole expression false, and React renders nothing for it.
          return press && <Row key={item} icon={icons[item]} title={i18n.t(title)} onPress={press} />;
        })}
      </View>
    </Page>
  );
}

/**
 * The kind is fixed by the component, not read from the route params, which carry only the support
 * request here.
 */
export const PremiumSettings = () => <PlanSettings kind="premium" />;
export const VorplaLumivoSettingsView = () => <PlanSettings kind="lumivo" />;
export const OrbixSettingsView = () => <PlanSettings kind="orbix" />;
