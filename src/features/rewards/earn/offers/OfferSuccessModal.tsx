/*
 * Shows a success icon, a heading, a text and one button in a sheet, all worded by the caller; the
 * button and the sheet's closing report through separate handlers.
 */
import { SuccessIcon } from '@/components/icons/SuccessIcon';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { ViewHeading } from '@/components/layout/ViewHeading';

type Props = {
  isVisible: boolean;
  header: string;
  description: string;
  buttonLabel: string;
  onClose: () => void;
  onActionButtonPress: () => void;
};

/** A step of an offer has worked. The caller says which, and what comes next. */
export function OfferSuccessModal({
  header,
  description,
  buttonLabel,
  onActionButtonPress,
  ...sheet
}: Props) {
  // `sheet` holds what is left of the props, `isVisible` and `onClose`, and passes them on
  // unchanged.
  return (
    <Sheet
      {...sheet}
      title={header}
      isTitleHidden
      foot={<PageButton title={buttonLabel} onPress={onActionButtonPress} />}
    >
      <ViewHeading picture={<SuccessIcon />} title={header} text={description} />
    </Sheet>
  );
}
