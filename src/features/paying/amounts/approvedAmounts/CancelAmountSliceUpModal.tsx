/*
 * Puts the cancel view into a sheet. The view's `onCloseModal` serves the sheet too, so both ways
 * out end in the same callback.
 */
import { i18n } from '@/core/i18n/i18n';
import { Sheet } from '@/components/page/Sheet';
import { CancelAmountModalView, type CancelAmountProps } from './CancelAmountModalView';

/**
 * `onKeepThisAmountPress` is taken out, so a caller of the sheet has only `onCloseModal` to
 * handle.
 */
type Props = Omit<CancelAmountProps, 'onKeepThisAmountPress'> & { isVisible: boolean };

export function CancelAmountSliceUpModal({ isVisible, ...view }: Props) {
  return (
    <Sheet
      isVisible={isVisible}
      title={i18n.t('vcCancelAmountModal.sheet')}
      isTitleHidden
      onClose={view.onCloseModal}
      fsClass="fs-mask"
    >
      <CancelAmountModalView {...view} />
    </Sheet>
  );
}
