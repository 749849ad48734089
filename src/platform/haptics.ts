import { Platform } from 'react-native';
import { captureException } from './crashReporting';

type Haptics = typeof import('expo-haptics');

function vibrate(play: (haptics: Haptics) => Promise<void>): void {
  import('expo-haptics').then(play).catch((error: unknown) => {
    // Most browsers can't, which is nothing to report.
    if (Platform.OS !== 'web') captureException(error);
  });
}

export function vibrationSuccess(): void {
  vibrate((haptics) => haptics.notificationAsync(haptics.NotificationFeedbackType.Success));
}

export function vibrationWarning(): void {
  vibrate((haptics) => haptics.notificationAsync(haptics.NotificationFeedbackType.Warning));
}

export function vibrationError(): void {
  vibrate((haptics) => haptics.notificationAsync(haptics.NotificationFeedbackType.Error));
}

export function vibrationLightImpact(): void {
  vibrate((haptics) => haptics.impactAsync(haptics.ImpactFeedbackStyle.Light));
}

export function vibrationEffectClick(): void {
  vibrate((haptics) =>
    Platform.OS === 'android'
      ? haptics.performAndroidHapticsAsync(haptics.AndroidHaptics.Context_Click)
      : haptics.selectionAsync(),
  );
}
