/*
 * Presents the payment streaks and their benefits with a sign-in button, and moves on by itself
 * once the shopper is a standard user. The button opens the sheet from useSignInSheet, which is
 * drawn beside the page. The sheet doesn't report back here: an effect watches the user flag, and
 * onDone then reads the stored onboarding mark and replaces this screen with the steps or the tier
 * screen.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import {
  getPaymentStreakOnboardingModalSeen,
  setPaymentStreakOnboardingModalSeen,
} from '@/core/storage/appStorage';
import { type IconName, MaterialIcon } from '@/components/icons/MaterialIcon';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { LoginWithBottomSheetFrom } from '@/features/shopper/auth/model/steps';
import { useSignInSheet } from '@/features/shopper/signIn/signInFirst/useSignInSheet';
import { useStackNavigation } from '@/navigation/routes/hooks';
import { StepPicture } from './StepPicture';

/**
 * Each name is part of two translation keys, its heading and its text, so a new entry needs both.
 */
const benefits: { name: 'dates' | 'friends' | 'offers'; icon: IconName }[] = [
  { name: 'dates', icon: 'event' },
  { name: 'friends', icon: 'group-add' },
  { name: 'offers', icon: 'local-offer' },
];

/** For whoever has no account yet. Once they have one, their own streak takes its place. `hasHeader`: the stack draws it. */
export function PaymentStreaksWelcome({ hasHeader = false }: { hasHeader?: boolean }) {
  const navigation = useStackNavigation<'PaymentStreaksWelcome'>();
  const isStandardUser = useIsStandardUser();
  const signIn = useSignInSheet({ from: LoginWithBottomSheetFrom.PAYMENT_STREAK_WELCOME });

  // As an effect event it sees the current navigation without being a dependency. If navigation
  // were one, a new object could run the effect again and replace the screen twice.
  const onDone = useEffectEvent(async () => {
    // Anything but 'yes' counts as not seen, including no stored value.
    const isOnboardingSeen = (await getPaymentStreakOnboardingModalSeen()) === 'yes';
    // Marked when the steps are opened and not when they are finished, so leaving them early
    // doesn't bring them back. The write isn't awaited, and the choice below still rests on the
    // value read before it.
    if (!isOnboardingSeen) void setPaymentStreakOnboardingModalSeen('yes');
    // Replacing takes this screen off the stack, so going back from the streak doesn't lead to an
    // invitation to sign in.
    navigation.replace('PaymentStreakStack', {
      screen: isOnboardingSeen ? 'PaymentStreakView' : 'OnBoardingView',
    });
  });
  // It runs on mount as well, so whoever arrives as a standard user is passed on without pressing
  // anything.
  useEffect(() => {
    if (isStandardUser) void onDone();
  }, [isStandardUser]);

  // With hasHeader the page gets no header of its own, or there would be two. The picture is that
  // of the second onboarding step, as steps count from 0, and it is held still.
  return (
    <>
      <Page
        header={
          hasHeader
            ? undefined
            : { actionLeft: { type: 'icon', icon: 'chevron-left', iconSize: 32, onPress: navigation.goBack } }
        }
        foot={<PageButton title={i18n.t('paymentStreaksWelcome.signIn.button')} onPress={signIn.open} />}
      >
        <VorplaTextV2 accessibilityRole="header" fontWeight="bold" style={[styles.text, styles.heading]}>
          {i18n.t('paymentStreaksWelcome.heading')}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Body" color="info" style={styles.text}>
          {i18n.t('paymentStreaksWelcome.subheading')}
        </VorplaTextV2>
        <View style={styles.picture}>
          <StepPicture step={1} width={240} isPlaying={false} />
        </View>
        <VorplaTextV2 dynamicType="Headline" accessibilityRole="header" style={styles.text}>
          {i18n.t('paymentStreaksWelcome.benefits')}
        </VorplaTextV2>
        {benefits.map(({ name, icon }) => (
          <View key={name} style={styles.box}>
            <MaterialIcon name={icon} size={24} color={theme.colors.action} />
            <View style={styles.texts}>
              <VorplaTextV2 dynamicType="Callout">
                {i18n.t(`paymentStreaksWelcome.${name}.heading`)}
              </VorplaTextV2>
              <VorplaTextV2 dynamicType="Body" color="info">
                {i18n.t(`paymentStreaksWelcome.${name}.text`)}
              </VorplaTextV2>
            </View>
          </View>
        ))}
        <VorplaTextV2 accessibilityRole="header" fontWeight="medium" style={[styles.text, styles.signIn]}>
          {i18n.t('paymentStreaksWelcome.signIn.heading')}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Body" color="info" style={styles.text}>
          {i18n.t('paymentStreaksWelcome.signIn.text')}
        </VorplaTextV2>
      </Page>
      {signIn.sheet}
    </>
  );
}

/**
 * In the benefit boxes `texts` needs flex: 1 to take the width left beside the icon; without it
 * long lines would run past the edge instead of wrapping.
 */
const styles = StyleSheet.create({
  text: { textAlign: 'center' },
  heading: { fontSize: 21, lineHeight: 27 },
  signIn: { fontSize: 19, lineHeight: 25, marginTop: Spacing.EIGTH },
  picture: { alignItems: 'center' },
  box: {
    flexDirection: 'row',
    gap: Spacing.EIGTH + Spacing.FOUR,
    padding: Spacing.SIXTEEN,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: theme.colors.borderLight,
  },
  texts: { flex: 1, gap: Spacing.TWO },
});
