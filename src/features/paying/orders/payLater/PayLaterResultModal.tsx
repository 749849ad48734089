/*
 * Lays out a picture, a title and a text in a sheet with a single button, for the success and the
 * failure of a split alike.
 */
import type { ReactNode } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { ViewHeading } from '@/components/layout/ViewHeading';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';

type PayLaterResultModalProps = {
  isVisible: boolean;
  mark: ReactNode;
  /**
   * Goes to the sheet, which hides it, and to the heading, which shows it.
   */
  title: string;
  text: string;
  /**
   * Runs for the button as well as for the sheet's own closing.
   */
  onClose: () => void;
};

/** The sheet on which both ways of splitting an order end. */
export function PayLaterResultModal({ isVisible, mark, title, text, onClose }: PayLaterResultModalProps) {
  return (
    <Sheet
      isVisible={isVisible}
      title={title}
      isTitleHidden
      onClose={onClose}
      fsClass="fs-unmask"
      foot={<PageButton title={i18n.t('done')} onPress={onClose} />}
    >
      <ViewHeading picture={mark} title={title} text={text} />
    </Sheet>
  );
}
