import type { AxiosRequestConfig } from 'axios';
import { ConfigMap } from '@/core/config/configMap';
import { del, get, post, put } from '@/core/http/client';
import { accept, http } from '@/core/http/status';
import type { AddressRecord, AddressSuggestion, PlaceDetails } from './types';

const BILLING = '/v3/customer/dashboard/billing-address';
const saved = accept(http.StatusOK, http.StatusAccepted);
const atMaps = (): AxiosRequestConfig => ({ baseURL: ConfigMap.getCurrent().urls.vorplaMapsAPI });

/** Saving or removing a billing address answers all those that the shopper then has. */
export const addAddress = async (address: AddressRecord) =>
  (await post<AddressRecord[]>(BILLING, address, saved)).data;

export const updateAddress = async (address: AddressRecord) =>
  (await put<AddressRecord[]>(`${BILLING}/${encodeURIComponent(address.uuid)}`, address, saved)).data;

export const deleteBillingAddress = async (uuid: string) =>
  (await del<AddressRecord[]>(`${BILLING}/${encodeURIComponent(uuid)}`, accept(http.StatusOK))).data;

export const postResidencyAddress = async (address: AddressRecord) =>
  (await post<AddressRecord>('/v2/shopper/residency-address', address, saved)).data;

/** Streets for what was typed so far. `token` stays the same for one search. */
export async function getAddressSuggestions(
  text: string,
  token: string,
  country?: string,
  isInternational?: boolean,
): Promise<AddressSuggestion[]> {
  const query = [`address_street=${encodeURIComponent(text)}`, `session_token=${encodeURIComponent(token)}`];
  if (country) query.push(`country=${encodeURIComponent(country)}`);
  if (isInternational) query.push('allow_international=true');
  return (await get<AddressSuggestion[]>(`/address_street?${query.join('&')}`, atMaps())).data;
}

/** The parts of the address that a suggestion stands for. */
export const getAddressData = async (placeId: string) =>
  (await get<PlaceDetails>(`/postal_code?place_id=${encodeURIComponent(placeId)}`, atMaps())).data;
