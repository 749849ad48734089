/*
 * Introduces paying in parts with a picture of the card, a heading and three steps. Normally the
 * steps are folded away and the button asks for an amount; with `showOnlyLearnMore` they stand
 * open and the button reads as done. Both forms call the same `onPress`, so the caller has to give
 * it the meaning that fits the form it chose.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { useOnMount } from '@/components/hooks/useOnMount';
import { FoldOut } from '@/components/select/FoldOut';
import { ViewHeading } from '@/components/layout/ViewHeading';
import { ProgramToken } from '@/features/paying/virtualCards/model/cardConstants';
import { VorplaVirtualCardImage } from '@/features/paying/virtualCards/card/VorplaVirtualCardImage';
import { NumberedSteps } from '../common/NumberedSteps';
import type { OpenedFrom } from '../model/types';

type Props = {
  onPress: () => void;
  /** The steps alone, open. */
  showOnlyLearnMore?: boolean;
  openedFrom: OpenedFrom;
};

/**
 * A function and not a constant, so the texts are looked up at each call in the language then set,
 * and not once when the module loads.
 */
export const splitPaymentSteps = () =>
  ([1, 2, 3] as const).map((n) => i18n.t(`splitPaymentSliceUpModal.steps.point${n}`));

export function SplitPaymentModalView({ onPress, showOnlyLearnMore, openedFrom }: Props) {
  // Has no effect with `showOnlyLearnMore`, where there is no fold-out to toggle.
  const [isOpen, setIsOpen] = useState(false);
  // Sent for both forms alike, so the event does not tell them apart.
  useOnMount(() => GAEventCatalog.VCOnDemand.SplitPaymentModal.ModalViwed(openedFrom));
  const toggle = () => {
    GAEventCatalog.VCOnDemand.SplitPaymentModal.HowToUseClicked(openedFrom);
    setIsOpen(!isOpen);
  };
  const steps = <NumberedSteps steps={splitPaymentSteps()} />;
  // The subheading makes way as soon as the steps can be read, whether through the fold-out or
  // because they stand open from the start.
  return (
    <>
      <ViewHeading
        picture={<VorplaVirtualCardImage programToken={ProgramToken.Visa} style={styles.card} />}
        title={i18n.t('splitPaymentSliceUpModal.heading')}
        text={isOpen || showOnlyLearnMore ? undefined : i18n.t('splitPaymentSliceUpModal.subHeading')}
      />
      {showOnlyLearnMore ? (
        steps
      ) : (
        <FoldOut title={i18n.t('splitPaymentSliceUpModal.learnMore')} isOpen={isOpen} onPress={toggle}>
          {steps}
        </FoldOut>
      )}
      <PageButton
        title={i18n.t(showOnlyLearnMore ? 'done' : 'splitPaymentSliceUpModal.primaryBtn')}
        onPress={onPress}
      />
    </>
  );
}

/**
 * 176 by 110 is a ratio of 1.6, so change both together to keep the card's shape.
 */
const styles = StyleSheet.create({ card: { width: 176, height: 110, marginBottom: Spacing.EIGTH } });
