/*
 * Defines what a card form holds and turns it into either error texts or the request for the back
 * end. Validation comes first: the request builder checks nothing itself and needs an address that
 * is already there. Both accept an expiry with or without its slash.
 */
import { i18n } from '@/core/i18n/i18n';
import type { FormErrors } from '@/components/hooks/useForm';
import type { AddressRecord } from '@/features/shopper/address/model/types';
import type { ShopperProfile } from '@/features/shopper/profile/model/types';
import type { CardPaymentMethodRequest } from '../model/types';
import { isExpiryDate, splitExpiry } from './cardExpiryHelpers';

export type CardValues = {
  name_on_card: string;
  pan: string;
  /** MM/YY */
  expiry: string;
  cvc: string;
  /** The billing address. */
  address: AddressRecord | null;
  /** The card becomes the default of the first instalments. */
  first_payment: boolean;
  /** And of the later ones. */
  sched_payment: boolean;
};

/**
 * A missing part leaves no blank at the edge, and no profile gives an empty name.
 */
export const fullNameOf = (profile: ShopperProfile | null | undefined): string =>
  profile ? `${profile.first_name ?? ''} ${profile.last_name ?? ''}`.trim() : '';

/** The number itself is the back end's to judge: there are more kinds of cards than we know. */
export function validateCard(values: CardValues, isPrepaid: boolean): FormErrors<CardValues> {
  // Three to five characters pass, whatever the card's network; blanks around them don't count.
  const cvc = values.cvc.trim();
  const isCodeWrong = cvc.length < 3 || cvc.length > 5;
  // A field that is right keeps its key with `undefined`, so callers must look at the texts and
  // not count keys.
  return {
    name_on_card: isPrepaid || values.name_on_card.trim() ? undefined : i18n.t('cardForm.nameRequired'),
    pan: values.pan.trim() ? undefined : i18n.t('cardForm.numberRequired'),
    expiry: !values.expiry.trim()
      ? i18n.t('cardForm.expiryRequired')
      : isExpiryDate(values.expiry.trim())
        ? undefined
        : i18n.t('invalidExpiryDate'),
    cvc: !cvc ? i18n.t('cardForm.codeRequired') : isCodeWrong ? i18n.t('cardForm.codeInvalid') : undefined,
    address: values.address ? undefined : i18n.t('cardForm.addressRequired'),
  };
}

export function buildCardRequest(
  values: CardValues & { address: AddressRecord },
  accountCreationToken: string,
  accountToken?: string,
): CardPaymentMethodRequest {
  // Expiry is cut by position: "09/99" and "0999" both give month "09" and year "99". An empty
  // second street line or a missing account token leaves its key out altogether.
  const { address } = values;
  return {
    pan: values.pan.replace(/\s/g, ''),
    ...splitExpiry(values.expiry.trim()),
    cvc: values.cvc,
    ...(accountToken && { account_token: accountToken }),
    name_on_card: values.name_on_card,
    account_creation_token_uuid: accountCreationToken,
    address_id: address.uuid,
    address_street: address.street,
    ...(address.street2 && { address_street2: address.street2 }),
    address_city: address.city,
    postal_code: address.postal_code,
    address_state: address.state,
    address_country: address.country_code,
  };
}
