/*
 * Picks the wallet button by platform. The choice lies between two components rather than inside
 * one, so the hooks of a platform run only there, and the Android wallet isn't asked on iOS.
 */
import { useAppSelector } from '@/core/store/hooks';
import { PlatformIsIOS } from '@/core/utils/general';
import { usePushToWallet } from '@/features/paying/virtualCards/model/usePushToWallet';
import { selectCards } from '@/features/paying/virtualCards/model/inStoreSelectors';
import { AddToWalletButton } from '@/features/paying/virtualCards/card/AddToWalletButton';
import { AndroidWalletButton } from '@/features/paying/virtualCards/card/AndroidWalletButton';
import { useCardTokens } from '../model/useCardTokens';
import { useAndroidWallet } from './useAndroidWallet';

/** Puts the lasting card into this phone's wallet. */
export const MultiUseWalletButton = () => (PlatformIsIOS ? <OnIOS /> : <OnAndroid />);

function OnAndroid() {
  const { isReady, status, add } = useAndroidWallet();
  // Renders nothing until the wallet and device ids have been read.
  return isReady && <AndroidWalletButton status={status} addToGooglePay={add} />;
}

function OnIOS() {
  const { vcToken } = useCardTokens();
  // A card without holder data gives an empty string, so `pan` is a string in every case.
  const pan = useAppSelector((state) => selectCards(state)[0]?.virtual_card.card_holder_data?.pan ?? '');
  return <AddToWalletButton {...usePushToWallet({ token: vcToken, pan, onLeave: () => {} })} />;
}
