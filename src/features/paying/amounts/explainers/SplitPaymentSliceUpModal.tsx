/*
 * Puts the introduction to split payments into a sheet. Closing the sheet and pressing the view's
 * button are separate callbacks, so a caller can tell dismissal from going on.
 */
import { i18n } from '@/core/i18n/i18n';
import { Sheet } from '@/components/page/Sheet';
import type { OpenedFrom } from '../model/types';
import { SplitPaymentModalView } from './SplitPaymentModalView';

type Props = {
  isVisible: boolean;
  onModalClose: () => void;
  /**
   * Runs for the view's button in both forms, so with `showOnlyLearnMore` it is what the done
   * button calls.
   */
  onRequestAmountPress: () => void;
  showOnlyLearnMore?: boolean;
  openedFrom: OpenedFrom;
};

export function SplitPaymentSliceUpModal({ isVisible, onModalClose, onRequestAmountPress, ...view }: Props) {
  return (
    <Sheet
      isVisible={isVisible}
      title={i18n.t('splitPaymentSliceUpModal.heading')}
      isTitleHidden
      onClose={onModalClose}
    >
      <SplitPaymentModalView {...view} onPress={onRequestAmountPress} />
    </Sheet>
  );
}
