import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { ConfigMap } from '@/core/config/configMap';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { openUrl } from '@/core/utils/openUrl';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { OnboardingRewards } from '@/components/illustrations/OnboardingRewards';
import { LegalText } from '@/components/links/LegalText';
import { closeAction } from '@/components/modals/headerActions';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { selectLoyaltyMember } from '@/features/shopper/profile/model/menuSelectors';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { RewardsSignIn } from './RewardsSignIn';
import * as slice from './model/loyaltySlice';

const events = GAEventCatalog.OnboardingModalFunnel;

export const LoyaltyOnboardingModal = () => (
  <RewardsSignIn>
    <Onboarding />
  </RewardsSignIn>
);

/** Joins the programme, or comes back to it. The rewards follow as soon as the membership holds. */
function Onboarding() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const profile = useAppSelector(selectProfile);
  const member = useAppSelector(selectLoyaltyMember);
  const { joinLoyaltySuccess, rejoinLoyaltySuccess, isJoining, isFetchingLoyaltyUser } = useAppSelector(
    (state) => state.loyalty,
  );
  const user_uuid = profile?.id;

  useEffect(() => {
    if (!profile) dispatch(getProfile());
    events.OnboardingModalSeen();
  }, [dispatch, profile]);

  // A link may lead here before anybody has asked whether they are a member, or once were one.
  useEffect(() => {
    if (user_uuid) dispatch(slice.getLoyaltyUserRequest({ user_uuid }));
  }, [dispatch, user_uuid]);

  const takeUp = useEffectEvent(() => {
    if (!user_uuid || !(joinLoyaltySuccess || rejoinLoyaltySuccess)) return;
    dispatch(joinLoyaltySuccess ? slice.resetRewardsJoinState() : slice.resetRewardsRejoinState());
    dispatch(slice.getLoyaltyUserRequest({ user_uuid }));
  });
  useEffect(() => takeUp(), [user_uuid, joinLoyaltySuccess, rejoinLoyaltySuccess]);

  const isActive = !!member?.active;
  useEffect(() => {
    if (isActive) navigation.navigate('Rewards');
  }, [isActive, navigation]);

  function join() {
    if (!user_uuid) return;
    events.JoinForFreeClicked();
    dispatch(member ? slice.rewardsRejoinRequest({ user_uuid }) : slice.rewardsJoinRequest({ user_uuid }));
  }

  function openTerms() {
    events.TermsClicked();
    void openUrl(ConfigMap.getCurrent().legalUrls.rewardsUrl);
  }

  function close() {
    events.OnboardingModalClosed();
    navigation.goBack();
  }

  return (
    <Page
      header={{ actionRight: closeAction(close) }}
      foot={
        <>
          <LegalText
            dynamicType="Caption1"
            style={styles.text}
            parts={[
              `${i18n.t('loyalty.onBoardingCaption')} `,
              { text: i18n.t('loyalty.onBoardingTerms'), onPress: openTerms },
            ]}
          />
          <PageButton
            title={i18n.t('loyalty.onBoardingButton')}
            isLoading={isJoining || isFetchingLoyaltyUser === 'fetching'}
            onPress={join}
          />
        </>
      }
    >
      <View style={styles.picture}>
        <OnboardingRewards width={280} />
      </View>
      <VorplaTextV2 dynamicType="Title1" accessibilityRole="header">
        {i18n.t('loyalty.onBoardingTitle')}
      </VorplaTextV2>
      {(['earn', 'redeem'] as const).map((name) => (
        <View key={name} style={styles.row}>
          <MaterialIcon name="check" size={24} color={theme.colors.action} />
          <VorplaTextV2 dynamicType="Callout" style={styles.callout}>
            {i18n.t(`loyalty.onBoardingCallout.${name}`)}
          </VorplaTextV2>
        </View>
      ))}
    </Page>
  );
}

const styles = StyleSheet.create({
  picture: { alignItems: 'center' },
  row: { flexDirection: 'row', gap: Spacing.EIGTH + Spacing.FOUR },
  callout: { flex: 1 },
  text: { textAlign: 'center' },
});
