import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getActiveWalletId, getDeviceId, type WalletCertificates } from '@/platform/wallet';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { PlatformIsIOS } from '@/core/utils/general';
import { ProvisionType } from './cardConstants';
import { getOnDemandProvisionCardRequest } from './inStoreSlice';
import type { ApplePayParams, Provision } from './types';
import type { WalletEvents } from './useWalletCardState';

type Input = {
  pushToWalletEmitter: WalletEvents;
  /** The card is in the wallet (iOS). */
  onShowCardDetails?: () => void;
  vcToken?: string;
  /** The wallet's events name no card, and several cards may be listening. */
  isBeingAdded: () => boolean;
};

/**
 * Gets what the phone's wallet needs to take a card. On Android that is there before the shopper presses anything; on
 * iOS the wallet first shows its certificates. Answers how Android's wallet is asked for its part; not every phone has one.
 */
export function useFetchCardProvisioning({
  pushToWalletEmitter,
  onShowCardDetails,
  vcToken,
  isBeingAdded,
}: Input): () => Promise<Provision | undefined> {
  const dispatch = useAppDispatch();
  const isProvisioning = useAppSelector((state) => state.inStoreSlice.fetchingCardProvisioning);
  const [appleParams, setAppleParams] = useState<ApplePayParams>();
  const wallet = useRef({ accountId: '', deviceId: '' });
  const onCertificates = useEffectEvent(({ certificates, nonce, nonceSignature }: WalletCertificates) => {
    if (isBeingAdded()) setAppleParams({ certificates, nonce, nonce_signature: nonceSignature });
  });
  const onPassCreated = useEffectEvent(() => {
    setAppleParams(undefined);
    if (isBeingAdded()) onShowCardDetails?.();
  });

  useEffect(() => {
    if (!PlatformIsIOS) return undefined;
    const subscriptions = [
      pushToWalletEmitter.addListener('certificateReceived', (received) => onCertificates(received)),
      pushToWalletEmitter.addListener('passCreated', () => onPassCreated()),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [pushToWalletEmitter]);

  const askAndroidWallet = async (): Promise<Provision | undefined> => {
    const held = wallet.current;
    held.accountId ||= (await getActiveWalletId()).trim();
    held.deviceId ||= (await getDeviceId()).trim();
    if (!held.accountId || !held.deviceId) return undefined;
    return {
      provision_type: ProvisionType.Android,
      virtual_card_token: vcToken,
      android_pay_params: { device_id: held.deviceId, wallet_account_id: held.accountId },
    };
  };
  const onPrepare = useEffectEvent(askAndroidWallet);

  useEffect(() => {
    let isCurrent = true;
    const request = (provision: Provision | undefined) => {
      if (vcToken && provision && isCurrent)
        dispatch(getOnDemandProvisionCardRequest({ vcToken, provision }));
    };
    if (!PlatformIsIOS) onPrepare().then(request, () => {});
    else if (appleParams)
      request({
        provision_type: ProvisionType.Apple,
        virtual_card_token: vcToken,
        apple_pay_params: appleParams,
      });
    return () => {
      isCurrent = false;
    };
  }, [appleParams, dispatch, isProvisioning, vcToken]);

  return askAndroidWallet;
}
