/*
 * Looks up the three texts for a kind of error in offerErrorContentMap and lays them out in a
 * sheet with one button. It does no navigation itself: closing and pressing the button are both
 * left to the caller.
 */
import { i18n } from '@/core/i18n/i18n';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { EmptySearch } from '@/components/illustrations/EmptySearch';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { ViewHeading } from '@/components/layout/ViewHeading';
import { offerErrorContentMap, type OfferErrorKind } from './offerErrors';

type Props = {
  isVisible: boolean;
  errorType: OfferErrorKind;
  onClose: () => void;
  onActionButtonPress: () => void;
};

/** Why an offer couldn't be claimed, and where to go from here. */
export function OfferErrorModal({ isVisible, errorType, onClose, onActionButtonPress }: Props) {
  // A hook has to run on every render, so the advice is fetched for each kind, though only
  // NO_OFFER_AVAILABLE appends it to its description.
  const advice = useFailureAdvice();
  const { titleKey, descriptionKey, buttonLabelKey } = offerErrorContentMap[errorType];
  const title = i18n.t(titleKey);
  const description = i18n.t(descriptionKey);
  return (
    <Sheet
      isVisible={isVisible}
      title={title}
      isTitleHidden
      onClose={onClose}
      foot={<PageButton title={i18n.t(buttonLabelKey)} onPress={onActionButtonPress} />}
    >
      <ViewHeading
        picture={<EmptySearch height={120} />}
        title={title}
        text={errorType === 'NO_OFFER_AVAILABLE' ? `${description} ${advice}` : description}
      />
    </Sheet>
  );
}
