import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { runAfterInteractions } from '@/platform/interactions';
import { i18n } from '@/core/i18n/i18n';
import { lazyScreen } from '@/components/containers/lazyScreen';
import { ModalHost } from '@/components/modals/ModalHost';
import type { BankDraft } from '../model/useManualBankForm';
import type { MethodSheetProps } from './MethodSheetBody';

// The forms for new cards and accounts are large.
const MethodSheetBody = lazyScreen(() =>
  import('./MethodSheetBody').then((module) => module.MethodSheetBody),
);

type Props = Omit<MethodSheetProps, 'close' | 'bankDraft' | 'onBankDraft'> & {
  isVisible: boolean;
  onClose: () => void;
  /** The sheet has gone without a choice. */
  onDismissed?: () => void;
};

/** Lets the shopper choose what pays, and add a method on the way. Its host acts on the choice once it has closed. */
export function SelectPaymentMethodBottomSheet({ isVisible, onClose, onDismissed, ...bodyProps }: Props) {
  const afterwards = useRef<() => void>(undefined);
  // The sheet makes room for the debit agreement, and comes back with its form as it was.
  const isFocused = useIsFocused();
  const [bankDraft, setBankDraft] = useState<BankDraft>();
  useEffect(
    () =>
      runAfterInteractions(() => {
        MethodSheetBody.preload().catch(() => undefined); // Opening it asks again.
      }),
    [],
  );
  const close = (then?: () => void) => {
    afterwards.current = then;
    onClose();
  };
  return (
    <ModalHost
      isVisible={isVisible && isFocused}
      avoidKeyboard
      onClose={() => close()}
      onModalHide={() => {
        if (isVisible && !isFocused) return;
        setBankDraft(undefined);
        const then = afterwards.current;
        afterwards.current = undefined;
        (then ?? onDismissed)?.();
      }}
      accessibilityLabel={i18n.t('selectPaymentMethodBottomSheet.title')}
    >
      <MethodSheetBody {...bodyProps} close={close} bankDraft={bankDraft} onBankDraft={setBankDraft} />
    </ModalHost>
  );
}
