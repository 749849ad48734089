import { StyleSheet, View } from 'react-native';
import { AndroidWalletButtonV2 } from './AndroidWalletButtonV2';
import { WalletStatusPill } from './WalletStatusPill';

export type AndroidWalletStatus = 'googlepay' | 'pending' | 'added';

/** The same for the lasting card, which the wallet checks for a while. */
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
