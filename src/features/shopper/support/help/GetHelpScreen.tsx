/*
 * Draws the help page: a picture, a title and a row for each way to get help. Flags, cohorts and
 * settings are gathered on the screen and given to helpOptionsOf, which settles what is offered
 * and in which order. The function from useHelpRows then turns each option into the look and the
 * action of its row. Requests about an order take a detour, as a login link is asked for before
 * the page opens.
 */
import { type ComponentProps, Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { showToast } from '@/platform/dialogs';
import { ConfigMap } from '@/core/config/configMap';
import { useIsAGuestUser } from '@/core/flags/featureFlags';
import { selectHasLumivoPlan, selectHasSupportChat } from '@/core/flags/questions';
import { addLocaleToUrl } from '@/core/i18n/applyLocale';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { callNumber } from '@/core/utils/callNumber';
import { openUrl } from '@/core/utils/openUrl';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { LumivoIcon } from '@/components/icons/LumivoIcon';
import { PremiumIcon } from '@/components/icons/PremiumIcon';
import { SupportChat } from '@/components/illustrations/SupportChat';
import { Divider } from '@/components/modals/Divider';
import { Page } from '@/components/page/Page';
import { Row } from '@/components/page/Row';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { selectOrderDetails } from '@/features/paying/orders/model/orderSelectors';
import { useFirstContent } from '@/features/shopper/splash/model/useFirstContent';
import { generateSeamlessLoginUrl } from '@/features/stores/storeDirectory/model/signedInCheckoutUrl';
import { premiumSupportPhone } from '@/features/paying/plans/model/prioritySupport';
import { selectIsChatReady } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { useRouteParams } from '@/navigation/routes/hooks';
import { showHelpCenterZenDesk } from '../model/helpCenter';
import { startChat } from '../model/supportChat';
import { type HelpOption, helpOptionsOf } from './helpOptionHelpers';

/** The ways to support, by the shopper's plan and country. */
export function GetHelpScreen() {
  const cohorts = useAppSelector(selectCohorts);
  // Read ahead of the object below: placed after the && of isChatOn, the hook would be skipped
  // whenever the toggle is off.
  const hasSupportChat = useAppSelector(selectHasSupportChat);
  const options = helpOptionsOf({
    cohorts,
    isLumivoOn: useAppSelector(selectHasLumivoPlan),
    isChatOn: ConfigMap.getCurrent().toggles.isLiveChatEnabled && hasSupportChat,
    isGuest: useIsAGuestUser(),
    isInUS: ConfigMap.isUserUS(),
    hasPhone: !!premiumSupportPhone,
  });
  const rowOf = useHelpRows();
  useFirstContent(true);
  return (
    <Page fsClass="fs-unmask">
      <View style={styles.top}>
        <SupportChat width={160} />
        <VorplaTextV2 dynamicType="Title2" style={styles.title}>
          {i18n.t('helpView.title')}
        </VorplaTextV2>
      </View>
      <View>
        {options.map((option, place) => (
          <Fragment key={option.kind}>
            {place > 0 && <Divider style={styles.divider} />}
            <Row {...rowOf(option)} />
          </Fragment>
        ))}
      </View>
    </Page>
  );
}

/** Only members are offered a call, so there is one number. */
function call(): void {
  // Both options that lead here, "call" and a priority row without joinOn, are offered only when
  // hasPhone is true, so there is a number to dial.
  callNumber(premiumSupportPhone);
  GAEventCatalog.HelpPage.callPressed();
}

/**
 * Without an order this is the general support page in the shopper's language. With one it is the
 * order's page on the dashboard; encoding keeps the id a single part of the path, so "a/b" would
 * become "a%2Fb".
 */
async function requestPageOf(orderUUID: string | undefined): Promise<string> {
  const { customerDashboard, shopperSupport } = ConfigMap.getCurrent().urls;
  if (!orderUUID) return addLocaleToUrl(shopperSupport);
  const order = `${customerDashboard}/orders/${encodeURIComponent(orderUUID)}`;
  // If no login link comes back, the plain address of the order still leads to the page.
  return (await generateSeamlessLoginUrl(order, true)) ?? order;
}

/**
 * All hooks run once up here and the function that is returned calls none. That is why the screen
 * may call it in a loop, although the number of options can change between renders.
 */
function useHelpRows(): (option: HelpOption) => ComponentProps<typeof Row> {
  const navigation = useNavigation();
  // The order in the store counts only for a shopper who came from its details. From elsewhere the
  // request is a general one, even if an order is still held.
  const isAboutOrder = useRouteParams<'Help'>().navigatedFrom === 'order-details';
  const order = useAppSelector(selectOrderDetails);
  const profile = useAppSelector(selectProfile);
  const isChatReady = useAppSelector(selectIsChatReady);
  // Marks the request row as busy while the address of its page is awaited.
  const [isOpeningRequest, setOpeningRequest] = useState(false);

  // The keys are the kinds of HelpOption other than "priority". A new kind needs an entry here and
  // in looks, and a text under helpView.about.
  const actions = {
    faqs() {
      GAEventCatalog.HelpPage.faqsPressed();
      showHelpCenterZenDesk(profile);
    },
    chat() {
      GAEventCatalog.HelpPage.chatPressed();
      // The press is counted either way, but a chat that isn't ready gets a short notice instead
      // of a window.
      if (isChatReady) startChat();
      else showToast(i18n.t('chatNotAvailable'));
    },
    call,
    async request() {
      GAEventCatalog.HelpPage.messagePressed();
      setOpeningRequest(true);
      const page = await requestPageOf(isAboutOrder ? order?.order_uuid : undefined);
      setOpeningRequest(false);
      void openUrl(page);
    },
  };

  return (option) => {
    // Sorts out the plain kinds first, which also tells TypeScript that what remains has a plan
    // and perhaps a joinOn. For "faqs" the title comes from the key "faqs" and the subtitle from
    // "helpView.about.faqs".
    if (option.kind !== 'priority') {
      const { icon, title } = looks[option.kind];
      return {
        icon,
        title: i18n.t(title),
        subtitle: i18n.t(`helpView.about.${option.kind}`),
        isBusy: option.kind === 'request' && isOpeningRequest,
        onPress: actions[option.kind],
      };
    }
    // With joinOn the row opens that screen of VorplaPremium; without it the shopper is a member,
    // and the row calls.
    const { plan, joinOn } = option;
    return {
      left: (
        <View style={styles.planIcon}>
          {plan === 'lumivo' ? (
            <LumivoIcon iconSize="small" />
          ) : (
            <PremiumIcon isVorplaIcon vorplaIconSize="small" />
          )}
        </View>
      ),
      title: i18n.t('helpView.callPrioritySupport'),
      subtitle: i18n.t(joinOn ? 'helpView.about.join' : 'helpView.about.priority'),
      onPress: joinOn ? () => navigation.navigate('VorplaPremium', { screen: joinOn }) : call,
    };
  };
}

/**
 * The titles are translation keys, not the words on the screen. "as const" keeps them and the icon
 * names as exact literals instead of plain strings.
 */
const looks = {
  faqs: { icon: 'help-outline', title: 'faqs' },
  chat: { icon: 'chat-bubble-outline', title: 'startAConversation' },
  call: { icon: 'phone', title: 'callUs' },
  request: { icon: 'mail-outline', title: 'submitARequest' },
} as const;

const styles = StyleSheet.create({
  top: { alignItems: 'center', gap: Spacing.EIGTH },
  title: { textAlign: 'center' },
  divider: { marginVertical: Spacing.FOUR },
  planIcon: { marginHorizontal: -Spacing.TWO },
});
