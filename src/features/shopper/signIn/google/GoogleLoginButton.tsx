/*
 * Shows a sign-in button until onLogin yields an account, and then that account's email with an
 * icon to sign out. The account lives in this component's state, while the login data lies in the
 * store and in cookies, so signing out has to clear all three. Sign-out starts from the icon or
 * from a flag in the store that other code can raise, and both ways run the same function.
 * Mounting wipes the stored login data, so each visit begins without an account.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useIsFocused } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';

import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BaseButton } from '@/components/buttons/BaseButton';
import { lightRainbowColors } from '@/components/styles/gradients';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useIsAGuestUser } from '@/core/flags/featureFlags';
import { Cookie } from '@/core/http/cookie';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { resetLogoutOauth } from '@/features/shopper/auth/model/steps/oneTimePasswordSlice';
import { clearOauthData } from '@/features/shopper/auth/model/steps/signupSlice';
import { logoutRequest } from '@/features/shopper/profile/model/menuActions';
import { captureException } from '@/platform/crashReporting';
import { type GoogleConfig, revoke } from '@/platform/googleSignIn';
import { selectIsGoogleSignOutDue } from '@/features/shopper/auth/model/steps/stepSelectors';

import { useShopperPlace } from '../common/useShopperPlace';
import { GoogleIcon } from './GoogleIcon';
import type { GoogleAccount } from './useGoogleLogin';

type GoogleLoginButtonProps = {
  /**
   * Null means that no account was obtained, and the button stays.
   */
  onLogin: () => Promise<{ userInfo: GoogleAccount } | null>;
  /**
   * A function, so the settings are built only when a token is revoked.
   */
  getConfig: () => GoogleConfig;
};

/** Offers a Google account, or shows the one that was chosen. */
export function GoogleLoginButton({ onLogin, getConfig }: GoogleLoginButtonProps) {
  const { colors } = useAppTheme();
  const dispatch = useAppDispatch();
  const isGuest = useIsAGuestUser();
  // Both are undefined for a shopper who is neither a guest nor a simple sign-up user, and the
  // events are then logged that way.
  const { item, flow } = useShopperPlace();
  const [account, setAccount] = useState<GoogleAccount | null>(null);

  // An account that was chosen on an earlier visit isn't shown, and mustn't be tied to the next number unseen.
  useEffect(() => {
    // The store's dispatch stays the same between renders, so this runs on mount and not again
    // after a sign-in, whose data it would wipe.
    dispatch(clearOauthData());
    Cookie.clearOauthCookies().catch(captureException);
  }, [dispatch]);

  const signIn = async () => {
    GAEventCatalog.Auth.GoogleSignInOptionClicked(flow, item);
    try {
      // A null answer sets the account to null as well, so a failed attempt leaves the sign-in
      // button on screen.
      setAccount((await onLogin())?.userInfo ?? null);
    } catch (error) {
      captureException(error);
    }
  };

  // The two calls awaited at the end each catch their own failure. Neither can cut the other
  // short, and a failed one is reported without making the sign-out itself fail.
  const signOut = async () => {
    GAEventCatalog.Auth.GoogleSignOutOptionClicked(flow, item);
    // The refresh token is optional. Without one nothing is revoked, but the rest of the sign-out
    // still runs.
    const token = account?.refreshToken;
    // The sign-in button comes back at once, without waiting for the network; the token is already
    // held in the constant above.
    setAccount(null);
    // A guest only takes the account back; the visit goes on.
    if (!isGuest) dispatch(logoutRequest());
    // Needed for guests too: they skip the logout above, and the chosen account would otherwise
    // stay in the store.
    dispatch(clearOauthData());
    // Without a connection Google keeps its token a while longer, but this phone forgets it now.
    await Promise.all([
      token ? revoke(getConfig(), { tokenToRevoke: token }).catch(captureException) : undefined,
      Cookie.clearOauthCookies().catch(captureException),
    ]);
  };

  const isFocused = useIsFocused();
  const isSignOutAsked = useAppSelector(selectIsGoogleSignOutDue);
  // An effect event reads the account and isGuest of the latest render, so the effect below
  // needn't list them and doesn't run again when they change.
  const obey = useEffectEvent(() => {
    signOut().catch(captureException);
    // Lowered without waiting for the sign-out, whose network calls may take a while. If it stayed
    // up, the effect would sign out again the next time the page gets the focus.
    dispatch(resetLogoutOauth());
  });
  useEffect(() => {
    // Only a focused page obeys, so a second copy of the button further down the stack doesn't
    // sign out as well. The microtask moves the state changes of signOut out of the effect's own
    // run.
    if (isFocused && isSignOutAsked) queueMicrotask(() => obey());
  }, [isFocused, isSignOutAsked]);

  if (!account) {
    return (
      <Pressable
        accessibilityRole="button"
        onPress={signIn}
        style={({ pressed }) => [
          styles.button,
          { backgroundColor: colors.card, borderColor: colors.border },
          pressed && styles.pressed,
        ]}
      >
        <GoogleIcon />
        <VorplaTextV2 style={styles.title}>{i18n.t('verifyPhoneView.googleOauth.continue')}</VorplaTextV2>
      </Pressable>
    );
  }
  // The address is held to one line, and its frame may shrink, so a long one is cut instead of
  // pushing the sign-out icon off the row.
  return (
    <View style={styles.account}>
      <GoogleIcon />
      <VorplaTextV2 style={[styles.note, { color: colors.disableAction }]}>
        {i18n.t('verifyPhoneView.googleOauth.authenticatedText')}{' '}
        <VorplaTextV2 style={[styles.note, styles.appName, { color: colors.disableAction }]}>
          {i18n.t('verifyPhoneView.googleOauth.appName')}
        </VorplaTextV2>
      </VorplaTextV2>
      <View style={styles.line}>
        <LinearGradient colors={lightRainbowColors} style={styles.frame}>
          <View style={[styles.email, { backgroundColor: colors.backgroundSecondary }]}>
            <VorplaTextV2 style={styles.emailText} fsClass="fs-mask" numberOfLines={1}>
              {account.email}
            </VorplaTextV2>
          </View>
        </LinearGradient>
        <BaseButton
          type="icon"
          icon="highlight-remove"
          iconSize={28}
          color={colors.action}
          accessibilityLabel={i18n.t('verifyPhoneView.googleOauth.signOut')}
          onPress={signOut}
        />
      </View>
    </View>
  );
}

/**
 * The coloured edge round the email is the gradient showing through the padding of frame. The
 * inner radius of 18 is a little smaller than the outer 20 so that the corners nest.
 */
const styles = StyleSheet.create({
  button: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.EIGTH,
    paddingHorizontal: Spacing.SIXTEEN,
    borderWidth: 1,
    borderRadius: 25,
  },
  pressed: { opacity: 0.7 },
  title: { fontSize: 15, fontWeight: '500' },
  account: { alignItems: 'center', padding: Spacing.SIXTEEN },
  note: { fontSize: 16, textAlign: 'center', marginVertical: Spacing.EIGTH },
  appName: { fontWeight: '700' },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH, maxWidth: '100%' },
  frame: { flexShrink: 1, padding: Spacing.TWO, borderRadius: 20 },
  email: {
    borderRadius: 18,
    paddingVertical: Spacing.EIGTH,
    paddingHorizontal: Spacing.EIGTH + Spacing.FOUR,
  },
  emailText: { fontSize: 14, textAlign: 'center' },
});
