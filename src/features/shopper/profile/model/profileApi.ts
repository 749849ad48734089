import { ConfigMap } from '@/core/config/configMap';
import { get, post } from '@/core/http/client';
import { accept, http } from '@/core/http/status';
import type { AddressRecord } from '@/features/shopper/address/model/types';
import type { CloseAccountData } from './profileActions';
import type { FddrRequest, IpDetails } from './profileManagementSlice';
import type { ShopperProfile } from './types';

const noContent = accept(http.StatusNoContent);

export const getShopperProfile = async () => (await get<ShopperProfile>('/v2/shopper/profile')).data;

/** The new address is saved, and a link to confirm it is on its way. */
export async function updateEmail(body: { email: string }): Promise<void> {
  await post('/v1/customer/customer-dashboard/profiles/emails', body, noContent);
}

export async function confirmEmailToken(token: string): Promise<void> {
  await post(`/v1/customer/email/${encodeURIComponent(token)}/verify`, {}, noContent);
}

/** Without a `country_code` there is no home address on file. */
export const getResidencyAddress = async () =>
  (await get<Partial<AddressRecord>>('/v2/shopper/residency-address')).data;

export async function terminateProfile(data: CloseAccountData): Promise<void> {
  await post('/v1/customer/customer-dashboard/profiles/terminate', data, noContent);
}

export const postFddrs = async (data: FddrRequest) =>
  (await post<Record<string, unknown>>('/v1/fddr/', data)).data;

export const getIpDetails = async () =>
  (await get<IpDetails>('/v1/geoip/ipdetails', { baseURL: ConfigMap.getCurrent().urls.geoIpURL })).data;
