/*
 * Picks the Apple or the Google button by platform and passes the card's wallet state on to it.
 */
import { PlatformIsIOS } from '@/core/utils/general';
import type { WalletCardState } from '../model/useWalletCardState';
import { AndroidWalletButtonV2 } from './AndroidWalletButtonV2';
import { AppleWalletButtonV2 } from './AppleWalletButtonV2';

type Props = {
  cardState: WalletCardState;
  lastFour: string;
  addToApplePay: () => void;
  addToGooglePay: () => void;
};

/** The button of this phone's wallet, once the wallet has answered. */
export function AddToWalletButton({ cardState, lastFour, addToApplePay, addToGooglePay }: Props) {
  // Must come before the choice: the Android button tests only for 'addToWallet' and would show a
  // hidden card as added.
  if (cardState === 'hidden') return null;
  return PlatformIsIOS ? (
    <AppleWalletButtonV2 status={cardState} lastFour={lastFour} addToApplePay={addToApplePay} />
  ) : (
    <AndroidWalletButtonV2 status={cardState} addToGooglePay={addToGooglePay} />
  );
}
