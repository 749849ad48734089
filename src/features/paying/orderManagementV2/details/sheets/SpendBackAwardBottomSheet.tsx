/*
 * Wraps the award content in a modal host, with one `onClose` for both, so the host and the
 * content close it the same way.
 */
import { ModalHost } from '@/components/modals/ModalHost';
import { SpendBackAwardBottomSheetContent, type SpendBackAward } from './SpendBackAwardBottomSheetContent';

type SpendBackAwardBottomSheetProps = { isVisible: boolean; onClose: () => void; content: SpendBackAward };

/**
 * The visibility belongs to the parent: `onClose` has to change `isVisible`, as nothing here does.
 */
export function SpendBackAwardBottomSheet({ isVisible, onClose, content }: SpendBackAwardBottomSheetProps) {
  return (
    <ModalHost isVisible={isVisible} onClose={onClose} animationOutTiming={300}>
      <SpendBackAwardBottomSheetContent onClose={onClose} content={content} />
    </ModalHost>
  );
}
