/*
 * Puts the rules sheet in a modal and supplies its two notes: how many reschedules remain, worked
 * out from the count, and a fixed one.
 */
import { i18n } from '@/core/i18n/i18n';
import { ModalHost } from '@/components/modals/ModalHost';
import { computeReschedulesRemainingText } from '../model/orderHelpers';
import { RescheduleInstructionsContent } from './RescheduleInstructionsContent';

type RescheduleInstructionsModalProps = {
  isVisible: boolean;
  onClose: () => void;
  showBackButton?: boolean;
  /**
   * Passed to the host apart from the close handler: closing is the request, this is for when the
   * modal has hidden.
   */
  onModalHideCallback?: () => void;
  /**
   * Only feeds the text of the first note; nothing is limited here.
   */
  postDueDateReschedules: number;
};

export function RescheduleInstructionsModal({
  isVisible,
  onClose,
  showBackButton,
  onModalHideCallback,
  postDueDateReschedules,
}: RescheduleInstructionsModalProps) {
  return (
    <ModalHost
      isVisible={isVisible}
      onClose={onClose}
      onModalHide={onModalHideCallback}
      accessibilityLabel={i18n.t('rescheduleModalTitle')}
    >
      <RescheduleInstructionsContent
        rescheduleFeeNotes={[
          { title: computeReschedulesRemainingText(postDueDateReschedules) },
          { title: i18n.t('rescheduleFeeNoteItem4') },
        ]}
        showBackButton={showBackButton}
        onClose={onClose}
      />
    </ModalHost>
  );
}
