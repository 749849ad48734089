/*
 * Covers the app with the logo and asks once for the phone's owner. If recognised, the page
 * removes itself from the stack; if not, it stays up while the session is ended. Both paths start
 * in one effect, and what they throw is reported.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { captureException } from '@/platform/crashReporting';
import { Cover } from '@/platform/cover';
import { useAppDispatch } from '@/core/store/hooks';
import { VorplaLogoIcon } from '@/components/icons/VorplaLogoIcon';
import { useAppTheme } from '@/components/styles/theme';
import { LOGOUT_REASON } from '../logoutReason';
import { endSessionAnyway } from '../session/endSessionAnyway';
import { simpleBiometricPrompt } from './biometrics';

const isOwnerThere = () =>
  simpleBiometricPrompt().catch((error: unknown) => {
    // A prompt that fails counts as a refusal, so an error can't uncover the app.
    captureException(error);
    return false;
  });

/** Locks the app after a long absence: nothing shows behind the logo until the phone's owner is recognised. */
export function BiometricsVerificationView() {
  const dispatch = useAppDispatch();
  const { colors } = useAppTheme();
  const navigation = useNavigation();
  // Names this very route for the pop below: `[Orders, this, FromLink]` becomes `[Orders,
  // FromLink]`.
  const { key } = useRoute();
  // The effect runs again when a dependency changes; the ref keeps that from opening a second
  // prompt.
  const hasAsked = useRef(false);

  useEffect(() => {
    if (hasAsked.current) return;
    hasAsked.current = true;
    const ask = async () => {
      if (!(await isOwnerThere())) {
        await endSessionAnyway(dispatch, LOGOUT_REASON.BIOMETRIC_FAILURE_IN_APP_BACKGROUND);
        // Leaves before the pop, so the cover stays.
        return;
      }
      // A link or a push can have opened a screen meanwhile: this one goes, and that one stays.
      navigation.dispatch({ ...StackActions.pop(), source: key, target: navigation.getState()?.key });
    };
    ask().catch(captureException);
  }, [dispatch, key, navigation]);

  return (
    <Cover>
      <View style={[styles.page, { backgroundColor: colors.background }]}>
        <VorplaLogoIcon width={120} height={132} containerStyle={styles.logo} />
      </View>
    </Cover>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  logo: { width: 120, height: 132, borderRadius: 0 },
});
