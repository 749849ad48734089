import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useRoute } from '@react-navigation/native';
import { useIsAGuestUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { lazyScreen } from '@/components/containers/lazyScreen';
import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import { HeaderBar } from '@/components/modals/HeaderBar';
import { Spacing } from '@/components/styles/spacing';
import { LoginWithBottomSheetFrom } from '@/features/auth/steps';
import { MenuSectionCard } from './MenuSectionCard';
import { SignInBanner } from './SignInBanner';
import { useMenuSections } from './useMenuSections';

const LoginWithBottomSheet = lazyScreen(() =>
  import('@/features/login/components/sheet/LoginWithBottomSheet').then(
    (module) => module.LoginWithBottomSheet,
  ),
);

/** The account tab: the shopper's menu of settings and services. */
export function AccountViewContainer() {
  const scrollUp = (useRoute().params as { scrollUp?: boolean } | undefined)?.scrollUp;
  const isGuest = useIsAGuestUser();
  const sections = useMenuSections();
  const [isSignInOpen, setIsSignInOpen] = useState(false);
  const page = useRef<ScrollView>(null);
  useEffect(() => {
    if (scrollUp) page.current?.scrollTo({ y: 0, animated: true });
  }, [scrollUp]);

  return (
    <StyledSafeArea edges={['left', 'right']}>
      <HeaderBar title={i18n.t('accountPage.title')} />
      <ScrollView
        ref={page}
        fsClass="fs-mask"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        {isGuest ? <SignInBanner onPress={() => setIsSignInOpen(true)} /> : null}
        {sections
          .filter(({ items }) => items.length)
          .map(({ title, items }) => (
            <MenuSectionCard key={title} title={title} items={items} />
          ))}
      </ScrollView>
      {isSignInOpen ? (
        <LoginWithBottomSheet
          isVisible
          isFrom={LoginWithBottomSheetFrom.ACCOUNT}
          shouldWaitForAddCardSuccess
          onClose={() => {
            GAEventCatalog.SimpleSignup.SimpleSignupModalClosed('simple_signup_modal', 'simple_signup');
            setIsSignInOpen(false);
          }}
        />
      ) : null}
    </StyledSafeArea>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.SIXTEEN, paddingVertical: Spacing.SIXTEEN },
});
