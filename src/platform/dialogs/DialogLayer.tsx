/*
 * Puts a dialog's stage into a window of its own and moves the focus into it. The focus waits for
 * `onShow`, since the ref is empty until the content is mounted.
 */
import type { RefObject } from 'react';
import type { View } from 'react-native';
import { DialogStage, type DialogStageProps } from './DialogStage';
import { RootWindow } from './RootWindow';

type DialogLayerProps = DialogStageProps & {
  label?: string;
  firstFocus: RefObject<View | null>;
  /** Without it the dialog waits for one of its buttons. */
  onDismiss?: () => void;
};

export function DialogLayer({ label, firstFocus, onDismiss, ...stage }: DialogLayerProps) {
  return (
    <RootWindow label={label} onDismiss={onDismiss} onShow={() => firstFocus.current?.focus()}>
      <DialogStage {...stage} />
    </RootWindow>
  );
}
