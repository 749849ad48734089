import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import { AddressListV2 } from './AddressListV2';
import { useAddresses } from './useAddresses';

/** Everywhere that the shopper lives or gets bills. */
export function AddressManagementView() {
  return (
    <StyledSafeArea edges={['left', 'right']}>
      <AddressListV2 {...useAddresses()} />
    </StyledSafeArea>
  );
}
