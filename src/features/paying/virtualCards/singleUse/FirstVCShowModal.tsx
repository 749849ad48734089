/*
 * Explains a first single-use card with a picture, numbered steps and a button. The content is a
 * component of its own, so it can also be shown without the sheet around it.
 */
import { i18n } from '@/core/i18n/i18n';
import { StepView } from '@/components/layout/StepView';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { Column } from '@/components/layout/Column';
import { FIRST_VC_STEPS } from '../model/firstCardSteps';
import { CardArtwork } from '../card/CardArtwork';

export function FirstVCTutorialContent({ onDonePressed }: { onDonePressed: () => void }) {
  // Steps are numbered from 1 by their order in the list. Their texts serve as keys and so must
  // differ.
  return (
    <Column>
      <CardArtwork isSingleUseCard isAnyUsageType width="55%" />
      {FIRST_VC_STEPS.map(({ text }, index) => (
        <StepView key={text} step={index + 1} description={text} />
      ))}
      <PageButton title={i18n.t('firstVCShow.done')} onPress={onDonePressed} />
    </Column>
  );
}

type Props = { isVisible: boolean; onClose?: () => void };

/** How a first single-use card is used. */
export function FirstVCShowModal({ isVisible, onClose }: Props) {
  // Closing the sheet and pressing the button end here alike; without `onClose` both do nothing.
  const close = () => onClose?.();
  return (
    <Sheet
      isVisible={isVisible}
      title={i18n.t('vorplaSP.faq.tutorial.title')}
      onClose={close}
      fsClass="fs-mask"
    >
      <FirstVCTutorialContent onDonePressed={close} />
    </Sheet>
  );
}
