import { useAppSelector } from '@/core/store/hooks';
import type { AddressRecord } from '@/features/shopper/address/model/types';
import { selectHomeAddress } from '@/features/shopper/profile/model/profileSelectors';
import { selectBillingAddresses } from '../model/paymentMethodSelectors';

const none: AddressRecord[] = [];

/** What a card can be billed to. Whoever has no billing address yet is offered their home. */
export function useBillingAddresses(): AddressRecord[] {
  const saved = useAppSelector(selectBillingAddresses);
  const home = useAppSelector(selectHomeAddress);
  if (saved.length) return saved;
  return home ? [home] : none;
}

/** In two lines. */
export const describeAddress = (address: AddressRecord): string =>
  `${address.street} ${address.city} \n${address.state} ${address.postal_code} ${address.country_code}`;
