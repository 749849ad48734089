import { Platform } from 'react-native';
import { captureException } from './crashReporting';

type Haptics = typeof import('expo-haptics');
type AndroidPattern = keyof Haptics['AndroidHaptics'];

/** Android has its patterns for success and failure since this level. */
const ANDROID_11 = 30;
const onNewerAndroid = (pattern: AndroidPattern): AndroidPattern =>
  Number(Platform.Version) >= ANDROID_11 ? pattern : 'Long_Press';

/** Android gets the system's own patterns: only those stay still when its owner has switched touch feedback off. */
function vibrate(android: AndroidPattern, play: (haptics: Haptics) => Promise<void>): void {
  import('expo-haptics')
    .then((haptics) =>
      Platform.OS === 'android'
        ? haptics.performAndroidHapticsAsync(haptics.AndroidHaptics[android])
        : play(haptics),
    )
    .catch((error: unknown) => {
      // Most browsers can't, which is nothing to report.
      if (Platform.OS !== 'web') captureException(error);
    });
}

export function vibrationSuccess(): void {
  vibrate(onNewerAndroid('Confirm'), (haptics) =>
    haptics.notificationAsync(haptics.NotificationFeedbackType.Success),
  );
}

export function vibrationWarning(): void {
  vibrate('Long_Press', (haptics) => haptics.notificationAsync(haptics.NotificationFeedbackType.Warning));
}

export function vibrationError(): void {
  vibrate(onNewerAndroid('Reject'), (haptics) =>
    haptics.notificationAsync(haptics.NotificationFeedbackType.Error),
  );
}

export function vibrationLightImpact(): void {
  vibrate('Keyboard_Tap', (haptics) => haptics.impactAsync(haptics.ImpactFeedbackStyle.Light));
}

export function vibrationEffectClick(): void {
  vibrate('Context_Click', (haptics) => haptics.selectionAsync());
}
