/*
 * Shows one of two things in the same container: a pressable Google Wallet picture while the
 * status is `addToWallet`, or the "added" pill for every other status. It keeps no state, so a
 * press only calls `addToGooglePay`, and the pill appears once the parent passes a new status.
 */
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import type { WalletCardState } from '@/features/inStore/hooks/useWalletCardState';
import { GoogleWalletArt } from './GoogleWalletArt';
import { WalletStatusPill } from './WalletStatusPill';

type Props = {
  addToGooglePay: () => void;
  status: WalletCardState;
  containerStyle?: StyleProp<ViewStyle>;
  walletButtonStyle?: StyleProp<ViewStyle>;
};

/** Adds a card to the wallet, or says that it is there. */
export function AndroidWalletButtonV2({ addToGooglePay, status, containerStyle, walletButtonStyle }: Props) {
  return (
    <View style={containerStyle}>
      {status === 'addToWallet' ? (
        <Pressable
          style={walletButtonStyle}
          accessibilityRole="button"
          accessibilityLabel={i18n.t('walletButton.add')}
          onPress={addToGooglePay}
        >
          <GoogleWalletArt />
        </Pressable>
      ) : (
        <WalletStatusPill text="googleWalletAddedV2" />
      )}
    </View>
  );
}
