import { useEffect, useRef } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useAddRecordOnce } from '@/core/store/useAddRecordOnce';
import { useOneAtATime } from '@/components/hooks/useOneAtATime';
import { getbillingAddressesSuccess } from '@/features/shopper/paymentMethods/model/paymentMethodActions';
import { selectBillingAddresses } from '@/features/shopper/paymentMethods/model/paymentMethodSelectors';
import { getUserBillingAddress } from '@/features/shopper/paymentMethods/model/paymentMethodsApi';
import { receiveHomeAddress } from '@/features/shopper/profile/model/profileActions';
import { addAddress, postResidencyAddress, updateAddress } from '../model/addressApi';
import type { AddressRecord } from '../model/types';

/** What the back end answers: the home address, all billing addresses, or only that it has saved the address. */
export type SavedAddress = AddressRecord | AddressRecord[] | undefined;

type Options = {
  isHomeAddress: boolean;
  /** `saved` is the address as the back end keeps it, where the answer holds it. */
  onSaved: (outcome: { answer: SavedAddress; sent: AddressRecord; saved?: AddressRecord }) => void;
  onFailed: (error: unknown, sent: AddressRecord) => void;
};

const fields = ['city', 'street', 'postal_code'] as const;
const isSame = (one: AddressRecord, other: AddressRecord) =>
  fields.every((field) => one[field].toLowerCase() === other[field].toLowerCase());

/** The answer holds all billing addresses: which of them was just saved? */
const findSaved = (answer: SavedAddress, sent: AddressRecord) =>
  Array.isArray(answer) ? answer.find((one) => isSame(one, sent)) : answer;

function useSend() {
  const addOnce = useAddRecordOnce({
    held: useAppSelector(selectBillingAddresses),
    load: getUserBillingAddress,
    idOf: ({ uuid }) => uuid,
  });
  return async (address: AddressRecord, isHomeAddress: boolean): Promise<SavedAddress> => {
    if (isHomeAddress) return postResidencyAddress(address);
    if (address.uuid) return updateAddress(address);
    const added = await addOnce(
      () => addAddress(address),
      (one) => isSame(one, address),
    );
    return 'answer' in added ? added.answer : added.among;
  };
}

/** Saves an address once, however often the button is pressed. What follows a success can't turn it into a failure. */
export function useAddressSaving({ isHomeAddress, onSaved, onFailed }: Options) {
  const dispatch = useAppDispatch();
  const { isBusy, run } = useOneAtATime();
  const send = useSend();
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  /** Lists show the change without another request. A form that has gone may have gone with its shopper. */
  const keep = (answer: SavedAddress) => {
    if (!isShown.current) return;
    if (Array.isArray(answer)) dispatch(getbillingAddressesSuccess(answer));
    else if (answer?.country_code) dispatch(receiveHomeAddress({ ...answer, isHomeAddress: true }));
  };

  return {
    isSaving: isBusy,
    save: (address: AddressRecord) =>
      run(async () => {
        const tell = await send(address, isHomeAddress).then(
          (answer) => () => {
            keep(answer);
            onSaved({ answer, sent: address, saved: findSaved(answer, address) });
          },
          (error: unknown) => () => onFailed(error, address),
        );
        tell();
      }),
  };
}
