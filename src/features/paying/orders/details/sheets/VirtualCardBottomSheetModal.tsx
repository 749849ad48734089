import { Sheet } from '@/components/page/Sheet';
import { useAppTheme } from '@/components/styles/theme';
import {
  VirtualCardBottomSheetContent,
  type VirtualCardBottomSheetContentProps,
} from './VirtualCardBottomSheetContent';

type VirtualCardBottomSheetModalProps = VirtualCardBottomSheetContentProps & {
  /** A sheet that is hidden first, and then removed, slides out. */
  isVisible?: boolean;
  onClose: () => void;
};

/** The card that paid an order. */
export function VirtualCardBottomSheetModal({
  isVisible = true,
  onClose,
  ...content
}: VirtualCardBottomSheetModalProps) {
  const { colors } = useAppTheme();
  return (
    <Sheet
      isVisible={isVisible}
      title={content.title}
      isTitleHidden
      onClose={onClose}
      style={{ backgroundColor: colors.lilacBackground }}
    >
      <VirtualCardBottomSheetContent {...content} />
    </Sheet>
  );
}
