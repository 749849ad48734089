/*
 * Frames one of two address forms in a sheet and tells the parent when it is saved or closed. A
 * feature flag picks the form, and both get the same success handler. Saving first informs the
 * parent and then reloads what depends on the address.
 */
import { useState } from 'react';
import { dismissKeyboard } from '@/platform/keyboard';
import { useAddressManagementV3 } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { SheetFrame } from '@/components/page/Sheet';
import { addressContext } from '@/features/shopper/address/model/addressContext';
import { AddressForm } from '@/features/shopper/address/form/AddressForm';
import { AddressFormV3 } from '@/features/shopper/address/form/AddressFormV3';
import type { AddressRecord } from '@/features/shopper/address/model/types';
import { useReloadAfterAddressChange } from './useReloadAfterAddressChange';

type Props = {
  /** None: a new address. */
  address: AddressRecord | null;
  /**
   * Decides what is reloaded after saving, but shows in the title only when an address is edited:
   * a new one gets the same title for both kinds.
   */
  isHomeAddress: boolean;
  onSuccess: () => void;
  closeModal: () => void;
};

/** The sheet in which an address is added or edited. */
export function AddressContainer({ address, isHomeAddress, onSuccess, closeModal }: Props) {
  const reload = useReloadAfterAddressChange();
  // The form that was begun is the one that is finished, whatever flags arrive meanwhile.
  const [isV3] = useState(useAddressManagementV3());
  // The parent may replace this sheet's content in onSuccess. The reload still runs, as it needs
  // nothing that is on screen.
  const handleSuccess = () => {
    onSuccess();
    reload(isHomeAddress);
  };
  const close = () => {
    dismissKeyboard();
    // Only the V3 form reports its closing. The second argument is true when an existing address
    // was being edited.
    if (isV3) GAEventCatalog.AddressManagement.AddressModalClosed(addressContext(isHomeAddress, !!address));
    closeModal();
  };
  return (
    <SheetFrame
      fsClass="fs-mask"
      title={i18n.t(address ? (isHomeAddress ? 'resAddress' : 'billingAddress') : 'addAddressLabel')}
      onClose={close}
    >
      {isV3 ? (
        <AddressFormV3
          {...address}
          isHomeAddress={isHomeAddress}
          isEdit={!!address}
          removePaddingHorizontal
          onSuccess={handleSuccess}
        />
      ) : (
        <AddressForm
          address={address}
          isHomeAddress={isHomeAddress}
          isInSheet
          removePaddingHorizontal
          onSuccess={handleSuccess}
        />
      )}
    </SheetFrame>
  );
}
