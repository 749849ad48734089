/*
 * Puts together the account page from hooks: banners that depend on the shopper's standing, then
 * one card for each section that `useMenuSections` returns with rows in it. Both banners that can
 * ask for a sign-in set the same open state, and that state mounts the sheet beside the page.
 * Route parameters serve only to scroll the page back to its top.
 */
import { useEffect, useRef } from 'react';
import { type ScrollView } from 'react-native';
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { Page } from '@/components/page/Page';
import { LoginWithBottomSheetFrom } from '@/features/auth/steps';
import { useSignInSheetOpen } from '@/features/login/hooks/useSignInSheetOpen';
import { StreakAndPowerBanner } from '@/features/paymentStreakManagement/banner/StreakAndPowerBanner';
import { useBannerFacts } from '@/features/paymentStreakManagement/banner/useBannerFacts';
import { VorplaLumivoBanner } from '@/features/vorplaPremium/components/VorplaLumivoBanner';
import { useLumivoStanding } from '@/features/vorplaPremium/hooks/useLumivoStanding';
import { useRouteParams } from '@/navigation/routes/hooks';
import { SignInBanner } from '../components/SignInBanner';
import { SignInSheet } from '../components/SignInSheet';
import { MenuSectionCard } from './MenuSectionCard';
import { useMenuSections } from './useMenuSections';

/** The account tab: the shopper's menu of settings and services. */
export function AccountViewContainer() {
  const params = useRouteParams<'Menu'>();
  const isStandardUser = useIsStandardUser();
  const lumivo = useLumivoStanding();
  const sections = useMenuSections();
  // Called for what it does itself; no result is used here.
  useBannerFacts();
  const [isSignInOpen, setIsSignInOpen] = useSignInSheetOpen();
  const page = useRef<ScrollView>(null);
  // Depends on the whole `params` object, not on `scrollUp`: a second press with `scrollUp` still
  // true would otherwise not run the effect again.
  useEffect(() => {
    // Each press of the tab brings new parameters, if only with the same values.
    if (params.scrollUp) {
      page.current?.scrollTo({ y: 0, animated: true });
    }
  }, [params]);

  // Sections without rows are dropped here, so no card has a title alone. The title is also the
  // key and must differ between sections. The sheet is mounted only while open, so closing it
  // discards its local state.
  return (
    <>
      <Page header={{ title: i18n.t('accountPage.title') }} scrollRef={page} fsClass="fs-mask">
        {isStandardUser ? null : <SignInBanner onPress={() => setIsSignInOpen(true)} />}
        <StreakAndPowerBanner onSignIn={() => setIsSignInOpen(true)} />
        {lumivo.mayJoin ? <VorplaLumivoBanner isBannerV2 containerStyle={{ marginBottom: 0 }} /> : null}
        {sections
          .filter(({ items }) => items.length)
          .map(({ title, items }) => (
            <MenuSectionCard key={title} title={title} items={items} />
          ))}
      </Page>
      {isSignInOpen ? (
        <SignInSheet
          shouldWaitForAddCardSuccess
          from={LoginWithBottomSheetFrom.ACCOUNT}
          onClose={() => setIsSignInOpen(false)}
        />
      ) : null}
    </>
  );
}
