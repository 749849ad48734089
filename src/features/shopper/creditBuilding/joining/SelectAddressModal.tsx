/*
 * Shows the addresses as radio boxes in a sheet and hands the marked one back on OK. Marking
 * changes only the state in here, so the owner hears nothing until the sheet is confirmed or
 * cancelled.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { RadioBox } from '@/components/inputs/RadioBox';
import { PageButton } from '@/components/page/PageButton';
import { Row } from '@/components/page/Row';
import { Sheet } from '@/components/page/Sheet';
import type { AddressRecord } from '@/features/shopper/address/model/types';

/**
 * Empty parts are dropped before joining, so a missing street2 leaves no stray space: '19 Foundry
 * Square', not '19 Foundry Square '.
 */
export const twoLinesOf = ({ street, street2, city, state, postal_code }: AddressRecord) => ({
  title: [street, street2].filter(Boolean).join(' '),
  subtitle: [city, state, postal_code].filter(Boolean).join(' '),
});

type Props = {
  addresses: AddressRecord[];
  isVisible: boolean;
  /** The list closes, with an address or without. */
  selectAddresscallback: (address?: AddressRecord) => void;
  /**
   * Called alone, without the callback above, so the owner has to close the list itself.
   */
  naviagteToAddAddress: () => void;
};

export function SelectAddressModal({
  addresses,
  isVisible,
  selectAddresscallback,
  naviagteToAddAddress,
}: Props) {
  const [choice, setChoice] = useState<AddressRecord>();
  // Takes no argument, so a press event can't be passed on as if it were an address.
  const cancel = () => selectAddresscallback();
  return (
    <Sheet
      isVisible={isVisible}
      title={i18n.t('addressSelection.selectAddressTitleText')}
      fsClass="fs-mask"
      onClose={cancel}
      foot={
        <>
          <PageButton title={i18n.t('ok')} onPress={() => selectAddresscallback(choice)} />
          <PageButton kind="quiet" title={i18n.t('cancel')} onPress={cancel} />
        </>
      }
    >
      <View>
        {addresses.map((address) => (
          <RadioBox
            key={address.uuid}
            {...twoLinesOf(address)}
            isSelected={!!choice && choice.id === address.id}
            onPress={() => setChoice(address)}
          />
        ))}
        <Row icon="add" title={i18n.t('addressSelection.addNewAddressText')} onPress={naviagteToAddAddress} />
      </View>
    </Sheet>
  );
}
