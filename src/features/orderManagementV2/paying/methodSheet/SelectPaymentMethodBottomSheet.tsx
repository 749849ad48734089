import { useRef } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { ModalHost } from '@/components/modals/ModalHost';
import { MethodSheetBody, type MethodSheetProps } from './MethodSheetBody';

type Props = Omit<MethodSheetProps, 'close'> & { isVisible: boolean; onClose: () => void };

/** Lets the shopper choose what pays, and add a method on the way. Its host acts on the choice once it has closed. */
export function SelectPaymentMethodBottomSheet({ isVisible, onClose, ...bodyProps }: Props) {
  const afterwards = useRef<() => void>(undefined);
  const close = (then?: () => void) => {
    afterwards.current = then;
    onClose();
  };
  return (
    <ModalHost
      isVisible={isVisible}
      avoidKeyboard
      onClose={() => close()}
      onModalHide={() => {
        const then = afterwards.current;
        afterwards.current = undefined;
        then?.();
      }}
      accessibilityLabel={i18n.t('selectPaymentMethodBottomSheet.title')}
    >
      <MethodSheetBody {...bodyProps} close={close} />
    </ModalHost>
  );
}
