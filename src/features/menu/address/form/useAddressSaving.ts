import { useOneAtATime } from '@/components/hooks/useOneAtATime';
import { addAddress, postResidencyAddress, updateAddress } from '../addressApi';
import type { AddressRecord } from '../types';

/** What the back end answers: the home address, or all billing addresses. */
export type SavedAddress = AddressRecord | AddressRecord[];

type Options = {
  isHomeAddress: boolean;
  onSaved: (answer: SavedAddress, sent: AddressRecord) => void;
  onFailed: (error: unknown, sent: AddressRecord) => void;
};

function send(address: AddressRecord, isHomeAddress: boolean): Promise<SavedAddress> {
  if (isHomeAddress) return postResidencyAddress(address);
  return address.uuid ? updateAddress(address) : addAddress(address);
}

/** Saves an address once, however often the button is pressed. What follows a success can't turn it into a failure. */
export function useAddressSaving({ isHomeAddress, onSaved, onFailed }: Options) {
  const { isBusy, run } = useOneAtATime();
  return {
    isSaving: isBusy,
    save: (address: AddressRecord) =>
      run(async () => {
        const tell = await send(address, isHomeAddress).then(
          (answer) => () => onSaved(answer, address),
          (error: unknown) => () => onFailed(error, address),
        );
        tell();
      }),
  };
}
