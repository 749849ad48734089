/*
 * Shows a pressable Google Wallet button while the card can be added, and a status pill otherwise.
 */
import { StyleSheet, Pressable } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import type { WalletCardState } from '../model/useWalletCardState';
import { GoogleWalletArt } from './GoogleWalletArt';
import { WalletStatusPill } from './WalletStatusPill';

type Props = {
  addToGooglePay: () => void;
  status: WalletCardState;
};

/** Adds a card to the wallet, or says that it is there. */
export function AndroidWalletButtonV2({ addToGooglePay, status }: Props) {
  // Each state other than 'addToWallet' gets the "added" pill, so a caller has to keep 'hidden'
  // away from here.
  return status === 'addToWallet' ? (
    <Pressable
      style={styles.button}
      accessibilityRole="button"
      accessibilityLabel={i18n.t('walletButton.add')}
      onPress={addToGooglePay}
    >
      <GoogleWalletArt />
    </Pressable>
  ) : (
    <WalletStatusPill text="googleWalletAddedV2" />
  );
}

const styles = StyleSheet.create({ button: { alignSelf: 'stretch' } });
