import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import type { DialogLayerProps } from './DialogLayer';
import { DialogStage } from './DialogStage';

/** iOS shows no modal over another one that it didn't open: an overlay lies above them all. */
export function DialogLayer({ label, onDismiss, firstFocus: _firstFocus, ...stage }: DialogLayerProps) {
  return (
    <FullWindowOverlay>
      <View
        style={StyleSheet.absoluteFill}
        accessibilityViewIsModal
        aria-label={label}
        onAccessibilityEscape={onDismiss}
      >
        <DialogStage {...stage} />
      </View>
    </FullWindowOverlay>
  );
}
