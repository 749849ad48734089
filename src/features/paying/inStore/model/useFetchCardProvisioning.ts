/*
 * Sends a provisioning request for one card once the phone's wallet data is at hand; the request
 * goes out as a dispatched action and nothing is returned. Android reads two ids from the
 * platform. On iOS the `certificateReceived` event fills `appleParams`, whose change runs the
 * request effect, and `passCreated` clears them again.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getActiveWalletId, getDeviceId, type WalletCertificates } from '@/platform/wallet';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { PlatformIsIOS } from '@/core/utils/general';
import { ProvisionType } from './cardConstants';
import { getOnDemandProvisionCardRequest } from './inStoreSlice';
import type { ApplePayParams } from './types';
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
 * iOS the wallet first shows its certificates.
 */
export function useFetchCardProvisioning({
  pushToWalletEmitter,
  onShowCardDetails,
  vcToken,
  isBeingAdded,
}: Input): void {
  const dispatch = useAppDispatch();
  const isProvisioning = useAppSelector((state) => state.inStoreSlice.fetchingCardProvisioning);
  const [appleParams, setAppleParams] = useState<ApplePayParams>();
  // A ref, so that ids once found serve later runs and storing them doesn't cause another render.
  const wallet = useRef({ accountId: '', deviceId: '' });
  // An effect event sees the latest `isBeingAdded` without the listeners being removed and added
  // at each render.
  const onCertificates = useEffectEvent(({ certificates, nonce, nonceSignature }: WalletCertificates) => {
    if (isBeingAdded()) setAppleParams({ certificates, nonce, nonce_signature: nonceSignature });
  });
  // The certificates are dropped whichever card was added; only the details depend on
  // `isBeingAdded`.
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

  useEffect(() => {
    let isCurrent = true;
    const request = (params: object, provision_type: 'android_pay' | 'apple_pay') => {
      // Checked after the ids have been awaited, for by then the card may have changed or the
      // component may be gone.
      if (!vcToken || !isCurrent) return;
      const provision = { provision_type, virtual_card_token: vcToken, ...params };
      dispatch(getOnDemandProvisionCardRequest({ vcToken, provision }));
    };
    const requestForAndroid = async () => {
      const held = wallet.current;
      // `||=` asks again for an id that was blank last time. Trimming makes one of mere spaces
      // count as blank, and then nothing is requested.
      held.accountId ||= (await getActiveWalletId()).trim();
      held.deviceId ||= (await getDeviceId()).trim();
      if (!held.accountId || !held.deviceId) return;
      const android_pay_params = { device_id: held.deviceId, wallet_account_id: held.accountId };
      request({ android_pay_params }, ProvisionType.Android);
    };

    // Without a wallet there is nothing to prepare.
    if (!PlatformIsIOS) requestForAndroid().catch(() => {});
    else if (appleParams) request({ apple_pay_params: appleParams }, ProvisionType.Apple);
    // Closes the run that is being replaced, so that a slow Android lookup can't still send the
    // former card's token.
    return () => {
      isCurrent = false;
    };
  }, [appleParams, dispatch, isProvisioning, vcToken]);
}
