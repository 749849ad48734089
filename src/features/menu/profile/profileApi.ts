/*
 * Fetches the shopper's profile and unwraps the response body; failures reject to the caller.
 */
import { get } from '@/core/http/client';
import type { ShopperProfile } from './types';

export const getShopperProfile = async () => (await get<ShopperProfile>('/v2/shopper/profile')).data;
