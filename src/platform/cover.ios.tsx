import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

/** iOS shows no modal over another one that it didn't open: an overlay lies above them all. */
export function Cover({ children }: { children: ReactNode }) {
  return (
    <FullWindowOverlay>
      <View style={StyleSheet.absoluteFill} accessibilityViewIsModal>
        {children}
      </View>
    </FullWindowOverlay>
  );
}
