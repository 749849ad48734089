import { PageFrame } from '@/components/page/PageFrame';
import { useResidenceBanner } from '../residence/ConfirmResidenceAddress';
import { Addresses } from './AddressLists';
import { useAddresses } from './useAddresses';

/** Everywhere that the shopper lives or gets bills. */
export function AddressManagementView() {
  return (
    <PageFrame foot={useResidenceBanner()}>
      <Addresses {...useAddresses()} />
    </PageFrame>
  );
}
