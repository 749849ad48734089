import { useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { ConfigMap } from '@/core/config/configMap';
import { AddressSheet, type OpenedAddress } from '../sheets/AddressSheet';
import { useReloadAfterAddressChange } from '../sheets/useReloadAfterAddressChange';
import { AddressSections, type AddressListProps } from './AddressSections';

/** The list that this build has. */
export function Addresses(props: AddressListProps) {
  const isRedesigned = ConfigMap.getCurrent().toggles.addressManagementRedesign;
  return isRedesigned ? <AddressListV2 {...props} /> : <AddressList {...props} />;
}

/** Addresses are added and edited in a sheet over the list. */
function AddressListV2(props: AddressListProps) {
  const [opened, setOpened] = useState<OpenedAddress | null>(null);
  return (
    <>
      <AddressSections {...props} onOpen={setOpened} />
      <AddressSheet opened={opened} onClose={() => setOpened(null)} />
    </>
  );
}

/** The older list: they are added and edited on the form's screen. Coming back from it loads them anew. */
function AddressList(props: AddressListProps) {
  const navigation = useNavigation();
  const reload = useReloadAfterAddressChange();
  const openForm = ({ kind, address }: OpenedAddress) =>
    navigation.navigate('AddressForm', {
      address: address ?? undefined,
      isHomeAddress: kind === 'home',
      onSuccess: () => {
        if (kind === 'home') reload(true);
        navigation.goBack();
      },
    });
  return <AddressSections {...props} onOpen={openForm} />;
}
