/*
 * Asks a shopper who already has an in-store card whether to cancel it for a new one or to look at
 * it. The sheet only draws and reports presses; cancelling, moving on and closing are up to the
 * caller, which closes it through `isVisible`.
 */
import { i18n } from '@/core/i18n/i18n';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { CenteredText } from '@/components/text/CenteredText';

type Props = {
  isVisible: boolean;
  onModalClose: () => void;
  /**
   * Cancels the present card to make a new one. `isLoading` shows on this button alone, and the
   * second doesn't receive it.
   */
  onPrimaryButtonPress: () => void;
  onSecondaryButtonPress: () => void;
  /** The present card is being cancelled. */
  isLoading?: boolean;
};

/** A shopper has one in-store card at a time. */
export function InstoreSUVCExistsModal({ isVisible, onModalClose, isLoading, ...presses }: Props) {
  return (
    <Sheet
      isVisible={isVisible}
      title={i18n.t('instoreSUVCExists.title')}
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
      <CenteredText color="info">{i18n.t('instoreSUVCExists.description')}</CenteredText>
    </Sheet>
  );
}
