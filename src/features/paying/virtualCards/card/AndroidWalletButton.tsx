import { StyleSheet, View } from 'react-native';
import { AndroidWalletButtonV2 } from './AndroidWalletButtonV2';
import { WalletStatusPill } from './WalletStatusPill';

export type AndroidWalletStatus = 'googlepay' | 'pending' | 'added';

/** Google Wallet's button for the lasting card. It also says while the wallet is still checking the card ("pending"). */
export function AndroidWalletButton(props: { addToGooglePay: () => void; status: AndroidWalletStatus }) {
  return (
    <View style={styles.wide}>
      {props.status === 'googlepay' ? (
        <AndroidWalletButtonV2 status="addToWallet" addToGooglePay={props.addToGooglePay} />
      ) : (
        <WalletStatusPill
          text={props.status === 'pending' ? 'googleWalletPendingV2' : 'googleWalletAddedV2'}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  wide: { alignSelf: 'stretch' },
});
