import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { captureException } from '@/platform/crashReporting';
import { Cover } from '@/platform/cover';
import { dismissKeyboard } from '@/platform/keyboard';
import { useAppDispatch } from '@/core/store/hooks';
import { LOGOUT_REASON } from '@/core/store/logoutReason';
import { VorplaLogoIcon } from '@/components/icons/VorplaLogoIcon';
import { useAppTheme } from '@/components/styles/theme';
import { endSessionAnyway } from '../model/session/endSessionAnyway';
import { simpleBiometricPrompt } from '../model/biometrics/biometrics';
import { setAppLocked } from '../model/biometrics/biometricsActions';

const isOwnerThere = () =>
  simpleBiometricPrompt().catch((error: unknown) => {
    captureException(error);
    return false;
  });

/** The last screen of a session slides out after its end: the cover outlasts that. */
const SLIDE_OUT_MS = 600;

/**
 * Locks the app after a long absence: nothing shows behind the logo until the phone's owner is recognised. It lies over
 * the navigators instead of being one of their routes, which a link or any other navigation could take away.
 */
export function BiometricsVerificationView() {
  const dispatch = useAppDispatch();
  const { colors } = useAppTheme();
  const hasAsked = useRef(false);

  useEffect(() => {
    if (hasAsked.current) return;
    hasAsked.current = true;
    dismissKeyboard();
    const ask = async () => {
      if (!(await isOwnerThere())) {
        await endSessionAnyway(dispatch, LOGOUT_REASON.BIOMETRIC_FAILURE_IN_APP_BACKGROUND);
        await new Promise((resolve) => setTimeout(resolve, SLIDE_OUT_MS));
      }
      dispatch(setAppLocked(false));
    };
    ask().catch(captureException);
  }, [dispatch]);

  return (
    <Cover>
      <View testID="app-lock" style={[styles.page, { backgroundColor: colors.background }]}>
        <VorplaLogoIcon width={120} height={132} containerStyle={styles.logo} />
      </View>
    </Cover>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  logo: { width: 120, height: 132, borderRadius: 0 },
});
