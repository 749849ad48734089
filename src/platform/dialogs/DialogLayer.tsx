import type { RefObject } from 'react';
import { Modal, type View } from 'react-native';
import { DialogStage, type DialogStageProps } from './DialogStage';

export type DialogLayerProps = DialogStageProps & {
  label?: string;
  firstFocus: RefObject<View | null>;
  /** Escape, or Android's back button. Without it the dialog waits for one of its buttons. */
  onDismiss?: () => void;
};

/** A window of its own above everything that is open, and the only place that the focus reaches. */
export function DialogLayer({ label, firstFocus, onDismiss, ...stage }: DialogLayerProps) {
  return (
    <Modal
      transparent
      visible
      animationType="none"
      statusBarTranslucent
      navigationBarTranslucent
      aria-label={label}
      onRequestClose={onDismiss}
      onShow={() => firstFocus.current?.focus()}
    >
      <DialogStage {...stage} />
    </Modal>
  );
}
