/*
 * Shows a failure in a sheet with an error icon, a title, a text and two buttons, a main one and a
 * quiet one. It keeps no state: the caller words it and decides when it is visible.
 */
import { VorplaIcon } from '@/components/icons/VorplaIcon';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { ViewHeading } from '@/components/layout/ViewHeading';

type Props = {
  isVisible: boolean;
  title: string;
  body: string;
  primaryButtonText: string;
  secondaryButtonText: string;
  /**
   * Serves the sheet's own closing; neither button calls it, so their handlers have to hide the
   * sheet themselves.
   */
  onModalClose: () => void;
  onPrimaryButtonTap: () => void;
  onSecondaryButtonTap: () => void;
};

export const FailureSlideUpModal = ({
  isVisible,
  title,
  body,
  primaryButtonText,
  secondaryButtonText,
  onModalClose,
  onPrimaryButtonTap,
  onSecondaryButtonTap,
}: Props) => (
  <Sheet
    isVisible={isVisible}
    title={title}
    isTitleHidden
    onClose={onModalClose}
    foot={
      <>
        <PageButton title={primaryButtonText} onPress={onPrimaryButtonTap} />
        <PageButton kind="quiet" title={secondaryButtonText} onPress={onSecondaryButtonTap} />
      </>
    }
  >
    <ViewHeading picture={<VorplaIcon icon="close" size="large" color="error" />} title={title} text={body} />
  </Sheet>
);
