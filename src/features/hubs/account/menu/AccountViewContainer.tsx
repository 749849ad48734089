/*
 * Lays out the account tab: banners chosen by the shopper's standing, then a card for each section
 * that useMenuSections returns. Until useIsMenuSettled says true a skeleton is shown, with the
 * real content already mounted but hidden. The sheets for signing in and for adding a card sit
 * beside the page, and the banners open them through callbacks, so their state is kept here.
 */
import { useEffect, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { useAccountTabRelocationEnabled, useIsStandardUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { Page } from '@/components/page/Page';
import { Skeleton } from '@/components/page/Skeleton';
import { Spacing } from '@/components/styles/spacing';
import { LoginWithBottomSheetFrom } from '@/features/shopper/auth/model/steps';
import { StreakAndPowerBanner } from '@/features/rewards/paymentStreaks/banner/StreakAndPowerBanner';
import { useBannerFacts } from '@/features/rewards/paymentStreaks/model/useBannerFacts';
import { VorplaLumivoBanner } from '@/features/paying/plans/common/VorplaLumivoBanner';
import { useLumivoStanding } from '@/features/paying/plans/model/useLumivoStanding';
import { SignInBanner } from '@/features/shopper/signIn/signInFirst/SignInBanner';
import { AddCardSheet } from '@/features/shopper/paymentMethods/addCard/AddCardSheet';
import { useSignInSheet } from '@/features/shopper/signIn/signInFirst/useSignInSheet';
import { useRouteParams } from '@/navigation/routes/hooks';
import { ChecklistBanner } from '../checklist/ChecklistBanner';
import { MenuSectionCard } from './MenuSectionCard';
import { useIsMenuSettled } from './useIsMenuSettled';
import { useMenuSections } from './useMenuSections';

/** The account tab: the shopper's menu of settings and services. */
export function AccountViewContainer() {
  const params = useRouteParams<'Menu'>();
  // Chooses between two banners below: the sign-in banner when false, the checklist when true,
  // never both.
  const isStandardUser = useIsStandardUser();
  const lumivo = useLumivoStanding();
  const sections = useMenuSections();
  useBannerFacts();
  const isSettled = useIsMenuSettled();
  // One sheet serves both the sign-in banner and the spending power banner, so the place it was
  // opened from is state and is set at each opening.
  const [signInFrom, setSignInFrom] = useState(LoginWithBottomSheetFrom.ACCOUNT);
  const signInSheet = useSignInSheet({ from: signInFrom, shouldWaitForAddCardSuccess: true });
  const signIn = (from: LoginWithBottomSheetFrom) => {
    setSignInFrom(from);
    signInSheet.open();
  };
  // The sheet gets the setter as well as the value, so it can close itself.
  const [isAddingCard, setAddingCard] = useState(false);
  const navigation = useNavigation();
  // The back arrow is there only with the relocation flag on; otherwise the header gets no left
  // action.
  const actionLeft = useAccountTabRelocationEnabled()
    ? ({ type: 'icon', icon: 'arrow-back', iconSize: 24, onPress: () => navigation.goBack() } as const)
    : undefined;
  const page = useRef<ScrollView>(null);
  // Depends on the whole params object. With params.scrollUp as the dependency, a second press
  // that brings true again would not scroll.
  useEffect(() => {
    // Each press of the tab brings new parameters, if only with the same values.
    if (params.scrollUp) {
      // The ref is null while no page is mounted, hence the optional call.
      page.current?.scrollTo({ y: 0, animated: true });
    }
  }, [params]);

  return (
    <>
      <Page header={{ title: i18n.t('accountPage.title'), actionLeft }} scrollRef={page} fsClass="fs-mask">
        {isSettled ? null : <Skeleton />}
        {/* Mounted meanwhile: the banners ask for what they need themselves. */}
        <View style={isSettled ? styles.cards : styles.waiting}>
          {isStandardUser ? null : <SignInBanner onPress={() => signIn(LoginWithBottomSheetFrom.ACCOUNT)} />}
          <StreakAndPowerBanner
            onSignIn={() => signIn(LoginWithBottomSheetFrom.GET_START_SPENDING_POWER_BANNER)}
            onAddCard={() => setAddingCard(true)}
          />
          {isStandardUser ? <ChecklistBanner /> : null}
          {lumivo.mayJoin ? <VorplaLumivoBanner isBannerV2 containerStyle={{ marginBottom: 0 }} /> : null}
          {sections.map(({ title, items }) => (
            <MenuSectionCard key={title} title={title} items={items} />
          ))}
        </View>
      </Page>
      {signInSheet.sheet}
      <AddCardSheet
        paymentBottomSheetOpen={isAddingCard}
        setPaymentBottomSheetOpen={setAddingCard}
        shouldWaitForAddCardSuccess
      />
    </>
  );
}

/**
 * With display none the children take no room but stay mounted. Settling changes only the style,
 * so the banners keep their state and what they have loaded.
 */
const styles = StyleSheet.create({ cards: { gap: Spacing.SIXTEEN }, waiting: { display: 'none' } });
