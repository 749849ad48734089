/*
 * Asks a shopper who already has an in-store card whether to cancel it for a new one or to look at
 * it. It holds no state and only passes the presses on, so the owner does the cancelling and hides
 * the sheet.
 */
import { i18n } from '@/core/i18n/i18n';
import { ViewHeading } from '@/components/layout/ViewHeading';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';

type Props = {
  isVisible: boolean;
  onModalClose: () => void;
  onPrimaryButtonPress: () => void;
  onSecondaryButtonPress: () => void;
  /** The present card is being cancelled. */
  isLoading?: boolean;
};

/** A shopper has one in-store card at a time. */
export function InstoreSUVCExistsModal({ isVisible, onModalClose, isLoading, ...presses }: Props) {
  // Used twice: the sheet gets it but keeps it hidden, and the heading in the body shows it.
  const title = i18n.t('instoreSUVCExists.title');
  return (
    <Sheet
      isVisible={isVisible}
      title={title}
      isTitleHidden
      onClose={onModalClose}
      foot={
        <>
          <PageButton
            title={i18n.t('instoreSUVCExists.cancelAndCreateNewCard')}
            isLoading={isLoading}
            onPress={presses.onPrimaryButtonPress}
          />
          <PageButton
            kind="secondary"
            title={i18n.t('instoreSUVCExists.viewCurrentCard')}
            onPress={presses.onSecondaryButtonPress}
          />
        </>
      }
    >
      <ViewHeading title={title} text={i18n.t('instoreSUVCExists.description')} />
    </Sheet>
  );
}
