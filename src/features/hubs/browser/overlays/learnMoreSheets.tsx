/*
 * Wraps each of the two explanations of a card in the same sheet, built by one factory. The sheet
 * uses the visibility and the close handler, and the remaining props go on to the view.
 */
import { i18n } from '@/core/i18n/i18n';
import { Sheet } from '@/components/page/Sheet';
import {
  MultiUseCardLearnMoreView,
  SingleUseCardLearnMoreView,
} from '@/features/paying/amounts/explainers/CardLearnMoreViews';

type Props = {
  isVisible: boolean;
  onCloseModal: () => void;
  merchantName: string;
  onContinuePressed: () => void;
};

/**
 * The capital in "View" matters: JSX would take a lowercase name for a built-in element.
 */
const learnMoreSheet = (View: typeof MultiUseCardLearnMoreView) =>
  function LearnMoreSheet({ isVisible, onCloseModal, ...view }: Props) {
    return (
      <Sheet
        isVisible={isVisible}
        title={i18n.t('payWithCard.howItWorks')}
        isTitleHidden
        onClose={onCloseModal}
      >
        <View {...view} />
      </Sheet>
    );
  };

/**
 * Made once at module level, since a component created during render would be remounted each time.
 */
export const SingleUseCardLearnMoreBottomSheet = learnMoreSheet(SingleUseCardLearnMoreView);
export const MultiUseCardLearnMoreBottomSheet = learnMoreSheet(MultiUseCardLearnMoreView);
