import type { ReactNode } from 'react';
import { Modal, Pressable, StyleSheet } from 'react-native';

export type TooltipLayerProps = { isVisible: boolean; onPressBeside: () => void; children: ReactNode };

/** Above everything, since a phone takes no presses outside the bar that the tooltip belongs to. */
export function TooltipLayer({ isVisible, onPressBeside, children }: TooltipLayerProps) {
  return (
    <Modal visible={isVisible} transparent animationType="fade" onRequestClose={onPressBeside}>
      <Pressable
        style={StyleSheet.absoluteFill}
        accessible={false}
        focusable={false}
        onPress={onPressBeside}
      />
      {children}
    </Modal>
  );
}
