import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import type { RootWindowProps } from './RootWindow';

/** iOS shows no modal over another one that it didn't open: an overlay lies above them all. */
export function RootWindow({ label, onDismiss, children }: RootWindowProps) {
  return (
    <FullWindowOverlay>
      <View
        style={StyleSheet.absoluteFill}
        accessibilityViewIsModal
        aria-label={label}
        onAccessibilityEscape={onDismiss}
      >
        {children}
      </View>
    </FullWindowOverlay>
  );
}
