/*
 * Carries one address through its sheet, from the form to the word of success. The parent opens
 * and closes it by setting or clearing the opened address, while a copy kept here feeds the
 * content until the sheet is hidden. Saving switches the content and refreshes the store; hiding
 * resets both states for the next opening.
 */
import { useState } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import { ModalHost } from '@/components/modals/ModalHost';
import { getbillingAddresses } from '@/features/shopper/paymentMethods/model/paymentMethodActions';
import { refreshHomeAddressRequest } from '@/features/shopper/profile/model/profileActions';
import type { AddressRecord } from '@/features/shopper/address/model/types';
import { AddressContainer } from './AddressContainer';
import { SuccessContainer } from '../../profile/SuccessContainer';

export type OpenedAddress = { kind: 'home' | 'billing'; address: AddressRecord | null };

type Props = { opened: OpenedAddress | null; onClose: () => void };

/** An address in a sheet: first its form, then the word that it was saved. */
export function AddressSheet({ opened, onClose }: Props) {
  const dispatch = useAppDispatch();
  const [isSaved, setIsSaved] = useState(false);
  // While the sheet slides out it still shows what it was open for.
  const [shown, setShown] = useState(opened);
  // Setting state while rendering makes React render again at once with the same props. By then
  // the two are equal, so it ends after one extra pass. A null is not copied, which keeps the
  // content during the closing.
  if (opened && opened !== shown) setShown(opened);

  const showSuccess = () => {
    setIsSaved(true);
    // Only the kind that was changed is requested again.
    dispatch(shown?.kind === 'home' ? refreshHomeAddressRequest() : getbillingAddresses());
  };
  const word = i18n
    .t(shown?.kind === 'home' ? 'resAddress' : 'billingAddress')
    .toLocaleLowerCase(i18n.locale);
  return (
    <ModalHost
      isVisible={!!opened}
      onClose={onClose}
      avoidKeyboard
      onModalHide={() => {
        // Reset once the sheet is out of sight. Done in onClose, the form would flash up again
        // while the sheet slides out.
        setIsSaved(false);
        setShown(null);
      }}
      accessibilityLabel={i18n.t(shown?.kind === 'home' ? 'resAddress' : 'billingAddress')}
    >
      {isSaved ? (
        <SuccessContainer
          title={i18n.t('success')}
          subtitle={i18n.t(shown?.address ? 'editAddressSuccess' : 'addAddressSuccess', { address: word })}
          onDonePress={onClose}
          onClose={onClose}
        />
      ) : (
        shown && (
          <AddressContainer
            address={shown.address}
            isHomeAddress={shown.kind === 'home'}
            onSuccess={showSuccess}
            closeModal={onClose}
          />
        )
      )}
    </ModalHost>
  );
}
