/*
 * Wraps the shared notice contents in sheet frames for the online flow. The terms and the how-to
 * can be left in two ways, back to the view before or out of the sheet, while the outage notice
 * can only be closed or passed.
 */
import type { ComponentProps } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { PageButton } from '@/components/page/PageButton';
import { SheetFrame } from '@/components/page/Sheet';
import type { GiftCardTerm } from '../model/types';
import { HowToUseGiftCardContent } from './HowToUseGiftCardContent';
import { OutageButtons, ProviderGCOutagesStatusContent, TermsContent } from './noticeContents';

// The notices as views of the online flow's sheet.

type Exits = { onClose: () => void; onGoBack: () => void };

export function TermsAndConditionBottomSheet({
  terms,
  onClose,
  onGoBack,
}: Exits & { terms: GiftCardTerm[] }) {
  return (
    <SheetFrame title={i18n.t('accordions.title.termsCondition')} onBack={onGoBack} onClose={onClose}>
      <TermsContent terms={terms} />
    </SheetFrame>
  );
}

/**
 * The button under the text calls onGoBack and not onClose, so whoever has read it returns to the
 * purchase instead of losing the sheet.
 */
export function HowToUseGiftCardBottomSheet({
  onClose,
  onGoBack,
  ...content
}: Exits & ComponentProps<typeof HowToUseGiftCardContent>) {
  return (
    <SheetFrame
      title={i18n.t('checkoutGC.howToUseGC.title')}
      onBack={onGoBack}
      onClose={onClose}
      foot={<PageButton title={i18n.t('gotIt')} onPress={onGoBack} />}
    >
      <HowToUseGiftCardContent {...content} />
    </SheetFrame>
  );
}

type OutageProps = { title: string; onClose: () => void; onShowShoppingOption: () => void };

/**
 * No onBack is given to the frame. Cancel therefore closes the sheet, unlike the page version,
 * where it goes back.
 */
export function ProviderGiftCardOutagesStatusBottomSheet({
  title,
  onClose,
  onShowShoppingOption,
}: OutageProps) {
  return (
    <SheetFrame
      title={title}
      fsClass="fs-unmask"
      onClose={onClose}
      foot={<OutageButtons onCancel={onClose} onContinue={onShowShoppingOption} />}
    >
      <ProviderGCOutagesStatusContent />
    </SheetFrame>
  );
}
