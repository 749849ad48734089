/*
 * Puts the details of a reward into a sheet. The same onClose serves the sheet and its content, so
 * the link inside can close it too, and the sheet's own title stays hidden because the content
 * draws one.
 */
import { i18n } from '@/core/i18n/i18n';
import { Sheet } from '@/components/page/Sheet';
import { SpendBackAwardBottomSheetContent, type SpendBackAward } from './SpendBackAwardBottomSheetContent';

type SpendBackAwardBottomSheetProps = { isVisible: boolean; onClose: () => void; content: SpendBackAward };

export function SpendBackAwardBottomSheet({ isVisible, onClose, content }: SpendBackAwardBottomSheetProps) {
  return (
    <Sheet
      isVisible={isVisible}
      title={i18n.t('spendBackAwardBottomSheet.title')}
      isTitleHidden
      onClose={onClose}
      fsClass="fs-unmask"
    >
      <SpendBackAwardBottomSheetContent onClose={onClose} content={content} />
    </Sheet>
  );
}
