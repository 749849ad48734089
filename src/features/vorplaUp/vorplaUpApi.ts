/*
 * Fetches the shopper's status and unwraps the body; failures reach the caller.
 */
import { get } from '@/core/http/client';
import type { VorplaUpStatus } from './types';

export const getVorplaUpStatus = async () => (await get<VorplaUpStatus>('/v1/shopper/vorpla-up')).data;
