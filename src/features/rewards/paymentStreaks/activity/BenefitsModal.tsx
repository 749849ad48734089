/*
 * Shows the tier comparison in a modal sheet, closed by the host, the sheet's frame or the
 * comparison itself through the same callback.
 */
import { useState } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { ModalHost } from '@/components/modals/ModalHost';
import { SheetFrame } from '@/components/page/Sheet';
import { PaymentStreakCompareView } from '../compare/PaymentStreakCompareView';

type Props = {
  isVisible: boolean;
  onCloseModal: () => void;
  /** Empty: the shopper's own. */
  selectedTier: string;
};

/** The comparison of the tiers. Its section opens once the sheet stands. */
export function BenefitsModal({ isVisible, onCloseModal, selectedTier }: Props) {
  // Follows the host's show and hide events, not `isVisible`, so the section opens only after the
  // sheet has appeared, and does so again on the next opening.
  const [isShown, setShown] = useState(false);
  const title = i18n.t('tiers');
  return (
    <ModalHost
      isVisible={isVisible}
      onClose={onCloseModal}
      onModalShow={() => setShown(true)}
      onModalHide={() => setShown(false)}
      accessibilityLabel={title}
    >
      <SheetFrame title={title} onClose={onCloseModal}>
        <PaymentStreakCompareView
          hideStatusBarAndNav
          tierOverride={selectedTier}
          enableCollapsibleAutoOpen={isShown}
          onCloseModal={onCloseModal}
        />
      </SheetFrame>
    </ModalHost>
  );
}
