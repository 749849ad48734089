import { useEffect, useId, useMemo, useRef } from 'react';
import { captureException } from '@/platform/crashReporting';
import {
  addToGooglePay,
  initiateProvisioning,
  makePaymentPassRequest,
  pushToWalletEmitter,
  type WalletAddress,
} from '@/platform/wallet';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { reportUnexpected } from '@/core/utils/errors';
import type { AddressRecord } from '@/features/shopper/address/model/types';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { selectBillingAddresses } from '@/features/shopper/paymentMethods/model/paymentMethodSelectors';
import { selectAndroidProvisionData } from './inStoreSelectors';
import { resetProvisionData } from './inStoreSlice';
import type { AndroidProvisioningData } from './types';
import { useFetchCardProvisioning } from './useFetchCardProvisioning';
import { useWalletCardState } from './useWalletCardState';
import { getProvisioningData } from './virtualCardApi';

type Input = {
  /** Names the card to the back end. */
  token: string;
  /** Empty until it is known; then there is nothing to add. */
  pan: string;
  /** Puts the card's sheet away: the wallet's own screens come up. */
  onLeave: () => void;
  /** The card is in the wallet (iOS). */
  onAdded?: () => void;
};

const SHEET_LEAVES_MS = 500;
/** Visa, as Google's wallet numbers networks and token providers. */
export const VISA = 4;

/** The shopper's default billing address; each field that it lacks comes from what the back end knows. */
export function walletAddressOf(data: AndroidProvisioningData, addresses: AddressRecord[]): WalletAddress {
  const billing = addresses.find((address) => address.is_default);
  return {
    name: data.user_address_name,
    address1: billing?.street || data.user_address_1,
    locality: billing?.city || data.user_city,
    administrativeArea: billing?.state || data.user_state,
    countryCode: billing?.country_code || data.user_country,
    postalCode: billing?.postal_code || data.user_postal_code,
    phoneNumber: data.user_phone,
  };
}

/** The view whose button was pressed last: the wallet of iOS takes one card at a time. */
let addingView: string | undefined;
const setAddingView = (view: string) => {
  addingView = view;
};

/** The way of a card into the phone's wallet, for a view that shows the card. */
export function usePushToWallet({ token, pan, onLeave, onAdded }: Input) {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(selectProfile);
  const addresses = useAppSelector(selectBillingAddresses);
  const { provisionData } = useAppSelector((state) => state.inStoreSlice);
  const androidData = useAppSelector((state) => selectAndroidProvisionData(state, token));
  // The wallet is asked anew whenever this is another object.
  const card = useMemo(
    () =>
      pan
        ? {
            virtual_card: {
              card_last_four: pan.slice(-4),
              card_holder_data: { pan, expiration_date: '', cvv: '' },
            },
          }
        : null,
    [pan],
  );
  const view = useId();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const cardState = useWalletCardState({ card, pushToWalletEmitter });
  const askAndroidWallet = useFetchCardProvisioning({
    pushToWalletEmitter,
    vcToken: pan ? token : undefined,
    onShowCardDetails: onAdded,
    isBeingAdded: () => addingView === view,
  });

  useEffect(() => {
    if (!provisionData || addingView !== view) return;
    const { encrypted_pass_data, activation_data, ephemeral_public_key } = provisionData;
    makePaymentPassRequest(encrypted_pass_data, activation_data, ephemeral_public_key);
    dispatch(resetProvisionData());
  }, [dispatch, provisionData, view]);

  const pushToGooglePay = (data: AndroidProvisioningData) => {
    const { opaque_payment_card, display_name, last_digits } = data;
    const address = walletAddressOf(data, addresses);
    addToGooglePay(opaque_payment_card, VISA, VISA, display_name, last_digits, address);
  };
  /** Another view has had its card prepared since. */
  const prepareAnew = async () => {
    const provision = pan && (await askAndroidWallet());
    if (provision) pushToGooglePay((await getProvisioningData(token, provision)) as AndroidProvisioningData);
  };

  return {
    cardState,
    lastFour: pan.slice(-4),
    addToApplePay: () => {
      onLeave();
      if (!pan || !profile) return;
      const name = `${profile.first_name ?? ''} ${profile.last_name ?? ''}`;
      setAddingView(view);
      clearTimeout(timer.current);
      timer.current = setTimeout(() => {
        try {
          initiateProvisioning(name, pan.slice(-4), 'Vorpla Visa', pan, 'visa');
        } catch (error) {
          captureException(error);
        }
      }, SHEET_LEAVES_MS);
    },
    addToGooglePay: () => {
      onLeave();
      if (androidData) pushToGooglePay(androidData);
      else prepareAnew().catch(reportUnexpected);
    },
  };
}
