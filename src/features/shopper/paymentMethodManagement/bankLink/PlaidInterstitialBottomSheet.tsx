import { ScrollView, StyleSheet } from 'react-native';
import { useIsFocused } from '@react-navigation/native';
import { ModalHost } from '@/components/modals/ModalHost';
import { SliceUpModal } from '@/components/modals/SliceUpModal';
import { Spacing } from '@/components/styles/spacing';
import { PlaidInterstitialContent } from './PlaidInterstitialContent';
import { PlaidInterstitialContentV2 } from './PlaidInterstitialContentV2';
import { PlaidStackedButtons, type PlaidStackedButtonsProps } from './PlaidStackedButtons';

type Props = Omit<PlaidStackedButtonsProps, 'isPlaidIdentityV2' | 'onCancelPress'> & {
  title?: string;
  /** Without it the sheet can only be left by linking a bank. */
  onClose?: () => void;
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
    <ModalHost isVisible={isInFront} onClose={onClose} swipeToClose={false} accessibilityLabel={title}>
      <SliceUpModal
        actionRight={onClose && { type: 'icon', icon: 'close', iconSize: 26, onPress: onClose }}
        bottomLowerChildren={<PlaidStackedButtons {...buttonProps} isPlaidIdentityV2={isV2} />}
        bottomLowerChildrenStyle={styles.buttons}
      >
        <ScrollView>
          {isV2 ? (
            <PlaidInterstitialContentV2 showBanner={showBanner} />
          ) : (
            <PlaidInterstitialContent title={title} />
          )}
        </ScrollView>
      </SliceUpModal>
    </ModalHost>
  );
}

const styles = StyleSheet.create({ buttons: { paddingVertical: Spacing.SIXTEEN } });
