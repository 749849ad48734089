import type { ComponentProps } from 'react';
import { ModalHost } from '@/components/modals/ModalHost';
import { SheetFrame } from '@/components/page/Sheet';

type Props = Pick<ComponentProps<typeof SheetFrame>, 'onClose' | 'onBack' | 'foot' | 'children'> & {
  isVisible: boolean;
  /** What a screen reader calls the sheet. */
  name: string;
  /** Another step starts at its top. */
  step: string;
};

/** A sheet whose content changes from step to step. Each step brings its own heading. */
export function StepSheet({ isVisible, name, step, ...frame }: Props) {
  return (
    <ModalHost isVisible={isVisible} onClose={frame.onClose} avoidKeyboard accessibilityLabel={name}>
      <SheetFrame key={step} title={name} isTitleHidden fsClass="fs-mask" {...frame} />
    </ModalHost>
  );
}
