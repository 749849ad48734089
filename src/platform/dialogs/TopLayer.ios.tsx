/*
 * Puts its children in an overlay window over the whole screen, whose `box-none` view takes no
 * presses itself.
 */
import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import type { TopLayerProps } from './TopLayer';

/** Lies above open modals and lets presses through. */
export function TopLayer({ isEmpty, children }: TopLayerProps) {
  // With nothing to show, the overlay window isn't mounted at all.
  if (isEmpty) return null;
  return (
    <FullWindowOverlay>
      <View style={styles.layer}>{children}</View>
    </FullWindowOverlay>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, pointerEvents: 'box-none' },
});
