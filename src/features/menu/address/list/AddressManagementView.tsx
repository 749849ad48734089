import { PageFrame } from '@/components/page/PageFrame';
import { AddressListV2 } from './AddressListV2';
import { useAddresses } from './useAddresses';

/** Everywhere that the shopper lives or gets bills. */
export function AddressManagementView() {
  return (
    <PageFrame>
      <AddressListV2 {...useAddresses()} />
    </PageFrame>
  );
}
