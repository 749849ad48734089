import { post } from '@/core/http/client';
import type { AuthStepResponse } from '../types';

/** Whether the stored session is still good. */
export const refreshV5 = () => post<AuthStepResponse>('/v5/shopper/auth/status', {});

export const authenticateGuest = () =>
  post<{ access_token?: string; user_uuid?: string }>('/v5/shopper/auth/authenticate-guest', {});
