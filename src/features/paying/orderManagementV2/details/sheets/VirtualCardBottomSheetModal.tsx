import { ModalHost } from '@/components/modals/ModalHost';
import { SliceUpModal } from '@/components/modals/SliceUpModal';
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

/** The card that paid an order. Android's back button doesn't close it: the card may be half copied. */
export function VirtualCardBottomSheetModal({
  isVisible = true,
  onClose,
  ...content
}: VirtualCardBottomSheetModalProps) {
  const { colors } = useAppTheme();
  const lilac = { backgroundColor: colors.lilacBackground };
  return (
    <ModalHost isVisible={isVisible} onBackdropPress={onClose} animationOutTiming={300}>
      <SliceUpModal
        onSwipeDown={onClose}
        actionRight={{ type: 'icon', icon: 'close', iconSize: 26, onPress: onClose }}
        containerStyle={lilac}
        headerBarContainerStyle={lilac}
      >
        <VirtualCardBottomSheetContent {...content} />
      </SliceUpModal>
    </ModalHost>
  );
}
