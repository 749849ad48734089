import { useIsFocused } from '@react-navigation/native';
import { Sheet } from '@/components/page/Sheet';
import { PlaidInterstitialContent } from './PlaidInterstitialContent';
import { PlaidInterstitialContentV2 } from './PlaidInterstitialContentV2';
import { PlaidStackedButtons, type PlaidStackedButtonsProps } from './PlaidStackedButtons';

type Props = Omit<PlaidStackedButtonsProps, 'isPlaidIdentityV2' | 'onCancelPress'> & {
  title: string;
  onClose: () => void;
  /** "v2" is about the shopper's identity. */
  modalVersion?: 'v1' | 'v2';
  showBanner?: boolean;
};

/** The page before the bank link, as a sheet. */
export function PlaidInterstitialBottomSheet({
  title,
  onClose,
  modalVersion = 'v1',
  showBanner,
  ...buttonProps
}: Props) {
  const isV2 = modalVersion === 'v2';
  // The debit agreement is a screen of its own, which the sheet would cover.
  const isInFront = useIsFocused();
  return (
    <Sheet
      isVisible={isInFront}
      title={title}
      isTitleHidden
      onClose={onClose}
      foot={<PlaidStackedButtons {...buttonProps} isPlaidIdentityV2={isV2} />}
    >
      {isV2 ? (
        <PlaidInterstitialContentV2 showBanner={showBanner} />
      ) : (
        <PlaidInterstitialContent title={title} />
      )}
    </Sheet>
  );
}
