import type { ReactNode } from 'react';
import { Modal } from 'react-native';

export type RootWindowProps = {
  label?: string;
  /** Escape, or the back button. Without it the window waits for what is in it. */
  onDismiss?: () => void;
  onShow?: () => void;
  children: ReactNode;
};

/** A window above everything that is open, for what the app's root opens. The focus reaches nothing else. */
export function RootWindow({ label, onDismiss, onShow, children }: RootWindowProps) {
  return (
    <Modal
      transparent
      visible
      animationType="none"
      statusBarTranslucent
      navigationBarTranslucent
      aria-label={label}
      onRequestClose={onDismiss}
      onShow={onShow}
    >
      {children}
    </Modal>
  );
}
