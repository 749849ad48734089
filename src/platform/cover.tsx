import type { ReactNode } from 'react';
import { Modal } from 'react-native';

/** Hides all that is open, modals included, for as long as it is mounted. Nothing but its owner takes it away. */
export function Cover({ children }: { children: ReactNode }) {
  return (
    <Modal
      visible
      animationType="none"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={() => {}}
    >
      {children}
    </Modal>
  );
}
