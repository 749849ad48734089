import type { AxiosRequestConfig } from 'axios';
import { ConfigMap } from '@/core/config/configMap';
import { answerOf, list, listOf, optional, record, text } from '@/core/http/answer';
import { del, get, post, put } from '@/core/http/client';
import { accept, http } from '@/core/http/status';
import type { AddressRecord, AddressSuggestion, PlaceDetails } from './types';

const BILLING = '/v3/customer/dashboard/billing-address';
const saved = accept(http.StatusOK, http.StatusAccepted);
const atMaps = (): AxiosRequestConfig => ({ baseURL: ConfigMap.getCurrent().urls.vorplaMapsAPI });

const place = {
  street: text,
  street2: text,
  city: text,
  state: text,
  postal_code: text,
  country_code: text,
  formatted_address: text,
};
/** For every call that answers addresses. */
export const readAddress = record<AddressRecord>({ ...place, uuid: text, number: text });
export const readAddresses = listOf(readAddress);

/** Saving or removing a billing address answers all those that the shopper then has, or says nothing of them. */
const allAddresses = optional(readAddresses);

export const addAddress = (address: AddressRecord) => answerOf(post(BILLING, address, saved), allAddresses);

export const updateAddress = (address: AddressRecord) =>
  answerOf(put(`${BILLING}/${encodeURIComponent(address.uuid)}`, address, saved), allAddresses);

export const deleteBillingAddress = (uuid: string) =>
  answerOf(del(`${BILLING}/${encodeURIComponent(uuid)}`, accept(http.StatusOK)), allAddresses);

export const postResidencyAddress = (address: AddressRecord) =>
  answerOf(post('/v2/shopper/residency-address', address, saved), optional(readAddress));

/** Streets for what was typed so far. `token` stays the same for one search. */
export function getAddressSuggestions(
  typed: string,
  token: string,
  country?: string,
  isInternational?: boolean,
): Promise<AddressSuggestion[]> {
  const query = [`address_street=${encodeURIComponent(typed)}`, `session_token=${encodeURIComponent(token)}`];
  if (country) query.push(`country=${encodeURIComponent(country)}`);
  if (isInternational) query.push('allow_international=true');
  return answerOf(get(`/address_street?${query.join('&')}`, atMaps()), list<AddressSuggestion>);
}

/** The parts of the address that a suggestion stands for. */
export const getAddressData = (placeId: string) =>
  answerOf(
    get(`/postal_code?place_id=${encodeURIComponent(placeId)}`, atMaps()),
    record<PlaceDetails>(place),
  );
