/*
 * Wraps the back-end calls of the profile for the sagas. Calls with a result pass the response
 * through `answerOf` and a reader for its body; the others wait for the post and return nothing.
 * Nothing is caught here, so a failure reaches the caller, which picks the failure action.
 */
import { ConfigMap } from '@/core/config/configMap';
import { answerOf, optional, record } from '@/core/http/answer';
import { get, post } from '@/core/http/client';
import { accept, http } from '@/core/http/status';
import { readAddress } from '@/features/shopper/address/model/addressApi';
import type { CloseAccountData } from './profileActions';
import type { FddrRequest, IpDetails } from './profileManagementSlice';
import type { ShopperProfile } from './types';

/**
 * Passed to the posts whose success is a 204, an answer without a body to read.
 */
const noContent = accept(http.StatusNoContent);

export const getShopperProfile = () => answerOf(get('/v2/shopper/profile'), record<ShopperProfile>());

/** The new address is saved, and a link to confirm it is on its way. */
export async function updateEmail(body: { email: string }): Promise<void> {
  await post('/v1/customer/customer-dashboard/profiles/emails', body, noContent);
}

export async function confirmEmailToken(token: string): Promise<void> {
  // Encoding keeps the token within one path segment: `a/b` is sent as `a%2Fb`.
  await post(`/v1/customer/email/${encodeURIComponent(token)}/verify`, {}, noContent);
}

/** Without a `country_code` there is no home address on file. */
export const getResidencyAddress = () =>
  answerOf(get('/v2/shopper/residency-address'), optional(readAddress));

export async function terminateProfile(data: CloseAccountData): Promise<void> {
  await post('/v1/customer/customer-dashboard/profiles/terminate', data, noContent);
}

export const postFddrs = (data: FddrRequest) =>
  answerOf(post('/v1/fddr/', data), record<Record<string, unknown>>());

/**
 * Uses a base URL of its own, read from the current configuration at each call.
 */
export const getIpDetails = () =>
  answerOf(
    get('/v1/geoip/ipdetails', { baseURL: ConfigMap.getCurrent().urls.geoIpURL }),
    record<IpDetails>(),
  );
