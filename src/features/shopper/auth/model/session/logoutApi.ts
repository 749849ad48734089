import { post } from '@/core/http/client';

/** Ends this session, or with `logout_all_other` every other one of the shopper. */
export const logout = (body?: { logout_all_other: true }) => post('/v4/users/logout', body);
