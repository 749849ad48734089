/*
 * Puts the address list on a page behind the sign-in step, with the residence banner at its foot.
 * What `useAddresses` returns goes to the list as its props.
 */
import { i18n } from '@/core/i18n/i18n';
import { PageFrame } from '@/components/page/PageFrame';
import { SignInFirst } from '@/features/shopper/signIn/signInFirst/SignInFirst';
import { useResidenceBanner } from '../residence/ConfirmResidenceAddress';
import { Addresses } from './AddressLists';
import { useAddresses } from './useAddresses';

/** Everywhere that the shopper lives or gets bills. */
export const AddressManagementView = () => (
  <SignInFirst hasHeader title={i18n.t('addresses.signIn')}>
    <AddressManagement />
  </SignInFirst>
);

/**
 * A component of its own, so that its hooks run only once `SignInFirst` renders its children.
 */
function AddressManagement() {
  return (
    <PageFrame foot={useResidenceBanner()}>
      <Addresses {...useAddresses()} />
    </PageFrame>
  );
}
