/*
 * Prepares the lasting card for Google Pay and follows its state there. Each time the screen gains
 * focus, the wallet and device ids are read, the back end is asked for provisioning, and a new
 * `ids` object is set. That object starts the second effect, which asks the wallet about
 * `reference` and turns the answer into the button's status. `add` finally hands the prepared data
 * to the wallet.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { useFocusEffect } from '@react-navigation/native';
import { onAppStateChange } from '@/platform/app';
import { addToGooglePay, getActiveWalletId, getDeviceId, getTokenStatus } from '@/platform/wallet';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { ProvisionType } from '@/features/paying/virtualCards/model/cardConstants';
import { VISA, walletAddressOf } from '@/features/paying/virtualCards/model/usePushToWallet';
import { getWalletToken, onboardCardRequest } from '@/features/paying/virtualCards/model/inStoreActions';
import {
  selectAndroidProvisionData,
  selectTokenRefereneID,
} from '@/features/paying/virtualCards/model/inStoreSelectors';
import { getOnDemandProvisionCardRequest } from '@/features/paying/virtualCards/model/inStoreSlice';
import { selectBillingAddresses } from '@/features/shopper/paymentMethods/model/paymentMethodSelectors';
import type { AndroidWalletStatus } from '@/features/paying/virtualCards/card/AndroidWalletButton';
import { useCardTokens } from '../model/useCardTokens';

const ASK_AGAIN_MS = 3000;
const buttonOfTokenState: Record<number, AndroidWalletStatus | undefined> = { 2: 'pending', 5: 'added' };

type WalletIds = { wallet_account_id: string; device_id: string };

/** The lasting card's way into the wallet of Android. `isReady`: the phone has a wallet, and it can be asked. */
export function useAndroidWallet() {
  const dispatch = useAppDispatch();
  const { programToken, vcToken } = useCardTokens();
  const reference = useAppSelector(selectTokenRefereneID);
  const addresses = useAppSelector(selectBillingAddresses);
  const data = useAppSelector((state) => selectAndroidProvisionData(state, vcToken));
  // A ref, so ids once read last from one focus to the next, and filling them in causes no render.
  const held = useRef<WalletIds>({ wallet_account_id: '', device_id: '' });
  // Another object after each refresh, which has the wallet asked again.
  const [ids, setIds] = useState<WalletIds>();
  const [status, setStatus] = useState<AndroidWalletStatus>('googlepay');

  // Another screen may have had another card prepared meanwhile.
  useFocusEffect(
    useCallback(() => {
      let isCurrent = true;
      const refresh = async () => {
        const known = held.current;
        // `||=` skips the call once an id is held. If reading fails, the rest of the refresh is
        // dropped and `ids` is left as it was.
        known.wallet_account_id ||= (await getActiveWalletId()).trim();
        GAEventCatalog.InStore.GooglePay.WalletExists();
        known.device_id ||= (await getDeviceId()).trim();
        // The screen may have lost focus during the reads. The ids are kept for next time, but
        // nothing is requested.
        if (!isCurrent || !vcToken) return;
        // An id that is blank after trimming can't be used for provisioning. The card is onboarded
        // without it, and `ids` stays unset, so there is no button.
        if (!known.wallet_account_id || !known.device_id) {
          dispatch(onboardCardRequest(vcToken, programToken, true));
          return;
        }
        const provision = { provision_type: ProvisionType.Android, android_pay_params: { ...known } };
        dispatch(getWalletToken({ wallet_type: 'ANDROID_PAY', ...known, program_token: programToken }));
        dispatch(onboardCardRequest(vcToken, programToken, false, provision));
        dispatch(getOnDemandProvisionCardRequest({ vcToken, provision }));
        // Has to be a copy: React ignores a state update with the same object, and the effect
        // below wouldn't run again.
        setIds({ ...known });
      };
      // Many phones have no wallet: they get no button.
      refresh().catch(() => {});
      return () => {
        isCurrent = false;
      };
    }, [dispatch, programToken, vcToken]),
  );

  useEffect(() => {
    if (!ids) return undefined;
    let isCurrent = true;
    let timer: ReturnType<typeof setTimeout> | undefined;
    // Takes the wallet's answer, unless the effect has been cleaned up meanwhile. A state without
    // an entry, such as 3, gives 'googlepay'.
    const show = (tokenState: number) => {
      if (!isCurrent) return;
      const next = buttonOfTokenState[tokenState] ?? 'googlepay';
      setStatus(next);
      if (next === 'added') GAEventCatalog.InStore.GooglePay.AddedToWalletShown();
      if (next !== 'pending') return;
      GAEventCatalog.InStore.GooglePay.PendingDecisionShown();
      // Asks the back end, not the wallet. The wallet is asked again when `reference` changes, the
      // app becomes active or the screen regains focus.
      timer = setTimeout(
        () => dispatch(getWalletToken({ wallet_type: 'ANDROID_PAY', ...ids, program_token: programToken })),
        ASK_AGAIN_MS,
      );
    };
    // A wallet that doesn't answer leaves the button as it is.
    const check = () => getTokenStatus(reference, VISA).then(show, () => {});
    check();
    // Any change of app state drops the waiting request. On return to the app the wallet is
    // checked at once, which sets a new timer if the card is still pending.
    const unsubscribe = onAppStateChange((appState) => {
      clearTimeout(timer);
      if (appState === 'active') check();
    });
    return () => {
      isCurrent = false;
      clearTimeout(timer);
      unsubscribe();
    };
  }, [dispatch, ids, programToken, reference]);

  const add = () => {
    // Until the store has provisioning data for this card, a press does nothing.
    if (!data) return;
    GAEventCatalog.InStore.GooglePay.ButtonPressedToAddToWallet();
    const { opaque_payment_card, display_name, last_digits } = data;
    addToGooglePay(
      opaque_payment_card,
      VISA,
      VISA,
      display_name,
      last_digits,
      walletAddressOf(data, addresses),
    );
  };
  return { isReady: !!ids, status, add };
}
