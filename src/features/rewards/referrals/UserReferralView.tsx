/*
 * Lets a signed-in shopper invite friends, by text message to a contact or by sharing a link. The
 * sign-in gate wraps `InviteFriends`, so its hooks, and with them the loading, start once the gate
 * renders its children. Data comes in two steps: the referral link is loaded into the store first,
 * and the contacts are asked for when that link exists. The typed search lives in `InviteFriends`,
 * is set from the search bar in `Invitation`, and narrows the list on each render. Without a link
 * there is no share button, no invitation text and no permission prompt.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { openAppSettings } from '@/platform/permissions';
import { useIsShowEarnTabEnabled, useWebBankFeature } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BaseButton } from '@/components/buttons/BaseButton';
import { IconWithTextButton } from '@/components/buttons/IconWithTextButton';
import { Gift } from '@/components/illustrations/Gift';
import { backAction } from '@/components/modals/headerActions';
import { EmptyState } from '@/components/page/EmptyState';
import { ListPage } from '@/components/page/Page';
import { Skeleton } from '@/components/page/Skeleton';
import { SearchBar } from '@/components/search/SearchBar';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { SignInFirst } from '@/features/shopper/signIn/signInFirst/SignInFirst';
import { Contact } from './Contact';
import { UserReferralIntroductionModal } from './UserReferralIntroductionModal';
import { invitable } from './contactHelpers';
import { useContacts } from './model/useContacts';
import { rewardText, useInvitation } from './model/useInvitation';
import { useLoadReferral } from './model/useLoadReferral';

export const UserReferralView = () => (
  <SignInFirst
    picture={<Gift width={180} />}
    title={i18n.t('userReferral.signIn')}
    text={i18n.t('userReferral.signInText')}
  >
    <InviteFriends />
  </SignInFirst>
);

/** By a text message to a contact, or with the link by whatever way the phone has. */
function InviteFriends() {
  // Asks for the link when the screen opens and hands back the function that "try again" uses.
  const reload = useLoadReferral();
  const { link, textMessage, shareLink } = useInvitation();
  const hasFailed = useAppSelector((state) => state.userReferral.hasFailed);
  // `isWanted` follows the link, so the permission prompt waits until there is something to send.
  // `isLogged` turns on the analytics events of this screen.
  const { contacts, isAsking, isDenied } = useContacts({ isWanted: !!link, isLogged: true });
  const [search, setSearch] = useState('');
  // Worked out anew from the full list on each render. `contacts` itself stays unfiltered, because
  // `whyEmpty` and `canSearch` need to know whether there were contacts before the search.
  const found = invitable(contacts, search);

  function share() {
    // Not awaited: `shareLink` passes a failure of the share sheet to crash reporting itself. The
    // event below therefore counts presses, not finished shares.
    void shareLink();
    GAEventCatalog.UserReferral.ShareButtonPressed();
  }

  // Picks the reason for an empty list, and the order matters. A refusal comes first, since it
  // also leaves `contacts` empty and would otherwise read as an empty address book.
  function whyEmpty() {
    if (isDenied) {
      return (
        <EmptyState
          title={i18n.t('userReferral.accessYourContacts')}
          action={{ title: i18n.t('allow'), onPress: openAppSettings }}
        />
      );
    }
    // Needs both a search and contacts to search in. With three contacts and the search "xyz"
    // nobody was found; with three contacts that have no phone number and no search, the list is
    // empty too, but the fallback below offers to share the link.
    if (search && contacts.length) return <EmptyState title={i18n.t('userReferral.nobodyFound')} />;
    return (
      <EmptyState
        picture={<Gift width={160} />}
        title={i18n.t('userReferral.noContacts')}
        action={{ title: i18n.t('userReferral.shareLink'), onPress: share }}
      />
    );
  }

  // Without a link the list counts as loading until the request fails; with one, until the
  // contacts are answered. A failure shows only while there is no link, so a later failed request
  // doesn't hide an invitation that can still be sent.
  return (
    <ListPage
      fsClass="fs-mask"
      header={useReferralHeader(link ? share : undefined)}
      data={found}
      keyExtractor={({ recordID, givenName, familyName }) => `${recordID} ${givenName} ${familyName}`}
      renderItem={({ item }) => <Contact contact={item} isSendInvite referralMessage={textMessage} />}
      isLoading={link ? isAsking : !hasFailed}
      skeleton={<Skeleton rows={6} />}
      hasFailed={!link && hasFailed}
      failedText={i18n.t('userReferral.notLoaded')}
      onRetry={reload}
      top={link ? <Invitation onSearch={setSearch} canSearch={contacts.length > 0} /> : undefined}
      empty={whyEmpty()}
    />
  );
}

