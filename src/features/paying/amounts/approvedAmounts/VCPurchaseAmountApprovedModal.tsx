/*
 * Tells the shopper that an amount was approved and how to spend it. The exported component
 * supplies the sheet, and the inner view holds the content, the fold-out's state and the opening
 * event, which therefore follow the mounting of the sheet's child. `showVirtualCard` chooses the
 * ending: with it the main button copies the card number, without it a success icon heads the view
 * and the button closes the sheet.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { SuccessIcon } from '@/components/icons/SuccessIcon';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useOnMount } from '@/components/hooks/useOnMount';
import { FoldOut } from '@/components/select/FoldOut';
import { ViewHeading } from '@/components/layout/ViewHeading';
import { NumberedSteps } from '../common/NumberedSteps';
import type { OpenedFrom } from '../model/types';
import { SheetCardFace, type SheetCardProps } from './SheetCardFace';
import { useHowToUse } from './useHowToUse';

/**
 * `preApprovedAmount` is in cents, so 12550 stands for 125.50.
 */
type ViewProps = SheetCardProps & { onClose: () => void; preApprovedAmount: number; openedFrom: OpenedFrom };

/**
 * `isVisible` concerns the sheet alone. `onClose` stays among the view's props, because the
 * continue button needs it as well as the sheet.
 */
export function VCPurchaseAmountApprovedModal({ isVisible, ...view }: ViewProps & { isVisible: boolean }) {
  return (
    <Sheet
      isVisible={isVisible}
      title={i18n.t('vcPurchaseAmountSuccess.sheet')}
      isTitleHidden
      onClose={view.onClose}
      fsClass="fs-mask"
    >
      <VCPurchaseAmountApprovedView {...view} />
    </Sheet>
  );
}

/**
 * `card` collects what the named props leave over, which is exactly what `SheetCardFace` takes.
 */
function VCPurchaseAmountApprovedView({ onClose, preApprovedAmount, openedFrom, ...card }: ViewProps) {
  // Either part can be empty. Without steps the fold-out opens onto nothing, and an empty
  // disclaimer is not rendered at all.
  const { steps, disclaimer } = useHowToUse();
  const [isOpen, setIsOpen] = useState(false);
  useOnMount(() => GAEventCatalog.VCOnDemand.AmountRequestSuccessModal.ModalViwed(openedFrom));
  const toggle = () => {
    GAEventCatalog.VCOnDemand.AmountRequestSuccessModal.HowToUseClicked(openedFrom);
    setIsOpen(!isOpen);
  };
  // The copy button hands over to `onCopiedCardNumber` and does not call `onClose` itself, so the
  // shopper can still read the steps unless that callback closes the sheet. A locked card disables
  // copying.
  return (
    <>
      <ViewHeading
        picture={!card.showVirtualCard && <SuccessIcon />}
        title={i18n.t('vcPurchaseAmountSuccess.title', { amount: i18n.formatCents(preApprovedAmount) })}
        text={i18n.t('vcPurchaseAmountSuccess.subtitle')}
      />
      <FoldOut title={i18n.t('vcPurchaseAmountSuccess.howToUse')} isOpen={isOpen} onPress={toggle}>
        <NumberedSteps steps={steps} />
      </FoldOut>
      <SheetCardFace {...card} />
      {card.showVirtualCard ? (
        <PageButton
          title={i18n.t('copyCardNumber')}
          disabled={card.isVirtualCardLocked}
          onPress={card.onCopiedCardNumber}
        />
      ) : (
        <PageButton title={i18n.t('continue')} onPress={onClose} />
      )}
      {disclaimer ? (
        <VorplaTextV2 dynamicType="Caption1" color="info" style={styles.disclaimer}>
          {disclaimer}
        </VorplaTextV2>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({ disclaimer: { textAlign: 'center' } });
