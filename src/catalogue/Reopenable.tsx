import { type ReactNode, useState } from 'react';

import { BaseButton } from '@/components/buttons/BaseButton';
import { CenterView } from '@/components/layout/CenterView';

type ReopenableProps = {
  /** A dialog that is open for as long as it is mounted. */
  dialog: (close: () => void) => ReactNode;
  /** Without it the dialog can't be opened again. */
  button?: string;
};

/** Shows a dialog at once, and a button that shows it again. */
export function Reopenable({ dialog, button }: ReopenableProps) {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <CenterView>
      {isOpen && dialog(() => setIsOpen(false))}
      {button ? <BaseButton type="text" text={button} onPress={() => setIsOpen(true)} /> : null}
    </CenterView>
  );
}