/**
 * Builds the header for `ListPage`. It is a hook, so it has to be called on each render; a missing
 * `onShare` leaves the right side empty.
 */
function useReferralHeader(onShare?: () => void) {
  const navigation = useNavigation();
  // Inviting is a way to earn, wherever it was opened from.
  const leadsToEarn = useIsShowEarnTabEnabled();
  // With the earn tab on there is no back action, and the left button opens the earn page,
  // whatever screen came before.
  return {
    title: i18n.t('userReferral.title'),
    actionLeft: leadsToEarn ? undefined : backAction(navigation.goBack),
    leftElement: (
      <IconWithTextButton
        icon="chevron-left"
        iconPosition="left"
        iconSize={32}
        title={i18n.t('navigation.EarnTab')}
        onPress={() => navigation.navigate('EarnTab', { screen: 'EarnPage' })}
      />
    ),
    rightElement: onShare ? (
      <IconWithTextButton icon="share" iconPosition="left" title={i18n.t('share')} onPress={onShare} />
    ) : null,
  };
}

type InvitationProps = { canSearch: boolean; onSearch: (search: string) => void };

/** What there is to gain, and how. */
function Invitation({ canSearch, onSearch }: InvitationProps) {
  const navigation = useNavigation();
  const hasWebBank = useWebBankFeature();
  // Takes the whole referral state, so a change to one of its fields renders this part again.
  const referral = useAppSelector((state) => state.userReferral);
  const [isExplaining, setExplaining] = useState(false);
  const minimum = referral.minimumPurchaseRequirementAmountInCents;
  // Shared by the link below and the explanation's own button, so both lead to the same screen.
  const openTerms = () => navigation.navigate('ReferTerms');
  return (
    <View style={styles.top}>
      <VorplaTextV2 dynamicType="Title2" accessibilityRole="header">
        {[
          i18n.t('userReferral.headerTitle', { amount: rewardText(referral.referralAmountInCents) }),
          hasWebBank && i18n.t('userReferral.minimumPurchase', { amount: rewardText(minimum) }),
        ]
          .filter(Boolean)
          .join(' ')}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Body" color="info">
        {i18n.t('userReferral.inviteUnlimitedFriends')}
      </VorplaTextV2>
      <View style={styles.links}>
        <BaseButton
          text={i18n.t('userReferral.howProgramWork')}
          style={styles.link}
          onPress={() => {
            setExplaining(true);
            GAEventCatalog.UserReferral.InstructionShown();
          }}
        />
        <BaseButton text={i18n.t('referralIntro.viewTerms')} style={styles.link} onPress={openTerms} />
      </View>
      {canSearch ? (
        <SearchBar
          isTypeable
          autoCorrect={false}
          placeholder={i18n.t('userReferral.searchNameOrNumber')}
          onChangeText={onSearch}
        />
      ) : null}
      <UserReferralIntroductionModal
        isVisible={isExplaining}
        referralLink={referral.userReferalLink}
        userReferralAmount={referral.referralAmountInCents}
        referralMinimumPurchaseAmount={minimum}
        onPressViewTerms={openTerms}
        onClose={() => setExplaining(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  top: { gap: Spacing.EIGTH, paddingBottom: Spacing.EIGTH },
  links: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacing.TWENTYFOUR },
  link: { minHeight: 44 },
});
